import { activityScreen, node, tabBar } from '@/component/layout';

const PAPER = { height: 912 };

export default activityScreen(PAPER, [
  tabBar({ x: 30, y: 20, width: 632 }),
  node('Box', { var: 'infoView', x: 24, y: 88, width: 644, height: PAPER.height - 110 }),
]);
