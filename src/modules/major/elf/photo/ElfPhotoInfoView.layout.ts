import { heading, label, node, onPaper, popupFrame, skin, title, well } from '@/component/layout';

export default popupFrame({ title: '禦靈圖鑑', mark: '靈', height: 900 }, [
  node('Image', { var: 'photoView', x: 40, y: 70, width: 204, height: 320 }),
  skin('cardFrame0', { var: 'frameView', x: 40, y: 70, width: 204, height: 320 }),
  title({ var: 'nameLabel', fontSize: 28, x: 40, y: 326, width: 204, height: 44, align: 'center' }),
  label({ var: 'descLabel', fontSize: 23, leading: 8, wordWrap: true, x: 270, y: 70, width: 364, height: 110 }),
  node('Box', { var: 'rowsBox', x: 264, y: 196, width: 372, height: 194 }),
  heading({ text: '禦靈技能', fontSize: 24, x: 36, y: 416, width: 600 }),
  well({ x: 36, y: 460, width: 600, height: 170 }),
  node('Box', { var: 'skillBox', x: 56, y: 500, width: 90, height: 90 }),
  title({ var: 'skillLabel', x: 166, y: 478, height: 40 }),
  node('Box', { var: 'firstBox', x: 166, y: 526, width: 456, height: 36 }),
  node('Box', { var: 'lastBox', x: 166, y: 570, width: 456, height: 36 }),
  heading({ text: '啟動獎勵', fontSize: 24, x: 36, y: 656, width: 600 }),
  node('Box', { var: 'awardBox', x: 36, y: 706, width: 600, height: 92 }),
  label({ var: 'stateLabel', color: onPaper.soft, centerX: 0, y: 814, height: 36 }),
]);
