import { type RowOf, sheet } from '../../../game/sheet';

/** How a dragon rises, and what it is worth to have come so far. */
const TIERS = ['潛龍', '見龍', '惕龍', '躍龍', '飛龍', '亢龍'];
const FLOORS = [0, 60, 140, 240, 360, 500];

export default sheet<RowOf<'dragonPreAward'>>(
  TIERS.map((name, i) => ({
    id: i + 1,
    name,
    scoreFloor: FLOORS[i],
    awardItems: [
      { id: 10100054, num: 100 + 100 * i },
      { id: 10100001, num: 20 + 30 * i },
      { id: 32400011, num: 2 + 2 * i },
    ],
  })),
  { awardItems: 'item' },
);
