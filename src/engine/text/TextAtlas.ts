import { changes } from '../display/changes';
import { Stage } from '../stage/Stage';
import { Texture, TextureSource } from '../texture/Texture';
import { clock } from '../time/Clock';
import { stopwatch } from '../time/sources';
import { Font, preparePen } from './Font';
import { type Place, Shelves } from './shelves';

const PAGE_SIZE = 1024;
/** How long an unseen text keeps its place: long enough to come back to a screen, short for a count-down. */
const KEPT_MS = 5000;
const SWEPT_EVERY_MS = 1000;
/** Time in which nothing was drawn doesn't count, or a screen that stood still would lose all texts at its next change. */
const LONGEST_FRAME_MS = 100;

/** What is drawn into a page. */
export interface Ink {
  font: Font;
  size: number;
  fill: string | null;
  rim: string | null;
  rimWidth: number;
}

/** A piece of text that lies in a page. */
export class AtlasPiece {
  lastShown = 0;

  constructor(
    readonly key: string,
    readonly font: Font,
    readonly page: Page,
    readonly place: Place,
    readonly texture: Texture,
    /** Where its left end and its baseline lie in the texture, in pixels. */
    readonly originX: number,
    readonly originY: number,
    /** Pixels a stage unit. */
    readonly scale: number,
  ) {}
}

/** A picture full of texts, whose pixels the renderer sends again when its version has changed. */
class Page {
  readonly shelves = new Shelves(PAGE_SIZE);
  readonly source: TextureSource;
  readonly pen: CanvasRenderingContext2D;

  constructor() {
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = PAGE_SIZE;
    // Drawn by the processor, since the page is read back for each upload.
    this.pen = canvas.getContext('2d', { willReadFrequently: true })!;
    preparePen(this.pen);
    this.source = new TextureSource(canvas, PAGE_SIZE, PAGE_SIZE);
  }
}

/** Keeps the texts that show, each drawn once, on a few pages from which the renderer draws them in one batch. */
export class TextAtlas {
  /** Counts the times when all texts lost their places, because fonts or the stage's resolution changed. */
  generation = 0;
  private readonly pages: Page[] = [];
  private readonly pieces = new Map<string, AtlasPiece>();
  /** Pixels a stage unit. Texts are drawn at the size in which they show, so that they are sharp. */
  private resolution = 1;
  private now = 0;
  private clockTime = 0;
  private lastSweep = 0;
  /** This frame has drawn a new text. */
  private hasDrawn = false;

  constructor() {
    Font.events.on('change', this, this.clear);
    Font.events.on('titles', this, this.dropTitles);
  }

  get pageCount(): number {
    return this.pages.length;
  }

  clear(): void {
    for (const page of this.pages) page.source.destroy();
    this.pages.length = 0;
    this.pieces.clear();
    this.generation++;
    changes.count++;
  }

  /** Whether new texts may be drawn in this frame, which is true for one at least. If not, there will be another frame. */
  get hasTime(): boolean {
    this.pass();
    if (clock.spare > 0 || !this.hasDrawn) return true;
    changes.count++;
    return false;
  }

  /** Says that the pieces show in this frame. False when one of them has lost its place. */
  keep(pieces: readonly AtlasPiece[]): boolean {
    this.pass();
    for (const piece of pieces) {
      if (piece.texture.destroyed) return false;
      piece.lastShown = this.now;
    }
    return true;
  }

  get(text: string, ink: Ink): AtlasPiece {
    this.pass();
    const key = `${text}\n${ink.font.id}${ink.size}${ink.fill}${ink.rim}${ink.rimWidth}`;
    let piece = this.pieces.get(key);
    if (!piece) {
      const start = stopwatch();
      piece = this.draw(key, text, ink);
      this.pieces.set(key, piece);
      clock.spare -= stopwatch() - start;
      this.hasDrawn = true;
    }
    piece.lastShown = this.now;
    return piece;
  }

