/*
 * Names the two kinds of sword training; their ids are the stages' type.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'swordTrainType'>>(
  [
    { id: 1, name: '銅人巷', cd: 2132 },
    { id: 2, name: '鐵衣樓', cd: 2133 },
  ],
  { cd: 'cd' },
);
