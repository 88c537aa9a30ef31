import { type FinalsMatch, FinalsNode } from './FinalsNode';

export interface FinalsTreeRecord {
  type?: number;
  round?: number;
  inFinals?: boolean;
  openView?: boolean;
  /** When the next round begins; 0 after the last one. */
  nextTime?: number;
  /** Whom the player takes for the champion, or 0. */
  battleChampinId?: number;
  nodes: FinalsMatch[];
}

/** From this round on the last seven nodes are one bracket. */
const SEMI_FINAL = 4;

/** The knock-out of the best 32. */
export class FinalsTree {
  /** Null until one has come. */
  root: FinalsNode | null = null;
  /** The round of the bracket, from 1; 1 also before the first, and 6 once the final is decided. */
  type = 0;
  round = 0;
  /** The player is still in. */
  inFinals = false;
  openView = false;
  nextTime = 0;

  private nodes = new Map<number, FinalsNode>();

  /** The groups are over. */
  get isFinal(): boolean {
    return this.type >= SEMI_FINAL;
  }

  /** What is told to all leaves out whether the player is still in. */
  setData(record: FinalsTreeRecord): void {
    const { type = 0, round = 0, inFinals = this.inFinals, openView = false, nextTime = 0, nodes = [] } = record;
    Object.assign(this, { type, round, inFinals, openView, nextTime });
    this.nodes = new Map(nodes.map((match) => [match.index, new FinalsNode(match.index, match)]));
    for (const node of this.nodes.values()) {
      const parent = this.search(node.index >> 1);
      if (!parent) continue;
      node.parent = parent;
      parent[node.index % 2 ? 'right' : 'left'] = node;
    }
    this.root = this.search(1);
  }

  /** The first node that passes the test, by its index; 0 without one. */
  find(test: (node: FinalsNode) => boolean): number {
    return [...this.nodes.values()].find(test)?.index ?? 0;
  }

  search(index: number): FinalsNode | null {
    return this.nodes.get(index) ?? null;
  }
}
