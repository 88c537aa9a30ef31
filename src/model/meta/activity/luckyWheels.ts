/** What tells the wheels of luck apart. Each is one row here, one of the world's, and its sheets' rows. */
export const luckyWheels = {
  luckyWheel: {
    activityId: 3025,
    featureId: 5009,
    title: '幸運輪',
    key: 34000008,
    horn: 29001,
    rule: 4402,
    questsType: 20,
    questsUpdate: 'LUCKY_WHEEL_QUESTS_UPDATE',
  },
  circleLuckyWheel: {
    activityId: 3038,
    featureId: 3100808,
    title: '四時幸運輪',
    key: 34000014,
    horn: 29002,
    rule: 8008,
    questsType: 24,
    questsUpdate: 'CIRCLE_LUCKY_WHEEL_QUESTS_UPDATE',
  },
} as const;

export type WheelKind = (typeof luckyWheels)[keyof typeof luckyWheels];
