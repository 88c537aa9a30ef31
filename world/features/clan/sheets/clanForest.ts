import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

/** Each has the beast that its boss gives. */
export default sheet<RowOf<'clanForest'>>(
  [
    { id: 1, clanLevel: 1, guard: 1, openCommon: { id: JADE, num: 200 } },
    { id: 2, clanLevel: 3, guard: 3, openCommon: { id: JADE, num: 400 } },
    { id: 3, clanLevel: 5, guard: 4, openCommon: { id: JADE, num: 800 } },
  ],
  { guard: 'clanGuard', openCommon: 'item' },
);
