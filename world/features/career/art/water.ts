/** The water of the fishing screen by day, frozen and as 龍魚仙境, the jetty that lies over it, and what moves in it. */
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  edge,
  faded,
  glow,
  line,
  oval,
  type Point,
  pick,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { type Effect, loop, once } from '../../../art/effect';
import { count, hill, turn } from '../../../art/marks';
import { wood } from '../../../art/places/land';
import { disc, fog, type Mood, mistBand, moods, mountains } from '../../../art/scene';
import { house, lamp, reeds } from '../../../art/scenery';
import { gold, ink, paper, seal } from '../../../art/tokens';
import { fish } from './fish';

const WIDTH = 720;
/** As high as the tallest stage. Lower ones show its middle. */
const HEIGHT = 1580;
const SHORE = 690;

interface Light {
  mood: Mood;
  water: [near: string, middle: string, deep: string];
  glint: string;
  lily: string;
  bloom: string;
}
const day: Light = {
  mood: { ...moods.dawn, sky: ['#BFD6CF', '#F8ECD2'], hill: '#35606A' },
  water: ['#CFE0CB', '#7FB0A8', '#2F6470'],
  glint: '#FBE9C4',
  lily: '#5B8C5F',
  bloom: '#FCF6E8',
};
const wonder: Light = {
  mood: { ...moods.night, sky: ['#1B1638', '#8E5E93'], hill: '#2A2150', mist: '#D9A9C8', disc: '#FFE1A0' },
  water: ['#D79AB4', '#6C4F9A', '#1D1B4A'],
  glint: '#FFE6A6',
  lily: '#4E7F8A',
  bloom: '#FFB9D2',
};

const winter: Light = {
  mood: { ...moods.night, sky: ['#7FA3B8', '#E6EEF0'], hill: '#4E6E82', mist: '#F1F6F8', disc: '#E8705A' },
  water: ['#F2F8F9', '#C4DBE4', '#8FB3C4'],
  glint: '#FFFFFF',
  lily: '#FFFFFF',
  bloom: '#FFFFFF',
};

function lilies(x: number, y: number, number: number, { lily, bloom }: Light, seed: string): string {
  const r = random(seed);
  return count(number, (i) => {
    const [dx, dy, size] = [between(r, -96, 96), between(r, -52, 52), between(r, 20, 36)];
    const leaf = `M0 0L${size} ${-size * 0.16}A${size} ${size * 0.46} 0 1 1 ${size * 0.86} ${-size * 0.26}Z`;
    const petals = count(5, (k) =>
      at(0, 0, shape('M0 2Q-6 -9 0 -20Q6 -9 0 2Z', bloom, 'stroke="#B4708A" stroke-width="1"'), 1, (k - 2) * 32),
    );
    return at(
      x + dx,
      y + dy,
      shape(leaf, lily, `stroke="${ink[900]}" stroke-width="1.4" opacity=".9"`) +
        (i % 3 ? '' : at(2, -3, petals.join(''), 0.95)),
    );
  }).join('');
}

