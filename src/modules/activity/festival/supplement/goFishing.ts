import { FishGroundTemplate } from '@/conf/career/career';
import { GameData } from '@/model/meta/GameData';
import { FishGameCmd } from '@/modules/major/commands';

/** To the water where the festival's fish live. */
export function goFishing(): void {
  const grounds = Object.values(GameData.careerData.fisherInfo.allFishGroundMap);
  const ground = grounds.find((one) => one.getTemplate().kind === FishGroundTemplate.FESTIVAL);
  if (ground) FishGameCmd.start(ground);
}
