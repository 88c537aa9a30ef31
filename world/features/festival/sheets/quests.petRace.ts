import { type RowOf, sheet } from '../../../game/sheet';
import { goal } from '../../quests/goals';

const quest = (id: number, num: number, asks: RowOf<'quests'>): RowOf<'quests'> => ({
  id,
  name: '賽跑任務',
  type: 29,
  ...asks,
  items: [{ id: 32700001, num }],
});

/** They bring the stakes, each day. */
export default sheet<RowOf<'quests'>>([
  quest(77300010, 10, { needType: 'petRaceBet', needNum: 1, desc: '參與靈寵競猜{0}次' }),
  quest(77300020, 20, goal('elfTreasure', 1)),
  quest(77300030, 20, goal('clanFeed', 1)),
]);
