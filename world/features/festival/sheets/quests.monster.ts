import { type RowOf, sheet } from '../../../game/sheet';

const quest = (id: number, needType: string, needNum: number, desc: string, num: number): RowOf<'quests'> => ({
  id,
  name: '討妖任務',
  type: 21,
  needType,
  needNum,
  desc,
  items: [{ id: 34000012, num }],
});

/** They bring what the beasts are attacked with. */
export default sheet<RowOf<'quests'>>([
  quest(77100010, 'pveFight', 2, '戰勝{0}次', 5),
  quest(77100020, 'pveFight', 5, '戰勝{0}次', 10),
  quest(77100030, 'arenaFight', 1, '在競技場挑戰{0}次', 5),
  quest(77100040, 'arenaFight', 3, '在競技場挑戰{0}次', 10),
]);
