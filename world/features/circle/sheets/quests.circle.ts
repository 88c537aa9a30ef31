import { type RowOf, sheet } from '../../../game/sheet';
import { type Goal, goal } from '../../quests/goals';

/** By their type: a name, and the tool that they bring each day. */
const kinds = {
  9: { name: '遠古挖掘', tool: 33200011 },
  24: { name: '四時幸運輪', tool: 34000014 },
};

const quest = (type: keyof typeof kinds, id: number, needType: Goal, needNum: number, num: number) => ({
  id,
  name: kinds[type].name,
  type,
  ...goal(needType, needNum),
  items: [{ id: kinds[type].tool, num }],
});

export default sheet<RowOf<'quests'>>([
  quest(24, 77000110, 'farmReap', 1, 1),
  quest(24, 77000120, 'farmReap', 3, 1),
  quest(24, 77000130, 'farmReap', 5, 2),
  quest(9, 77000210, 'huntCount', 2, 2),
  quest(9, 77000220, 'huntCount', 5, 2),
  quest(9, 77000230, 'huntCount', 10, 3),
]);
