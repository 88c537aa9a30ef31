/** What tells the rings apart whose draws come with payments. Each is one row here, one of the world's, and its sheets' rows. */
export const rechargeLotteries = {
  rechargeLottery: { activityId: 3013, featureId: 5016, title: '儲值轉盤', rule: 4403 },
  circleRechargeLottery: { activityId: 3039, featureId: 3100809, title: '四時儲值', rule: 8009 },
} as const;

export type RingKind = (typeof rechargeLotteries)[keyof typeof rechargeLotteries];
