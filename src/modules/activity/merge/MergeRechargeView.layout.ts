import { activityPage, button, list, node, well } from '@/component/layout';

export default activityPage({ height: 620 }, [
  node('Box', { var: 'sumBox', x: 34, y: 34, width: 350, height: 60 }),
  node('Box', { var: 'dailyLabel', x: 392, y: 46, width: 160, height: 36 }),
  node('Box', { var: 'dailyBox', x: 564, y: 20, width: 92, height: 92 }),
  list({ var: 'itemList', x: 24, y: 126, width: 644, height: 174, repeatY: 1, spaceX: 14, scroll: 'x' }),
  node('Box', { var: 'needBox', x: 40, y: 312, width: 612, height: 40 }),
  well({ x: 24, y: 360, width: 644, height: 130 }),
  node('Box', { var: 'awardBox', x: 40, y: 373, width: 612, height: 104 }),
  button({ var: 'btnRecharge', label: '前往儲值', centerX: 0, width: 280, y: 512 }),
  button({ var: 'btnReceive', label: '領取', centerX: 0, width: 280, y: 512 }),
  node('Box', { var: 'doneBox', x: 146, width: 400, height: 50, y: 526 }),
]);
