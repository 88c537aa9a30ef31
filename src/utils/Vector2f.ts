/** A place on a map. */
export class Vector2f {
  constructor(
    public x = 0,
    public y = 0,
  ) {}
}
