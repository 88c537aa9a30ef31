/*
 * Drives the moving parts of this folder by advancing the clock, then compares what their
 * callbacks or events reported, or where they ended. The waits are longer than the movements,
 * except for the spin that is ended by hand.
 */
import { expect, it } from 'vitest';
import { clock, Sprite } from '@/engine';
import { LotteryTween } from './LotteryTween';
import { NonLinearProgress } from './NonLinearProgress';
import { ProgressSequence } from './ProgressSequence';
import { Turn2D } from './Turn2D';

it('runs around the ring and stops on the drawn cell', () => {
  const passed: number[] = [];
  let ends = 0;
  LotteryTween.lottery(
    (cell: number) => passed.push(cell),
    () => ends++,
    3,
    1,
    16,
    4,
    10,
    48,
    0,
    8,
    7,
  );
  clock.advance(60_000);
  // From cell 3 the first step goes to 4. Four rounds of 16 and the 14 steps from 3 on to 1 make
  // 78 calls.
  expect([passed.length, passed[0], passed.at(-1), ends]).toEqual([4 * 16 + 14, 4, 1, 1]);
});

it('stops at once and tells nobody when it is ended', () => {
  let steps = 0;
  let ends = 0;
  // A million rounds can't run out in the time given, so only `end` stops this one.
  const spin = LotteryTween.lottery(
    () => steps++,
    () => ends++,
    0,
    10,
    10,
    1_000_000,
    48,
    48,
    48,
  );
  clock.advance(1000);
  spin.end();
  const before = steps;
  clock.advance(1000);
  expect([before > 10, steps, ends]).toEqual([true, before, 0]);
});

it('fills a bar level by level', () => {
  const bar = new ProgressSequence();
  const heard: unknown[] = [];
  bar.add(40, 100, 100, 7, 200).add(0, 150, 150, 8, 0).add(0, 20, 180, 9, 200);
  bar.start(null, (levelUp: boolean, complete: boolean) => {
    if (levelUp || complete) heard.push([bar.level, bar.value, levelUp, complete]);
  });
  clock.advance(1000);
  expect(heard).toEqual([
    [7, 100, true, false],
    [8, 150, true, false],
    [9, 20, false, true],
  ]);
});

it.each([
  [0, 0],
  [50, 50],
  [100, 100],
  [300, 150],
  [500, 200],
  [9999, 200],
])('ends a bar for %i at %i, between boxes that stand evenly', (value, x) => {
  // 300 lies halfway between the needs 100 and 500, so the bar ends halfway between 100 and 200.
  const bar = new NonLinearProgress(new Sprite(), null);
  bar.setData(value, [100, 200], [100, 500]);
  clock.advance(1000);
  expect(bar.x).toBe(x);
});

it('turns a card to its face and back', () => {
  const card = new Sprite();
  const turn = new Turn2D(card);
  const heard: number[] = [];
  turn.on('TURN_UPDATE', null, () => heard.push(turn.status));
  turn.turn();
  // Ignored, as the card is already turning; otherwise the list would hold more changes.
  turn.turn();
  clock.advance(1000);
  turn.turn();
  clock.advance(1000);
  expect([heard, card.scaleX]).toEqual([[1, 2, 3, 2, 1, 0], 1]);
});
