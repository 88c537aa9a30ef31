import { DevilStoneFactorTemplate } from '@/conf/devil/DevilStoneFactorTemplate';
import { DevilStoneTemplate } from '@/conf/devil/DevilStoneTemplate';
import { ElfTreasureLevelShowTemplate } from '@/conf/elf/ElfTreasureLevelShowTemplate';
import { ElfTreasureLevelTemplate } from '@/conf/elf/ElfTreasureLevelTemplate';
import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { GuAttrTemplate } from '@/conf/gu/GuAttrTemplate';
import { GuMergeColorTemplate } from '@/conf/gu/GuMergeColorTemplate';
import { GuMuLevelTemplate } from '@/conf/gu/GuMuLevelTemplate';
import { GuTotalStarTemplate } from '@/conf/gu/GuTotalStarTemplate';
import { GuTypeTemplate } from '@/conf/gu/GuTypeTemplate';
import { GuWashTemplate } from '@/conf/gu/GuWashTemplate';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { PropertyTemplate } from '@/conf/PropertyTemplate';
import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { ResonateTemplate } from '@/conf/warrior/ResonateTemplate';
import { WeaponForgeLevelTemplate } from '@/conf/weapon/WeaponForgeLevelTemplate';
import { WeaponGroupTemplate } from '@/conf/weapon/WeaponGroupTemplate';
import { WeaponTemplate } from '@/conf/weapon/WeaponTemplate';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import type { ConsumeItem } from '@/model/meta/item/ConsumeItem';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { EquipExploreTemplate } from './EquipExploreTemplate';
import { EquipTemplate } from './EquipTemplate';
import { SoulEquipSuitTemplate } from './SoulEquipSuitTemplate';
import { StrengthenChainTemplate } from './StrengthenChainTemplate';

/** What a kind of equipment has gained at a level, and the cost of one more. */
export class EquipStrengthenTemplate extends PropertyTemplate {
  type = 0;
  level = 0;
  consumeList: ConsumeItem[] = [];
}

/** A level that a warrior's equipment reaches as a whole. Some offer skills, of which the player chooses one. */
export class EquipChainTemplate extends Template {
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

  getLastTemplate(): SoulEquipLevelTemplate | null {
    return GameConfig.getSoulEquipLevelTemplate(this.color, this.level - 1);
  }
}

/** How pieces of one quality, slot and set are forged. */
export class SoulEquipForgeTemplate extends Template {
  color = 0;
  category = 0;
  type = 0;
  consumes: ConsumeItem[] = [];
  resetAwardList: AwardItem[] = [];
  /** One of these comes with the forging. */
  skillList: number[] = [];
}

/** How a devil stone is forged. */
export class DevilStoneForgeTemplate extends Template {
  id = 0;
  consumes: ConsumeItem[] = [];
  extraConsumes: ConsumeItem[] = [];
}

/** What the smith learns from one weapon. */
export class WeaponForgeExpTemplate extends Template {
  type = 0;
  color = 0;
  exp = 0;
}

/** An artifact at one level. */
export class ArtifactTemplate extends PropertyTemplate {
  id = 0;
  level = 0;
  consumeNum = 0;
  resolveNum = 0;
  suitHandbookId = 0;
}

/** The bonus for so many parts of a set. */
export class ArtifactSuitTemplate extends PropertyTemplate {
  suitId = 0;
  activateNum = 0;
  type = 0;
  itemId = 0;
  assets = 0;

  getArtifactAssets(): number {
    return this.assets;
  }
}

/** A part of a set. */
export class ArtifactSuitHandbookTemplate extends Template {
  id = 0;
  suitId = 0;
  artifactId = 0;
}

/** An antique. */
export class CollectionTemplate extends Template {
  id = 0;
  name = '';
  color = 0;
  icon = '';
}

/** The collector's level. */
export class CollectionLevelTemplate extends Template {
  level = 0;
  exp = 0;
  awardList: AwardItem[] = [];
}

