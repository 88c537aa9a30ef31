/*
 * Keeps the icon's point at the left, with the name above the progress bar to its right.
 */
import { bar, node, skin, title } from '@/component/layout';

export default node('View', { width: 208, height: 104 }, [
  skin('wareSlip', { x: 0, y: 0, width: 208, height: 104 }),
  node('Sprite', { var: 'iconBox', x: 46, y: 52 }),
  title({ var: 'nameLabel', fontSize: 25, x: 88, y: 18, height: 34 }),
  bar({ var: 'doneBar', x: 88, y: 60, width: 104, height: 22 }),
]);
