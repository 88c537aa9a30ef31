import { node, popupFrame, tabBar } from '@/component/layout';

export default popupFrame({ title: '首領排行', mark: '榜', height: 1000 }, [
  tabBar({ x: 24, y: 56, width: 624 }),
  node('Box', { var: 'infoView', x: 20, y: 130, width: 632, height: 850 }),
]);
