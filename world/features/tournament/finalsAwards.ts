const [JADE, COPPER, GIFT] = [10100001, 10100011, 32400012];

/** What the places in the finals bring, from the last 32 to the champion, in the tournament's own currency and others. */
export const placeAwards = (currency: number) =>
  [1, 2, 3, 4, 6, 10].map((share, i) => ({
    id: i + 1,
    awardItems: [
      { id: currency, num: 200 * share },
      { id: JADE, num: 60 * share },
      { id: COPPER, num: 20_000 * share },
      ...(i > 2 ? [{ id: GIFT, num: i - 2 }] : []),
    ],
  }));

/** How a finalist is cheered: free, and for jade. */
export const cheerOptions = (currency: number) => [
  { id: 1, count: 1, winAward: [{ id: COPPER, num: 5000 }], loseAward: [{ id: COPPER, num: 2000 }] },
  {
    id: 2,
    count: 10,
    consumeItem: [{ id: JADE, num: 50 }],
    winAward: [
      { id: currency, num: 60 },
      { id: COPPER, num: 20_000 },
    ],
    loseAward: [{ id: COPPER, num: 10_000 }],
  },
];

/** How the champion is guessed: free, and for jade. */
export const guessOptions = (currency: number) => [
  {
    id: 1,
    winAward: [
      { id: currency, num: 50 },
      { id: COPPER, num: 10_000 },
    ],
    loseAward: [{ id: COPPER, num: 3000 }],
  },
  {
    id: 2,
    consumeItem: [{ id: JADE, num: 100 }],
    winAward: [
      { id: JADE, num: 300 },
      { id: currency, num: 200 },
    ],
    loseAward: [
      { id: currency, num: 40 },
      { id: COPPER, num: 20_000 },
    ],
  },
];
