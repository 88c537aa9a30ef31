import type { TextureSource } from '../texture/Texture';

/** Words a corner: its point is x and y; its look the place in the picture, the colour, and what is added to it with the flags. */
export const CORNER_POINT = 2;
export const CORNER_LOOK = 3;
export const QUAD_POINTS = 4 * CORNER_POINT;
export const QUAD_LOOKS = 4 * CORNER_LOOK;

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

/** Quads for which there is room from the start. Making more takes long, and a large screen would need it as it opens. */
const MANY = 4096;

let lastDrawId = 0;

/** Words of all quads, and which quads have others than in the last frame. */
export class QuadWords {
  words = new Uint32Array(0);
  /** The same memory. */
  floats = new Float32Array(0);
  /** The first quad that has changed, and the one after the last. */
  from = Number.POSITIVE_INFINITY;
  to = 0;
  /** The last frame's. They are put aside only before another quad comes into the place of one of them. */
  private old = new Uint32Array(0);
  private oldCount = 0;
  private hasOld = false;

  constructor(
    /** Words a quad. */
    readonly size: number,
  ) {}

  /** Makes room for so many quads. */
  grow(room: number): void {
    const { words, old } = this;
    this.words = new Uint32Array(room * this.size);
    this.words.set(words);
    this.floats = new Float32Array(this.words.buffer);
    this.old = new Uint32Array(room * this.size);
    this.old.set(old);
  }

  /** Begins a frame. The last one had so many quads. */
  begin(oldCount: number): void {
    this.oldCount = oldCount;
    this.hasOld = false;
    this.from = Number.POSITIVE_INFINITY;
    this.to = 0;
  }

  /** Must be told before other quads come to the places from one index to another. */
  replace(from: number, to: number): void {
    if (!this.hasOld) this.old.set(this.words.subarray(0, this.oldCount * this.size));
    this.hasOld = true;
    this.change(from, to);
  }

  /** The quads from one index to another get new words in their places: nobody asks for their old ones. */
  change(from: number, to: number): void {
    if (from < this.from) this.from = from;
    if (to > this.to) this.to = to;
  }

  /** Brings quads of the last frame to another index. */
  bring(from: number, count: number, to: number): void {
    this.replace(to, to + count);
    this.words.set(this.old.subarray(from * this.size, (from + count) * this.size), to * this.size);
  }
}

/**
 * Collects the quads of a whole frame, so that the card gets them in one piece and in as few draws as possible. What looks as
 * it did in the last frame is taken over from there.
 */
export class Batch {
  readonly points = new QuadWords(QUAD_POINTS);
  readonly looks = new QuadWords(QUAD_LOOKS);
  /** Quads that have room. */
  room = 0;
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
  /** Quads of the last frame that still have to be brought over, in one go with their neighbours. */
  private keptFrom = 0;
  private keptTo = 0;
  private keptCount = 0;

  constructor(
    /** Pictures that the card can read in one draw. */
    private readonly maxSources: number,
    /** Puts a picture on the card, if it isn't there. False: it can't be drawn yet. */
    private readonly prepare: (source: TextureSource) => boolean,
  ) {
    this.reserve(MANY);
  }

  clear(): void {
    this.points.begin(this.count);
    this.looks.begin(this.count);
    for (const draw of this.draws) {
      for (let slot = 0; slot < this.maxSources; slot++) if (!(draw.used & (1 << slot))) draw.sources[slot] = null;
      draw.used = 0;
    }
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
    this.bringKept();
    this.closeDraw();
    const pass = this.passes.at(-1);
    if (pass) pass.endDraw = this.drawCount;
  }

  /** Makes room for more quads. */
  reserve(quads: number): void {
    const needed = this.count + quads;
    if (needed <= this.room) return;
    this.room = Math.max(needed, this.room * 2);
    this.points.grow(this.room);
    this.looks.grow(this.room);
  }

  /** Gives the index of a new quad, for which there is room. */
  add(): number {
    this.looks.replace(this.count, this.count + 1);
    this.points.replace(this.count, this.count + 1);
    return this.count++;
  }

  /** The same for a quad that the last frame has in this very place, with the same look: only its points are new. */
  move(): number {
    this.points.change(this.count, this.count + 1);
    return this.count++;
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
    if (keptFrom === keptTo) return;
    this.points.bring(keptFrom, keptCount, keptTo);
    this.looks.bring(keptFrom, keptCount, keptTo);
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
