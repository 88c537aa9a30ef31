import { Flagable } from '@/model/meta/Flagable';
import type { FinalsNode } from './FinalsNode';

/** One of the four groups in which the first three rounds are fought. */
export class FinalsGroup extends Flagable {
  /** The player has chosen it. */
  static readonly FLAG_SELECTED = 1;
  /** The player is one of its eight. */
  static readonly FLAG_IN_GROUP = 4;

  /** The root of its part of the tree. */
  node: FinalsNode | null = null;

  constructor(
    readonly type: number,
    readonly groupName: string,
    /** Who the player is in the tree: he himself, or his team. */
    private readonly ownId: () => number,
  ) {
    super();
  }

  updateInGroup(flag: number): void {
    this.setFlag(flag, !!this.node?.holds(this.ownId()));
  }
}
