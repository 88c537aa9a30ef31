import { type Part, type Picture, TextureSource } from '../texture/Texture';
import { clock } from '../time/Clock';
import { stopwatch } from '../time/sources';
import { Pieces } from './Pieces';

/** Pixels of loaded pictures that go to the card in one frame: more would be felt as a jerk. Large ones take several. */
const FRAME_PIXELS = 512 * 1024;

/** A picture's place on the card. */
interface Place {
  destroy(): void;
}

/** What the card holds of one of our pictures. */
export interface Held<P extends Place = Place> {
  place: P;
  /** The version that it has whole. */
  version: number;
  /** What is on its way, and how many of its rows are there. */
  picture: Picture | null;
  rows: number;
}

interface Way<P extends Place> {
  makePlace(width: number, height: number): P;
  /** Without a part: all of the picture. */
  send(place: P, picture: Picture, part?: Part): void;
}

/** Knows which of our pictures the card holds, and sends what it lacks of those that a frame shows. */
export class Pictures<P extends Place> {
  /** Pictures sent since the last frame began, and whether more wait for the next one. */
  uploads = 0;
  waits = false;
  readonly pieces = new Pieces<P>((...all) => this.card.send(...all));
  private readonly held = new Set<TextureSource>();
  /** Loaded pictures that go to the card whether or not anything shows them. */
  private readonly ahead = new Set<TextureSource>();
  private sent = 0;

  constructor(private readonly card: Way<P>) {
    TextureSource.onPixels = (source) => {
      this.ahead.add(source);
      this.waits = true;
    };
  }

  /** Forgets pictures that were given back, and begins to count anew. */
  beginFrame(): void {
    this.sent = 0;
    this.uploads = 0;
    this.waits = false;
    for (const source of this.held) {
      const held = source.onCard as Held<P>;
      // One that was given back and has come again since the last frame still has to be sent.
      if (source.restore && source.picture && held.version === source.version && clock.spare > 0) {
        // The browser gives a large picture's memory back at once, which takes long.
        const start = stopwatch();
        source.dropPixels();
        clock.spare -= stopwatch() - start;
        held.picture = null;
      }
      if (!source.destroyed) continue;
      held.place.destroy();
      source.onCard = null;
      this.held.delete(source);
    }
  }

  /** Says that this frame wants to show a picture. False: it can't, since the card doesn't have it whole yet. */
  readonly prepare = (source: TextureSource): boolean => {
    source.drawnAt = clock.now;
    const known = source.onCard as Held<P> | null;
    if (known?.version === source.version) return true;
    const { picture } = source;
    if (!picture) {
      source.restore?.();
      return false;
    }
    const held = this.heldOf(source, picture);
    // What is drawn here, as texts are, may still change until the frame is complete.
    return source.restore ? this.sendRows(source, picture, held) : true;
  };

  /**
   * Sends loaded pictures before anything shows them, in the time that this frame has left. Else a large one would come some
   * frames after the words that stand on it.
   */
  sendAhead(): void {
    for (const source of this.ahead) {
      const { picture } = source;
      const isNeeded = picture && !source.isOnCard;
      if (isNeeded && !(clock.spare > 0 && this.sendRows(source, picture, this.heldOf(source, picture)))) {
        this.waits = true;
        return;
      }
      this.ahead.delete(source);
    }
  }

  /** Sends what has changed of the pictures that are drawn here, once all of the frame has been gone through. */
  sendChanged(): void {
    for (const source of this.held) {
      const { picture, changed, restore } = source;
      const held = source.onCard as Held<P>;
      if (restore || !picture || source.drawnAt !== clock.now || held.version === source.version) continue;
      const { width, height } = picture;
      this.pieces.send(held.place, picture, held.rows && changed.length ? changed : [{ x: 0, y: 0, width, height }]);
      held.rows = height;
      held.version = source.version;
      changed.length = 0;
      this.uploads++;
    }
  }

  /** After a lost card: all is sent again, and what had its pixels only there has to be loaded first. */
  recover(): void {
    for (const source of this.held) {
      Object.assign(source.onCard as Held<P>, { version: NOTHING, rows: 0 });
      if (!source.picture) source.destroy();
      // A show may wait for it unseen.
      else if (source.restore) this.ahead.add(source);
    }
  }

  private heldOf(source: TextureSource, picture: Picture): Held<P> {
    if (source.onCard) return source.onCard as Held<P>;
    const place = this.card.makePlace(picture.width, picture.height);
    const held: Held<P> = { place, version: NOTHING, picture: null, rows: 0 };
    source.onCard = held;
    this.held.add(source);
    return held;
  }

  /** Sends as many rows as this frame has room for. True when these were the last ones. */
  private sendRows(source: TextureSource, picture: Picture, held: Held<P>): boolean {
    const { width, height } = picture;
    if (held.picture !== picture) {
      held.picture = picture;
      held.rows = 0;
    }
    const first = held.rows;
    // Now and then the browser has to ask the system for memory first, and a single piece takes long.
    while (held.rows < height && (clock.spare > 0 || !this.sent)) {
      const rows = this.nextRows(width, height - held.rows);
      if (!rows) break;
      const start = stopwatch();
      this.pieces.send(held.place, picture, [{ x: 0, y: held.rows, width, height: rows }]);
      this.sent += rows * width;
      held.rows += rows;
      clock.spare -= stopwatch() - start;
    }
    if (held.rows > first) this.uploads++;
    if (held.rows < height) {
      this.waits = true;
      return false;
    }
    held.version = source.version;
    return true;
  }

  /** How many of the rows that are left go now. None: the frame has no room for them. */
  private nextRows(width: number, left: number): number {
    const room = Math.floor((FRAME_PIXELS - this.sent) / width);
    if (this.pieces.areTaken) return Math.min(left, room, Pieces.rows(width));
    return left <= room || !this.sent ? left : 0;
  }
}

/** The version of a picture that the card doesn't have whole. */
const NOTHING = -1;
