/*
 * The picture fills the whole cell; name and state share the veil's top and height, so both texts
 * stand on the darkened strip.
 */
import { gold, label, node, onDark, title, veil } from '@/component/layout';

export default node('View', { width: 616, height: 300 }, [
  node('Image', { var: 'picture', width: 616, height: 300 }),
  veil({ x: 12, y: 236, width: 592, height: 52 }),
  title({ var: 'nameLabel', fontSize: 30, color: gold[100], x: 32, y: 236, height: 52 }),
  label({ var: 'stateLabel', color: onDark.soft, right: 32, y: 236, height: 52 }),
]);
