import { activityPage, node } from '@/component/layout';

export default activityPage({ height: 784 }, [
  node('Box', { var: 'trackBox', x: 22, y: 24, width: 648, height: 698 }),
  node('Box', { var: 'noteBox', x: 30, y: 732, width: 632, height: 34 }),
]);
