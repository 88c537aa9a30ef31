/**
 * Pictures of screens that only their names describe: "button_close", "time_gray_bg", "star_slant_red_26". The words of
 * the name say what it is; the kit gives its looks.
 */
import type { SkinName } from '@/component/layout/skins';
import {
  at,
  circle,
  type Drawing,
  glow,
  type Point,
  polygon,
  pts,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
} from './draw';
import { isStamp, wordArt } from './lettering';
import { type ObjectName, objects } from './object';
import { sweepBand } from './results';
import { skinAt } from './skin';
import { gold, ink, jade, lacquer, paper, seal } from './tokens';
import { bitten, stamp, star, starOff } from './ui';
import { caption } from './words';

const picture = (width: number, height: number, body: string): Drawing => ({ width, height, body });
export const skinned = (name: SkinName, width: number, height: number): Drawing =>
  picture(width, height, at(2, 2, skinAt(name, width - 4, height - (/^(button|panel|board)/.test(name) ? 11 : 4))));
const line = (color: string, width: number) => `stroke="${color}" stroke-width="${width}"`;

/** Grounds by the colour that the name asks for: fill, its alpha, line. */
const tones: [word: RegExp, fill: string, alpha: number, line: string][] = [
  [/white|light/, paper[50], 0.94, paper.line],
  [/yellow|orange|gold/, '#F6E0A8', 1, gold[500]],
  [/green/, '#DCE5CB', 1, jade[500]],
  [/red|pink/, '#F4D2C2', 1, seal[500]],
  [/blue|purple/, '#D3DEE6', 1, '#4C6F8E'],
  [/brown/, '#D8C39A', 1, gold[700]],
  [/black|deep|dark/, ink[900], 0.78, gold[700]],
  [/gr[ae]y/, ink[700], 0.66, gold[700]],
];
const dark = [/./, ink[900], 0.66, gold[700]] as const;
const toneOf = (name: string) => tones.find(([word]) => word.test(name)) ?? dark;

const plate = (name: string, w: number, h: number, round = false): Drawing => {
  const [, fill, alpha, edge] = toneOf(name);
  const outline = round ? '' : bitten(1, 1, w - 2, h - 2, Math.min(9, h / 4));
  const ground = round
    ? rect(1, 1, w - 2, h - 2, fill, (h - 2) / 2, `opacity="${alpha}"`)
    : shape(outline, fill, `opacity="${alpha}"`);
  const rim = round
    ? rect(1, 1, w - 2, h - 2, 'none', (h - 2) / 2, line(edge, 1.5))
    : stroked(outline, edge, 1.5, 'opacity=".8"');
  return picture(w, h, ground + rim);
};

/** Slips that carry dark labels: the colour is in the frame, so that brown, green and red writing stays legible. */
const slip = (name: string, w: number, h: number): Drawing => {
  const [fill, deep, frame] = /gr[ae]y|off/.test(name)
    ? ['#CFC8B8', '#8C8474', '#A39B8A']
    : /green/.test(name)
      ? ['#E3EBD3', '#41695F', jade[500]]
      : /red/.test(name)
        ? ['#F8DCCB', seal[700], seal[500]]
        : ['#FBE9BC', '#A5722A', seal[500]];
  const outline = stamp(w - 4, h - 10, `slip${w}`);
  const body =
    at(0, h < 56 ? 3 : 4, shape(outline, deep, line(ink[900], 1.6))) +
    shape(outline, wash([0, paper[50]], [1, fill]), line(deep, 1.5)) +
    stroked(bitten(-w / 2 + 8, -h / 2 + 11, w - 16, h - 22, 6), frame, 1.6, 'opacity=".7"');
  return picture(w, h, at(w / 2, h / 2 - 2, body));
};

export const thing = (name: ObjectName, size: number): Drawing =>
  picture(size, size, at(size / 2, size / 2, objects[name], size / 68));
export const roundIcon = (name: ObjectName, size: number): Drawing =>
  picture(size, size, skinAt('featureRound', size, size) + at(size / 2, size / 2, objects[name], size / 96));
