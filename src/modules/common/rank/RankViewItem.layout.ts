import { label, node, onPaper, row, title } from '@/component/layout';

export default node('View', { width: 672, height: 136 }, [
  row({ x: 0, y: 0, width: 672, height: 136 }),
  node('Image', { var: 'groupImage', x: 22, y: 23, width: 90, height: 90 }),
  title({ var: 'titleLabel', fontSize: 32, x: 134, y: 20, width: 300, height: 44 }),
  label({ text: '榜首', fontSize: 20, color: onPaper.soft, x: 134, y: 72, height: 40 }),
  title({ var: 'nameLabel', fontSize: 24, color: onPaper.number, x: 184, y: 72, width: 330, height: 40 }),
  label({
    var: 'scoreLabel',
    fontSize: 22,
    color: onPaper.soft,
    align: 'right',
    x: 340,
    y: 24,
    width: 190,
    height: 40,
  }),
  node('Sprite', { var: 'headView', x: 548, y: 18 }),
]);
