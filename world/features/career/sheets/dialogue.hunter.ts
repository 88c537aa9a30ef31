/*
 * The huntsman's talk, which offers to open his shop or to leave.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'dialogue'>>([
  {
    id: 1031951401,
    detailList: [
      {
        leftName: '獵戶',
        leftAssets: 110156,
        left: '弓弦要乾，手要熱。要是反過來，你就看看貨再走。',
        leftActions: '看看貨#huntShopBuy#0&告辭#cancel#0',
      },
    ],
  },
]);
