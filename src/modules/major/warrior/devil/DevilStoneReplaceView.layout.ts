import { button, emptyNote, list, node, popupFrame, smallButton, well } from '@/component/layout';

export default popupFrame({ title: '替換魄晶', mark: '魄', height: 960 }, [
  node('Box', { var: 'itemBox', x: 40, y: 66, width: 104, height: 104 }),
  node('Box', { var: 'nameBox', x: 164, y: 62, width: 330, height: 40 }),
  node('Box', { var: 'attrBox', x: 164, y: 104, width: 340, height: 68 }),
  smallButton({ var: 'unequipBtn', kind: 'secondary', label: '卸下', x: 516, y: 92 }),
  well({ x: 24, y: 196, width: 624, height: 624 }),
  list({ var: 'stoneList', x: 36, y: 208, width: 600, height: 600, spaceY: 8 }),
  emptyNote({ text: '沒有可佩戴的魄晶', centerX: 0, y: 380 }),
  button({ var: 'toGetBtn', kind: 'secondary', label: '前往幻境', centerX: 0, y: 844 }),
]);
