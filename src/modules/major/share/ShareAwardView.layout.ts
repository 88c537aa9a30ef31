import { activityPage, list, node, tabBar } from '@/component/layout';

export default activityPage({ height: 820 }, [
  tabBar({ x: 28, y: -44, width: 636 }),
  node('Box', { var: 'textImg', x: 30, y: 30, width: 632, height: 96 }),
  list({ var: 'awardList', x: 24, y: 138, width: 644, height: 656, spaceY: 8, margin: '2,2,2,2' }),
]);
