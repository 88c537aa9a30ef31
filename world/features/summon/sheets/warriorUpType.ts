import { type RowOf, sheet } from '../../../game/sheet';
import { BOSS, LOGIN, QUESTS, SHOP, STARS, SUMMON, themes } from '../warriorUpThemes';

/** On the lowest stage, below the title of the event. */
const PLACES: Record<number, [x: number, y: number]> = {
  [SUMMON]: [30, 560],
  [LOGIN]: [380, 560],
  [QUESTS]: [30, 730],
  [BOSS]: [380, 730],
  [SHOP]: [30, 900],
  [STARS]: [380, 900],
};
const FEW: Record<number, [x: number, y: number]> = { [SUMMON]: [205, 700], [LOGIN]: [30, 880], [SHOP]: [380, 880] };

export default sheet<RowOf<'warriorUpType'>>(
  themes.map(({ id, feature, rank, currency, entries }) => ({
    id,
    feature,
    rank,
    exchangeConsume: currency,
    typePosList: entries.map((type) => {
      const [x, y] = (entries.length > 3 ? PLACES : FEW)[type];
      return { type, x, y };
    }),
  })),
  { feature: 'feature', rank: 'rank', exchangeConsume: 'item' },
);
