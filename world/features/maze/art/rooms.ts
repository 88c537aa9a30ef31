/**
 * The rooms of the mazes: islands that float over the abyss, with ways to the middle of each side, where the way of the next
 * room meets them. A room's name tells its look, its ways (to the north, east, south and west) and which island it is:
 * `maze_mill_1031_2`.
 */
import { MazePointType } from '@/conf/maze/MazePointTemplate';
import { at, between, type Point, pick, polygon, rect, shape, stroked, wash } from '../../../art/draw';
import { alpha, d, edge, times } from '../../../art/places/land';
import { along, Painting, type Prop } from '../../../art/places/Painting';
import { boulder, bush, leaves, pine, reeds } from '../../../art/places/plants';
import * as things from '../../../art/places/things';
import { moods } from '../../../art/scene';
import type { Scene } from '../../../art/stand';
import { gold, ink, lacquer } from '../../../art/tokens';
import { box, isInside } from '../../../art/walkable';
import { row, rowsOf } from '../../../sheets';

export const ROOM = 1024;
const MIDDLE = ROOM / 2;
const HALF_WAY = 80;
/** From its rims to the floor. */
const [SIDE, TOP, BOTTOM] = [150, 190, 230];

/** How a way ends: at the next room, with a gap that a bridge can close, or at a landing. */
const [GAP, LANDING] = ['2', '3'];

interface Look {
  /** The floor, its joints, and the rock below it from the rim down. */
  tones: string[];
  joint: string;
  rock: [string, string];
  props: ((p: Painting) => Prop)[];
  /** What grows or lies at the foot of the rims. */
  rim: (p: Painting) => string;
}

const looks: Record<string, Look> = {
  reed: {
    tones: ['#C9C08C', '#D3CA98', '#BFB984'],
    joint: '#8E8A5A',
    rock: ['#8C8460', '#3F5B56'],
    props: [
      ({ r }) => reeds(r, 120),
      () => things.lampPost(true),
      ({ r }) => boulder(r, 40),
      ({ r }) => bush(r, leaves.fresh),
      () => things.haystack(() => 0.4),
      ({ r }) => reeds(r, 150),
    ],
    rim: ({ r }) =>
      stroked(
        times(6, (i) => d`M${i * 7 - 18} 0q${between(r, -6, 6)} 20 ${between(r, -12, 12)} ${between(r, 26, 54)}`).join(
          '',
        ),
        '#5F7F52',
        3,
      ),
  },
  mill: {
    tones: ['#8E979B', '#9AA3A5', '#818B91'],
    joint: '#4E5A63',
    rock: ['#66727C', '#2B3644'],
    props: [
      () => things.lampPost(true),
      () => things.millstones(52),
      () => things.jars(),
      () => things.cargo(),
      () => things.sacks(),
      () => brokenColumn(),
      ({ r }) => pine(r, moods.night, 1.2),
    ],
    rim: ({ r }) => stroked(d`M0 0q${between(r, -8, 8)} 24 ${between(r, -6, 6)} ${between(r, 40, 80)}`, '#4C6B5E', 4),
  },
};

function brokenColumn(): Prop {
  const drum = (y: number, wide: number) =>
    shape(
      d`M${-wide} ${y}V${y - 34}H${wide}V${y}Q0 ${y + 14} ${-wide} ${y}Z`,
      wash([0, '#B9C0BF'], [1, '#7C878D']),
      edge(2),
    ) + stroked(times(3, (i) => d`M${(i - 1) * wide * 0.55} ${y - 30}v28`).join(''), '#5C666E', 2);
  const body =
    rect(-42, -14, 84, 20, '#8C959A', 4, edge(2)) +
    drum(-12, 30) +
    drum(-48, 28) +
    shape('M-28 -82V-104L-12 -118L2 -100L16 -112L28 -82Q0 -72 -28 -82Z', '#AEB6B6', edge(2));
  return { body, half: 44, high: 118 };
}

