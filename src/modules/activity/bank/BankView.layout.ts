import { activityScreen, list, node } from '@/component/layout';

export default activityScreen({ height: 800 }, [
  node('Box', { var: 'noteBox', x: 30, y: 22, width: 632, height: 44 }),
  node('Box', { var: 'tierBox', x: 22, y: 78, width: 648, height: 700 }),
  list({ var: 'listView', x: 24, y: 78, width: 650, height: 700, margin: '2,2,2,2', spaceY: 10 }),
]);
