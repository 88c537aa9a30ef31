import type { TextureSource } from '../texture/Texture';

/** A place on a page where something is drawn before it comes to its own place. */
export interface Room {
  kind: 'mask' | 'glow';
  page: number;
  source: TextureSource;
  x: number;
  y: number;
  width: number;
  height: number;
  /** How far the light of a glow reaches, in pixels of the page. */
  blur: number;
}

/** Neighbours must not shine into each other. */
const GAP = 2;

/** Pages a level: one for what is masked, two between which glows are blurred. */
const PAGES = 3;

interface Shelf {
  x: number;
  y: number;
  height: number;
}

/** Gives out rooms anew in each frame. What is drawn inside a room gets its own rooms on the next level's pages. */
export class Rooms {
  private readonly shelves = new Map<number, Shelf>();

  constructor(private readonly pageSource: (page: number) => TextureSource) {}

  clear(): void {
    this.shelves.clear();
  }

  /** Null when the page is full. */
  take(kind: 'mask' | 'glow', level: number, width: number, height: number): Room | null {
    const page = (level - 1) * PAGES + (kind === 'mask' ? 0 : 1);
    const source = this.pageSource(page);
    const shelf = this.shelves.get(page) ?? { x: 0, y: 0, height: 0 };
    this.shelves.set(page, shelf);
    if (shelf.x + width > source.width) {
      shelf.x = 0;
      shelf.y += shelf.height;
      shelf.height = 0;
    }
    if (shelf.x + width > source.width || shelf.y + height > source.height) return null;
    const room = { kind, page, source, x: shelf.x, y: shelf.y, width, height, blur: 0 };
    shelf.x += width + GAP;
    shelf.height = Math.max(shelf.height, height + GAP);
    return room;
  }

  /** The page into which the glows of a level are blurred first. */
  blurPage(level: number): { page: number; source: TextureSource } {
    const page = (level - 1) * PAGES + 2;
    return { page, source: this.pageSource(page) };
  }
}

/** Masked pictures are as fine as the screen, glows are not. */
export function pageSize(page: number): number {
  return page % PAGES === 0 ? 2048 : 1024;
}
