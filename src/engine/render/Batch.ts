import type { TextureSource } from '../texture/Texture';

/** Words a corner: x, y, place in the picture, colour, what is added to it with the flags. */
export const CORNER_WORDS = 5;
export const QUAD_WORDS = 4 * CORNER_WORDS;

/** Flags in the last byte of a corner, beside the slot of its picture. */
export const GRAY = 16;
/** The colour counts double, since a byte ends at "as it is". */
export const DOUBLE = 32;
/** Plain colour, without a picture. */
export const PLAIN = 64;

/** Quads that the card draws in one go. */
export interface Draw {
  first: number;
  count: number;
  readonly sources: TextureSource[];
}

export type PassKind = 'normal' | 'mask' | 'blur';

/** Draws that go into one target, one after the other. */
export interface Pass {
  kind: PassKind;
  /** Number of the page that is drawn into; -1 for the screen. */
  page: number;
  /** 0 is the screen; what a level shows was drawn on the next one. */
  level: number;
  clear: boolean;
  firstDraw: number;
  endDraw: number;
}

let lastDrawId = 0;

/** Collects the quads of a whole frame, so that the card gets them in one piece and in as few draws as possible. */
export class Batch {
  floats = new Float32Array(1024 * QUAD_WORDS);
  words = new Uint32Array(this.floats.buffer);
  count = 0;
  drawCount = 0;
  readonly passes: Pass[] = [];
  readonly draws: Draw[] = [];
  /** Turns pixels of the target into the card's own measure, which runs from -1 to 1. */
  scaleX = 1;
  scaleY = 1;
  originX = 0;
  originY = 0;
  private draw: Draw | null = null;
  private drawId = 0;

  constructor(
    /** Pictures that the card can read in one draw. */
    private readonly maxSources: number,
    /** Puts a picture on the card, if it isn't there. False: it can't be drawn yet. */
    private readonly prepare: (source: TextureSource) => boolean,
  ) {}

  clear(): void {
    this.count = 0;
    this.drawCount = 0;
    this.passes.length = 0;
    this.draw = null;
  }

  /** What follows goes into another target. Pages have their first line at the bottom, as the card reads pictures. */
  begin(kind: PassKind, page: number, level: number, width: number, height: number, clear: boolean): void {
    this.end();
    this.passes.push({ kind, page, level, clear, firstDraw: this.drawCount, endDraw: 0 });
    const up = page < 0 ? -1 : 1;
    this.scaleX = 2 / width;
    this.scaleY = (2 / height) * up;
    this.originX = -1;
    this.originY = -up;
  }

  end(): void {
    this.closeDraw();
    const pass = this.passes.at(-1);
    if (pass) pass.endDraw = this.drawCount;
  }

  /** Makes room for more quads. */
  reserve(quads: number): void {
    const needed = (this.count + quads) * QUAD_WORDS;
    if (needed <= this.floats.length) return;
    const words = new Uint32Array(Math.max(needed, this.words.length * 2));
    words.set(this.words);
    this.words = words;
    this.floats = new Float32Array(words.buffer);
  }

  /** The slot in which the next quad finds its picture; -1 when it can't be drawn yet. */
  slotOf(source: TextureSource): number {
    if (this.draw && source.boundFor === this.drawId) return source.slot;
    if (!this.prepare(source)) return -1;
    let draw = this.open();
    if (draw.sources.length === this.maxSources) {
      this.closeDraw();
      draw = this.open();
    }
    source.boundFor = this.drawId;
    source.slot = draw.sources.length;
    draw.sources.push(source);
    return source.slot;
  }

  /** Begins a draw unless one is open: for plain quads, which need no picture. */
  open(): Draw {
    if (this.draw) return this.draw;
    this.drawId = ++lastDrawId;
    const draw = this.draws[this.drawCount] ?? { first: 0, count: 0, sources: [] };
    this.draws[this.drawCount++] = draw;
    draw.first = this.count;
    draw.sources.length = 0;
    this.draw = draw;
    return draw;
  }

  private closeDraw(): void {
    const { draw } = this;
    if (!draw) return;
    draw.count = this.count - draw.first;
    if (!draw.count) this.drawCount--;
    this.draw = null;
  }
}
