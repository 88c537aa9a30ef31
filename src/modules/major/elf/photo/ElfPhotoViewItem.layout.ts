import { gold, label, node, onDark, skin, title } from '@/component/layout';
import { filling, rimmed } from '../layoutParts';

export default node('View', { width: 204, height: 320 }, [
  node('Image', { var: 'photoView', x: 0, y: 0, width: 204, height: 320 }),
  skin('wareCover', { var: 'coverView', ...filling }),
  skin('cardFrame0', { var: 'frameView', ...filling }),
  title({ var: 'nameLabel', fontSize: 28, ...rimmed, centerX: 0, y: 242, height: 38 }),
  label({ var: 'kindLabel', fontSize: 20, color: onDark.soft, centerX: 0, y: 280, height: 28 }),
  node('Box', { var: 'readyView', ...filling }, [
    skin('plate', { centerX: 0, y: 124, width: 156, height: 52 }),
    title({ text: '點擊啟動', color: gold[100], centerX: 0, y: 124, height: 50 }),
    node('Image', { skin: 'ui/custom/new.png', right: 8, y: 8, width: 44, height: 44 }),
  ]),
  node('Sprite', { var: 'activateView', x: 102, y: 150 }),
]);
