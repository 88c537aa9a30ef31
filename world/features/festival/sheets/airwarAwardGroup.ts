import { type RowOf, sheet } from '../../../game/sheet';

/** The ids of the drops, and how often each falls beside the others. */
const group = (id: number, chances: Record<number, number>) => ({
  id,
  awards: Object.entries(chances).map(([value, weight]) => ({ value: Number(value), weight })),
});

export default sheet<RowOf<'airwarAwardGroup'>>(
  [
    group(1, { 1: 1 }),
    group(2, { 2: 1 }),
    group(3, { 1: 4, 2: 3, 3: 3 }),
    group(4, { 1: 2, 2: 2, 3: 2, 4: 2, 5: 2 }),
    group(5, { 4: 3, 5: 2 }),
  ],
  { awards: ({ awards = [] }) => [['airwarAward', awards.map(({ value }) => value)]] },
);