/** The next star of antiques of one quality. */
export class CollectionStarTemplate extends Template {
  color = 0;
  star = 0;
  /** Fragments. */
  upgradeNum = 0;
  consumeItems: ConsumeItem[] = [];
}

/** What a fragment is worth when it is recycled. */
export class CollectionFragmentTemplate extends Template {
  color = 0;
  stoneNum = 0;
}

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

/** A gu: a small creature that links warriors. */
export class GuTemplate extends Template {
  id = 0;
  name = '';
  color = 0;
  type = 0;
  card = 0;
  assetsId = 0;
  initStar = 0;
}

/** A star of a gu. */
export class GuStarTemplate extends PropertyTemplate {
  guId = 0;
  star = 0;
  /** Partners that it can link. */
  linkNum = 0;
  consumeList: ConsumeItem[] = [];
  skill = 0;

  getSkillTemplate(): SkillTemplate | null {
    return GameConfig.getSkillTemplate(this.skill);
  }
}

/** A talent of a gu, of one kind of mutation. */
export class GuTalentTemplate extends Template {
  guId = 0;
  level = 0;
  type = 0;
  name = '';
  consumes: ConsumeItem[] = [];
}

/** When a place for a linked gu opens. */
export class GuPosOpenTemplate extends Template {
  pos = 0;
  level = 0;
  star = 0;
}

/** How the gu mother feels. */
export class GuMuMoodTemplate extends Template {
  id = 0;
  name = '';
  color = 0;
  storyDesc = '';
}

/** A stage of the gu mother's soul. */
export class GuMuSoulStageTemplate extends Template {
  stage = 0;
  level = 0;
  exp = 0;
  trainConsume: ConsumeItem | null = null;
  ballExp: number[] = [];
  att = 0;
  phyDef = 0;
  magDef = 0;
  hp = 0;
  totalAtt = 0;
  totalPhyDef = 0;
  totalMagDef = 0;
  totalHp = 0;
  assetsId = 0;
}

/** A care for the gu mother: 1 eat, 2 bathe, 3 play. */
export class GuMuSoulEventTemplate extends Template {
  id = 0;
  clickDialogues: string[] = [];
  rightDialogues: string[] = [];
  errorDialogues: string[] = [];

  get randomClickDialogue(): { content: string } {
    return { content: ArrayUtil.getRandom(this.clickDialogues) ?? '' };
  }

  get randomRightDialogue(): { content: string } {
    return { content: ArrayUtil.getRandom(this.rightDialogues) ?? '' };
  }

  get randomErrorDialogue(): { content: string } {
    return { content: ArrayUtil.getRandom(this.errorDialogues) ?? '' };
  }
}

/** A floor of the resonance arena. */
export class ResonatePointFloorTemplate extends Template {
  id = 0;
  floor = 0;
}

/** A level of all resonances. */
export class ResonateLevelTemplate extends PropertyTemplate {
  level = 0;
  consumeList: ConsumeItem[] = [];

  /** What the next levels unlock. */
  getNextUnlockPos(): ResonateTemplate | null {
    return GameConfig.getSheetList('resonate', 'level').find((one) => one.level > this.level) ?? null;
  }

  getAllPropertys(): string[] {
    return PropertyConstants.getValueDescList(this, PropertyConstants.DEFAULT_PROP_LIST);
  }
}

