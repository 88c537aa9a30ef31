import { button, label, node, onPaper, popupFrame, skin, title, well } from '@/component/layout';

export default popupFrame({ title: '圖鑑', mark: '鑑', height: 800 }, [
  node('Image', { var: 'photoImg', x: 74, y: 72, width: 524, height: 314 }),
  skin('cardFrame0', { var: 'frameImg', x: 66, y: 64, width: 540, height: 330 }),
  title({ var: 'nameLabel', fontSize: 36, centerX: 0, y: 412, height: 48 }),
  label({
    var: 'descLabel',
    fontSize: 23,
    color: onPaper.soft,
    x: 66,
    y: 462,
    width: 540,
    height: 70,
    align: 'center',
    wordWrap: true,
  }),
  well({ x: 66, y: 544, width: 540, height: 118 }),
  node('Box', { var: 'recordBox', x: 90, y: 552, width: 492, height: 50 }),
  node('Box', { var: 'placeBox', x: 90, y: 602, width: 492, height: 50 }),
  button({ var: 'showBtn', label: '展示', centerX: 0, y: 688 }),
]);
