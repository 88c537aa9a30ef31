import { label, list, node, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '獲取途徑', height: 470 }, [
  label({ text: '材料不足，可通過以下方式獲取', fontSize: 22, color: onPaper.soft, centerX: 0, y: 62, height: 34 }),
  node('Sprite', { var: 'cell', x: 284, y: 110 }),
  list({ var: 'pathList', x: 47, y: 232, width: 578, height: 190, repeatX: 1, spaceY: 8 }),
]);
