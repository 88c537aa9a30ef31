import { activityPage, list, node } from '@/component/layout';

export default activityPage({ height: 780 }, [
  node('Box', { var: 'sumBox', x: 30, y: 20, width: 632, height: 46 }),
  list({ var: 'awardList', x: 24, y: 76, width: 650, height: 684, spaceY: 10, margin: '2,2,2,2' }),
]);
