import { label, node, onPaper, row, rowOwn, title } from '@/component/layout';

export default node('View', { width: 624, height: 88 }, [
  row({ var: 'bg', x: 0, y: 0, width: 624, height: 88 }),
  rowOwn({ var: 'ownBg', x: 0, y: 0, width: 624, height: 88 }),
  title({ var: 'rankLabel', fontSize: 28, color: onPaper.number, align: 'center', x: 8, y: 0, width: 76, height: 88 }),
  node('Sprite', { var: 'headView', x: 88, y: 4 }),
  title({ var: 'nameLabel', fontSize: 24, x: 182, y: 0, width: 260, height: 88, overflow: 'hidden' }),
  label({ var: 'scoreLabel', fontSize: 22, color: onPaper.soft, align: 'right', x: 420, y: 0, width: 184, height: 88 }),
]);