/** Clear ice with cracks and drifts of snow along the shore, and the open water before it, with floes on it. */
function ice({ water: [, , deep] }: Light): string {
  const r = random('ice');
  const rim = pts(`-20 856, 90 836, 190 850, 300 826, 420 838, 530 812, 640 826, 740 804`);
  const sheet = `${line(rim)}V${SHORE}H-20Z`;
  const crack = () => {
    const [from, top] = [between(r, 0, WIDTH), between(r, SHORE + 20, 820)];
    const way = count(4, (i) => `l${between(r, 10, 34)} ${(i % 2 ? -1 : 1) * between(r, 2, 9)}`);
    return stroked(`M${from} ${top}${way.join('')}`, '#FFFFFF', 1.6, 'opacity=".8"');
  };
  const drift = (left: number, top: number, half: number) =>
    oval(left, top + half * 0.08, half, half * 0.2, '#6F98AC', 'opacity=".3"') +
    oval(left, top, half, half * 0.18, '#FFFFFF') +
    oval(left + half * 0.2, top - half * 0.07, half * 0.5, half * 0.13, '#FFFFFF');
  const floe = (left: number, top: number, size: number) =>
    at(
      left,
      top,
      shape('M-100 4L-62 -20L20 -26L92 -10L104 12L40 30L-60 26Z', '#8FB7C8', edge(2)) +
        shape('M-100 -4L-62 -28L20 -34L92 -18L104 4L40 22L-60 18Z', wash([0, '#FFFFFF'], [1, '#D3E6EC']), edge(2)),
      size,
    );
  const waves = count(26, (i) => `M${(i * 197) % 700} ${890 + i * 26}q12 -7 24 0t24 0`);
  return (
    rect(0, 800, WIDTH, HEIGHT - 800, wash([0, '#5F97A8'], [0.3, '#3F7E8E'], [1, '#1D4655'])) +
    stroked(waves.join(''), '#BFE0E6', 2.2, 'opacity=".55"') +
    at(0, 12, shape(sheet, deep, edge(2))) +
    shape(sheet, wash([0, '#F2F8F9'], [1, '#C4DBE4']), edge(2)) +
    count(12, crack).join('') +
    drift(664, 752, 110) +
    drift(120, 790, 90) +
    floe(664, 1190, 0.7) +
    floe(52, 1330, 1) +
    floe(640, 1500, 1.2)
  );
}

/** Snow that falls everywhere. */
const snow = () =>
  count(90, (i) => {
    const r = random(`flake${i}`);
    return circle(r() * WIDTH, r() * HEIGHT, between(r, 1.6, 4.4), '#FFFFFF', `opacity="${between(r, 0.5, 0.95)}"`);
  }).join('');

/** Short strokes of light, the wider the nearer. */
function glints({ glint }: Light, seed: string): string {
  const r = random(seed);
  return count(74, () => {
    const y = between(r, SHORE + 26, HEIGHT - 20);
    const near = (y - SHORE) / (HEIGHT - SHORE);
    const [x, half] = [between(r, -20, WIDTH), between(r, 12, 26) + near * 30];
    return stroked(
      `M${x} ${y}q${half / 2} ${-3 - near * 5} ${half} 0t${half} 0`,
      glint,
      1.4 + near * 1.4,
      `opacity="${between(r, 0.22, 0.6)}"`,
    );
  }).join('');
}

/** The disc's way over the water. */
function path(x: number, { glint }: Light): string {
  const r = random('path');
  return count(26, (i) => {
    const y = SHORE + 12 + i * 14 + i * i * 0.34;
    const half = 74 - i * 1.6 + between(r, -22, 22);
    return rect(x - half + between(r, -14, 14), y, half * 2, 3.4 + i * 0.16, glint, 2, `opacity="${0.66 - i * 0.021}"`);
  }).join('');
}

/**
 * Whoever sees it has fished enough for a night: the fish that no line holds, on its way over the hills. On the lowest stage it
 * swims between the place's name, the team's points, the buttons and the time that is left.
 */
function skyFish(): string {
  const cloud = (x: number, y: number, half: number) =>
    shape(ribbon(pts(`${x - half} ${y}, ${x} ${y - 8}, ${x + half} ${y + 4}`), [2, 22, 2]), '#F6C9D6', 'opacity=".55"');
  return cloud(446, 442, 190) + at(482, 346, fish(11), 3.7, -14) + cloud(366, 390, 130) + cloud(616, 410, 150);
}

