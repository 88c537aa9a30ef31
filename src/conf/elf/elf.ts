import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import type { ConsumeItem } from '@/model/meta/item/ConsumeItem';
import { ElfTreasureLevelShowTemplate } from './ElfTreasureLevelShowTemplate';
import { ElfTreasureLevelTemplate } from './ElfTreasureLevelTemplate';

/** A spirit. */
export class ElfTemplate extends Template {
  id = 0;
  name = '';
  color = 0;
  category = 0;
  assets = 0;
  /** 1 physical, else magical. */
  attType = 0;
  attRate = 1;
  attackDelay = 0;
  photo = false;
  photoAwardList: AwardItem[] = [];
}

/** A level of spirits of one quality. */
export class ElfLevelTemplate extends Template {
  color = 0;
  level = 0;
  phyAtt = 0;
  magAtt = 0;
  upgradeNum = 0;
  currencyNum = 0;
}

/** A star of a spirit. */
export class ElfStarTemplate extends Template {
  elfId = 0;
  star = 0;
  awaken = false;
  consume: ConsumeItem[] = [];
  /** Spirits of its own kind that the next star takes. */
  needNum = 0;
  skill = 0;
  majorAttRate = 0;
  floorForce = 0;
  ceilForce = 0;
}

/** A stage of a spirit's awakening, after its last star. */
export class ElfAwakenTemplate extends Template {
  elf = 0;
  stage = 0;
  att = 0;
  cr = 0;
  consume: ConsumeItem[] = [];
  /** Spirits of its own kind that the stage takes. */
  needNum = 0;
  /** Above 0, they replace those of the star. */
  floorForce = 0;
  ceilForce = 0;
}

/** What hatches from a found egg. */
export class ElfTreasureEggTemplate extends Template {
  id = 0;
  award: AwardItem | null = null;
  hornid = 0;
  effectType = 0;
}

export const elfSheets = {
  getElfTemplate: sheet(() => ElfTemplate),
  getElfAwakenTemplate: sheet(() => ElfAwakenTemplate, 'elf', 'stage'),
  getElfLevelTemplate: sheet(() => ElfLevelTemplate, 'color', 'level'),
  getElfStarTemplate: sheet(() => ElfStarTemplate, 'elfId', 'star'),
  getElfTreasureEggTemplate: sheet(() => ElfTreasureEggTemplate),
  getElfTreasureLevelTemplate: sheet(() => ElfTreasureLevelTemplate),
  getElfTreasureLevelShowTemplate: sheet(() => ElfTreasureLevelShowTemplate),
};
