import { COPPER, JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

/** The daily and the weekly box. */
export default sheet<RowOf<'shareBox'>>(
  [
    { id: 1, type: 1, level: 1, awardItems: [{ id: JADE, num: 30 }], otherAwards: [{ id: COPPER, num: 1000 }] },
    { id: 2, type: 2, level: 1, awardItems: [{ id: JADE, num: 100 }], otherAwards: [{ id: COPPER, num: 3000 }] },
  ],
  { awardItems: 'item', otherAwards: 'item' },
);
