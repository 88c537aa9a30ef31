import { FeatureId } from '@/conf/feature/FeatureId';
import { FEATURE_WEEKLY } from '@/model/meta/achieve/featureIds';
import { AssetsUtil } from '@/utils/AssetsUtil';

const QUESTS: Record<number, string> = {
  [FeatureId.DAILY_QUESTS]: 'daily_quests_bg.png',
  [FEATURE_WEEKLY]: 'week_quests_bg.png',
};

/** The painting at the top of a tab's page. */
export const headOf = (featureId: number): string =>
  AssetsUtil.getUIBgUrl(QUESTS[featureId] ?? `achieve_list_${featureId}.jpg`);
