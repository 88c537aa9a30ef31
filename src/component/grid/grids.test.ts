import { afterEach, beforeEach, expect, it } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { addLayouts, clock, Point, pointer, type Sprite, Stage } from '@/engine';
import { Item } from '@/model/meta/item/Item';
import { ItemTooltip } from '../tooltip/ItemTooltip';
import { BagGrid } from './BagGrid';
import layout from './CellGrid.layout';
import { FilterRow } from './FilterRow';
import { GridCell } from './GridCell';
import { type PickEntry, PickGrid, type PickOptions } from './PickGrid';

const SIZE = { width: 624, height: 400 };

const itemsOf = (count: number) =>
  Array.from({ length: count }, (_, id) => Object.assign(new Item(), { id, templateId: JADE, num: 1 }));
const entriesOf = (count: number): PickEntry[] => itemsOf(count).map((item) => ({ key: item.id, item }));

function press(sprite: Sprite | null, ms = 40): boolean {
  const { x, y } = sprite!.localToGlobal(new Point(20, 20));
  pointer.down(x, y);
  clock.advance(ms);
  const tells = Stage.root.children.some((child) => child instanceof ItemTooltip);
  pointer.up(x, y);
  return tells;
}

function hear(view: Sprite, type: string): unknown[][] {
  const heard: unknown[][] = [];
  view.on(type, null, (...data) => heard.push(data));
  return heard;
}

function pickGrid(count: number, options: PickOptions<Item> = {}) {
  const grid = Stage.root.addChild(new PickGrid({ ...SIZE, ...options }));
  grid.setData(entriesOf(count));
  const tap = (...keys: number[]) => keys.map((key) => press(grid.findCell((entry) => entry.key === key)));
  return { grid, tap, keys: () => grid.picked.map(({ key }) => key) };
}

beforeEach(() => {
  addLayouts({ CellGrid: layout });
  GameConfig.load({
    item: [{ id: JADE, name: '靈玉', category: 101, color: 5 }],
    color: [],
    itemCategory: [{ id: 101, type: 1, packIndex: 1 }],
  });
});

afterEach(() => {
  for (const child of [...Stage.root.children]) child.destroy();
});

it.each([
  [0, 45],
  [44, 45],
  [45, 50],
  [49, 50],
  [540, 545],
])('fills a bag of %i items to %i places, and builds only those that show', (count, places) => {
  const bag = Stage.root.addChild(new BagGrid(SIZE));
  bag.setData(itemsOf(count), true);
  clock.advance(1000);
  expect([bag.list.length, bag.list.children.filter((cell) => cell instanceof GridCell).length]).toEqual([places, 20]);
});

it('plays the wave when asked for, even if a refresh follows at once, and never on a refresh', () => {
  const bag = Stage.root.addChild(new BagGrid({ ...SIZE, emptyText: '空' }));
  const entering = () => bag.list.cells.filter(({ alpha }) => alpha < 1).length;
  bag.setData([], true);
  expect([bag.nothingView.visible, bag.list.length]).toEqual([true, 0]);
  bag.setData(itemsOf(99));
  expect([bag.nothingView.visible, entering()]).toEqual([false, 0]);
  bag.list.scrollTo(50);
  bag.setData(itemsOf(98));
  expect([bag.list.startIndex > 40, entering()]).toEqual([true, 0]);
  bag.setData(itemsOf(3), true);
  bag.setData(itemsOf(4));
  expect([bag.list.startIndex, entering()]).toEqual([0, 20]);
});

it('gives the item of a bag that was tapped, once, and nothing for an empty frame', () => {
  const bag = Stage.root.addChild(new BagGrid(SIZE));
  const items = itemsOf(2);
  const heard = hear(bag, 'ITEM_CLICK');
  bag.setData(items);
  expect([press(bag.list.getCell(1), 500), press(bag.list.getCell(2))]).toEqual([false, false]);
  expect(heard).toEqual([[items[1]]]);
});

it('keeps the picked in their order over scrolling, filters and refills, but not those that have gone', () => {
  const { grid, tap, keys } = pickGrid(100);
  const ticks = hear(grid, 'SELECT_ITEM');
  const ticked = () =>
    (grid.list.cells as GridCell[]).filter((cell) => cell.picked).map((cell) => cell.view.dataSource);
  tap(7, 2, 4, 9, 4);
  expect(ticks.map(([, on]) => on)).toEqual([true, true, true, true, false]);
  grid.list.scrollTo(50);
  expect(ticked()).toEqual([]);
  grid.setData(entriesOf(100), true, ({ key }) => key !== 7);
  expect([keys(), ticked()]).toEqual([[7, 2, 9], grid.pickedItems.slice(1)]);
  const changes = hear(grid, 'PICK_CHANGE');
  grid.setData(entriesOf(9).map((entry) => ({ ...entry, barred: entry.key === 2 })));
  tap(2);
  expect([keys(), changes.length]).toEqual([[7], 1]);
});

it('picks with a tap, and tells what a thing is with a long press', () => {
  const { grid, keys } = pickGrid(3, { single: true });
  const pressFor = (index: number, ms: number) => [press(grid.list.getCell(index), ms), keys()];
  expect(pressFor(0, 280)).toEqual([false, [0]]);
  expect(pressFor(1, 400)).toEqual([true, [0]]);
  expect(pressFor(2, 40)).toEqual([false, [2]]);
  expect(pressFor(2, 40)).toEqual([false, [2]]);
  const inSight = [2, 1].map((hidden) => {
    grid.setData(entriesOf(3), false, ({ key }) => key !== hidden);
    return grid.pickedInSight?.id;
  });
  expect(inSight).toEqual([undefined, 2]);
});

it('asks before a tick but not before its removal, and ignores a yes for what has gone meanwhile', () => {
  const answers: (() => void)[] = [];
  const { grid, tap, keys } = pickGrid(5, { ask: (_, pick) => answers.push(pick) });
  tap(1, 4);
  expect(keys()).toEqual([]);
  grid.setData(entriesOf(4));
  for (const yes of answers) yes();
  expect(keys()).toEqual([1]);
  tap(1);
  expect([keys(), answers.length]).toEqual([[], 2]);
});

it('picks and lets go whole groups, without the barred', () => {
  const { grid, tap, keys } = pickGrid(0);
  const isEven = ({ item }: PickEntry) => item.id % 2 === 0;
  grid.setData(entriesOf(6).map((entry) => ({ ...entry, barred: entry.key === 2 })));
  tap(4, 3);
  expect(grid.areAllPicked(isEven)).toBe(false);
  grid.pickAll(isEven);
  expect([keys(), grid.areAllPicked(isEven)]).toEqual([[4, 3, 0], true]);
  grid.pickAll(isEven, false);
  expect(keys()).toEqual([3]);
});

it('tells of a filter only when the choice changes', () => {
  const row = Stage.root.addChild(FilterRow.ofQualities([5, 4]));
  const heard = hear(row, 'E_SELECT');
  for (const index of [0, 2, 2]) press(row.marks[index]);
  expect([row.passes(4), row.passes(5)]).toEqual([true, false]);
  press(row.marks[0]);
  expect([heard, row.passes(5)]).toEqual([[[4], [0]], true]);
});
