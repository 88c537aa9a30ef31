import { type RowOf, sheet } from '../../../game/sheet';

const quest = (id: number, needType: string, needNum: number, desc: string, num: number): RowOf<'quests'> => ({
  id,
  name: '賽跑任務',
  type: 29,
  needType,
  needNum,
  desc,
  items: [{ id: 32700001, num }],
});

/** They bring the stakes, each day. */
export default sheet<RowOf<'quests'>>([
  quest(77300010, 'petRaceBet', 1, '參與靈寵競猜{0}次', 10),
  quest(77300020, 'pveFight', 2, '戰勝{0}次', 20),
  quest(77300030, 'arenaFight', 2, '在競技場挑戰{0}次', 20),
]);
