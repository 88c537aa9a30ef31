/** What tells the rings apart whose draws come with payments. Each is one row here, one of the world's, and its sheets' rows. */
export const rechargeLotteries = {
  rechargeLottery: { activityId: 3013, featureId: 5016, title: '儲值轉盤' },
} as const;

export type RingKind = (typeof rechargeLotteries)[keyof typeof rechargeLotteries];
