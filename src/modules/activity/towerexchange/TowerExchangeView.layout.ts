import { activityScreen, list, node } from '@/component/layout';

export default activityScreen({ height: 800 }, [
  node('Box', { var: 'hintBox', x: 30, y: 18, width: 632, height: 44 }),
  list({ var: 'itemList', x: 24, y: 70, width: 650, height: 708, spaceY: 8, margin: '2,2,2,2' }),
]);
