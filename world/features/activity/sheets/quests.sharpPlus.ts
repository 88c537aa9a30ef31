import { type RowOf, sheet } from '../../../game/sheet';
import { type Goal, goal } from '../../quests/goals';
import { IRON, OIL, SAND, SCORE } from '../sharpPlusThemes';

const quest = (id: number, needType: Goal, needNum: number, prize: number, next = 0): RowOf<'quests'> => ({
  id,
  name: '鋒芒任務',
  type: 14,
  ...goal(needType, needNum),
  next,
  items: [
    { id: SCORE, num: 20 * needNum },
    { id: prize, num: 3 },
  ],
});

/** The first one leads on to the second. */
export default sheet<RowOf<'quests'>>([
  quest(77500010, 'swordTrain', 3, IRON, 77500020),
  quest(77500020, 'swordTrain', 10, OIL),
  quest(77500030, 'equipForge', 2, SAND),
  quest(77500040, 'equipForge', 5, IRON),
  quest(77500050, 'artifactLevel', 1, OIL),
]);
