/*
 * Lays out a card of 206 by 290. The frame covers the whole photo, and readyView comes last, so
 * its call to activate lies above all the rest.
 */
import { gold, node, skin, title } from '@/component/layout';
import { filling, rimmed } from '../layoutParts';

export default node('View', { width: 206, height: 290 }, [
  node('Image', { var: 'photoView', x: 0, y: 0, width: 206, height: 290 }),
  skin('cardFrame0', { var: 'frameView', ...filling }),
  title({ var: 'nameLabel', fontSize: 28, ...rimmed, centerX: 0, y: 210, height: 38 }),
  node('Box', { var: 'readyView', ...filling }, [
    skin('plate', { centerX: 0, y: 120, width: 150, height: 50 }),
    title({ text: '點擊啟動', color: gold[100], centerX: 0, y: 120, height: 48 }),
  ]),
]);
