/*
 * Starts both texts at x 100, to the right of the award cell.
 */
import { gold, node, title } from '@/component/layout';

export default node('View', { width: 560, height: 96 }, [
  title({ var: 'nameLabel', color: gold[100], x: 100, y: 14, height: 34 }),
  node('Box', { var: 'goalBox', x: 100, y: 52, width: 440, height: 30 }),
]);
