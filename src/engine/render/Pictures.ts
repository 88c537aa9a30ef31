import type { Picture, TextureSource } from '../texture/Texture';
import { clock } from '../time/Clock';

/** Pixels of new pictures that go to the card in one frame, beyond the first: more would be felt as a jerk. */
const UPLOAD_PIXELS = 1024 * 1024;

/** Stands for the version of a picture of which the card has nothing yet. */
const NOTHING = -1;

/** A picture's place on the card, and what is sent there. */
interface Pixels {
  resource: Picture | null;
  destroy(): void;
}

/** What the card holds of one of our pictures. */
export interface Held<P extends Pixels = Pixels> {
  pixels: P;
  version: number;
}

interface Way<P extends Pixels> {
  /** Makes a place for a picture. */
  place(picture: Picture): P;
  /** Sends all of its pixels, or the part that has changed. */
  send(pixels: P, part: TextureSource['changed']): void;
}

/** Knows which of our pictures the card holds, and sends what it lacks of those that a frame shows. */
export class Pictures<P extends Pixels> {
  /** Pictures sent since the last frame began, and whether more wait for the next one. */
  uploads = 0;
  waits = false;
  private readonly held = new Set<TextureSource>();
  private uploaded = 0;

  constructor(private readonly card: Way<P>) {}

  /** Forgets pictures that were given back, and begins to count anew. */
  beginFrame(): void {
    this.uploaded = 0;
    this.uploads = 0;
    this.waits = false;
    for (const source of this.held) {
      const { pixels, version } = source.onCard as Held<P>;
      // One that was given back and has come again since the last frame still has to be sent.
      if (source.restore && source.picture && version === source.version) {
        source.dropPixels();
        pixels.resource = null;
      }
      if (!source.destroyed) continue;
      pixels.destroy();
      source.onCard = null;
      this.held.delete(source);
    }
  }

  /** Says that this frame may show a picture. False: it can't, since the picture isn't here or has to wait for its turn. */
  readonly prepare = (source: TextureSource): boolean => {
    source.drawnAt = clock.now;
    const held = source.onCard as Held<P> | null;
    if (held && held.version === source.version) return true;
    const { picture } = source;
    if (!picture) {
      source.restore?.();
      return false;
    }
    if (held) return true;
    const size = picture.width * picture.height;
    if (this.uploaded && this.uploaded + size > UPLOAD_PIXELS) {
      this.waits = true;
      return false;
    }
    this.uploaded += size;
    source.onCard = { pixels: this.card.place(picture), version: NOTHING } satisfies Held<P>;
    this.held.add(source);
    return true;
  };

  /**
   * Sends what the card lacks of the pictures in this frame. Only once all sprites have been gone through, since texts are
   * added to a picture until the last of them; and also what was cut away after all, since its pixels are dropped from here on.
   */
  sendAll(): void {
    for (const source of this.held) {
      const { picture, changed } = source;
      const held = source.onCard as Held<P>;
      if (source.drawnAt !== clock.now || !picture || held.version === source.version) continue;
      const isSame = held.version !== NOTHING && held.pixels.resource === picture;
      // A picture of the same size takes the place of the old one.
      held.pixels.resource = picture;
      this.card.send(held.pixels, isSame ? changed : null);
      held.version = source.version;
      source.changed = null;
      this.uploads++;
    }
  }

  /** After a lost card: all is sent again, and what had its pixels only there has to be loaded first. */
  recover(): void {
    for (const source of this.held) {
      (source.onCard as Held<P>).version = NOTHING;
      if (!source.picture) source.destroy();
    }
  }
}
