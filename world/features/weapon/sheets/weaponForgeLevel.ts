import { type RowOf, sheet } from '../../../game/sheet';

const [JADE, COPPER, STONE, FINE_STONE, SAND] = [10100001, 10100011, 32400011, 32400012, 32400013];
const goods = (...list: [id: number, num: number][]) => list.map(([id, num]) => ({ id, num }));

/** The smith's levels. `exp` leads on to the next one. */
export default sheet<RowOf<'weaponForgeLevel'>>(
  [
    { level: 1, exp: 60, awardList: goods([STONE, 2], [COPPER, 10_000]) },
    { level: 2, exp: 120, awardList: goods([STONE, 3], [SAND, 5]) },
    { level: 3, exp: 200, awardList: goods([FINE_STONE, 1], [SAND, 10]), desc: '爐火初紅' },
    { level: 4, exp: 320, awardList: goods([FINE_STONE, 2], [JADE, 100]) },
    { level: 5, exp: 480, awardList: goods([FINE_STONE, 5], [JADE, 300]), desc: '爐火純青' },
  ],
  { awardList: 'item' },
  ['level'],
);
