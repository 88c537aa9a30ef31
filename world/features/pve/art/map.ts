/** Scenes to walk in. One large picture is painted a map, and cut where the client asks for it. */
import type { MapFile } from '@/conf/MapFile';
import {
  at,
  between,
  circle,
  type Drawing,
  glow,
  line,
  type Point,
  pick,
  pts,
  random,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { ground, landscape, type Mood, mistBand, moods, pathAt, water } from '../../../art/scene';
import { everywhere, groundBelow, type Piece, type Scene, Stand, sizeOf, type Thing } from '../../../art/stand';
import { ink } from '../../../art/tokens';
import { freeAreas } from '../../../art/walkable';
import { mazeRoom } from '../../maze/art/rooms';
import { country } from './country';
import { storyScene } from './places';

/**
 * `mapCell` cuts by this size and `mapFile` reports it with the number of cells, so both have to
 * use the same value.
 */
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
  // The dice are seeded with the name, so a map comes out the same each time it is composed. One
  // more or one less call of `r` changes everything drawn after it.
  const r = random(`map${name}`);
  // `plain_4000x3000` gives 4000 and 3000, the whole match in front being skipped. A name without
  // a size falls back to 2048 by 2560.
  const [, width = 2048, height = 2560] = /(\d+)x(\d+)/.exec(name)?.map(Number) ?? [];
  const top = 620;
  const lit = mood === moods.night || mood === moods.dusk;
  // Eight points from 60 below the picture up to 70 above `top`, so the path has no visible end.
  // Sideways they keep to the middle, from 0.3 to 0.7 of the width.
  const path: Point[] = Array.from({ length: 8 }, (_, i) => {
    return [between(r, 0.3, 0.7) * width, height + 60 - (i / 7) * (height - top + 130)];
  });

  const stand = new Stand(mood, r, lit);
  const shoreLeft = r() < 0.5;
  // A lower corner, 360 high and 0.38 of the width. Things, water and the ground to walk on all
  // take their limits from it.
  const lake = { x: shoreLeft ? 0 : width * 0.62, y: height - 360, width: width * 0.38, height: 360 };
  for (let y = top + 130; y < height - 40; y += 150) {
    for (let x = between(r, 60, 200); x < width - 40; x += between(r, 210, 380)) {
      const off = Math.abs(x - pathAt(path, y));
      // Wider than the lake by 70 above and 120 to the side, so that nothing stands right at the
      // shore.
      const wet = y > lake.y - 70 && (shoreLeft ? x < lake.width + 120 : x > lake.x - 120);
      const kind = pick(r, things);
      const [foot, size] = [y + between(r, -30, 30), sizeOf(kind, r)];
      // Keeps 230 clear on both sides of the path. Kind, foot and size are rolled before this
      // test, so a rejected place uses up dice too; a sign is rolled only for what is put.
      if (off > 230 && !wet && stand.isFree(kind, x, foot, size)) stand.put(kind, x, foot, size, pick(r, signs));
    }
  }
  const [near, far] = shoreLeft ? [-20, lake.width] : [width + 20, lake.x];
  // For a lake on the left of a 2048 by 2560 map the shore runs about -20 2200, 379 2240, 778
  // 2400, 826 2600. On the right, `far - near` is negative, so the same sum leans the other way;
  // that bank is reversed below to run from left to right as well.
  const bank = pts(
    `${near} ${lake.y}, ${(near + far) / 2} ${lake.y + 40}, ${far} ${lake.y + 200}, ${far + (far - near) * 0.06} ${height + 40}`,
  );
  const mist = Array.from({ length: 7 }, (_, i): Piece => {
    const [x, y] = [between(r, -200, width - 200), between(r, top, height - 200)];
    const body = mistBand(x, y, between(r, 300, 460), mood.mist, `${name}${i}`, 0.7);
    // These bounds decide which cells draw the band. They have to enclose it, or it would break
    // off at the edge of a cell.
    return { left: x - 60, right: x + 560, top: y, bottom: y + 200, body };
  });
  const sun = { x: between(r, 0.3, 0.7) * width, y: 260, r: 130 };
  // The pieces are in painting order: land, water, things, then mist over all. The lake is blocked
  // 30 wider on each side, and its piece gets narrower bounds so that cells far from it can skip
  // it.
  return {
    width,
    height,
    ground: groundBelow(top, width, height, [...stand.blocked, { ...lake, x: lake.x - 30, width: lake.width + 60 }]),
    pieces: [
      everywhere(landscape(width, 900, mood, name, 0.5, sun) + ground(width, top - 110, height, mood, path, name)),
      {
        ...everywhere(water(shoreLeft ? bank : [...bank].reverse(), height, mood, name)),
        top: lake.y,
        left: lake.x - 40,
        right: lake.x + lake.width + 40,
      },
      ...stand.inOrder(),
      ...mist,
    ],
  };
}