  private draw(key: string, text: string, { font, size, fill, rim, rimWidth }: Ink): AtlasPiece {
    const em = font.width(text);
    // What is too large for a page is drawn smaller and shown larger.
    const scale = Math.min(this.resolution, (PAGE_SIZE - 8) / (Math.max(em + 0.3, 1.5) * size + rimWidth));
    const pixels = size * scale;
    // Accents, tails and leaning letters reach a little beyond their box.
    const edge = Math.ceil((rimWidth / 2) * scale + pixels * 0.11) + 1;
    const originY = Math.ceil(pixels * 0.95) + edge;
    const width = Math.ceil(em * pixels) + edge * 2;
    const height = originY + Math.ceil(pixels * 0.2) + edge;
    const { page, place } = this.findPlace(width, height);
    const { pen } = page;
    const x = place.x + edge;
    const y = place.y + originY;
    // Where a text is drawn smaller, the pixels around it show at its edge: earlier texts have left theirs there.
    const left = Math.max(0, place.x - 1);
    const top = Math.max(0, place.y - 1);
    const right = Math.min(PAGE_SIZE, place.x + width + 1);
    const bottom = Math.min(PAGE_SIZE, place.y + height + 1);
    pen.clearRect(left, top, right - left, bottom - top);
    pen.font = font.css(pixels);
    if (rim) {
      pen.lineWidth = rimWidth * scale;
      pen.strokeStyle = rim;
      pen.strokeText(text, x, y);
    }
    if (fill) {
      pen.fillStyle = fill;
      pen.fillText(text, x, y);
    }
    page.source.touch(left, top, right - left, bottom - top);
    const texture = new Texture(page.source, '', place.x, place.y, width, height);
    return new AtlasPiece(key, font, page, place, texture, edge, originY, scale);
  }

  private findPlace(width: number, height: number): { page: Page; place: Place } {
    const found = this.tryPlace(width, height);
    if (found) return found;
    // Before a page is added, texts that the last pictures didn't show make room.
    this.sweep(LONGEST_FRAME_MS * 2);
    const freed = this.tryPlace(width, height);
    if (freed) return freed;
    const page = new Page();
    this.pages.push(page);
    return { page, place: page.shelves.take(width, height)! };
  }

  private tryPlace(width: number, height: number): { page: Page; place: Place } | null {
    for (const page of this.pages) {
      const place = page.shelves.take(width, height);
      if (place) return { page, place };
    }
    return null;
  }

  /** Follows the stage's size, counts the time in which pictures were drawn, and now and then takes back unused places. */
  private pass(): void {
    if (Stage.resolution !== this.resolution) {
      this.resolution = Stage.resolution;
      this.clear();
    }
    if (clock.now === this.clockTime) return;
    this.hasDrawn = false;
    this.now += Math.min(clock.now - this.clockTime, LONGEST_FRAME_MS);
    this.clockTime = clock.now;
    if (this.now - this.lastSweep < SWEPT_EVERY_MS) return;
    this.lastSweep = this.now;
    this.sweep(KEPT_MS);
  }

  /** A piece's key begins with its text. */
  private dropTitles(isNew: (char: string) => boolean = () => true): void {
    for (const piece of this.pieces.values())
      if (piece.font === Font.title && [...piece.key].some(isNew)) this.drop(piece);
    changes.count++;
  }

  private drop(piece: AtlasPiece): void {
    this.pieces.delete(piece.key);
    piece.texture.destroy();
    piece.page.shelves.giveBack(piece.place);
  }

  private sweep(kept: number): void {
    for (const piece of this.pieces.values()) {
      if (this.now - piece.lastShown > kept) this.drop(piece);
    }
    // One page stays: the next text comes soon.
    for (let i = this.pages.length - 1; i > 0; i--) {
      if (!this.pages[i].shelves.isEmpty) continue;
      this.pages[i].source.destroy();
      this.pages.splice(i, 1);
    }
  }
}

export const textAtlas = new TextAtlas();
