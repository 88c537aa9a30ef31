import { type RowOf, sheet } from '../../../game/sheet';

/** Who catches thieves. */
export default sheet<RowOf<'pveWarrior'>>([
  { id: 351, name: '看門犬', level: 6, unit: 31 },
  { id: 352, name: '護院犬', level: 5, unit: 32 },
]);
