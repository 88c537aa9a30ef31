import { itemCell, label, list, node, onPaper, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '獲取途徑', height: 640 }, [
  itemCell({ var: 'cell', x: 46, y: 72, size: 104 }),
  title({ var: 'nameLabel', fontSize: 30, x: 172, y: 78, height: 38 }),
  label({ var: 'countLabel', fontSize: 21, color: onPaper.soft, right: 48, y: 84, height: 30 }),
  node('Box', { var: 'descBox', x: 172, y: 116, width: 450, height: 60 }),
  label({ var: 'hintLabel', fontSize: 22, color: onPaper.bad, centerX: 0, y: 196, height: 34 }),
  list({ var: 'pathList', x: 47, y: 206, width: 578, height: 380, repeatX: 1, spaceY: 8 }),
  label({ var: 'emptyLabel', text: '暫無獲取途徑', fontSize: 24, color: onPaper.soft, centerX: 0, y: 300 }),
]);
