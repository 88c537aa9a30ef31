/** Where a tile lies that is on no floor: in the left or in the right stack. */
export const [LEFT_STACK, RIGHT_STACK] = [-1, -2];

/** A tile. */
export class FloorItem {
  /** It can be taken, and shows bright. */
  show = false;
  /** It stands in the row. */
  waiting = false;
  /** It is on its way there. */
  flying = false;
  private key = '';

  /** `x` and `y`: its cell. `z`: its floor, from 1 up, or its stack. `type`: its picture. */
  constructor(
    public x: number,
    public y: number,
    public z: number,
    public type: number,
  ) {}

  /** The place to which it was dealt. A shuffle moves the tile, but it stays the same one. */
  getKey(): string {
    this.key ||= `${this.x}_${this.y}_${this.z}`;
    return this.key;
  }
}