const lacquerIcon = (mark: string, size: number): Drawing => {
  const ground = circle(
    size / 2,
    size / 2,
    size / 2 - 3,
    wash([0, lacquer[500]], [1, lacquer[900]]),
    line(gold[300], 3),
  );
  return picture(size, size, ground + at(size / 2, size / 2, mark, size / 78));
};
const marks: Record<string, string> = {
  left: shape('M12 -20L-14 0L12 20L4 0Z', gold[100]),
  right: shape('M-12 -20L14 0L-12 20L-4 0Z', gold[100]),
  up: shape('M-20 12L0 -14L20 12L0 4Z', gold[100]),
  down: shape('M-20 -12L0 14L20 -12L0 -4Z', gold[100]),
  add: stroked('M-15 0H15M0 -15V15', gold[100], 7),
  switch: stroked('M-16 -7H14L6 -15M16 7H-14L-6 15', gold[100], 5),
};

const tick = (size: number, color: string = seal[500]): Drawing =>
  picture(
    size,
    size,
    at(
      size / 2,
      size / 2,
      circle(0, 0, 24, color, line('#FFF6E2', 3.5)) + stroked('M-11 1L-3 9L12 -9', '#FFF6E2', 6.5),
      size / 54,
    ),
  );
const warning = (size: number): Drawing => {
  const mark = stroked('M0 -13V3', '#FFF6E2', 7) + circle(0, 13, 4, '#FFF6E2');
  return picture(
    size,
    size,
    at(size / 2, size / 2, circle(0, 0, 24, seal[500], line('#FFF6E2', 3.5)) + mark, size / 54),
  );
};
const cross = (size: number): Drawing =>
  picture(
    size,
    size,
    at(
      size / 2,
      size / 2,
      circle(0, 0, 24, '#857C6E', line('#FFF6E2', 3.5)) + stroked('M-9 -9L9 9M9 -9L-9 9', '#FFF6E2', 6.5),
      size / 54,
    ),
  );

const sparkle = (size: number, color: string): Drawing => {
  const c = size / 2;
  const ray = Array.from({ length: 8 }, (_, i): Point => {
    const reach = i % 2 ? c * 0.16 : c * 0.92;
    return [c + Math.sin((i * Math.PI) / 4) * reach, c - Math.cos((i * Math.PI) / 4) * reach];
  });
  const shine = circle(c, c, c, glow([0, color, 0.8], [0.5, color, 0.18], [1, color, 0]));
  return picture(size, size, shine + shape(polygon(ray), '#FFFDF0'));
};
const shine = (w: number, h: number, color: string): Drawing =>
  picture(w, h, rect(0, 0, w, h, glow([0, '#FFFBE6', 0.95], [0.3, color, 0.6], [1, color, 0])));
const shineColor = (name: string) =>
  /blue/.test(name) ? '#8FC8FF' : /purple/.test(name) ? '#C9A0FF' : /red|fire/.test(name) ? '#FF9A6A' : '#FFD978';

const numberIn = (name: string, usual: number) => Number(/_(\d{2,3})(?:_|$)/.exec(name)?.[1] ?? usual);

function starIn(name: string): Drawing {
  const size = numberIn(name, 32);
  const color = /gr[ae]y|black/.test(name)
    ? starOff
    : /red/.test(name)
      ? '#F2573F'
      : /awaken/.test(name)
        ? '#C58BFF'
        : '#FFD65A';
  const body = star(0, 0.6, size / 2 - 1.6, color);
  return picture(size, size, at(size / 2, size / 2, body, 1, /slant/.test(name) ? 14 : 0));
}

/** A stroke of the brush that thins towards the outer side. */
function strokeIn(name: string): Drawing {
  const color = /green/.test(name)
    ? jade[500]
    : /white/.test(name)
      ? paper[50]
      : /brown/.test(name)
        ? gold[700]
        : seal[500];
  if (/^v_|vline/.test(name))
    return picture(4, 160, rect(1, 0, 2, 160, wash([0, color, 0], [0.5, color], [1, color, 0])));
  if (/left|right/.test(name)) {
    const body = circle(114, 6, 3.6, color) + shape(ribbon(pts('111 6, 70 7, 2 6'), [6, 3.4, 0.5]), color);
    return picture(120, 12, /right/.test(name) ? at(120, 0, body, '-1 1') : body);
  }
  return picture(240, 4, shape(ribbon(pts('0 2, 60 2, 180 2, 240 2'), [0.4, 2.6, 2.6, 0.4]), color, 'opacity=".8"'));
}

