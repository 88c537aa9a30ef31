import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { FestivalCmd, PetRaceQuestsCmd, PetRaceShopCmd } from '../commands';

export const features: FeatureTable = {
  5018: (feature) => FestivalCmd.start(feature),
  50182002: () => PetRaceQuestsCmd.start(),
  50182003: () => PetRaceShopCmd.start(),
};
