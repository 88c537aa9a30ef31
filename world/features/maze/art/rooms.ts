/**
 * The rooms of the mazes: islands that float over the abyss, with ways to the middle of each side, where the way of the next
 * room meets them. A room's name tells its look, its ways (to the north, east, south and west) and which room it is:
 * `maze_mill_1031_200212`.
 */
import { MazePointType } from '@/conf/maze/MazePointTemplate';
import {
  at,
  between,
  blob,
  circle,
  clipped,
  edge,
  glow,
  oval,
  type Point,
  pick,
  polygon,
  rect,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { alpha, d, deck, light, lotus, rock, times, trails, water } from '../../../art/places/land';
import { along, boundsOf, Painting, type Prop } from '../../../art/places/Painting';
import { boulder, bush, leaves, reeds, willow } from '../../../art/places/plants';
import * as things from '../../../art/places/things';
import type { Scene } from '../../../art/stand';
import { gold, ink, lacquer } from '../../../art/tokens';
import { box, isInside } from '../../../art/walkable';
import { row, rowsOf } from '../../../sheets';
import { autumn } from '../../pve/art/places/sluice';

const ROOM = 1024;
const MIDDLE = ROOM / 2;
/** Half as wide as a way is painted, and as the hero may walk on it. */
const [HALF_WAY, HALF_PATH] = [80, 60];
/** From its rims to the floor, which holds both sides of a fight. */
const [SIDE, TOP, BOTTOM] = [150, 176, 138];
/** So deep the rock below it hangs into the mist, still within the room. */
const ROCK = 130;

/** How a way ends, but at the next room: before a gap that a bridge can close, or at a landing. */
const [GAP, LANDING] = ['2', '3'];
/** The share of a way before the gap. */
const STUMP = 0.3;

interface Way {
  kind: string;
  /** 0 to 3: north, east, south, west. */
  side: number;
  area: Point[];
  /** What of it is there. */
  parts: Point[][];
}

interface Look {
  ground(p: Painting, floor: Point[], ways: Way[]): void;
  props: ((p: Painting) => Prop)[];
}

const whole = box(0, 0, ROOM, ROOM);

const marsh = { ...autumn, ground: '#B9C287', path: '#E9DDB4', leaf: '#5F7F4B' };

const reed: Look = {
  ground(p, floor, ways) {
    const { r } = p;
    const turf = blob(floor);
    rockBelow(p, floor, ROCK, ['#8C8460', '#4C6B60']);
    p.lay(whole, stroked(turf, ink[900], 7, alpha(0.5)) + stroked(turf, '#7C7355', 22) + shape(turf, marsh.ground));
    for (const { side, parts } of ways) {
      for (const [[left, top], , [right, bottom]] of parts) {
        deck(p, left, top, right, bottom, side % 2 ? 'across' : 'down');
      }
    }
    trails(p, marsh, ...ways.map(({ side }) => `${MIDDLE} ${MIDDLE}, ${edgePlace(side).join(' ')}`));
    p.lay(
      [[MIDDLE, MIDDLE]],
      oval(MIDDLE, MIDDLE, 104, 76, marsh.path) +
        oval(MIDDLE, MIDDLE + 5, 44, 27, '#9C9068', edge(1.6)) +
        oval(MIDDLE, MIDDLE, 44, 27, '#C9BC92', edge(1.6)),
    );
    const [px, py] = [between(r, 270, 330), between(r, 620, 660)];
    const pond: Point[] = [
      [px - 70, py],
      [px - 20, py - 42],
      [px + 60, py - 36],
      [px + 96, py + 6],
      [px + 40, py + 40],
      [px - 36, py + 38],
    ];
    water(p, pond.map((place) => place.join(' ')).join(', '), marsh);
    lotus(p, pond.map(([x, y]) => `${Math.round(px + (x - px) * 0.7)} ${Math.round(py + (y - py) * 0.7)}`).join(', '));
    for (const [x, y] of p.spots(floor, 76)) {
      if (Math.abs(x - MIDDLE) < 84 || Math.abs(y - MIDDLE) < 72 || isInside(pond, x, y)) continue;
      const blades = times(
        3,
        (i) => d`M${x + i * 9} ${y}q-2 -8 -7 -13M${x + i * 9} ${y}v-17M${x + i * 9} ${y}q3 -8 8 -12`,
      );
      const bloom =
        r() < 0.3 ? times(3, (i) => circle(x + i * 10, y - between(r, 8, 20), 3.6, pick(r, marsh.blooms))) : [];
      p.lay([[x, y]], stroked(blades.join(''), marsh.leaf, 2, alpha(0.55)) + bloom.join(''));
    }
    // Roots hang into the mist.
    for (const [x, y] of along([floor[4], floor[5]], 46)) {
      const roots = times(
        4,
        (i) => d`M${i * 8 - 12} 0q${between(r, -6, 6)} 20 ${between(r, -12, 12)} ${between(r, 26, 70)}`,
      );
      p.lay([[x, y]], at(x, y + 8, stroked(roots.join(''), '#5F7F52', 2.6, alpha(0.8))));
    }
  },
  props: [
    ({ r }) => reeds(r, 130),
    () => things.lampPost(true),
    ({ r }) => boulder(r, 44),
    ({ r }) => bush(r, leaves.fresh),
    ({ r }) => reeds(r, 160),
    // A larger one would reach beyond the room's upper edge.
    ({ r }) => willow(r, 0.58),
  ],
};

const STONES = ['#8E979B', '#9AA3A5', '#838D93', '#A4A99F'];
const JOINT = '#46525C';

const mill: Look = {
  ground(p, floor, ways) {
    const { r } = p;
    const parts = ways.flatMap((way) => way.parts);
    const all = [...parts, floor];
    for (const part of parts) rockBelow(p, part, 80, ['#66727C', '#2B3644']);
    rockBelow(p, floor, ROCK, ['#66727C', '#2B3644']);
    const rim = (look: (part: string) => string) => p.lay(whole, all.map((part) => look(polygon(part))).join(''));
    rim((part) => stroked(part, ink[900], 10, alpha(0.7)));
    rim((part) => stroked(part, rock.light, 6));
    rim((part) => shape(part, JOINT));
    for (const part of all) slabs(p, part);
    medallion(p);
    for (const [x, y] of p.spots(floor, 170)) {
      const [wide, tone] = [between(r, 30, 70), pick(r, ['#6E8F5A', '#5C7D5E', '#7D9260'])];
      const moss = times(7, (i) =>
        circle(x + Math.cos(i * 2.4) * wide * 0.5, y + Math.sin(i * 2.4) * wide * 0.2, wide * 0.22, tone),
      );
      p.lay(
        box(x - wide, y - wide, x + wide, y + wide),
        moss.map((tuft) => tuft.replace('/>', ' fill-opacity=".38"/>')).join(''),
      );
    }
    for (const x of [SIDE + 150, ROOM - SIDE - 150]) light(p, x, TOP + 120, 190);
    for (const [x, y] of along([floor[4], floor[5]], 90)) {
      p.lay(
        [[x, y]],
        at(x, y + 4, stroked(d`M0 0q${between(r, -8, 8)} 24 ${between(r, -6, 6)} ${between(r, 40, 90)}`, '#4C6B5E', 4)),
      );
    }
  },
  props: [
    () => things.lampPost(true),
    () => things.millstones(52),
    () => things.jars(),
    () => things.cargo(),
    () => things.sacks(),
    () => brokenColumn(),
    () => things.lampPost(true),
  ],
};

const looks: Record<string, Look> = { reed, mill };

function slabs(p: Painting, area: Point[]): void {
  const { left, right, top, bottom } = boundsOf(area);
  let body = '';
  for (let y = top; y < bottom; y += 40) {
    for (let x = left - between(p.r, 0, 50), width = 0; x < right; x += width) {
      width = between(p.r, 60, 112);
      const [from, to] = [Math.max(left, x), Math.min(right, x + width)];
      const corners = box(from + 3, y + 3, to - 3, y + 37);
      if (to - from < 26 || !corners.every((corner) => isInside(area, ...corner))) continue;
      const crack = p.r() < 0.16 ? stroked(d`M${from + 14} ${y + 4}l8 12l-6 8l9 10`, JOINT, 2, alpha(0.7)) : '';
      body +=
        rect(from + 2, y + 2, to - from - 4, 36, pick(p.r, STONES), 6) +
        rect(from + 5, y + 4, to - from - 10, 5, '#FFFFFF', 2, alpha(0.16)) +
        crack;
    }
  }
  p.lay(area, body);
}

/** A millstone let into the floor, with the grooves that lead the grain outwards. */
function medallion(p: Painting): void {
  const [x, y, reach] = [MIDDLE, MIDDLE + 14, 150];
  const grooves = times(24, (i) => {
    const angle = (i / 24) * Math.PI * 2;
    const place = (share: number, turn: number) => [
      x + Math.cos(angle + turn) * reach * share,
      y + Math.sin(angle + turn) * reach * 0.52 * share,
    ];
    const [[ax, ay], [bx, by]] = [place(0.36, 0), place(0.8, 0.34)];
    return d`M${ax} ${ay}L${bx} ${by}`;
  });
  const ring = (share: number, fill: string, more = '') => oval(x, y, reach * share, reach * 0.52 * share, fill, more);
  p.lay(
    box(x - reach, y - reach, x + reach, y + reach),
    ring(1, '#747F87', edge(2)) +
      ring(0.92, 'none', `stroke="${gold[500]}" stroke-width="4" stroke-opacity=".7"`) +
      ring(0.84, '#98A19F', `stroke="${JOINT}" stroke-width="2"`) +
      stroked(grooves.join(''), JOINT, 3, alpha(0.7)) +
      ring(0.3, '#747F87', edge(1.6)) +
      ring(0.2, 'none', `stroke="${gold[500]}" stroke-width="3" stroke-opacity=".8"`),
  );
}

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
  const cut = () => Math.round(between(p.r, 70, 130));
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

const areaOf = (side: number, half = HALF_WAY): Point[] =>
  [
    box(MIDDLE - half, 0, MIDDLE + half, TOP),
    box(ROOM - SIDE, MIDDLE - half, ROOM, MIDDLE + half),
    box(MIDDLE - half, ROOM - BOTTOM, MIDDLE + half, ROOM),
    box(0, MIDDLE - half, SIDE, MIDDLE + half),
  ][side];

/** Where a way meets the floor. */
const edgePlace = (side: number): Point =>
  (
    [
      [MIDDLE, TOP + 62],
      [ROOM - SIDE - 66, MIDDLE],
      [MIDDLE, ROOM - BOTTOM - 58],
      [SIDE + 66, MIDDLE],
    ] as Point[]
  )[side];

/** What is left of a way before the gap, which goes on in the next room. */
function stumpOf([[left, top], , [right, bottom]]: Point[], side: number): Point[] {
  const [wide, high] = [Math.round((right - left) * STUMP), Math.round((bottom - top) * STUMP)];
  return [
    box(left, bottom - high, right, bottom),
    box(left, top, left + wide, bottom),
    box(left, top, right, top + high),
    box(right - wide, top, right, bottom),
  ][side];
}

/** The rock under a floor, which ends in the mist. */
function rockBelow(p: Painting, outline: Point[], deep: number, [lit, dark]: [string, string]): void {
  const { left, right, bottom } = boundsOf(outline);
  const front = outline
    .filter(([x, y]) => x === left || x === right || y === bottom)
    .filter(([x, y]) => y > MIDDLE || outline.every(([ox, oy]) => ox !== x || oy <= y))
    .sort(([a], [b]) => a - b);
  const teeth = along([...front].reverse(), 40).map(([x, y]): Point => {
    const inside = Math.min(x - left, right - x) / (right - left);
    return [x, y + deep * (0.3 + Math.min(0.55, inside * 1.8)) + between(p.r, -0.14, 0.18) * deep];
  });
  const cracks = along(front, 54).map(
    ([x, y]) => d`M${x} ${y + 8}l${between(p.r, -10, 10)} ${between(p.r, 30, 70)}l${between(p.r, -14, 14)} 22`,
  );
  const body = polygon([...front, ...teeth]);
  p.lay(
    [...front, ...teeth],
    shape(body, wash([0, lit], [0.6, dark], [1, dark, 0.1])) +
      clipped(
        body,
        stroked(cracks.join(''), ink[900], 2.4, alpha(0.35)) + shape(body, glow([0, lit, 0.35], [1, lit, 0])),
      ),
  );
}

/** Two posts at the end of a way that leads to a platform. */
function landing(side: number): string {
  const post = (x: number, y: number) =>
    at(
      x,
      y,
      rect(-8, -70, 16, 74, lacquer[500], 4, edge(2)) +
        rect(-11, -76, 22, 10, gold[300], 3, edge(1.6)) +
        circle(0, -88, 9, '#FFC25E', edge(1.6)),
    );
  const reach = HALF_WAY - 10;
  return side % 2 ? post(0, -reach) + post(0, reach) : post(-reach, 0) + post(reach, 0);
}

const landingPlace: Point[] = [
  [MIDDLE, 30],
  [ROOM - 16, MIDDLE],
  [MIDDLE, ROOM - 8],
  [16, MIDDLE],
];

/** Things stand in the corners, where nobody passes behind them. */
function furnish(p: Painting, floor: Point[], { props }: Look): void {
  const [upperLeft, upperRight] = [floor[0], floor[1]];
  const places: Point[] = [
    [upperLeft[0] + 20, upperLeft[1] + 34],
    [upperRight[0] - 20, upperRight[1] + 34],
    [SIDE + 66, MIDDLE - HALF_WAY - 30],
    [ROOM - SIDE - 66, MIDDLE - HALF_WAY - 30],
  ];
  for (const place of places) if (p.r() < 0.85) p.put(...place, pick(p.r, props)(p));
}

/** Null for a name that is none. */
export function mazeRoom(name: string): Scene | null {
  const [, look = '', marks = '', id] = /^maze_([a-z]+)_(\d{4})_(\d+)$/.exec(name) ?? [];
  if (!Object.hasOwn(looks, look)) return null;
  const p = new Painting(`${look}${id}`, ROOM, ROOM, '0 0, 1 0, 1 1');
  const floor = floorOf(p);
  p.open(floor);
  const ways = [...marks].flatMap((kind, side): Way[] => {
    const area = areaOf(side);
    const parts = [kind === GAP ? stumpOf(area, side) : area];
    return kind === '0' ? [] : [{ kind, side, area, parts }];
  });
  looks[look].ground(p, floor, ways);
  for (const { kind, side, area } of ways) {
    p.square(areaOf(side, HALF_PATH));
    if (kind === LANDING) p.lay(area, at(...landingPlace[side], landing(side)));
  }
  // Pillars are figures of their own, but their feet are in the way.
  const { ox = 0, oy = 0 } = row('mazeRoom', Number(id)) ?? {};
  for (const { room, type, x = 0, y = 0 } of rowsOf('mazePoint')) {
    if (room !== Number(id) || type !== MazePointType.PILLAR) continue;
    p.block(box(x - ox - 66, y - oy - 26, x - ox + 66, y - oy + 8));
  }
  furnish(p, floor, looks[look]);
  return p.finish();
}
