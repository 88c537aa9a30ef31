import { type RowOf, sheet } from '../../../game/sheet';

const [JADE, COPPER, PILL, ORE, CHARM, SEAL] = [10100001, 10100011, 32000003, 32400011, 34000022, 34000021];
const DAYS = [1, 2, 3, 4, 5, 6, 7];

/** Awards for paying on several days, in two sets. */
export default sheet<RowOf<'continuousRecharge'>>(
  [1, 2].flatMap((stage) =>
    DAYS.map((day) => ({
      id: stage * 10 + day,
      stage,
      rechargeDay: day,
      awardItems: [
        { id: JADE, num: stage * 20 * day },
        day % 2 ? { id: PILL, num: day * stage } : { id: ORE, num: day * stage },
        { id: COPPER, num: 10_000 * day },
        ...(day === 7 ? [{ id: stage === 1 ? CHARM : SEAL, num: 10, major: true }] : []),
      ],
    })),
  ),
  { awardItems: 'item' },
);