function scene(light: Light, name: string, isWonder: boolean): Drawing {
  const { mood, water } = light;
  const [sunX, sunY, sunR] = isWonder ? [494, 328, 128] : [478, 424, 108];
  const far = (foot: number, high: number, seed: string, alpha: number, peaks = 5) =>
    mountains(WIDTH, foot, high, mood.hill, name + seed, { alpha, peaks });
  const stars = isWonder
    ? count(70, (i) => {
        const r = random(`star${i}`);
        return circle(r() * WIDTH, r() * 520, between(r, 0.8, 2.4), gold[100], `opacity="${between(r, 0.4, 1)}"`);
      }).join('')
    : '';
  const body =
    rect(0, 0, WIDTH, SHORE + 40, wash([0, mood.sky[0]], [1, mood.sky[1]])) +
    stars +
    disc(sunX, sunY, sunR, mood, name) +
    (isWonder ? skyFish() : '') +
    far(620, 300, 'a', 0.28, 4) +
    fog(WIDTH, 480, 200, mood.mist, 0.75) +
    far(666, 190, 'b', 0.55) +
    fog(WIDTH, 590, 120, mood.mist, 0.85) +
    far(SHORE + 8, 84, 'c', 0.85, 6) +
    house(604, SHORE + 2, 0.74, name, { floors: 2, lit: isWonder }) +
    house(676, SHORE + 6, 0.5, `${name}2`, { lit: isWonder }) +
    mistBand(360, SHORE - 30, 300, mood.mist, name, 0.8) +
    rect(0, SHORE, WIDTH, HEIGHT - SHORE, wash([0, water[0]], [0.28, water[1]], [1, water[2]])) +
    rect(0, SHORE - 3, WIDTH, 5, paper[50], 0, 'opacity=".55"') +
    (light === winter ? ice(light) + snow() : openWater(light, name, sunX)) +
    (isWonder ? sparks() : '');
  return { width: WIDTH, height: HEIGHT, body };
}

const openWater = (light: Light, name: string, sunX: number): string =>
  path(sunX, light) +
  glints(light, name) +
  lilies(664, 1160, 8, light, 'right') +
  lilies(70, 1352, 11, light, 'left') +
  lilies(640, 1500, 9, light, 'foot');

function sparks(): string {
  const r = random('sparks');
  return count(46, () => {
    const [x, y, size] = [r() * WIDTH, between(r, SHORE + 10, HEIGHT), between(r, 1.6, 4)];
    return circle(x, y, size * 4, glow([0, gold[100], 0.7], [1, gold[100], 0])) + circle(x, y, size, '#FFF6DC');
  }).join('');
}

export const lake = () => scene(day, 'lake', false);
export const frozenLake = () => scene(winter, 'frozen', false);
export const wonderLake = () => scene(wonder, 'wonder', true);

/** Where he stands: planks over the water, with his things. Its left top corner lies at (0, 560) of the lowest stage. */
export function jetty(): Drawing {
  const [width, height] = [480, 460];
  const plank = (i: number) => {
    const x = -16 + i * 36;
    return shape(
      `M${x} ${262 + (i % 2) * 2}H${x + 35}L${x + 39} ${338 - (i % 3) * 3}H${x + 3}Z`,
      i % 3 ? wood.light : '#C6A06C',
      edge(1.8),
    );
  };
  const post = (x: number, y: number, high: number) =>
    oval(x, y + high, 26, 7, paper[50], 'opacity=".5"') +
    rect(x - 9, y, 18, high, wash([0, wood.plain], [1, wood.dark]), 4, edge(2)) +
    oval(x, y, 9, 3.4, wood.light, edge(1.6));
  const basket = at(
    96,
    296,
    oval(0, 2, 46, 11, ink[900], 'opacity=".3"') +
      shape('M-32 0Q-42 -42 -25 -56H25Q42 -42 32 0Z', wash([0, '#DDBB76'], [1, '#9A7238']), edge(2)) +
      stroked('M-35 -16Q0 -6 35 -16M-37 -32Q0 -22 37 -32M-14 -52V-2M0 -50V0M14 -52V-2', wood.dark, 1.8) +
      oval(0, -56, 25, 8, '#3B2A1E', edge(2)) +
      shape('M-6 -60Q4 -84 20 -82Q14 -72 18 -62Z', '#8FB7B0', edge(1.8)),
  );
  return {
    width,
    height,
    body:
      oval(220, 420, 250, 22, ink[900], 'opacity=".2"') +
      count(3, (i) => post(60 + i * 150, 300, 122)).join('') +
      count(13, plank).join('') +
      shape('M-16 338H456V352H-16Z', wood.dark, edge(1.8)) +
      post(442, 246, 132) +
      reeds(18, 350, 1.5, day.mood, 'jetty') +
      lamp(36, 280, 1.5, true) +
      basket,
  };
}