/** Clockwise from the upper left. Its long sides lie where the ways come in. */
function floorOf(p: Painting): Point[] {
  const cut = () => Math.round(between(p.r, 56, 118));
  const [left, top, right, bottom] = [SIDE, TOP, ROOM - SIDE, ROOM - BOTTOM];
  const [a, b, c, e] = [cut(), cut(), cut(), cut()];
  return [
    [left + a, top],
    [right - b, top],
    [right, top + b],
    [right, bottom - c],
    [right - c, bottom],
    [left + e, bottom],
    [left, bottom - e],
    [left, top + a],
  ];
}

const wayTo = (side: number): Point[] =>
  [
    box(MIDDLE - HALF_WAY, 0, MIDDLE + HALF_WAY, TOP),
    box(ROOM - SIDE, MIDDLE - HALF_WAY, ROOM, MIDDLE + HALF_WAY),
    box(MIDDLE - HALF_WAY, ROOM - BOTTOM, MIDDLE + HALF_WAY, ROOM),
    box(0, MIDDLE - HALF_WAY, SIDE, MIDDLE + HALF_WAY),
  ][side];

/** What is left of a way beside the gap in its middle. */
function stumpsOf([[left, top], , [right, bottom]]: Point[], runsDown: boolean): Point[][] {
  const third = (from: number, to: number, share: number) => Math.round(from + (to - from) * share);
  return runsDown
    ? [box(left, top, right, third(top, bottom, 0.2)), box(left, third(top, bottom, 0.8), right, bottom)]
    : [box(left, top, third(left, right, 0.2), bottom), box(third(left, right, 0.8), top, right, bottom)];
}

/** The rock under a floor, which ends in the mist. */
function rockBelow(p: Painting, outline: Point[], deep: number, [lit, dark]: [string, string]): void {
  const [left, right] = [Math.min(...outline.map(([x]) => x)), Math.max(...outline.map(([x]) => x))];
  const lowest = Math.max(...outline.map(([, y]) => y));
  const rim = outline.filter(([x, y], i) => {
    const [before, after] = [outline.at(i - 1)!, outline[(i + 1) % outline.length]];
    return x === left || x === right || y === lowest || (after[0] < before[0] && y > MIDDLE);
  });
  const front = rim.sort(([ax, ay], [bx, by]) => ax - bx || ay - by);
  const teeth = along([...front].reverse(), 46).map(([x, y]): Point => {
    const inside = Math.min(x - left, right - x) / (right - left);
    return [x, y + deep * (0.35 + Math.min(0.45, inside * 1.6)) + between(p.r, -0.12, 0.2) * deep];
  });
  const body = shape(
    polygon([...front, ...teeth]),
    wash([0, lit], [0.62, dark], [1, dark, 0]),
    edge(1.6).replace(ink[900], dark),
  );
  const cracks = along(front, 60).map(([x, y]) => d`M${x} ${y + 6}l${between(p.r, -10, 10)} ${between(p.r, 26, 60)}`);
  p.lay([...front, ...teeth], body + stroked(cracks.join(''), ink[900], 2, alpha(0.3)));
}

function slabs(p: Painting, area: Point[], { tones, joint }: Look): void {
  const [left, right] = [Math.min(...area.map(([x]) => x)), Math.max(...area.map(([x]) => x))];
  const [top, bottom] = [Math.min(...area.map(([, y]) => y)), Math.max(...area.map(([, y]) => y))];
  let body = '';
  for (let y = top; y < bottom; y += 40) {
    for (let x = left - between(p.r, 0, 60), width = 0; x < right; x += width) {
      width = between(p.r, 60, 112);
      const corners: Point[] = box(x + 3, y + 3, x + width - 3, y + 37);
      if (!corners.every((corner) => isInside(area, ...corner)) || p.r() < 0.1) continue;
      body += rect(
        x + 3,
        y + 3,
        width - 6,
        34,
        pick(p.r, tones),
        7,
        `stroke="${joint}" stroke-opacity=".5" stroke-width="1.8"`,
      );
    }
  }
  p.lay(area, body);
}

