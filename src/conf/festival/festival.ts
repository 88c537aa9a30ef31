import { sheet } from '@/conf/Sheet';
import { FestivalWalkTemplate } from './FestivalWalkTemplate';
import { RacePetTemplate } from './RacePetTemplate';

export const festivalSheets = {
  getFestivalWalkTemplate: sheet(() => FestivalWalkTemplate),
  getRacePetTemplate: sheet(() => RacePetTemplate),
};
