import { button, heading, node, popupFrame } from '@/component/layout';
import { LOOK } from './LookPicture';

const TOP = 56;
const ROWS = TOP + LOOK.height + 20;

export default popupFrame({ title: '進階', mark: '光', height: 920 }, [
  node('Box', { var: 'lookBox', centerX: 0, y: TOP, height: LOOK.height }),
  node('Box', { var: 'rowsBox', x: 56, y: ROWS, width: 560, height: 200 }),
  heading({ var: 'costLabel', text: '進階材料', fontSize: 24, x: 36, y: ROWS + 212, width: 600 }),
  node('Box', { var: 'costBox', x: 36, y: ROWS + 254, width: 600, height: 110 }),
  button({ var: 'activeBtn', label: '進階', pays: true, centerX: 0, bottom: 36 }),
]);
