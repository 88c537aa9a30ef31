import { gold, node, paper, plate, skin, title } from '@/component/layout';

/** Over an open screen, hanging from its upper bar: so low that buttons below keep their names. */
export default node('View', { height: 40 }, [
  plate({ left: 0, right: 0, y: 0, height: 40 }),
  skin('sealMark', { x: 12, y: 5, width: 30, height: 30 }),
  title({ var: 'markLabel', fontSize: 18, color: paper[50], anchorX: 0.5, anchorY: 0.5, x: 27, y: 20 }),
  title({ var: 'titleLabel', fontSize: 22, color: gold[100], x: 52, y: 6, height: 28 }),
  node('Box', { var: 'textBox', y: 5, width: 230, height: 30 }),
]);
