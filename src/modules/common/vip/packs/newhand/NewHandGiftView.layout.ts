import { activityPage, iconButton, list, node } from '@/component/layout';

export default activityPage({ height: 800 }, [
  node('Box', { var: 'dailyBox', x: 24, y: 18, width: 112, height: 122 }),
  node('Box', { var: 'titleBox', x: 154, y: 26, width: 440, height: 44 }),
  node('Box', { var: 'hintBox', x: 154, y: 78, width: 500, height: 40 }),
  iconButton('rule', { var: 'ruleBtn', right: 26, y: 22 }),
  list({ var: 'giftList', x: 6, y: 152, width: 680, height: 632, spaceY: 10, margin: '2,0,8,0' }),
]);
