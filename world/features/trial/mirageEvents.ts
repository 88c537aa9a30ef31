/*
 * Lists the three meetings of the mirage and the goods that are sold in the first of them. The
 * merchant's shopIds are taken from the goods, so a new one is offered without a further change;
 * the other two have an empty list and a price in consume.
 */
import type { Goods } from '../../game/sheet';

const [JADE, COPPER, PEARL, STONE] = [10100001, 10100011, 34000023, 32400011];
export const [MERCHANT, RECOVERY, REVIVAL] = [1, 2, 3];
/**
 * The merchant has no talk: his dialogueId is 0.
 */
export const [RECOVERY_TALK, REVIVAL_TALK] = [1005010301, 1005010302];

/** What the merchant offers. */
export const mirageGoods: { id: number; awardItem: Goods; consume: Goods }[] = [
  { id: 1, awardItem: { id: STONE, num: 10 }, consume: { id: JADE, num: 30 } },
  { id: 2, awardItem: { id: PEARL, num: 3 }, consume: { id: JADE, num: 50 } },
  { id: 3, awardItem: { id: COPPER, num: 20_000 }, consume: { id: JADE, num: 20 } },
];

/** Whom the player meets on the way, after which grade of a stage. */
export const mirageEvents = [
  {
    id: 1,
    type: MERCHANT,
    grade: 4,
    dialogueId: 0,
    awardParam: 0,
    consume: { id: JADE, num: 0 },
    shopIds: mirageGoods.map(({ id }) => id),
  },
  {
    id: 2,
    type: RECOVERY,
    grade: 7,
    dialogueId: RECOVERY_TALK,
    awardParam: 30,
    consume: { id: JADE, num: 20 },
    shopIds: [],
  },
  {
    id: 3,
    type: REVIVAL,
    grade: 9,
    dialogueId: REVIVAL_TALK,
    awardParam: 0,
    consume: { id: JADE, num: 40 },
    shopIds: [],
  },
];
