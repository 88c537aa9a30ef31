import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { DreamInfoPreviewCmd, QuestsDreamInfoCmd } from '../commands';

export const features: FeatureTable = {
  100102: (_feature, subType?: number) => QuestsDreamInfoCmd.start(subType),
  100105: () => DreamInfoPreviewCmd.start(),
};
