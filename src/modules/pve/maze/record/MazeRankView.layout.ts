import { node, popupFrame, tabBar } from '@/component/layout';

export default popupFrame({ title: '通關排行', mark: '榜', height: 1142 }, [
  tabBar({ x: 24, y: 48, width: 624 }),
  node('Box', { var: 'pageView', x: 20, y: 116 }),
]);
