/*
 * Checks on a real list which indexes `ListEntrance` lets enter, and when. Entries equal their
 * indexes, and a cell counts as entering while its alpha is below 1, which includes those that
 * still wait unseen.
 */
import { afterEach, expect, it } from 'vitest';
import { clock, List, Sprite, Stage } from '@/engine';
import { ListEntrance } from './ListEntrance';

class Row extends Sprite {
  constructor() {
    super();
    this.size(100, 100);
  }
}

function listOf(count: number, columns = 1): List {
  const list = Stage.root.addChild(new List()).size(100 * columns, 300);
  return Object.assign(list, {
    vScrollBarSkin: '',
    itemRender: Row,
    array: Array.from({ length: count }, (_, i) => i),
  });
}

const places = (list: List) => list.cells.map(({ y, alpha }) => [y, alpha]);
const entering = (list: List) => list.cells.filter(({ alpha }) => alpha < 1).map(({ dataSource }) => dataSource);

afterEach(() => {
  for (const child of [...Stage.root.children]) child.destroy();
});

it('lets each index enter once, also when the list is refilled meanwhile, and again from a given one', () => {
  const list = listOf(3);
  const entrance = new ListEntrance(list, 'rise');
  expect(places(list).flat()).toEqual([60, 0, 160, 0, 260, 0]);
  clock.advance(100);
  const halfway = places(list);
  // The same cells get the same indexes, so their moves go on from where they are.
  list.array = [...list.array];
  expect(places(list)).toEqual(halfway);
  // The last row waits 120 ms and moves for 200, so all are in place after 320.
  clock.advance(400);
  expect(places(list).flat()).toEqual([0, 1, 100, 1, 200, 1]);
  list.array = [...list.array];
  expect(entering(list)).toEqual([]);
  entrance.replay(1);
  expect(entering(list)).toEqual([1, 2]);
});

it('puts a cell in place at once that gets an index beyond the limit in the middle of its entrance', () => {
  const list = listOf(40);
  new ListEntrance(list, 'rise');
  clock.advance(60);
  // Indexes 0 to 19 may enter, so 20 is the first that may not. The later look proves that no old
  // tween still pulls at the cells.
  list.scrollTo(20);
  expect(places(list).flat()).toEqual([2000, 1, 2100, 1, 2200, 1]);
  clock.advance(100);
  expect(places(list).flat()).toEqual([2000, 1, 2100, 1, 2200, 1]);
});

it('runs a wave along the diagonals', () => {
  const list = listOf(9, 3);
  new ListEntrance(list, 'wave');
  for (let i = 0; i < 7; i++) clock.advance(20);
  // Row plus column gives the steps to wait: 1 for b and d, 2 for c, e and g. After 140 ms these
  // are all still moving.
  const [a, b, c, d, e, , g] = list.cells.map(({ alpha }) => alpha);
  expect([d, e, g]).toEqual([b, c, c]);
  expect(a > b && b > c).toBe(true);
});

it('plays nothing in a new list that is handed the record of an old one', () => {
  const played = new Set<number>();
  const shown = [listOf(2), listOf(3)].map((list) => {
    // An index is recorded when its cell is rendered, not when it arrives, so 0 and 1 are taken
    // while the first list still moves.
    new ListEntrance(list, 'slide', { played });
    return entering(list);
  });
  expect(shown).toEqual([[0, 1], [2]]);
});
