import { FeatureId } from '@/conf/feature/FeatureId';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { GameData } from '@/model/meta/GameData';

/** All in which the quests of the day and those of the week differ, by their type. */
export const periods = {
  [QuestsTemplate.TYPE_DAILY]: {
    featureId: FeatureId.DAILY_QUESTS,
    title: '每日必做',
    mark: '日',
    headline: '每日必做任務將在每日<#g>0點<#n>刷新',
    badge: '今日活躍',
    vitalityItem: 10100032,
    getReceived: () => GameData.profile.simpleData.dailyAward,
  },
  [QuestsTemplate.TYPE_WEEK]: {
    featureId: FeatureId.WEEKLY_QUESTS,
    title: '週而復始',
    mark: '週',
    headline: '週而復始任務將在每<#g>週一0點<#n>刷新',
    badge: '本週活躍',
    vitalityItem: 10100033,
    getReceived: () => GameData.profile.simpleData.weekAward,
  },
};

export type PeriodType = keyof typeof periods;
