import type { Part, Picture } from '../texture/Texture';
import { stopwatch } from '../time/sources';

/** A larger piece of a picture costs many times as much: the browser has to ask the system for new memory each time. */
const PIECE_PIXELS = 16 * 1024;

/** Even a slow phone copies a piece in less. Some browsers measure whole ms only, so just the sum of many tells. */
const USUAL_MS = 0.5;
/** Now and then a single piece takes long in any browser. No more of it counts than this. */
const MOST_MS = 1.5;
/** So many ms more than usual the pieces have to take before the whole is tried, and each time more. */
const FIRST_TRIAL = 6;
const LATER_TRIALS = 4;
/** The whole has to be so many times quicker than its pieces, since these can be spread over several frames. */
const QUICKER = 4;
/** Pieces of a picture that can tell something: a small one costs as much whole. */
const MANY = 16;

/**
 * Sends pictures to the card in pieces. Some browsers go through all of a picture for each piece of it: where the whole is much
 * quicker than all its pieces, pictures go whole from then on.
 */
export class Pieces<P> {
  /** The card takes parts of a picture, for less than the whole costs. */
  areTaken = true;
  /** By how many ms the last pieces were slower than usual, and by how many they have to be. */
  private lost = 0;
  private trial = FIRST_TRIAL;
  /** All that they took, and how many they were. */
  private taken = 0;
  private count = 0;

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
    this.lost += Math.min(ms, MOST_MS) - USUAL_MS;
    this.taken += ms;
    this.count++;
    const pieces = (picture.width * picture.height) / PIECE_PIXELS;
    if (this.lost >= this.trial && pieces >= MANY) {
      this.trial *= LATER_TRIALS;
      this.areTaken = this.time(place, picture) * QUICKER > (this.taken / this.count) * pieces;
    } else if (this.lost > 0) return;
    this.lost = this.taken = this.count = 0;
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
