import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'fishWeight'>>([
  { id: 1, changeNodes: [50], changeTime: 900 },
  { id: 2, changeNodes: [30, 65], changeTime: 750 },
  { id: 3, changeNodes: [25, 50, 75], changeTime: 550 },
]);
