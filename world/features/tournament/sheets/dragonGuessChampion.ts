import { type RowOf, sheet } from '../../../game/sheet';

/** How the champion is guessed: free, and for jade. */
export default sheet<RowOf<'dragonGuessChampion'>>(
  [
    {
      id: 1,
      winAward: [
        { id: 10100054, num: 50 },
        { id: 10100011, num: 10_000 },
      ],
      loseAward: [{ id: 10100011, num: 3000 }],
    },
    {
      id: 2,
      consumeItem: [{ id: 10100001, num: 100 }],
      winAward: [
        { id: 10100001, num: 300 },
        { id: 10100054, num: 200 },
      ],
      loseAward: [
        { id: 10100054, num: 40 },
        { id: 10100011, num: 20_000 },
      ],
    },
  ],
  { consumeItem: 'item', winAward: 'item', loseAward: 'item' },
);
