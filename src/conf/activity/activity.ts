import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { cost, costs, sheet } from '@/conf/Sheet';
import type { ShopItemTemplate } from '@/conf/shop/shop';
import { Template } from '@/conf/Template';
import { ContinuousRechargeTemplate } from './ContinuousRechargeTemplate';
import { LimitTotalRechargeConfigTemplate } from './LimitTotalRechargeConfigTemplate';
import { MineLevelTemplate } from './MineLevelTemplate';
import { MovieGiftCountTemplate } from './MovieGiftCountTemplate';
import { OpenMineTypeTemplate } from './OpenMineTypeTemplate';
import { OpenRechargeTemplate } from './OpenRechargeTemplate';
import { DailyDealGiftTemplate, DailyLotteryProgressAwardTemplate } from './offers';
import { RevelTemplate } from './RevelTemplate';
import { RevelUpgradeTemplate } from './RevelUpgradeTemplate';
import { SharpPlusBossAwardTemplate } from './SharpPlusBossAwardTemplate';
import { SharpPlusBossTemplate } from './SharpPlusBossTemplate';
import { SwopTemplate, SwopWishTemplate } from './swop';
import {
  LuckyWheelFinalTemplate,
  LuckyWheelGiftTemplate,
  LuckyWheelTemplate,
  RechargeLotteryCountTemplate,
  RechargeLotteryTemplate,
} from './wheels';

/** An activity of the server. */
export class ActivityTemplate extends Template {
  id = 0;
  name = '';
  festival = false;
}

/** An activity across servers. */
export class AreaActivityTemplate extends Template {
  id = 0;
  name = '';
  startHorn = 0;
  stopHorn = 0;
}

/** An activity of a region. */
export class RegionActivityTemplate extends Template {
  id = 0;
  name = '';
}

/** What a sum that is paid on one day brings. */
export class TodayFirstRechargeTemplate extends Template {
  id = 0;
  /** NT$. */
  grade = 0;
  awards: AwardItem[] = [];
}

/** A place on the daily wheel. */
export class DailyLotteryAwardTemplate extends Template {
  id = 0;
  pos = 0;
  award: AwardItem | null = null;
  openDays: number[] = [];
}

/** What right answers bring. */
export class DailyQuestionGiftTemplate extends Template {
  id = 0;
  needQuestion = 0;
  awardList: AwardItem[] = [];
}

/** What the first days bring. */
export class ThreeLoginGiftTemplate extends Template {
  id = 0;
  day = 0;
  awards: AwardItem[] = [];
}

/** The gift for the seventh day, or one before. */
export class SevenDayLoginTemplate extends Template {
  id = 0;
  totalDay = 0;
  awardItem: AwardItem | null = null;
}

/** An award for tower vouchers, and how often it can be had. */
export class TowerExchangeTemplate extends Template {
  id = 0;
  num = 0;
  awardItem: AwardItem | null = null;
  consumeItems = costs();
}

/** A clue to the treasure of a new server. */
export class OpenTreasureQuestTemplate extends Template {
  /** The template of its quest. */
  id = 0;
  /** The piece of the map that it brings, from 1. */
  pos = 0;
}

/** The treasure of a new server. */
export class OpenTreasureAwardTemplate extends Template {
  id = 0;
  awardItems: AwardItem[] = [];
}

/** A place in a scene where ore may lie. */
export class OpenMinePointTemplate extends Template {
  id = 0;
  scene = 0;
  x = 0;
  y = 0;
}

/** What a day of the weapon hunt brings. */
export class OpenWeaponDailyLoginTemplate extends Template {
  id = 0;
  /** Of the run, from 1. */
  loginDay = 0;
  awards: AwardItem[] = [];
}

/** A floor of the weapon hunt's exchange. */
export class OpenWeaponExchangeFloorTemplate extends Template {
  id = 0;
  /** What must have been spent in all; none for the first floor. */
  consume = cost();
}

/** What a floor of that exchange offers. */
export class OpenWeaponExchangeTemplate extends Template {
  id = 0;
  floor = 0;
  name = '';
  awardItem: AwardItem | null = null;
  consume = cost();
  /** 0: any number. */
  limit = 0;
}

