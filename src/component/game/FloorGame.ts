import { chance } from '@/engine';
import { ValueWeight } from '@/utils/ValueWeight';
import { FloorItem, LEFT_STACK, RIGHT_STACK } from './FloorItem';

/** A tile, and its cell: between neighbours there is room, since what touches a tile covers it. */
export const TILE = { width: 96, height: 100 };
export const CELL = { width: 98, height: 102 };
/** Cells a side. By turns, so that floors lie half a tile apart. */
export const SIZES = [6, 5];

/** A game as large as this has two stacks of ten beside its floors. */
const STACKED = 20;
const STACK = 10;
/** Sets of three, and the places of the row. */
const SET = 3;
export const PLACES = 7;
/** About so many cells of a floor have a tile. */
const FILLED = 0.6;

export interface FloorLevel {
  /** Sets of three of each kind. */
  num: number;
  /** The kinds, by their pictures. */
  types: readonly number[];
}

/** The rules of the tile game: free tiles go into a row, where three alike vanish. It shows nothing. */
export class FloorGame {
  /** The tiles that nobody has taken, in the order in which they were dealt. */
  source: FloorItem[] = [];
  /** The row, from the left, and those that were moved out of it. */
  waitList: FloorItem[] = [];
  outList: FloorItem[] = [];
  /** The cells a side of each floor. */
  floorMap: Record<number, number> = {};
  /** What an undo gives back. */
  lastFloorItem: FloorItem | null = null;
  /** It had been moved out, and its place on the floors may be another's by now. */
  private wasOut = false;

  /** Which cells of the present floor have a tile. */
  private pattern: boolean[] = [];

  constructor({ num, types }: FloorLevel) {
    const itemNum = SET * num;
    const counts = new Map(types.map((type) => [type, 0]));
    const total = types.length * itemNum;
    const nextCell = this.cells();
    for (let left = total; left > 0; left--) {
      const isStacked = total >= STACKED && left <= STACKED;
      const place = isStacked ? stackPlace(left) : nextCell();
      const type = this.randomType(counts, itemNum);
      counts.set(type, counts.get(type)! + 1);
      this.source.push(new FloorItem(place.x, place.y, place.z, type));
    }
    this.checkShow();
  }

  get isCleared(): boolean {
    return !this.source.length && !this.waitList.length && !this.outList.length;
  }

  /** Seven have landed, and no three of them are alike. */
  get isLost(): boolean {
    return this.waitList.filter(({ flying }) => !flying).length >= PLACES;
  }

  stackOf(z: number): FloorItem[] {
    return this.source.filter((item) => item.z === z);
  }

  /** Where the middle of a floor's tile lies, from the middle of the board. */
  placeOf({ x, y, z }: FloorItem): { x: number; y: number } {
    const middle = (this.floorMap[z] - 1) / 2;
    return { x: (x - middle) * CELL.width, y: (y - middle) * CELL.height };
  }

  /** Puts a free tile into the row, beside those like it. False: not now. */
  take(item: FloorItem): boolean {
    const { waitList } = this;
    if (!item.show || item.waiting || waitList.length >= PLACES) return false;
    this.lastFloorItem = item;
    this.wasOut = this.outList.includes(item);
    this.source = this.source.filter((one) => one !== item);
    this.outList = this.outList.filter((one) => one !== item);
    item.waiting = true;
    const last = waitList.findLastIndex(({ type }) => type === item.type);
    waitList.splice(last < 0 ? waitList.length : last + 1, 0, item);
    this.checkShow();
    return true;
  }

  /** Takes three alike out of the row, as often as they have landed. */
  checkRemove(): FloorItem[] {
    const counts = new Map<number, number>();
    for (const { type, flying } of this.waitList) if (!flying) counts.set(type, (counts.get(type) ?? 0) + 1);
    const removed = [...counts].flatMap(([type, count]) => {
      const alike = this.waitList.filter((item) => item.type === type && !item.flying);
      return alike.slice(0, count - (count % SET));
    });
    if (removed.length) this.lastFloorItem = null;
    this.leaveRow(removed);
    return removed;
  }

