import { type RowOf, sheet } from '../../../game/sheet';
import { COPPER, kinds, STARS, skillOf } from '../kinds';

const LAST = STARS.length;

/** What each star gives, and what the step to the next one costs: cards of the same gu, and copper. */
export default sheet<RowOf<'guStar'>>(
  kinds.flatMap((kind) =>
    STARS.map((star) => {
      const worth = (kind.color - 2) * (1 + star / 2);
      const [att, phyDef, magDef, hp] = kind.gains;
      return {
        guId: kind.id,
        star,
        skill: skillOf(kind, star),
        linkNum: star < 3 ? 1 : star < LAST ? 2 : 3,
        att: Math.round(40 * worth * att),
        hp: Math.round(600 * worth * hp),
        phyDef: Math.round(20 * worth * phyDef),
        magDef: Math.round(20 * worth * magDef),
        ...(star < LAST && {
          consumeList: [
            { id: kind.card, num: star < 3 ? 1 : 2 },
            { id: COPPER, num: 3000 * star * (kind.color - 2) },
          ],
        }),
      };
    }),
  ),
  { guId: 'gu', skill: 'skill', consumeList: 'item' },
  ['guId', 'star'],
);
