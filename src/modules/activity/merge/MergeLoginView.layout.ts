import { activityPage, node } from '@/component/layout';

export default activityPage({ height: 830 }, [
  node('Box', { var: 'trackBox', x: 22, y: 24, width: 648, height: 744 }),
  node('Box', { var: 'noteBox', x: 30, bottom: 18, width: 632, height: 34 }),
]);
