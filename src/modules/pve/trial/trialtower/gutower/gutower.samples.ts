import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../../../test/sample';
import { GuTowerInfoCmd, GuTowerPointInfoCmd, TrialPointCmd } from '../../../commands';

export default {
  floors: { open: () => TrialPointCmd.start(GameData.featureData.getFeature(1005010203)) },
  floor: { open: () => GuTowerInfoCmd.start(1) },
  point: { open: () => GuTowerPointInfoCmd.start(4) },
} satisfies Samples;
