/** What lies far below the rooms of a maze. One looks down on it, so there is no horizon. */
import {
  at,
  between,
  circle,
  type Drawing,
  glow,
  oval,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { alpha, d, times } from '../../../art/places/land';
import { disc, type Mood, mistBand, moods } from '../../../art/scene';

const [WIDTH, HEIGHT] = [840, 1700];

interface Depth {
  colors: [top: string, middle: string, foot: string];
  mist: string;
  rock: string;
  mood: Mood;
  /** Something small and warm down there. */
  lamps: string;
}

const marsh: Depth = {
  colors: ['#A9C6BF', '#DCE3CF', '#86AFA8'],
  mist: '#FBF6E6',
  rock: '#5E8A80',
  mood: moods.dawn,
  lamps: '#FFE3A0',
};
const gorge: Depth = {
  colors: ['#1B2A3D', '#3D5A70', '#141D2B'],
  mist: '#8FA9B4',
  rock: '#17222F',
  mood: moods.night,
  lamps: '#FFC877',
};

const depths: Record<string, Depth> = { 2001: marsh, 2002: gorge };

/** A peak that comes up out of the mist. */
function spire(x: number, y: number, size: number, color: string, seed: string): string {
  const r = random(seed);
  const lean = between(r, -20, 20);
  const body = ribbon(pts(`${lean} ${-size}, ${lean * 0.6} ${-size * 0.7}, ${-lean * 0.4} ${-size * 0.3}, 0 0`), [
    size * 0.08,
    size * 0.22,
    size * 0.36,
    size * 0.62,
  ]);
  const cracks = times(4, (i) => d`M${lean * 0.5 + i * 9 - 14} ${-size * 0.7}l${between(r, -6, 6)} ${size * 0.4}`);
  return at(
    x,
    y,
    shape(body, wash([0, color, 0.85], [0.6, color, 0.5], [1, color, 0])) +
      stroked(cracks.join(''), color, 2, alpha(0.4)),
  );
}

export function abyss(maze: string): Drawing {
  const { colors, mist, rock, mood, lamps } = depths[maze] ?? gorge;
  const r = random(`abyss${maze}`);
  const [top, middle, foot] = colors;
  const spires = times(9, (i) => [between(r, 0, WIDTH), 330 + i * 165 + between(r, -40, 40), between(r, 130, 260)]);
  const lights = times(16, () => [between(r, 30, WIDTH - 30), between(r, 200, HEIGHT - 60)]);
  return {
    width: WIDTH,
    height: HEIGHT,
    body:
      rect(0, 0, WIDTH, HEIGHT, wash([0, top], [0.5, middle], [1, foot])) +
      disc(WIDTH * 0.62, HEIGHT * 0.44, 120, mood, `abyss${maze}`) +
      times(7, (i) => oval(WIDTH / 2, 160 + i * 230, WIDTH * 0.7, 90, glow([0, mist, 0.3], [1, mist, 0]))).join('') +
      spires
        .map(
          ([x, y, size], i) =>
            spire(x, y, size, rock, `${maze}${i}`) + mistBand(x - 170, y - 46, 330, mist, `${maze}${i}`, 0.34),
        )
        .join('') +
      lights
        .map(([x, y]) => circle(x, y, 16, glow([0, lamps, 0.7], [1, lamps, 0])) + circle(x, y, 2.4, lamps))
        .join(''),
  };
}
