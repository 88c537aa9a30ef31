import { GameData } from '@/model/meta/GameData';
import { SwopService } from '../SwopService';

/** The blessings of merged servers, which players swap. */
export class MergeSwopService extends SwopService {
  readonly swop = GameData.profile.activityData.mergeSwop;
}
