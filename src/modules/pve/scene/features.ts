import { Facade } from '@/core/mvc';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { PveService } from '@/model/service/pve/pve/PveService';
import { PveSceneAwardCmd } from '../commands';

export const features: FeatureTable = {
  28001: () => PveSceneAwardCmd.start(),
  31001: () => Facade.getService(PveService).enterLastHangUpScene(),
};
