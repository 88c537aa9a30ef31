/** Small signs of the scenes: over heads, on maps, and the fog. */
import { circle, type Drawing, edge, glow, rect, shape, stroked, washAcross } from '../../../art/draw';
import { gold, ink, jade, paper, seal } from '../../../art/tokens';

const stroke = (fill: string) =>
  shape('M14 4Q22 0 30 4L26 38Q22 42 18 38Z', fill, edge(4)) + circle(22, 53, 6.5, fill, edge(4));

const hook = (fill: string) =>
  shape(
    'M6 18Q6 2 23 2Q40 2 40 17Q40 27 28 32V38Q23 41 18 38V27Q29 23 29 17Q29 12 23 12Q17 12 17 19Q11 23 6 18Z',
    fill,
    edge(4),
  ) + circle(23, 53, 6.5, fill, edge(4));

const waiting = [8, 22, 36].map((x) => circle(x, 46, 5.5, paper[200], edge(3.4))).join('');

/** What a person has for the player: a quest to take, one under way, one to hand in. */
const quests: Record<string, string> = { 3: stroke(gold[300]), 4: waiting, 5: hook(gold[300]) };
export const questSign = (status: string): Drawing => ({ width: 46, height: 64, body: quests[status] ?? quests[3] });

/** Somebody just wants to talk. */
export const talkSign = (): Drawing => ({
  width: 46,
  height: 46,
  body:
    shape('M5 8Q5 4 9 4H37Q41 4 41 8V28Q41 32 37 32H22L12 41V32H9Q5 32 5 28Z', paper[50], edge(3)) +
    stroked('M13 14H33M13 22H27', seal[500], 3.4),
});

/** The player on a map: a pin whose tip is where he stands. */
const pin =
  shape('M22 52Q4 30 4 19A18 18 0 1 1 40 19Q40 30 22 52Z', seal[500], edge(3.4)) +
  circle(22, 20, 8, paper[50], edge(2.6));

const way = (color: string) =>
  circle(24, 24, 20, ink[900], `stroke="${color}" stroke-width="4"`) + shape('M24 11L36 26H28V37H20V26H12Z', color);

const ring = [
  [79, ink[900], 5],
  [76, gold[500], 5],
  [72.5, gold[100], 1.4],
].map(([r, color, width]) => circle(81, 81, r as number, 'none', `stroke="${color}" stroke-width="${width}"`));

const plate = circle(24, 24, 21, ink[700], `stroke="${gold[300]}" stroke-width="2.4"`);
const rays = Array.from({ length: 8 }, (_, i) => {
  const [x, y] = [Math.cos((i * Math.PI) / 4), Math.sin((i * Math.PI) / 4)];
  return `M${24 + x * 11} ${24 + y * 11}L${24 + x * 15} ${24 + y * 15}`;
}).join('');

/** What maps of scenes are made of, by name. */
export const mapSigns: Record<string, Drawing> = {
  me_icon: { width: 44, height: 54, body: pin },
  icon_transform: { width: 48, height: 48, body: way(jade[300]) },
  icon_point: { width: 40, height: 40, body: circle(20, 20, 13, seal[500], edge(4)) + circle(16, 16, 4, seal[300]) },
  mini_map_frame: { width: 162, height: 162, body: ring.join('') },
  mini_map_day: { width: 48, height: 48, body: plate + circle(24, 24, 7.5, gold[300]) + stroked(rays, gold[300], 2.6) },
  mini_map_night: {
    width: 48,
    height: 48,
    body: plate + shape('M28 11A14 14 0 1 0 37 30A12 12 0 0 1 28 11Z', paper[200]),
  },
};

const FOG = '#34495C';
/** A puff of fog that runs into the next one. */
export const fogPuff = (): Drawing => ({
  width: 128,
  height: 128,
  body: rect(0, 0, 128, 128, glow([0, FOG, 1], [0.45, FOG, 0.97], [0.72, FOG, 0.5], [1, FOG, 0])),
});

/** The fog drawn together into one band, on which is written that it has lifted. */
export function clearanceBand(): Drawing {
  const fading = (color: string, alpha: number) =>
    washAcross([0, color, 0], [0.2, color, alpha], [0.8, color, alpha], [1, color, 0]);
  const lines = [8, 170].map((y) => rect(0, y, 700, 2, fading(gold[300], 1)));
  return { width: 700, height: 180, body: rect(0, 0, 700, 180, fading('#1B2836', 0.92)) + lines.join('') };
}
