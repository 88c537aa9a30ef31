/*
 * Drives panels on the stage with a simulated pointer and a clock moved by hand, and checks how
 * their scroll bars share a drag, stop a fling, pass on the wheel and answer a new size. Before
 * each test an upright panel is built with a sideways one in it, both under the point where a drag
 * begins.
 */
import { beforeEach, expect, it } from 'vitest';
import { clock, Panel, pointer, Rect, Sprite, Stage } from '..';

let outer: Panel;
let inner: Panel;
let taps: number;

function makePanel(width: number, height: number, sideways: boolean, content: [number, number]): Panel {
  const panel = new Panel();
  if (sideways) panel.hScrollBarSkin = '';
  else panel.vScrollBarSkin = '';
  panel.size(width, height);
  panel.addChild(new Sprite().size(...content)).on('click', null, () => taps++);
  return panel;
}

beforeEach(() => {
  pointer.cancel();
  Stage.root.removeChildren();
  taps = 0;
  outer = Stage.root.addChild(makePanel(300, 300, false, [300, 1000]));
  inner = outer.addChild(makePanel(300, 100, true, [900, 100]));
  // Lets the deferred refresh set the ranges, 1000 - 300 = 700 and 900 - 300 = 600. A bar without
  // a range ignores the press.
  clock.advance(20);
});

function drag(to: [number, number], steps = 5): void {
  pointer.down(150, 50);
  for (let i = 1; i <= steps; i++) {
    pointer.move(150 + ((to[0] - 150) * i) / steps, 50 + ((to[1] - 50) * i) / steps);
    clock.advance(20);
  }
}

const values = () => [inner.hScrollBar!.value, outer.vScrollBar!.value].map(Math.round);

it('gives a drag to the panel that scrolls that way, for as long as it lasts', () => {
  drag([30, 40]);
  // The inner panel has claimed the drag by now, so even a long way up leaves the outer one at 0.
  pointer.move(30, -200);
  const [across, down] = values();
  expect(across).toBeGreaterThan(60);
  expect(down).toBe(0);
  pointer.up(30, -200);
  clock.advance(2000);
  const before = inner.hScrollBar!.value;
  drag([140, -70]);
  pointer.up(140, -70);
  expect(inner.hScrollBar!.value).toBe(before);
  expect(outer.vScrollBar!.value).toBeGreaterThan(60);
  expect(taps).toBe(0);
});

it('moves a map both ways at once', () => {
  const map = Stage.root.addChild(makePanel(300, 300, true, [900, 900]));
  map.vScrollBarSkin = '';
  clock.advance(20);
  // The first step goes 20 across but only 8 up. The larger way decides, so both bars start with
  // it and end at 80 and 32.
  drag([50, 10]);
  expect(map.hScrollBar!.value).toBeGreaterThan(50);
  expect(map.vScrollBar!.value).toBeGreaterThan(10);
});

it('taps nothing with the finger that stops a flung panel, and tells when it rests', () => {
  const heard: string[] = [];
  for (const type of ['start', 'end']) outer.vScrollBar!.on(type, null, () => heard.push(type));
  drag([150, -150], 3);
  pointer.up(150, -150);
  clock.advance(60);
  const flung = outer.vScrollBar!.value;
  pointer.down(150, 150);
  pointer.up(150, 150);
  clock.advance(1000);
  expect(Math.abs(outer.vScrollBar!.value - flung)).toBeLessThan(1);
  expect(taps).toBe(0);
  // The press that stops the fling ends one movement and begins another, hence two pairs.
  expect(heard).toEqual(['start', 'end', 'start', 'end']);
  pointer.down(150, 150);
  pointer.up(150, 150);
  expect(taps).toBe(1);
});

it('takes a tap on a flung panel that hardly moves any more', () => {
  const bar = outer.vScrollBar!;
  drag([150, -20]);
  pointer.up(150, -20);
  // 1.5 pixels in 20 ms are 0.075 a ms: slow enough to pass for standing, too fast for the glide
  // to end.
  for (let last = 0; bar.value - last > 1.5; ) {
    last = bar.value;
    clock.advance(20);
  }
  expect(bar.isMoving).toBe(true);
  pointer.down(150, 150);
  pointer.up(150, 150);
  expect([taps, bar.isMoving, bar.value % 1]).toEqual([1, false, 0]);
});

it('leaves a press alone that something in it drags', () => {
  const piece = outer.addChild(new Sprite().size(300, 300));
  piece.on('mousedown', null, () => {
    pointer.claim(piece);
    piece.startDrag(new Rect(0, 0, 0, 500));
  });
  drag([150, 200]);
  // Had the outer panel followed the finger too, its bar would be pulled below 0.
  expect([piece.y, ...values()]).toEqual([150, 0, 0]);
});

it('scrolls by the wheel, and hands it on at its end', () => {
  const small = outer.addChild(makePanel(300, 100, false, [300, 150]));
  clock.advance(20);
  pointer.wheel(150, 50, 80);
  // Only 50 can be scrolled here, and a bar that has moved keeps the event from the outer one.
  expect([small.vScrollBar!.value, outer.vScrollBar!.value]).toEqual([50, 0]);
  pointer.wheel(150, 50, 80);
  expect(outer.vScrollBar!.value).toBe(80);
});

it('ends with its panel, in the middle of a drag too', () => {
  drag([150, -50]);
  outer.destroy();
  pointer.move(150, -100);
  pointer.up(150, -100);
  clock.advance(1000);
  // While a finger is down the bar listens on the stage's root, where a listener could outlive the
  // panel.
  expect(Stage.root.hasListener('mousemove')).toBe(false);
});

it('shows the same with another height: what it was sent to, or what lies in its middle', () => {
  const at = (height: number) => {
    outer.height = height;
    clock.advance(20);
    return outer.vScrollBar!.value;
  };
  // The lower it is, the nearer it comes to where it was sent.
  outer.scrollTo(0, 600);
  // A height of 500 ends the range at 500, but the aim stays 600 and is reached again at 300.
  expect([at(500), at(300)]).toEqual([500, 600]);
  outer.scrollTo(0, 400);
  expect([at(500), at(300)]).toEqual([400, 400]);
  outer.keepsMiddle = true;
  // The middle stays at 400 + 150 = 550, so a height of 500 gives 550 - 250 = 300, and 900 gives
  // 550 - 450 = 100.
  expect([at(500), at(300), at(900)]).toEqual([300, 400, 100]);
});
