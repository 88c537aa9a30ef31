import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'limitTotalRechargeConfig'>>([{ id: 1, awardItems: [{ id: 10100001, num: 50 }] }], {
  awardItems: 'item',
});
