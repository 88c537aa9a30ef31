import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { cost, costs, sheet } from '@/conf/Sheet';
import type { ShopItemTemplate } from '@/conf/shop/shop';
import { Template } from '@/conf/Template';
import { WarriorLotteryInfoTemplate } from './WarriorLotteryInfoTemplate';
import { WarriorUpBossAwardTemplate } from './WarriorUpBossAwardTemplate';
import { WarriorUpBossRankTemplate } from './WarriorUpBossRankTemplate';
import { WarriorUpBossTemplate } from './WarriorUpBossTemplate';
import { WarriorUpLotteryInfoTemplate } from './WarriorUpLotteryInfoTemplate';
import { WarriorUpStarGiftTemplate } from './WarriorUpStarGiftTemplate';

/** A pool of summons. */
export class WarriorLotteryTypeTemplate extends Template {
  type = 0;
  name = '';
  /** The most draws; 0: no limit. */
  count = 0;
  /** Jade may take the place of missing cards. */
  useDiamond = false;
  /** Open to new players for so long. */
  days = -1;
}

/** What a week's draws bring. */
export class WarriorLotteryWeekCountAwardTemplate extends Template {
  id = 0;
  count = 0;
  award: AwardItem[] = [];
}

/** A pack beside the limited pool. */
export class WarriorLimitLotteryGiftTemplate extends Template {
  id = 0;
  order = 0;
  desc = '';
  award: AwardItem[] = [];
  consume = cost();
  shopId = 0;
  limitType = 0;
  limitNum = 0;

  getShopItemTemplate(): ShopItemTemplate | null {
    return GameConfig.getShopItemTemplate(this.shopId);
  }
}

/** A stage of the sword's journey. */
export class CarrySwordTemplate extends Template {
  /** The stage's number. */
  id = 0;
  /** Its first day and its last. */
  days: number[] = [];
}

/** What a stage of it brings. */
export class CarrySwordAwardTemplate extends Template {
  id = 0;
  stage = 0;
  /** 1 by payments, 2 by summons. */
  type = 0;
  grade = 0;
  awards: AwardItem[] = [];
}

/** A theme around one hero. */
export class WarriorUpTypeTemplate extends Template {
  id = 0;
  feature = 0;
  rank = 0;
  exchangeConsume = 0;
  typePosList: { type: number; x: number; y: number }[] = [];
}

/** The summons of a theme around one hero. */
export class WarriorUpLotteryTemplate extends Template {
  id = 0;
  type = 0;
  consume = cost();
  freeCd = 0;
  countCd = 0;
  rules: number[] = [];

  /** 0: the theme's, 1: the summons', 3: the pass's. */
  getRule(i: number): number {
    return this.rules[i] ?? 0;
  }
}

/** What a day of a theme brings. */
export class WarriorUpLoginTemplate extends Template {
  id = 0;
  type = 0;
  days = 0;
  awardItems: AwardItem[] = [];
}

/** An exchange of a theme. */
export class WarriorUpExchangeTemplate extends Template {
  id = 0;
  type = 0;
  award: AwardItem | null = null;
  consumeList = costs();
  limitNum = 0;
  showRed = false;
}

/** A pack of a theme. */
export class WarriorUpGiftTemplate extends Template {
  id = 0;
  type = 0;
  order = 0;
  award: AwardItem[] = [];
  consume = cost();
  shopId = 0;
  limitType = 0;
  limitNum = 0;
  desc = '';
}

/** What a level of a theme's pass brings on each of its tracks. */
export class WarriorUpPassLevelTemplate extends Template {
  id = 0;
  type = 0;
  level = 0;
  baseAward: AwardItem[] = [];
  highAward: AwardItem[] = [];
}

/** The pass of a theme. */
export class WarriorUpPassTemplate extends Template {
  id = 0;
  type = 0;
  /** The shop item that opens it. */
  price = 0;

  getHighPrice(): number {
    return GameConfig.getShopItemTemplate(this.price)?.getPayItemTemplate()?.money ?? 0;
  }
}

export const summonSheets = {
  getCarrySwordTemplate: sheet(() => CarrySwordTemplate),
  getCarrySwordAwardTemplate: sheet(() => CarrySwordAwardTemplate),
  getWarriorLimitLotteryGiftTemplate: sheet(() => WarriorLimitLotteryGiftTemplate),
  getWarriorLotteryInfoTemplate: sheet(() => WarriorLotteryInfoTemplate),
  getWarriorLotteryTypeTemplate: sheet(() => WarriorLotteryTypeTemplate, 'type'),
  getWarriorLotteryWeekCountAwardTemplate: sheet(() => WarriorLotteryWeekCountAwardTemplate),
  getWarriorUpBossTemplate: sheet(() => WarriorUpBossTemplate),
  getWarriorUpBossAwardTemplate: sheet(() => WarriorUpBossAwardTemplate),
  getWarriorUpBossRankTemplate: sheet(() => WarriorUpBossRankTemplate),
  getWarriorUpExchangeTemplate: sheet(() => WarriorUpExchangeTemplate),
  getWarriorUpGiftTemplate: sheet(() => WarriorUpGiftTemplate),
  getWarriorUpLoginTemplate: sheet(() => WarriorUpLoginTemplate),
  getWarriorUpLotteryTemplate: sheet(() => WarriorUpLotteryTemplate),
  getWarriorUpLotteryInfoTemplate: sheet(() => WarriorUpLotteryInfoTemplate),
  getWarriorUpPassLevelTemplate: sheet(() => WarriorUpPassLevelTemplate),
  getWarriorUpPassTemplate: sheet(() => WarriorUpPassTemplate),
  getWarriorUpStarGiftTemplate: sheet(() => WarriorUpStarGiftTemplate),
  getWarriorUpTypeTemplate: sheet(() => WarriorUpTypeTemplate),
};
