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

export const innSheets = {
  getFurnitureTemplate: sheet(() => FurnitureTemplate),
  getFurnitureSkinTemplate: sheet(() => FurnitureSkinTemplate),
  getGuestTemplate: sheet(() => GuestTemplate),
  getInnGradeTemplate: sheet(() => InnGradeTemplate, 'grade'),
  getInnInfoTemplate: sheet(() => InnInfoTemplate, 'level'),
  getInnQueueTemplate: sheet(() => InnQueueTemplate),
  getInnStarStepTemplate: sheet(() => InnStarStepTemplate, 'grade', 'step'),
  getInnTakeoutStageAwardTemplate: sheet(() => InnTakeoutStageAwardTemplate),
  getInnTroubleTemplate: sheet(() => InnTroubleTemplate),
  getRecipesTemplate: sheet(() => RecipesTemplate, 'type', 'level'),
  getStaffTemplate: sheet(() => StaffTemplate, 'type'),
};