/** What warriors wear, carry and are accompanied by. */
export const gearSheets = {
  getArtifactTemplate: sheet(() => ArtifactTemplate, 'id', 'level'),
  getArtifactSuitTemplate: sheet(() => ArtifactSuitTemplate, 'suitId', 'activateNum'),
  getArtifactSuitHandbookTemplate: sheet(() => ArtifactSuitHandbookTemplate),
  getCollectionTemplate: sheet(() => CollectionTemplate),
  getCollectionFragmentTemplate: sheet(() => CollectionFragmentTemplate, 'color'),
  getCollectionLevelTemplate: sheet(() => CollectionLevelTemplate, 'level'),
  getCollectionStarTemplate: sheet(() => CollectionStarTemplate, 'color', 'star'),
  getDevilStoneTemplate: sheet(() => DevilStoneTemplate, 'id', 'level'),
  getDevilStoneFactorTemplate: sheet(() => DevilStoneFactorTemplate, 'color', 'mixLevel'),
  getDevilStoneForgeTemplate: sheet(() => DevilStoneForgeTemplate),
  getElfTemplate: sheet(() => ElfTemplate),
  getElfAwakenTemplate: sheet(() => ElfAwakenTemplate, 'elf', 'stage'),
  getElfLevelTemplate: sheet(() => ElfLevelTemplate, 'color', 'level'),
  getElfStarTemplate: sheet(() => ElfStarTemplate, 'elfId', 'star'),
  getElfTreasureEggTemplate: sheet(() => ElfTreasureEggTemplate),
  getElfTreasureLevelTemplate: sheet(() => ElfTreasureLevelTemplate),
  getElfTreasureLevelShowTemplate: sheet(() => ElfTreasureLevelShowTemplate),
  getEquipTemplate: sheet(() => EquipTemplate),
  getEquipChainTemplate: sheet(() => EquipChainTemplate),
  getEquipExploreTemplate: sheet(() => EquipExploreTemplate),
  getEquipExploreGroupTemplate: sheet(() => EquipExploreGroupTemplate),
  getEquipStrengthenTemplate: sheet(() => EquipStrengthenTemplate, 'type', 'level'),
  getGuTemplate: sheet(() => GuTemplate),
  getGuAttrTemplate: sheet(() => GuAttrTemplate, 'type', 'attrType'),
  getGuMergeColorTemplate: sheet(() => GuMergeColorTemplate, 'color'),
  getGuMuLevelTemplate: sheet(() => GuMuLevelTemplate, 'level'),
  getGuMuMoodTemplate: sheet(() => GuMuMoodTemplate),
  getGuMuSoulEventTemplate: sheet(() => GuMuSoulEventTemplate),
  getGuMuSoulStageTemplate: sheet(() => GuMuSoulStageTemplate, 'stage', 'level'),
  getGuPosOpenTemplate: sheet(() => GuPosOpenTemplate, 'pos'),
  getGuStarTemplate: sheet(() => GuStarTemplate, 'guId', 'star'),
  getGuTalentTemplate: sheet(() => GuTalentTemplate, 'guId', 'level', 'type'),
  getGuTotalStarTemplate: sheet(() => GuTotalStarTemplate, 'star'),
  getGuTypeTemplate: sheet(() => GuTypeTemplate),
  getGuWashTemplate: sheet(() => GuWashTemplate),
  getResonateTemplate: sheet(() => ResonateTemplate),
  getResonateLevelTemplate: sheet(() => ResonateLevelTemplate, 'level'),
  getResonatePointFloorTemplate: sheet(() => ResonatePointFloorTemplate),
  getSoulEquipTemplate: sheet(() => SoulEquipTemplate),
  getSoulEquipForgeTemplate: sheet(() => SoulEquipForgeTemplate, 'color', 'category', 'type'),
  getSoulEquipLevelTemplate: sheet(() => SoulEquipLevelTemplate, 'color', 'level'),
  getSoulEquipSuitTemplate: sheet(() => SoulEquipSuitTemplate),
  getStrengthenChainTemplate: sheet(() => StrengthenChainTemplate, 'level'),
  getWeaponTemplate: sheet(() => WeaponTemplate),
  getWeaponForgeExpTemplate: sheet(() => WeaponForgeExpTemplate, 'type', 'color'),
  getWeaponForgeLevelTemplate: sheet(() => WeaponForgeLevelTemplate, 'level'),
  getWeaponGroupTemplate: sheet(() => WeaponGroupTemplate),
};