  /** The last tile goes back to where it lay. */
  undo(): boolean {
    const { lastFloorItem: item } = this;
    if (!item) return false;
    this.lastFloorItem = null;
    this.leaveRow([item]);
    (this.wasOut ? this.outList : this.source).push(item);
    this.checkShow();
    return true;
  }

  /** The first three make room, and can be taken again. */
  moveOut(): boolean {
    if (this.waitList.length < SET) return false;
    const moved = this.waitList.slice(0, SET);
    this.lastFloorItem = null;
    this.leaveRow(moved);
    for (const item of moved) item.show = true;
    this.outList.push(...moved);
    return true;
  }

  /** Deals all tiles anew that nobody has taken. Those of the stacks stay there, and change their pictures, too. */
  disrupt(): void {
    const pool = this.source.map(({ type }) => type);
    const nextCell = this.cells();
    // What was taken while the tiles were on their way has lost its place.
    this.lastFloorItem = null;
    for (const item of [...this.source].reverse()) {
      if (item.z > 0) Object.assign(item, nextCell());
      [item.type] = pool.splice(Math.floor(chance() * pool.length), 1);
    }
    this.source.sort((a, b) => a.z - b.z);
    this.checkShow();
  }

  /** A tile is free when no higher one lies over it; of a stack, the last one is. */
  private checkShow(): void {
    const floors = this.source.filter(({ z }) => z > 0).map((item) => ({ item, ...this.placeOf(item) }));
    for (const { item, x, y } of floors) {
      item.show = !floors.some(
        (above) => above.item.z > item.z && Math.abs(above.x - x) <= TILE.width && Math.abs(above.y - y) <= TILE.height,
      );
    }
    for (const z of [LEFT_STACK, RIGHT_STACK]) {
      const stack = this.stackOf(z);
      for (const item of stack) item.show = item === stack.at(-1);
    }
  }

  /** Whoever leaves the row can be taken again, wherever he was on his way to it. */
  private leaveRow(items: readonly FloorItem[]): void {
    this.waitList = this.waitList.filter((item) => !items.includes(item));
    for (const item of items) item.waiting = item.flying = false;
  }

  /** Gives one cell after the other that has a tile, floor by floor. */
  private cells(): () => { x: number; y: number; z: number } {
    this.floorMap = {};
    let [index, size, floor] = [0, 0, 0];
    return () => {
      for (;;) {
        if (index === size * size) {
          index = 0;
          size = SIZES[floor++ % SIZES.length];
          this.floorMap[floor] = size;
          this.pattern = randomPattern(size);
        }
        const cell = index++;
        if (this.pattern[cell]) return { x: cell % size, y: Math.floor(cell / size), z: floor };
      }
    };
  }

  /** The higher the floor, the rather it has what is left most. */
  private randomType(counts: ReadonlyMap<number, number>, itemNum: number): number {
    const floor = Object.keys(this.floorMap).length;
    const left = [...counts].filter(([, count]) => count < itemNum);
    return ValueWeight.random(
      left.map(([type, count]) => ValueWeight.create(type, (itemNum - count) ** Math.ceil(floor / SET))),
    ).value;
  }
}

const stackPlace = (left: number) => ({ x: left % STACK, y: 0, z: left > STACK ? LEFT_STACK : RIGHT_STACK });

/** Both halves are alike. */
function randomPattern(size: number): boolean[] {
  const half = Math.ceil(size / 2);
  const own = Array.from({ length: half * size }, () => chance() < FILLED);
  if (!own.includes(true)) own.fill(true);
  return Array.from({ length: size * size }, (_, i) => {
    const x = i % size;
    return own[Math.floor(i / size) * half + Math.min(x, size - 1 - x)];
  });
}
