import { beforeEach, expect, it } from 'vitest';
import {
  Button,
  CheckBox,
  ComboBox,
  clock,
  HSlider,
  Image,
  Label,
  Panel,
  ProgressBar,
  pointer,
  Sprite,
  Stage,
  View,
} from '..';

let heard: unknown[];
const hear = (...values: unknown[]) => heard.push(...values);

beforeEach(() => {
  pointer.cancel();
  Stage.root.removeChildren();
  heard = [];
});

function tap(x: number, y: number): void {
  pointer.down(x, y);
  pointer.up(x, y);
}

it('takes taps on a button unless it is disabled, and never leaves it pressed', () => {
  const button = Stage.root.addChild(new Button()).size(200, 80) as Button;
  button.clickHandler = () => hear('click');
  tap(10, 10);
  pointer.down(10, 10);
  pointer.up(600, 600);
  button.disabled = true;
  tap(10, 10);
  button.disabled = false;
  tap(10, 10);
  expect(heard).toEqual(['click', 'click']);
  clock.advance(500);
  expect(button.zoom).toBe(1);
});

it('ticks a box by a tap, and by its value without a word', () => {
  const box = Stage.root.addChild(new CheckBox()).size(30, 30) as CheckBox;
  box.on('change', null, () => hear(box.selected));
  tap(10, 10);
  tap(10, 10);
  box.selected = true;
  expect(heard).toEqual([true, false]);
});

it('follows a dragged knob in its steps while the panel around it stands still', () => {
  const panel = Stage.root.addChild(new Panel());
  panel.hScrollBarSkin = '';
  panel.size(300, 100);
  panel.addChild(new View().size(900, 50));
  const slider = panel.addChild(new HSlider());
  slider.size(220, 40);
  slider.bar.size(20, 40);
  slider.max = 10;
  slider.changeHandler = (value: number) => hear(value);
  slider.bar.on('mouseup', null, () => hear('released'));
  clock.advance(20);
  pointer.down(5, 10);
  pointer.move(66, 10);
  pointer.move(900, 10);
  pointer.up(900, 10);
  expect(heard).toEqual([3, 10, 'released']);
  expect([panel.hScrollBar!.value, panel.hScrollBar!.max]).toEqual([0, 600]);
  slider.value = 4.4;
  expect(slider.bar.x).toBe(80);
});

it('opens its labels beside the box, takes one, and closes with a tap elsewhere', () => {
  const combo = Stage.root.addChild(new ComboBox('', '金,木,水'));
  combo.size(200, 50).pos(100, Stage.height - 60);
  combo.selectHandler = (index: number) => hear(index);
  tap(110, Stage.height - 50);
  clock.advance(20);
  // No room below: the rows end where the box begins.
  tap(150, Stage.height - 60 - 8 - 75);
  expect([heard, combo.selectedLabel, combo.isOpen]).toEqual([[1], '木', false]);
  tap(110, Stage.height - 50);
  expect(combo.isOpen).toBe(true);
  tap(10, 10);
  expect([combo.isOpen, combo.selectedIndex]).toEqual([false, 1]);
});

it('fills a bar by its value, but never narrower than its round ends', () => {
  const bar = Stage.root.addChild(new ProgressBar());
  bar.size(206, 26);
  const widths = [0.5, 0.01, 2].map((value) => {
    bar.value = value;
    return bar.bar.width;
  });
  expect([widths, bar.value]).toEqual([[100, 20, 200], 1]);
  bar.value = 0;
  expect(bar.bar.visible).toBe(false);
});

it('keeps a range that was set by hand until it is refreshed', () => {
  const panel = Stage.root.addChild(new Panel());
  panel.vScrollBarSkin = '';
  panel.size(100, 100);
  const content = panel.addChild(new Image());
  content.size(100, 350);
  clock.advance(20);
  panel.vScrollBar!.max = 500;
  panel.scrollTo(0, 400);
  expect(panel.vScrollBar!.value).toBe(400);
  content.height = 150;
  clock.advance(20);
  expect([panel.vScrollBar!.max, panel.vScrollBar!.value]).toEqual([50, 50]);
});

it('scrolls to the end of a text that it was built with', () => {
  const panel = Stage.root.addChild(new Panel());
  panel.vScrollBarSkin = '';
  panel.size(100, 100);
  const text = panel.addChild(new Sprite()).addChild(new Label('長信\n'.repeat(20)));
  clock.advance(20);
  expect(panel.vScrollBar!.max).toBe(text.height - 100);
});

it('cuts nothing off that stands out over an end, once the content has come there', () => {
  const panel = Stage.root.addChild(new Panel());
  panel.vScrollBarSkin = '';
  panel.size(100, 100);
  panel.addChild(new View().size(100, 300));
  clock.advance(20);
  const seen = [0, 100, 200].map((value) => {
    panel.vScrollBar!.value = value;
    const { y, bottom } = panel.clipRect!;
    return [y, bottom];
  });
  expect(seen).toEqual([
    [-16, 100],
    [100, 200],
    [200, 316],
  ]);
});
