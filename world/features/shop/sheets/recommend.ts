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
      desc: '三十天，日日領玉石',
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
    { id: 3, order: 3, shopItemId: 101, featureId: 910101, icon: 'jade_1', desc: '小額即可領首儲禮' },
  ],
  { shopItemId: 'shopItem', featureId: 'feature' },
);
