import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { BattlePassCmd } from '../commands';

export const features: FeatureTable = {
  5017: (feature) => BattlePassCmd.start(feature),
};
