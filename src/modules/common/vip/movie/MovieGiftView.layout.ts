import { activityPage, bar, node, rowOwn, smallButton } from '@/component/layout';

export default activityPage({ height: 826 }, [
  node('Box', { x: 24, y: 20, width: 644, height: 96 }, [
    rowOwn({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'countBox', x: 20, y: 8, width: 330, height: 36 }),
    bar({ var: 'countBar', x: 20, y: 52, width: 320 }),
    node('Box', { var: 'awardBox', x: 366, y: 10, width: 130, height: 76 }),
    smallButton({ var: 'countBtn', label: '領取', right: 18, y: 23 }),
  ]),
  node('Box', { var: 'packBox', left: 0, right: 0, top: 128, bottom: 14 }),
]);
