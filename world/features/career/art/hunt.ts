/** The hunting fields, what crosses them, and what flies there. */

import { demon, type Form } from '../../../art/demon';
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  edge,
  glow,
  oval,
  type Point,
  pick,
  pts,
  random,
  rect,
  shape,
  stroked,
  text,
  line as through,
  wash,
  washAcross,
} from '../../../art/draw';
import { count, turn } from '../../../art/marks';
import type { Prop } from '../../../art/places/Painting';
import { boulder, bush, type Leaves, reeds, tree } from '../../../art/places/plants';
import { fog, landscape, type Mood, mistBand, moods } from '../../../art/scene';
import { bamboo, fence, fireflies, lamp, pine, reeds as reedTuft, shadow } from '../../../art/scenery';
import { gold, ink, paper, quality, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { row } from '../../../sheets';
import { careerTitle } from './album';

const centred = (width: number, height: number, body: string): Drawing => ({
  width,
  height,
  body: at(width / 2, height / 2, body),
});

const [WIDTH, HEIGHT] = [720, 1580];
/** Where the ground begins: the demons come from behind the trees there. */
const EDGE = 470;

const evening: Mood = { ...moods.dusk, disc: '#E8705A' };
const contestDay: Mood = { ...moods.day, disc: '#D2452B' };

/** A colour between two. */
function mix(from: string, to: string, t: number): string {
  const [a, b] = [from, to].map((color) => [1, 3, 5].map((i) => Number.parseInt(color.slice(i, i + 2), 16)));
  return `#${a
    .map((v, i) =>
      Math.round(v + (b[i] - v) * t)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

/** The slope from the wood down to the hunter, in folds that grow larger and darker. */
interface Land {
  mood: Mood;
  /** The farthest fold and the nearest. */
  folds: [far: string[], near: string[]];
  water: string;
  plume: string;
  bloom: string;
  leaves: Leaves[];
}
const FOLDS = 9;
const foldTop = (i: number) => EDGE + 6 + i * 74 + i * i * 7;

function folds({ folds: [far, near], plume }: Land, seed: string): string {
  const r = random(seed);
  return count(FOLDS, (i) => {
    const [top, t] = [foldTop(i), i / (FOLDS - 1)];
    const lift = 14 + i * 4;
    const crest: Point[] = count(7, (k) => [k * 130 - 30, top + between(r, -lift, lift)]);
    const outline = through(crest);
    const blades = count(26, () => {
      const x = between(r, 0, WIDTH);
      const at = Math.min(5, Math.floor((x + 30) / 130));
      const share = (x + 30 - at * 130) / 130;
      const y = crest[at][1] * (1 - share) + crest[at + 1][1] * share + 5;
      const high = (13 + i * 4.4) * between(r, 0.7, 1.2);
      const lean = between(r, 2, 8);
      return `M${x} ${y}q${lean * 0.3} ${-high * 0.6} ${lean} ${-high}M${x + 4} ${y}q${lean} ${-high * 0.4} ${lean * 1.9} ${-high * 0.8}`;
    });
    const light = mix(far[1], near[1], t);
    return (
      stroked(blades.join(''), mix(far[0], near[0], t), 2 + t * 2) +
      shape(`${outline}V${HEIGHT}H-30Z`, wash([0, light], [0.3, mix(far[0], near[0], t)])) +
      stroked(outline, plume, 2, 'opacity=".35"')
    );
  }).join('');
}

/** A brook across the slope, with stones to step on. */
const BROOK = 'M-10 812C120 776 250 838 392 806S610 772 730 800V846C620 826 540 852 414 862S130 836 -10 872Z';
const brook = ({ water, plume }: Land): string =>
  shape(BROOK, water, `${edge(3, '#3C4A48')} stroke-opacity=".5"`) +
  clipped(
    BROOK,
    stroked(
      'M20 836Q90 818 150 842M220 850Q300 838 350 846M470 832Q540 818 600 826M640 816H720',
      plume,
      3,
      'opacity=".7"',
    ),
  ) +
  pts('286 832, 338 842, 392 832')
    .map(
      ([x, y], i) =>
        oval(x, y + 5, 23, 10, '#4A5450') + oval(x, y, 22, 9, ['#B6AE9C', '#A39C8C', '#BDB5A2'][i], edge(2)),
    )
    .join('');

/** The middle stays open: there the demons come down. */
function field(land: Land, name: string, dressing: string): Drawing {
  const { mood, leaves, bloom } = land;
  const r = random(name);
  const put = (x: number, y: number, prop: Prop, size: number) => ({ y, body: at(x, y, prop.body, size) });
  const grown = count(FOLDS, (i) => {
    const [y, size] = [foldTop(i) + 46, 0.55 + i * 0.09];
    const reach = 30 + i * 3;
    return [
      put(between(r, -10, reach), y, tree(r, pick(r, leaves)), size),
      put(WIDTH - between(r, -10, reach), y + 24, tree(r, pick(r, leaves)), size),
      put(between(r, 70, 120), y + 34, reeds(r), size * 0.9),
      put(WIDTH - between(r, 70, 130), y + 10, reeds(r), size * 0.9),
      ...(i % 3 === 1 ? [put(i % 2 ? 150 : 590, y + 40, boulder(r), size * 0.8)] : []),
      ...(i % 2 ? [put(between(r, 130, 250), y + 30, bush(r, leaves[0], bloom), size * 0.7)] : []),
      ...(i % 2 ? [] : [put(between(r, 470, 590), y + 30, bush(r, leaves[0], bloom), size * 0.7)]),
    ];
  })
    .flat()
    .sort((a, b) => a.y - b.y);
  const wood = count(15, (i) => pine(10 + i * 50, EDGE + 16 + (i % 3) * 9, 1.15 + (i % 4) * 0.16, mood, `${name}${i}`));
  const body =
    landscape(WIDTH, 640, mood, name, 0.6, { x: 452, y: 250, r: 118 }) +
    wood.join('') +
    fog(WIDTH, EDGE - 40, 100, mood.mist, 0.8) +
    folds(land, name) +
    brook(land) +
    grown.map(({ body }) => body).join('') +
    mistBand(40, EDGE + 20, 320, mood.mist, name, 0.4) +
    dressing;
  return { width: WIDTH, height: HEIGHT, body };
}

const autumn: Land = {
  mood: evening,
  folds: [
    ['#D9A55E', '#F0CB86'],
    ['#5D5A3C', '#7C7345'],
  ],
  water: '#7FB3B4',
  plume: '#FFF3D6',
  bloom: '#D8402A',
  leaves: [
    ['#E8923C', '#B4552A'],
    ['#D65A36', '#8F2F22'],
    ['#E9B84A', '#B07A2C'],
  ],
};
const summer: Land = {
  mood: contestDay,
  folds: [
    ['#B3C684', '#D5DDA6'],
    ['#4C7347', '#6A9255'],
  ],
  water: '#8CC4D0',
  plume: '#FFFFFF',
  bloom: '#E98CA0',
  leaves: [
    ['#7FB05A', '#487A40'],
    ['#97BD62', '#5A8A46'],
  ],
};

export const huntField = () => field(autumn, 'hunt', lamp(96, 1200, 1.5, true) + fireflies(WIDTH, 640, 1500, 46));

/** Flags and ropes round the contest's field. */
export function contestField(): Drawing {
  const flag = (x: number, y: number, size: number, color: string) =>
    at(
      x,
      y,
      stroked('M0 0V-150', ink[900], 8) +
        stroked('M0 0V-150', '#A87C52', 5) +
        shape('M3 -148H58L46 -118L58 -88H3Z', color, edge(2)) +
        text(27, -118, '獵', { size: 30, align: 'middle', color: paper[50] }),
      size,
    );
  const flags = count(4, (i) => {
    const [y, size] = [640 + i * 210, 0.8 + i * 0.2];
    return (
      flag(40, y, size, i % 2 ? '#27486B' : seal[500]) + flag(650 - i * 14, y + 30, size, i % 2 ? seal[500] : '#27486B')
    );
  });
  return field(summer, 'huntContest', flags.join('') + fence(0, 1250, 160) + fence(560, 1250, 170));
}

const bodies: Record<number, [Form, string]> = {
  1: ['brute', '墨'],
  2: ['brute', '2'],
  3: ['brute', '7'],
  4: ['serpent', '4'],
  5: ['weaver', '5'],
  6: ['serpent', '9'],
  7: ['wraith', '7'],
  8: ['wraith', '3'],
  9: ['wraith', '12'],
};
const bodyOf = (id: number, reach = 0) => {
  const [form, seed] = bodies[id] ?? ['brute', '1'];
  return demon(`prey${seed}`, reach, form);
};
const colorsOf = (id: number) => quality[(row('prey', id)?.color ?? 1) - 1];

/** Where it wades through, before its feet. */
const grass = count(15, (i) => {
  const [x, high] = [-63 + i * 9, 16 + ((i * 7) % 4) * 6];
  const foot = 95 - Math.abs(i - 7) ** 2 * 0.55;
  return stroked(
    `M${x} ${foot}q${2 - (i % 3)} ${-high * 0.6} ${(i - 7) * 0.9} ${-high}`,
    i % 2 ? '#5E7A3E' : '#90A650',
    4.4,
  );
}).join('');

const PREY = 240;
/** On the field: out of its puddle, before a disc in the colour of its quality. */
export function preyToken(id: string): Drawing | null {
  if (!row('prey', id)) return null;
  const { line: bright, deep, pale } = colorsOf(+id);
  return centred(
    PREY,
    PREY,
    circle(0, 0, 94, wash([0, pale], [0.55, bright], [1, deep])) +
      circle(10, -22, 62, glow([0, '#FFFFFF', 0.75], [1, pale, 0])) +
      circle(0, 0, 94, 'none', edge(3, pale)) +
      at(-6, 96, bodyOf(+id, 0.35), 1.02) +
      grass,
  );
}

const HEAD = 96;
/** The mask of a demon of its kind, for small cells. */
export function preyHead(kind: string): Drawing | null {
  const id = [0, 1, 4, 7][+kind];
  if (!id) return null;
  return centred(
    HEAD,
    HEAD,
    circle(0, 0, 44, wash([0, '#4B3069'], [1, ink[900]]), edge(3, gold[300])) +
      clipped('M-42 0A42 42 0 0 1 42 0A42 42 0 0 1 -42 0Z', at(-8, 96, bodyOf(id), 0.78)),
  );
}

/** A demon of the album, where it was met. */
export function preyPhoto(id: string): Drawing | null {
  const kind = row('prey', id);
  if (!kind) return null;
  const [width, height] = [360, 220];
  const { line: bright, deep } = colorsOf(+id);
  const mood: Mood = { ...(+id % 2 ? moods.night : moods.dusk), disc: bright };
  const tree = +id % 3 ? pine : bamboo;
  return {
    width,
    height,
    body:
      landscape(width, 190, mood, `prey${id}`, 0.66, { x: 186, y: 92, r: 66 }) +
      rect(0, 120, width, 100, wash([0, mood.ground, 0], [0.4, mood.ground], [1, deep])) +
      tree(34, 196, 1.1, mood, `a${id}`) +
      tree(336, 206, 1.2, mood, `b${id}`) +
      shadow(180, 204, 150) +
      at(176, 204, bodyOf(+id, 0.2), 0.92) +
      mistBand(200, 184, 170, mood.mist, id, 0.6),
  };
}

/** The same as a thing, around (0, 0). */
const preyThing = (id: number) => at(-3, 34, bodyOf(id), 0.36);
export const preyThings = Object.fromEntries(Object.keys(bodies).map((id) => [`prey_${id}`, preyThing(+id)]));

interface BowLook {
  wood: string;
  dark: string;
  tip: string;
  head: string;
  feather: string;
}
const bows: Record<number, BowLook> = {
  1: { wood: '#B5713A', dark: '#6E4022', tip: '#E9DCBF', head: '#8A93A3', feather: seal[500] },
  2: { wood: '#5E9A4E', dark: '#2D5730', tip: gold[100], head: '#C9C2B2', feather: '#7DB661' },
  3: { wood: '#7FB6D9', dark: '#27486B', tip: '#F4F8FF', head: '#BFE6FF', feather: '#DFF3FF' },
  4: { wood: '#E0A238', dark: '#7A5410', tip: '#FFF6C9', head: '#FFD65A', feather: '#B98AE0' },
};

const limbs = 'M-146 66C-132 26 -86 16 -46 -6C-28 -16 -14 -20 0 -20C14 -20 28 -16 46 -6C86 16 132 26 146 66';
const bowBody = ({ wood, dark, tip }: BowLook) =>
  stroked(limbs, ink[900], 17) +
  stroked(limbs, dark, 12.5) +
  stroked(limbs, wood, 7) +
  [-1, 1]
    .map((side) =>
      at(side * 146, 66, circle(0, 0, 9, tip, edge(2)) + stroked('M-2 -8Q2 -22 -10 -28', tip, 4), `${side} 1`),
    )
    .join('') +
  stroked('M-24 -17Q0 -22 24 -17', ink[900], 20) +
  stroked('M-22 -17Q0 -22 22 -17', seal[700], 14) +
  count(5, (i) => stroked(`M${-18 + i * 9} -25l4 14`, gold[300], 2)).join('');

/** Seen from above, its back to the field. Its grip is at the middle of the picture. */
export const bow = (id: string): Drawing | null => (bows[+id] ? centred(320, 170, bowBody(bows[+id])) : null);

const arrowBody = ({ wood, head, feather }: BowLook) =>
  stroked('M0 172V30', ink[900], 8) +
  stroked('M0 172V30', wood, 4.4) +
  shape('M0 2L13 40L0 32L-13 40Z', head, edge(2)) +
  [-1, 1].map((side) => at(0, 0, shape('M2 134L15 146V174L2 164Z', feather, edge(1.6)), `${side} 1`)).join('');
/** Points up; its tail is the middle of the lower edge. */
export const arrow = (id: string): Drawing | null =>
  bows[+id] ? { width: 44, height: 178, body: at(22, 0, arrowBody(bows[+id])) } : null;

export const bowThings = Object.fromEntries(
  Object.entries(bows).map(([id, look]) => [
    `hunt_bow_${id}`,
    at(-6, -10, bowBody(look), 0.25, -45) + at(-32, -32, arrowBody(look), 0.36, -45),
  ]),
);

/** The hunter from behind: his straw hat, and the shoulders below it. */
export const archer = (): Drawing =>
  centred(
    260,
    190,
    oval(0, 84, 118, 20, ink[900], 'opacity=".35"') +
      shape('M-104 96C-100 40 -62 22 0 20C62 22 100 40 104 96Z', wash([0, '#3C5A4C'], [1, '#1E3029']), edge(3)) +
      stroked('M-60 34C-40 60 -34 80 -34 96M60 34C40 60 34 80 34 96', '#7FA08A', 3, 'opacity=".6"') +
      at(
        66,
        30,
        shape('M-17 -30L17 -24L10 52L-14 48Z', '#7C4A2B', edge(2.4)) +
          count(4, (i) => stroked(`M${-10 + i * 7} -28l${-3 + i * 2} -26`, paper[100], 3.4)).join(''),
        1,
        14,
      ) +
      oval(0, 2, 92, 40, wash([0, '#F0D9A0'], [1, '#B58B47']), edge(2.8)) +
      count(16, (i) => {
        const [x, y] = turn((i * Math.PI) / 8, 1);
        return stroked(`M${x * 16} ${-10 + y * 6}L${x * 88} ${2 + y * 37}`, '#8A6A3A', 1.6, 'opacity=".7"');
      }).join('') +
      oval(0, -10, 30, 15, '#E0C184', edge(2.4)) +
      oval(0, -14, 13, 6, seal[500], edge(1.8)),
  );

const RING = 240;
export const healthGround = () => centred(RING, RING, circle(0, 0, 107, 'none', edge(15)));
export const healthRing = () =>
  centred(
    RING,
    RING,
    circle(0, 0, 107, 'none', edge(10, '#D8402A')) + circle(0, 0, 110, 'none', `${edge(2.4, '#FFB08C')} opacity=".9"`),
  );
export const redMask = () =>
  centred(RING, RING, circle(0, 0, 100, glow([0, '#FF3B1F', 0.35], [0.8, '#FF3B1F', 0.9], [1, '#FF3B1F', 0])));

export const comboGround = (): Drawing =>
  centred(
    150,
    90,
    shape(
      'M-70 6C-52 -30 -8 -40 66 -30C50 -20 58 -14 72 -8C40 -4 52 8 60 16C20 12 -20 34 -62 26C-52 20 -58 12 -70 6Z',
      seal[700],
      'opacity=".92"',
    ) + stroked('M-52 2C-30 -18 10 -26 44 -22', seal[300], 3, 'opacity=".8"'),
  );

const TITLES = ['試弦', '踏露人', '聽風手', '逐影客', '射月翁'];
export const hunterTitle = (number: string) => careerTitle(TITLES, number);

const STRIPS: Record<string, { mood: Mood; body: (mood: Mood) => string }> = {
  101: {
    mood: evening,
    body: (mood) => pine(420, 176, 1.3, mood, 1) + pine(620, 184, 1.5, mood, 4) + lamp(520, 168, 1, true),
  },
  102: {
    mood: { ...moods.night, disc: '#F0C36A' },
    body: (mood) => count(8, (i) => reedTuft(330 + i * 46, 184 - (i % 3) * 10, 0.66, mood, i)).join(''),
  },
  201: { mood: contestDay, body: (mood) => fence(380, 170, 260) + pine(640, 180, 1.2, mood, 9) },
};
export function huntStrip(id: string): Drawing | null {
  const place = STRIPS[id];
  if (!place) return null;
  const [width, height] = [668, 180];
  const { mood, body } = place;
  const prey = row('huntGround', id)?.preyList?.at(-1) ?? 1;
  const view =
    landscape(width, 160, mood, `hunt${id}`, 0.7, { x: 404, y: 74, r: 50 }) +
    rect(0, 116, width, 70, wash([0, mood.ground, 0], [0.4, mood.ground], [1, mood.leaf])) +
    body(mood) +
    shadow(410, 172, 90) +
    at(410, 172, bodyOf(prey, 0.2), 0.66) +
    rect(0, 0, width, height, washAcross([0, ink[900], 0.78], [0.4, ink[900], 0.5], [0.56, ink[900], 0])) +
    mistBand(300, 150, 260, mood.mist, id, 0.5);
  return { width, height, body: clipped(bitten(0, 0, width, height, 14), view) };
}

/** Woods and tracks from above, on old paper. */
export function huntMap(): Drawing {
  const r = random('huntMap');
  const tree = () =>
    at(
      between(r, 10, 710),
      between(r, 30, 1560),
      shape('M0 -34L22 4H8V18H-8V4H-22Z', '#8A8A54', 'opacity=".5"') +
        stroked('M0 -34L22 4H8V18H-8V4H-22Z', '#6E5A2B', 2, 'opacity=".5"'),
      between(r, 0.6, 1.3),
    );
  const track = count(44, (i) => {
    const [x, y] = [360 + Math.sin(i / 4.4) * 230, 40 + i * 35];
    return at(
      x + (i % 2 ? 12 : -12),
      y,
      circle(0, 0, 7, '#7B3A22') +
        count(4, (k) => circle(-9 + k * 6, -11 + Math.abs(k - 1.5) * 2, 2.8, '#7B3A22')).join(''),
      1,
      180 + Math.cos(i / 4.4) * -40,
    );
  });
  return {
    width: WIDTH,
    height: HEIGHT,
    body:
      rect(0, 0, WIDTH, HEIGHT, wash([0, '#E3D3A6'], [0.5, '#D8C28A'], [1, '#BFA468'])) +
      count(70, tree).join('') +
      `<g opacity=".55">${track.join('')}</g>` +
      stroked('M18 18H702V1562H18Z', '#7B5A2B', 3, 'opacity=".45"'),
  };
}
