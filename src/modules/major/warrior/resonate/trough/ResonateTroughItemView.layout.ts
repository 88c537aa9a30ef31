/*
 * Lays out one slot cell: a ground, the hero's square at the left, and to its right a name with a
 * single line beneath it.
 */
import { itemCell, node, row, rowOwn, title } from '@/component/layout';

const ground = { x: 3, y: 5, width: 318, height: 98 };
/**
 * Shared by `lineBox` and `costBox`, which lie on the same spot, so only one of them may show
 * something at a time.
 */
const line = { x: 110, y: 56, width: 204, height: 34 };

export default node('View', { width: 324, height: 106 }, [
  row(ground),
  rowOwn({ var: 'freeGround', ...ground }),
  itemCell({ var: 'cellBox', x: 16, y: 13, size: 80 }),
  node('Image', { var: 'mark', x: 56, y: 53, anchorX: 0.5, anchorY: 0.5 }),
  title({ var: 'nameLabel', fontSize: 24, x: 110, y: 16, height: 38 }),
  node('Box', { var: 'lineBox', ...line }),
  node('Box', { var: 'costBox', ...line }),
]);
