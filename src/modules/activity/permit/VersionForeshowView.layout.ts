import { activityPage, node, scrollPanel, well } from '@/component/layout';

export default activityPage({ height: 760 }, [
  scrollPanel({ var: 'infoPanel', x: 22, y: 24, width: 648, height: 552 }),
  well({ x: 22, bottom: 22, width: 648, height: 150 }),
  node('Box', { var: 'noteBox', x: 46, bottom: 76, width: 420, height: 44 }),
  node('Box', { var: 'awardBox', x: 540, bottom: 52, width: 88, height: 88 }),
]);
