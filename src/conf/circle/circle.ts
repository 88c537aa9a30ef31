import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { cost, sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';

/** A kind of treasure. */
export class CircleTreasureTypeTemplate extends Template {
  type = 0;
  name = '';
  /** So near to it, it can be dug up. */
  radius = 0;
  awardItems: AwardItem[] = [];
}

/** Where a treasure lies. */
export class CircleTreasureTemplate extends Template {
  id = 0;
  scene = 0;
  pointX = 0;
  pointY = 0;
  type = 0;

  getTypeTemplate(): CircleTreasureTypeTemplate {
    return GameConfig.getCircleTreasureTypeTemplate(this.type)!;
  }
}

/** A floor of the ancient ground. */
export class AncientFloorTemplate extends Template {
  floor = 0;
  /** What each dig costs. */
  consumeItem = cost();
  /** It holds more than the others. */
  treasure = false;
}

/** What digging may bring. */
export class AncientCommonAwardTemplate extends Template {
  id = 0;
  awardItem: AwardItem | null = null;
}

/** A great prize of the ancient ground. */
export class AncientFinalAwardTemplate extends Template {
  id = 0;
  /** From here on it can be chosen. */
  floor = 0;
  awardItem: AwardItem | null = null;

  isElfAward(): boolean {
    return !!this.awardItem?.getTemplate()?.isElf();
  }
}

/** What a number of draws in one run gives back. */
export class LotteryRebateTemplate extends Template {
  id = 0;
  num = 0;
  awardList: AwardItem[] = [];
}

/** A floor of the circle's exchange. */
export class CircleExchangeFloorTemplate extends Template {
  id = 0;
  /** What must have been spent in all; none for the first floor. */
  consume = cost();
}

/** What a floor of the exchange offers, in one of the groups that take turns. */
export class CircleExchangeTemplate extends Template {
  id = 0;
  floor = 0;
  group = 0;
  award: AwardItem | null = null;
  consume = cost();
  /** 0: any number. */
  limit = 0;
  /** "formStar": a form and the stars that it must have. */
  limitType = '';
  limitParams: number[] = [];
}

export const circleSheets = {
  getAncientCommonAwardTemplate: sheet(() => AncientCommonAwardTemplate),
  getAncientFinalAwardTemplate: sheet(() => AncientFinalAwardTemplate),
  getAncientFloorTemplate: sheet(() => AncientFloorTemplate, 'floor'),
  getCircleExchangeFloorTemplate: sheet(() => CircleExchangeFloorTemplate),
  getCircleExchangeTemplate: sheet(() => CircleExchangeTemplate),
  getCircleTreasureTemplate: sheet(() => CircleTreasureTemplate),
  getCircleTreasureTypeTemplate: sheet(() => CircleTreasureTypeTemplate, 'type'),
  getLotteryRebateTemplate: sheet(() => LotteryRebateTemplate),
};
