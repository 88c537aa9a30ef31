import { board, gold, node, paper, skin, title } from '@/component/layout';

export default node('View', { width: 430, height: 88 }, [
  board({ x: 0, y: 0, width: 430, height: 88 }),
  skin('sealMark', { x: 20, y: 20, width: 48, height: 48 }),
  title({ var: 'markLabel', fontSize: 27, color: paper[50], anchorX: 0.5, anchorY: 0.5, x: 44, y: 44 }),
  title({ var: 'titleLabel', fontSize: 25, color: gold[100], x: 84, y: 14, height: 30 }),
  node('Box', { var: 'textBox', x: 84, y: 46, width: 326, height: 32 }),
]);
