/*
 * Puts the exchange rows and a note for an empty shop on a festival page.
 */
import { emptyNote, list } from '@/component/layout';
import { festivalPage } from '../../festivalPage';

export default festivalPage(712, [
  list({ var: 'collectionList', x: 24, y: 24, width: 644, height: 664, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無商品', centerX: 0, centerY: 0 }),
]);
