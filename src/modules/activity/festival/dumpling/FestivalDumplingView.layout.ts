import { node } from '@/component/layout';
import { kitchenPage } from '../kitchen/kitchenPage';

export default kitchenPage('包餃子', 248, [node('Box', { var: 'slotBox', x: 68, y: 26, width: 556, height: 104 })]);
