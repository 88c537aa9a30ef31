import { button, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '提示', mark: '影', width: 680, height: 440 }, [
  node('Box', { var: 'textBox', x: 40, y: 64, width: 600, height: 44 }),
  node('Box', { var: 'awardBox', x: 40, y: 132, width: 600, height: 88 }),
  node('Box', { var: 'priceBox', x: 74, y: 258, width: 240, height: 40 }),
  button({ var: 'yesBtn', label: '觀影券', pays: true, kind: 'secondary', x: 74, bottom: 44, width: 240 }),
  button({ var: 'movieBtn', label: '觀看廣告', x: 366, bottom: 44, width: 240 }),
]);
