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
  /** The same as long as its pictures keep their slots, from one frame to the next. */
  id: number;
  first: number;
  count: number;
  /** By slot. Those that the last frame needed keep theirs. */
  readonly sources: (TextureSource | null)[];
  /** Bits of the slots that this frame needs. */
  used: number;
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

/**
 * Collects the quads of a whole frame, so that the card gets them in one piece and in as few draws as possible. What looks as
 * it did in the last frame is taken over from there.
 */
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
  /** The last frame's. */
  private old = new Uint32Array(this.floats.length);
  /** Quads of the last frame that still have to be brought over, in one go with their neighbours. */
  private keptFrom = 0;
  private keptTo = 0;
  private keptCount = 0;
  /** The quads from one index to another are not what they were in the last frame. Up to `sameTo`, the ones after them are. */
  private changedFrom = 0;
  private changedTo = 0;
  private sameTo = 0;
  /** What the last frame has changed: the words still lack it, since they are those of the frame before. */
  private lacks = { from: 0, to: 0 };

  constructor(
    /** Pictures that the card can read in one draw. */
    private readonly maxSources: number,
    /** Puts a picture on the card, if it isn't there. False: it can't be drawn yet. */
    private readonly prepare: (source: TextureSource) => boolean,
  ) {}

  clear(): void {
    const { words } = this;
    const isGrown = this.old.length < words.length;
    this.lacks = isGrown ? { from: 0, to: this.count } : this.changed;
    this.words = isGrown ? new Uint32Array(words.length) : this.old;
    this.floats = new Float32Array(this.words.buffer);
    this.old = words;
    for (const draw of this.draws) {
      for (let slot = 0; slot < this.maxSources; slot++) if (!(draw.used & (1 << slot))) draw.sources[slot] = null;
      draw.used = 0;
    }
    this.count = this.changedFrom = this.changedTo = this.sameTo = 0;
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
    this.bringKept();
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
    const { slot } = source;
    const { draw } = this;
    if (draw && draw.sources[slot] === source && draw.used & (1 << slot)) return slot;
    return this.prepare(source) ? this.bind(source) : -1;
  }

  /** Puts a picture into the first slot, the only one that a blur reads. The whole pass shows no other. */
  bindFirst(source: TextureSource): void {
    this.prepare(source);
    const draw = this.open();
    if (draw.sources[0] !== source) {
      draw.id = ++lastDrawId;
      draw.sources.fill(null);
      draw.sources[0] = source;
    }
    draw.used = 1;
    source.slot = 0;
  }

  /** Begins a draw unless one is open: for plain quads, which need no picture. */
  open(): Draw {
    if (this.draw) return this.draw;
    const draw = this.draws[this.drawCount] ?? this.newDraw();
    this.draws[this.drawCount++] = draw;
    draw.first = this.count;
    this.draw = draw;
    return draw;
  }

  /** Index of the draw that the next quad goes into, unless it needs a new one. */
  get drawIndex(): number {
    return this.draw ? this.drawCount - 1 : this.drawCount;
  }

  /** Takes quads over from the last frame, where they lay in a draw with these pictures. False: they have to be made anew. */
  keep(from: number, count: number, drawId: number, slots: number): boolean {
    const draw = this.open();
    if (draw.id !== drawId) return false;
    for (let slot = 0, missing = slots & ~draw.used; missing >> slot; slot++) {
      if (!((missing >> slot) & 1)) continue;
      const source = draw.sources[slot];
      // None: it was cut away before the draw began anew with other pictures.
      if (!source || !this.prepare(source)) return false;
      draw.used |= 1 << slot;
    }
    if (from !== this.keptFrom + this.keptCount || this.count !== this.keptTo + this.keptCount) {
      this.bringKept();
      this.keptFrom = from;
      this.keptTo = this.count;
    }
    this.keptCount += count;
    this.reserve(count);
    this.count += count;
    return true;
  }

  private bringKept(): void {
    const { keptFrom, keptTo, keptCount } = this;
    if (!keptCount) return;
    this.keptCount = 0;
    const end = keptFrom + keptCount;
    if (keptFrom !== keptTo) {
      this.copyOld(keptFrom, end, keptTo);
      return;
    }
    const { from, to } = this.lacks;
    const first = Math.max(from, keptFrom);
    this.copyOld(first, Math.min(to, end), first);
    if (this.changedFrom === keptTo) this.changedFrom += keptCount;
    if (this.sameTo !== keptTo) this.changedTo = keptTo;
    this.sameTo = end;
  }

  private copyOld(from: number, end: number, to: number): void {
    if (end > from) this.words.set(this.old.subarray(from * QUAD_WORDS, end * QUAD_WORDS), to * QUAD_WORDS);
  }

  /** The quads that are not what they were in the last frame, from the first of them to the last. */
  get changed(): { from: number; to: number } {
    return { from: this.changedFrom, to: this.sameTo === this.count ? this.changedTo : this.count };
  }

  private bind(source: TextureSource): number {
    let draw = this.open();
    let slot = this.findSlot(draw, source);
    if (slot < 0) {
      this.closeDraw();
      draw = this.open();
      slot = this.findSlot(draw, source);
    }
    if (slot < 0) {
      // The last frame had sixteen others here.
      draw.id = ++lastDrawId;
      draw.sources.fill(null);
      draw.used = 0;
      slot = source.slot;
    }
    draw.sources[slot] = source;
    draw.used |= 1 << slot;
    source.slot = slot;
    return slot;
  }

  private findSlot({ sources }: Draw, source: TextureSource): number {
    const own = sources.indexOf(source);
    if (own >= 0) return own;
    // Where the draw before has it, the card needn't be told anew.
    if (sources[source.slot] === null) return source.slot;
    return sources.indexOf(null);
  }

  private newDraw(): Draw {
    return { id: ++lastDrawId, first: 0, count: 0, sources: Array(this.maxSources).fill(null), used: 0 };
  }

  private closeDraw(): void {
    const { draw } = this;
    if (!draw) return;
    draw.count = this.count - draw.first;
    if (!draw.count) this.drawCount--;
    this.draw = null;
  }
}
