/*
 * Lays out a head, a name and two bars on the same spot, the later one over the red one that
 * trails behind it.
 */
import { bar, board, gold, node, title } from '@/component/layout';

export default node('View', { width: 470, height: 92 }, [
  board({ x: 34, y: 0, width: 436, height: 92 }),
  node('Sprite', { var: 'headBox', x: -4, y: -4 }),
  title({ var: 'nameLabel', fontSize: 25, color: gold[100], x: 108, y: 8, height: 34 }),
  bar({ var: 'redBar', x: 106, y: 48, width: 344, height: 30 }),
  bar({ var: 'hpBar', color: 'Red', x: 106, y: 48, width: 344, height: 30 }),
]);
