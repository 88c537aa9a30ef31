import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([
  { path: 'elfTreasure', name: '禦靈尋蹤', feature: 1900105 },
  { path: 'bag', name: '背包', feature: 1006 },
]);
