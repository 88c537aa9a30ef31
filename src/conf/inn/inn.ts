import { GameConfig } from '@/conf/GameConfig';
import type { PvePointTemplate } from '@/conf/pve/pve';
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
  /** How long a shout lasts, in ms. */
  yaoheTime = 0;

  getNextTemplate(): InnInfoTemplate | null {
    return GameConfig.getInnInfoTemplate(this.level + 1);
  }
}

/** The inn's grade. */
export class InnGradeTemplate extends Template {
  level = 0;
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

  /** The one that fills the bar. */
  static getMaxShowTemplate(): InnTakeoutStageAwardTemplate | null {
    return GameConfig.getSheetList('innTakeoutStageAward', 'score').at(-1) ?? null;
  }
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
  innLevel = 0;
  unlockConsume: ConsumeItem[] = [];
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
  /** What it makes in each `awardTime` ms. */
  awardItem: AwardItem | null = null;
  awardTime = 0;
  /** How much copper the till holds with it. */
  currencyLimit = 0;
}

/** A dish at one level. */
export class RecipesTemplate extends Template {
  type = 0;
  level = 0;
  name = '';
  innLevel = 0;
  consume: ConsumeItem[] = [];
  /** ms. */
  cookTime = 0;
  eatTime = 0;
  /** The copper and the inn's experience that one plate brings. */
  currency = 0;
  exp = 0;
}

export const innSheets = {
  getFurnitureLevelTemplate: sheet(() => FurnitureLevelTemplate, 'furniture', 'level'),
  getFurnitureTemplate: sheet(() => FurnitureTemplate),
  getFurnitureSkinTemplate: sheet(() => FurnitureSkinTemplate),
  getGuestTemplate: sheet(() => GuestTemplate),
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
