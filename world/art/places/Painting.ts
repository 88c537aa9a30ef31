import { at, between, type Point, pts, type Random, random } from '../draw';
import type { Piece, Scene } from '../stand';
import { isFree, isInside, type Patch } from '../walkable';

/** Something that stands, drawn with its foot at (0, 0). */
export interface Prop {
  body: string;
  /** How far it reaches to each side, and up. */
  half: number;
  high: number;
  /** Its shape, where that is far from a box. */
  outline?: Point[];
}

/** Shadows, plumes and banks reach so far beyond what a thing is measured by. */
const RIM = 60;
/** Nobody steps nearer to the water. */
const BANK = 18;

/**
 * A place of the story, painted together with its ways, so that the two agree: nobody walks on water, nor where
 * something is drawn that he would have to pass behind. Whatever lies is painted in the order in which it comes,
 * whatever stands from the far to the near.
 */
export class Painting {
  readonly r: Random;
  /** Where those like to be who walk about by themselves. */
  wayPoints: Point[] = [];
  private readonly patches: Patch[];
  private readonly waters: Point[][] = [];
  private readonly squares: Point[][] = [];
  private readonly clear: Point[] = [];
  private readonly lying: Piece[] = [];
  private readonly standing: (Piece & { x: number; y: number; half: number })[] = [];
  private readonly above: Piece[] = [];

  /** `ground`: how far one can walk at most. */
  constructor(
    readonly name: string,
    readonly width: number,
    readonly height: number,
    ground: string,
  ) {
    this.r = random(name);
    this.patches = [{ outline: pts(ground), free: true }];
  }

  /** Paints on the ground. Only the cells near `around` are drawn with it. */
  lay(around: Point[], body: string): void {
    this.lying.push(pieceOf(around, body));
  }

  /** Paints over everything: mist and light. */
  veil(around: Point[], body: string): void {
    this.above.push(pieceOf(around, body));
  }

  /** Water; its shore runs clockwise. */
  flood(shore: Point[], body: string): void {
    this.lay(shore, body);
    this.waters.push(shore);
    this.block(widen(shore, BANK));
  }

  /** More ground. */
  open(outline: Point[]): void {
    this.patches.push({ outline, free: true });
  }

  block(outline: Point[]): void {
    this.patches.push({ outline, free: false });
  }

  /** A way over the water. */
  bridge(outline: Point[], body: string): void {
    this.lay(outline, body);
    this.open(outline);
  }

  /** Ground that is one area of the map, whatever lies around it: a box can stand in it, or a bridge close it. */
  square(outline: Point[]): void {
    this.block(outline);
    this.squares.push(outline);
  }

  /** Something that is meant to be seen: nothing grows before it. */
  put(x: number, y: number, prop: Prop): void {
    const outline = this.stand(x, y, prop);
    if (this.isInWay(outline)) this.block(outline);
    this.keepClear([
      [x, y - prop.high * 0.25],
      [x, y - prop.high * 0.7],
    ]);
  }

  /** Nothing grows over these places. */
  keepClear(places: Point[]): void {
    this.clear.push(...places);
  }

  /** Fills the dry land of an area with things, about `step` apart, wherever there is room. */
  scatter(area: Point[], step: number, make: (r: Random) => Prop): void {
    for (const [x, y] of this.spots(area, step)) {
      if (!this.waters.some((shore) => isInside(shore, x, y))) this.grow(x, y, make(this.r));
    }
  }

  /** Lines a shore with things, wherever there is room. */
  line(shore: Point[], step: number, make: (r: Random) => Prop): void {
    const { r } = this;
    for (const [x, y] of along(shore, step)) this.grow(x + between(r, -14, 14), y + between(r, -10, 14), make(r));
  }

  /** Places all over an area, about `step` apart. */
  spots(area: Point[], step: number): Point[] {
    const { left, right, top, bottom } = boundsOf(area);
    const spots: Point[] = [];
    for (let y = top; y < bottom; y += step * 0.6) {
      for (let x = left - between(this.r, 0, step); x < right; x += step) {
        const spot = [x + between(this.r, 0, step * 0.7), y + between(this.r, 0, step * 0.5)].map(Math.round) as Point;
        if (isInside(area, ...spot)) spots.push(spot);
      }
    }
    return spots;
  }

  finish(): Scene {
    const { width, height, patches, lying, standing, above, squares, wayPoints } = this;
    return {
      width,
      height,
      ground: patches,
      squares,
      wayPoints,
      pieces: [...lying, ...standing.sort((a, b) => a.y - b.y), ...above],
    };
  }

  private grow(x: number, y: number, prop: Prop): void {
    const outline = outlineOf(prop, x, y);
    const isTaken = this.standing.some(
      (other) => Math.abs(other.x - x) < other.half * 0.8 && Math.abs(other.y - y) < 24,
    );
    const hides = this.clear.some((place) => isInside(outline, ...place));
    if (!isTaken && !hides && !this.isInWay(outline)) this.stand(x, y, prop);
  }

  private stand(x: number, y: number, prop: Prop): Point[] {
    const outline = outlineOf(prop, x, y);
    this.standing.push({ ...pieceOf(outline, at(x, y, prop.body)), x, y, half: prop.half });
    return outline;
  }

  private isInWay(outline: Point[]): boolean {
    const isGround = ([x, y]: Point) => isFree(this.patches, x, y) || this.squares.some((one) => isInside(one, x, y));
    return along([...outline, outline[0]], 40).some(isGround);
  }
}

/** Places on a line of points, `step` apart at most. */
export function along(path: Point[], step: number): Point[] {
  return path.slice(1).flatMap(([bx, by], i) => {
    const [ax, ay] = path[i];
    const count = Math.ceil(Math.hypot(bx - ax, by - ay) / step);
    return Array.from({ length: count }, (_, k): Point => [ax + ((bx - ax) * k) / count, ay + ((by - ay) * k) / count]);
  });
}

export function boundsOf(points: Point[]) {
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  return { left: Math.min(...xs), right: Math.max(...xs), top: Math.min(...ys), bottom: Math.max(...ys) };
}

/** The same thing looking the other way. Not for what has writing on it. */
export const mirrored = (prop: Prop): Prop => ({
  ...prop,
  body: at(0, 0, prop.body, '-1 1'),
  outline: prop.outline?.map(([x, y]) => [-x, y]),
});

function pieceOf(around: Point[], body: string): Piece {
  const { left, right, top, bottom } = boundsOf(around);
  return { left: left - RIM, right: right + RIM, top: top - RIM, bottom: bottom + RIM, body };
}

function outlineOf({ half, high, outline }: Prop, x: number, y: number): Point[] {
  const own = outline ?? pts(`${-half} ${-high}, ${half} ${-high}, ${half} 10, ${-half} 10`);
  return own.map(([dx, dy]) => [Math.round(x + dx), Math.round(y + dy)]);
}

function widen(outline: Point[], by: number): Point[] {
  return outline.map(([x, y], i) => {
    const [before, after] = [outline.at(i - 1)!, outline[(i + 1) % outline.length]];
    const [dx, dy] = [after[0] - before[0], after[1] - before[1]];
    const share = by / Math.hypot(dx, dy);
    return [Math.round(x + dy * share), Math.round(y - dx * share)];
  });
}
