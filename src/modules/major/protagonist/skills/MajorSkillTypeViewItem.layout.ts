import { bar, label, node, onPaper, redDot, row, title } from '@/component/layout';

export default node('View', { width: 326, height: 116 }, [
  row({ var: 'bg', left: 0, right: 0, y: 0, height: 116 }),
  node('Box', { var: 'iconBox', x: 14, y: 13 }),
  title({ var: 'nameLabel', x: 114, y: 14, height: 40 }),
  label({
    var: 'usedLabel',
    text: '使用中',
    fontSize: 18,
    bold: true,
    color: onPaper.good,
    x: 208,
    width: 100,
    align: 'right',
    y: 20,
    height: 30,
  }),
  bar({ var: 'expBar', x: 114, y: 66, width: 194 }),
  label({ var: 'noteLabel', fontSize: 20, color: onPaper.soft, x: 114, y: 62, height: 34 }),
  node('Box', { var: 'descTxt', x: 338, y: 18, width: 300 }),
  redDot({ var: 'tipView', right: 0, y: -4 }),
]);
