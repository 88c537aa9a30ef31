import { type RowOf, sheet } from '../game/sheet';
import { pick, random, shape } from './draw';
import * as marks from './marks';
import { element, gold, ink, quality, seal } from './tokens';
import { caption } from './words';

export interface Effect {
  draw: (t: number, key: string) => string;
  /** Frames, and ticks of 40 ms for each. */
  total: number;
  speed: number;
  /** Frame on which a blow lands. */
  key: number;
  /** Where it stands on a body: 0 at the feet, 1 above the head, 2 in the middle. */
  align: number;
  loop?: boolean;
  width?: number;
  height?: number;
  /** Pixels for one unit: less than 1 for a large soft light, which would else take long to load. */
  scale?: number;
  /** Where its own point lies in a frame; the middle without one. */
  origin?: [number, number];
}

export const once = (draw: Effect['draw'], total = 12, speed = 1, more: Partial<Effect> = {}): Effect => ({
  draw,
  total,
  speed,
  key: Math.round(total * 0.4),
  align: 2,
  ...more,
});
export const loop = (draw: Effect['draw'], total = 12, speed = 2, more: Partial<Effect> = {}) =>
  once(draw, total, speed, { loop: true, ...more });

const { fire, water, wood, metal, earth } = element;
const strike = (color: string) =>
  once((t, key) => marks.burst(Math.max(0, t * 1.3 - 0.3), ink[900], key) + marks.slash(t, color, key.length * 31), 10);
const blows = [
  strike(seal[500]),
  strike(metal.color),
  once((t) => marks.flame(t, fire.color), 12),
  once((t) => marks.spikes(t, water.color), 12),
  once((t) => marks.bolt(t), 10),
  once((t, key) => marks.burst(t, wood.deep, key), 10),
  once((t) => marks.spikes(t, earth.color), 12),
];

/** Around precious items, by quality. */
const halos: Record<string, string> = {
  purple: quality[3].line,
  orange: quality[4].line,
  red: quality[5].line,
  gold: quality[6].line,
  colour: '#F4F8FF',
};

/** A slanted band of light that crosses a large button, faint at both ends of its way. */
function gleam(t: number): string {
  const x = -80 + 160 * t;
  const band = (from: number, width: number, alpha: number) =>
    shape(`M${from + 10} -31h${width}l-20 62h${-width}Z`, gold[100], `opacity="${alpha * marks.hill(t)}"`);
  return band(x - 14, 22, 0.55) + band(x + 14, 7, 0.4);
}

const kinds: [key: RegExp, effect: Effect][] = [
  [/^button_light$/, loop(gleam, 14, 1, { width: 220, height: 76 })],
  [
    /(auto|quests|plot|hang_up)_path|progress|attacking/,
    loop((t, key) => marks.going(t, caption(key) || '進行中'), 16, 2, { width: 320, align: 1 }),
  ],
  [/map_location/, once((t) => marks.step(t), 10, 1, { align: 0 })],
  [/map_exit/, loop((t) => marks.gate(t), 18, 3, { align: 0 })],
  [/guide|button_click|arrowhead/, loop(marks.pointer, 12, 2)],
  [/item_effect/, loop((t, key) => marks.shimmer(t, halos[key.split('_')[0]]), 16, 2)],
  [/^qi_ball$/, loop(marks.liquid, 16, 3, { align: 0 })],
  [/^qi_top$/, loop(marks.ripple, 16, 3, { align: 0 })],
  [/butterfly/, loop((t, key) => marks.wings(t, key.includes('blue') ? '#7FB6D9' : '#F0A45A'), 8, 2)],
  [/xianhe|crane|bird/, loop((t) => marks.wings(t, '', true), 12, 2)],
  [/firework.*slow/, once((t, key) => marks.firework(t, gold[300], key), 16, 3)],
  [
    /firework|feast/,
    once((t, key) => marks.firework(t, pick(random(key), [seal[500], '#7FB6D9', '#B98AE0']), key), 16, 2),
  ],
  [/rotate|spin|circle|xuanzhuan|rays/, loop((t) => marks.rays(t), 16, 3)],
  [
    /card_light|legend|box_lock|member_shine|shine|seal_light|_target/,
    loop((t, key) => marks.shimmer(t, /red|legend/.test(key) ? '#FF9A6A' : gold[300]), 16, 2),
  ],
  [/zhiliao|heal|cure|chongsheng|buff_add|add_/, once((t, key) => marks.petals(t, '#A7F06A', key), 14)],
  [/hudun|shield|guard|defen/, once((t) => marks.ward(Math.min(1, t * 1.6), '#3F7C70'), 14)],
  [/ice|frost|water|shui/, once((t) => marks.spikes(t, water.color), 12)],
  [/fire|frie|flame|huo|forge/, loop((t) => marks.flame(t, fire.color), 12, 2)],
  [/bolt|thunder|lei|dian/, once((t) => marks.bolt(t), 10)],
  [/poison|du_|smoke|refresh|explore/, once((t, key) => marks.smoke(t, '#4F7A4C', key), 14, 2)],
  [/bomb|boom|break|hurt|drop/, once((t, key) => marks.burst(t, ink[900], key), 10)],
  [/upgrade|level_up|awaken|up_|unlock|breach|foster|top/, once((t) => marks.pillar(t), 14, 2)],
  [/succ|finish|active|achieve|open|victory|lottery|swap/, once((t) => marks.success(t), 14)],
  [/daoguang|sword|slash|jian/, strike(seal[500])],
  [/attack|skill|hit|_eff/, once((t, key) => pick(random(key), blows).draw(t, key), 12)],
];

const drawnFor = (key: string): Effect => kinds.find(([word]) => word.test(key))?.[1] ?? kinds.at(-1)![1];

/** For a key that no feature draws itself. A wound shows from its first frame on, so that is when the blow lands. */
export const effectOf = (key: string): Effect => {
  const effect = drawnFor(key);
  return key.startsWith('hurt_') ? { ...effect, key: 1 } : effect;
};

/** The rows of the sheet "effect" for these clips: their measures are those of the drawings. */
export const effectSheet = (effects: Record<string, Effect>) =>
  sheet<RowOf<'effect'>>(
    Object.entries(effects).map(([id, { key, total, speed, align }]) => ({ id, key, total, speed, align })),
  );
