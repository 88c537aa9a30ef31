/** Paintings of where the careers are followed. */
import {
  at,
  between,
  circle,
  clipped,
  line as curve,
  type Drawing,
  glow,
  oval,
  type Point,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
  washAcross,
} from '../../../art/draw';
import { beingOf, draw as figure } from '../../../art/figure';
import { hero } from '../../../art/hero';
import { count, turn } from '../../../art/marks';
import { landscape, type Mood, mistBand, moods, water } from '../../../art/scene';
import { bamboo, boat, house, lamp, pine, reeds, shadow } from '../../../art/scenery';
import { gold, ink, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { fish } from './fish';

const framed = (width: number, height: number, body: string): Drawing => ({
  width,
  height,
  body: clipped(bitten(0, 0, width, height, 14), body),
});

const [CARD, CARD_HIGH] = [692, 340];

function fishingCard(): string {
  const mood = moods.dawn;
  const shore = pts('-20 214, 180 206, 420 212, 720 200');
  return (
    landscape(CARD, 250, mood, 'fishing', 0.74, { x: 500, y: 108, r: 74 }) +
    water(shore, CARD_HIGH, mood, 'fishingCard') +
    boat(300, 300, 1.5) +
    reeds(640, 336, 1.2, mood, 'card') +
    at(484, 206, fish(3), 1.9, 34) +
    stroked('M430 252q20 -14 44 0M426 262q30 12 60 0', paper[50], 3, 'opacity=".8"') +
    mistBand(-40, 196, 300, mood.mist, 'fishing', 0.7)
  );
}

function huntingCard(): string {
  const mood: Mood = { ...moods.night, disc: '#E8705A' };
  return (
    landscape(CARD, 300, mood, 'hunting', 0.74, { x: 470, y: 120, r: 84 }) +
    rect(0, 238, CARD, 110, wash([0, mood.ground, 0], [0.3, mood.ground], [1, ink[900]])) +
    pine(60, 300, 1.7, mood, 3) +
    bamboo(640, 320, 1.5, mood, 7) +
    bamboo(580, 306, 1.1, mood, 8) +
    shadow(470, 296, 150) +
    at(480, 296, figure(beingOf('brute_4')), '-1.1 1.1') +
    shadow(250, 316, 90) +
    at(250, 316, hero(110156), 1.15) +
    stroked('M286 214L420 206', gold[100], 3, 'stroke-dasharray="2 9"') +
    mistBand(300, 262, 300, mood.mist, 'hunting', 0.5)
  );
}

function farmingCard(): string {
  const mood = moods.day;
  const furrow = (i: number) => {
    const y = 214 + i * 26;
    const row: Point[] = [
      [-20, y + 8],
      [200, y],
      [460, y + 10],
      [720, y - 4],
    ];
    const crops = count(17, (k) => {
      const x = 14 + k * 42 + (i % 2) * 20;
      return at(
        x,
        y + 2,
        shape(
          'M0 0C-12 -8 -14 -20 -6 -26C-2 -20 0 -12 0 0C0 -12 4 -22 10 -24C14 -14 8 -6 0 0Z',
          i % 2 ? '#5E9A4E' : '#7DB661',
          `stroke="${ink[900]}" stroke-width="1.2"`,
        ),
        0.8 + i * 0.1,
      );
    });
    return stroked(curve(row), '#8A6240', 15 + i * 2) + stroked(curve(row), '#A87C52', 7 + i) + crops.join('');
  };
  return (
    landscape(CARD, 260, mood, 'farming', 0.74, { x: 500, y: 96, r: 66 }) +
    rect(0, 196, CARD, 150, wash([0, '#C3C98A'], [1, '#8FA35E'])) +
    house(610, 226, 1.05, 'farm') +
    count(5, furrow).join('') +
    shadow(330, 300, 80) +
    at(330, 300, hero(110157), 0.95) +
    mistBand(-40, 182, 280, mood.mist, 'farming', 0.8)
  );
}

const cards: Record<string, () => string> = { 1: fishingCard, 2: huntingCard, 3: farmingCard };
/** Above each, as much sky as a tall stage has room for. */
const SKY = 120;
const skies: Record<string, string> = { 1: moods.dawn.sky[0], 2: moods.night.sky[0], 3: moods.day.sky[0] };
export const careerCard = (id: string): Drawing | null =>
  cards[id]
    ? {
        width: CARD,
        height: SKY + CARD_HIGH,
        body: rect(0, 0, CARD, SKY + 2, skies[id]) + at(0, SKY, clipped(`M0 0H${CARD}V${CARD_HIGH}H0Z`, cards[id]())),
      }
    : null;

const WATERS: Record<string, { mood: Mood; body: (mood: Mood) => string }> = {
  101: {
    mood: moods.dusk,
    body: (mood) =>
      house(560, 108, 0.9, 'ferry', { floors: 2, sign: '渡', lit: true }) +
      lamp(420, 116, 0.9, true) +
      boat(300, 150, 1) +
      mistBand(330, 96, 240, mood.mist, 'ferry', 0.6),
  },
  102: {
    mood: moods.dawn,
    body: (mood) => count(9, (i) => reeds(330 + i * 42, 182 - (i % 3) * 12, 0.58, mood, i)).join(''),
  },
  103: {
    mood: { ...moods.night, sky: ['#27486B', '#A9C4D0'], mist: '#DCE9EE', disc: '#FCF6E8' },
    body: (mood) =>
      pine(620, 116, 0.9, mood, 5) +
      boat(440, 146, 0.9) +
      count(40, (i) => circle((i * 83) % 668, (i * 47) % 180, 1.6 + (i % 3), '#FFFFFF', 'opacity=".8"')).join(''),
  },
};
export function waterStrip(id: string): Drawing | null {
  const place = WATERS[id];
  if (!place) return null;
  const [width, height] = [668, 180];
  const { mood, body } = place;
  const shore = pts(`-20 114, 200 108, 460 114, ${width + 20} 106`);
  const view =
    landscape(width, 140, mood, `water${id}`, 0.72, { x: 410, y: 58, r: 40 }) +
    water(shore, height, mood, id) +
    body(mood);
  return framed(
    width,
    height,
    view + rect(0, 0, width, height, washAcross([0, ink[900], 0.78], [0.5, ink[900], 0.6], [0.72, ink[900], 0])),
  );
}

/** Rivers and lakes from above, on old paper. */
export function waterMap(): Drawing {
  const [width, height] = [720, 1580];
  const r = random('map');
  const river = pts('120 -30, 240 180, 130 420, 380 640, 560 860, 360 1100, 470 1330, 620 1610');
  const widths = [40, 64, 90, 120, 84, 130, 150, 190];
  const peaks = count(26, () => {
    const [x, y, s] = [between(r, 10, 710), between(r, 40, 1560), between(r, 0.6, 1.3)];
    return at(
      x,
      y,
      shape('M-46 14L-16 -34L4 -8L18 -26L48 14Z', '#B9A47A', 'opacity=".5"') +
        stroked('M-46 14L-16 -34L4 -8L18 -26L48 14', '#7B5A2B', 2, 'opacity=".5"'),
      s,
    );
  });
  const compass = at(
    610,
    190,
    circle(0, 0, 58, 'none', 'stroke="#7B5A2B" stroke-width="2" opacity=".6"') +
      count(8, (i) =>
        shape(
          `M0 0L${turn(i * 0.785 - 0.14, 16).join(' ')}L${turn(i * 0.785, i % 2 ? 34 : 54).join(' ')}Z`,
          i % 2 ? '#7B5A2B' : seal[500],
          'opacity=".6"',
        ),
      ).join(''),
  );
  return {
    width,
    height,
    body:
      rect(0, 0, width, height, wash([0, '#E6D7B0'], [0.5, '#DCC795'], [1, '#C9B07A'])) +
      peaks.join('') +
      shape(
        ribbon(
          river,
          widths.map((w) => w + 14),
        ),
        '#8A6A3A',
        'opacity=".35"',
      ) +
      shape(ribbon(river, widths), wash([0, '#9CC2B4'], [1, '#5F9697'])) +
      oval(560, 560, 120, 70, '#8FBAAC', 'stroke="#8A6A3A" stroke-width="5" opacity=".8"') +
      compass +
      count(20, (i) =>
        stroked(`M${(i * 137) % 700} ${(i * 211) % 1560}q12 -7 24 0t24 0`, paper[50], 2, 'opacity=".5"'),
      ).join('') +
      stroked('M18 18H702V1562H18Z', '#7B5A2B', 3, 'opacity=".45"'),
  };
}

/** Who buys fish, behind his scales. */
export function buyer(): Drawing {
  const [width, height] = [624, 150];
  const mood = moods.dawn;
  const view =
    landscape(width, 150, mood, 'buyer', 0.7, { x: 470, y: 60, r: 44 }) +
    rect(0, 108, width, 42, wash([0, '#B98F5C'], [1, '#6E4A2E'])) +
    at(112, 240, figure(beingOf('hero_110118')), 1) +
    circle(112, 70, 90, glow([0, paper[50], 0.1], [1, paper[50], 0])) +
    count(4, (i) => at(470 + i * 38, 120 - (i % 2) * 6, fish([1, 3, 7, 6][i]), 0.62, 78)).join('');
  return framed(width, height, view);
}

export const special = (): Drawing => ({
  width: 46,
  height: 30,
  body:
    shape('M2 2H44L38 15L44 28H2Z', wash([0, seal[300]], [1, seal[700]]), `stroke="${gold[100]}" stroke-width="1.8"`) +
    text(20, 15, '特', { size: 19, align: 'middle', color: paper[50] }),
});
