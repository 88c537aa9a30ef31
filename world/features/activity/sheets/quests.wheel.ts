import { type RowOf, sheet } from '../../../game/sheet';
import { type Goal, goal } from '../../quests/goals';

const LUCKY_WHEEL = 20;

const quest = (id: number, needType: Goal, needNum: number, num: number): RowOf<'quests'> => ({
  id,
  name: '幸運輪',
  type: LUCKY_WHEEL,
  ...goal(needType, needNum),
  items: [{ id: 34000008, num }],
});

/** They bring keys each day. */
export default sheet<RowOf<'quests'>>([
  quest(77000010, 'fishCatch', 1, 1),
  quest(77000020, 'fishCatch', 3, 1),
  quest(77000030, 'fishSell', 1, 2),
]);
