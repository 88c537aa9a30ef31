import type { AtlasFile, AtlasFrame } from '../../src/engine/loader/AtlasFile';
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

/** Places boxes on a sheet: each as high up as the ones before it allow. */
function skyline(width: number) {
  let steps = [{ x: 0, y: 0, width }];
  const topAt = (x: number, w: number) =>
    Math.max(...steps.filter((s) => s.x < x + w && s.x + s.width > x).map((s) => s.y));
  return {
    place(w: number, h: number): [x: number, y: number] {
      const starts = steps.map((s) => s.x).filter((x) => x + w <= width);
      const spots = starts.map((x): [number, number] => [x, topAt(x, w)]);
      const [x, y] = spots.reduce((a, b) => (b[1] < a[1] ? b : a));
      const rest = steps.flatMap((s) => [
        { ...s, width: Math.min(s.width, x - s.x) },
        { x: Math.max(s.x, x + w), y: s.y, width: s.x + s.width - Math.max(s.x, x + w) },
      ]);
      steps = [...rest.filter((s) => s.width > 0), { x, y: y + h, width: w }].sort((a, b) => a.x - b.x);
      return [x, y];
    },
  };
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
  const boxes = Object.entries(frames).map(([key, frame]) => {
    return { key, frame, width: Math.ceil(frame.width) + GAP, height: Math.ceil(frame.height) + GAP };
  });
  boxes.sort((a, b) => b.height - a.height);
  const area = boxes.reduce((sum, box) => sum + box.width * box.height, 0);
  const width = Math.min(longest, Math.max(...boxes.map((b) => b.width), Math.ceil(Math.sqrt(area * 1.1))));

  const places: Record<string, AtlasFrame> = {};
  const images: Atlas['images'] = [];
  let left = boxes;
  while (left.length) {
    const sheet = skyline(width);
    const later: typeof boxes = [];
    let height = 0;
    let body = '';
    for (const box of left) {
      const [x, y] = sheet.place(box.width, box.height);
      if (y + box.height > longest) {
        later.push(box);
        continue;
      }
      height = Math.max(height, y + box.height);
      body += framed(x, y, box.frame);
      places[box.key] = {
        x: x * scale,
        y: y * scale,
        width: Math.ceil(box.frame.width * scale),
        height: Math.ceil(box.frame.height * scale),
        ...(images.length ? { image: images.length } : undefined),
      };
    }
    if (!body) throw new Error(`A frame of ${path} is too large for an atlas`);
    images.push({ width, height, body, scale });
    left = later;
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
