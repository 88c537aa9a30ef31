import { list, node, popupFrame, rowHead, tabBar } from '@/component/layout';

export default popupFrame({ title: '三才段位', mark: '榜', height: 1160 }, [
  tabBar({ x: 36, y: 54, width: 420 }),
  node('Box', { var: 'awardBox', x: 22, y: 124, width: 628, height: 1000 }, [
    rowHead({ x: 2, y: 0, width: 624, height: 56 }),
    node('Sprite', { var: 'noteBox', x: 20, y: 4, width: 588, height: 48 }),
    list({ var: 'awardList', x: 0, y: 64, width: 628, height: 936, spaceY: 8, margin: '2,2,2,2' }),
  ]),
  node('Box', { var: 'rankBox', x: 20, y: 120 }),
]);
