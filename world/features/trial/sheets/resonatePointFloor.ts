/*
 * Makes one row for each floor of the resonance tower, with awards in proportion to its number:
 * floor 3 brings 1500, 300 and 60,000.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { FLOORS } from '../resonanceTower';

const [AURA, JADE, COPPER] = [10100151, 10100001, 10100011];

export default sheet<RowOf<'resonatePointFloor'>>(
  FLOORS.map((floor) => ({
    id: floor,
    floor,
    awards: [
      { id: AURA, num: 500 * floor },
      { id: JADE, num: 100 * floor },
      { id: COPPER, num: 20_000 * floor },
    ],
  })),
  { awards: 'item' },
);
