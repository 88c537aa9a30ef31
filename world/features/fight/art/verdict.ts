/** The end of a fight: one disc, one huge character, mist over dark ground. */
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  glow,
  type Point,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { beingOf, draw } from '../../../art/figure';
import { disc, landscape, mistBand, moods, mountains } from '../../../art/scene';
import { pine, plum } from '../../../art/scenery';
import { skinAt } from '../../../art/skin';
import { gold, ink, paper, seal } from '../../../art/tokens';
import { bitten, sealMark } from '../../../art/ui';

const picture = (width: number, height: number, body: string): Drawing => ({ width, height, body });
const red = { ...moods.dusk, disc: seal[500] };
const pale = { ...moods.night, disc: ink[300] };

/** The huge character, with a seal below its right foot. */
const character = (value: string, color: string, mark = '') =>
  picture(
    240,
    290,
    text(112, 108, value, { size: 180, align: 'middle', color, rim: ink[900], rimWidth: 16 }) +
      (mark ? sealMark(184, 238, mark, 46) : ''),
  );

/** Who has fought, before the disc: in his blow, or on his knee. */
export const fighter = (id: string, won: boolean): Drawing =>
  picture(
    640,
    520,
    won
      ? at(232, 500, draw(beingOf(id), { action: 'attack', moment: 0.42, pen: 1.5 }), 1.98)
      : at(296, 500, draw(beingOf(id), { action: 'dead', moment: 0.45, pen: 1.5 }), 2.2),
  );

/** A ring of the brush that turns behind something. It never closes. */
export function ring(size = 540, width = 17): Drawing {
  const r = random('verdict');
  const from = between(r, 0, 6);
  const middle = size / 2;
  const reach = middle * 0.91;
  const points = Array.from({ length: 34 }, (_, i): Point => {
    const a = from + (i / 33) * 5.6;
    return [middle + Math.cos(a) * reach, middle + Math.sin(a) * reach];
  });
  const widths = points.map((_, i) => 1 + width * Math.sin((i / 33) * Math.PI) ** 0.7 * between(r, 0.8, 1.1));
  return picture(size, size, shape(ribbon(points, widths), gold[300], 'opacity=".8"'));
}

const ground = (color: string, hill: string) =>
  picture(
    720,
    698,
    rect(0, 0, 720, 698, wash([0, ink[900], 0], [0.3, ink[900], 0.82], [1, ink[900]])) +
      mountains(720, 690, 260, hill, 'verdict', { alpha: 0.3 }) +
      mistBand(-60, 520, 380, color, 2, 0.1) +
      mistBand(380, 590, 380, color, 5, 0.08),
  );

function embers(color: string): Drawing {
  const r = random(`embers${color}`);
  const ember = () => {
    const y = between(r, 10, 190);
    return circle(
      between(r, 0, 720),
      y,
      between(r, 1, 4) * (0.4 + y / 300),
      color,
      `opacity="${(y / 240).toFixed(2)}"`,
    );
  };
  return picture(
    720,
    200,
    rect(0, 60, 720, 140, wash([0, color, 0], [1, color, 0.22])) + Array.from({ length: 70 }, ember).join(''),
  );
}

/** By what stands behind "fight_result_" in their names. */
export const verdicts: Record<string, () => Drawing> = {
  win_text: () => character('勝', paper[50], '捷'),
  hurt_text: () => character('戰', paper[50]),
  win_img: () =>
    picture(
      720,
      480,
      disc(360, 240, 186, red, 4) +
        mistBand(0, 340, 340, '#E8D9B8', 3, 0.9) +
        mistBand(400, 280, 310, '#E8D9B8', 6, 0.5),
    ),
  win_circle: () => ring(530, 11),
  win_light: () =>
    picture(720, 720, circle(360, 330, 326, glow([0, '#FFE3A0', 0.75], [0.6, seal[500], 0.24], [1, seal[500], 0]))),
  win_bg: () => ground('#E8D9B8', '#8E1F12'),
  win_fire: () => embers('#F0A24A'),
  lose: () =>
    picture(
      720,
      720,
      disc(360, 330, 186, pale, 4) +
        mistBand(0, 430, 340, '#8E959B', 3, 0.7) +
        mistBand(400, 370, 310, '#8E959B', 6, 0.4) +
        at(480, 34, character('敗', paper[200]).body),
    ),
  lose_bg: () => ground('#8E959B', '#2F3542'),
  lose_fire: () => embers('#7E8E9B'),
};

/** Tapers out to both sides of its word. */
function titleBar(color: string): Drawing {
  const side = (direction: 1 | -1) => {
    const points = Array.from({ length: 12 }, (_, i): Point => [321 + direction * (92 + i * 17), 16]);
    const widths = points.map((_, i) => 5 * (1 - i / 11) ** 0.8 + 0.6);
    return shape(ribbon(points, widths), color) + circle(321 + direction * 80, 16, 4, color);
  };
  return picture(642, 32, side(1) + side(-1));
}

/** What stands on the result screens. */
export const resultSigns: Record<string, () => Drawing> = {
  '**/win_title_bg.png': () => titleBar(seal[500]),
  '**/lose_title_bg.png': () => titleBar(ink[300]),
  '**/lose_condition_bg.png': () =>
    picture(560, 54, rect(0, 0, 560, 54, ink[900], 10, `opacity=".62" stroke="${ink[500]}" stroke-width="2"`)),
};

/** Presents a skill, which stands before the sun. */
/** The skill's own sign comes before the sun, and below the view what it does. */
export const newSkillCard = () => {
  const [w, h] = [352, 322];
  const view =
    landscape(w, h, moods.dusk, 'newSkill', 0.62, { x: w / 2, y: 242, r: 92 }) +
    pine(24, h + 6, 0.9, moods.dusk, 3) +
    plum(w - 22, h + 8, 0.9, 5) +
    mistBand(20, h - 34, w - 90, moods.dusk.mist, 'newSkill', 0.8);
  return picture(
    400,
    560,
    at(2, 2, skinAt('panel', 396, 549)) +
      at(24, 24, clipped(bitten(0, 0, w, h, 11), view) + stroked(bitten(1.5, 1.5, w - 3, h - 3, 11), gold[700], 3)) +
      text(200, 84, '習得新技', { size: 50, align: 'middle', color: gold[100], rim: ink[900], gap: 6 }) +
      at(200, 266, circle(0, 0, 68, seal[500]) + at(-86, -86, ring(172, 6).body)),
  );
};
