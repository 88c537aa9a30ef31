import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'revelUpgradeType'>>([
  { id: 1, name: '養成提升' },
  { id: 2, name: '獲取資源' },
]);
