// Where the nodes of a bracket stand, as seen from the one in its middle.
import type { FinalsNode } from '@/model/meta/tournament/FinalsNode';

interface Spread {
  /** How far each further column is away from the one before it. */
  columns: readonly number[];
  /** The same for the rows of a column, at the least height. */
  rows: readonly number[];
  least: number;
}

const GROUP: Spread = { columns: [99, 64, 106], rows: [0, 174, 84], least: 643 };
const FINAL: Spread = { columns: [150, 106], rows: [0, 226], least: 746 };

const sum = (list: readonly number[]) => list.reduce((all, one) => all + one, 0);

export interface PlacedNode {
  node: FinalsNode;
  /** How many columns it is away from the middle. */
  column: number;
  x: number;
  y: number;
  parent: PlacedNode | null;
}

/** All nodes from the root out to the last column. Rows spread with the height of the tree. */
export function placeNodes(root: FinalsNode, isFinal: boolean, height: number): PlacedNode[] {
  const { columns, rows, least } = isFinal ? FINAL : GROUP;
  const fixed = least - 2 * sum(rows);
  const stretch = (height - fixed) / (least - fixed);
  const places: PlacedNode[] = [];
  const add = (node: FinalsNode, parent: PlacedNode | null, side: number) => {
    const column = parent ? parent.column + 1 : 0;
    const half = parent?.parent ? Math.sign(parent.x) : side;
    const x = half * sum(columns.slice(0, column));
    const place = { node, column, x, y: parent ? parent.y + side * rows[column - 1] * stretch : 0, parent };
    places.push(place);
    if (column === columns.length) return;
    if (node.left) add(node.left, place, -1);
    if (node.right) add(node.right, place, 1);
  };
  add(root, null, 0);
  return places;
}

export type Course = 'open' | 'won' | 'champion';

/** What has become of who came out of a node: whether he has won the next match, too, and in the end the whole. */
export function courseOf(node: FinalsNode): Course {
  const { winnerId, parent } = node;
  if (!winnerId || !parent?.winnerId) return 'open';
  if (winnerId === node.getRootNode().winnerId) return 'champion';
  return winnerId === parent.winnerId ? 'won' : 'open';
}
