import { order } from '@/core/mvc';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { PveSceneAwardCmd } from '../commands';

export const features: FeatureTable = {
  28001: () => PveSceneAwardCmd.start(),
  31001: () => order('HANG_UP_ENTER'),
};
