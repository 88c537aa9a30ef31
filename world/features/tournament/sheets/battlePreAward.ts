import { type RowOf, sheet } from '../../../game/sheet';

const SCORES = [50, 120, 250, 400, 600, 900, 1300, 1800, 2400, 3200];

/** What a score of the preliminaries brings, once. */
export default sheet<RowOf<'battlePreAward'>>(
  SCORES.map((score, i) => ({
    id: i + 1,
    score,
    awardItems: [
      { id: 10100052, num: 40 * (i + 1) },
      { id: 10100001, num: 20 + 10 * i },
      { id: 10100011, num: 3000 * (i + 1) },
      ...(i % 3 === 2 ? [{ id: 32400012, num: 1 + Math.floor(i / 3) }] : []),
    ],
  })),
  { awardItems: 'item' },
);
