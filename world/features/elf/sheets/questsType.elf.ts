import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsType'>>([
  { id: 'elfTreasure', name: '尋蹤', path: 'elfTreasure', canPath: true },
  { id: 'elfEgg', name: '靈卵', path: 'bag', canPath: true, feature: 1900105 },
]);
