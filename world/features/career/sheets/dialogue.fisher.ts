import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'dialogue'>>([
  {
    id: 1005953101,
    detailList: [
      {
        ...{ leftName: '收魚人', leftAssets: 110118 },
        left: '活的死的都收，只是別講價。我跟魚學的，不開口。',
        leftActions: '賣魚#fishShopSell#0&看看貨#fishShopBuy#0&告辭#cancel#0',
      },
    ],
  },
]);
