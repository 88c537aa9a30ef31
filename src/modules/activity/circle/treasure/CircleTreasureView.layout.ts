import { activityPage, list, node, smallButton } from '@/component/layout';

export default activityPage({ height: 660 }, [
  node('Box', { var: 'countBox', x: 30, y: 16, width: 400, height: 54 }),
  smallButton({ var: 'startBtn', kind: 'secondary', label: '拜訪尋寶人', right: 24, y: 16, width: 170, height: 54 }),
  list({ var: 'sceneList', x: 15, y: 82, width: 662, height: 270, repeatX: 3, spaceX: 4, spaceY: 8 }),
  node('Box', { var: 'recordBox', x: 15, y: 362, width: 662, height: 276 }),
]);
