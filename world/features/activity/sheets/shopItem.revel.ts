import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { FIRST_SHOP, prizes, STAGE, stages } from '../revelStages';

const [EVER, DAY] = [1, 2];
const [SMALL, MIDDLE] = [2, 8];

/** Each stage's shop: a free pack, the stage's goods for jade, and two packs for money. */
export default sheet<RowOf<'shopItem'>>(
  stages.flatMap((stage, shop) => {
    const type = FIRST_SHOP + shop;
    const rows: RowOf<'shopItem'>[] = [
      { name: '狂歡贈禮', otherAwards: [{ id: JADE, num: 50 }, stage.goods[2]], limitBuy: 1, limitType: DAY },
      ...stage.goods.map((awardItem, i) => ({
        awardItem,
        consumeItem: { id: JADE, num: [180, 240, 300][i] },
        costPrice: [300, 400, 600][i],
        limitBuy: [5, 5, 3][i],
        limitType: DAY,
        limitReq: [{ type: STAGE, params: [String(type)] }],
      })),
      { name: `${stage.title}小禮`, payId: SMALL, otherAwards: prizes(300, stage), limitBuy: 2, limitType: DAY },
      {
        name: `${stage.title}大禮`,
        payId: MIDDLE,
        otherAwards: prizes(4900, stage, 5),
        limitBuy: 1,
        limitType: EVER,
      },
    ];
    return rows.map((row, i) => ({ ...row, id: type * 1000 + i + 1, type, order: i + 1 }));
  }),
);
