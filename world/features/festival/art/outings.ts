// The page of the walks: the road that leads out of the town, and the frame of the pictures.

import { circle, type Drawing, pts, shape, stroked } from '../../../art/draw';
import { drifting } from '../../../art/heads';
import { type Mood, mistBand, moods } from '../../../art/scene';
import { bamboo, fence, house, ledge, plum, stone } from '../../../art/scenery';
import { gold, ink, paper } from '../../../art/tokens';
import { needRow } from '../../../sheets';
import { mapView } from '../../pve/art/map';
import { stage } from './paintings';

const [WIDTH, HEIGHT] = [600, 440];
const RIM = 16;

export const road = (mood: Mood = moods.dawn): Drawing =>
  stage(
    'newyear-walk',
    mood,
    { x: 520, y: 330, r: 120 },
    drifting('newyear-walk', ['cloud', 'feather'], '90 230, 300 180, 640 210, 180 340'),
    house(96, 1010, 1.3, 'newyear-walk', { floors: 2, sign: '踏青' }),
    mistBand(-40, 980, 460, mood.mist, 'newyear-walk', 0.7),
    ledge(360, 1070, 1500, mood, 'newyear-walk'),
    plum(672, 1140, 2.1, 'newyear-walk'),
    bamboo(36, 1170, 1.5, mood, 'newyear-walk'),
    fence(430, 1150, 250),
    stone(120, 1210, 1.1, 'newyear-walk'),
  );

/** What is seen around the place that a walk leads to. */
export function sight(id: string): Drawing {
  const { scene, pos } = needRow('festivalWalk', Number(id));
  return mapView(needRow('pveScene', scene!).map!, [pos!.x, pos!.y - 60], WIDTH, HEIGHT, 0.82);
}

/** Paper around a picture, with corners of gold. */
export function mount(): Drawing {
  const [right, bottom] = [WIDTH - RIM, HEIGHT - RIM];
  const corner = (x: number, y: number, h: number, v: number) =>
    stroked(`M${x + 54 * h} ${y}H${x}V${y + 54 * v}`, gold[500], 7) +
    circle(x, y, 8, gold[300], `stroke="${ink[900]}" stroke-width="2"`);
  return {
    width: WIDTH,
    height: HEIGHT,
    body:
      shape(
        `M8 2H${WIDTH - 8}Q${WIDTH - 2} 2 ${WIDTH - 2} 8V${HEIGHT - 8}Q${WIDTH - 2} ${HEIGHT - 2} ${WIDTH - 8} ${HEIGHT - 2}H8Q2 ${HEIGHT - 2} 2 ${HEIGHT - 8}V8Q2 2 8 2ZM${RIM} ${RIM}V${bottom}H${right}V${RIM}Z`,
        paper[50],
        `fill-rule="evenodd" stroke="${ink[900]}" stroke-width="2.4"`,
      ) +
      pts(`${RIM} ${RIM}, ${right} ${RIM}, ${RIM} ${bottom}, ${right} ${bottom}`)
        .map(([x, y]) => corner(x, y, x < WIDTH / 2 ? 1 : -1, y < HEIGHT / 2 ? 1 : -1))
        .join(''),
  };
}
