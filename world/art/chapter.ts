/**
 * The scenes of the story, by the names of their maps. Their sizes and whoever stands in them come from the sheets:
 * trails lead past them, and nothing grows where they stand.
 */
import { rowsOf } from '../sheets';
import {
  at,
  between,
  circle,
  glow,
  oval,
  type Point,
  pick,
  pts,
  type Random,
  random,
  rect,
  shape,
  stroked,
  wash,
} from './draw';
import { trails as drawTrails, ground, landscape, type Mood, mistBand, moods, pond, water } from './scene';
import { boat, house } from './scenery';
import { everywhere, type Footprint, type Piece, type Scene, Stand, sizeOf, type Thing } from './stand';
import { ink } from './tokens';

interface Plan {
  mood: Mood;
  lit?: boolean;
  /** Where the ground begins, below sky and hills. */
  top: number;
  trails: Point[][];
  /** What grows and stands about, the frequent ones several times. */
  things: Thing[];
  /** How far apart things stand. */
  spacing: number;
  /** Water lies under all that stands. Parts of the map beside `area` are drawn without it. */
  water?: { area: Footprint; body: string; blocked: Footprint[] };
  /** What the scene is known by. */
  landmark: (stand: Stand, r: Random) => void;
}

const box = (x: number, y: number, right: number, bottom: number): Footprint => {
  return { x, y, width: right - x, height: bottom - y };
};

const pieceOf = ({ x, y, width, height }: Footprint, body: string): Piece => {
  return { left: x, right: x + width, top: y, bottom: y + height, body };
};

/** An oval as a few boxes, so that one can walk round it closely. */
function ovalBoxes(x: number, y: number, rx: number, ry: number, count = 7): Footprint[] {
  return Array.from({ length: count }, (_, i) => {
    const [top, bottom] = [i / count, (i + 1) / count].map((share) => share * 2 - 1);
    const middle = Math.min(Math.abs(top), Math.abs(bottom)) * Math.sign(top + bottom || 1);
    const half = rx * Math.sqrt(1 - (top * bottom > 0 ? middle ** 2 : 0));
    return box(x - half, y + top * ry, x + half, y + bottom * ry);
  });
}

const edge = (width: number) => `stroke="${ink[900]}" stroke-width="${width}" stroke-linejoin="round"`;

/** Planks out over the water, with the lamp that has gone out. */
function pier(x: number, y: number, length: number): string {
  const planks = Array.from({ length: Math.floor(length / 22) }, (_, i) => `M${x - 52} ${y + i * 22}H${x + 52}`).join(
    '',
  );
  const posts = [-56, 56].flatMap((dx) => [0.1, 0.5, 0.95].map((t) => `M${x + dx} ${y + length * t - 22}v44`)).join('');
  return (
    shape(`M${x - 58} ${y}H${x + 58}V${y + length}H${x - 58}Z`, '#8A6A48', edge(2.4)) +
    stroked(planks, '#5A3F2A', 2) +
    stroked(posts, '#4B2D25', 9)
  );
}

const deadLamp = (x: number, y: number) =>
  at(
    x,
    y,
    shape('M-7 0L-5 -250H5L7 0Z', '#4B2D25', edge(2.4)) +
      shape('M-12 -244L70 -262L70 -252L-12 -232Z', '#4B2D25', edge(2.4)) +
      stroked('M52 -256V-232', ink[900], 2.4) +
      shape('M34 -230Q18 -196 34 -162H70Q86 -196 70 -230Z', '#6E6A62', edge(2.6)) +
      stroked('M42 -228Q32 -196 42 -164M62 -228Q72 -196 62 -164', '#8F8A80', 2) +
      stroked('M52 -162V-140', '#8A7A5A', 3),
  );

