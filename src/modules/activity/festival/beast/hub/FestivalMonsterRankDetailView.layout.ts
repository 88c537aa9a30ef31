import { node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '年獸排行', mark: '榜', height: 1106 }, [
  node('Box', { var: 'pageView', x: 20, y: 72 }),
]);
