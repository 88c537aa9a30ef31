import { iconButton, node } from '@/component/layout';

const arrow = { width: 32, height: 58, anchorX: 0.5, anchorY: 0.5, visible: false };

export default node('View', { width: 720, height: 870 }, [
  node('Sprite', { var: 'sceneryView' }),
  node('Sprite', { var: 'discBox' }, [node('Sprite', { var: 'haloView' }), node('Sprite', { var: 'discView' })]),
  node('Box', { var: 'figureBox', left: 0, right: 0, top: 0, bottom: 0 }),
  iconButton('arrow', { var: 'leftBtn', ...arrow, x: 38, scaleX: -1 }),
  iconButton('arrow', { var: 'rightBtn', ...arrow, right: 22 }),
]);
