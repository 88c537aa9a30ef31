// Behind the packs that come back, the gifts for videos and the funds.
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  edge,
  glow,
  oval,
  pts,
  random,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { hero } from '../../../art/hero';
import { count } from '../../../art/marks';
import { type ObjectName, object } from '../../../art/object';
import { landscape, mistBand, moods } from '../../../art/scene';
import { bamboo, boat, house, pine, plum, reeds, shadow, stone } from '../../../art/scenery';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { head, lanternString, presents } from './paintings';
import { jadeChest } from './treasures';

const EDGE = edge(2.4);
const FOOT = 960;

/** A cart with its load, which somebody pulls. */
function cart(x: number, y: number, load: ObjectName[]): string {
  const wheel = (at0: number) =>
    circle(at0, -26, 26, '#6E3B26', EDGE) +
    circle(at0, -26, 16, '#8F5A38', EDGE) +
    count(4, (i) => at(at0, -26, stroked('M-24 0H24', ink[900], 2.4), 1, i * 45)).join('');
  const body =
    shadow(0, 0, 280) +
    load.map((thing, i) => object(thing, -74 + (i % 4) * 50, -96 - Math.floor(i / 4) * 44, 1.15)).join('') +
    shape('M-120 -78H112L98 -44H-104Z', '#8F5A38', EDGE) +
    stroked('M-112 -62H104', gold[700], 2.4) +
    stroked('M-112 -60L-190 -92', '#5B3A18', 7) +
    wheel(-62) +
    wheel(58);
  return at(x, y, body);
}

/** A cloth between two poles, lit from behind: where the shadow players show their figures. */
function shadowStage(width: number, height: number, scene: string): string {
  return (
    rect(0, 0, width, height, lacquer[700], 8, EDGE) +
    rect(12, 12, width - 24, height - 24, glow([0, '#FFF3CF'], [0.7, '#F8D793'], [1, '#D99A4E']), 4, EDGE) +
    clipped(`M14 14H${width - 14}V${height - 14}H14Z`, scene)
  );
}

/** A moment of the play: the hero drives the spilled ink away. */
function play(width: number, height: number, moment: number): string {
  const ground = height - 20;
  const lean = [-6, 4, 12, 2][moment];
  const x = width * 0.36 + moment * 10;
  return (
    stroked(`M14 ${ground}H${width - 14}`, '#8A5A2A', 3) +
    pine(44, ground, 0.72, moods.dusk, 'play') +
    house(width - 60, ground, 0.6, 'play', { floors: 1, sign: '戲' }) +
    at(x, ground, at(0, 0, hero(5), 0.62), 1, lean) +
    oval(width * 0.68 - moment * 6, ground - 44 - (moment % 2) * 8, 44 + moment * 3, 38, ink[900], 'opacity=".82"') +
    circle(width * 0.66 - moment * 6, ground - 54 - (moment % 2) * 8, 6, '#FFD65A') +
    circle(width * 0.71 - moment * 6, ground - 54 - (moment % 2) * 8, 6, '#FFD65A')
  );
}

export const film = (moment: number): Drawing => ({
  width: 480,
  height: 232,
  body: shadowStage(480, 232, play(480, 232, (moment - 1) % 4)),
});

/** It turns in the corner while the play goes on. */
export const reel = (): Drawing => ({
  width: 60,
  height: 60,
  body:
    circle(30, 30, 27, lacquer[700], EDGE) +
    count(6, (i) => at(30, 30, circle(0, -16, 5.4, gold[300]), 1, i * 60)).join('') +
    circle(30, 30, 6, gold[100]),
});

/** What is free here takes a video: a small cloth with its player. */
export const videoMark = (size: number): Drawing => ({
  width: size,
  height: size,
  body: at(
    size / 2,
    size / 2,
    rect(-17, -13, 34, 26, lacquer[700], 5, EDGE) +
      rect(-13, -9, 26, 18, '#FFE7AE', 2) +
      shape('M-4 -6L7 0L-4 6Z', seal[500]),
    size / 40,
  ),
});

/** A newcomer's pack: a strip of the road that he has before him. */
export function newcomerStrip(number: number): Drawing {
  const [width, height] = [680, 178];
  const looks = [
    { mood: moods.dawn, who: 7, thing: 'pouch' },
    { mood: moods.day, who: 5, thing: 'box' },
    { mood: moods.dusk, who: 110104, thing: 'sword' },
    { mood: moods.night, who: 2, thing: 'crown' },
  ] as const;
  const { mood, who, thing } = looks[(number - 1) % looks.length];
  const view =
    landscape(width, height * 1.5, mood, `road${number}`, 0.62, { x: 92, y: 74, r: 58 }) +
    mistBand(20, height - 20, 150, mood.mist, `road${number}`, 0.6) +
    rect(150, 0, width - 150, height, wash([0, lacquer[900], 0.72], [1, lacquer[700], 0.82])) +
    at(78, height - 4, hero(who), 0.8) +
    object(thing, 134, height - 34, 0.8);
  const outline = bitten(1.5, 1.5, width - 3, height - 3, 13);
  return { width, height, body: clipped(outline, view) + stroked(outline, gold[500], 3) };
}

