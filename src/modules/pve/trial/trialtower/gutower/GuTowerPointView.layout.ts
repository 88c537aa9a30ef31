import { button, gold, node, plate, title } from '@/component/layout';

export default node('View', { width: 720, height: 384 }, [
  node('Image', { var: 'ledgeImg', width: 720, height: 384 }),
  node('Sprite', { var: 'guardView' }),
  plate({ centerX: 0, y: 288, width: 280, height: 46 }),
  title({ var: 'numLabel', fontSize: 25, color: gold[100], centerX: -66, y: 288, height: 44 }),
  node('Sprite', { var: 'starView', x: 430, y: 311 }),
  button({ var: 'attackBtn', label: '挑戰', labelSize: 28, x: 520, y: 268, width: 168, height: 68 }),
]);
