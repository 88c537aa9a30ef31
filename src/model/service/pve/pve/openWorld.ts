import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { takeLead } from '@/model/service/common/quests/stage';
import { PveService } from './PveService';

/** The player chooses on the map of the world where to go. */
export function openWorld(): void {
  if (GameData.questsData.isPathLock()) return;
  takeLead();
  if (Facade.getService(PveService).mayLeavePlace()) Facade.getService(FeatureService).openFeature(FeatureId.WORLD_MAP);
}
