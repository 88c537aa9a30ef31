import { label, node, onPaper, row, smallButton, title } from '@/component/layout';

export default node('View', { width: 600, height: 136 }, [
  row({ var: 'bg', x: 0, y: 0, width: 600, height: 136 }),
  node('Box', { var: 'iconBox', x: 16, y: 23 }),
  title({ var: 'nameLabel', x: 120, y: 12, height: 40 }),
  label({ var: 'usedLabel', fontSize: 18, bold: true, color: onPaper.good, right: 150, y: 18, height: 30 }),
  node('Box', { var: 'descTxt', x: 120, y: 58, width: 334 }),
  smallButton({ var: 'button', x: 468, y: 43 }),
]);
