import { GameConfig } from '@/conf/GameConfig';
import { COPPER } from '@/conf/goods';
import type { AwardItem } from '@/conf/item/AwardItem';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { costs, sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { ElfTreasureLevelShowTemplate } from './ElfTreasureLevelShowTemplate';
import { ElfTreasureLevelTemplate } from './ElfTreasureLevelTemplate';

const PHYSICAL = 1;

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

  /** The attribute with which it strikes. */
  get attKey(): 'phyAtt' | 'magAtt' {
    return this.attType === PHYSICAL ? 'phyAtt' : 'magAtt';
  }
}

/** A level of spirits of one quality. */
export class ElfLevelTemplate extends Template {
  /** The item that spirits grow by, and that resolved ones leave. */
  static readonly EXPERIENCE = 10100111;

  color = 0;
  level = 0;
  phyAtt = 0;
  magAtt = 0;
  upgradeNum = 0;
  currencyNum = 0;

  /** What the next level costs. */
  getConsumeList(): ConsumeItem[] {
    return [
      ConsumeItem.createBy(ElfLevelTemplate.EXPERIENCE, this.upgradeNum),
      ConsumeItem.createBy(COPPER, this.currencyNum),
    ];
  }
}

/** A star of a spirit. */
export class ElfStarTemplate extends Template {
  elfId = 0;
  star = 0;
  /** It is reached through the stages of the awakening. */
  awaken = false;
  consume = costs();
  /** Spirits of its own kind that the next star takes. */
  needNum = 0;
  skill = 0;
  /** The share of the protagonist's attack that the spirit inherits. */
  majorAttRate = 0;
  floorForce = 0;
  ceilForce = 0;
}

/** A stage of a spirit's awakening. The same ones lead to each of its awakening stars. */
export class ElfAwakenTemplate extends Template {
  static readonly STAGES = 9;

  elf = 0;
  stage = 0;
  att = 0;
  cr = 0;
  consume = costs();
  /** Spirits of its own kind that the stage takes. */
  needNum = 0;
  /** Above 0, they replace those of the star. */
  floorForce = 0;
  ceilForce = 0;

  static getStages(elfId: number): ElfAwakenTemplate[] {
    return GameConfig.getGroup('elfAwaken', 'elf', elfId);
  }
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
