import { activityPage, list } from '@/component/layout';

export default activityPage({ height: 606 }, [
  list({ var: 'listView', x: 36, y: 28, width: 620, height: 558, repeatX: 1, spaceY: 16, margin: '4,0,4,0' }),
]);
