import { type RowOf, sheet } from '../../../game/sheet';
import { COPPER, kinds, MARROW, skillOf, starsOf } from '../kinds';

/** What each star gives, and what the step to the next one costs. */
export default sheet<RowOf<'elfStar'>>(
  kinds.flatMap((kind) =>
    starsOf(kind).map((star) => ({
      elfId: kind.id,
      star,
      awaken: star > (kind.awakensFrom ?? kind.stars),
      skill: skillOf(kind, star),
      majorAttRate: (4 * kind.color + 2 * star) / 100,
      floorForce: 76 + 4 * star,
      ceilForce: 100 + 10 * star,
      ...(star < kind.stars && {
        needNum: star === 3 || star === 4 ? 2 : 1,
        consume: [
          { id: MARROW, num: 5 * star },
          { id: COPPER, num: 2000 * star },
        ],
      }),
    })),
  ),
  { elfId: 'elf', skill: 'skill', consume: 'item' },
  ['elfId', 'star'],
);
