import { type RowOf, sheet } from '../../../game/sheet';
import { type Goal, goal } from '../../quests/goals';

const quest = (id: number, needType: Goal, needNum: number, num: number): RowOf<'quests'> => ({
  id,
  name: '討妖任務',
  type: 21,
  ...goal(needType, needNum),
  items: [{ id: 34000012, num }],
});

/** They bring what the beasts are attacked with. */
export default sheet<RowOf<'quests'>>([
  quest(77100010, 'clanBoss', 1, 5),
  quest(77100020, 'clanBoss', 3, 10),
  quest(77100030, 'demonFight', 1, 5),
  quest(77100040, 'demonFight', 3, 10),
]);
