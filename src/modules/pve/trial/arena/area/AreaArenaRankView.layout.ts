import { node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '跨服排行', mark: '榜', height: 1142 }, [
  node('Box', { var: 'pageView', x: 20, y: 48 }),
]);
