import { label, node, onPaper, row, smallButton, title } from '@/component/layout';

export default node('View', { width: 652, height: 142 }, [
  row({ x: 0, y: 0, width: 652, height: 142 }),
  node('Image', { var: 'giftImg', x: 12, y: 9, width: 124, height: 124 }),
  title({ var: 'nameLabel', fontSize: 28, x: 146, y: 32, height: 40 }),
  label({ var: 'scoreLabel', bold: true, color: onPaper.good, x: 146, y: 78, height: 32 }),
  node('Sprite', { var: 'awardBox', x: 292, y: 28 }),
  node('Box', { var: 'costBox', x: 492, y: 22, width: 148, height: 36 }),
  smallButton({ var: 'donateBtn', pays: true, x: 504, y: 66, width: 124 }),
  node('Sprite', { var: 'stampView', x: 566, y: 71 }),
]);
