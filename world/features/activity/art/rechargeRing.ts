// The ring of prizes whose draws come with payments, and the treasury in which it hangs.
import {
  at,
  between,
  circle,
  type Drawing,
  edge,
  glow,
  pts,
  random,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { count, turn } from '../../../art/marks';
import { object } from '../../../art/object';
import { disc, fog, type Mood, moods, mountains } from '../../../art/scene';
import { house, lamp, pine } from '../../../art/scenery';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';

const EDGE = edge(3);
const ring = (r: number, color: string, width: number) =>
  circle(0, 0, r, 'none', `stroke="${color}" stroke-width="${width}"`);

/** A coin as large as a table: prizes lie on its rim. */
export function board(): Drawing {
  const studs = count(40, (i) => {
    const [x, y] = turn((i / 40) * 2 * Math.PI, 314);
    return circle(x, y, i % 4 ? 4 : 8, i % 4 ? gold[300] : seal[500], EDGE);
  });
  const rays = count(20, (i) =>
    at(0, 0, shape('M0 -126L16 -196H-16Z', i % 2 ? gold[300] : gold[500], 'opacity=".5"'), 1, i * 18),
  );
  const body =
    circle(0, 8, 326, ink[900], 'opacity=".35"') +
    circle(0, 0, 326, wash([0, gold[300]], [1, gold[700]]), EDGE) +
    circle(0, 0, 300, glow([0, '#1F5A54'], [0.7, '#184841'], [1, '#0F302C']), EDGE) +
    ring(292, gold[300], 2.4) +
    ring(190, gold[500], 2) +
    rays.join('') +
    circle(0, 0, 122, wash([0, '#2A6E66'], [1, '#0F302C']), EDGE) +
    ring(114, gold[300], 3) +
    studs.join('');
  return { width: 660, height: 660, body: at(330, 330, body) };
}

/** The seal in the middle draws a prize. */
export const drawButton = (): Drawing => ({
  width: 196,
  height: 196,
  body:
    circle(98, 103, 88, ink[900], 'opacity=".35"') +
    circle(98, 98, 88, wash([0, seal[300]], [0.5, seal[500]], [1, seal[700]]), EDGE) +
    at(98, 98, ring(78, gold[100], 2.4)) +
    text(98, 82, '抽獎', { size: 52, align: 'middle', color: paper[50], rim: seal[700], rimWidth: 8 }),
});

/** Lies behind a grand prize that can still be drawn. */
export const grandGlow = (): Drawing => ({
  width: 168,
  height: 168,
  body:
    circle(84, 84, 84, glow([0, gold[100], 0.95], [0.55, gold[300], 0.5], [1, gold[300], 0])) +
    count(12, (i) => at(84, 84, shape('M0 -82L6 -52H-6Z', gold[100], 'opacity=".8"'), 1, i * 30)).join(''),
});

/** Behind the words that the ring begins anew. */
export const resetBand = (): Drawing => ({
  width: 720,
  height: 130,
  body:
    rect(0, 10, 720, 110, wash([0, ink[900], 0.85], [1, ink[700], 0.85])) +
    stroked('M0 10H720M0 120H720', gold[500], 3) +
    object('coin', 110, 65, 1.1) +
    object('coin', 610, 65, 1.1),
});

/** A harbour at dawn, where the merchants' junks come in. */
export function harbour(): Drawing {
  const mood: Mood = { ...moods.dawn, sky: ['#E9B58C', '#F6DFB4'] };
  const r = random('treasury');
  const coins = count(16, () =>
    at(between(r, 20, 700), between(r, 150, 560), object('coin', 0, 0, between(r, 0.35, 0.8)), 1, between(r, -40, 40)),
  );
  const sail = ([x, y, size]: number[]) =>
    at(
      x,
      y,
      shape('M-70 0H70L52 30H-48Z', '#6E3B26', EDGE) +
        stroked('M0 0V-150', '#5B3A18', 6) +
        shape('M4 -146Q72 -120 62 -16H4Z', seal[500], EDGE) +
        shape('M-4 -128Q-54 -100 -46 -16H-4Z', paper[100], EDGE) +
        stroked('M4 -112L64 -96M4 -78L68 -64M4 -44L66 -36', ink[900], 2),
      size,
    );
  const waves = count(46, () => {
    const [x, y] = [between(r, 0, 720), between(r, 1130, 1560)];
    return stroked(`M${x - 22} ${y}q11 -8 22 0t22 0`, '#BFE0DC', 2.6, 'opacity=".55"');
  });
  const body =
    rect(0, 0, 720, 1580, wash([0, mood.sky[0]], [0.62, mood.sky[1]], [1, mood.mist])) +
    disc(360, 560, 330, mood, 'treasury') +
    coins.join('') +
    mountains(720, 1080, 330, mood.hill, 'harbour far', { alpha: 0.35, peaks: 5 }) +
    fog(720, 930, 180, mood.mist, 0.7) +
    mountains(720, 1130, 190, mood.hill, 'harbour near', { alpha: 0.7, peaks: 6 }) +
    rect(0, 1110, 720, 470, wash([0, jade[300]], [0.4, '#3C7C77'], [1, '#1E4A4A'])) +
    waves.join('') +
    [
      [96, 1140, 0.72],
      [640, 1170, 0.86],
    ]
      .map(sail)
      .join('') +
    pine(712, 1110, 1.5, mood, 'harbour') +
    house(40, 1104, 0.9, 'harbour', { floors: 2, sign: '市舶' }) +
    pts('20 1250, 700 1300')
      .map(([x, y]) => lamp(x, y, 1.5, true))
      .join('') +
    rect(0, 0, 720, 140, wash([0, lacquer[900], 0.75], [1, lacquer[900], 0]));
  return { width: 720, height: 1580, body };
}
