import type { Part, Picture } from '../texture/Texture';
import { stopwatch } from '../time/sources';

/** A larger piece of a picture costs many times as much: the browser has to ask the system for new memory each time. */
const PIECE_PIXELS = 16 * 1024;

/** Even a slow phone copies a piece in less. Now and then one takes longer in any browser. */
const SLOW_MS = 2;
/** By so many the slow pieces have to be ahead of the others before the whole is tried, and each time by more. */
const FIRST_TRIAL = 6;
const LATER_TRIALS = 4;
/** Pieces of a picture that can tell something: a small one costs as much whole. */
const MANY = 16;

/**
 * Sends pictures to the card in pieces. Some browsers go through all of a picture for each piece of it: where the whole takes no
 * longer, pictures go whole from then on.
 */
export class Pieces<P> {
  /** The card takes parts of a picture, for less than the whole costs. */
  areTaken = true;
  /** By how many the slow ones are ahead, and by how many they have to be. */
  private slow = 0;
  private trial = FIRST_TRIAL;

  /** `toCard` without a part sends all of the picture. */
  constructor(private readonly toCard: (place: P, picture: Picture, part?: Part) => void) {}

  /** Rows of one piece. */
  static rows(width: number): number {
    return Math.max(1, Math.floor(PIECE_PIXELS / width));
  }

  send(place: P, picture: Picture, parts: readonly Part[]): void {
    if (!this.areTaken) this.time(place, picture);
    else for (const piece of parts.flatMap(cut)) if (this.areTaken) this.sendPiece(place, picture, piece);
  }

  private sendPiece(place: P, picture: Picture, piece: Part): void {
    const ms = this.time(place, picture, piece);
    this.slow = Math.max(0, this.slow + (ms > SLOW_MS ? 1 : -1));
    if (this.slow < this.trial || picture.width * picture.height < MANY * PIECE_PIXELS) return;
    this.slow = 0;
    this.trial *= LATER_TRIALS;
    this.areTaken = this.time(place, picture) > 2 * ms;
  }

  private time(place: P, picture: Picture, part?: Part): number {
    const start = stopwatch();
    this.toCard(place, picture, part);
    return stopwatch() - start;
  }
}

function cut({ x, y, width, height }: Part): Part[] {
  const rows = Pieces.rows(width);
  const pieces: Part[] = [];
  for (let top = y; top < y + height; top += rows)
    pieces.push({ x, y: top, width, height: Math.min(rows, y + height - top) });
  return pieces;
}
