import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { PropertyTemplate } from '@/conf/PropertyTemplate';
import { costs, sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { EquipExploreTemplate } from './EquipExploreTemplate';
import { EquipTemplate } from './EquipTemplate';
import { SoulEquipSuitTemplate } from './SoulEquipSuitTemplate';
import { StrengthenChainTemplate } from './StrengthenChainTemplate';

/** What a kind of equipment has gained at a level, and the cost of one more. */
export class EquipStrengthenTemplate extends PropertyTemplate {
  type = 0;
  level = 0;
  consumeList = costs();
}

/** A level that a warrior's equipment reaches as a whole. Some offer skills, of which the player chooses one. */
export class EquipChainTemplate extends PropertyTemplate {
  id = 0;
  level = 0;
  color = 0;
  /** Every piece has at least this grade. */
  grade = 0;
  skillList: number[] = [];
}

/** A region where equipment is found. */
export class EquipExploreGroupTemplate extends Template {
  id = 0;
  name = '';
  /** Where it lies on the map of the world. */
  placeId = 0;
}

/** A piece of soul equipment, with its main attributes. */
export class SoulEquipTemplate extends PropertyTemplate {
  id = 0;
  /** Its set. */
  type = 0;
}

/** A level of soul equipment of one quality. */
export class SoulEquipLevelTemplate extends Template {
  color = 0;
  level = 0;
  /** Fills the bar of this level. */
  consumeExp = 0;
  /** What such a piece is worth to another. */
  awardExp = 0;
  /** Added share of its main attributes. */
  attrRatio = 0;

  getNextTemplate(): SoulEquipLevelTemplate | null {
    return GameConfig.getSoulEquipLevelTemplate(this.color, this.level + 1);
  }
}

/** How pieces of one quality, slot and set are forged. */
export class SoulEquipForgeTemplate extends Template {
  color = 0;
  category = 0;
  type = 0;
  consumes = costs();
  /** The price of one offer of another skill. */
  washConsumes = costs();
  resetAwardList: AwardItem[] = [];
  /** One of these comes with the forging. */
  skillList: number[] = [];
}

export const gearSheets = {
  getEquipTemplate: sheet(() => EquipTemplate),
  getEquipChainTemplate: sheet(() => EquipChainTemplate),
  getEquipExploreTemplate: sheet(() => EquipExploreTemplate),
  getEquipExploreGroupTemplate: sheet(() => EquipExploreGroupTemplate),
  getEquipStrengthenTemplate: sheet(() => EquipStrengthenTemplate, 'type', 'level'),
  getSoulEquipTemplate: sheet(() => SoulEquipTemplate),
  getSoulEquipForgeTemplate: sheet(() => SoulEquipForgeTemplate, 'color', 'category', 'type'),
  getSoulEquipLevelTemplate: sheet(() => SoulEquipLevelTemplate, 'color', 'level'),
  getSoulEquipSuitTemplate: sheet(() => SoulEquipSuitTemplate),
  getStrengthenChainTemplate: sheet(() => StrengthenChainTemplate, 'level'),
};
