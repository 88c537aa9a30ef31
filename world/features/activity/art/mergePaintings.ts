// Two servers have become one: their people meet at the river.
import { at, circle, type Drawing, edge, glow, oval, pts, rect, shape, stroked, text, wash } from '../../../art/draw';
import { count } from '../../../art/marks';
import { object } from '../../../art/object';
import { fog, landscape, moods, water } from '../../../art/scene';
import { bamboo, boat, house, pine, plum } from '../../../art/scenery';
import { gold, ink, seal } from '../../../art/tokens';

const WIDTH = 720;
const STAGE = 1580;
const EDGE = edge(3);

/** Boards along the water, from its edge to the foot of the stage. */
function quay(y: number): string {
  const board = (i: number) =>
    rect(-10, y + i * 30, WIDTH + 20, 30, ['#A97B52', '#9A6C46', '#B0855A'][i % 3], 0, EDGE) +
    stroked(`M${(i * 283 + 150) % WIDTH} ${y + i * 30}v30`, ink[900], 2.4);
  return count(Math.ceil((STAGE - y) / 30), board).join('') + rect(-10, y - 12, WIDTH + 20, 14, '#6B4630', 0, EDGE);
}

/** A landing where boats bring the packs. Who shows them stands before the disc. */
export function giftGround(mood = moods.dawn): Drawing {
  const shore = pts('-20 1010, 200 992, 460 1016, 740 990');
  const body =
    landscape(WIDTH, STAGE, mood, 'merge-landing', 0.6, { x: 400, y: 700, r: 210 }) +
    water(shore, 1240, mood, 'merge-landing') +
    boat(130, 1096, 1.5) +
    boat(640, 1060, 1.1) +
    quay(1122) +
    house(72, 1206, 1.7, 'merge-landing', { floors: 2, lit: true, sign: '同舟' }) +
    plum(690, 1200, 1.9, 'merge-landing') +
    object('chest', 600, 1178, 2) +
    object('box', 522, 1196, 1.2) +
    fog(WIDTH, 1150, 260, mood.mist, 0.7);
  return { width: WIDTH, height: STAGE, body };
}

/** The river at night, with the lights of both banks on it. The lanterns fly before it. */
export function lotteryGround(mood = moods.night): Drawing {
  const shore = pts('-20 1090, 180 1074, 420 1098, 740 1070');
  const gleams = pts('120 1150, 250 1210, 380 1170, 500 1240, 620 1160, 330 1300, 560 1330, 170 1320').map(([x, y]) =>
    oval(x, y, 26, 4, '#FFD98A', 'opacity=".5"'),
  );
  const far = pts('90 300, 200 210, 330 330, 470 190, 600 290, 660 420, 60 480, 540 430').map(([x, y], i) =>
    at(x, y, circle(0, 0, 34, glow([0, '#FFD98A', 0.5], [1, '#FFD98A', 0])) + object('lantern', 0, 0, 0.4), 1 - i / 16),
  );
  const body =
    landscape(WIDTH, STAGE, mood, 'merge-river', 0.62, { x: 360, y: 560, r: 190 }) +
    far.join('') +
    water(shore, STAGE, mood, 'merge-river') +
    gleams.join('') +
    house(64, 1086, 1.3, 'merge-west', { floors: 2, lit: true, sign: '燈市' }) +
    house(664, 1082, 1.2, 'merge-east', { floors: 3, lit: true, sign: '客棧' }) +
    pine(190, 1080, 1.1, mood, 'merge-river') +
    bamboo(548, 1078, 1, mood, 'merge-river') +
    boat(400, 1190, 1.3);
  return { width: WIDTH, height: STAGE, body };
}

/** A lantern of paper over a flame, with room for its award. The great ones are golden. */
export function lantern(isGreat: boolean): Drawing {
  const [width, height] = isGreat ? [240, 300] : [190, 240];
  const [light, deep] = isGreat ? ['#FFE9A8', '#E08A1E'] : ['#FFB98A', '#C8371F'];
  const rib = (x: number) => stroked(`M${x * 0.55} -92Q${x * 1.15} -10 ${x * 0.8} 74`, '#FFF3D0', 1.8, 'opacity=".55"');
  const body =
    circle(0, 0, 94, glow([0, light, 0.75], [0.6, light, 0.25], [1, light, 0])) +
    shape(
      'M-46 -90Q-40 -104 0 -106Q40 -104 46 -90Q84 -20 58 72H-58Q-84 -20 -46 -90Z',
      wash([0, deep], [1, light]),
      EDGE,
    ) +
    [-52, 0, 52].map(rib).join('') +
    rect(-62, 68, 124, 13, wash([0, gold[300]], [1, gold[700]]), 5, EDGE) +
    circle(0, 84, 12, glow([0, '#FFF6C8'], [0.5, '#FFB04A', 0.8], [1, '#FF7A2A', 0])) +
    [-44, 44].map((x) => stroked(`M${x} 82v22`, isGreat ? gold[300] : seal[500], 5)).join('') +
    (isGreat ? shape('M-46 -90Q0 -112 46 -90L38 -78Q0 -96 -38 -78Z', gold[300], EDGE) : '');
  return { width, height, body: at(width / 2, height / 2, body, isGreat ? 1.3 : 1.04) };
}

const names = ['重逢禮盒', '同舟禮盒', '聚義禮盒', '盛世禮盒'];
const states = { on: seal[500], off: gold[100] };

/** What the tab of a pack says. */
export function packLabel(state: string, id: string): Drawing | null {
  const name = names[Number(id) - 1];
  const color = states[state as keyof typeof states];
  if (!name || !color) return null;
  return { width: 120, height: 34, body: text(60, 17, name, { size: 26, align: 'middle', color }) };
}

export const packLabels = names.flatMap((_, i) => Object.keys(states).map((state) => `label_${state}_${i + 1}`));

/** The name of a pack, over its stage. */
export function packTitle(id: string): Drawing | null {
  const name = names[Number(id) - 1];
  const style = { size: 68, color: gold[100], rim: ink[900], rimWidth: 10 };
  if (!name) return null;
  return { width: 300, height: 88, body: text(150, 44, name, { ...style, align: 'middle' }) };
}
