const [JADE, COPPER, GIFT] = [10100001, 10100011, 32400012];

/** From the last 32 to the champion, in the tournament's own currency and others. */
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