/** A quest that raises the pass of the weapon hunt. */
export class OpenWeaponPassQuestsTemplate extends Template {
  id = 0;
  questsId = 0;
  /** Only who has this feature open sees the quest; 0: everybody. */
  feature = 0;
}

/** A level of the pass of the weapon hunt. */
export class OpenWeaponPassLevelTemplate extends Template {
  level = 0;
  baseAward: AwardItem[] = [];
  highAward: AwardItem[] = [];
}

/** What a day brings after servers merge. */
export class MergeLoginTemplate extends Template {
  id = 0;
  group = 0;
  day = 0;
  baseAward: AwardItem | null = null;
  /** For whoever has bought the good below. */
  awardList: AwardItem[] = [];
  shopItem = 0;
}

/** Which merged servers get the awards for days. */
export class MergeLoginGroupTemplate extends Template {
  id = 0;
  count: { floor: number; ceil: number } = { floor: 0, ceil: -1 };
  openDay: { floor: number; ceil: number } = { floor: 0, ceil: -1 };
}

/** What payments bring after servers merge. */
export class MergeRechargeTemplate extends Template {
  id = 0;
  group = 0;
  /** In NT$. */
  recharge = 0;
  awardItems: AwardItem[] = [];
  dayAward: AwardItem | null = null;
}

/** Which merged servers get the awards for payments. */
export class MergeRechargeGroupTemplate extends Template {
  id = 0;
  count: { floor: number; ceil: number } = { floor: 0, ceil: -1 };
  openDay: { floor: number; ceil: number } = { floor: 0, ceil: -1 };
}

/** What draws bring after servers merge. */
export class MergeLotteryTemplate extends Template {
  id = 0;
  group = 0;
  awardItem: AwardItem | null = null;
  bigAward = false;
}

/** Which merged servers have the draws. */
export class MergeLotteryGroupTemplate extends Template {
  id = 0;
  openDay: { floor: number; ceil: number } = { floor: 0, ceil: -1 };
}

/** A pack after servers merge. */
export class MergeGiftTemplate extends Template {
  id = 0;
  /** From 1. The next ones are for sale once all of a batch are bought. */
  batch = 0;
  /** Of the pictures with its name. */
  picId = 0;
  rebateRatio = 0;
  award: AwardItem[] = [];
  /** 0: it is free. */
  shopId = 0;
  /** Of the hero who shows it. */
  assets = 0;

  getShopItemTemplate(): ShopItemTemplate | null {
    return GameConfig.getShopItemTemplate(this.shopId);
  }
}

/** What points of an event with days bring: the five days after a merge, or a new player's seven. */
export class DayAwardTemplate extends Template {
  id = 0;
  group = 0;
  needNum = 0;
  awardItem: AwardItem | null = null;
}

/** A pack of such a day. */
export class DayGiftTemplate extends Template {
  id = 0;
  group = 0;
  day = 0;
  /** Null: it is free. */
  consumeItem = cost();
  awardItem: AwardItem[] = [];
}

/** Its quests. Quests name it; no tab has the id 2. */
export class DayTabTemplate extends Template {
  id = 0;
  day = 0;
  name = '';
}

/** How long a new player's seven days last. */
export class SevenDaysTypeTemplate extends Template {
  id = 0;
  limitDayEnd = 0;
}

/** A goal of the revel that the whole server reaches together. */
export class RevelShareQuestsTemplate extends Template {
  id = 0;
  /** With `needNum` at "{0}" and `needFc` at "{1}". */
  desc = '';
  needNum = 0;
  needFc = 0;
  awardsList: AwardItem[] = [];
  pathType = '';
}

/** What places of a stage's rank bring. */
export class RevelRankTemplate extends Template {
  id = 0;
  revel = 0;
  /** The first and the last of the places. */
  first = 0;
  last = 0;
  awards: AwardItem[] = [];
  /** The best player gets these, too. */
  extraAwards: AwardItem[] = [];
}

/** A kind of ways to rise in the rank of the revel. */
export class RevelUpgradeTypeTemplate extends Template {
  id = 0;
  name = '';
}

/** A theme of the server's score: the places of its entries, and what the first share of a day brings. */
export class SharpPlusTemplate extends Template {
  id = 0;
  typePosList: { type: number; x: number; y: number }[] = [];
  shareAwards: AwardItem[] = [];
}

