import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { costs, sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { ContestDailyLoginTemplate } from './ContestDailyLoginTemplate';
import { ContestExchangeTemplate } from './ContestExchangeTemplate';
import { ContestOneTouchTemplate } from './ContestOneTouchTemplate';
import { PreyTemplate } from './PreyTemplate';

/** A room in which a partner trains. */
export class TrainTemplate extends Template {
  id = 0;
  /** Of the inn that can have it, and what it costs. */
  level = 0;
  consumeList = costs();
  /** Hours, the same for all. */
  trainTime = 0;
  /** What whoever trains there says when he is spoken to. */
  bubbles: string[] = [];
}

/** A living: 1 fishing, 2 hunting, 3 farming. */
export class CareerTemplate extends Template {
  id = 0;
  name = '';
  desc = '';
  type = 0;
  feature = 0;
}

/** What the levels of all livings have. */
abstract class CareerLevelTemplate extends Template {
  level = 0;
  /** Experience that leads to the next one. */
  exp = 0;
  /** The number of the title that he bears. */
  title = 0;
  /** What the level brings once; none at most. */
  awards: AwardItem[] = [];

  abstract getNextTemplate(): CareerLevelTemplate | null;

  /** What fills the level: nothing at the top, whatever its row says. */
  getNeededExp(): number {
    return this.getNextTemplate() ? this.exp : 0;
  }
}

/** The fisher's level. */
export class FisherLevelTemplate extends CareerLevelTemplate {
  /** What each catch brings. */
  fishExp = 0;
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
  /** By how much, as a share. */
  rate = 0;
  desc = '';
}

/** Water to fish in. */
export class FishGroundTemplate extends Template {
  /** The contest's water. */
  static readonly CONTEST_ID = 201;
  static readonly FESTIVAL = 2;
  static readonly QUESTS = 3;

  id = 0;
  /** What the fishing there is for; 0: the fisher's own basket. */
  kind = 0;
  name = '';
  /** Of a fisher whom the fish there don't escape. */
  level = 0;
  /** Where it lies. Without a point nobody gets there. */
  pointId = 0;
  fishList: number[] = [];

  isContest(): boolean {
    return this.id === FishGroundTemplate.CONTEST_ID;
  }
}

/** A fish. */
export class FishTemplate extends Template {
  id = 0;
  name = '';
  color = 0;
  itemTemplateId = 0;
  /** What its photo brings. */
  awardItem: AwardItem | null = null;
  /** No page of the album, and no photo of a ground, is about it. */
  hidePhoto = false;
  /** What its water is known for: its photo shows it before it has been caught. */
  special = false;
  /** In fishing coins, for each 斤. */
  price = 0;
  /** Seconds of the struggle with a large one. */
  loseTime = 0;
  /** How much of the force bar the green zone covers. */
  gapPercent = 0;
  /** How it pulls: a row of weights. */
  weight = 0;
  /** The hook's rise and fall, in percent of its bar a second. */
  speed: { key: number; value: number } = { key: 0, value: 0 };
  /** How the catch gains inside the zone and loses outside, in percent a second. */
  catchSpeed: { key: number; value: number } = { key: 0, value: 0 };

  getFishWeightTemplate(): FishWeightTemplate | null {
    return GameConfig.getFishWeightTemplate(this.weight);
  }
}

/** How a fish of one weight pulls. */
export class FishWeightTemplate extends Template {
  id = 0;
  /** Percentages of the catch at which the green zone jumps, and how long a jump takes. */
  changeNodes: number[] = [];
  changeTime = 0;
}

/** Something that happens while fishing. */
export class FishEventTemplate extends Template {
  id = 0;
  dialogue = 0;
}

/** The hunter's level. */
export class HunterLevelTemplate extends CareerLevelTemplate {
  /** What each hunt brings. */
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

/** A bow, and the arrows that leave it. */
export class HuntBowTemplate extends Template {
  /** Its arrows keep a struck animal where it is. */
  static readonly FREEZING = 3;

  id = 0;
  name = '';
  /** The bow as a thing, with its icon. */
  itemTemplateId = 0;
  type = 0;
  /** What it costs to activate; nothing for the first one. */
  consumeList = costs();
  /** How many arrows leave it at once. */
  arrows = 1;
  /** Of its arrows, in the unit of constant 6301. */
  speed = 0;
  startSound = 0;
  hitSound = 0;
  /** The clip on whatever it strikes. */
  hitEff = '';
  desc = '';
}

/** A hunting ground. */
export class HuntGroundTemplate extends Template {
  id = 0;
  name = '';
  /** For the contest alone, with the one bow that it names. */
  contest = false;
  /** Where it lies. */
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

/** The farmer's level. */
export class FarmerLevelTemplate extends CareerLevelTemplate {
  getNextTemplate(): FarmerLevelTemplate | null {
    return GameConfig.getFarmerLevelTemplate(this.level + 1);
  }
}

/** A plot. */
export class FarmLandTemplate extends Template {
  id = 0;
  /** Of the farmer. */
  level = 0;
  consume = costs();
}

/** A plot's next level. */
export class FarmLandUpgradeTemplate extends Template {
  pos = 0;
  level = 0;
  unlockLevel = 0;
  consume = costs();
}

/** What a plot's level does to the harvest. */
export class FarmLandLevelTemplate extends Template {
  level = 0;
  name = '';
  rate = 0;
}

/** Who guards a farm. */
export class FarmFightTemplate extends Template {
  id = 0;
  /** Of the farmer from whom on it does. */
  level = 0;
  assetsId = 0;
  bubbles: string[] = [];

  getBubble(): string {
    return ArrayUtil.getRandom(this.bubbles) ?? '';
  }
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
  /** What a plain plot yields, and what each of it is sold for. */
  num = 0;
  price = 0;
  /** Its figure, from the half-grown plant on. */
  assetsId = 0;
}

/** A plant in the handbook. */
export class PlantPhotoTemplate extends Template {
  id = 0;
  name = '';
  color = 0;
  itemTemplateId = 0;
}

/** The small game of a contest. */
export class ContestFlipTemplate extends Template {
  type = 0;
  cd = 0;
  limitTime = 0;
  awards: AwardItem[] = [];
}

/** What a rank in a contest brings. */
export class ContestRankAwardTemplate extends Template {
  id = 0;
  /** The career. */
  type = 0;
  order = 0;
  name = '';
  /** From which to which share of the ranked players, from 0 to 1. A negative end: all the rest. */
  rankPercent: [from: number, to: number] = [0, 0];
  awardItems: AwardItem[] = [];
}

export const careerSheets = {
  getCareerTemplate: sheet(() => CareerTemplate),
  getContestDailyLoginTemplate: sheet(() => ContestDailyLoginTemplate),
  getContestExchangeTemplate: sheet(() => ContestExchangeTemplate),
  getContestFlipTemplate: sheet(() => ContestFlipTemplate, 'type'),
  getContestOneTouchTemplate: sheet(() => ContestOneTouchTemplate),
  getContestRankAwardTemplate: sheet(() => ContestRankAwardTemplate),
  getFarmerLevelTemplate: sheet(() => FarmerLevelTemplate, 'level'),
  getFarmEventTemplate: sheet(() => FarmEventTemplate),
  getFarmFightTemplate: sheet(() => FarmFightTemplate),
  getFarmLandTemplate: sheet(() => FarmLandTemplate),
  getFarmLandLevelTemplate: sheet(() => FarmLandLevelTemplate, 'level'),
  getFarmLandUpgradeTemplate: sheet(() => FarmLandUpgradeTemplate, 'pos', 'level'),
  getFarmPlantLogTemplate: sheet(() => FarmPlantLogTemplate),
  getFishTemplate: sheet(() => FishTemplate),
  getFisherLevelTemplate: sheet(() => FisherLevelTemplate, 'level'),
  getFisherSkillTemplate: sheet(() => FisherSkillTemplate),
  getFishEventTemplate: sheet(() => FishEventTemplate),
  getFishGroundTemplate: sheet(() => FishGroundTemplate),
  getFishWeightTemplate: sheet(() => FishWeightTemplate),
  getHuntBowTemplate: sheet(() => HuntBowTemplate),
  getHunterLevelTemplate: sheet(() => HunterLevelTemplate, 'level'),
  getHunterSkillTemplate: sheet(() => HunterSkillTemplate),
  getHuntGroundTemplate: sheet(() => HuntGroundTemplate),
  getPlantTemplate: sheet(() => PlantTemplate),
  getPlantPhotoTemplate: sheet(() => PlantPhotoTemplate),
  getPreyTemplate: sheet(() => PreyTemplate),
  getPreyCategoryTemplate: sheet(() => PreyCategoryTemplate),
  getTrainTemplate: sheet(() => TrainTemplate),
};
