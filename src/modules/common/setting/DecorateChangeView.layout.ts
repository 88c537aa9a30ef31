import { node, popupFrame, tabBar, well } from '@/component/layout';

export default popupFrame({ title: '更換裝飾', mark: '飾', width: 680, height: 782 }, [
  well({ x: 46, y: 76, width: 588, height: 156 }),
  tabBar({ x: 58, y: 250, width: 564, repeatX: 4 }),
  well({ x: 46, y: 304, width: 588, height: 344 }),
  node('Sprite', { var: 'infoView', x: 0, y: 0, width: 680, height: 782 }),
]);
