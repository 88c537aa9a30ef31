import { bar, board, gold, node, title } from '@/component/layout';

export default node('View', { width: 308, height: 116 }, [
  board({ x: 0, y: 0, width: 308, height: 116 }),
  title({ text: '隱藏成就獎勵', fontSize: 22, color: gold[100], x: 98, y: 14, height: 28 }),
  bar({ var: 'stageBar', x: 98, y: 47, width: 190, height: 22 }),
  node('Box', { var: 'textBox', x: 98, y: 75, width: 204, height: 26 }),
]);
