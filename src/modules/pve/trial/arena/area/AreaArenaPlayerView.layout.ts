import { node, smallButton } from '@/component/layout';

/** Its origin lies between the fighter's feet. */
export default node('View', { width: 0, height: 0 }, [
  node('Image', { var: 'stageView', x: -120, y: -150, width: 240, height: 280 }),
  node('Sprite', { var: 'figureBox' }),
  node('Sprite', { var: 'textView' }),
  smallButton({ var: 'attackBtn', label: '挑戰', x: -58, y: 94 }),
]);
