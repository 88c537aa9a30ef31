import { gold, label, node, onDark, title } from '@/component/layout';

export default node('View', { width: 672, height: 200 }, [
  node('Image', { var: 'groupImage', x: 0, y: 0, width: 672, height: 200 }),
  title({ var: 'titleLabel', fontSize: 40, color: gold[100], x: 118, y: 32, height: 60 }),
  label({ text: '榜首', color: onDark.soft, x: 32, y: 110, height: 36 }),
  title({ var: 'nameLabel', color: onDark.text, x: 88, y: 110, height: 36 }),
  label({ var: 'scoreLabel', bold: true, color: onDark.number, x: 88, y: 148, height: 32 }),
  node('Sprite', { var: 'headView', x: 488, y: 26 }),
]);
