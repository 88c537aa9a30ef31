import { SingleRechargeData, TotalConsumeData, TotalLoginData, TotalRechargeData } from './MilestoneTier';

/** What the four milestones differ in. `list`, `map` and `progress` name fields of the player's record. */
export const milestones = {
  totalRecharge: {
    activityId: 3001,
    featureId: 5002,
    tier: TotalRechargeData,
    list: 'totalRechargeActivityList',
    map: 'totalRechargeActivityMap',
    progress: 'totalRechargeMoney',
    flag: 'hasTotalRechargeAward',
    tipKey: 'TIPTIME_TOTAL_RECHARGE',
  },
  totalConsume: {
    activityId: 3017,
    featureId: 29001,
    tier: TotalConsumeData,
    list: 'totalConsumeActivityList',
    map: 'totalConsumeActivityMap',
    progress: 'totalConsume',
    flag: 'hasTotalConsumeAward',
    tipKey: 'TIPTIME_TOTAL_CONSUME',
  },
  singleRecharge: {
    activityId: 3018,
    featureId: 29002,
    tier: SingleRechargeData,
    list: 'singleRechargeActivityList',
    map: 'singleRechargeActivityMap',
    progress: 'singleRechargeMoney',
    flag: 'hasSingleRechargeAward',
    tipKey: 'TIPTIME_SINGLE_RECHARGE',
  },
  totalLogin: {
    activityId: 3019,
    featureId: 29003,
    tier: TotalLoginData,
    list: 'totalLoginActivityList',
    map: 'totalLoginActivityMap',
    progress: 'totalLoginDay',
    flag: 'hasTotalLoginAward',
    tipKey: 'TIPTIME_TOTAL_LOGIN',
  },
} as const;

export type Milestone = (typeof milestones)[keyof typeof milestones];
