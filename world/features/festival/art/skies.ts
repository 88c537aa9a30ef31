/** Over what the air war flies: scrolls that join at their top and foot, and clouds that go by below the hero. */
import {
  at,
  between,
  circle,
  type Drawing,
  faded,
  pick,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
} from '../../../art/draw';
import { count } from '../../../art/marks';
import { fog, landscape, type Mood, mistBand, moods, mountains } from '../../../art/scene';
import { house, ledge, pine, plum } from '../../../art/scenery';
import { paper } from '../../../art/tokens';

const [WIDTH, HEIGHT] = [920, 1580];
const ROWS = 5;

/** What reaches over the lower edge comes in again at the upper one. */
const joined = (body: string) => at(0, -HEIGHT, body) + body + at(0, HEIGHT, body);

interface Sky {
  mood: Mood;
  /** Behind everything, and the same everywhere. */
  air: string;
  hills: [string, string];
  lives(x: number, y: number, mood: Mood, seed: string): string;
}

function scroll(name: string, { mood, air, hills, lives }: Sky): Drawing {
  const r = random(name);
  const rows = count(ROWS, (i) => {
    const y = ((i + 0.5 + between(r, -0.16, 0.16)) / ROWS) * HEIGHT;
    const seed = `${name}${i}`;
    const spots = count(9, (k) => [(k + between(r, 0.1, 0.9)) * (WIDTH / 9), y + between(r, -10, 56)]);
    return (
      fog(WIDTH, y - 330, 260, mood.mist, 0.75) +
      mountains(WIDTH, y - 30, 240, hills[0], `${seed}a`, { alpha: 0.42, peaks: 4, steep: 0.9 }) +
      fog(WIDTH, y - 140, 130, mood.mist, 0.7) +
      mountains(WIDTH, y + 50, 150, hills[1], `${seed}b`, { alpha: 0.62, peaks: 5 }) +
      faded(0.62, spots.map(([x, foot], k) => lives(x, foot, mood, `${seed}${k}`)).join('')) +
      mistBand(between(r, -40, 300), y + 30, between(r, 300, 460), mood.mist, seed, 0.6) +
      mistBand(between(r, 420, 700), y + 74, between(r, 220, 360), mood.mist, `${seed}m`, 0.5)
    );
  });
  return { width: WIDTH, height: HEIGHT, body: rect(0, 0, WIDTH, HEIGHT, air) + joined(rows.join('')) };
}

const flock = (x: number, y: number) =>
  pts('0 0, 26 12, 48 30, -24 14')
    .map(([dx, dy]) => stroked(`M${x + dx - 9} ${y + dy - 5}q6 -3 9 4q3 -7 9 -4`, paper[50], 3))
    .join('');

const SKIES: Record<string, Sky> = {
  airwar_river: {
    mood: moods.day,
    air: '#A9C9BF',
    hills: ['#4B7F80', '#2F5E62'],
    lives: (x, y, mood, seed) =>
      pick(random(seed), [
        () => pine(x, y, 0.3, mood, seed),
        () => house(x, y, 0.28, seed, { floors: 2 }),
        () => flock(x, y - 150),
        () => pine(x, y, 0.36, mood, `${seed}b`),
      ])(),
  },
  airwar_peaks: {
    mood: { ...moods.dusk, mist: '#E3D3DA', leaf: '#574A62' },
    air: '#B3A3BA',
    hills: ['#75648A', '#4F4468'],
    lives: (x, y, mood, seed) =>
      pick(random(seed), [() => plum(x, y, 0.34, seed), () => pine(x, y, 0.32, mood, seed), () => flock(x, y - 150)])(),
  },
};

export function airWarSky(name: string): Drawing | null {
  const sky = SKIES[name];
  return sky ? scroll(name, sky) : null;
}

/** Thin, so that nothing hides behind them. */
export function airWarClouds(): Drawing {
  const r = random('airWarClouds');
  const body = count(9, (i) => {
    const [x, y, long] = [between(r, -80, 560), (i / 9) * HEIGHT + between(r, 0, 90), between(r, 160, 330)];
    const bar = (dx: number, dy: number, width: number) =>
      shape(
        ribbon(
          [
            [x + dx, y + dy],
            [x + dx + width / 2, y + dy - 3],
            [x + dx + width, y + dy],
          ],
          [2, 20, 2],
        ),
        paper[50],
        'opacity=".34"',
      );
    return (
      bar(0, 0, long) +
      bar(36, 18, long * 0.7) +
      bar(-26, 34, long * 0.5) +
      circle(x + long * 0.4, y + 8, 2, paper[50], 'opacity=".3"')
    );
  });
  return { width: 720, height: HEIGHT, body: joined(body.join('')) };
}

/** The head of the page: he waits on the highest rock, and the sky fills. */
export function airWarHead(mood: Mood = moods.dusk): Drawing {
  const [width, height] = [720, 680];
  const body =
    landscape(width, 900, mood, 'airWarHead', 0.64, { x: 548, y: 330, r: 132 }) +
    mistBand(240, 470, 420, mood.mist, 'airWarHead', 0.8) +
    mistBand(-40, 540, 380, mood.mist, 'airWarHeadB', 0.7) +
    ledge(250, 650, 340, mood, 'airWarHead') +
    pine(270, 650, 1.5, mood, 'airWarHead');
  return { width, height, body };
}
