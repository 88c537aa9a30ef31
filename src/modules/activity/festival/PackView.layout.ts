import { emptyNote, node } from '@/component/layout';
import { festivalPage } from './festivalPage';

export default festivalPage(828, [
  node('Box', { var: 'giftBox', x: 0, y: 12, width: 692, height: 804 }),
  emptyNote({ text: '暫無禮包', centerX: 0, centerY: 0 }),
]);
