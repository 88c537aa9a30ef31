import { button, node, popupFrame } from '@/component/layout';
import { LOOK } from './LookPicture';

const [LEFT, RIGHT, TOP] = [48, 354, 60];
const FOOT = TOP + LOOK.height + 22;
const place = { y: FOOT, width: LOOK.width, height: 76 };

export default popupFrame({ title: '光效', mark: '光', height: 540 }, [
  node('Box', { var: 'leftBox', x: LEFT, y: TOP }),
  node('Box', { var: 'rightBox', x: RIGHT, y: TOP }),
  node('Box', { var: 'leftStateBox', x: LEFT, ...place }),
  node('Box', { var: 'rightStateBox', x: RIGHT, ...place }),
  button({ var: 'leftChangeBtn', label: '更換', x: LEFT + 25, y: FOOT }),
  button({ var: 'rightChangeBtn', label: '更換', x: RIGHT + 25, y: FOOT }),
]);
