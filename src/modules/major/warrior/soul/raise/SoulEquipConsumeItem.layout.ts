import { iconButton, label, node, onPaper, skin } from '@/component/layout';

export default node('View', { width: 122, height: 138 }, [
  node('Box', { var: 'itemBox', x: 13, y: 12 }),
  skin('cellPicked', { var: 'pickedImg', x: 13, y: 12, width: 96, height: 96, mouseEnabled: false }),
  label({ var: 'numLabel', fontSize: 19, bold: true, color: onPaper.number, centerX: 0, y: 113, height: 24 }),
  iconButton('minus', { var: 'minusBtn', x: 0, y: 0, width: 42, height: 42 }),
]);
