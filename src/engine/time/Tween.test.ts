/*
 * Checks tweens from outside: each test starts one on a plain object, lets the shared game clock
 * run by hand and looks at the values and at whether the callback came. The easings are checked by
 * themselves at both ends.
 */
import { expect, it } from 'vitest';
import { clock, Ease, Handler, Tween } from '..';

it('moves values to their end, calls back once, and starts only after its delay', () => {
  const box = { x: 0, alpha: 1 };
  let calls = 0;
  Tween.to(box, { x: 100, alpha: 0 }, 200, Ease.linear, () => calls++, 100);
  clock.advance(100);
  expect(box).toEqual({ x: 0, alpha: 1 });
  // 200 ms have passed, 100 of them delay: half of the way.
  clock.advance(100);
  expect(box).toEqual({ x: 50, alpha: 0.5 });
  clock.advance(1000);
  expect(box).toEqual({ x: 100, alpha: 0 });
  expect(calls).toBe(1);
});

it('shows the given values at once when it moves from them', () => {
  const box = { x: 10 };
  // The end is the value that the box had before the call, here 10.
  Tween.from(box, { x: 110 }, 100, Ease.linear);
  expect(box.x).toBe(110);
  clock.advance(100);
  expect(box.x).toBe(10);
});

it('takes a value over from an earlier move and leaves that one its others', () => {
  const box = { x: 0, y: 0 };
  let firstEnded = false;
  Tween.to(box, { x: 100, y: 100 }, 200, Ease.linear, () => (firstEnded = true));
  clock.advance(100);
  // Takes over `x` at 50 and brings it back to 0 within 40 ms. The first move goes on with `y` and
  // still calls back at its end.
  Tween.to(box, { x: 0 }, 40, Ease.linear);
  clock.advance(100);
  expect(box).toEqual({ x: 0, y: 100 });
  expect(firstEnded).toBe(true);
});

// Each row acts halfway, at x = 50, and gives the final `x` and the number of callbacks.
it.each<[string, (tween: Tween, box: any) => void, number, number]>([
  ['jumps to the end', (tween) => tween.complete(), 100, 1],
  ['stops where it is', (tween) => tween.clear(), 50, 0],
  ['ends silently with its target', (_, box) => (box.destroyed = true), 50, 0],
  ['ends when all of the target are cleared', (_, box) => Tween.clearAll(box), 50, 0],
  ['gives way to one that replaces it', (_, box) => Tween.to(box, { y: 1 }, 10, Ease.linear, null, 0, true), 50, 0],
])('%s', (_, act, x, calls) => {
  const box = { x: 0, y: 0, destroyed: false };
  let called = 0;
  const tween = Tween.to(box, { x: 100 }, 200, Ease.linear, () => called++);
  clock.advance(100);
  act(tween, box);
  // Far more than the 100 ms left, so a tween that still lived would reach 100 and call back.
  clock.advance(400);
  expect([box.x, called]).toEqual([x, calls]);
});

it('does not call back to a destroyed view', () => {
  const view = { destroyed: true };
  let called = false;
  // The target is alive and the move runs out; only the handler's caller is destroyed.
  Tween.to(
    { x: 0 },
    { x: 1 },
    20,
    Ease.linear,
    Handler.create(view, () => (called = true)),
  );
  clock.advance(40);
  expect(called).toBe(false);
});

it('has easings that start at 0 and end at 1', () => {
  // Goes through the whole object, so a new easing is checked without being named here. Closeness
  // allows for rounding, as in the cosine of `sineIn`.
  for (const [name, ease] of Object.entries(Ease)) {
    expect(ease(0), name).toBeCloseTo(0, 2);
    expect(ease(1), name).toBeCloseTo(1, 5);
  }
});
