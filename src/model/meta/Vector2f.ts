/** A place on a map. */
export class Vector2f {
  constructor(
    public x = 0,
    public y = 0,
  ) {}

  static create(x: number, y: number): Vector2f {
    return new Vector2f(x, y);
  }

  clone(): Vector2f {
    return new Vector2f(this.x, this.y);
  }
}
