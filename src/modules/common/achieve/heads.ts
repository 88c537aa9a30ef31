import { FEATURE_DAILY, FEATURE_WEEKLY } from '@/model/meta/achieve/featureIds';
import { AssetsUtil } from '@/utils/AssetsUtil';

const QUESTS: Record<number, string> = {
  [FEATURE_DAILY]: 'daily_quests_bg.png',
  [FEATURE_WEEKLY]: 'week_quests_bg.png',
};

/** The painting at the top of a tab's page. */
export const headOf = (featureId: number): string =>
  AssetsUtil.getUIBgUrl(QUESTS[featureId] ?? `achieve_list_${featureId}.jpg`);
