/*
 * Runs 3000 random takings and returns against one page, with taken mirroring the places still
 * held, then returns the rest and expects the page whole.
 */
import { expect, it } from 'vitest';
import { type Place, Shelves } from './shelves';

it('never gives a place twice, and is empty again when all came back', () => {
  const shelves = new Shelves(256);
  const taken: Place[] = [];
  let seed = 7;
  // The fixed start value repeats the same sequence in every run.
  const random = (below: number) => (seed = (seed * 16807) % 2147483647) % below;
  let refused = 0;
  for (let i = 0; i < 3000; i++) {
    if (random(5) < 2 && taken.length) {
      shelves.giveBack(taken.splice(random(taken.length), 1)[0]);
      continue;
    }
    const place = shelves.take(4 + random(60), 8 + random(30));
    if (!place) {
      refused++;
      continue;
    }
    const overlaps = taken.some(
      (t) =>
        t.x < place.x + place.width &&
        place.x < t.x + t.width &&
        t.y < place.y + place.height &&
        place.y < t.y + t.height,
    );
    expect(overlaps || place.x + place.width > 256 || place.y + place.height > 256).toBe(false);
    taken.push(place);
  }
  // Without a refusal the page would never have been too full for a request.
  expect(refused).toBeGreaterThan(0);
  for (const place of taken) shelves.giveBack(place);
  expect(shelves.isEmpty).toBe(true);
  // Fits only if the unused shelves were joined into one.
  expect(shelves.take(256, 256)).not.toBeNull();
});