/** The promise of the funds, on a banner between two poles. */
export function fundBanner(): Drawing {
  const cloth = shape('M14 22Q170 44 326 22V132Q170 156 14 132Z', wash([0, seal[300]], [1, seal[700]]), EDGE);
  const letters = { align: 'middle', color: gold[100], rim: seal[700], rimWidth: 6 } as const;
  const body =
    rect(4, 4, 12, 190, '#6E3B26', 4, EDGE) +
    rect(324, 4, 12, 190, '#6E3B26', 4, EDGE) +
    cloth +
    stroked('M24 38Q170 58 316 38M24 122Q170 144 316 122', gold[300], 2.4) +
    text(170, 68, '超值返利 1200%', { size: 36, ...letters }) +
    text(170, 108, '連領 12 日', { size: 32, ...letters });
  return { width: 340, height: 200, body };
}

const coins = (seed: string, places: string) => {
  const r = random(seed);
  return pts(places)
    .map(([x, y]) => at(x, y, object('coin', 0, 0, between(r, 0.5, 0.95)), 1, between(r, -30, 30)))
    .join('');
};

export const packHeads: Record<string, () => Drawing> = {
  day: () =>
    head(
      'day',
      moods.dawn,
      { x: 520, y: 800, r: 110 },
      plum(700, FOOT, 1.4, 'day') + presents(610, FOOT, 0.9) + at(446, FOOT + 10, hero(7), 1.05),
    ),
  week: () =>
    head(
      'week',
      moods.day,
      { x: 500, y: 790, r: 104 },
      bamboo(706, FOOT, 1.4, moods.day, 'week') +
        cart(600, FOOT + 8, ['pouch', 'jar', 'scroll', 'box', 'gourd', 'ingot']) +
        at(424, FOOT + 12, hero(110107), 1),
    ),
  month_packs: () =>
    head(
      'month packs',
      moods.night,
      { x: 500, y: 780, r: 128 },
      pine(706, FOOT, 1.35, moods.night, 'month packs') +
        lanternString(300, 730, 700, 30, 5) +
        at(570, FOOT, jadeChest('month'), 1.5) +
        at(430, FOOT + 10, hero(2), 1.05),
    ),
  movie: () =>
    head(
      'movie',
      moods.dusk,
      { x: 600, y: 740, r: 90 },
      lanternString(270, 730, 690, 26, 5) +
        at(366, 740, shadowStage(340, 190, play(340, 190, 1))) +
        [420, 490, 580, 660].map((x, i) => at(x, FOOT + 42, hero([9, 11, 12, 3][i]), 0.62)).join(''),
    ),
  newhand: () =>
    head(
      'newhand',
      moods.dawn,
      { x: 500, y: 790, r: 116 },
      reeds(690, FOOT, 1.4, moods.dawn, 'newhand') +
        boat(560, FOOT - 4, 1.3) +
        at(560, FOOT - 30, hero(1), 0.95) +
        at(448, FOOT + 12, hero(5), 1.05),
    ),
  deals: () =>
    head(
      'deals',
      moods.day,
      { x: 470, y: 780, r: 104 },
      house(610, FOOT, 1.3, 'deals', { floors: 2, sign: '俠客行' }) +
        presents(520, FOOT + 16, 0.62) +
        at(446, FOOT + 14, hero(110104), 1.05),
    ),
  supply: () =>
    head(
      'supply',
      moods.day,
      { x: 520, y: 780, r: 104 },
      pine(700, FOOT, 1.2, moods.day, 'supply') +
        stone(660, FOOT, 1, 7) +
        cart(600, FOOT + 8, ['jade', 'jade', 'box', 'jade', 'pill', 'gourd']) +
        at(424, FOOT + 12, hero(3), 1),
    ),
  fund: () =>
    head(
      'fund',
      moods.dusk,
      { x: 520, y: 760, r: 120 },
      coins('fund', '300 560, 420 640, 640 600, 350 700, 680 700') +
        house(640, FOOT, 1.4, 'fund', { floors: 3, lit: true }) +
        at(496, FOOT, jadeChest('fund'), 1.1) +
        at(430, FOOT + 12, hero(110110), 0.95),
    ),
  fundTower: () =>
    head(
      'fund tower',
      moods.night,
      { x: 560, y: 720, r: 120 },
      house(570, FOOT, 1.4, 'fund tower', { floors: 3, lit: true }) +
        pine(706, FOOT, 1.1, moods.night, 'fund tower') +
        at(434, FOOT + 12, hero(110103), 1) +
        object('ingot', 470, FOOT - 20, 1.2),
    ),
};

/** A fund's card among the offers. */
export const fundCard = (name: string, thing: ObjectName): Drawing => ({
  width: 264,
  height: 166,
  body:
    clipped(
      bitten(2, 2, 260, 162, 13),
      landscape(264, 240, thing === 'coin' ? moods.dusk : moods.night, name, 0.6, { x: 170, y: 84, r: 46 }) +
        object(thing, 196, 108, 1.5) +
        text(20, 50, `${name}基金`, { size: 36, color: gold[100], rim: ink[900] }),
    ) + stroked(bitten(2, 2, 260, 162, 13), paper.line, 3),
});
