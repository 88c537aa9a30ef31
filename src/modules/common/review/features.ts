import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { QuestsSeeInfoCmd } from '../commands';

export const features: FeatureTable = {
  100101: () => QuestsSeeInfoCmd.start(),
};
