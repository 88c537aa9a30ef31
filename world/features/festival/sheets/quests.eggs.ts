import { type RowOf, sheet } from '../../../game/sheet';
import { type Goal, goal } from '../../quests/goals';

const quest = (id: number, needType: Goal, needNum: number, num: number): RowOf<'quests'> => ({
  id,
  name: '砸金蛋',
  type: 28,
  ...goal(needType, needNum),
  items: [{ id: 34000016, num }],
});

/** They bring hammers each day. */
export default sheet<RowOf<'quests'>>([
  quest(77400010, 'favorChat', 2, 2),
  quest(77400020, 'clanCard', 1, 2),
  quest(77400030, 'elfEgg', 1, 3),
]);
