import { expect, it } from 'vitest';
import { Box, clock, List, View } from '@/engine';
import { SheetHeight } from './SheetHeight';

class Row extends View {
  constructor() {
    super();
    this.size(600, 100);
  }
}

/** A sheet of 500 whose list of 400 ends 50 above its foot, on the lowest stage below a head of 780. */
function openPage() {
  const page = Object.assign(new View(), {
    headBox: Object.assign(new Box(), { left: 0, right: 0, top: 0, bottom: 500 }),
    pageGround: Object.assign(new View(), { bottom: 0, height: 520 }),
    paperBox: Object.assign(new Box(), { width: 692, bottom: 0, height: 500 }),
  });
  const list = Object.assign(new List(), { y: 50, width: 600, height: 400, vScrollBarSkin: '', itemRender: Row });
  page.addChildren(page.headBox, page.pageGround, page.paperBox);
  page.size(720, 1280);
  page.paperBox.addChild(list);
  page.addChild(new SheetHeight(list));
  const heights = () => [page.headBox, page.pageGround, page.paperBox, list].map(({ height }) => height);
  return { page, list, heights };
}

it('gives a list the height that its rows need, and the picture what is left', () => {
  const { page, list, heights } = openPage();
  const show = (rows: number, height: number) => {
    list.array = Array.from({ length: rows }, (_, i) => i);
    page.height = height;
    clock.advance(50);
    return heights();
  };
  expect(show(9, 1280)).toEqual([780, 520, 500, 400]);
  expect(show(9, 1580)).toEqual([780, 820, 800, 700]);
  expect(show(5, 1580)).toEqual([980, 620, 600, 500]);
  expect(show(2, 1580)).toEqual([1080, 520, 500, 400]);
  expect(show(9, 1400)).toEqual([780, 640, 620, 520]);
});

it('gives the page its height back when what has needed it goes', () => {
  const { page, list, heights } = openPage();
  list.array = Array.from({ length: 9 }, (_, i) => i);
  page.height = 1580;
  clock.advance(50);
  const sheet = page.children.find((child) => child instanceof SheetHeight);
  sheet?.destroy();
  expect(heights()).toEqual([1080, 520, 500, 400]);
});
