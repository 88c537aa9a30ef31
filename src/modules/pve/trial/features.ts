import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GameData } from '@/model/meta/GameData';
import { TrialCmd } from '../commands';

const MAP = 100501;

export const features: FeatureTable = {
  1005: (feature) => TrialCmd.start(feature.parent ? feature : GameData.featureData.getFeature(MAP)),
};
