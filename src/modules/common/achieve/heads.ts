import { FeatureId } from '@/conf/feature/FeatureId';
import { AssetsUtil } from '@/media/AssetsUtil';

const QUESTS: Record<number, string> = {
  [FeatureId.DAILY_QUESTS]: 'daily_quests_bg.png',
  [FeatureId.WEEKLY_QUESTS]: 'week_quests_bg.png',
};

/** The painting at the top of a tab's page. */
export const headOf = (featureId: number): string =>
  AssetsUtil.getUIBgUrl(QUESTS[featureId] ?? `achieve_list_${featureId}.jpg`);
