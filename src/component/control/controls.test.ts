/*
 * Drives three controls through the real stage with simulated pointer input and a hand-moved
 * clock, so holds, timers and tweens run without waiting. Each test builds its own view and
 * compares the events it raised with the state it ended in.
 */
import { afterEach, expect, it } from 'vitest';
import { addLayouts, clock, pointer, Sprite, Stage } from '@/engine';
import { DateUtil } from '@/utils/DateUtil';
import { CountDownView } from './CountDownView';
import { GestureSlidView } from './GestureSlidView';
import { NumSelectView } from './NumSelectView';
import numberLayout from './NumSelectView.layout';

afterEach(() => {
  // Iterates over a copy, because destroying a child changes the stage's own list.
  for (const child of [...Stage.root.children]) child.destroy();
});

it('chooses between 1 and what there is, faster while a button is held', () => {
  addLayouts({ NumSelectView: numberLayout });
  const view = Stage.root.addChild(new NumSelectView());
  const heard: number[] = [];
  view.on('NUM_CHANGE', null, (num) => heard.push(num));
  view.init(5);
  const at = (button: Sprite) => [button.x + 10, button.y + 10] as const;
  pointer.down(...at(view.plusBtn));
  pointer.up(...at(view.plusBtn));
  expect(heard).toEqual([2]);
  pointer.down(...at(view.plusBtn));
  // Steps start after 400 ms and follow every 100 ms, so 5 is reached well before the release. The
  // disabled button then ends the repeats, and the click on release adds nothing because steps
  // were already taken.
  clock.advance(2000);
  pointer.up(...at(view.plusBtn));
  expect([heard, view.plusBtn.disabled]).toEqual([[2, 3, 4, 5], true]);
  view.init(100);
  pointer.down(...at(view.plusBtn));
  // A busy phone shows a picture a second: each tells of one step more at most.
  for (let i = 0; i < 4; i++) clock.step(1000);
  pointer.up(...at(view.plusBtn));
  expect(view.num).toBeLessThanOrEqual(1 + 4);
  view.init(0);
  expect([view.num, view.minusBtn.disabled, view.plusBtn.disabled]).toEqual([0, true, true]);
});

it('tells once that the time is over', () => {
  const view = Stage.root.addChild(new CountDownView());
  let ends = 0;
  const now = Date.now();
  DateUtil.init(now, now, 0);
  view.setData(now + 50, '剩餘{0}', null, () => ends++);
  expect(ends).toBe(0);
  // Puts the game's time past the stop time. Several one-second ticks fit into the advance below,
  // yet the first one clears both timer and callback.
  DateUtil.init(now, now + 100, 0);
  clock.advance(5000);
  expect(ends).toBe(1);
});

it('goes on to the next entry with a swipe, around the end of a list that loops, and back from a short pull', () => {
  const view = new GestureSlidView();
  view.size(720, 400);
  Stage.root.addChild(view);
  const page = new Sprite();
  const heard: string[] = [];
  view.on('GESTURE_SLID', null, (entry) => heard.push(entry));
  view.setData(['a', 'b', 'c'], page, 2, true);
  const swipe = (to: number) => {
    pointer.down(400, 100);
    pointer.move((400 + to) / 2, 100);
    pointer.move(to, 100);
    pointer.up(to, 100);
    clock.advance(1000);
  };
  // A pull of 30 passes the tap slop of 12 but not the 100 needed to change entries, so the page
  // slides home.
  swipe(370);
  expect([heard, page.dataSource, page.x]).toEqual([[], 'c', 0]);
  // A pull of 200 to the left goes one step on: index 2 + 1 wraps to 0, which is 'a'.
  swipe(200);
  expect([heard, page.dataSource, page.x]).toEqual([['a'], 'a', 0]);
});
