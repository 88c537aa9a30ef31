import { board, gold, node, paper, skin, title } from '@/component/layout';

export default node('View', { width: 300, height: 88 }, [
  board({ x: 0, y: 0, width: 300, height: 88 }),
  skin('sealMark', { x: 16, y: 20, width: 48, height: 48 }),
  title({ var: 'markLabel', fontSize: 27, color: paper[50], anchorX: 0.5, anchorY: 0.5, x: 40, y: 44 }),
  title({ var: 'titleLabel', fontSize: 25, color: gold[100], x: 76, y: 14, height: 30 }),
  node('Box', { var: 'textBox', x: 76, y: 46, width: 206, height: 32 }),
]);
