import { Facade } from '@/core/mvc';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { PveSceneAwardCmd } from '../commands';

export const features: FeatureTable = {
  28001: () => PveSceneAwardCmd.start(),
  31001: () => Facade.notify('HANG_UP_ENTER'),
};