function barIn(name: string): Drawing {
  const h = /small|hpprogress|morale/.test(name) ? 14 : 26;
  if (/bg|gray|black/.test(name)) return skinned(h > 20 ? 'barBg' : 'barBgSmall', 120, h);
  const fill = /green/.test(name) ? 'Green' : /red|hp$/.test(name) ? 'Red' : '';
  const skin = `barFill${h > 20 ? '' : 'Small'}${fill}` as SkinName;
  return picture(116, h - 6, skinAt(skin, 116, h - 6));
}

function buttonIn(name: string): Drawing {
  const bare = name.replace(/^(button|btn)_|_btn$/g, '');
  if (/^(yellow|green|red|gray)(_big|_small|_sharp)?$/.test(bare)) {
    if (/big|sharp/.test(bare)) return slip(name, 188, 66);
    return /small/.test(bare) ? slip(name, 100, 46) : slip(name, 150, 56);
  }
  if (/^ok/.test(bare)) return tick(52);
  if (/^close|^bg_close/.test(bare))
    return skinned('close', /small/.test(bare) ? 54 : 66, /small/.test(bare) ? 54 : 66);
  if (/^back/.test(bare)) return skinned('back', 82, 82);
  const mark = /^(left|right|up|down|add|switch)/.exec(bare) ?? /_(left|right|up|down)$/.exec(bare);
  if (mark && !/friend/.test(bare)) return lacquerIcon(marks[mark[1]], /add_mid|small/.test(bare) ? 46 : 62);
  const object = thingIn(bare);
  if (object) return roundIcon(object, 74);
  const value = caption(bare);
  if (!value) return slip(name, 118, 50);
  const width = Math.max(92, value.length * 27 + 36);
  const off = /_off|gray/.test(name);
  const body = skinAt(off ? 'buttonSmallSecondary' : 'buttonSmall', width - 4, 48);
  const label = text(width / 2, 26, value, { size: 23, align: 'middle', color: off ? '#F7ECD2' : '#FFF6E2', gap: 1 });
  return picture(width, 60, at(2, 2, body) + label);
}

/** Things by the English words of names. */
const thingWords: [RegExp, ObjectName][] = [
  [/chat|bubble/, 'chat'],
  [/magnify|find|show/, 'eye'],
  [/rename|modify|edit/, 'scroll'],
  [/rule|question|help/, 'question'],
  [/copy|record|notice/, 'letter'],
  [/(^|_)lock/, 'key'],
  [/hammer/, 'hammer'],
  [/lantern/, 'lantern'],
  [/egg/, 'egg'],
  [/heart|favor/, 'heart'],
  [/dice/, 'dice'],
  [/flag/, 'flag'],
  [/bomb|boom|firework/, 'firework'],
  [/horn/, 'horn'],
  [/clock|hourglass/, 'hourglass'],
  [/box|treasure/, 'chest'],
  [/(^|_)(mine|stone|ore)(_|$)/, 'ore'],
  [/boss|demon|devil/, 'mask'],
  [/npc|role|avatar|male|friend/, 'person'],
  [/gu(_|$)/, 'beetle'],
  [/fish|creel/, 'fish'],
  [/shop|buy/, 'stall'],
  [/fight|battle|attack/, 'swords'],
  [/defen[cd]e/, 'shield'],
  [/morale|fire/, 'fire'],
  [/gift|award/, 'box'],
  [/landmark|landpoint|place|map|navigate/, 'chart'],
  [/quests?|task/, 'scroll'],
  [/vitality|strength/, 'bolt'],
  [/clan/, 'hall'],
  [/equip|forge|strengthen/, 'sword'],
  [/talent/, 'talent'],
  [/skill/, 'bolt'],
  [/score|star/, 'star'],
  [/setting|tool/, 'gear'],
  [/cure|hp/, 'gourd'],
  [/rank/, 'podium'],
  [/vip/, 'crown'],
  [/money|gold/, 'coin'],
];
export const thingIn = (name: string) => thingWords.find(([word]) => word.test(name))?.[1];

function arrowIn(name: string): Drawing {
  const turn = /down/.test(name) ? 180 : /up/.test(name) ? 0 : 90;
  const color = /red/.test(name) ? seal[500] : /orange/.test(name) ? '#F08B2E' : '#6FA03C';
  const arrow = shape('M0 -15L14 1H6V14H-6V1H-14Z', color, `${line(ink[900], 2)} stroke-linejoin="round"`);
  return picture(36, 36, at(18, 18, arrow, 1, turn));
}