/** Two stones as high as a house, one turning on the other. */
function millstone(x: number, y: number): string {
  const grooves = Array.from({ length: 16 }, (_, i) => {
    const a = (i / 16) * Math.PI * 2;
    return `M${Math.cos(a) * 46} ${Math.sin(a) * 13 - 132}L${Math.cos(a + 0.3) * 168} ${Math.sin(a + 0.3) * 46 - 132}`;
  }).join('');
  const drum = (top: number, bottom: number, rx: number, ry: number, light: string, dark: string) =>
    shape(`M${-rx} ${top}V${bottom}A${rx} ${ry} 0 0 0 ${rx} ${bottom}V${top}Z`, wash([0, light], [1, dark]), edge(3)) +
    oval(0, top, rx, ry, light, edge(3));
  return at(
    x,
    y,
    oval(0, 6, 236, 62, ink[900], 'opacity=".3"') +
      drum(-62, -8, 214, 58, '#7C868A', '#3D474D') +
      drum(-132, -70, 176, 48, '#97A1A3', '#56616A') +
      stroked(grooves, '#4A5459', 3, 'opacity=".8"') +
      oval(0, -132, 30, 9, ink[900]) +
      shape('M-8 -136L-6 -206H6L8 -136Z', '#5A3A28', edge(2.4)) +
      shape('M-6 -196L236 -168V-156L-6 -182Z', '#6B4630', edge(2.4)),
  );
}

const plans: Record<string, Plan> = {
  ferry_dusk: {
    mood: moods.dusk,
    top: 230,
    trails: [
      pts(
        '-60 1190, 180 1180, 420 1110, 700 1120, 1000 1150, 1270 1100, 1480 1060, 1620 880, 1600 640, 1650 430, 1660 250',
      ),
      pts('1000 1372, 996 1290, 1004 1160'),
    ],
    things: ['pine', 'plum', 'plum', 'fence', 'stone', 'reeds', 'bamboo'],
    spacing: 250,
    water: {
      area: box(0, 1350, 2000, 1600),
      body:
        water(
          pts('-40 1400, 320 1372, 700 1396, 1000 1384, 1360 1400, 1700 1366, 2060 1396'),
          1640,
          moods.dusk,
          'ferry',
        ) +
        pier(1000, 1350, 210) +
        boat(1220, 1500, 1.5) +
        boat(420, 1540, 1.1),
      blocked: [box(0, 1366, 930, 1600), box(1070, 1366, 2000, 1600), box(930, 1550, 1070, 1600)],
    },
    landmark(stand) {
      const roofs = house(1000, 690, 1.45, 1, { floors: 2 }) + house(862, 806, 1.5, 2, { floors: 2, sign: '渡口' });
      stand.add(1000, 812, roofs + house(1142, 812, 1.5, 3, { floors: 1, sign: '船塢' }), [box(700, 500, 1300, 824)]);
      stand.add(1086, 1372, deadLamp(1086, 1372), [box(1070, 1340, 1110, 1380)]);
    },
  },
  reeds_dawn: {
    mood: moods.dawn,
    top: 240,
    trails: [
      pts('2680 1250, 2440 1240, 2180 1330, 1980 1470, 1560 1450, 1300 1560, 1080 1470, 700 1400, 420 1420'),
      pts('1300 1860, 1300 1700, 1300 1560'),
      pts('700 1400, 560 1140, 560 860, 640 660'),
    ],
    things: ['reeds', 'reeds', 'reeds', 'reeds', 'pine', 'stone', 'plum'],
    spacing: 205,
    water: {
      area: box(890, 690, 1710, 1160),
      body: pond(1300, 925, 400, 225, moods.dawn, 'reeds') + boat(1380, 960, 1.2),
      blocked: ovalBoxes(1300, 925, 408, 230),
    },
    landmark(stand, r) {
      // The nearer ones stand before the water.
      for (let i = 0; i < 22; i++) {
        const angle = (i / 22) * Math.PI * 2;
        const [x, y] = [1300 + Math.cos(angle) * 386, 930 + Math.sin(angle) * 214];
        stand.put('reeds', x, y, between(r, 0.9, 1.3));
      }
    },
  },
  mill_night: {
    mood: moods.night,
    lit: true,
    top: 250,
    trails: [
      pts('-60 1560, 300 1560, 620 1540, 880 1420, 1040 1160, 1100 900, 1080 790'),
      pts('880 1420, 1240 1480, 1700 1480, 2080 1560, 2480 1530'),
      pts('1700 1480, 1960 1260, 2060 1000, 2050 850'),
    ],
    things: ['pine', 'pine', 'stone', 'stone', 'bamboo', 'lamp', 'house1', 'fence'],
    spacing: 235,
    landmark(stand) {
      const mill = house(1340, 1080, 1.7, 5, { floors: 3, lit: true, sign: '石磨' }) + millstone(1560, 1262);
      stand.add(1500, 1290, mill, [box(1230, 880, 1770, 1310)]);
    },
  },
};

