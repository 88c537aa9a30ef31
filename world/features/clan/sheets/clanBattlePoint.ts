import { type RowOf, sheet } from '../../../game/sheet';

const CITIES = [1, 2, 3, 4];
const MAIN = 5;

/** Four points around the main one of each city. */
export default sheet<RowOf<'clanBattlePoint'>>(
  CITIES.flatMap((cityId) =>
    Array.from({ length: MAIN }, (_, i) => ({
      id: 36_000 + 10 * cityId + i + 1,
      cityId,
      mainPoint: i + 1 === MAIN,
      starNum: 3,
      assistStar: 2,
    })),
  ),
);
