/*
 * Checks the clock without a display: each test gets a fresh `Clock` and a living owner, lets time
 * pass by hand and compares the words that callbacks left in `heard`. `advance` cuts time into
 * frames of 20 ms, while `step` is a single frame of any length, which is how a pause is played.
 * Only the last test runs the display loop, with a faked frame request and stopwatch.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { setFaultSink } from '../event/fault';
import { Clock } from './Clock';
import { setSources } from './sources';

let clock: Clock;
let owner: { destroyed: boolean };
let heard: string[];
const say = (word: string) => heard.push(word);

beforeEach(() => {
  clock = new Clock();
  owner = { destroyed: false };
  heard = [];
});

it('ticks every 40 ms and catches up at most five ticks after a pause', () => {
  clock.frameLoop(owner, 1, null, say, ['tick']);
  clock.advance(400);
  expect(heard.length).toBe(10);
  // 1500 ticks are due in this one frame, but only five run and the rest are dropped. `tick` below
  // knows no such limit.
  clock.step(60_000);
  expect(heard.length).toBe(15);
  clock.tick(3000);
  expect(heard.length).toBe(3015);
});

it('runs short loops as often as time has passed, at most five times a frame', () => {
  clock.loop(owner, 10, null, say, ['spin']);
  clock.advance(20);
  expect(heard.length).toBe(2);
  // 10 ms were left, so 35 ms bring it to -25: three calls, and 5 ms remain.
  clock.step(35);
  expect(heard.length).toBe(5);
  clock.step(5000);
  expect(heard.length).toBe(10);
});

it('runs a slow loop once after a pause, and a whole period later again', () => {
  clock.loop(owner, 5000, null, say, ['ask']);
  clock.advance(20);
  // At 200 ms or more a loop makes up for nothing: one call, then the rest is set to a full 5000
  // ms.
  clock.step(900_000);
  clock.advance(4980);
  expect(heard.length).toBe(1);
  clock.advance(20);
  expect(heard.length).toBe(2);
});

it('replaces a running timer of the same caller and function unless told otherwise', () => {
  // Caller and function make the pair, the arguments don't count: `new` ends `old`, and only
  // `false` lets `beside` run along.
  clock.once(owner, 100, owner, say, ['old']);
  clock.once(owner, 100, owner, say, ['new']);
  clock.once(owner, 100, owner, say, ['beside'], false);
  clock.advance(200);
  expect(heard).toEqual(['new', 'beside']);
});

it('calls no timer of a destroyed owner nor one that was cleared during the run', () => {
  const second = () => say('second');
  clock.frameLoop(owner, 1, null, () => {
    say('first');
    clock.clear(owner, null, second);
  });
  clock.frameLoop(owner, 1, null, second);
  clock.callLater(owner, null, second);
  // Two ticks in one frame. The first callback runs before `second` in each and ends both its loop
  // and its put-off call.
  clock.step(80);
  expect(heard).toEqual(['first', 'first']);
  clock.callLater(owner, null, second);
  owner.destroyed = true;
  clock.advance(400);
  expect(heard.length).toBe(2);
});

it('keeps going when a callback fails', () => {
  const before = setFaultSink((_, place) => say(place));
  // Named, because the fault is reported under the function's name.
  clock.once(owner, 10, null, function broken() {
    throw new Error('broken');
  });
  clock.once(owner, 10, null, say, ['next']);
  clock.advance(20);
  setFaultSink(before);
  expect(heard).toEqual(['timer broken', 'next']);
});

it('does what was put off once, before the next picture, what comes up meanwhile included', () => {
  const layout = (word: string) => {
    say(word);
    clock.callLater(owner, null, say, ['cells']);
  };
  clock.callLater(owner, null, layout, ['old size']);
  // The same function is still waiting, so this only swaps its arguments. `cells` comes up during
  // the first round and runs in the second.
  clock.callLater(owner, null, layout, ['new size']);
  clock.advance(0);
  expect(heard).toEqual(['new size', 'cells']);
});

it('leaves out what another has taken back, and does not hang on what comes up without end', () => {
  const second = () => say('second');
  clock.callLater(owner, owner, () => clock.clear(owner, owner, second));
  clock.callLater(owner, owner, second);
  const again = () => {
    say('again');
    clock.callLater(owner, null, again);
  };
  clock.callLater(owner, null, again);
  clock.advance(0);
  // Each round runs one `again`, which puts off the next; after ten rounds the eleventh waits for
  // the next frame.
  expect(heard).toEqual(Array(10).fill('again'));
  clock.advance(0);
  expect(heard.length).toBe(20);
});

it('counts from the first picture on when building took long', () => {
  clock.once(owner, 100, null, say, ['shown']);
  // A new timer is charged at most 20 ms for its first frame, so 80 of the 100 are left.
  clock.step(300);
  expect(heard).toEqual([]);
  clock.advance(80);
  expect(heard).toEqual(['shown']);
});

it('leaves the picture to the next frame where the work before it takes long, but never to a later one', () => {
  let worked = 0;
  let show = (_now: number) => {};
  vi.stubGlobal('requestAnimationFrame', (next: typeof show) => {
    show = next;
    return 1;
  });
  // Time passes on the stopwatch only where a callback adds to `worked`.
  setSources({ stopwatch: () => worked });
  clock.draw = () => say('picture');
  clock.start();
  const spent: number[] = [];
  const picturesAfter = (...steps: number[]) =>
    steps.map((ms, i) => {
      heard = [];
      clock.callLater(null, null, () => {
        worked += ms;
        spent.push(worked - clock.workSince);
      });
      show(i * 20);
      return heard.length;
    });
  // More than 20 ms of work puts the picture off by one frame. The frame after draws even if it
  // took 50 ms itself, so two in a row never go without.
  expect(picturesAfter(10, 50, 10, 50, 50, 50)).toEqual([1, 0, 1, 0, 1, 0]);
  // Where a picture is due, there is no time left for what can wait.
  expect(spent).toEqual([10, 50, Infinity, 50, Infinity, 50]);
  vi.unstubAllGlobals();
});
