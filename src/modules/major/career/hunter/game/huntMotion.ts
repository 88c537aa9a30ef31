type Place = { x: number; y: number };

/** Something round. */
export interface Target extends Place {
  radius: number;
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The aim from the bow to a finger: degrees from straight up, to the right. A finger beside or below the bow aims sideways. */
export function aimAt({ x, y }: Place, bow: Place): number {
  return (Math.atan2(x - bow.x, Math.max(1, bow.y - y)) * 180) / Math.PI;
}

/** So far along an arrow's heading, which counts from straight up. */
export function ahead({ x, y }: Place, heading: number, way: number): Place {
  return { x: x + Math.sin(radians(heading)) * way, y: y - Math.cos(radians(heading)) * way };
}

/** What the way from one point to another strikes first. An arrow flies far in one frame, so that its tip alone would miss. */
export function struckFirst<T extends Target>(from: Place, to: Place, targets: readonly T[]): T | null {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const length = Math.hypot(dx, dy) || 1;
  let first: T | null = null;
  let nearest = Number.POSITIVE_INFINITY;
  for (const target of targets) {
    const [x, y] = [target.x - from.x, target.y - from.y];
    const along = Math.max(0, Math.min(length, (x * dx + y * dy) / length));
    const beside = Math.hypot(x - (dx * along) / length, y - (dy * along) / length);
    if (beside > target.radius || along >= nearest) continue;
    nearest = along;
    first = target;
  }
  return first;
}

/** What crosses the field. `heading` counts from straight down. */
export interface Walker extends Target {
  heading: number;
  /** It is inside, and the sides hold it. */
  isInside: boolean;
}

/** Moves it, and turns it back at the sides. */
export function walk(walker: Walker, way: number, width: number): void {
  const { radius } = walker;
  walker.x += Math.sin(radians(walker.heading)) * way;
  walker.y += Math.cos(radians(walker.heading)) * way;
  walker.isInside ||= walker.x >= radius && walker.x <= width - radius;
  if (!walker.isInside || (walker.x >= radius && walker.x <= width - radius)) return;
  const side = walker.x < radius ? radius : width - radius;
  walker.x = 2 * side - walker.x;
  walker.heading = -walker.heading;
}
