import { label, node, onPaper, row, title } from '@/component/layout';

export default node('View', { width: 624, height: 88 }, [
  row({ x: 0, y: 0, width: 624, height: 88 }),
  title({ var: 'rankLabel', fontSize: 28, color: onPaper.number, align: 'center', x: 8, y: 0, width: 76, height: 88 }),
  node('Image', { var: 'badgeImage', x: 92, y: 10, width: 68, height: 68 }),
  title({ var: 'nameLabel', fontSize: 24, x: 182, y: 8, width: 300, height: 40, overflow: 'hidden' }),
  label({
    var: 'leaderLabel',
    fontSize: 20,
    color: onPaper.soft,
    x: 182,
    y: 44,
    width: 300,
    height: 36,
    overflow: 'hidden',
  }),
  label({ var: 'levelLabel', fontSize: 22, color: onPaper.soft, align: 'right', x: 480, y: 0, width: 124, height: 88 }),
]);
