import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { idsOf } from '@/model/meta/quests/idsOf';
import { UniversalFormationCmd } from '../commands';

export const features: FeatureTable = {
  100402: (_feature, formationType) => UniversalFormationCmd.start(idsOf(formationType)[0]),
};
