import { node, popupFrame, tabBar, well } from '@/component/layout';
import { PAGE } from './decorationPage';

export default popupFrame({ title: '更換裝飾', mark: '飾', ...PAGE }, [
  well({ x: 40, y: 66, width: 600, height: 156 }),
  well({ x: 40, y: 298, width: 600, height: 366 }),
  tabBar({ x: 52, y: 236, width: 576 }),
  node('Sprite', { var: 'infoView', x: 0, y: 0, ...PAGE }),
]);
