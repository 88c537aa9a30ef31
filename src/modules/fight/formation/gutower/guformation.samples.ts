import { Facade } from '@/core/mvc';
import { GuTowerService } from '@/model/service/pve/trial/GuTowerService';
import type { Samples } from '../../../../../test/sample';

const at = (pointId: number) => () => Facade.getService(GuTowerService).getGuTowerFormation(pointId);

export default {
  conditions: { open: at(3), taps: [1500] },
  protected: { open: at(3), taps: ['佈陣'] },
  closedCell: { open: at(2), taps: ['佈陣'] },
} satisfies Samples;
