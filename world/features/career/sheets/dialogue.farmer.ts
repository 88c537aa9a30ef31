/*
 * The crop buyer's talk; choices are joined by `&`, each as label, action and argument split by
 * `#`.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'dialogue'>>([
  {
    id: 1005953901,
    detailList: [
      {
        leftName: '收糧人',
        leftAssets: 110157,
        left: '秤是公家的，良心是我自己的。兩樣都壓得住，你放心倒。',
        leftActions: '賣作物#farmShopSell#0&看看貨#farmShopBuy#0&告辭#cancel#0',
      },
    ],
  },
]);
