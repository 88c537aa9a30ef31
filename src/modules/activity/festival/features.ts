import { FishGroundTemplate } from '@/conf/career/career';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GameData } from '@/model/meta/GameData';
import { FishGameCmd } from '@/modules/major/commands';
import { FestivalCmd, PetRaceQuestsCmd, PetRaceShopCmd } from '../commands';

/** To the water where the festival's fish live. */
function goFishing(): void {
  const grounds = Object.values(GameData.careerData.fisherInfo.allFishGroundMap);
  const ground = grounds.find((one) => one.getTemplate().kind === FishGroundTemplate.FESTIVAL);
  if (ground) FishGameCmd.start(ground);
}

export const features: FeatureTable = {
  5018: (feature) => FestivalCmd.start(feature),
  50180903: goFishing,
  50182002: () => PetRaceQuestsCmd.start(),
  50182003: () => PetRaceShopCmd.start(),
};
