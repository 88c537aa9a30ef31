import { type RowOf, sheet } from '../../../game/sheet';
import { COMMON_POOL, LIMIT_POOL, MEET_POOL, NEW_POOL, RELATION_POOL } from '../goods';

export default sheet<RowOf<'warriorLotteryType'>>(
  [
    { type: NEW_POOL, name: '新手召喚', count: 30, days: 7, useDiamond: true },
    { type: COMMON_POOL, name: '普通召喚', useDiamond: true },
    { type: RELATION_POOL, name: '情緣召喚' },
    { type: MEET_POOL, name: '邂逅召喚', useDiamond: true },
    { type: LIMIT_POOL, name: '限定召喚', useDiamond: true },
  ],
  {},
  ['type'],
);
