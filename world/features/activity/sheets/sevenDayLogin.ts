import { type RowOf, sheet } from '../../../game/sheet';
import { cardOf } from '../../warrior/heroes';

const [JADE, COPPER, PILL, ORE, CHARM] = [10100001, 10100011, 32000003, 32400011, 34000022];

const gifts = [
  { id: JADE, num: 100 },
  { id: COPPER, num: 50_000 },
  { id: PILL, num: 5 },
  { id: ORE, num: 10 },
  { id: JADE, num: 200 },
  { id: CHARM, num: 5 },
  { id: cardOf(228), num: 1 },
];

export default sheet<RowOf<'sevenDayLogin'>>(
  gifts.map((awardItem, i) => ({ id: i + 1, totalDay: i + 1, awardItem })),
  { awardItem: 'item' },
);