/** Two posts at the end of a way that leads to a platform. */
const landing = (side: number): Prop => {
  const post = (x: number, y: number) =>
    rect(x - 8, y - 70, 16, 74, lacquer[500], 4, edge(2)) + rect(x - 11, y - 76, 22, 10, gold[300], 3, edge(1.6));
  const across = side % 2 === 0;
  const body = across
    ? post(-HALF_WAY + 10, 0) + post(HALF_WAY - 10, 0)
    : post(0, -HALF_WAY + 20) + post(0, HALF_WAY - 6);
  return { body, half: 12, high: 20 };
};

export function mazeRoom(name: string): Scene | null {
  const [, look, ways, island] = /^maze_(\w+?)_(\d{4})_(\d+)$/.exec(name) ?? [];
  const style = looks[look];
  if (!style) return null;
  const p = new Painting(`${look}${island}`, ROOM, ROOM, '0 0, 1 0, 1 1');
  const floor = floorOf(p);
  p.open(floor);
  const leads = [...ways].flatMap((kind, side) => (kind === '0' ? [] : [{ kind, side, way: wayTo(side) }]));
  const parts = leads.flatMap(({ kind, side, way }) => (kind === GAP ? stumpsOf(way, side % 2 === 0) : [way]));

  for (const part of parts) rockBelow(p, part, 76, style.rock);
  rockBelow(p, floor, 190, style.rock);
  const all = [...parts, floor];
  const whole = box(0, 0, ROOM, ROOM);
  // One rim around all of them.
  p.lay(whole, all.map((part) => stroked(polygon(part), ink[900], 9, alpha(0.55))).join(''));
  p.lay(whole, all.map((part) => shape(polygon(part), style.joint)).join(''));
  p.lay(
    whole,
    all.map((part) => stroked(polygon(part), style.tones[1], 5)).join('') +
      all.map((part) => shape(polygon(part), style.joint)).join(''),
  );
  for (const part of all) slabs(p, part, style);
  for (const [x, y] of along([floor[4], floor[5]], 70)) p.lay([[x, y]], at(x, y + 4, style.rim(p)));
  for (const { way } of leads) p.square(way);
  for (const { kind, side, way } of leads) {
    if (kind !== LANDING) continue;
    const [x, y] = [
      [MIDDLE, 26],
      [ROOM - 14, MIDDLE],
      [MIDDLE, ROOM - 8],
      [14, MIDDLE],
    ][side];
    p.lay(way, at(x, y, landing(side).body));
  }
  // Pillars are figures of their own, but their feet are in the way.
  const { ox = 0, oy = 0 } = row('mazeRoom', Number(island)) ?? {};
  for (const { room, type, x = 0, y = 0 } of rowsOf('mazePoint')) {
    if (room === Number(island) && type === MazePointType.PILLAR)
      p.block(box(x - ox - 66, y - oy - 26, x - ox + 66, y - oy + 8));
  }
  furnish(p, floor, style);
  return p.finish();
}

/** Things stand in the corners, where nobody passes behind them. */
function furnish(p: Painting, floor: Point[], { props }: Look): void {
  const [upperLeft, upperRight] = [floor[0], floor[1]];
  const places: Point[] = [
    [upperLeft[0] + 34, upperLeft[1] + 34],
    [upperRight[0] - 34, upperRight[1] + 34],
    [SIDE + 70, MIDDLE - HALF_WAY - 40],
    [ROOM - SIDE - 70, MIDDLE - HALF_WAY - 40],
  ];
  for (const place of places) if (p.r() < 0.8) p.put(...place, pick(p.r, props)(p));
}
