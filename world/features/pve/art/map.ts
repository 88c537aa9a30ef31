/** Scenes to walk in. One large picture is painted a map, and cut where the client asks for it. */
import type { MapFile } from '@/conf/MapFile';
import {
  at,
  between,
  circle,
  type Drawing,
  glow,
  line,
  oval,
  type Point,
  pick,
  pts,
  type Random,
  random,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { objects } from '../../../art/object';
import { ground, landscape, type Mood, mistBand, moods, pathAt, water } from '../../../art/scene';
import { everywhere, groundBelow, type Piece, type Scene, Stand, sizeOf, type Thing } from '../../../art/stand';
import { gold, ink, lacquer } from '../../../art/tokens';
import { freeAreas } from '../../../art/walkable';
import { country } from './country';
import { storyScene } from './places';

const CELL = 512;
const WORLD_SCALE = 0.8;
/** Fine enough for the navigator, which shows the whole scene. */
export const THUMB_SCALE = 0.25;

/** What stands beside the paths, the frequent ones several times. */
const things: Thing[] = [
  'house1',
  'house2',
  'house3',
  'pine',
  'pine',
  'pine',
  'plum',
  'bamboo',
  'stone',
  'fence',
  'lamp',
];
const signs = ['茶寮', '客棧', '藥鋪', '鏢局', '錢莊', '當鋪', '書院', '米行'];

/** Open country. Its name may tell its size: `plain_4000x3000`. */
function outdoors(name: string, mood: Mood): Scene {
  const r = random(`map${name}`);
  const [, width = 2048, height = 2560] = /(\d+)x(\d+)/.exec(name)?.map(Number) ?? [];
  const top = 620;
  const lit = mood === moods.night || mood === moods.dusk;
  const path: Point[] = Array.from({ length: 8 }, (_, i) => {
    return [between(r, 0.3, 0.7) * width, height + 60 - (i / 7) * (height - top + 130)];
  });

  const stand = new Stand(mood, r, lit);
  const shoreLeft = r() < 0.5;
  const lake = { x: shoreLeft ? 0 : width * 0.62, y: height - 360, width: width * 0.38, height: 360 };
  for (let y = top + 130; y < height - 40; y += 150) {
    for (let x = between(r, 60, 200); x < width - 40; x += between(r, 210, 380)) {
      const off = Math.abs(x - pathAt(path, y));
      const wet = y > lake.y - 70 && (shoreLeft ? x < lake.width + 120 : x > lake.x - 120);
      const kind = pick(r, things);
      const [foot, size] = [y + between(r, -30, 30), sizeOf(kind, r)];
      if (off > 230 && !wet && stand.isFree(kind, x, foot, size)) stand.put(kind, x, foot, size, pick(r, signs));
    }
  }
  const [near, far] = shoreLeft ? [-20, lake.width] : [width + 20, lake.x];
  const bank = pts(
    `${near} ${lake.y}, ${(near + far) / 2} ${lake.y + 40}, ${far} ${lake.y + 200}, ${far + (far - near) * 0.06} ${height + 40}`,
  );
  const mist = Array.from({ length: 7 }, (_, i): Piece => {
    const [x, y] = [between(r, -200, width - 200), between(r, top, height - 200)];
    const body = mistBand(x, y, between(r, 300, 460), mood.mist, `${name}${i}`, 0.7);
    return { left: x - 60, right: x + 560, top: y, bottom: y + 200, body };
  });
  const sun = { x: between(r, 0.3, 0.7) * width, y: 260, r: 130 };
  return {
    width,
    height,
    ground: groundBelow(top, width, height, [...stand.blocked, { ...lake, x: lake.x - 30, width: lake.width + 60 }]),
    pieces: [
      everywhere(landscape(width, 900, mood, name, 0.5, sun) + ground(width, top - 110, height, mood, path, name)),
      {
        ...everywhere(water(shoreLeft ? bank : [...bank].reverse(), height, mood, name)),
        ...{ top: lake.y, left: lake.x - 40, right: lake.x + lake.width + 40 },
      },
      ...stand.inOrder(),
      ...mist,
    ],
  };
}

const edge = (width: number) => `stroke="${ink[900]}" stroke-width="${width}" stroke-linejoin="round"`;

const table = (x: number, y: number, r: Random) => {
  const served = pick(r, ['tea', 'jar', 'bowl', 'fish'] as const);
  const stool = (dx: number) =>
    rect(x + dx - 20, y - 22, 40, 12, '#8A5430', 3, edge(2)) + rect(x + dx - 15, y - 10, 30, 18, '#6B3A2A', 0, edge(2));
  return (
    oval(x, y + 6, 118, 18, ink[900], 'opacity=".16"') +
    stool(-92) +
    stool(92) +
    shape(
      `M${x - 50} ${y - 40}H${x + 50}V${y + 8}H${x + 38}V${y - 26}H${x - 38}V${y + 8}H${x - 50}Z`,
      '#6B3A2A',
      edge(2),
    ) +
    shape(`M${x - 70} ${y - 54}H${x + 70}L${x + 78} ${y - 38}H${x - 78}Z`, '#A0683C', edge(2)) +
    at(x, y - 66, objects[served], 0.62)
  );
};

/** The inn from inside: a wall with shelves, a floor of boards, tables for guests. */
function indoors(name: string): Scene {
  const r = random(`inn${name}`);
  const [width, height] = [1536, 2048];
  const top = 560;
  const boards = Array.from({ length: 26 }, (_, i) => top + ((i + 1) / 26) ** 1.25 * (height - top));
  const joints = boards.flatMap((y, i) =>
    Array.from({ length: 5 }, () => `M${between(r, 0, width).toFixed(0)} ${y}V${boards[i + 1] ?? height}`),
  );
  const bays = Array.from({ length: 6 }, (_, i) => {
    const x = i * 256;
    const shelf =
      i % 2
        ? [150, 250]
            .map(
              (y) =>
                rect(x + 40, y + 44, 176, 8, '#6B3A2A', 0, edge(2)) +
                [76, 128, 180]
                  .map((dx) =>
                    at(x + dx, y + 16, objects[pick(r, ['jar', 'vial', 'gourd', 'tea', 'book'] as const)], 0.82),
                  )
                  .join(''),
            )
            .join('')
        : rect(x + 40, 110, 176, 220, '#FFD98A', 0, `stroke="#7A3226" stroke-width="7"`) +
          stroked(
            `M${x + 84} 110V330M${x + 128} 110V330M${x + 172} 110V330M${x + 40} 184H${x + 216}M${x + 40} 257H${x + 216}`,
            '#7A3226',
            4,
          );
    return shelf + rect(x - 13, 0, 26, top, '#7A3226', 0, edge(2.4)) + at(x + 128, 66, objects.lantern, 1.1);
  });
  const stand = new Stand(moods.day, r, false);
  for (let y = top + 260; y < height - 120; y += 270) {
    for (let x = 250 + ((y / 270) % 2) * 130; x < width - 160; x += 420) {
      stand.add(x, y, table(x, y, r), [{ x: x - 120, y: y - 62, width: 240, height: 76 }]);
    }
  }
  const counter = rect(width / 2 - 250, top - 60, 500, 96, wash([0, lacquer[500]], [1, lacquer[900]]), 4, edge(3));
  return {
    width,
    height,
    ground: groundBelow(top + 70, width, height, stand.blocked),
    pieces: [
      everywhere(
        rect(0, 0, width, top, wash([0, '#B98F62'], [1, '#E6D0A4'])) +
          bays.join('') +
          rect(0, top - 20, width, 20, '#5A2A20') +
          rect(0, top, width, height - top, wash([0, '#A87848'], [1, '#C99C66'])) +
          stroked(boards.map((y) => `M0 ${y.toFixed(0)}H${width}`).join(''), '#7A5230', 2.4, 'opacity=".7"') +
          stroked(joints.join(''), '#7A5230', 1.8, 'opacity=".5"') +
          oval(width / 2, height * 0.66, 620, 420, glow([0, '#FFE9B0', 0.5], [1, '#FFE9B0', 0])) +
          counter +
          rect(width / 2 - 262, top - 72, 524, 20, '#A0683C', 3, edge(3)) +
          text(width / 2, top - 8, '有間客棧', { size: 40, align: 'middle', color: gold[100], gap: 10 }),
      ),
      ...stand.inOrder(),
    ],
  };
}

/** A room of the maze: stone slabs that break off into the dark. */
function cave(name: string): Scene {
  const r = random(`cave${name}`);
  const [width, height] = [1024, 1024];
  const rim: Point[] = Array.from({ length: 22 }, (_, i) => {
    const a = (i / 22) * Math.PI * 2;
    const reach = between(r, 455, 495);
    // Nearly square, so that rooms stand close to each other.
    const [x, y] = [Math.cos(a), Math.sin(a)].map((v) => Math.sign(v) * Math.abs(v) ** 0.45 * reach);
    return [width / 2 + x, height / 2 + y];
  });
  const outline = `${line([...rim, rim[0]])}Z`;
  const slabs = Array.from({ length: 60 }, () => {
    const [x, y] = [between(r, 110, width - 200), between(r, 110, height - 190)];
    return `M${x} ${y}l${between(r, 30, 80)} ${between(r, -14, 14)}l${between(r, -10, 20)} ${between(r, 20, 50)}`;
  });
  const mood = moods.night;
  const stand = new Stand(mood, r, true);
  for (let i = 0; i < 9; i++) {
    const a = (i / 9) * Math.PI * 2 + 0.3;
    const [x, y] = [width / 2 + Math.cos(a) * 410, height / 2 + Math.sin(a) * 400];
    stand.put(i % 3 === 1 ? 'lamp' : 'stone', x, y, i % 3 === 1 ? 1 : between(r, 0.9, 1.4));
  }
  return {
    width,
    height,
    ground: groundBelow(110, width, height, [
      ...stand.blocked,
      { x: 0, y: 0, width: 100, height },
      { x: width - 100, y: 0, width: 100, height },
      { x: 0, y: height - 100, width, height: 100 },
    ]),
    pieces: [
      everywhere(
        at(0, 16, shape(outline, ink[900], 'opacity=".6"')) +
          shape(outline, wash([0, '#4A5660'], [1, '#39434E']), `stroke="${ink[900]}" stroke-width="10"`) +
          stroked(slabs.join(''), ink[900], 2.6, 'opacity=".4"') +
          circle(width / 2, height / 2, 420, glow([0, '#7E8E92', 0.6], [1, '#7E8E92', 0])),
      ),
      ...stand.inOrder(),
      everywhere(mistBand(120, 700, 380, mood.mist, name, 0.4)),
    ],
  };
}

function compose(name: string): Scene {
  const story = storyScene(name);
  if (story) return story;
  if (/world/.test(name)) return country();
  if (/inn|hall|house/.test(name)) return indoors(name);
  if (/maze|cave|tower|gu/.test(name)) return cave(name);
  const time = (['night', 'dusk', 'dawn', 'day'] as const).find((word) => name.includes(word));
  return outdoors(name, moods[time ?? pick(random(`time${name}`), ['day', 'day', 'dawn', 'dusk', 'night'] as const)]);
}

/** Cells of one map are asked for one after the other. */
let last: { name: string; scene: Scene } | undefined;
const sceneOf = (name: string) => {
  if (last?.name !== name) last = { name, scene: compose(name) };
  return last.scene;
};

export function mapCell(name: string, index: number): Drawing | null {
  const scene = sceneOf(name);
  const columns = Math.ceil(scene.width / CELL);
  const [x, y] = [(index % columns) * CELL, Math.floor(index / columns) * CELL];
  if (y >= scene.height) return null;
  const width = Math.min(CELL, scene.width - x);
  const height = Math.min(CELL, scene.height - y);
  const seen = scene.pieces.filter((p) => p.left < x + width && p.right > x && p.top < y + height && p.bottom > y);
  return { x, y, width, height, body: seen.map((p) => p.body).join('') };
}

/** The whole map, small. */
export function mapThumb(name: string, scale: number): Drawing & { scale: number } {
  const { width, height, pieces } = sceneOf(name);
  return { width, height, scale, body: pieces.map((p) => p.body).join('') };
}

export function mapFile(name: string): MapFile {
  const scene = sceneOf(name);
  const { width, height } = scene;
  // The world map is shown smaller than it is painted, and its ways are those of what is shown.
  const scale = name === 'pveworld' ? WORLD_SCALE : 1;
  return {
    width,
    height,
    cellWidth: CELL,
    cellHeight: CELL,
    cells: Math.ceil(width / CELL) * Math.ceil(height / CELL),
    thumbScale: THUMB_SCALE,
    polygons: freeAreas(scene.ground).map((corners) => corners.map((n) => n * scale)),
  };
}
