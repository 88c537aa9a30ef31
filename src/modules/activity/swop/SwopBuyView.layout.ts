import { activityPage, list, node } from '@/component/layout';

export default activityPage({ height: 784 }, [
  node('Box', { var: 'hintBox', x: 30, y: 18, width: 632, height: 40 }),
  list({ var: 'listView', x: 24, y: 64, width: 650, height: 700, spaceY: 8, margin: '2,2,2,2' }),
]);
