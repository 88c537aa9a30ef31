import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { TrialService } from '@/model/service/pve/trial/TrialService';
import type { Samples } from '../../../../../../test/sample';
import { GuTowerInfoCmd, GuTowerPointInfoCmd, TrialPointCmd } from '../../../commands';

const formation = (pointId: number) => () => Facade.getService(TrialService).getGuTowerFormation(pointId);

export default {
  floors: { open: () => TrialPointCmd.start(GameData.featureData.getFeature(1005010203)) },
  floor: { open: () => GuTowerInfoCmd.start(1) },
  point: { open: () => GuTowerPointInfoCmd.start(4) },
  conditions: { open: formation(3), taps: [1500] },
  formation: { open: formation(3), taps: ['佈陣'] },
  closedCell: { open: formation(2), taps: ['佈陣'] },
} satisfies Samples;
