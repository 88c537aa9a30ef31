import { button, checkBox, node, onPaper, popupFrame, title, well } from '@/component/layout';

export default popupFrame({ title: '出售', mark: '市', height: 960 }, [
  node('Image', { var: 'traderImg', x: 24, y: 52, width: 624, height: 150 }),
  node('Box', { var: 'wordsBox', x: 220, y: 86, width: 400, height: 80 }),
  checkBox({ var: 'allBox', label: '全選', x: 36, y: 222 }),
  title({ var: 'countLabel', fontSize: 23, color: onPaper.soft, right: 36, y: 216, height: 40 }),
  node('Box', { var: 'gridBox', x: 28, y: 264, width: 616, height: 502 }),
  well({ x: 28, y: 780, width: 616, height: 62 }),
  node('Box', { var: 'sumBox', x: 48, y: 786, width: 576, height: 50 }),
  button({ var: 'pathBtn', kind: 'secondary', label: '去漁場', x: 92, y: 860 }),
  button({ var: 'sellBtn', label: '出售', pays: true, x: 360, y: 860 }),
]);
