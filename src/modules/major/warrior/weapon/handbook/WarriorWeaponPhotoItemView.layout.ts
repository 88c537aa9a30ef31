import { ink, label, node, onDark, skin, title } from '@/component/layout';

const filling = { left: 0, right: 0, top: 0, bottom: 0 };

export default node('View', { width: 204, height: 320 }, [
  node('Sprite', { var: 'groundView' }),
  node('Image', { var: 'weaponView', x: 102, y: 132, anchorX: 0.5, anchorY: 0.5, scaleX: 0.5, scaleY: 0.5 }),
  skin('wareCover', { var: 'coverView', ...filling }),
  skin('cardFrame0', { var: 'frameView', ...filling }),
  title({
    var: 'nameLabel',
    fontSize: 28,
    color: onDark.text,
    stroke: 4,
    strokeColor: ink[900],
    centerX: 0,
    y: 242,
    height: 38,
  }),
  label({ var: 'ownerLabel', fontSize: 20, color: onDark.soft, centerX: 0, y: 280, height: 28 }),
]);
