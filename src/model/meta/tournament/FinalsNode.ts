/** What has become of the match of one node. Below all matches it names who enters there. */
export interface FinalsMatch {
  /** 1 is the final, and the children of n are 2n and 2n + 1. */
  index: number;
  /** 1 from the beginning of its round until it is decided. */
  status: number;
  /** 0 until it is decided. */
  winnerId: number;
  /** The games that either side has won. */
  wins?: [left: number, right: number];
}

/** A node of the knock-out: a match, or the place of a finalist. */
export class FinalsNode {
  left: FinalsNode | null = null;
  right: FinalsNode | null = null;
  parent: FinalsNode | null = null;

  constructor(
    readonly index: number,
    public data: FinalsMatch | null = null,
  ) {}

  /** 1 where the finalists enter, one more with each round. */
  get depth(): number {
    return this.left ? this.left.depth + 1 : 1;
  }

  get isFought(): boolean {
    return this.data?.status === 1;
  }

  /** 0 until it is known who comes out of it. */
  get winnerId(): number {
    return Math.max(0, this.data?.winnerId ?? 0);
  }

  getRootNode(): FinalsNode {
    return this.parent?.getRootNode() ?? this;
  }

  /** Whether that finalist has entered somewhere below. */
  holds(id: number): boolean {
    if (this.left || this.right) return !!(this.left?.holds(id) || this.right?.holds(id));
    return id > 0 && this.winnerId === id;
  }
}
