import { node, popupFrame, tabBar } from '@/component/layout';

export default popupFrame({ title: '大賽排行', mark: '榜', height: 1120 }, [
  tabBar({ x: 24, y: 46, width: 624 }),
  node('Sprite', { var: 'infoView', x: 20, y: 114 }),
]);
