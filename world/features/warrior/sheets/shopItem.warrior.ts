import { COPPER, JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { cardOf, firstForms, fragmentOf } from '../heroes';
import { SKILL_PAGE, TEAM_SCORE } from '../majorSkills';

const [DAY, WEEK] = [2, 3];
const [GROCERIES, TREASURES] = [201, 202];
const MAJOR_FRAGMENT = 70300001;
const GREEN = 2;

/** No summons brings them. */
const plainest = firstForms.filter(({ color }) => color === GREEN);

type Good = [id: number, num: number, price: number, limitBuy: number, limitType: number];

const shelf = (type: number, currency: number, goods: Good[]) =>
  goods.map(
    ([id, num, price, limitBuy, limitType], i): RowOf<'shopItem'> => ({
      id: type * 1000 + 201 + i,
      type,
      order: 201 + i,
      awardItem: { id, num },
      consumeItem: { id: currency, num: price },
      limitBuy,
      limitType,
    }),
  );

/** What the general store has for who learns skills, and who gathers the plainest heroes. */
export default sheet<RowOf<'shopItem'>>([
  ...shelf(GROCERIES, COPPER, [
    [SKILL_PAGE, 1, 1500, 20, DAY],
    ...plainest.map(({ warriorId }): Good => [cardOf(warriorId), 1, 8000, 1, WEEK]),
    ...plainest.map((form): Good => [fragmentOf(form), 5, 2000, 4, DAY]),
  ]),
  ...shelf(TREASURES, JADE, [
    [TEAM_SCORE, 1, 60, 20, WEEK],
    [MAJOR_FRAGMENT, 5, 250, 2, DAY],
  ]),
]);
