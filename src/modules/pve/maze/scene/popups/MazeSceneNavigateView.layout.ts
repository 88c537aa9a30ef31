import { node, popupFrame, scrollPanel, well } from '@/component/layout';

export default popupFrame({ title: '迷宮地圖', mark: '迷', height: 940 }, [
  node('Box', { var: 'nameBox', x: 32, y: 52, width: 350, height: 36 }),
  node('Box', { var: 'roomBox', x: 392, y: 52, width: 248, height: 36 }),
  well({ x: 18, y: 94, width: 636, height: 712 }),
  node('Sprite', { var: 'windowBox', x: 26, y: 102, width: 620, height: 696 }),
  scrollPanel({
    var: 'container',
    scroll: 'none',
    x: 26,
    y: 102,
    width: 620,
    height: 696,
    hScrollBarSkin: '',
    vScrollBarSkin: '',
  }),
  node('Box', { var: 'guideBox', x: 26, y: 102, width: 620, height: 696, mouseEnabled: false }),
  node('Box', { var: 'questsView', x: 32, y: 818, width: 608, height: 92 }),
]);
