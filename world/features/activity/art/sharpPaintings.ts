// The event of the server's score: a sword as high as a tower, which the whole server hones.
import { at, between, circle, type Drawing, edge, glow, oval, pts, random, rect, shape, wash } from '../../../art/draw';
import { count, turn } from '../../../art/marks';
import { type ObjectName, object } from '../../../art/object';
import { disc, fog, type Mood, mistBand, mountains } from '../../../art/scene';
import { lamp, pine } from '../../../art/scenery';
import { gold, ink, paper } from '../../../art/tokens';
import { altar, heaven, hills, land, painting, petals } from '../../summon/art/grounds';
import { type Entry, plateOf } from '../../summon/art/warriorUp';

const W = 720;
const mood: Mood = {
  sky: ['#2B2A4C', '#C9785A'],
  mist: '#F0C9A0',
  hill: '#3A2B45',
  disc: '#FFD98A',
  ground: '#6B4A46',
  path: '#B98A6A',
  leaf: '#55604A',
};
const EDGE = edge(4);

/** Its point is at the given place. */
const blade = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    shape('M-30 -430L0 -30L0 -470Z', '#C7D6DE', EDGE) +
      shape('M30 -430L0 -30L0 -470Z', '#7F97A8', EDGE) +
      shape('M-92 -432Q0 -478 92 -432L80 -408Q0 -444 -80 -408Z', gold[500], EDGE) +
      shape('M-13 -452H13V-560H-13Z', '#7A2E28', EDGE) +
      pts('0 -476, 0 -502, 0 -528')
        .map(([cx, cy]) => circle(cx, cy, 5, gold[300]))
        .join('') +
      circle(0, -574, 20, gold[300], EDGE),
    scale,
  );

const sparks = (seed: string, down: number) => {
  const r = random(seed);
  return count(70, () =>
    circle(between(r, 0, W), between(r, 120, down), between(r, 1, 4), '#FFD98A', `opacity="${between(r, 0.3, 0.95)}"`),
  ).join('');
};

/** Where the sword stands: the lower half is calm for the entries. */
export const entrance = (): Drawing =>
  painting(
    heaven(mood),
    disc(470, 420, 210, mood, 'sharp'),
    at(0, -300, hills(mood, 'sharp')),
    mistBand(380, 480, 340, mood.mist, 'sharp', 0.6),
    at(0, -300, land(mood) + pine(70, 930, 1.8, mood, 'sharp')),
    rect(0, 700, W, 880, wash([0, mood.hill, 0], [0.25, mood.hill, 0.9], [1, ink[900]])),
    sparks('sharp', 900),
  );

/** The sword on its altar. Its point is at 420, 520. */
export const honed = (): Drawing => ({
  width: 840,
  height: 694,
  body: at(0, -440, altar(420, '#8A5A4A', '#3A2430', gold[300])) + blade(420, 520, 0.86),
});

/** Where the seal lies: its middle is at y = 690. */
export const sealGround = (): Drawing =>
  painting(
    heaven(mood),
    mountains(W, 900, 420, mood.hill, 'seal', { alpha: 0.6, peaks: 5, steep: 1.5 }),
    fog(W, 860, 260, mood.mist, 0.5),
    rect(0, 900, W, 680, wash([0, '#4A3340'], [1, ink[900]])),
    oval(360, 960, 330, 70, glow([0, '#FFB36B', 0.55], [1, '#FFB36B', 0])),
    circle(360, 690, 330, glow([0, '#FFD98A', 0.7], [1, '#FFD98A', 0])),
    blade(360, 960, 1),
    lamp(70, 1040, 1.8, true) + at(650, 1040, lamp(0, 0, 1.8, true), '-1 1'),
    sparks('seal', 1100),
  );

/** Its layers, each 560 wide: a ring of signs, a ring of points, and a flash. */
export function sealLayer(layer: string): Drawing {
  const size = 560;
  const line = (r: number, width: number) =>
    circle(0, 0, r, 'none', `stroke="${gold[300]}" stroke-width="${width}" opacity=".9"`);
  const signs = count(8, (i) => {
    const [x, y] = turn((i * Math.PI) / 4, 206);
    const bars = count(3, (j) =>
      (i >> j) % 2
        ? rect(-26, 14 * j - 18, 52, 8, gold[100])
        : rect(-26, 14 * j - 18, 22, 8, gold[100]) + rect(4, 14 * j - 18, 22, 8, gold[100]),
    );
    return at(x, y, bars.join(''), 1, i * 45 + 90);
  });
  const layers: Record<string, string> = {
    1: line(268, 6) + line(150, 4) + signs.join(''),
    2:
      line(236, 3) +
      count(16, (i) => at(0, 0, shape('M0 -272L12 -236L0 -214L-12 -236Z', gold[500], EDGE), 1, i * 22.5)).join(''),
    3: circle(0, 0, 276, glow([0, '#FFFFFF'], [0.4, '#FFE7A8', 0.8], [1, '#FFB36B', 0])),
  };
  return { width: size, height: size, body: at(size / 2, size / 2, layers[layer] ?? '') };
}

/** The gorge of the bosses, on ground at y = 880. */
export function den(): Drawing {
  const cliff = shape('M-20 260Q110 400 60 560Q160 660 110 820Q180 880 140 970H-20Z', '#2A1D2C');
  return painting(
    heaven(mood),
    disc(360, 540, 240, mood, 'den'),
    mountains(W, 900, 320, mood.hill, 'den', { alpha: 0.8, peaks: 6, steep: 1.6 }),
    fog(W, 760, 200, mood.mist, 0.5),
    cliff + at(W, 0, cliff, '-1 1'),
    land(mood),
    blade(90, 960, 0.5) + blade(640, 940, 0.4),
    oval(360, 900, 300, 60, glow([0, '#FFB36B', 0.5], [1, '#FFB36B', 0])),
    sparks('den', 1000),
  );
}

const THINGS: Record<string, ObjectName[]> = {
  quests: ['scroll', 'flag', 'swords'],
  exchange: ['ore', 'vial', 'pouch'],
  share: ['letter', 'fan', 'lantern'],
};

/** Behind the head of a page: the sword, and what the page is about. */
export function head(page: string): Drawing {
  const things = THINGS[page] ?? THINGS.quests;
  return painting(
    heaven(mood),
    disc(480, 330, 170, mood, page),
    at(0, -330, hills(mood, page)),
    at(0, -330, land(mood)),
    // The lowest stage shows no more than what lies below y = 217.
    blade(500, 570, 0.57),
    ...things.map((thing, i) => object(thing, [250, 645, 424][i], [460, 450, 428][i], [1.7, 1.6, 1.4][i])),
    petals(page, '#F2A99B', 700),
    sparks(page, 640),
  );
}

const ENTRIES: Record<string, Entry> = {
  1: ['加固封印', '每日活躍', 'seal'],
  2: ['試鋒首領', '不限次數', 'swords'],
  3: ['鋒芒任務', '齊心積分', 'scroll'],
  4: ['鋒芒兌換', '材料換寶', 'swap'],
  5: ['分享有禮', '每日寶箱', 'share'],
};

export const entry = (kind: string): Drawing =>
  plateOf(ENTRIES[kind] ?? ENTRIES[1], ['#7A3A34', '#3A1F2C'], paper[100]);
