import { node, smallButton } from '@/component/layout';

export default node('View', { width: 224, height: 560 }, [
  node('Image', { var: 'ground', width: 224, height: 560 }),
  node('Sprite', { var: 'figureBox', x: 112, y: 390 }),
  node('Sprite', { var: 'textBox', width: 224, height: 560 }),
  smallButton({ var: 'battleBtn', label: '挑戰', x: 37, y: 482, width: 150, height: 54, labelSize: 26 }),
]);
