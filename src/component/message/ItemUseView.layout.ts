import { board, iconButton, itemCell, node, onDark, smallButton, title } from '@/component/layout';

export default node('View', { width: 388, height: 78 }, [
  board({ x: 0, y: 0, width: 388, height: 78 }),
  itemCell({ var: 'cell', x: 11, y: 9, size: 60 }),
  title({ var: 'nameLabel', fontSize: 21, color: onDark.text, wordWrap: true, x: 80, y: 9, width: 132, height: 60 }),
  smallButton({ var: 'useBtn', label: '使用', pays: true, x: 214, y: 14 }),
  iconButton('close', { var: 'closeBtn', x: 334, y: 17, width: 44, height: 44 }),
]);
