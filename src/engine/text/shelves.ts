/** A place in a page, in its pixels. */
export interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Shelf {
  y: number;
  height: number;
  /** What is free, from left to right: beginnings and ends in turn. */
  gaps: number[];
  used: number;
}

/** Shelves have heights in such steps, so that texts of nearly the same size share them. */
const STEP = 4;

/** Gives out places in a square page and takes them back. Texts of one size stand in rows, like books. */
export class Shelves {
  /** From top to bottom, without gaps; an unused shelf can be cut and joined. */
  private readonly shelves: Shelf[];

  constructor(readonly size: number) {
    this.shelves = [{ y: 0, height: size, gaps: [0, size], used: 0 }];
  }

  get isEmpty(): boolean {
    return this.shelves.length === 1 && this.shelves[0].used === 0;
  }

  take(width: number, height: number): Place | null {
    const wanted = Math.min(Math.ceil(height / STEP) * STEP, this.size);
    if (width > this.size || height > this.size) return null;
    let free = -1;
    for (let i = 0; i < this.shelves.length; i++) {
      const shelf = this.shelves[i];
      if (shelf.height < wanted) continue;
      if (shelf.used === 0) {
        if (free < 0 || shelf.height < this.shelves[free].height) free = i;
      } else if (shelf.height <= wanted * 1.25) {
        const x = takeGap(shelf, width);
        if (x >= 0) return { x, y: shelf.y, width, height };
      }
    }
    if (free < 0) return null;
    const shelf = this.shelves[free];
    if (shelf.height > wanted) {
      const rest = { y: shelf.y + wanted, height: shelf.height - wanted, gaps: [0, this.size], used: 0 };
      this.shelves.splice(free + 1, 0, rest);
      shelf.height = wanted;
    }
    return { x: takeGap(shelf, width), y: shelf.y, width, height };
  }

  giveBack({ x, y, width }: Place): void {
    const index = this.shelves.findIndex((shelf) => shelf.y === y);
    const shelf = this.shelves[index];
    shelf.used--;
    if (shelf.used > 0) {
      addGap(shelf.gaps, x, x + width);
      return;
    }
    shelf.gaps = [0, this.size];
    this.join(index);
    this.join(index - 1);
  }

  /** Makes one shelf of two unused neighbours. */
  private join(index: number): void {
    const upper = this.shelves[index];
    const lower = this.shelves[index + 1];
    if (!upper || !lower || upper.used || lower.used) return;
    upper.height += lower.height;
    this.shelves.splice(index + 1, 1);
  }
}

function takeGap(shelf: Shelf, width: number): number {
  const { gaps } = shelf;
  for (let i = 0; i < gaps.length; i += 2) {
    const x = gaps[i];
    if (gaps[i + 1] - x < width) continue;
    if (gaps[i + 1] - x === width) gaps.splice(i, 2);
    else gaps[i] += width;
    shelf.used++;
    return x;
  }
  return -1;
}

function addGap(gaps: number[], from: number, to: number): void {
  let i = 0;
  while (i < gaps.length && gaps[i] < from) i += 2;
  gaps.splice(i, 0, from, to);
  // An end that equals the next beginning is no border any more.
  if (i + 2 < gaps.length && gaps[i + 2] === to) gaps.splice(i + 1, 2);
  if (i > 0 && gaps[i - 1] === from) gaps.splice(i - 1, 2);
}
