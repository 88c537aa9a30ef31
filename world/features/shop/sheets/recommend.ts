import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'recommend'>>(
  [
    {
      id: 1,
      order: 1,
      shopItemId: 7101,
      cardType: 1,
      featureId: 910103,
      icon: 'card_month',
      desc: '三十天，日日領靈玉',
    },
    {
      id: 2,
      order: 2,
      shopItemId: 7201,
      cardType: 2,
      featureId: 910104,
      icon: 'card_privilege',
      desc: '體力、挑戰次數更多',
    },
    { id: 4, order: 4, shopItemId: 11201, featureId: 91010801, icon: 'fund_growth', desc: '一次購買，十二日有禮' },
    { id: 5, order: 5, shopItemId: 11202, featureId: 91010802, icon: 'fund_tower', desc: '登塔所需，日日送達' },
    { id: 3, order: 3, shopItemId: 101, featureId: 910101, icon: 'jade_1', desc: '小額即可領首儲禮' },
  ],
  { shopItemId: 'shopItem', featureId: 'feature' },
);
