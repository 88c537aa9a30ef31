import { expect, it, vi } from 'vitest';

const PICTURE = '/assets/ui/kit/redDot.png';

it('brings nothing to the next file that this one still waits for', async () => {
  const [answer, other] = await Promise.all([fetch(PICTURE), fetch(PICTURE)]);
  const blob = await other.blob();
  const arrived = vi.fn();
  for (const coming of [fetch(PICTURE), answer.blob(), createImageBitmap(blob)]) coming.then(arrived, arrived);
  (globalThis as typeof globalThis & { left: AbortController }).left.abort();
  await new Promise((done) => setTimeout(done, 300));
  expect(arrived).not.toHaveBeenCalled();
});