/** An award for the points of the whole server, or for those of the player alone. */
export class SharpPlusAwardTemplate extends Template {
  id = 0;
  single = false;
  score = 0;
  awards: AwardItem[] = [];
}

/** A strengthening of the seal, the points that it gives, and how active the player has to be on that day. */
export class SharpPlusSealTemplate extends Template {
  id = 0;
  consume = 0;
  score = 0;
}

/** What sharing the event so often brings. */
export class SharpPlusShareTemplate extends Template {
  id = 0;
  count = 0;
  awards: AwardItem[] = [];
}

export class SharpPlusExchangeTemplate extends Template {
  id = 0;
  award: AwardItem | null = null;
  consumeList = costs();
  limitNum = 0;
}

/** What a sum of payments brings. */
export class LimitTotalRechargeTemplate extends Template {
  id = 0;
  needMoney = 0;
  awardItems: AwardItem[] = [];
}

/** A fund. */
export class FundGiftTypeTemplate extends Template {
  id = 0;
  type = 0;
  price = 0;
  chooseAwardItems: AwardItem[] = [];
  showAwardItems: AwardItem[] = [];
}

/** A day of a fund. */
export class FundGiftTemplate extends Template {
  id = 0;
  awards: AwardItem[] = [];
}

/** A gift for watching. */
export class MovieGiftTemplate extends Template {
  id = 0;
  img = '';
  awards: AwardItem[] = [];
  receiveCount = 0;
  consumes = costs();
  movieConsumes = costs();
}

/** A pass whose goals bring awards. */
export class PermitTemplate extends Template {
  id = 0;
  type = 0;
  name = '';
  /** Its stage among the passes of its type. */
  subType = 0;
  /** The shop item that sells it. */
  price = 0;

  getShopItemTemplate(): ShopItemTemplate | null {
    return GameConfig.getShopItemTemplate(this.price);
  }
}

/** Passes that follow each other, and the feature that shows them. */
export class PermitTypeTemplate extends Template {
  id = 0;
  featureId = 0;
}

/** A goal of a pass: whoever stands at the point is to be beaten. */
export class PermitGoalTemplate extends Template {
  id = 0;
  permitId = 0;
  pointId = 0;
  /** For everybody; the others only for who has bought the pass. */
  normalAward: AwardItem | null = null;
  payAwards: AwardItem[] = [];
}

