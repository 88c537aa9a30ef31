import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../test/sample';
import { FeatureOpenCmd } from '../commands';

export default {
  rank: { open: () => FeatureOpenCmd.start(GameData.featureData.getFeature(8004)) },
} satisfies Samples;
