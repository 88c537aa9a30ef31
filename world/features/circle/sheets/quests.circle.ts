import { type RowOf, sheet } from '../../../game/sheet';

/** By their type: a name, and the tool that they bring each day. */
const kinds = {
  9: { name: '遠古挖掘', tool: 33200011 },
  24: { name: '四時幸運輪', tool: 34000014 },
};

const quest = (type: keyof typeof kinds, id: number, needType: string, needNum: number, desc: string, num: number) => ({
  id,
  name: kinds[type].name,
  type,
  needType,
  needNum,
  desc,
  items: [{ id: kinds[type].tool, num }],
});

export default sheet<RowOf<'quests'>>([
  quest(24, 77000110, 'pveFight', 2, '戰勝{0}次', 1),
  quest(24, 77000120, 'arenaFight', 2, '在競技場挑戰{0}次', 1),
  quest(24, 77000130, 'elfTreasure', 2, '禦靈尋蹤{0}次', 2),
  quest(9, 77000210, 'pveFight', 3, '戰勝{0}次', 2),
  quest(9, 77000220, 'arenaFight', 1, '在競技場挑戰{0}次', 2),
  quest(9, 77000230, 'elfTreasure', 1, '禦靈尋蹤{0}次', 3),
]);