export const activitySheets = {
  getActivityTemplate: sheet(() => ActivityTemplate),
  getAreaActivityTemplate: sheet(() => AreaActivityTemplate),
  getContinuousRechargeTemplate: sheet(() => ContinuousRechargeTemplate),
  getDailyDealGiftTemplate: sheet(() => DailyDealGiftTemplate),
  getDailyLotteryAwardTemplate: sheet(() => DailyLotteryAwardTemplate),
  getDailyLotteryProgressAwardTemplate: sheet(() => DailyLotteryProgressAwardTemplate),
  getDailyQuestionGiftTemplate: sheet(() => DailyQuestionGiftTemplate),
  getFundGiftTemplate: sheet(() => FundGiftTemplate),
  getFundGiftTypeTemplate: sheet(() => FundGiftTypeTemplate),
  getLimitTotalRechargeTemplate: sheet(() => LimitTotalRechargeTemplate),
  getLimitTotalRechargeConfigTemplate: sheet(() => LimitTotalRechargeConfigTemplate),
  getLuckyWheelTemplate: sheet(() => LuckyWheelTemplate),
  getLuckyWheelFinalTemplate: sheet(() => LuckyWheelFinalTemplate),
  getLuckyWheelGiftTemplate: sheet(() => LuckyWheelGiftTemplate),
  getMergeFiveDaysAwardTemplate: sheet(() => DayAwardTemplate),
  getMergeFiveDaysGiftTemplate: sheet(() => DayGiftTemplate),
  getMergeFiveDaysTabTemplate: sheet(() => DayTabTemplate),
  getMergeGiftTemplate: sheet(() => MergeGiftTemplate),
  getMergeLoginTemplate: sheet(() => MergeLoginTemplate),
  getMergeLoginGroupTemplate: sheet(() => MergeLoginGroupTemplate),
  getMergeLotteryTemplate: sheet(() => MergeLotteryTemplate),
  getMergeLotteryGroupTemplate: sheet(() => MergeLotteryGroupTemplate),
  getMergeRechargeTemplate: sheet(() => MergeRechargeTemplate),
  getMergeRechargeGroupTemplate: sheet(() => MergeRechargeGroupTemplate),
  getMergeSwopTemplate: sheet(() => SwopTemplate),
  getMergeSwopWishTemplate: sheet(() => SwopWishTemplate),
  getMineLevelTemplate: sheet(() => MineLevelTemplate, 'level'),
  getMovieGiftTemplate: sheet(() => MovieGiftTemplate),
  getMovieGiftCountTemplate: sheet(() => MovieGiftCountTemplate),
  getOpenMinePointTemplate: sheet(() => OpenMinePointTemplate),
  getOpenMineTypeTemplate: sheet(() => OpenMineTypeTemplate),
  getOpenRechargeTemplate: sheet(() => OpenRechargeTemplate),
  getOpenSwopTemplate: sheet(() => SwopTemplate),
  getOpenSwopWishTemplate: sheet(() => SwopWishTemplate),
  getOpenTreasureAwardTemplate: sheet(() => OpenTreasureAwardTemplate),
  getOpenTreasureQuestTemplate: sheet(() => OpenTreasureQuestTemplate),
  getOpenWeaponDailyLoginTemplate: sheet(() => OpenWeaponDailyLoginTemplate),
  getOpenWeaponExchangeTemplate: sheet(() => OpenWeaponExchangeTemplate),
  getOpenWeaponExchangeFloorTemplate: sheet(() => OpenWeaponExchangeFloorTemplate),
  getOpenWeaponPassQuestsTemplate: sheet(() => OpenWeaponPassQuestsTemplate),
  getOpenWeaponPassLevelTemplate: sheet(() => OpenWeaponPassLevelTemplate, 'level'),
  getPermitTemplate: sheet(() => PermitTemplate),
  getPermitGoalTemplate: sheet(() => PermitGoalTemplate),
  getPermitTypeTemplate: sheet(() => PermitTypeTemplate),
  getRechargeLotteryTemplate: sheet(() => RechargeLotteryTemplate),
  getRechargeLotteryCountTemplate: sheet(() => RechargeLotteryCountTemplate),
  getRegionActivityTemplate: sheet(() => RegionActivityTemplate),
  getRevelTemplate: sheet(() => RevelTemplate),
  getRevelRankTemplate: sheet(() => RevelRankTemplate),
  getRevelShareQuestsTemplate: sheet(() => RevelShareQuestsTemplate),
  getRevelUpgradeTemplate: sheet(() => RevelUpgradeTemplate),
  getRevelUpgradeTypeTemplate: sheet(() => RevelUpgradeTypeTemplate),
  getSevenDaysAwardTemplate: sheet(() => DayAwardTemplate),
  getSevenDaysGiftTemplate: sheet(() => DayGiftTemplate),
  getSevenDaysTabTemplate: sheet(() => DayTabTemplate),
  getSevenDaysTypeTemplate: sheet(() => SevenDaysTypeTemplate),
  getSharpPlusTemplate: sheet(() => SharpPlusTemplate),
  getSharpPlusBossTemplate: sheet(() => SharpPlusBossTemplate),
  getSharpPlusBossAwardTemplate: sheet(() => SharpPlusBossAwardTemplate),
  getSharpPlusAwardTemplate: sheet(() => SharpPlusAwardTemplate),
  getSharpPlusExchangeTemplate: sheet(() => SharpPlusExchangeTemplate),
  getSharpPlusSealTemplate: sheet(() => SharpPlusSealTemplate),
  getSharpPlusShareTemplate: sheet(() => SharpPlusShareTemplate),
  getSevenDayLoginTemplate: sheet(() => SevenDayLoginTemplate),
  getThreeLoginGiftTemplate: sheet(() => ThreeLoginGiftTemplate),
  getTowerExchangeTemplate: sheet(() => TowerExchangeTemplate),
  getTodayFirstRechargeTemplate: sheet(() => TodayFirstRechargeTemplate),
};
