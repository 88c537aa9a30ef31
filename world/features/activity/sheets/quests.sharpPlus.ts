import { type RowOf, sheet } from '../../../game/sheet';
import { IRON, OIL, SAND, SCORE } from '../sharpPlusThemes';

const quest = (
  id: number,
  needType: string,
  needNum: number,
  desc: string,
  prize: number,
  next = 0,
): RowOf<'quests'> => ({
  id,
  name: '鋒芒任務',
  type: 14,
  needType,
  needNum,
  desc,
  next,
  items: [
    { id: SCORE, num: 20 * needNum },
    { id: prize, num: 3 },
  ],
});

/** The first one leads on to the second. */
export default sheet<RowOf<'quests'>>([
  quest(77500010, 'pveFight', 3, '戰勝{0}次', IRON, 77500020),
  quest(77500020, 'pveFight', 10, '戰勝{0}次', OIL),
  quest(77500030, 'arenaFight', 2, '在競技場挑戰{0}次', SAND),
  quest(77500040, 'strengthen', 3, '強化裝備{0}次', IRON),
  quest(77500050, 'elfTreasure', 1, '禦靈尋蹤{0}次', OIL),
]);