/** Points at a heading from its side. */
function ornamentIn(name: string): Drawing {
  const body = shape('M-15 0L-2 -7L3 0L-2 7Z', seal[500]) + circle(9, 0, 3, seal[500]);
  return picture(34, 20, at(17, 10, body, /left/.test(name) ? '-1 1' : 1));
}

function sealed(character: string): Drawing {
  const glyph = text(0, 0, character, { size: 24, align: 'middle', color: paper[50] });
  return picture(44, 44, at(22, 22, shape(stamp(36, 36, 'new'), seal[500]) + glyph, 1, 8));
}

const box = (name: string, w: number, h: number) => plate(name, w, h);
/** The first that fits the name, without folder and ending. */
const kinds: [name: RegExp, draw: (name: string) => Drawing | null][] = [
  [/^color_(\d)$/, (n) => picture(84, 84, skinAt(`cell${Number(n.slice(-1)) - 1}` as SkinName, 84, 84))],
  // Lets pale writing stand on a bright sky
  [
    /^res_top$/,
    () => picture(32, 100, rect(0, 0, 32, 100, wash([0, ink[900], 0.5], [0.5, ink[900], 0.22], [1, ink[900], 0]))),
  ],
  [/^debris/, () => thing('shard', 22)],
  [
    /(^|_)point(_gray|_small)?$|big_point$/,
    (n) => picture(24, 24, circle(12, 12, 8, /gray/.test(n) ? starOff : gold[300], line(ink[900], 2))),
  ],
  [/^title_mask$/, sweepBand],
  [/(ball|skill|round|circle)_mask/, () => picture(96, 96, circle(48, 48, 48, '#FFF'))],
  [/mask_bg_50/, () => picture(104, 104, shape(bitten(0, 0, 104, 104, 10), ink[900], 'opacity=".5"'))],
  [/black_mask|bottom_mask/, () => picture(96, 96, rect(0, 0, 96, 96, ink[900], 0, 'opacity=".6"'))],
  [/mask$/, () => picture(104, 104, rect(0, 0, 104, 104, '#FFF'))],
  [
    /black_bg(_\d+)?$/,
    (n) => picture(104, 104, rect(0, 0, 104, 104, ink[900], 0, `opacity="${numberIn(n, 60) / 100}"`)),
  ],
  [
    /^shadow_bg|_shadow$/,
    () => picture(96, 28, rect(0, 0, 96, 28, glow([0, ink[900], 0.5], [0.7, ink[900], 0.3], [1, ink[900], 0]))),
  ],
  [/^round_/, (n) => roundIcon(({ notice: 'letter', service: 'chat' } as const)[n.slice(6)] ?? 'token', 72)],
  [/^(button|btn)_|_btn$/, buttonIn],
  [/^star|_star($|_)|^inn_.*star/, starIn],
  [/(^|_)lock|_unlock/, (n) => (/un_?lock/.test(n) ? null : picture(36, 40, at(3, 3, skinAt('lock', 30, 34))))],
  [/right_icon|right_40|correct|^yes$|on_check|_gou$/, () => tick(44, jade[500])],
  [/worng|wrong|error/, () => cross(44)],
  [/^warning$/, () => warning(44)],
  [/check_box/, (n) => skinned(/on|select/.test(n) ? 'checkOn' : 'check', 36, 36)],
  [/off_check/, () => skinned('check', 36, 36)],
  [/tip_alert|(^|_)dian$/, () => picture(26, 28, skinAt('redDot', 26, 28))],
  [
    /^(light_(one|two|three|blue|purple)|eff_star|.*light_point|bubble_eff)/,
    (n) => sparkle(/two|_2/.test(n) ? 34 : 26, shineColor(n)),
  ],
  [
    /selected|_select$|^select_|choose|bright_frame/,
    (n) => {
      const size = numberIn(n, 108);
      return picture(size, size, stroked(bitten(4, 4, size - 8, size - 8, 11), seal[500], 5));
    },
  ],
  [/(^|_)(line|strip)(_|$)/, strokeIn],
  [/progress|(^|_)bar(_|$)|(^|_)hp(_|$)|^prog_/, barIn],
  [/arrow/, arrowIn],
  [/tab.*_off|_off$|tab_bg|point_tab_gray|gift_tab_common/, (n) => lettered('tabOff', n, 140)],
  [/tab.*_on|_on$|unlock_tab|use_tab|point_tab|gift_tab/, (n) => lettered('tabOn', n, 140)],
  [/^tooltip/, () => skinned('tooltip', 60, 60)],
  [/^bubble|_bubble/, () => skinned('bubble', 60, 60)],
  [/^textinput/, () => skinned('input', 60, 52)],
  [/^combo.*|combobox|_combo/, () => skinned('input', 180, 48)],
  [/^thumb|hslider/, () => skinned('sliderKnob', 44, 44)],
  [/window_(inner_deep|text|inner_gray)|deep_inner/, () => skinned('well', 80, 80)],
  [/window_(inner_common|inner_white|inner_yellow|inner)/, () => skinned('row', 100, 100)],
  [/window_list.*select/, () => skinned('rowOwn', 100, 104)],
  [/window_list/, () => skinned('row', 100, 104)],
  [/black_(inner|bottom)|window_bottom|navigate_/, () => skinned('board', 120, 120)],
  [/^window|notice_bg|setting_bg|server_list_bg/, () => skinned('panel', 240, 330)],
  [/light|halo|_fire$|circle_light/, (n) => shine(300, 300, shineColor(n))],
  [/head_frame/, () => picture(100, 100, at(8, 8, skinAt('headFrame', 84, 84)))],
  [/head_bg|avatar_bg|clan_head_circle/, () => picture(100, 100, circle(50, 50, 46, lacquer[900], line(gold[300], 3)))],
  [
    /^(item|skill|icon|cell|head_inner|add_item|color_5).*(_bg|_empty|_\d+)$|item_empty|^empty$/,
    () => skinned('cellEmpty', 104, 104),
  ],
  [/title.*_bg|popup_title/, () => skinned('titleBoard', 300, 76)],
  [
    /(time|count|num|free|score|level|label|round|combo|res|surplus|consume).*_bg|_bg_(gray|small)$/,
    (n) => plate(n, 96, /small|num|level/.test(n) ? 30 : 38, true),
  ],
  [/(txt|text|name|desc|award|content|start|tip|enter|option|answer|used|free|fc)(_.*)?_?bg/, (n) => box(n, 110, 40)],
  [/rank_base/, () => picture(240, 96, pedestal(240))],
  [/figure_(left|right)/, ornamentIn],
  [/plus_exchange/, () => sign('＋')],
  [/equals_exchange/, () => sign('＝')],
  [/colon/, () => sign('：')],
  [/_vs$|^vs$/, () => sign('對', 74)],
  [/^(new|new_tip|icon_new)$/, () => sealed('新')],
  [/^mine$/, () => sealed('我')],
];

