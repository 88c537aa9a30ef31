import { GameData } from '@/model/meta/GameData';
import { SwopService } from '../SwopService';

/** The blessings of a new server, which players swap. */
export class OpenSwopService extends SwopService {
  readonly swop = GameData.profile.activityData.openSwop;
}
