import { type RowOf, sheet } from '../../../game/sheet';

/** From the first steps to the summit. */
const TIERS = ['初窺', '登堂', '凌雲', '破霄', '天罡', '絕巔'];
const FLOORS = [0, 60, 140, 240, 360, 500];

export default sheet<RowOf<'apexPreAward'>>(
  TIERS.map((name, i) => ({
    id: i + 1,
    name,
    scoreFloor: FLOORS[i],
    awardItems: [
      { id: 10100056, num: 100 + 100 * i },
      { id: 10100001, num: 20 + 30 * i },
      { id: 32700002, num: 2 + i },
    ],
  })),
  { awardItems: 'item' },
);
