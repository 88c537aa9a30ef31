// The daily wheel's board and hall, and the turntables of lucky boxes.
import {
  at,
  between,
  circle,
  type Drawing,
  edge,
  glow,
  random,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { hero } from '../../../art/hero';
import { count, turn } from '../../../art/marks';
import { object } from '../../../art/object';
import { disc, fog, moods, mountains } from '../../../art/scene';
import { house, pine, plum } from '../../../art/scenery';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

const EDGE = edge(3);
const line = (color: string, width: number) => `stroke="${color}" stroke-width="${width}"`;

/** A lacquer board with a road of 16 places around a garden. */
export function ringBoard(): Drawing {
  const size = 712;
  const lamps = count(4, (side) =>
    // Between the prizes, which cover the rest of the rim.
    count(4, (i) => {
      const along = 144 + i * 141.5;
      const [x, y] = [
        [along, 15],
        [697, along],
        [along, 697],
        [15, along],
      ][side];
      return circle(x, y, 5, i % 2 ? paper[50] : gold[300], EDGE);
    }).join(''),
  );
  const garden = bitten(146, 146, 420, 420, 22);
  const body =
    shape(bitten(2, 6, 708, 704, 26), ink[900], 'opacity=".35"') +
    shape(bitten(2, 2, 708, 704, 26), wash([0, '#7A2E28'], [1, lacquer[700]]), EDGE) +
    shape(bitten(14, 14, 684, 680, 20), 'none', line(gold[500], 2.4)) +
    lamps.join('') +
    shape(garden, glow([0, '#2F7A70'], [0.7, '#1F5A54'], [1, '#123B38']), EDGE) +
    shape(bitten(156, 156, 400, 400, 18), 'none', line(gold[300], 2)) +
    count(12, (i) => at(356, 356, shape('M0 -60L15 -196H-15Z', gold[300], 'opacity=".13"'), 1, i * 30)).join('');
  return { width: size, height: size, body };
}

/** A cat that beckons luck, on its cushion. */
export function luckyCat(): Drawing {
  const fur = '#FCF6E8';
  const cat =
    shape('M-78 86Q-84 60 -60 60H60Q84 60 78 86Q70 96 0 96Q-70 96 -78 86Z', seal[500], EDGE) +
    stroked('M-64 78H64', gold[300], 3) +
    shape('M-50 68C-66 20 -40 -6 0 -6C40 -6 66 20 50 68Z', fur, EDGE) +
    shape('M40 8C66 0 72 -34 62 -62C56 -78 36 -74 38 -56C42 -34 36 -20 26 -8Z', fur, EDGE) +
    shape('M-46 -34L-50 -82L-20 -62Q0 -68 20 -62L50 -82L46 -34Q44 2 0 4Q-44 2 -46 -34Z', fur, EDGE) +
    shape('M-43 -56L-45 -72L-31 -62Z', '#E8705A') +
    shape('M43 -56L45 -72L31 -62Z', '#E8705A') +
    stroked('M-26 -34Q-18 -44 -10 -34M10 -34Q18 -44 26 -34', ink[900], 3.4) +
    shape('M-5 -24H5L0 -18Z', seal[500]) +
    stroked(
      'M0 -18Q-4 -8 -12 -12M0 -18Q4 -8 12 -12M-30 -20L-52 -24M-30 -14L-50 -10M30 -20L52 -24M30 -14L50 -10',
      ink[900],
      2,
    ) +
    shape('M-34 0Q0 18 34 0L32 12Q0 28 -32 12Z', seal[500], EDGE) +
    circle(0, 18, 8, gold[300], EDGE) +
    object('coin', -14, 50, 1.15);
  return { width: 220, height: 200, body: at(110, 98, cat) };
}

/** A courtyard at dusk on a market day. */
export function lotteryYard(): Drawing {
  const mood = moods.dusk;
  const r = random('yard');
  const lanterns = count(9, (i) =>
    object('lantern', 30 + i * 82, 150 + 40 * Math.sin((i / 8) * Math.PI) + between(r, -6, 6), 0.9),
  );
  const body =
    rect(0, 0, 720, 1580, wash([0, mood.sky[0]], [0.6, mood.sky[1]], [1, mood.ground])) +
    disc(360, 640, 330, mood, 'yard') +
    mountains(720, 1180, 330, mood.hill, 'yard far', { alpha: 0.35, peaks: 5 }) +
    fog(720, 1030, 180, mood.mist, 0.7) +
    mountains(720, 1230, 180, mood.hill, 'yard near', { alpha: 0.7, peaks: 6 }) +
    rect(0, 1220, 720, 360, wash([0, mood.ground], [1, '#9C7C5A'])) +
    house(86, 1262, 1.5, 'yard', { floors: 2, lit: true, sign: '彩' }) +
    house(640, 1262, 1.5, 'yard right', { floors: 2, lit: true, sign: '福' }) +
    plum(30, 1300, 1.3, 'yard') +
    pine(706, 1300, 1.2, mood, 'yard') +
    at(262, 1290, hero(7), 0.78) +
    at(444, 1290, hero(5), 0.78) +
    stroked('M-10 130Q360 230 730 130', ink[900], 3) +
    lanterns.join('') +
    rect(0, 0, 720, 130, wash([0, lacquer[900], 0.8], [1, lacquer[900], 0]));
  return { width: 720, height: 1580, body };
}

const LOOKS: Record<
  string,
  { plate: [string, string]; line: string; seal: [string, string]; thing: 'cloud' | 'star' }
> = {
  lucky: { plate: ['#B23A2C', '#5E1A16'], line: gold[300], seal: [jade[300], jade[700]], thing: 'cloud' },
  secret: { plate: ['#4B4A86', '#211E44'], line: '#C9B6F0', seal: [seal[300], seal[700]], thing: 'star' },
};
const lookOf = (name: string) => LOOKS[name] ?? LOOKS.lucky;

/** Eight places around a box that is about to open. */
export function turntable(name: string): Drawing {
  const { plate, line: color, thing } = lookOf(name);
  const ring = (radius: number, width: number) => circle(0, 0, radius, 'none', line(color, width));
  const petals = count(8, (i) =>
    at(0, 0, shape('M0 -92C46 -130 60 -210 0 -262C-60 -210 -46 -130 0 -92Z', plate[0], line(color, 2.4)), 1, i * 45),
  );
  const ends = count(16, (i) => {
    const [x, y] = turn(((i + 0.5) / 16) * 2 * Math.PI, 296);
    return i % 2 ? circle(x, y, 6, paper[50], EDGE) : object(thing, x, y, 0.42);
  });
  const body =
    circle(0, 8, 314, ink[900], 'opacity=".4"') +
    circle(0, 0, 314, wash([0, gold[300]], [1, gold[700]]), EDGE) +
    circle(0, 0, 280, glow([0, plate[0]], [0.6, plate[0]], [1, plate[1]]), EDGE) +
    petals.join('') +
    ring(272, 2.4) +
    ring(106, 3) +
    ends.join('');
  return { width: 640, height: 640, body: at(320, 320, body) };
}

export function openButton(name: string): Drawing {
  const [light, dark] = lookOf(name).seal;
  const body =
    circle(0, 4, 78, ink[900], 'opacity=".35"') +
    circle(0, 0, 78, wash([0, light], [1, dark]), EDGE) +
    circle(0, 0, 69, 'none', line(gold[100], 2.4)) +
    object('chest', 0, -20, 1.25) +
    text(0, 46, '開啟', { size: 36, align: 'middle', color: paper[50], rim: dark, rimWidth: 7 });
  return { width: 168, height: 168, body: at(84, 82, body) };
}

/** The cat before the moon, on a counter heaped with coins. Its front is bare: there stands the time. */
export function catStall(): Drawing {
  const mood = moods.dusk;
  const r = random('cat stall');
  const coins = count(46, (i) => object('coin', between(r, 0, 648), 398 - (i % 4) * 9, between(r, 0.5, 0.9)));
  const rain = count(16, () => object('coin', between(r, 20, 628), between(r, 20, 300), between(r, 0.3, 0.6)));
  const { body: cat } = luckyCat();
  const body =
    rect(0, 0, 648, 460, wash([0, lacquer[900]], [0.55, '#8E3A2C'], [1, '#D98A4A'])) +
    disc(408, 210, 168, mood, 'cat stall') +
    mountains(648, 400, 150, mood.hill, 'cat stall', { alpha: 0.6, peaks: 5 }) +
    fog(648, 310, 120, mood.mist, 0.6) +
    rain.join('') +
    object('lantern', 60, 80, 1.5) +
    object('lantern', 590, 70, 1.5) +
    at(222, 48, cat, 1.72) +
    coins.join('') +
    rect(-4, 402, 656, 62, wash([0, '#7A2E28'], [1, lacquer[700]]), 0, EDGE) +
    stroked('M0 411H648', gold[500], 2);
  return { width: 648, height: 460, body };
}

export const catIcon = (): Drawing => ({ width: 88, height: 88, body: at(2, 6, luckyCat().body, 0.38) });
