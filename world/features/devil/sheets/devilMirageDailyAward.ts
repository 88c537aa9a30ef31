import { type RowOf, sheet } from '../../../game/sheet';

/** The first of the day is free; the VIP levels open the others. */
export default sheet<RowOf<'devilMirageDailyAward'>>(
  Array.from({ length: 6 }, (_, id) => {
    const awardsOf = (share: number) => [
      { id: 34000002, num: 20 * share },
      { id: 10100071, num: 500 * share },
    ];
    const price = (jade: number) => (id ? { id: 10100001, num: jade * id } : null);
    return {
      id,
      awardItems: awardsOf(1),
      consumeItem: price(30),
      highAward: [...awardsOf(3), { id: 34000003, num: 1 }],
      highConsume: price(60),
    };
  }),
  { awardItems: 'item', consumeItem: 'item', highAward: 'item', highConsume: 'item' },
);
