import { PreyTemplate } from '@/conf/career/PreyTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import type { ConsumeItem } from '@/model/meta/item/ConsumeItem';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { FurnitureSkinTemplate } from './FurnitureSkinTemplate';
import { GuestTemplate } from './GuestTemplate';
import { InnQueueTemplate } from './InnQueueTemplate';

/** The inn's level. */
export class InnInfoTemplate extends Template {
  level = 0;
  exp = 0;
  consumes: ConsumeItem[] = [];
  drawConsume: ConsumeItem | null = null;
  yaoheTime = 0;

  getNextTemplate(): InnInfoTemplate | null {
    return GameConfig.getInnInfoTemplate(this.level + 1);
  }
}

/** The inn's grade. */
export class InnGradeTemplate extends Template {
  grade = 0;
  name = '';
  awards: AwardItem[] = [];
}

/** A step towards the inn's next grade. */
export class InnStarStepTemplate extends Template {
  grade = 0;
  step = 0;
  levelLimit = 0;
  consumes: ConsumeItem[] = [];
}

/** Trouble in the inn. */
export class InnTroubleTemplate extends Template {
  id = 0;
  /** 1 and 2 are made by people. */
  type = 0;
  goodsType = 0;
  tipText = '';
  workEffect = '';
  troubleEffect = '';
  dialogues: number[] = [];

  randomDialogue(): number {
    return ArrayUtil.getRandom(this.dialogues) ?? 0;
  }
}

/** What a number of deliveries brings. */
export class InnTakeoutStageAwardTemplate extends Template {
  id = 0;
  num = 0;
  awards: AwardItem[] = [];
}

/** A position in the inn. */
export class StaffTemplate extends Template {
  type = 0;
  name = '';
}

/** A piece of furniture. */
export class FurnitureTemplate extends Template {
  id = 0;
  name = '';
  category = 0;
  color = 0;
  skin = 0;
}

/** A dish at one level. */
export class RecipesTemplate extends Template {
  type = 0;
  level = 0;
  name = '';
  consumes: ConsumeItem[] = [];
}

/** A training. */
export class TrainTemplate extends Template {
  id = 0;
  name = '';
  /** Hours. */
  trainTime = 0;
}

/** A living: 1 fishing, 2 hunting, 3 farming. */
export class CareerTemplate extends Template {
  id = 0;
  name = '';
  type = 0;
  feature = 0;
}

/** The fisher's level. */
export class FisherLevelTemplate extends Template {
  level = 0;
  exp = 0;
  skillId = 0;

  getNextTemplate(): FisherLevelTemplate | null {
    return GameConfig.getFisherLevelTemplate(this.level + 1);
  }
}

/** What a fisher learns. */
export class FisherSkillTemplate extends Template {
  id = 0;
  name = '';
  /** 2: more large fish of one kind. */
  type = 0;
  target = 0;
  desc = '';
}

/** Water to fish in. */
export class FishGroundTemplate extends Template {
  id = 0;
  name = '';
  level = 0;
  pointId = 0;
  fishs: number[] = [];
}

/** A fish. */
export class FishTemplate extends Template {
  id = 0;
  name = '';
  color = 0;
  itemTemplateId = 0;
  awardItem: AwardItem | null = null;
  hidePhoto = false;
  loseTime = 0;
  gapPercent = 0;
  weight = 0;
  speed: { key: number; value: number } = { key: 0, value: 0 };
  catchSpeed: { key: number; value: number } = { key: 0, value: 0 };

  getFishWeightTemplate(): FishWeightTemplate | null {
    return GameConfig.getFishWeightTemplate(this.weight);
  }
}

/** How a fish of one weight pulls. */
export class FishWeightTemplate extends Template {
  id = 0;
  changeNodes: number[] = [];
  changeTime = 0;
}

/** Something that happens while fishing. */
export class FishEventTemplate extends Template {
  id = 0;
  dialogue = 0;
}

/** The hunter's level. */
export class HunterLevelTemplate extends Template {
  level = 0;
  exp = 0;
  huntExp = 0;
  skillId = 0;

  getNextTemplate(): HunterLevelTemplate | null {
    return GameConfig.getHunterLevelTemplate(this.level + 1);
  }
}

/** What a hunter learns. */
export class HunterSkillTemplate extends Template {
  id = 0;
  name = '';
  attAdd = 0;
  timeAdd = 0;
  coinAdd = 0;
  specialRateAdd = 0;
  speedAdd = 0;
  arrowAdd = 0;
}

