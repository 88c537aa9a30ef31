import { activityPage, node } from '@/component/layout';

export default activityPage({ height: 806 }, [
  node('Box', { var: 'offerBox', left: 14, right: 14, top: 160, bottom: 20 }),
]);
