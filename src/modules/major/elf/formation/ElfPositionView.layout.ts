import { gold, iconButton, node, skin, title } from '@/component/layout';
import { rimmed } from '../layoutParts';

export default node('View', { width: 200, height: 100 }, [
  node('Image', { var: 'baseView', skin: 'ui/elf/position_bg.png', width: 200, height: 100 }),
  node('Sprite', { var: 'figureBox', x: 100, y: 44 }),
  iconButton('plus', { var: 'plusView', x: 72, y: -30, width: 56, height: 56, mouseEnabled: false }),
  skin('lock', { var: 'lockView', x: 77, y: -12, width: 46, height: 52 }),
  node('Box', { var: 'starBox', x: 0, y: 46, width: 200, height: 30 }),
  skin('plate', { x: 6, y: 78, width: 188, height: 40 }),
  title({
    var: 'nameLabel',
    fontSize: 24,
    ...rimmed,
    stroke: 0,
    x: 48,
    y: 78,
    width: 136,
    height: 38,
    align: 'center',
  }),
  node('Image', { var: 'roundView', x: 0, y: 72, width: 52, height: 52, skin: 'ui/kit/stepOn.png' }),
  title({ var: 'roundLabel', fontSize: 28, color: gold[100], x: 0, y: 72, width: 52, height: 50, align: 'center' }),
]);
