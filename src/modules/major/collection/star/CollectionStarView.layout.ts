import { button, heading, label, node, onPaper, popupFrame, smallButton, well } from '@/component/layout';

export default popupFrame({ title: '古董', mark: '古', height: 720 }, [
  node('Box', { var: 'cardBox', x: 44, y: 60, width: 205, height: 299 }),
  node('Box', { var: 'fcBox', x: 276, y: 66, width: 250, height: 46 }),
  smallButton({ var: 'showItemBtn', kind: 'secondary', label: '展示', right: 36, y: 64, width: 96 }),
  well({ x: 270, y: 126, width: 366, height: 110 }),
  label({
    var: 'descLabel',
    color: onPaper.number,
    leading: 6,
    wordWrap: true,
    x: 290,
    y: 132,
    width: 326,
    height: 98,
  }),
  node('Box', { var: 'expBox', x: 276, y: 250, width: 360, height: 40 }),
  node('Box', { var: 'fragmentBox', x: 276, y: 300, width: 360, height: 40 }),
  heading({ text: '全體夥伴屬性', fontSize: 24, x: 36, y: 384, width: 600 }),
  node('Box', { var: 'rowsBox', x: 36, y: 426, width: 600, height: 150 }),
  button({ var: 'repairBtn', pays: true, centerX: 0, bottom: 40 }),
  node('Sprite', { var: 'finishView', x: 336, y: 632 }),
]);
