import { activityScreen, button, list, node, panel } from '@/component/layout';

export default activityScreen({ height: 734 }, [
  panel({ x: 24, y: 24, width: 644, height: 156 }),
  node('Box', { var: 'dailyText', x: 48, y: 40, width: 400, height: 36 }),
  node('Box', { var: 'dailyBox', x: 48, y: 84, width: 380, height: 76 }),
  button({ var: 'boxBtn', x: 468, y: 70, width: 180 }),
  list({ var: 'awardList', x: 24, y: 196, width: 644, height: 428, spaceY: 8, margin: '2,2,2,2' }),
  button({ var: 'shareBtn', label: '立即分享', centerX: 0, y: 632, width: 260 }),
]);
