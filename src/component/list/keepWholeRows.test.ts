/*
 * Runs a list through several page heights and row counts and checks the height that
 * `keepWholeRows` leaves it.
 */
import { expect, it } from 'vitest';
import { clock, List, Sprite, Stage, View } from '@/engine';
import { keepWholeRows } from './keepWholeRows';

class Row extends Sprite {
  constructor() {
    super();
    this.size(100, 50);
  }
}

it('ends a list with a whole row on any stage, and shows none of the next', () => {
  const page = Stage.root.addChild(new View());
  page.size(100, 300);
  const list = page.addChild(new List());
  Object.assign(list, {
    itemRender: Row,
    vScrollBarSkin: '',
    spaceY: 8,
    margin: '2,0,2,0',
    width: 100,
    top: 0,
    bottom: 20,
  });
  keepWholeRows(list);
  // A page of 253 leaves 233 above the foot of 20, enough for four rows. One of 247 leaves 227, so
  // three remain: 3 × 50 + 2 × 8 + 4 = 170. Two rows need no cut and keep the full 280.
  const heightFor = (rows: number, stage: number) => {
    list.array = Array.from({ length: rows });
    page.height = stage;
    clock.advance(20);
    return list.height;
  };
  // Four rows with their gaps take 228.
  expect([heightFor(9, 300), heightFor(9, 253), heightFor(9, 247), heightFor(2, 300)]).toEqual([228, 228, 170, 280]);
});
