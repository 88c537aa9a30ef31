import { label, node, row, smallButton, title } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';

export default node('View', { width: 574, height: 104 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Sprite', { var: 'iconView', x: 54, y: 52 }),
  title({ var: 'nameLabel', x: 104, y: 16, height: 36 }),
  label({ var: 'descLabel', x: 104, y: 54, height: 30, fontSize: 20, color: onPaper.soft }),
  smallButton({ var: 'button', label: '前往', right: 18, y: 27 }),
]);
