import { button, gold, node, plate, title } from '@/component/layout';

export default node('View', { width: 720, height: 384 }, [
  node('Image', { var: 'ledgeImg', width: 720, height: 384 }),
  node('Sprite', { var: 'guardView' }),
  plate({ centerX: 0, y: 300, width: 138, height: 46 }),
  title({ var: 'numLabel', fontSize: 25, color: gold[100], centerX: 0, y: 300, height: 44 }),
  node('Sprite', { var: 'starView', x: 360, y: 362 }),
  button({ var: 'attackBtn', label: '挑戰', labelSize: 28, x: 520, y: 268, width: 168, height: 68 }),
]);
