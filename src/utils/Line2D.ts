import { Vector2f } from './Vector2f';

type Place = { x: number; y: number };

/** A place this near to a line lies on it. */
const HAIR = 0.01;

/** Sides as a map counts them, with y running down: left of a line that runs to the right is what lies lower on the screen. */
export const PointClassification = { ON_LINE: 0, LEFT_SIDE: 1, RIGHT_SIDE: 2 } as const;

/** The straight stretch between two places. */
export class Line2D {
  /** For a question that is answered at once; nobody may keep it. */
  static readonly CACHE2 = new Line2D();

  private readonly a = new Vector2f();
  private readonly b = new Vector2f();

  constructor(a?: Place, b?: Place) {
    if (a && b) this.init(a, b);
  }

  init(a: Place, b: Place): this {
    Object.assign(this.a, { x: a.x, y: a.y });
    Object.assign(this.b, { x: b.x, y: b.y });
    return this;
  }

  getPointA(): Vector2f {
    return this.a;
  }

  getPointB(): Vector2f {
    return this.b;
  }

  length(): number {
    return Math.hypot(this.b.x - this.a.x, this.b.y - this.a.y);
  }

  /** On which side a place lies, if the line went on without end. */
  classifyPoint(place: Place): number {
    const off = this.cross(place.x - this.a.x, place.y - this.a.y);
    if (Math.abs(off) <= HAIR * this.length()) return PointClassification.ON_LINE;
    return off > 0 ? PointClassification.LEFT_SIDE : PointClassification.RIGHT_SIDE;
  }

  /** The place between the ends that lies nearest. */
  getNearest(x: number, y: number): Vector2f {
    const { a, b } = this;
    const [dx, dy] = [b.x - a.x, b.y - a.y];
    const share = Math.max(0, Math.min(1, ((x - a.x) * dx + (y - a.y) * dy) / (dx * dx + dy * dy || 1)));
    return new Vector2f(a.x + dx * share, a.y + dy * share);
  }

  /** The place lies between the ends, no further than `reach` from the line. */
  isOn({ x, y }: Place, reach = HAIR): boolean {
    const nearest = this.getNearest(x, y);
    return Math.hypot(nearest.x - x, nearest.y - y) <= reach;
  }

  /** Where the two cross; null when they don't, or run side by side. */
  intersection(other: Line2D): Vector2f | null {
    const { a, b } = this;
    const turn = this.cross(other.b.x - other.a.x, other.b.y - other.a.y);
    if (!turn) return null;
    const own = other.cross(a.x - other.a.x, a.y - other.a.y) / turn;
    const theirs = this.cross(a.x - other.a.x, a.y - other.a.y) / turn;
    if (own < 0 || own > 1 || theirs < 0 || theirs > 1) return null;
    return new Vector2f(a.x + (b.x - a.x) * own, a.y + (b.y - a.y) * own);
  }

  private cross(dx: number, dy: number): number {
    return (this.b.x - this.a.x) * dy - (this.b.y - this.a.y) * dx;
  }
}
