import { DAY, HOUR } from '@/utils/spans';
import { type RowOf, sheet } from '../../../game/sheet';
import { riches } from './shopItem.money';

const LEVEL = 1;
const VIP_LEVEL = 2;
const MET = 3;
const SPIRIT = 110100008;

/** The packs wait for a quiet moment, which may be long in coming. */
const cycle = 2 * HOUR;

/** One for a level, one for a VIP level, one for a rare spirit. */
export default sheet<RowOf<'deliveryGift'>>(
  [
    {
      id: 1,
      type: 1,
      rebateRatio: 300,
      triggerType: LEVEL,
      triggerValue: 5,
      consume: { id: 10100001, num: 100 },
      awardList: [
        { id: 32000002, num: 20 },
        { id: 32400011, num: 5 },
        { id: 10100011, num: 30_000 },
      ],
      cycle,
    },
    {
      id: 2,
      type: 2,
      rebateRatio: 500,
      triggerType: VIP_LEVEL,
      triggerValue: 7,
      shopItemId: 8302,
      awardList: [{ id: 34000022, num: 5 }, ...riches],
      cycle: 2 * DAY,
    },
    {
      id: 3,
      type: 4,
      rebateRatio: 400,
      triggerType: MET,
      triggerValue: SPIRIT,
      shopItemId: 8301,
      awardList: [{ id: 32000003, num: 10 }],
      cycle,
    },
  ],
  { consume: 'item', awardList: 'item', shopItemId: 'shopItem' },
);
