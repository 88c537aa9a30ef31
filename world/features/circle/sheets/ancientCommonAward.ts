import { type RowOf, sheet } from '../../../game/sheet';
import { copper, goods, jade, tokens } from '../goods';

const awards = [
  copper(5000),
  copper(12_000),
  jade(20),
  jade(50),
  tokens(10),
  goods(32000002, 3),
  goods(32400011, 2),
  goods(34000023, 2),
  goods(32000003, 1),
  goods(33600005, 3),
];

/** What lies under most places of the dig. */
export default sheet<RowOf<'ancientCommonAward'>>(
  awards.map((awardItem, i) => ({ id: i + 1, awardItem })),
  { awardItem: 'item' },
);
