import { type RowOf, sheet } from '../../../game/sheet';

const CIRCLE_LUCKY_WHEEL = 24;

const quest = (id: number, needType: string, needNum: number, desc: string, num: number): RowOf<'quests'> => ({
  ...{ id, name: '輪轉幸運輪', type: CIRCLE_LUCKY_WHEEL, needType, needNum, desc },
  items: [{ id: 34000014, num }],
});

/** They bring keys each day. */
export default sheet<RowOf<'quests'>>([
  quest(77000110, 'pveFight', 2, '戰勝{0}次', 1),
  quest(77000120, 'arenaFight', 2, '在競技場挑戰{0}次', 1),
  quest(77000130, 'elfTreasure', 2, '禦靈尋蹤{0}次', 2),
]);
