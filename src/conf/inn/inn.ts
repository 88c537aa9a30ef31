import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { costs, sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { FurnitureSkinTemplate } from './FurnitureSkinTemplate';
import { GuestTemplate } from './GuestTemplate';
import { InnQueueTemplate } from './InnQueueTemplate';

/** The inn's level. */
export class InnInfoTemplate extends Template {
  level = 0;
  /** What the next level takes. */
  exp = 0;
  consumes = costs();
  /** What reaching this level brings. */
  awards: AwardItem[] = [];
  /** The copper that a draw costs, that one for jade brings, and the inn's experience that one for copper brings. */
  drawConsume = 0;
  drawCurrency = 0;
  drawExp = 0;
  /** How long a shout lasts, in ms. */
  yaoheTime = 0;

  getNextTemplate(): InnInfoTemplate | null {
    return GameConfig.getInnInfoTemplate(this.level + 1);
  }
}

/** What each grade adds to the ones below it, in percent. */
export type GradeShare = 'eatMoneyExtra' | 'eatExpExtra' | 'yaoheCdReduce';

/** The inn's grade, which its stars show. The first one has no row. */
export class InnGradeTemplate extends Template {
  level = 0;
  name = '';
  /** What rising to it takes: the inn's level, and goods. */
  levelLimit = 0;
  consumes = costs();
  /** By how much it and all grades below it raise each main attribute of all partners, and what a draw brings. */
  wu = 0;
  currency = 0;
  /** The power that it adds to the player. */
  additionFc = 0;
  /** More copper and more of the inn's experience from each meal, and a shorter wait for the next free shout. */
  eatMoneyExtra = 0;
  eatExpExtra = 0;
  yaoheCdReduce = 0;

  /** With the grades below it. */
  getTotalAdvance(key: GradeShare): number {
    return GameConfig.getSheetList('innGrade', 'level')
      .filter(({ level }) => level <= this.level)
      .reduce((sum, grade) => sum + grade[key], 0);
  }

  getAdditionFc(): number {
    return this.additionFc;
  }
}

/** A step towards a grade of the inn. It raises one attribute of all partners. */
export class InnStarStepTemplate extends Template {
  grade = 0;
  /** From 1. */
  step = 0;
  /** The inn's level that it takes. */
  levelLimit = 0;
  consumes = costs();
  wu = 0;
  ling = 0;
  su = 0;
  fang = 0;
  yun = 0;

  /** The key of the attribute that it raises. */
  getValueDesc(): string {
    return Object.keys(PropertyConstants.pick(this, PropertyConstants.WUWEI_PROP_LIST))[0] ?? 'wu';
  }

  getValue(): number {
    return PropertyConstants.pick(this, PropertyConstants.WUWEI_PROP_LIST)[this.getValueDesc()] ?? 0;
  }
}

/** A stretch of the day's draws, which ends with an award. */
export class InnDrawStageTemplate extends Template {
  /** The draw that completes it, and the one after which it begins. */
  id = 0;
  proCount = 0;
  awards: AwardItem[] = [];
}

/** Trouble in the inn. */
export class InnTroubleTemplate extends Template {
  id = 0;
  /** 1 walks in and 2 is suddenly there; all others befall furniture. */
  type = 0;
  /** 2: a box, which shakes and opens before it gives its award. */
  goodsType = 0;
  /** What is said when it is over; "{name}" is whoever has dealt with it. */
  tipText = '';
  workEffect = '';
  troubleEffect = '';
  dialogues: number[] = [];

  isVisitor(): boolean {
    return this.type === 1 || this.isSudden();
  }

  isSudden(): boolean {
    return this.type === 2;
  }

  randomDialogue(): number {
    return ArrayUtil.getRandom(this.dialogues) ?? 0;
  }
}

/** A meal that somebody orders from afar. */
export class InnTakeoutTemplate extends Template {
  id = 0;
  /** The quest that brings it to him; that names the customer and the award. */
  questsId = 0;
  /** The type of the recipe. */
  dish = 0;
  /** What a quick delivery brings besides. */
  extraAwards: AwardItem[] = [];
  /** What the customer says while he waits. */
  dialogues: string[] = [];
}

/** What deliveries bring once they have earned the player so high a score. */
export class InnTakeoutStageAwardTemplate extends Template {
  id = 0;
  score = 0;
  awardList: AwardItem[] = [];
}

/** A position in the inn. */
export class StaffTemplate extends Template {
  type = 0;
  name = '';
}

/** A point of the inn's scene on which a part of a piece of furniture stands. */
export interface FurniturePoint {
  pointId: number;
  /** The inn's skin in which it stands there. */
  skin: number;
  /** That of the piece, or 100101 for a chair. */
  category: number;
  /** Of a chair: where the waiter stands. */
  waiterPoint?: number;
}

/** A piece of furniture. */
export class FurnitureTemplate extends Template {
  id = 0;
  name = '';
  category = 0;
  color = 0;
  /** The inn's level that it takes. */
  innLevel = 0;
  unlockConsume = costs();
  /** The piece itself, then its chairs. */
  pointList: FurniturePoint[] = [];
  /** Where trouble shows on it, as seen from its foot. */
  troublePos = { x: 0, y: 0 };

  /** Where the piece itself stands. */
  getPointTemplate(innSkin: number): PvePointTemplate | null {
    return GameConfig.getPvePointTemplate(this.pointList.find(({ skin }) => skin === innSkin)?.pointId ?? 0);
  }
}

/** A piece of furniture at one level. */
export class FurnitureLevelTemplate extends Template {
  furniture = 0;
  level = 0;
  /** What the next level takes: the inn's level, goods, and ms. At the top there are no goods. */
  innLevel = 0;
  consumeItems = costs();
  upgradeTime = 0;
  /** The inn's experience that reaching this level brings. */
  expAward = 0;
  /** The skin that it comes with. */
  levelSkin = 0;
  /** Raises what all meals bring, in percent. */
  eatMoneyExtra = 0;
  /** What it makes in each `awardTime` ms. */
  awardItem: AwardItem | null = null;
  awardTime = 0;
  /** How much copper the till holds with it. */
  currencyLimit = 0;

  /** In how long a time it makes its award. */
  getTimeDesc(): string {
    const hours = this.awardTime / 3_600_000;
    return hours === 1 ? '每小時產出' : `每${hours}小時產出`;
  }
}

/** A dish at one level. */
export class RecipesTemplate extends Template {
  type = 0;
  level = 0;
  name = '';
  /** The inn's level that it takes. */
  innLevel = 0;
  /** What the next level costs. */
  consume = costs();
  /** ms. */
  cookTime = 0;
  eatTime = 0;
  /** The copper that one plate brings. */
  currency = 0;

  getNextTemplate(): RecipesTemplate | null {
    return GameConfig.getRecipesTemplate(this.type, this.level + 1);
  }
}

export const innSheets = {
  getFurnitureLevelTemplate: sheet(() => FurnitureLevelTemplate, 'furniture', 'level'),
  getFurnitureTemplate: sheet(() => FurnitureTemplate),
  getFurnitureSkinTemplate: sheet(() => FurnitureSkinTemplate),
  getGuestTemplate: sheet(() => GuestTemplate),
  getInnDrawStageTemplate: sheet(() => InnDrawStageTemplate),
  getInnGradeTemplate: sheet(() => InnGradeTemplate, 'level'),
  getInnInfoTemplate: sheet(() => InnInfoTemplate, 'level'),
  getInnQueueTemplate: sheet(() => InnQueueTemplate),
  getInnStarStepTemplate: sheet(() => InnStarStepTemplate, 'grade', 'step'),
  getInnTakeoutStageAwardTemplate: sheet(() => InnTakeoutStageAwardTemplate),
  getInnTakeoutTemplate: sheet(() => InnTakeoutTemplate),
  getInnTroubleTemplate: sheet(() => InnTroubleTemplate),
  getRecipesTemplate: sheet(() => RecipesTemplate, 'type', 'level'),
  getStaffTemplate: sheet(() => StaffTemplate, 'type'),
};
