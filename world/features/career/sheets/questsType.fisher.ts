import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsType'>>([
  { id: 'fishCount', name: '釣魚', path: 'npc', canPath: true, feature: 10030601 },
]);
