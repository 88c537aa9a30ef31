/** The wind that brings a memory: mist and golden leaves blow down from the upper right corner. A third of the stage's size. */
import { at, between, random, shape } from '../../../art/draw';
import { once } from '../../../art/effect';
import { mistBand } from '../../../art/scene';
import { gold, paper } from '../../../art/tokens';

const [WIDTH, HEIGHT] = [240, 400];

const LEAF = 'M0 7L-1 2Q-9 0 -8 -5Q-4 -9 0 -6Q4 -9 8 -5Q9 0 1 2Z';

/** t runs from 0 to 1; nothing is seen at either end. */
function memoryWind(t: number): string {
  const r = random('memory');
  const strength = Math.sin(t * Math.PI);
  const mist = [40, 165, 300].map((y, i) => {
    const x = -40 - i * 30 - t * (150 + i * 30);
    return mistBand(x, y, 190, paper[50], i, strength * 0.6);
  });
  const leaves = Array.from({ length: 26 }, (_, i) => {
    const [x, y, speed] = [between(r, -170, 120), between(r, -40, 240), between(r, 0.7, 1.2)];
    const sway = Math.sin(t * 7 + i) * 7;
    const look = `stroke="${gold[500]}" stroke-width=".6" opacity="${Math.min(1, strength * 2).toFixed(2)}"`;
    const leaf = shape(LEAF, i % 3 ? gold[100] : paper[50], look);
    return at(x - t * 190 * speed, y + t * 150 * speed + sway, leaf, between(r, 0.6, 1.1).toFixed(2), i * 47 + t * 260);
  });
  return mist.join('') + leaves.join('');
}

export const memoryEffects = {
  pve_memory_transition: once(memoryWind, 20, 2, { width: WIDTH, height: HEIGHT, origin: [WIDTH, 0] }),
};
