import { activityPage, bar, emptyNote, list, node, tabBar, title, well } from '@/component/layout';

export default activityPage({ height: 860 }, [
  title({ text: '達成進度', x: 36, y: 24, height: 40 }),
  bar({ var: 'finishBar', x: 156, y: 31, width: 500 }),
  well({ x: 22, top: 136, width: 648, bottom: 22 }),
  tabBar({ x: 34, y: 76, width: 624, hScrollBarSkin: '' }),
  list({ var: 'achieveList', x: 28, y: 144, width: 636, height: 686, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '這一類成就已全部達成', centerX: 0, y: 320 }),
  node('Box', { var: 'awardBox', x: 572, y: -116, width: 100, height: 96 }),
  node('Box', { var: 'hideBox', x: 372, y: -132, width: 308, height: 116 }),
]);
