import { clipped, type Drawing, stroked } from './draw';
import { landscape, type Mood, mistBand } from './scene';
import { gold } from './tokens';
import { bitten } from './ui';

/** As wide as a popup's painting is. */
const [WIDTH, HEIGHT] = [648, 220];

/** A popup's painting in its frame. Its corners are bitten, as the popup's own are, so it can't be a jpg. */
export const framed = ({ width, height, body }: Drawing): Drawing => ({
  width,
  height,
  body:
    clipped(bitten(0, 0, width, height, 14), body) + stroked(bitten(1.5, 1.5, width - 3, height - 3, 13), gold[700], 3),
});

/** The painting at the head of a popup: a landscape with its disc, and before it the things that the popup is about. */
export function poster(name: string, mood: Mood, sun: { x: number; y: number; r: number }, things: string): Drawing {
  const view = landscape(WIDTH, HEIGHT * 1.2, mood, name, 0.66, sun) + mistBand(-50, HEIGHT - 60, 300, mood.mist, name);
  return framed({ width: WIDTH, height: HEIGHT, body: view + things });
}
