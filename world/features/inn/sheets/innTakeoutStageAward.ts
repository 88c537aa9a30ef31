import { COPPER, JADE } from '@/conf/goods';
import { INN_EXP, YAOHE_ITEM } from '@/conf/inn/InnConstants';
import { type RowOf, sheet } from '../../../game/sheet';

/** A day has ten orders, for twenty points each at best. */
export default sheet<RowOf<'innTakeoutStageAward'>>(
  [
    { id: 1, score: 40, awardList: [{ id: COPPER, num: 3000 }] },
    { id: 2, score: 80, awardList: [{ id: YAOHE_ITEM, num: 2 }] },
    { id: 3, score: 120, awardList: [{ id: INN_EXP, num: 200 }] },
    { id: 4, score: 160, awardList: [{ id: JADE, num: 80 }] },
  ],
  { awardList: 'item' },
);
