import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../../../test/sample';
import { GuTowerInfoCmd, GuTowerPointInfoCmd, TrialPointCmd } from '../../../commands';

export default {
  floors: { open: () => TrialPointCmd.start(GameData.featureData.getFeature(FeatureId.GU_TOWER)) },
  floor: { open: () => GuTowerInfoCmd.start(1) },
  point: { open: () => GuTowerPointInfoCmd.start(4) },
} satisfies Samples;
