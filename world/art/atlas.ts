import type { AtlasFile, AtlasFrame } from '@/engine/loader/AtlasFile';
import type { Drawing } from './draw';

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
const framed = (x: number, y: number, { width, height, body }: Drawing) =>
  `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`;

interface Box {
  key: string;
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

/** `path` is the atlas's address without its ending. */
export function atlas(
  path: string,
  frames: Record<string, Drawing>,
  options: { scale?: number; origin?: [x: number, y: number] } = {},
): Atlas {
  const { scale = 1, origin } = options;
  const name = path.split('/').pop()!;
  const longest = Math.floor(LONGEST / scale);
  const places: Record<string, AtlasFrame> = {};
  const images: Atlas['images'] = [];
  let left = Object.entries(frames).map(([key, frame]): Box => {
    return { key, frame, width: Math.ceil(frame.width) + GAP, height: Math.ceil(frame.height) + GAP };
  });
  while (left.length) {
    const sheet = pack(left, longest);
    if (!sheet.placed.length) throw new Error(`${path}: ${left[0].key} is too large for an atlas`);
    for (const { key, frame, x, y } of sheet.placed) {
      places[key] = {
        x: x * scale,
        y: y * scale,
        width: Math.ceil(frame.width * scale),
        height: Math.ceil(frame.height * scale),
        ...(images.length ? { image: images.length } : undefined),
      };
    }
    const body = sheet.placed.map(({ x, y, frame }) => framed(x, y, frame)).join('');
    images.push({ width: sheet.width, height: sheet.height, body, scale });
    left = sheet.left;
  }
  return {
    file: {
      images: images.map((_, i) => (i ? `${name}.${i}.png` : `${name}.png`)),
      ...(scale === 1 ? undefined : { scale }),
      ...(origin && { origin: [origin[0] * scale, origin[1] * scale] }),
      frames: places,
    },
    images,
  };
}
