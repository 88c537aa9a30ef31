/** The sea of clouds in which the clan lives, and the views of it that head its pages. */
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  edge,
  faded,
  glow,
  random,
  rect,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { hero } from '../../../art/hero';
import { object } from '../../../art/object';
import { alpha, d, times } from '../../../art/places/land';
import { crag } from '../../../art/places/plants';
import { disc, fog, ground, landscape, type Mood, mistBand, moods, mountains, sky } from '../../../art/scene';
import { bamboo, house, lamp, ledge, pine, plum, shadow } from '../../../art/scenery';
import { gold, paper } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { forms } from '../../warrior/heroes';
import { battle, censer, crane, flag, hall, welfare } from './buildings';

const { dawn, day, dusk, night } = moods;
const FEATURED_WARRIOR = 5101;

const picture = (width: number, height: number, ...parts: string[]): Drawing => ({
  width,
  height,
  body: parts.join(''),
});

/** A bank of round clouds across the picture, which fades towards its foot. */
function cloudBank(width: number, y: number, size: number, color: string, seed: string): string {
  const r = random(`bank${seed}`);
  let path = d`M${-size} ${y + size * 3}V${y}`;
  let curls = '';
  for (let x = -size; x < width + size; ) {
    const step = size * between(r, 0.9, 1.9);
    const top = y + between(r, -0.3, 0.3) * size;
    path += d`A${step * 0.6} ${step * 0.5} 0 0 1 ${x + step} ${top}`;
    if (r() < 0.5)
      curls += d`M${x + step} ${top}q${size * 0.1} ${size * 0.34} ${-size * 0.24} ${size * 0.36}q${-size * 0.22} 0 ${-size * 0.16} ${-size * 0.18}`;
    x += step;
  }
  return (
    shape(`${path}V${y + size * 3}Z`, wash([0, color], [0.45, color, 0.9], [1, color, 0])) +
    stroked(curls, paper.line, 2, alpha(0.4))
  );
}

export const sceneGround = () =>
  picture(
    1020,
    1580,
    rect(0, 0, 1020, 1580, wash([0, '#B9CFCB'], [0.36, dawn.sky[1]], [0.62, '#D5DDD0'], [1, '#8FB0AE'])),
    disc(520, 660, 156, dawn, 'clan'),
    mountains(1020, 860, 400, dawn.hill, 'far', { alpha: 0.3, peaks: 6, steep: 0.9 }),
    mistBand(60, 250, 380, paper[50], 'high', 0.5) + mistBand(660, 400, 340, paper[50], 'sun', 0.6),
    fog(1020, 700, 260, dawn.mist),
    mountains(1020, 1180, 260, dawn.hill, 'middle', { alpha: 0.5, peaks: 7 }),
    cloudBank(1020, 1130, 58, dawn.mist, 'middle'),
    mountains(1020, 1420, 240, dawn.hill, 'near', { alpha: 0.75, peaks: 6, steep: 1.5 }),
    cloudBank(1020, 1360, 70, dawn.mist, 'near'),
  );

/** Far peaks with the houses of other clans. */
export function sceneBackdrop(): Drawing {
  const r = random('peaks');
  const peak = (x: number, y: number, half: number, high: number, floors = 0) =>
    at(x, y, crag(r, half, high).body) + (floors ? house(x, y - high + 12, 0.3, x, { floors }) : '');
  return picture(
    1020,
    600,
    faded(
      0.5,
      peak(40, 470, 56, 250) + peak(810, 460, 66, 290, 3) + peak(900, 480, 54, 200) + peak(985, 470, 60, 260, 2),
    ),
    stroked('M846 300V470M853 310V470', paper[50], 5, alpha(0.8)),
    cloudBank(1020, 455, 44, dawn.mist, 'far'),
  );
}

export function sceneFront(): Drawing {
  const r = random('front');
  const rocks = (x: number, high: number) => at(x, 420, crag(r, 96, high).body);
  return picture(
    1600,
    420,
    pine(300, 300, 1.2, dawn, 5),
    rocks(300, 160) + rocks(150, 210) + rocks(30, 130),
    plum(1470, 290, 1.7, 4),
    rocks(1480, 160) + rocks(1340, 130),
    cloudBank(1600, 312, 52, paper[50], 'front'),
  );
}

export const cloud = () => picture(380, 110, mistBand(0, 0, 380, paper[50], 'drift', 0.6));

