import { type Goods, type RowOf, sheet } from '../../../game/sheet';

const DAYS = 12;

interface Fund {
  id: number;
  /** One of them is chosen, the more the later. */
  choices: number[];
  /** They follow each other on the other days. */
  others: Goods[];
}

const funds: Fund[] = [
  {
    id: 1,
    choices: [34000021, 34000022, 32400012, 35000102],
    others: [
      { id: 10100001, num: 300 },
      { id: 32000003, num: 10 },
      { id: 32400011, num: 8 },
      { id: 33200003, num: 2 },
      { id: 10100011, num: 200_000 },
    ],
  },
  {
    id: 2,
    choices: [34000021, 34000023, 33200003, 35000102],
    others: [
      { id: 10100001, num: 600 },
      { id: 10100041, num: 500 },
      { id: 32400012, num: 3 },
      { id: 34000022, num: 2 },
      { id: 32000003, num: 20 },
    ],
  },
];

/** The first, the fifth and the ninth day let the player choose. */
function awardsOf({ choices, others }: Fund, day: number): Goods[] {
  if (day % 4 === 1) return choices.map((id) => ({ id, num: 1 + (day - 1) / 4 }));
  return [others[(day - 2) % others.length]];
}

/** The days of the funds. */
export default sheet<RowOf<'fundGift'>>(
  funds.flatMap((fund) =>
    Array.from({ length: DAYS }, (_, i) => ({ id: fund.id * 100 + i + 1, awards: awardsOf(fund, i + 1) })),
  ),
  { awards: 'item' },
);
