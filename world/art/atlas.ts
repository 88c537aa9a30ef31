import type { AtlasFile, AtlasFrame } from '@/engine/loader/AtlasFile';
import type { Drawing } from './draw';
import { shownArea } from './trim';

/** Many pictures in few images, as the client loads them. */
export interface Atlas {
  file: AtlasFile;
  images: (Drawing & { scale: number })[];
}

/** No side is longer than this, in pixels. */
const LONGEST = 2048;
/** Between frames, so that none bleeds into its neighbour when it is scaled. In units of the stage. */
const GAP = 2;

/** Shows only what lies inside the frame. */
const framed = (x: number, y: number, { x: left = 0, y: top = 0, width, height, body }: Drawing) =>
  `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="${left} ${top} ${width} ${height}">${body}</svg>`;

interface Box {
  /** Equal frames share a place. */
  keys: string[];
  frame: Drawing;
  width: number;
  height: number;
}
interface Sheet {
  width: number;
  height: number;
  placed: (Box & { x: number; y: number })[];
  left: Box[];
}

/** Places the boxes in their order, each as high up as the ones before it allow. */
function lay(boxes: Box[], width: number, longest: number): Sheet {
  let steps = [{ x: 0, y: 0, width }];
  const topAt = (x: number, w: number) =>
    Math.max(...steps.filter((s) => s.x < x + w && s.x + s.width > x).map((s) => s.y));
  const sheet: Sheet = { width, height: 0, placed: [], left: [] };
  for (const box of boxes) {
    const starts = steps.map((s) => s.x).filter((x) => x + box.width <= width);
    const spots = starts.map((x) => ({ x, y: topAt(x, box.width) }));
    const { x, y } = spots.reduce((a, b) => (b.y < a.y ? b : a));
    const end = x + box.width;
    if (y + box.height > longest) {
      sheet.left.push(box);
      continue;
    }
    const rest = steps.flatMap((s) => [
      { ...s, width: Math.min(s.width, x - s.x) },
      { x: Math.max(s.x, end), y: s.y, width: s.x + s.width - Math.max(s.x, end) },
    ]);
    steps = [...rest.filter((s) => s.width > 0), { x, y: y + box.height, width: box.width }].sort((a, b) => a.x - b.x);
    sheet.placed.push({ ...box, x, y });
    sheet.height = Math.max(sheet.height, y + box.height);
  }
  return sheet;
}

/** The smallest sheet of a few tries that leaves the least for the next one. */
function pack(boxes: Box[], longest: number): Sheet {
  const area = boxes.reduce((sum, box) => sum + box.width * box.height, 0);
  const widest = Math.max(...boxes.map((b) => b.width));
  const orders = [
    (b: Box) => b.height,
    (b: Box) => b.width,
    (b: Box) => Math.max(b.width, b.height),
    (b: Box) => b.width * b.height,
  ];
  const tries = orders.flatMap((size) => {
    const sorted = [...boxes].sort((a, b) => size(b) - size(a));
    const widths = [1, 1.15, 1.4].map((k) => Math.min(longest, Math.max(widest, Math.ceil(Math.sqrt(area) * k))));
    return widths.map((width) => lay(sorted, width, longest));
  });
  const cost = (s: Sheet) => s.left.length * longest * longest + s.width * s.height;
  return tries.reduce((a, b) => (cost(b) < cost(a) ? b : a));
}

interface Options {
  scale?: number;
  /** Leave out the empty margins: for figures and clips, whose frames are larger than what they mostly show. */
  trim?: boolean;
  origin?: [x: number, y: number];
  /** The frames whose images come at once. All others lie in images that come when they are needed. */
  first?: string[];
}

function boxesOf(frames: Record<string, Drawing>, trim = false): Box[] {
  const boxes = new Map<string, Box>();
  for (const [key, whole] of Object.entries(frames)) {
    const same = boxes.get(whole.body);
    if (same) {
      same.keys.push(key);
      continue;
    }
    const frame = trim ? { ...whole, ...shownArea(whole) } : whole;
    const [width, height] = [Math.ceil(frame.width) + GAP, Math.ceil(frame.height) + GAP];
    boxes.set(whole.body, { keys: [key], frame, width, height });
  }
  return [...boxes.values()];
}

/** `path` is the atlas's address without its ending. */
export function atlas(path: string, frames: Record<string, Drawing>, options: Options = {}): Atlas {
  const { scale = 1, origin, trim, first } = options;
  const name = path.split('/').pop()!;
  const longest = Math.floor(LONGEST / scale);
  const pixels = (length: number) => Math.ceil(length * scale);
  const places: Record<string, AtlasFrame> = {};
  const images: Atlas['images'] = [];
  const boxes = boxesOf(frames, trim);
  const isFirst = ({ keys }: Box) => !first || keys.some((key) => first.includes(key));
  let left = boxes.filter(isFirst);
  let rest = boxes.filter((box) => !isFirst(box));
  let atOnce = Number.POSITIVE_INFINITY;
  while (left.length) {
    const sheet = pack(left, longest);
    if (!sheet.placed.length) throw new Error(`${path}: ${left[0].keys[0]} is too large for an atlas`);
    for (const { keys, frame, x, y } of sheet.placed) {
      const place: AtlasFrame = {
        x: x * scale,
        y: y * scale,
        width: pixels(frame.width),
        height: pixels(frame.height),
      };
      if (images.length) place.image = images.length;
      if (trim) {
        place.offsetX = frame.x! * scale;
        place.offsetY = frame.y! * scale;
        place.sourceWidth = pixels(frames[keys[0]].width);
        place.sourceHeight = pixels(frames[keys[0]].height);
      }
      for (const key of keys) places[key] = place;
    }
    const body = sheet.placed.map(({ x, y, frame }) => framed(x, y, frame)).join('');
    images.push({ width: sheet.width, height: sheet.height, body, scale });
    left = sheet.left;
    if (left.length || !rest.length) continue;
    [left, rest] = [rest, left];
    atOnce = images.length;
  }
  const names = images.map((_, i) => (i ? `${name}.${i}.png` : `${name}.png`));
  const later = images.flatMap(({ width, height }, i) =>
    i < atOnce ? [] : { image: names[i], width: width * scale, height: height * scale },
  );
  return {
    file: {
      images: names.slice(0, atOnce),
      ...(later.length && { later }),
      ...(scale === 1 ? undefined : { scale }),
      ...(origin && { origin: [origin[0] * scale, origin[1] * scale] }),
      frames: places,
    },
    images,
  };
}

/** The parts of screens that have these names, as far as there is a drawing for them. `first`: those that come at once. */
export function atlasOf(
  path: string,
  names: string[],
  draw: (name: string) => Drawing | null,
  first?: readonly string[],
): Atlas {
  const frames = names.flatMap((name) => {
    const drawing = draw(name);
    return drawing ? [[`${name}.png`, drawing]] : [];
  });
  return atlas(path, Object.fromEntries(frames), { scale: 2, first: first?.map((name) => `${name}.png`) });
}