/** A fish from above, a shadow under the surface; it swims to the left. */
function swimmer(color: string, more = ''): Effect['draw'] {
  return (t) => {
    const sway = (at: number) => Math.sin((t - at) * 2 * Math.PI) * 12 * at;
    const spine = count(7, (i): Point => [-70 + i * 24, sway(i / 6)]);
    const [x, y] = spine[6];
    const lash = sway(1.15) - sway(0.85);
    const tail = `M${x - 4} ${y}Q${x + 20} ${y - 20 + lash} ${x + 42} ${y - 18 + lash * 1.6}Q${x + 30} ${y + lash} ${x + 42} ${y + 16 + lash * 1.6}Q${x + 20} ${y + 16 + lash} ${x - 4} ${y}Z`;
    const fins = 'M-36 -12Q-24 -38 -6 -34Q-14 -20 -16 -8ZM-36 12Q-24 38 -6 34Q-14 20 -16 8Z';
    return (
      shape(tail + fins, color, 'opacity=".62"') +
      shape(ribbon(spine, [10, 30, 36, 32, 24, 14, 6]), color, 'opacity=".85"') +
      more
    );
  };
}

function rings(t: number): string {
  return count(3, (i) => {
    const share = (t + i / 3) % 1;
    return oval(
      0,
      0,
      10 + share * 62,
      4 + share * 22,
      'none',
      `stroke="${paper[50]}" stroke-width="${3.4 - share * 2}" opacity="${(1 - share) * 0.85}"`,
    );
  }).join('');
}

/** Drops that fly up and fall, with a crown of foam. */
function splash(t: number, reach: number, drops: number, seed: string): string {
  const r = random(seed);
  const crown = count(9, (i) => {
    const [x, y] = turn(((i - 4) / 9) * Math.PI - Math.PI / 2, reach * 0.7 * hill(t));
    return ribbon(
      [
        [x * 0.4, 0],
        [x, y * 0.9 + 4],
      ],
      [10, 1],
    );
  });
  const drop = () => {
    const [x, high, size] = [between(r, -reach, reach), between(r, reach * 0.5, reach * 1.3), between(r, 3, 7)];
    return circle(x * t, -high * 4 * t * (1 - t) + t * 6, size * (1.1 - t), pick(r, ['#FFFFFF', '#D8EDEB', '#B7DAD8']));
  };
  return faded(
    Math.min(1, 2.2 - t * 2.2),
    shape(crown.join(''), '#EAF6F2', 'opacity=".8"') + count(drops, drop).join(''),
  );
}

export const waterEffects: Record<string, Effect> = {
  fish_blue: loop(swimmer('#1C4552'), 16, 2, { width: 240, height: 110 }),
  fish_purple: loop(swimmer('#FFD98C', circle(-52, -6, 3, '#FFFFFF') + circle(-52, 6, 3, '#FFFFFF')), 16, 2, {
    width: 240,
    height: 110,
  }),
  fish_ripple: loop(rings, 18, 2, { width: 160, height: 64 }),
  fish_spray: loop((t) => splash(t, 42, 9, 'spray'), 14, 1, { width: 150, height: 130, origin: [75, 104] }),
  fish_bomb: once((t) => splash(t, 120, 26, 'bomb') + (t < 0.7 ? rings(t) : ''), 18, 1, {
    width: 340,
    height: 300,
    origin: [170, 240],
  }),
};

/** The float, with its middle on the surface. */
export const float = (): Drawing => ({
  width: 32,
  height: 60,
  body: clipped(
    'M-20 -20H60V46H-20Z',
    at(
      16,
      34,
      stroked('M0 -30V-12', ink[900], 3) +
        shape(
          'M0 -14C11 -10 11 8 0 22C-11 8 -11 -10 0 -14Z',
          wash([0, seal[300]], [0.5, seal[500]], [0.52, paper[50]], [1, paper[200]]),
          edge(2),
        ),
    ),
  ),
});

/** A long thread, to be stretched between two points. */
export const thread = (): Drawing => ({ width: 64, height: 4, body: rect(0, 1, 64, 2, '#FFFDF2', 0, 'opacity=".92"') });
