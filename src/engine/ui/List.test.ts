/*
 * Checks a scrolling list by a simulated pointer and a clock that is moved by hand. Rows of 200 by
 * 50 stand in a window of 200 by 200 unless a test changes it, so four are seen. Each row writes
 * its drawing and its taps into a shared log, which is emptied before each test together with the
 * stage and the count of rows made.
 */
import { beforeEach, expect, it } from 'vitest';
import { clock, List, pointer, Sprite, Stage, setSources } from '..';

let drawn: string[];

class Row extends Sprite {
  static made = 0;
  constructor() {
    super();
    Row.made++;
    this.size(200, 50);
    this.on('click', this, () => drawn.push(`tap ${this.dataSource}`));
  }
  setListIndex(index: number): void {
    drawn.push(`${index}:${this.dataSource}`);
  }
}

/**
 * Values are ten times their index, so a cell's value tells which entry it shows.
 */
const numbers = (count: number) => Array.from({ length: count }, (_, i) => i * 10);

function makeList(prepare?: (list: List) => void): List {
  const list = Stage.root.addChild(new List());
  list.itemRender = Row;
  list.size(200, 200);
  list.vScrollBarSkin = '';
  prepare?.(list);
  // Gives the list a frame to do what it has put off.
  clock.advance(20);
  return list;
}

function drag(fromY: number, toY: number, ms: number): void {
  pointer.down(100, fromY);
  // One move for every 20 ms: from 190 to 10 in 60 ms the pointer passes 130, 70 and 10.
  for (let passed = 20; passed <= ms; passed += 20) {
    pointer.move(100, fromY + ((toY - fromY) * passed) / ms);
    clock.advance(20);
  }
  pointer.up(100, toY);
}

beforeEach(() => {
  // Drops a press that an earlier test may have left open.
  pointer.cancel();
  Stage.root.removeChildren();
  Row.made = 0;
  drawn = [];
});

it('keeps only the rows alive that are seen, however fast it is flung', () => {
  const list = makeList((l) => {
    l.array = numbers(300);
  });
  expect(drawn).toEqual(['0:0', '1:10', '2:20', '3:30']);
  for (let i = 0; i < 12; i++) {
    drag(190, 10, 60);
    clock.advance(300);
  }
  expect(list.startIndex).toBeGreaterThan(100);
  clock.advance(5000);
  // Four rows fill the window and a fifth can show at an edge, so six for 300 entries means that
  // rows are used again.
  expect(Row.made).toBeLessThanOrEqual(6);
  const { startIndex } = list;
  list.cells.forEach((cell, i) => {
    expect(cell.dataSource).toBe((startIndex + i) * 10);
    expect(cell.y).toBe((startIndex + i) * 50);
    expect(cell.visible).toBe(true);
  });
});

it('gives no click to a row that was dragged, and stops at its elastic ends', () => {
  const list = makeList((l) => {
    l.array = numbers(10);
  });
  drawn = [];
  drag(100, 190, 100);
  // Pulled beyond its start the list goes below 0, but by less than the height of its window.
  expect(list.vScrollBar!.value).toBeLessThan(0);
  expect(list.vScrollBar!.value).toBeGreaterThan(-200);
  clock.advance(2000);
  expect(list.vScrollBar!.value).toBe(0);
  drag(190, 10, 40);
  clock.advance(5000);
  // Ten rows of 50 less the window of 200 leave 300 to scroll.
  expect(list.vScrollBar!.value).toBe(300);
  expect(drawn.filter((word) => word.startsWith('tap'))).toEqual([]);
  // One pixel of movement still counts as a tap. At 131 with 300 scrolled it meets 431, which is
  // row 8 with the value 80.
  drag(130, 131, 20);
  expect(drawn.pop()).toBe('tap 80');
});

it('stands still when all entries fit', () => {
  const list = makeList((l) => {
    l.array = numbers(4);
  });
  drag(190, 10, 100);
  expect(list.vScrollBar!.value).toBe(0);
});

it('draws all cells anew when the same list is set again, and follows a list that got shorter', () => {
  const entries = numbers(20);
  const list = makeList((l) => {
    l.array = entries;
  });
  list.scrollTo(16);
  entries.length = 6;
  drawn = [];
  // The array is the same object with fewer entries, so comparing references would miss the
  // change.
  list.array = entries;
  expect(list.getCell(5)!.dataSource).toBe(50);
  expect(list.cells.length).toBe(4);
  // Six rows of 50 less 200 leave 100, so the window shows entries 2 to 5.
  expect(list.vScrollBar!.value).toBe(100);
  list.array = [];
  expect(list.cells).toEqual([]);
});

