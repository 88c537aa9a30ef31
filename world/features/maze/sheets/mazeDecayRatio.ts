import { type RowOf, sheet } from '../../../game/sheet';

/** By what share the first finishers make a difficulty easier for everybody. */
export default sheet<RowOf<'mazeDecayRatio'>>([
  { id: 1, floorRank: 1, ceilRank: 1, clientRatio: 0.05 },
  { id: 2, floorRank: 2, ceilRank: 3, clientRatio: 0.03 },
  { id: 3, floorRank: 4, ceilRank: 10, clientRatio: 0.01 },
]);
