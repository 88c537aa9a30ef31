/** The mirages: a tower that hangs in the sky, each of its windows an eye. */
import {
  at,
  between,
  circle,
  type Drawing,
  glow,
  oval,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { type Effect, once } from '../../../art/effect';
import { burst, count, rays, turn } from '../../../art/marks';
import { disc, fog, mistBand, moods, mountains } from '../../../art/scene';
import { gold, ink, lacquer, paper } from '../../../art/tokens';

interface Mirage {
  sky: [string, string, string];
  disc: string;
  hill: string;
  mist: string;
  roof: [string, string];
  wall: [string, string];
  trim: string;
}

const mirages: Record<string, Mirage> = {
  1: {
    sky: ['#2B2447', '#8C5C7E', '#F0B48C'],
    disc: '#F7D9A6',
    hill: '#3A2A4E',
    mist: '#F3CDB6',
    roof: ['#4A3F6B', '#241D3B'],
    wall: ['#B5533F', '#7A2E28'],
    trim: gold[300],
  },
  2: {
    sky: ['#071820', '#0F4650', '#4E9C94'],
    disc: '#BFF0DC',
    hill: '#0A2B33',
    mist: '#8CCFC0',
    roof: ['#1F5A63', '#0B2A33'],
    wall: ['#3F7C70', '#1F4A48'],
    trim: '#A9E6CE',
  },
  3: {
    sky: ['#1A1240', '#5A3F96', '#E6A9C6'],
    disc: '#FFF3CF',
    hill: '#3B2A72',
    mist: '#F4D7EA',
    roof: ['#C79A3E', '#7B5A2B'],
    wall: ['#6F4FB0', '#3B2A72'],
    trim: '#FFEDB0',
  },
};

const edge = `stroke="${ink[900]}" stroke-width="3" stroke-linejoin="round"`;
const [WIDTH, HEIGHT] = [720, 1580];

export function mirageSky(type: string): Drawing | null {
  const look = mirages[type];
  if (!look) return null;
  const { sky, hill, mist } = look;
  const r = random(`mirage${type}`);
  const stars = count(120, () =>
    circle(
      between(r, 0, WIDTH),
      between(r, 0, 900),
      between(r, 0.8, 2.8),
      look.disc,
      `opacity="${between(r, 0.3, 0.9)}"`,
    ),
  );
  return {
    width: WIDTH,
    height: HEIGHT,
    body:
      rect(0, 0, WIDTH, HEIGHT, wash([0, sky[0]], [0.5, sky[1]], [0.85, sky[2]], [1, sky[1]])) +
      stars.join('') +
      disc(360, 720, 262, { ...moods.night, disc: look.disc }, `mirage${type}`) +
      mountains(WIDTH, 1250, 420, hill, `mirage${type}a`, { alpha: 0.35, peaks: 4, steep: 0.9 }) +
      fog(WIDTH, 1010, 280, mist, 0.6) +
      mountains(WIDTH, 1360, 260, hill, `mirage${type}b`, { alpha: 0.65, peaks: 5 }) +
      fog(WIDTH, 1180, 260, mist, 0.85) +
      [0, 1, 2, 3, 4, 5]
        .map((i) => mistBand(i % 2 ? 430 : -90, 560 + i * 120, between(r, 280, 400), mist, `mirage${type}${i}`, 0.42))
        .join(''),
  };
}

/** Of a storey; the client scales the whole tower. */
const [CELL, GAP, SIDE, TALL] = [84, 6, 34, 150];
const EAVES = 30;

/** One storey with room for so many windows: its roof, its wall between two pillars, and its rail. */
export function storey(type: string, cells: string): Drawing | null {
  const look = mirages[type];
  const inner = Number(cells) * (CELL + GAP) - GAP;
  if (!look || !(inner > 0)) return null;
  const width = inner + 2 * (SIDE + EAVES);
  const [left, right] = [EAVES, width - EAVES];
  const tiles = count(Math.floor((right - left) / 17), (i) => {
    const x = left + 8 + i * 17;
    return stroked(`M${x} 12L${x + (x - width / 2) * 0.05} 33`, ink[900], 1.8, 'opacity=".45"');
  });
  const roof = `M${left + 22} 6H${right - 22}C${right - 4} 14 ${right + 12} 18 ${width - 2} 14C${width - 6} 30 ${right + 4} 40 ${right - 14} 40H${left + 14}C${left - 4} 40 6 30 2 14C${left - 12} 18 ${left + 4} 14 ${left + 22} 6Z`;
  const pillar = (x: number) =>
    rect(x, 38, 13, 98, lacquer[500], 0, edge) + rect(x - 3, 126, 19, 10, look.trim, 2, edge);
  return {
    width,
    height: TALL,
    body:
      rect(
        left + 10,
        34,
        right - left - 20,
        104,
        wash([0, look.wall[1]], [0.4, look.wall[0]], [1, look.wall[1]]),
        0,
        edge,
      ) +
      pillar(left + 10) +
      pillar(right - 23) +
      shape(roof, wash([0, look.roof[0]], [1, look.roof[1]]), edge) +
      tiles.join('') +
      stroked(`M${left + 16} 37H${right - 16}`, look.trim, 3) +
      rect(left - 6, 134, right - left + 12, 13, wash([0, look.trim], [1, look.roof[1]]), 3, edge),
  };
}

const size = { width: 88, height: 88 };
const frame = (trim: string, inside: string) =>
  circle(44, 44, 40, inside, edge) + circle(44, 44, 37, 'none', `stroke="${trim}" stroke-width="4"`);
const lid = 'M14 44Q44 14 74 44Q44 74 14 44Z';

/** A window: its demon sleeps, or is awake on the floor that can be explored, or has gone. */
export function eye(type: string, state: string): Drawing | null {
  const look = mirages[type];
  if (!look) return null;
  const smoke = count(3, (i) => {
    const y = 30 + i * 15;
    return shape(
      ribbon(
        [
          [16, y],
          [36, y - 7],
          [52, y + 5],
          [72, y - 3],
        ],
        [2, 8, 7, 1],
      ),
      look.roof[0],
      'opacity=".7"',
    );
  }).join('');
  if (state === 'open') {
    return { ...size, body: frame(look.trim, glow([0, '#FFF6DA'], [0.7, '#F2CF8E'], [1, '#C48A4A'])) };
  }
  const asleep =
    stroked('M18 46Q44 66 70 46', look.trim, 4.5) +
    [24, 34, 44, 54, 64].map((x) => stroked(`M${x} ${60 - Math.abs(x - 44) * 0.35}v8`, look.trim, 3)).join('');
  const awake =
    circle(44, 44, 36, glow([0, '#FFB547', 0.75], [1, '#FFB547', 0])) +
    shape(lid, '#FFD65A', edge) +
    oval(44, 44, 7, 15, ink[900]) +
    circle(40, 38, 3, paper[50]);
  return {
    ...size,
    body: frame(state === 'lit' ? gold[100] : look.trim, ink[900]) + smoke + (state === 'lit' ? awake : asleep),
  };
}

/** The cloud on which the hero rises. */
export const cloud = (): Drawing => {
  const puffs = (style?: string) =>
    [
      [22, 25, 16],
      [48, 19, 17],
      [74, 20, 18],
      [98, 27, 14],
    ]
      .map(([x, y, r]) => circle(x, y, r, paper[50], style))
      .join('') + shape('M22 26H98V41Q60 43 22 41Z', paper[50], style);
  const curls = stroked('M36 24q8 -10 18 0M70 26q8 -9 16 0', '#C9B79A', 2.6);
  // One line around all of them.
  return { width: 120, height: 44, body: puffs(edge) + puffs() + curls };
};

const light = '#FFD978';

export const mirageEffects: Record<string, Effect> = {
  devil_mirage_explore: once(
    (t) => {
      const r = random('explore');
      const sparks = count(14, () => {
        const [x, y] = turn(between(r, 0, 7), between(r, 18, 70) * (0.3 + t));
        return circle(x, y, between(r, 2, 5) * (1 - t), light);
      });
      return (
        circle(0, 0, 20 + 40 * t, 'none', `stroke="${light}" stroke-width="${6 * (1 - t) + 0.5}"`) + sparks.join('')
      );
    },
    10,
    1,
    { width: 170, height: 170 },
  ),
  devil_mirage_refresh: once((t) => at(0, 0, rays(t, light) + burst(t, light, 2), 1.5), 14, 1, {
    width: 420,
    height: 420,
  }),
};

/** What a mirage promises, when it has opened. */
export function opening(type: string): Drawing | null {
  const look = mirages[type];
  const sky = mirageSky(type);
  if (!look || !sky) return null;
  const floors = [5, 4, 3].map((cells, i) => {
    const one = storey(type, String(cells))!;
    const eyes = count(cells, (k) => at(EAVES + SIDE + k * (CELL + GAP), 44, eye(type, 'lit')!.body, CELL / 88)).join(
      '',
    );
    return at(324 - one.width * 0.36, 330 - i * 102, one.body + eyes, 0.72);
  });
  return {
    width: 648,
    height: 440,
    body:
      at(-36, -430, sky.body) + floors.join('') + rect(0, 380, 648, 60, wash([0, ink[900], 0], [1, ink[900], 0.75])),
  };
}

/** The same tower over the day's award, on a lower picture. */
export const award = (): Drawing => ({ width: 648, height: 300, body: at(0, -140, opening('1')!.body) });
