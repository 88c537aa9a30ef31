import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { ArenaAwardPreviewCmd, ArenaCmd } from '../../commands';

export const features: FeatureTable = {
  10050101: () => ArenaCmd.start(),
  1005011: () => ArenaAwardPreviewCmd.start(),
};