/** How far a place lies from a line of points. */
function distanceTo(path: Point[], x: number, y: number): number {
  let least = Number.POSITIVE_INFINITY;
  for (let i = 1; i < path.length; i++) {
    const [[ax, ay], [bx, by]] = [path[i - 1], path[i]];
    const [dx, dy] = [bx - ax, by - ay];
    const t = Math.max(0, Math.min(1, ((x - ax) * dx + (y - ay) * dy) / (dx * dx + dy * dy)));
    least = Math.min(least, Math.hypot(x - ax - dx * t, y - ay - dy * t));
  }
  return least;
}

/** Null for a map that no story knows. */
export function chapterScene(name: string): Scene | null {
  const plan = plans[name];
  const row = rowsOf('pveScene').find(({ map }) => map === name);
  if (!plan || !row) return null;
  const { mood, top, trails, things, spacing, lit = false } = plan;
  const { width = 0, height = 0 } = row;
  const r = random(`scene${name}`);
  const stand = new Stand(mood, r, lit);
  plan.landmark(stand, r);

  const points = rowsOf('pvePoint').filter(({ scene }) => scene === row.id);
  const isKept = (x: number, y: number) =>
    trails.some((path) => distanceTo(path, x, y) < 120) ||
    points.some((point) => Math.hypot(point.x! - x, (point.y! - y) * 1.4) < 170);
  const isWet = (x: number, y: number) =>
    !!plan.water?.blocked.some(
      (b) => x > b.x - 60 && x < b.x + b.width + 60 && y > b.y - 30 && y < b.y + b.height + 190,
    );
  for (let y = top + 190; y < height + 40; y += spacing * 0.62) {
    for (let x = between(r, 40, spacing); x < width - 30; x += between(r, 0.75, 1.5) * spacing) {
      const kind = pick(r, things);
      const size = sizeOf(kind, r);
      const foot = y + between(r, -40, 40);
      if (isKept(x, foot) || isKept(x, foot - 90 * size) || isWet(x, foot) || !stand.isFree(kind, x, foot, size))
        continue;
      stand.put(kind, x, foot, size, pick(r, ['茶寮', '藥鋪', '米行', '磨坊']));
    }
  }

  const mist = Array.from({ length: Math.ceil(width / 420) }, (_, i): Piece => {
    const [x, y] = [between(r, -200, width - 200), between(r, top, height - 200)];
    return {
      left: x - 60,
      right: x + 560,
      top: y,
      bottom: y + 200,
      body: mistBand(x, y, between(r, 300, 460), mood.mist, `${name}${i}`, 0.5),
    };
  });
  const sun = { x: width * 0.62, y: 104, r: 70 };
  const glowing = lit ? circle(width / 2, height * 0.55, 700, glow([0, '#8FA7AC', 0.3], [1, '#8FA7AC', 0])) : '';
  const floor =
    rect(0, 0, width, height, mood.ground) +
    landscape(width, top + 170, mood, name, 0.5, sun) +
    ground(width, top - 70, height, mood, [], name) +
    glowing +
    drawTrails(trails, mood, name);
  const wet = plan.water ? [pieceOf(plan.water.area, plan.water.body)] : [];
  return {
    width,
    height,
    top,
    blocked: [...stand.blocked, ...(plan.water?.blocked ?? [])],
    pieces: [everywhere(floor), ...wet, ...stand.inOrder(), ...mist],
  };
}