it('tells the end of a move also when the player takes over', () => {
  const list = makeList((l) => {
    l.array = numbers(50);
  });
  let ended = 0;
  list.tweenTo(20, 300, () => ended++);
  clock.advance(400);
  expect([ended, list.startIndex]).toEqual([1, 20]);
  list.tweenTo(0, 300, () => ended++);
  clock.advance(100);
  pointer.down(100, 100);
  // The press comes after 100 of 300 ms and must call back at once; the list then stays short of
  // its goal.
  expect(ended).toBe(2);
  clock.advance(500);
  expect(list.startIndex).toBeGreaterThan(5);
});

it.each<[string, (l: List) => void, places: number[][], size: number[]]>([
  [
    'a grid that fits its width',
    (l) => {
      // Two rows and a gap need 410 of the 420, so the third entry starts a new line.
      l.size(420, 200);
      l.spaceX = 10;
    },
    [
      [0, 0],
      [210, 0],
      [0, 50],
    ],
    [420, 200],
  ],
  [
    'a row as long as its entries',
    (l) => {
      // Without a set size the list measures itself: 20 of margin, three rows of 200 and two gaps
      // of 10 make 640; 5, 50 and 5 make 60.
      l.size(Number.NaN, Number.NaN);
      l.repeatY = 1;
      l.spaceX = 10;
      l.margin = '5,0,5,20';
    },
    [
      [20, 5],
      [230, 5],
      [440, 5],
    ],
    [640, 60],
  ],
  [
    'pages',
    (l) => {
      l.size(Number.NaN, Number.NaN);
      l.repeatX = 1;
      l.repeatY = 2;
      // Pages count from 0 and hold two entries here, so the second page has only the third entry,
      // yet keeps its full height of 100.
      l.page = 1;
    },
    [[0, 0]],
    [200, 100],
  ],
])('stands as %s', (_, prepare, places, size) => {
  const list = Stage.root.addChild(new List());
  list.itemRender = Row;
  list.array = numbers(3);
  prepare(list);
  expect(list.cells.map((c) => [c.x, c.y])).toEqual(places);
  expect([list.width, list.height]).toEqual(size);
});

it('selects by a tap and tells it once', () => {
  const heard: number[] = [];
  const list = makeList((l) => {
    l.array = numbers(4);
    l.selectEnable = true;
    l.selectHandler = (index: number) => heard.push(index);
  });
  // The taps meet rows 1, 1 and 2; the repeated one must stay silent.
  for (const y of [60, 60, 110]) {
    pointer.down(10, y);
    pointer.up(10, y);
  }
  expect(heard).toEqual([1, 2]);
  expect(list.selectedItem).toBe(20);
});

it('measures cells that are as large as what they show, also when it was laid out before there were any', () => {
  class Tab extends Sprite {
    override get dataSource() {
      return super.dataSource;
    }
    override set dataSource(width: number) {
      super.dataSource = width;
      this.size(width || 0, width || 0);
    }
  }
  const list = Stage.root.addChild(new List());
  Object.assign(list, { itemRender: Tab, repeatY: 1, spaceX: 12 });
  expect(list.width).toBe(0);
  list.array = [36, 36, 36];
  clock.advance(20);
  // Each cell is 36 wide with a gap of 12, hence steps of 48.
  expect(list.cells.map(({ x }) => x)).toEqual([0, 48, 96]);
});

it.each([1, 3])('makes slow first cells one by one, and all at once for who asks (%i in a line)', (lanes) => {
  // This time moves only when a row is built, by 20 ms each, so the list believes that its cells
  // are slow.
  let now = 0;
  setSources({ stopwatch: () => now });
  class Slow extends Row {
    constructor() {
      super();
      now += 20;
    }
  }
  const list = makeList((l) => {
    l.itemRender = Slow;
    l.width *= lanes;
    l.array = numbers(300);
  });
  // The first one had been made to be measured.
  expect(drawn).toEqual(['0:0', '1:10']);
  clock.advance(20);
  expect(drawn.slice(2)).toEqual(['2:20', '3:30']);
  list.height = 300;
  // Asked for directly, the cell must be there without another frame.
  expect(list.getCell(5)).toBeTruthy();
});
