import { afterEach, expect, it } from 'vitest';
import { clock, List, pointer, Sprite, Stage } from '@/engine';
import { TextTooltip } from './TextTooltip';
import { TooltipBox } from './TooltipBox';

class Box extends TooltipBox {
  taps = 0;
  constructor(delay = 0) {
    super();
    this.size(100, 100);
    this.tooltipClass = TextTooltip;
    this.tooltipData = '溫潤的玉石';
    this.tooltipDelay = delay;
  }
  override onClick(): void {
    this.taps++;
  }
}

const shown = () => Stage.root.children.some((child) => child instanceof TextTooltip);

function press(x: number, y: number, ms: number): void {
  pointer.down(x, y);
  clock.advance(ms);
  pointer.up(x, y);
}

afterEach(() => {
  for (const child of [...Stage.root.children]) child.destroy();
});

it('tells for as long as it is held, and takes the tap for it', () => {
  const box = Stage.root.addChild(new Box()).pos(300, 600) as Box;
  pointer.down(320, 620);
  clock.advance(500);
  expect(shown()).toBe(true);
  pointer.up(320, 620);
  expect([shown(), box.taps]).toEqual([false, 0]);
});

it('leaves what a short tap has opened to be read, until the next press', () => {
  Stage.root.addChild(new Box()).pos(300, 600);
  press(320, 620, 40);
  clock.advance(2000);
  expect(shown()).toBe(true);
  press(10, 10, 40);
  expect(shown()).toBe(false);
});

it('lets a tap be a tap where the tooltip takes a long press', () => {
  const box = Stage.root.addChild(new Box(320)).pos(300, 600) as Box;
  press(320, 620, 100);
  expect([shown(), box.taps]).toEqual([false, 1]);
  pointer.down(320, 620);
  clock.advance(400);
  expect(shown()).toBe(true);
  pointer.up(320, 620);
  expect(box.taps).toBe(1);
});

it('takes a tap for a tap, however long a frame takes meanwhile', () => {
  for (const [delay, seen] of [
    [0, [true, 0]],
    [320, [false, 1]],
  ] as const) {
    const box = Stage.root.addChild(new Box(delay)).pos(300, 600) as Box;
    pointer.down(320, 620);
    clock.step(400);
    pointer.up(320, 620);
    expect([shown(), box.taps]).toEqual(seen);
    press(10, 10, 40);
    box.destroy();
  }
});

it('lets a short tap be one, also when a busy game hears late that the finger has gone', () => {
  const box = Stage.root.addChild(new Box(320)).pos(300, 600) as Box;
  pointer.down(320, 620);
  clock.advance(500);
  pointer.up(320, 620, 450);
  expect([shown(), box.taps]).toEqual([false, 1]);
});

it('keeps silent while a list scrolls under the finger', () => {
  const list = Stage.root.addChild(new List());
  list.itemRender = Box;
  list.vScrollBarSkin = '';
  list.size(100, 300);
  list.array = Array.from({ length: 20 });
  list.refresh();
  pointer.down(50, 250);
  clock.advance(40);
  pointer.move(50, 200);
  clock.advance(500);
  expect(shown()).toBe(false);
  pointer.up(50, 200);
});

it('stays on the stage, and goes with the view that it belongs to', () => {
  const corner = Stage.root.addChild(new Box()).pos(Stage.width - 100, 0);
  const screen = Stage.root.addChild(new Sprite());
  screen.addChild(corner);
  pointer.down(Stage.width - 50, 50);
  clock.advance(200);
  const panel = Stage.root.children.find((child) => child instanceof TextTooltip)!;
  expect(panel.x + panel.width).toBeLessThanOrEqual(Stage.width);
  expect(panel.y).toBeGreaterThanOrEqual(100);
  screen.removeSelf();
  expect(shown()).toBe(false);
  pointer.up(0, 0);
});
