/** Small signs of the scenes: over heads, on maps, and the fog. */
import { circle, type Drawing, glow, rect, shape, stroked } from './draw';
import { gold, ink, paper, seal } from './tokens';

const edge = (width: number) => `stroke="${ink[900]}" stroke-width="${width}" stroke-linejoin="round"`;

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

const FOG = '#56656F';
/** A puff of fog that runs into the next one. */
export const fogPuff = (): Drawing => ({
  width: 128,
  height: 128,
  body: rect(0, 0, 128, 128, glow([0, FOG, 1], [0.45, FOG, 0.97], [0.72, FOG, 0.5], [1, FOG, 0])),
});
