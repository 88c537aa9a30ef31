import { activityPage, list, node, tabBar } from '@/component/layout';

export default activityPage({ height: 880 }, [
  tabBar({ x: 26, y: 16, width: 636 }),
  node('Image', { skin: 'ui/kit/rowHead.png', sizeGrid: '10,10,10,10', x: 24, y: 76, width: 644, height: 4 }),
  node('Box', { var: 'textImg', x: 30, y: 92, width: 632, height: 96 }),
  list({ var: 'awardList', x: 24, y: 198, width: 644, height: 656, spaceY: 8, margin: '2,2,2,2' }),
]);
