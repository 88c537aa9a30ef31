import { type RowOf, sheet } from '../../../game/sheet';

const quest = (id: number, needType: string, needNum: number, desc: string, num: number): RowOf<'quests'> => ({
  id,
  name: '砸金蛋',
  type: 28,
  needType,
  needNum,
  desc,
  items: [{ id: 34000016, num }],
});

/** They bring hammers each day. */
export default sheet<RowOf<'quests'>>([
  quest(77400010, 'pveFight', 2, '戰勝{0}次', 2),
  quest(77400020, 'arenaFight', 2, '在競技場挑戰{0}次', 2),
  quest(77400030, 'elfTreasure', 2, '禦靈尋蹤{0}次', 3),
]);
