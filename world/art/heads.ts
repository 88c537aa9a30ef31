/** What stands behind the heads of pages. Their left stays free for the title, and the lowest stage shows only the lower half. */
import { at, between, type Drawing, pts, random } from './draw';
import { type ObjectName, objects } from './object';
import { landscape, type Mood } from './scene';

export const head = (name: string, mood: Mood, ...parts: string[]): Drawing => ({
  width: 720,
  height: 680,
  body: landscape(720, 900, mood, name, 0.64, { x: 560, y: 456, r: 112 }) + parts.join(''),
});

/** Things that drift through the sky, the higher the smaller. */
export function drifting(seed: string, things: ObjectName[], places: string): string {
  const r = random(seed);
  const drift = ([x, y]: number[], i: number) =>
    at(x, y, objects[things[i % things.length]], 0.45 + y / 800, between(r, -28, 28));
  return pts(places).map(drift).join('');
}
