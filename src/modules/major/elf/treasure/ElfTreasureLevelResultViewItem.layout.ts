import { node, row, skin } from '@/component/layout';
import { filling } from '../layoutParts';

export default node('View', { width: 500, height: 78 }, [
  row(filling),
  node('Box', { var: 'textBox', x: 24, y: 0, width: 390, height: 78 }),
  skin('tick', { right: 22, centerY: 0 }),
]);
