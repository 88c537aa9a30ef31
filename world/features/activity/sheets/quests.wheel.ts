import { type RowOf, sheet } from '../../../game/sheet';

const LUCKY_WHEEL = 20;

const quest = (id: number, needType: string, needNum: number, desc: string, num: number): RowOf<'quests'> => ({
  id,
  name: '幸運輪',
  type: LUCKY_WHEEL,
  needType,
  needNum,
  desc,
  items: [{ id: 34000008, num }],
});

/** They bring keys each day. */
export default sheet<RowOf<'quests'>>([
  quest(77000010, 'pveFight', 2, '戰勝{0}次', 1),
  quest(77000020, 'arenaFight', 2, '在競技場挑戰{0}次', 1),
  quest(77000030, 'elfTreasure', 2, '禦靈尋蹤{0}次', 2),
]);
