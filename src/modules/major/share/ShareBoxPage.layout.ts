import { activityPage, button, heading, label, node, onPaper, well } from '@/component/layout';

export default activityPage({ height: 560 }, [
  heading({ var: 'mainLabel', text: '前幾次可得', x: 0, width: 692, y: 26 }),
  well({ x: 26, y: 68, width: 640, height: 124 }),
  node('Box', { var: 'mainBox', x: 40, y: 78, width: 612, height: 104 }),
  heading({ text: '之後每次可得', fontSize: 24, x: 0, width: 692, y: 212 }),
  well({ x: 26, y: 250, width: 640, height: 106 }),
  node('Box', { var: 'otherBox', x: 40, y: 259, width: 612, height: 88 }),
  label({ var: 'restLabel', fontSize: 24, color: onPaper.soft, centerX: 0, y: 376, height: 36 }),
  button({ var: 'shareBtn', label: '分享', width: 280, centerX: 0, y: 438 }),
]);
