import { sheet } from '@/conf/Sheet';
import { RacePetTemplate } from './RacePetTemplate';

export const festivalSheets = {
  getRacePetTemplate: sheet(() => RacePetTemplate),
};