const companion = (id: number, x: number, y: number, size: number, way = 1) =>
  shadow(x, y, 76 * size) + at(x, y, hero(id), `${way * size} ${size}`);

/** Three travellers look out for a clan. */
export const listHead = () =>
  picture(
    720,
    440,
    landscape(720, 480, dawn, 'seekers', 0.66, { x: 560, y: 220, r: 104 }),
    at(590, 262, hall(), 0.4),
    at(410, 130, crane(0.1), 0.45),
    ledge(440, 384, 250, dawn, 2),
    companion(110112, 378, 388, 0.6) + companion(110124, 492, 388, 0.6) + companion(110101, 436, 394, 0.66),
  );

export const hallHead = () =>
  picture(
    720,
    490,
    landscape(720, 560, dawn, 'hall', 0.7, { x: 574, y: 206, r: 104 }),
    house(584, 470, 1.42, 'clanHall', { floors: 3, sign: '聚義堂' }),
    pine(712, 480, 1.2, dawn, 3),
    mistBand(440, 436, 300, dawn.mist, 'steps', 0.8),
  );

export const rankHead = () =>
  picture(
    720,
    370,
    landscape(720, 420, dusk, 'ranks', 0.7, { x: 520, y: 200, r: 96 }),
    at(380, 296, battle(), 0.4) + at(650, 300, welfare(), 0.42) + at(520, 276, hall(), 0.46),
  );

/** The yard in which the members bring their gifts. */
export const donateHead = () =>
  picture(
    720,
    760,
    landscape(720, 640, dusk, 'gifts', 0.66, { x: 400, y: 300, r: 150 }),
    ground(720, 480, 760, dusk, [], 'yard'),
    plum(660, 570, 1.5, 3) + bamboo(120, 560, 1.1, dusk, 4),
    house(400, 540, 1.3, 'treasury', { floors: 2, lit: true, sign: '百寶閣' }),
    lamp(236, 570, 1, true) + flag(556, 560, 170, '福'),
    censer(400, 602, 0.95),
    companion(110112, 290, 604, 0.66) + companion(110124, 510, 604, 0.66, -1),
    object('chest', 604, 580, 0.8) + object('jar', 190, 582, 0.7),
  );

function stars(width: number, height: number): string {
  const r = random('stars');
  return times(70, () =>
    circle(r() * width, r() * height, between(r, 0.8, 2.2), gold[100], alpha(between(r, 0.3, 0.9))),
  ).join('');
}

/** The hero whose pieces are the grand prize stands behind the table, before the moon. */
export function lotteryGround(): Drawing {
  const { assets } = forms.find(({ warriorId }) => warriorId === FEATURED_WARRIOR)!;
  return picture(
    720,
    1580,
    sky(720, 900, night) + rect(0, 899, 720, 681, wash([0, night.sky[1]], [1, night.sky[0]])),
    stars(720, 600),
    disc(530, 510, 128, night, 'cards'),
    mountains(720, 760, 300, night.hill, 'cards', { alpha: 0.7, peaks: 5 }),
    at(150, 250, crane(0.1), 0.7) + at(280, 190, crane(0.45), 0.5),
    at(530, 826, hero(assets, { pen: 1.4 }), '-2 2'),
    mistBand(-40, 600, 420, night.mist, 'table', 0.5),
  );
}

export const skillGround = () =>
  picture(
    720,
    1580,
    landscape(720, 760, day, 'garden', 0.5, { x: 130, y: 170, r: 70 }),
    ground(720, 400, 1580, day, [], 'garden'),
    pine(40, 520, 1.3, day, 2) +
      bamboo(690, 540, 1.2, day, 6) +
      plum(30, 1090, 1.3, 5, '#E9A08C') +
      pine(700, 1100, 1.1, day, 8),
  );

/** A disc for a badge, between two flags. */
export function banner(mood: Mood = dawn): Drawing {
  const frame = bitten(1.5, 1.5, 613, 267, 13);
  const view =
    landscape(616, 300, mood, 'founding', 0.66, { x: 308, y: 114, r: 92 }) +
    circle(308, 114, 92, glow([0, gold[100], 0.7], [1, gold[100], 0])) +
    flag(110, 270, 200, '聚') +
    flag(456, 270, 200, '義') +
    pine(20, 280, 1, mood, 1) +
    plum(590, 280, 1.1, 2) +
    mistBand(150, 206, 320, mood.mist, 'founding', 0.85);
  return picture(616, 270, clipped(frame, view), shape(frame, 'none', edge(2.4)));
}
