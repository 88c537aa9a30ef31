export class Rect {
  constructor(
    public x = 0,
    public y = 0,
    public width = 0,
    public height = 0,
  ) {}

  get right(): number {
    return this.x + this.width;
  }

  get bottom(): number {
    return this.y + this.height;
  }

  get isEmpty(): boolean {
    return this.width <= 0 || this.height <= 0;
  }

  setTo(x: number, y: number, width: number, height: number): this {
    this.x = x;
    this.y = y;
    this.width = width;
    this.height = height;
    return this;
  }

  contains(x: number, y: number): boolean {
    return x >= this.x && y >= this.y && x < this.x + this.width && y < this.y + this.height;
  }

  /** The part that both cover; empty when they don't touch. */
  intersection(other: Rect): Rect {
    const x = Math.max(this.x, other.x);
    const y = Math.max(this.y, other.y);
    const width = Math.min(this.right, other.right) - x;
    const height = Math.min(this.bottom, other.bottom) - y;
    return width > 0 && height > 0 ? new Rect(x, y, width, height) : new Rect();
  }

  /** Grows until the other fits in. Empty ones count for nothing. */
  add(other: Rect): this {
    if (other.isEmpty) return this;
    if (this.isEmpty) return this.setTo(other.x, other.y, other.width, other.height);
    const x = Math.min(this.x, other.x);
    const y = Math.min(this.y, other.y);
    return this.setTo(x, y, Math.max(this.right, other.right) - x, Math.max(this.bottom, other.bottom) - y);
  }

  clone(): Rect {
    return new Rect(this.x, this.y, this.width, this.height);
  }
}
