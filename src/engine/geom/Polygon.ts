/** An area with corners, for taps on things that are no rectangles. */
export class Polygon {
  /** x and y of each corner in turn. */
  constructor(readonly points: readonly number[]) {}

  contains(x: number, y: number): boolean {
    const p = this.points;
    let inside = false;
    for (let i = 0, j = p.length - 2; i < p.length; j = i, i += 2) {
      const xi = p[i]!;
      const yi = p[i + 1]!;
      const xj = p[j]!;
      const yj = p[j + 1]!;
      if (yi > y !== yj > y && x < ((xj - xi) * (y - yi)) / (yj - yi) + xi) inside = !inside;
    }
    return inside;
  }
}
