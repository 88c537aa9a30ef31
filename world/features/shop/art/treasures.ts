import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  edge,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { count } from '../../../art/marks';
import { object } from '../../../art/object';
import { disc, type Mood, mistBand, moods, mountains } from '../../../art/scene';
import { shadow } from '../../../art/scenery';
import { gold, ink, jade, lacquer, paper, quality, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

/** What the shops and offers show off. Things that stand have their foot at (0, 0). */

const cut = (d: string, fill: string, width = 2.4) => shape(d, fill, edge(width));
const gilt = wash([0, gold[100]], [1, gold[500]]);

const jadeRing = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    circle(0, 0, 17, wash([0, '#BFE0CF'], [1, '#5E9C88']), edge()) +
      circle(0, 0, 5.5, jade[700], edge(1.8)) +
      stroked('M-11 -3Q-9 -9 -3 -11', '#F0FAF2', 2.4),
    '1 0.9',
    turn,
  );

/** Rings of jade in a pile whose lowest row has so many. */
function pile(x: number, y: number, rows: number, seed: string): string {
  const r = random(`pile${seed}`);
  return count(rows, (i) =>
    count(i + 1, (k) =>
      jadeRing(x + (k - i / 2) * 26 + between(r, -3, 3), y - 14 - (rows - 1 - i) * 17, between(r, -30, 30)),
    ).join(''),
  ).join('');
}

const tray = () => cut('M-62 -16H62L50 -2H40V4H-40V-2H-50Z', lacquer[500]) + stroked('M-52 -11H52', gold[300], 2);

const sack = () =>
  pile(0, -58, 2, 'sack') +
  cut('M-34 -62C-66 -30 -58 2 0 2C58 2 66 -30 34 -62Z', wash([0, '#8E659A'], [1, '#55365F'])) +
  cut('M-42 -74Q0 -60 42 -74L34 -58Q0 -48 -34 -58Z', '#A67FB2') +
  stroked('M-35 -56Q0 -45 35 -56M20 -50L30 -30', gold[300], 4) +
  object('coin', 0, -24, 0.6);

/** An open chest, filled above its rim. */
export const jadeChest = (seed = 'chest') =>
  cut('M-52 -50L-60 -100C-56 -120 56 -120 60 -100L52 -50Z', '#A84B30') +
  cut('M-44 -52L-50 -96C-42 -108 42 -108 50 -96L44 -52Z', '#5A231C') +
  pile(0, -40, 4, seed) +
  cut('M-60 -48H60L56 0H-56Z', wash([0, '#A84B30'], [1, '#6E2C20'])) +
  cut('M-46 -48H-34V0H-44ZM34 -48H46L44 0H34Z', gilt) +
  cut('M-64 -52H64V-42H-64Z', gilt) +
  cut('M-12 -46H12V-30L0 -20L-12 -30Z', gold[100]);

const cauldron = () =>
  pile(0, -62, 5, 'bowl') +
  cut('M-44 -14L-54 2H-34L-24 -10ZM44 -14L54 2H34L24 -10Z', gold[500]) +
  cut('M-74 -66C-84 -20 -50 -6 0 -6C50 -6 84 -20 74 -66Z', gilt) +
  cut('M-82 -74H82L78 -60H-78Z', gold[100]) +
  circle(0, -34, 17, seal[500], edge(2.4)) +
  text(0, -34, '寶', { size: 21, align: 'middle', color: gold[100] });

const heaps = [
  () => pile(0, 0, 2, 'few'),
  () => pile(0, -12, 3, 'tray') + tray(),
  () => sack() + jadeRing(52, -10, 20),
  () => jadeChest() + pile(-58, 6, 2, 'spill'),
  () => cauldron() + pile(-62, 8, 2, 'left') + jadeRing(68, -6, 12),
  () =>
    pile(0, -34, 6, 'hill') +
    at(-48, 0, jadeChest('a'), 0.62) +
    at(50, 0, cauldron(), 0.56) +
    pile(0, 10, 3, 'front') +
    object('ingot', -72, 0, 0.6) +
    object('ingot', 74, 2, 0.6),
];

/** Jade by the handful (1) up to a hill of it (6), before a disc that gets nobler with it. */
export function jadeHeap(size: number): Drawing {
  const index = Math.min(heaps.length, Math.max(1, size)) - 1;
  const { line: color } = quality[index + 1];
  const body =
    circle(100, 84, 70, wash([0, color, 0.85], [1, color, 0.1])) +
    stroked('M24 104A78 78 0 1 1 174 110', color, 2.4) +
    shadow(100, 152, 90 + index * 16) +
    at(100, 150, heaps[index](), index ? 0.94 : 1.3);
  return { width: 200, height: 172, body };
}

/** A card of lacquer with a little view on it. */
function card(name: string, motto: string, mood: Mood, colors: [string, string], thing: string): Drawing {
  const [width, height] = [440, 276];
  const outline = bitten(4, 4, 432, 260, 20);
  const view =
    rect(0, 0, width, height, wash([0, colors[0]], [1, colors[1]])) +
    disc(310, 112, 62, { ...mood, disc: gold[100] }, name) +
    mountains(width, 290, 150, gold[300], name, { alpha: 0.55, peaks: 4 }) +
    thing +
    mistBand(190, 176, 240, gold[100], name, 0.5);
  const size = name.length > 2 ? 62 : 80;
  const body =
    at(0, 8, shape(outline, ink[900], 'opacity=".35"')) +
    clipped(outline, view) +
    stroked(outline, ink[900], 6) +
    stroked(outline, gold[300], 3) +
    stroked(bitten(16, 16, 408, 236, 16), gold[500], 1.6) +
    text(40, 96, name, { size, color: gilt, rim: ink[900] }) +
    text(42, 166, motto, { size: 24, color: gold[100], rim: colors[1], gap: 3 });
  return { width, height, body };
}

export const monthCard = () =>
  card('月卡', '日日有玉', moods.night, ['#23415C', '#121927'], object('jade', 310, 110, 1.7));
export const privilegeCard = () =>
  card('特權卡', '江湖通行', moods.dusk, ['#8E1F12', lacquer[900]], object('crown', 310, 112, 1.6));

/** The crest of a VIP level: it grows feathers, and changes its colour every third level. */
export function vipCrest(level: number): Drawing {
  const { line: color, deep } = quality[Math.min(quality.length - 1, 1 + Math.floor(level / 3))];
  const wing = (side: number) =>
    count(2 + Math.min(3, Math.floor(level / 3)), (i) => {
      const spine = pts(`${side * 26} ${30 - i * 13}, ${side * 54} ${22 - i * 17}, ${side * (74 - i * 3)} ${-i * 15}`);
      return cut(ribbon(spine, [18, 16, 0.5]), i % 2 ? gold[100] : gold[300], 2);
    }).join('');
  const plaque = 'M0 -50L42 -34V8C42 30 20 46 0 54C-20 46 -42 30 -42 8V-34Z';
  const body =
    wing(-1) +
    wing(1) +
    cut(plaque, wash([0, color], [0.7, deep]), 4) +
    at(0, 0, stroked(plaque, gold[100], 2.4), 0.88) +
    text(0, -20, '貴賓', { size: 21, align: 'middle', color: gold[100], rim: deep }) +
    text(0, 14, level, { size: 42, align: 'middle', color: paper[50], rim: ink[900] });
  return { width: 156, height: 124, body: at(78, 64, body) };
}
