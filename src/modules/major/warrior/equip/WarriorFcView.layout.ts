import { board, gold, heading, label, node, onDark, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '戰力詳情', mark: '俠', height: 760 }, [
  board({ x: 36, y: 64, width: 600, height: 150 }),
  node('Box', { var: 'headBox', x: 62, y: 87 }),
  title({ var: 'nameLabel', fontSize: 30, color: gold[100], x: 190, y: 86, height: 44 }),
  label({ var: 'levelLabel', fontSize: 24, color: onDark.soft, right: 64, y: 86, height: 44 }),
  title({ var: 'fcLabel', fontSize: 44, color: onDark.number, x: 190, y: 134, height: 58 }),
  heading({ text: '屬性', x: 0, width: 672, y: 234 }),
  node('Box', { var: 'attrBox', x: 60, y: 274, width: 560 }),
  heading({ text: '戰力來源', x: 0, width: 672, y: 508 }),
  node('Box', { var: 'shareBox', x: 56, y: 556, width: 560 }),
]);
