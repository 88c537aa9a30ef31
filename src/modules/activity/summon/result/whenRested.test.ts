import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { clock, LastTap, pointer, SEEN_AFTER, Sprite } from '@/engine';
import { whenRested } from './whenRested';

beforeEach(() => {
  LastTap.seenAfter = SEEN_AFTER;
});
afterEach(() => {
  LastTap.seenAfter = 0;
  pointer.cancel();
});

function tap(): void {
  pointer.down(10, 10);
  pointer.up(10, 10);
}

it.each([
  ['makes the offer between two calm taps, also on a phone of five frames a second', 800, 200, 1],
  ['makes none to a finger that taps on quickly', 400, 20, 0],
  ['makes none while the game hangs, and hears of no taps', 400, 400, 0],
])('%s', (_, between, frame, offers) => {
  const offer = vi.fn();
  tap();
  whenRested(new Sprite(), offer);
  for (let i = 0; i < 5; i++) {
    for (let ms = 0; ms < between; ms += frame) clock.step(frame);
    tap();
  }
  expect(offer).toHaveBeenCalledTimes(offers);
});
