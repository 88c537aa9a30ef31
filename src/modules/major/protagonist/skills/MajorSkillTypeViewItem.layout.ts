import { bar, label, node, onPaper, redDot, row, title } from '@/component/layout';

export default node('View', { width: 326, height: 116 }, [
  row({ var: 'bg', x: 0, y: 0, width: 326, height: 116 }),
  node('Box', { var: 'iconBox', x: 14, y: 13 }),
  title({ var: 'nameLabel', x: 114, y: 14, height: 40 }),
  label({
    var: 'usedLabel',
    text: '使用中',
    fontSize: 18,
    bold: true,
    color: onPaper.good,
    right: 18,
    y: 20,
    height: 30,
  }),
  bar({ var: 'expBar', x: 114, y: 66, width: 194 }),
  label({ var: 'noteLabel', fontSize: 20, color: onPaper.soft, x: 114, y: 62, height: 34 }),
  redDot({ var: 'tipView', x: 300, y: -4 }),
]);
