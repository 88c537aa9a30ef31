import { INN_COPPER, JADE_TREE } from '@/conf/inn/InnConstants';
import { type RowOf, sheet } from '../../../game/sheet';
import { pieces, tables } from '../plan';

type Row = RowOf<'furnitureLevel'>;

const [JADE, WOOD] = [10100001, 34000031];
const TOP = 5;
/** From this level on a piece has its second skin. */
const SECOND_SKIN = 3;
/** How far the inn has to have come before the first, second … step. */
const INN_LEVELS = [1, 2, 4, 6];

const gifts: Record<number, (level: number) => Row> = {
  100201: (level) => ({ currencyLimit: 10_000 + 10_000 * level }),
  [JADE_TREE]: (level) => ({
    awardItem: { id: JADE, num: level },
    awardTime: 3_600_000,
    ...(level < TOP && { upgradeTime: 30_000 }),
  }),
};

const costOf = (level: number): Row => ({
  innLevel: INN_LEVELS[level - 1],
  consumeItems: [
    { id: INN_COPPER, num: level === 1 ? 100 : 400 * level ** 2 },
    { id: WOOD, num: 2 * level - 1 },
  ],
});

export default sheet<Row>(
  [...tables, ...pieces].flatMap(({ id }) =>
    Array.from({ length: TOP }, (_, i) => {
      const level = i + 1;
      return {
        furniture: id,
        level,
        levelSkin: id * 10 + (level < SECOND_SKIN ? 1 : 2),
        eatMoneyExtra: 2 * i,
        ...(level > 1 && { expAward: 30 * level }),
        ...(level < TOP && costOf(level)),
        ...gifts[id]?.(level),
      };
    }),
  ),
  { furniture: 'furniture', levelSkin: 'furnitureSkin', awardItem: 'item', consumeItems: 'item' },
  ['furniture', 'level'],
);
