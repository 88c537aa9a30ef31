import { type Atlas, atlas } from '../../../art/atlas';
import { at } from '../../../art/draw';
import { figures } from './figures';

/** Room around a figure for what stands out from it. */
const RIM = { side: 56, above: 50, below: 28 };

/** What a figure can't do looks like standing. */
export function innClip(name: string, action: string, path: string): Atlas | null {
  if (!Object.hasOwn(figures, name)) return null;
  const { half, high, actions } = figures[name];
  const { draw, total = 1 } = actions[action] ?? actions.stand;
  const origin: [number, number] = [half + RIM.side, high + RIM.above];
  const frame = (i: number) => ({
    width: origin[0] * 2,
    height: origin[1] + RIM.below,
    body: at(...origin, draw(i / total)),
  });
  return atlas(path, Object.fromEntries(Array.from({ length: total }, (_, i) => [i, frame(i)])), {
    trim: true,
    origin,
  });
}
