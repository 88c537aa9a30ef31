import type { Part, Picture } from '../texture/Texture';
import { stopwatch } from '../time/sources';

/** A larger piece of a picture costs many times as much: the browser has to ask the system for new memory each time. */
const PIECE_PIXELS = 16 * 1024;

/** Even a slow phone copies a piece in less. */
const USUAL_MS = 0.5;
/** So many pieces tell how long one takes. What else the phone does holds up some of them, but not most. */
const MANY = 16;
/** A browser that goes through all of a picture with so many pieces is quick with none of them. */
const LARGE = 64;
/** After each trial of the whole so many times more. */
const LATER_TRIALS = 4;
/** The whole has to be so many times quicker than its pieces, since these can be spread over several frames. */
const QUICKER = 4;

/**
 * Sends pictures to the card in pieces. Some browsers go through all of a picture for each piece of it: where the whole is much
 * quicker than all its pieces, pictures go whole from then on.
 */
export class Pieces<P> {
  /** The card takes parts of a picture, for less than the whole costs. */
  areTaken = true;
  /** What the last ones took, in ms, and how many are looked at together. */
  private readonly times: number[] = [];
  private trial = MANY;
  /** Quick pieces of large pictures. After many of them no whole is tried any more: it would only be felt as a jerk. */
  private quick = 0;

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
    const pieces = (picture.width * picture.height) / PIECE_PIXELS;
    if (pieces >= LARGE && ms <= USUAL_MS) this.quick++;
    if (this.quick >= MANY || this.times.push(ms) < this.trial) return;
    const usual = this.times.splice(0).sort((a, b) => a - b)[this.trial >> 1]!;
    // A small picture costs as much whole.
    if (usual <= USUAL_MS || pieces < MANY) return;
    this.trial *= LATER_TRIALS;
    this.areTaken = this.time(place, picture) * QUICKER > usual * pieces;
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
