import { emptyNote, node, well } from '@/component/layout';
import { festivalPage } from './festivalPage';

export default festivalPage(512, [
  well({ x: 16, top: 16, width: 660, bottom: 16 }),
  node('Box', { var: 'shelfBox', x: 18, y: 18, width: 656, height: 476 }),
  emptyNote({ text: '暫無商品', centerX: 0, centerY: 0 }),
]);
