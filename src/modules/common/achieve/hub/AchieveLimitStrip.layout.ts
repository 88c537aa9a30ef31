/*
 * Keeps a window of 560 between the arrows, exactly as wide as one item.
 */
import { board, node } from '@/component/layout';
import { arrow } from '../limit/arrows';

export default node('View', { width: 692, height: 96 }, [
  board({ x: 0, y: 0, width: 692, height: 96 }),
  node('Box', { var: 'itemBox', x: 66, y: 0, width: 560, height: 96 }),
  arrow('leftBtn', -1, { x: 12, y: 20 }),
  arrow('rightBtn', 1, { x: 624, y: 20 }),
]);