const sign = (value: string, size = 40): Drawing =>
  picture(
    size,
    size,
    text(size / 2, size / 2, value, { size: size * 0.84, align: 'middle', color: gold[100], rim: ink[900] }),
  );

const pedestal = (w: number) =>
  `<ellipse cx="${w / 2}" cy="62" rx="${w / 2 - 3}" ry="30" fill="${lacquer[900]}" ${line(ink[900], 3)}/>` +
  `<ellipse cx="${w / 2}" cy="44" rx="${w / 2 - 3}" ry="30" fill="${lacquer[500]}" ${line(gold[300], 2.5)}/>` +
  `<ellipse cx="${w / 2}" cy="44" rx="${w / 2 - 20}" ry="22" fill="none" ${line(gold[500], 1.5)}/>`;

/** A tab with the words of its name, or a blank one. */
function lettered(skin: SkinName, name: string, width: number): Drawing {
  const value = caption(
    name.replace(/_?(tab|on|off|left|right|top|common|rect|trial|centre)(?=_|$)/g, '').replace(/^_/, ''),
  );
  const color = skin === 'tabOn' ? seal[500] : '#DDC798';
  const label = value && text(width / 2, 36, value.slice(0, 4), { size: 25, align: 'middle', color });
  return picture(width, 62, at(2, 2, skinAt(skin, width - 4, 60)) + label);
}

/** By the last part of an address, without its ending. */
export function named(name: string): Drawing | null {
  if (isStamp(name) && caption(name)) return wordArt(name);
  for (const [fits, draw] of kinds) {
    const found = fits.test(name) && draw(name);
    if (found) return found;
  }
  if (/_bg(_|$)|board|frame|shading/.test(name)) return box(name, 160, 80);
  const words = wordArt(name);
  const object = thingIn(name);
  if (object && (/icon|img|small/.test(name) || !words)) {
    return thing(object, /small/.test(name) ? 44 : 72);
  }
  return words;
}
