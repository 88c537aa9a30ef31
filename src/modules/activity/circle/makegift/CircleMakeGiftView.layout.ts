import { activityPage, list } from '@/component/layout';

export default activityPage({ height: 776 }, [
  list({ var: 'listView', x: 24, y: 22, width: 644, height: 732, repeatX: 1, spaceY: 14, margin: '2,0,4,0' }),
]);
