import type { PointRecord } from '@/model/meta/trial/PointRecord';
import { TrialTowerService } from './TrialTowerService';

declare module '@/core/mvc' {
  interface Notifications {
    GU_TOWER_POINT_RECORD: PointRecord[];
  }
}

/** The trial tower and the gu tower. */
export class TrialService extends TrialTowerService {}
