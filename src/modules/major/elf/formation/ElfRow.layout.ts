import { itemCell, label, node, onPaper, row, smallButton, title } from '@/component/layout';
import { filling } from '../layoutParts';

export default node('View', { width: 600, height: 116 }, [
  row(filling),
  itemCell({ var: 'cellBox', x: 12, y: 8, size: 96 }),
  title({ var: 'nameLabel', fontSize: 27, x: 124, y: 16, height: 38 }),
  label({ var: 'factLabel', color: onPaper.soft, x: 124, y: 62, height: 32 }),
  smallButton({ var: 'actBtn', right: 16, centerY: 0 }),
]);
