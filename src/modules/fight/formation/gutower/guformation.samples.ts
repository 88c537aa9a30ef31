import { Facade } from '@/core/mvc';
import { TrialService } from '@/model/service/pve/trial/TrialService';
import type { Samples } from '../../../../../test/sample';

const at = (pointId: number) => () => Facade.getService(TrialService).getGuTowerFormation(pointId);

export default {
  conditions: { open: at(3), taps: [1500] },
  protected: { open: at(3), taps: ['佈陣'] },
  closedCell: { open: at(2), taps: ['佈陣'] },
} satisfies Samples;
