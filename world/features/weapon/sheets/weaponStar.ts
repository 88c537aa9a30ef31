import { type RowOf, sheet } from '../../../game/sheet';
import { arms, ORANGE, STARS } from '../arms';

const [COPPER, SAND] = [10100011, 32400013];
/** What the stars add to the attributes, in percent. */
const RATIOS = [0, 10, 20, 35, 50, 70];
/** Weapons of the same name, and others of the same quality, that the step after each star takes. */
const FODDER = [
  [0, 1],
  [1, 0],
  [0, 2],
  [1, 1],
  [1, 2],
  [1, 2],
];

/** Each star of a weapon, with what the step behind it costs. The last star leads on only where a better weapon follows. */
export default sheet<RowOf<'weaponStar'>>(
  arms.flatMap(({ id, color, nextId }) =>
    RATIOS.map((attrRatio, i) => {
      const star = i + 1;
      if (star === STARS && !nextId) return { id, star, attrRatio };
      const [sameNum, commonNum] = FODDER[i];
      return {
        id,
        star,
        attrRatio,
        sameNum,
        commonNum,
        advance: color === ORANGE && star > 3,
        ...(star === STARS && { nextId }),
        consumeList: [
          { id: SAND, num: star * (color - 2) },
          { id: COPPER, num: 2000 * star * (color - 2) },
        ],
      };
    }),
  ),
  { id: 'weapon', nextId: 'weapon', consumeList: 'item' },
  ['id', 'star'],
);
