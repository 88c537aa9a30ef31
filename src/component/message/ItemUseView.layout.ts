import { board, gold, iconButton, itemCell, node, smallButton, title } from '@/component/layout';

export default node('View', { width: 196, height: 214 }, [
  board({ x: 0, y: 0, width: 196, height: 214 }),
  title({ var: 'nameLabel', fontSize: 21, color: gold[100], align: 'center', x: 12, y: 14, width: 172, height: 26 }),
  itemCell({ var: 'cell', x: 54, y: 48, size: 88 }),
  smallButton({ var: 'useBtn', label: '使用', x: 40, y: 148 }),
  iconButton('close', { var: 'closeBtn', x: 160, y: -18, width: 50, height: 50 }),
]);
