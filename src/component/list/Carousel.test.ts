/*
 * Drives a `Carousel` through the engine's pointer and clock, and checks the events it raises and
 * where its cards stand. Entries equal their indexes, so `CHANGE 7` and `7@400` both mean card 7.
 * Time moves only in `pass`, so further steps asked for within one drag wait behind the first.
 */
import { afterEach, expect, it } from 'vitest';
import { clock, pointer, Sprite, Stage } from '@/engine';
import { Carousel, type CarouselOptions, slotsInRow } from './Carousel';

class Card extends Sprite {
  constructor() {
    super();
    this.size(100, 100);
  }
}

/** Slots stand 100 apart, the centre at 400. */
function carouselOf(count: number, index: number, more: Partial<CarouselOptions<number>> = {}) {
  // Seven slots, from 100 to 700. Cards on the outermost two are hidden, so at most five show,
  // from 200 to 600.
  const slots = slotsInRow({ x: 400, y: 50 }, 100, { scales: [1, 1, 1, 1], gap: 0, drop: 0 });
  const view = Stage.root.addChild(new Carousel<number>({ width: 800, height: 100, card: Card, slots, ...more }));
  const entries = Array.from({ length: count }, (_, i) => i);
  const heard: string[] = [];
  for (const type of ['CHANGE', 'CLICK', 'REFUSED'])
    view.on(`CAROUSEL_${type}`, null, (entry) => heard.push(`${type} ${entry}`));
  view.setData(entries, index);
  const shown = () => entries.flatMap((i) => (view.getCard(i) ? [`${i}@${view.getCard(i)!.x}`] : [])).join(' ');
  return { view, heard, shown };
}

function drag(from: number, ...way: number[]): void {
  pointer.down(from, 50);
  for (const x of way) pointer.move(x, 50);
  pointer.up(way.at(-1) ?? from, 50);
}

function pass(ms: number): void {
  for (let i = 0; i < ms; i += 10) clock.advance(10);
}

afterEach(() => {
  for (const child of [...Stage.root.children]) child.destroy();
});

it('brings any of more cards than slots to the centre, faster while more steps wait', () => {
  const { view, shown } = carouselOf(20, 0);
  const times: number[] = [];
  view.goTo(12);
  for (let index = view.index; times.length < 11; pass(10)) {
    if (view.index === index) continue;
    index = view.index;
    times.push(clock.now);
  }
  // A step lasts 180 ms less 30 for each one waiting behind it, but at least 60: with three behind
  // it 90, then 120 and 150. The first begins within `goTo`, so the loop sees the other eleven.
  expect(times.slice(1).map((time, i) => time - times[i])).toEqual([60, 60, 60, 60, 60, 60, 60, 90, 120, 150]);
  pass(200);
  expect(shown()).toBe('10@200 11@300 12@400 13@500 14@600');
});

it('counts the card that was chosen, and none that passes the centre on its way', () => {
  const { view, heard } = carouselOf(12, 5, { arrows: false });
  drag(600);
  expect([view.index, view.current]).toEqual([6, 7]);
  // The first step takes 150 ms, so card 6 is just short of the centre and the step to 7 still
  // waits.
  pass(140);
  // A tap on the one that passes chooses it, and doesn't open it yet.
  drag(400);
  pass(1000);
  expect([view.current, heard]).toEqual([6, ['CHANGE 7', 'CHANGE 6']]);
});

it('opens the chosen card for a tap in the centre during which that has come there', () => {
  const { view, heard } = carouselOf(12, 5);
  drag(600);
  pass(190);
  // The second step has just begun: the press meets card 6 on its way out, the release card 7,
  // which has moved in meanwhile.
  pointer.down(400, 50);
  pass(60);
  pointer.up(400, 50);
  expect([view.index, heard]).toEqual([7, ['CHANGE 7', 'CLICK 7']]);
});

// A pull of 15 px exceeds the 12 allowed for a tap, but not the 20 needed on release. From 600 to
// 230 is more than 360 and steps at once; the last 30 px add a step on release.
it.each([
  ['a tap on a side card', [600], ['CHANGE 7']],
  ['a tap on the centre', [400], ['CLICK 5']],
  ['a pull that is too short', [400, 385], []],
  ['a short swipe', [400, 430], ['CHANGE 4']],
  ['a long swipe', [600, 230, 200], ['CHANGE 6', 'CHANGE 7']],
  ['a swipe that turns back, and drops what waits', [740, 380, 20, 60], ['CHANGE 6', 'CHANGE 7', 'CHANGE 5']],
])('answers %s', (_, [from, ...way], events) => {
  const { heard } = carouselOf(12, 5, { arrows: false });
  drag(from, ...way);
  pass(1000);
  expect(heard).toEqual(events);
});

it('steps at once with each tap on an arrow', () => {
  const { view, shown } = carouselOf(4, 0);
  drag(view.rightBtn.x);
  drag(view.rightBtn.x);
  // Arrows bypass the queue, so the second tap doesn't wait for the first card to arrive.
  expect(view.index).toBe(2);
  pass(400);
  expect(shown()).toBe('0@200 1@300 2@400 3@500');
});

it('stops before a card that is refused, says so once, and marks the red dots beyond the neighbours', () => {
  const { view, heard } = carouselOf(9, 2, { mayStep: (entry) => entry < 4, hasRedDot: (entry) => entry % 5 === 2 });
  view.goTo(7);
  pass(1000);
  expect(heard).toEqual(['CHANGE 3', 'REFUSED 4']);
  // Entries 2 and 7 have red dots, but 2 is the direct neighbour of 3 and doesn't count.
  expect([view.side(-1), view.side(1), view.rightBtn.disabled]).toEqual([
    { canStep: true, hasRedDot: false },
    { canStep: false, hasRedDot: true },
    true,
  ]);
});

it('goes round in a ring, with the red dots on their nearer side, and shows no card twice', () => {
  const { view, heard, shown } = carouselOf(7, 0, { ring: true, hasRedDot: (entry) => entry === 4 });
  expect(shown().split(' ').sort()).toEqual(['0@400', '1@500', '2@600', '5@200', '6@300']);
  // Entry 4 is four steps away to the right, but only three to the left.
  expect([view.side(-1).hasRedDot, view.side(1).hasRedDot]).toEqual([true, false]);
  drag(300);
  pass(400);
  expect([heard, view.index, view.current]).toEqual([['CHANGE 6'], 6, 6]);
  // This takes six more steps to the left, not one to the right, and ends on place -7, which shows
  // entry 0 again.
  view.goTo(0);
  pass(2000);
  expect([view.index, view.getCard(0)?.x]).toEqual([0, 400]);
  expect(carouselOf(4, 0, { ring: true }).shown()).toBe('0@400 1@500 2@600 3@300');
  expect(carouselOf(1, 0, { ring: true }).shown()).toBe('0@400');
});

// Index 3 is clamped to 0. A step to where no entry stands raises nothing, not even a refusal.
it.each([
  [0, ''],
  [1, '0@400'],
])('stands still with %i cards', (count, cards) => {
  const { heard, shown } = carouselOf(count, 3);
  drag(400, 300);
  pass(400);
  expect([heard, shown()]).toEqual([[], cards]);
});
