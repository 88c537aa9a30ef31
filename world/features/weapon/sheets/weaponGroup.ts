import { type RowOf, sheet } from '../../../game/sheet';
import { arms, BLUE, ORANGE, PURPLE } from '../arms';

const [COMMON, ADVANCED] = [1, 2];
const WEIGHTS: Record<number, Record<number, number>> = {
  [COMMON]: { [BLUE]: 70, [PURPLE]: 25, [ORANGE]: 5 },
  [ADVANCED]: { [PURPLE]: 70, [ORANGE]: 30 },
};

/** What each way of forging may bring, the best first. */
export default sheet<RowOf<'weaponGroup'>>(
  [COMMON, ADVANCED].flatMap((type) =>
    [...arms]
      .sort((a, b) => b.color - a.color)
      .filter(({ color }) => WEIGHTS[type][color])
      .map(({ id, color }) => ({ id: 1000 * type + (id % 1000), type, itemId: id, weight: WEIGHTS[type][color] })),
  ),
  { itemId: 'weapon' },
);
