import { type RowOf, sheet } from '../../../game/sheet';

/** From green to red: the more an opponent has won, the more he is worth. */
export default sheet<RowOf<'battleQuality'>>([
  { id: 1, score: 0, color: 2, factor: 100 },
  { id: 2, score: 150, color: 3, factor: 120 },
  { id: 3, score: 300, color: 4, factor: 150 },
  { id: 4, score: 700, color: 5, factor: 200 },
  { id: 5, score: 1500, color: 6, factor: 300 },
]);
