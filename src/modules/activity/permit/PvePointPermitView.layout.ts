import { activityPage, node, tabBar } from '@/component/layout';

export default activityPage({ height: 780 }, [
  tabBar({ x: 30, width: 640, y: 18 }),
  node('Box', { var: 'trackBox', x: 22, y: 82, width: 648, height: 678 }),
]);