/** A hunting ground. */
export class HuntGroundTemplate extends Template {
  id = 0;
  name = '';
  contest = false;
  pointId = 0;
  categoryList: number[] = [];
  preyList: number[] = [];

  isContest(): boolean {
    return this.contest;
  }

  isCommon(): boolean {
    return !this.contest;
  }

  getPreyTemplateList(): PreyTemplate[] {
    return this.preyList.map((id) => GameConfig.getPreyTemplate(id)!);
  }

  getPreyCategoryTemplateList(): PreyCategoryTemplate[] {
    return this.categoryList.map((id) => GameConfig.getPreyCategoryTemplate(id)!);
  }
}

/** A kind of animal. */
export class PreyCategoryTemplate extends Template {
  id = 0;
  name = '';
  headId = 0;
}

/** A plot. */
export class FarmLandTemplate extends Template {
  id = 0;
  /** Of the farmer. */
  level = 0;
  consume: ConsumeItem[] = [];
}

/** A plot's next level. */
export class FarmLandUpgradeTemplate extends Template {
  pos = 0;
  level = 0;
  unlockLevel = 0;
  consume: ConsumeItem[] = [];
}

/** What a plot's level does to the harvest. */
export class FarmLandLevelTemplate extends Template {
  level = 0;
  name = '';
  rate = 0;
}

/** What befalls a plot: 1 worms, 2 drought. */
export class FarmEventTemplate extends Template {
  id = 0;
  name = '';
}

/** A line of the farm's log. */
export class FarmPlantLogTemplate extends Template {
  id = 0;
  /** With [data1], [data2] … */
  content = '';
}

/** Something to grow. */
export class PlantTemplate extends Template {
  id = 0;
  name = '';
  type = 0;
  /** Minutes. */
  halfRipeTime = 0;
  ripeTime = 0;
  consumeStrengthen = 0;
}

/** A plant in the handbook. */
export class PlantPhotoTemplate extends Template {
  id = 0;
  name = '';
  color = 0;
  itemTemplateId = 0;
}

/** The inn, and what players do for a living. */
export const innSheets = {
  getCareerTemplate: sheet(() => CareerTemplate),
  getFarmEventTemplate: sheet(() => FarmEventTemplate),
  getFarmLandTemplate: sheet(() => FarmLandTemplate),
  getFarmLandLevelTemplate: sheet(() => FarmLandLevelTemplate, 'level'),
  getFarmLandUpgradeTemplate: sheet(() => FarmLandUpgradeTemplate, 'pos', 'level'),
  getFarmPlantLogTemplate: sheet(() => FarmPlantLogTemplate),
  getFishTemplate: sheet(() => FishTemplate),
  getFishEventTemplate: sheet(() => FishEventTemplate),
  getFishGroundTemplate: sheet(() => FishGroundTemplate),
  getFishWeightTemplate: sheet(() => FishWeightTemplate),
  getFisherLevelTemplate: sheet(() => FisherLevelTemplate, 'level'),
  getFisherSkillTemplate: sheet(() => FisherSkillTemplate),
  getFurnitureTemplate: sheet(() => FurnitureTemplate),
  getFurnitureSkinTemplate: sheet(() => FurnitureSkinTemplate),
  getGuestTemplate: sheet(() => GuestTemplate),
  getHuntGroundTemplate: sheet(() => HuntGroundTemplate),
  getHunterLevelTemplate: sheet(() => HunterLevelTemplate, 'level'),
  getHunterSkillTemplate: sheet(() => HunterSkillTemplate),
  getInnGradeTemplate: sheet(() => InnGradeTemplate, 'grade'),
  getInnInfoTemplate: sheet(() => InnInfoTemplate, 'level'),
  getInnQueueTemplate: sheet(() => InnQueueTemplate),
  getInnStarStepTemplate: sheet(() => InnStarStepTemplate, 'grade', 'step'),
  getInnTakeoutStageAwardTemplate: sheet(() => InnTakeoutStageAwardTemplate),
  getInnTroubleTemplate: sheet(() => InnTroubleTemplate),
  getPlantTemplate: sheet(() => PlantTemplate),
  getPlantPhotoTemplate: sheet(() => PlantPhotoTemplate),
  getPreyTemplate: sheet(() => PreyTemplate),
  getPreyCategoryTemplate: sheet(() => PreyCategoryTemplate),
  getRecipesTemplate: sheet(() => RecipesTemplate, 'type', 'level'),
  getStaffTemplate: sheet(() => StaffTemplate, 'type'),
  getTrainTemplate: sheet(() => TrainTemplate),
};
