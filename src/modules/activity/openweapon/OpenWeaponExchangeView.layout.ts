import { activityScreen, iconButton, node } from '@/component/layout';

export default activityScreen({ height: 452 }, [
  node('Box', { var: 'floorBox', x: 34, y: 18, width: 430, height: 40 }),
  node('Box', { var: 'wareBox', x: 8, y: 62, width: 676, height: 328 }),
  node('Box', { var: 'bottomView', x: 30, y: 398, width: 584, height: 36 }),
  iconButton('rule', { var: 'detailBtn', width: 40, height: 40, x: 624, y: 396 }),
]);