/** A room of the maze: stone slabs that break off into the dark. */
function cave(name: string): Scene {
  const r = random(`cave${name}`);
  const [width, height] = [1024, 1024];
  const rim: Point[] = Array.from({ length: 22 }, (_, i) => {
    const a = (i / 22) * Math.PI * 2;
    // At most 495 from a centre at 512, which leaves room for the outline inside the picture. At
    // 45 degrees the power of 0.45 turns 0.71 into about 0.86, and that pushes the corners out.
    const reach = between(r, 455, 495);
    // Nearly square, so that rooms stand close to each other.
    const [x, y] = [Math.cos(a), Math.sin(a)].map((v) => Math.sign(v) * Math.abs(v) ** 0.45 * reach);
    return [width / 2 + x, height / 2 + y];
  });
  const outline = `${line([...rim, rim[0]])}Z`;
  // Each slab is only two strokes, an upper and a right edge left open, and all sixty are joined
  // into a single path.
  const slabs = Array.from({ length: 60 }, () => {
    const [x, y] = [between(r, 110, width - 200), between(r, 110, height - 190)];
    return `M${x} ${y}l${between(r, 30, 80)} ${between(r, -14, 14)}l${between(r, -10, 20)} ${between(r, 20, 50)}`;
  });
  const mood = moods.night;
  const stand = new Stand(mood, r, true);
  // Nine things in a ring near the rim: numbers 1, 4 and 7 are lamps, the other six stones. Their
  // places are fixed, so `isFree` is not asked.
  for (let i = 0; i < 9; i++) {
    const a = (i / 9) * Math.PI * 2 + 0.3;
    const [x, y] = [width / 2 + Math.cos(a) * 410, height / 2 + Math.sin(a) * 400];
    stand.put(i % 3 === 1 ? 'lamp' : 'stone', x, y, i % 3 === 1 ? 1 : between(r, 0.9, 1.4));
  }
  // Strips of 100 at the left, right and bottom are blocked and the ground starts at 110, which
  // keeps people away from the broken rim.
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

/**
 * The first match wins, so a scene with a painting of its own comes before any pattern in the
 * name. A cave with `dusk` in its name is still a cave, as the time of day counts only for open
 * country.
 */
function compose(name: string): Scene {
  const painted = storyScene(name) ?? mazeRoom(name);
  if (painted) return painted;
  if (/world/.test(name)) return country();
  if (/maze|cave|tower|gu/.test(name)) return cave(name);
  const time = (['night', 'dusk', 'dawn', 'day'] as const).find((word) => name.includes(word));
  // Without a time in the name it is picked by the name, and so stays the same; `day` is listed
  // twice to come up more often.
  return outdoors(name, moods[time ?? pick(random(`time${name}`), ['day', 'day', 'dawn', 'dusk', 'night'] as const)]);
}

/** Cells of one map are asked for one after the other. */
let last: { name: string; scene: Scene } | undefined;
/**
 * Keeps just one scene, so asking for two maps in turn composes them anew each time. Callers share
 * the kept scene and must not change it.
 */
const sceneOf = (name: string) => {
  if (last?.name !== name) last = { name, scene: compose(name) };
  return last.scene;
};

/**
 * Cells are numbered row by row. With 2048 by 2560 there are 4 columns and 5 rows: number 5 begins
 * at 512, 512, and number 20 would begin at 2560, below the picture, which gives null.
 */
export function mapCell(name: string, index: number): Drawing | null {
  const scene = sceneOf(name);
  const columns = Math.ceil(scene.width / CELL);
  const [x, y] = [(index % columns) * CELL, Math.floor(index / columns) * CELL];
  if (y >= scene.height) return null;
  // The last column and row may be smaller: a width of 4000 leaves 416 for the eighth column.
  const width = Math.min(CELL, scene.width - x);
  const height = Math.min(CELL, scene.height - y);
  // Filtering keeps the painting order. A piece that only touches the cell's edge is left out.
  const seen = scene.pieces.filter((p) => p.left < x + width && p.right > x && p.top < y + height && p.bottom > y);
  return { x, y, width, height, body: seen.map((p) => p.body).join('') };
}

/** What is seen around a place of the map, `zoom` times as large. */
export function mapView(name: string, [x, y]: Point, width: number, height: number, zoom: number): Drawing {
  // `zoom` shrinks the part that is seen: 400 wide at zoom 2 around x 1000 shows 900 to 1100, the
  // right edge being `2 * x - left`. It is not held inside the map.
  const [left, top] = [x - width / zoom / 2, y - height / zoom / 2];
  const seen = sceneOf(name).pieces.filter(
    (p) => p.left < 2 * x - left && p.right > left && p.top < 2 * y - top && p.bottom > top,
  );
  return { width, height, body: at(-left * zoom, -top * zoom, seen.map((p) => p.body).join(''), zoom) };
}

/** The whole map, small. */
export function mapThumb(name: string, scale: number): Drawing & { scale: number } {
  // Size and drawing stay those of the full map; `scale` is only handed on with them.
  const { width, height, pieces } = sceneOf(name);
  return { width, height, scale, body: pieces.map((p) => p.body).join('') };
}

/**
 * The number of cells is worked out as `mapCell` counts them: 4000 by 3000 gives 8 times 6, and
 * number 48 is the first to return null. Areas are flat lists of x and y in turn, so one factor
 * scales both.
 */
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
    polygons: [...freeAreas(scene.ground), ...(scene.squares ?? []).map((square) => square.flat())].map((corners) =>
      corners.map((n) => n * scale),
    ),
    wayPoints: scene.wayPoints?.flat(),
  };
}
