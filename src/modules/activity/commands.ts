import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { WarriorUpExchangeTemplate } from '@/conf/summon/summon';
import { Command, Facade } from '@/core/mvc';
import { AwardResultOrderView, AwardResultView, type Goods } from '@/core/ui';
import { type Callback, type Point, runCallback } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { UIUtil } from '@/media/UIUtil';
import type { WheelKind } from '@/model/meta/activity/luckyWheels';
import type { OpenTreasureFragment } from '@/model/meta/activity/OpenTreasureFragment';
import type { Permit } from '@/model/meta/activity/Permit';
import type { RingKind } from '@/model/meta/activity/rechargeLotteries';
import type { Swop } from '@/model/meta/activity/Swop';
import type { TurntableBox } from '@/model/meta/activity/TurntableBox';
import type { ContestExchange } from '@/model/meta/career/ContestExchange';
import type { CircleTreasureContext } from '@/model/meta/circle/CircleTreasureData';
import type { Feature } from '@/model/meta/feature/Feature';
import type { FestivalContest } from '@/model/meta/festival/FestivalContest';
import type { FestivalFortuneResult } from '@/model/meta/festival/FestivalFortune';
import type { FestivalLuckyAward, FestivalLuckyResult } from '@/model/meta/festival/FestivalLuckyAward';
import type { FestivalShopItem } from '@/model/meta/festival/FestivalShopItem';
import type { PetRaceShopItem } from '@/model/meta/festival/race/PetRaceShopItem';
import type { RaceGuessLog } from '@/model/meta/festival/race/RaceGuessLog';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { BOX_FIGURE, BOX_GROUND } from '@/model/meta/summon/ThousandLottery';
import { groundOfTab } from '@/model/meta/summon/WarriorLottery';
import { CARD_PICTURES, type WarriorLotteryResultContext } from '@/model/meta/summon/WarriorLotteryResultContext';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import type { TabContext } from '@/model/meta/TabContext';
import type { ApexWarrior } from '@/model/meta/tournament/ApexWarrior';
import type { MatchRecords } from '@/model/meta/tournament/FinalsRecords';
import type { AwakenSkill } from '@/model/meta/warrior/AwakenSkill';

/** Which of the two pools of the common tab shows first, and which of its heroes. */
export interface PoolChoice {
  innerFeatureId?: number;
  warriorFormId?: number;
}

export interface FestivalShopContext<Good extends FestivalShopItem = FestivalShopItem> {
  shopItem: Good;
  /** The count at first. */
  buyNum: number;
}

export interface WarriorUpContext {
  /** The theme. */
  templateId: number;
  /** The kind of the screen that opens at once, and its tab; 0: none, and the first. */
  type: number;
  childType: number;
}

export interface WarriorUpExchangeContext {
  exchange: WarriorUpExchangeTemplate;
  /** The count at first. */
  buyNum: number;
}

export interface WarriorUpSelectContext {
  upType: WarriorUpType;
  /** 1: he is drawn for. 2: the star gifts follow him. */
  viewType: 1 | 2;
}

export interface WarriorThousandSelectContext {
  item: Item;
  type: 'save' | 'choose';
  /** The latest result shows above the plans. */
  showCurr: boolean;
}

export interface SupportContext {
  /** The finalist. */
  id: number;
  /** 1: he is cheered in his match; 2: the player takes him for the champion. */
  type: 1 | 2;
}

export interface FinalsMatchContext {
  /** The tournament's activity. */
  activityId: number;
  match: MatchRecords;
}

export interface MyFinalsContext {
  activityId: number;
  /** 1: the matches; 2: the awards. */
  tab: number;
}

export interface ActivityQuests {
  activityId: number;
  /** The activity is one that several servers share. */
  ofArea?: boolean;
  questsType: number;
  /** Raised when one of them changes. */
  questsUpdate:
    | WheelKind['questsUpdate']
    | 'ANCIENT_REFRESH_NUM'
    | 'FESTIVAL_GOLDEN_EGG_QUESTS_UPDATE'
    | 'PET_RACE_QUESTS_UPDATE';
}

export interface SwopExchangeContext {
  swop: Swop;
  /** The blessing that the player lacks. */
  needId: number;
}

export interface WheelFinish {
  finalAward: Goods;
  awardList: Goods[];
  handler: Callback;
}

declare module '@/core/mvc' {
  interface Notifications {
    /** The screen for what these draws have brought has not come. */
    WARRIOR_LOTTERY_RESULT_LOST: AwardItem[];
  }
}

/** Screens of the activities. */
abstract class ActivityCommand<C = undefined> extends Command<C> {
  static override readonly module = 'activity';
}

/** Shows cards that are paid for. The player gets them also without the screen, unless they are still a box's. */
abstract class DrawCommand<
  C extends { awards: AwardItem[]; thousandLottery?: Item | null },
> extends ActivityCommand<C> {
  override notOpened() {
    if (!this.context.thousandLottery) Facade.notify('WARRIOR_LOTTERY_RESULT_LOST', this.context.awards);
  }
}

/** Lucky boxes on their turntable. */
export interface BoxTurntableContext {
  box: TurntableBox;
  /** Opens so many of them. Without it the draw was made before, and only shows. */
  startHand?(count: number): void;
  closeHand?(): void;
}
export class BoxTurntableCmd extends ActivityCommand<BoxTurntableContext> {
  /** They come beside the script, before the awards. */
  override initRes(): string[] {
    return Object.values(GameConfig.getBoxTemplate(this.context.box.templateId)?.wheel ?? {});
  }

  /** A draw that was made shows without its turntable. */
  override notOpened() {
    const awardList = this.context.box.resultList?.flatMap(({ awards }) => awards) ?? [];
    if (awardList.length) AwardResultView.alert({ awardList });
  }
}
/** Shows how the game is added to the platform's home page. */
export class AlipayAddHomeCmd extends ActivityCommand {}
/** The award for doing so. */
export class AlipayAddHomeInfoCmd extends ActivityCommand {}
/** A code to pay with, by the data address of its picture. */
export class AlipayQrCodeCmd extends ActivityCommand<string> {}
/** A teammate wants to be the captain. */
export class ApexAccusePromptCmd extends ActivityCommand<{ name: string; profileId: number }> {}
/** Who wants to come into the player's team. */
export class ApexApplyListCmd extends ActivityCommand {}
/** The apex tournament, at whatever stage it is. Its service opens it, once it has what it shows. */
export class ApexBattleCmd extends ActivityCommand {}
/** A skill that a partner's awakening has brought. */
export class ApexAwakenSkillCmd extends ActivityCommand<AwakenSkill> {}
/** Who wants the player in his team. */
export class ApexBeInviteCmd extends ActivityCommand {}
/** The combat power that a team asks of applicants. */
export class ApexChangeLimitCmd extends ActivityCommand {}
/** Where its partners are raised. */
export class ApexCmd extends ActivityCommand<ApexWarrior | undefined> {}
export class ApexCreateCmd extends ActivityCommand {}
/** The skills that a partner's equipment offers. */
export class ApexEquipChainCmd extends ActivityCommand<ApexWarrior> {}
export class ApexFormationCmd extends ActivityCommand {}
export class ApexInviteFriendCmd extends ActivityCommand {}
/** Looks for an opponent. */
export class ApexMatchCmd extends ActivityCommand {}
/** Shows both sides before they fight. */
export class ApexMatchResultCmd extends ActivityCommand {}
/** Its tiers with their awards, or the rank of the teams. */
export class ApexRankInfoCmd extends ActivityCommand<number> {}
/** What each day of the preliminaries has brought. */
export class ApexRecordAwardCmd extends ActivityCommand {}
export class ApexRecordCmd extends ActivityCommand {}
export class ApexRecruitCmd extends ActivityCommand {}
/** Finds a team by its number. */
export class ApexSearchCmd extends ActivityCommand {}
/** The ways to back a finalist. */
export class ApexSupportCmd extends ActivityCommand<SupportContext> {}
export class ApexSupportRankCmd extends ActivityCommand {}
export class ApexTeamListCmd extends ActivityCommand {}
export class ApexWarriorPreviewCmd extends ActivityCommand<ApexWarrior> {}
/** The weapon that a partner has, or would have. */
export class ApexWarriorWeaponInfoCmd extends ActivityCommand<ApexWarrior> {}
export class ApexWorshipCmd extends ActivityCommand {}
/** The area battle, at whatever stage it is. Its service opens it, once it has what it shows. */
export class AreaBattleCmd extends ActivityCommand {}
/** In its place between two runs. */
export class AreaBattlePreCmd extends ActivityCommand {}
export class AreaBattleRecordCmd extends ActivityCommand {}
export class AreaBattleScoreAwardCmd extends ActivityCommand {}
export class AreaBattleScoreRankCmd extends ActivityCommand {}
/** The free way and the paid one to back a finalist. */
export class AreaBattleSupportCmd extends ActivityCommand<SupportContext> {}
/** The finalists, one of whom will be the champion. */
export class AreaBattleSupportRankCmd extends ActivityCommand {}
export class AreaBattleWorshipCmd extends ActivityCommand {}
export interface ContestExchangeContext {
  exchange: ContestExchange;
  /** The count at first. */
  buyNum?: number;
}
/** The contest of the careers; with a feature of it, straight to that. */
export class ContestCmd extends ActivityCommand<Feature | undefined> {}
/** Awards for logging in on each of its days. */
export class ContestDailyLoginCmd extends ActivityCommand {}
/** What its tokens buy. */
export class ContestExchangeCmd extends ActivityCommand {}
/** How many of a good. */
export class ContestExchangeItemCmd extends ActivityCommand<ContestExchangeContext> {}
/** Its small game for fishers: creels with pairs of fish. */
export class ContestFlipCmd extends ActivityCommand {}
/** Where the player stands, and the ways to compete; with a feature, that is pointed out. */
export class ContestInfoCmd extends ActivityCommand<number> {}
/** For farmers: a figure to draw in one stroke. */
export class ContestOneTouchCmd extends ActivityCommand {}
/** For hunters: a picture to put together. */
export class ContestPuzzleCmd extends ActivityCommand {}
export class ContestQuestsCmd extends ActivityCommand {}
export class ContestRankCmd extends ActivityCommand {}
/** The dragon tournament, at whatever stage it is. Its service opens it, once it has what it shows. */
export class DragonBattleCmd extends ActivityCommand {}
/** Where its partners are raised. */
export class DragonCmd extends ActivityCommand<ApexWarrior | undefined> {}
/** The skills that a partner's equipment offers. */
export class DragonEquipChainCmd extends ActivityCommand<ApexWarrior> {}
export class DragonFormationCmd extends ActivityCommand {}
/** Looks for an opponent. */
export class DragonMatchCmd extends ActivityCommand {}
/** Shows both sides before they fight. */
export class DragonMatchResultCmd extends ActivityCommand {}
/** Its tiers with their awards, and its quests. */
export class DragonQuestsCmd extends ActivityCommand {}
export class DragonRecordCmd extends ActivityCommand {}
export class DragonRecruitCmd extends ActivityCommand {}
export class DragonScoreRankCmd extends ActivityCommand {}
/** The ways to back a finalist. */
export class DragonSupportCmd extends ActivityCommand<SupportContext> {}
export class DragonSupportRankCmd extends ActivityCommand {}
export class DragonWarriorPreviewCmd extends ActivityCommand<ApexWarrior> {}
/** It sells one of two tiers, and pays day by day. */
export class BankCmd extends ActivityCommand {}
/** The lasting welfare, at one of its tabs. */
export class PermitCmd extends ActivityCommand<Feature | undefined> {}
/** Sells a stage of a permit. */
export class BuyPermitCmd extends ActivityCommand<Permit> {}
/** What tower vouchers are exchanged for. */
export class TowerExchangeCmd extends ActivityCommand {}
/** Awards for what is paid today. */
export class OpenRechargeCmd extends ActivityCommand {}
/** What payments add up to after the first one. */
export class LimitTotalRechargeCmd extends ActivityCommand {}
/** What merged servers offer, at one of its tabs. */
export class MergeActivityCmd extends ActivityCommand<Feature | undefined> {}
/** The blessings of a new server, at one of their tabs. */
export class OpenSwopCmd extends ActivityCommand<Feature | undefined> {}
/** Asks other players for a blessing. */
export class SwopExchangeCmd extends ActivityCommand<SwopExchangeContext> {}
/** Questions to the player, with an award for his answers. */
export class QuestionnaireCmd extends ActivityCommand {}
/** A new player's seven days, with quests and packs. */
export class SevenDaysCmd extends ActivityCommand {}
/** A gift for each of seven days. */
export class SevenDayLoginCmd extends ActivityCommand {}
/** The three feasts of the day. */
export class FeastCmd extends ActivityCommand {}
/** The ancient dig. */
export class AncientCmd extends ActivityCommand {}
/** The player sets the prize of a floor. */
export class AncientChooseAwardCmd extends ActivityCommand {}
/** A spirit was found as a floor's prize. */
export class AncientFinalAwardCmd extends ActivityCommand<number> {
  override notOpened() {
    AwardResultView.alert({ awardList: [{ id: this.context, num: 1 }] });
  }
}
/** The packs with pickaxes. */
export class AncientGiftCmd extends ActivityCommand {}
/** The day's quests of an activity. They bring what it is played with. */
export class ActivityQuestsCmd extends ActivityCommand<ActivityQuests> {}
/** The circle of activities, at one of its tabs. */
export class CircleActivityCmd extends ActivityCommand<Feature | undefined> {}
/** The player chooses the prize of a floor in the tower of cards. */
export class CardTreasurePrizeCmd extends ActivityCommand {}
/** The packs beside what all buy together. */
export class CircleTeamWorkGiftCmd extends ActivityCommand {}
export class DragonWorshipCmd extends ActivityCommand {}
/** How often the player's side is inspired for each round of the finals. */
export class FinalsInspireCmd extends ActivityCommand<{ activityId: number }> {}
/** The games of a match in the finals of any tournament. */
export class FinalsMatchCmd extends ActivityCommand<FinalsMatchContext> {}
/** A match of the finals before its next game, for who takes part or looks on. */
export class FinalsWaitCmd extends ActivityCommand<{ activityId: number }> {}
/** The player's way through the finals, and what the places bring. */
export class MyFinalsCmd extends ActivityCommand<MyFinalsContext> {}
/** The compass points the way to a treasure. */
export class CircleTreasureExploreCmd extends ActivityCommand<CircleTreasureContext> {}
/** A mound was dug up, of that kind of treasure. */
export class CircleTreasureResultCmd extends ActivityCommand<number> {
  override notOpened() {
    AwardResultOrderView.alert(GameConfig.getCircleTreasureTypeTemplate(this.context)?.awardItems ?? []);
  }
}
/** The gift for coming in by the platform's side bar. */
export class DySideBarCmd extends ActivityCommand {}
export class CarrySwordCmd extends ActivityCommand {}
/** The festival hall; with an event or its feature, that event's page. */
export class FestivalCmd extends ActivityCommand<Feature | number | undefined> {}
/** What the player cooks for a hero, by his id. */
export class FestivalSupplementSendCmd extends ActivityCommand<number> {}
/** The tiers of the lucky number, and who has reached one of them. */
export class FestivalLuckyAwardCmd extends ActivityCommand {}
export class FestivalLuckyAwardProfileCmd extends ActivityCommand<FestivalLuckyAward> {}
/** What a draw has brought. Without the screen it waits for the next time. */
export class FestivalLuckyResultCmd extends ActivityCommand<FestivalLuckyResult> {}
export class FestivalFortuneResultCmd extends ActivityCommand<FestivalFortuneResult> {}
/** What the festival's merchant sells. */
export class FestivalShopCmd extends ActivityCommand {}
/** How many of a good of his. */
export class FestivalShopItemBuyCmd extends ActivityCommand<FestivalShopContext> {}
/** What the player gets for his own share in the snowman or the tree. */
export class FestivalContestAwardCmd extends ActivityCommand<FestivalContest> {}
/** The snowmen of all servers, and their trees. */
export class FestivalSnowManRankCmd extends ActivityCommand {}
export class FestivalTreeRankCmd extends ActivityCommand {}
/** Packs, exchange and rank of the festival's beast: the one with this id shows. */
export class FestivalMonsterChildCmd extends ActivityCommand<number> {}
/** All hunters of the beast. */
export class FestivalMonsterRankDetailCmd extends ActivityCommand {}
/** The beasts that raid the server. */
export class MonsterCmd extends ActivityCommand<Feature | undefined> {}
/** Who has flown farthest in the air war, and what that brings. */
export class FestivalAirWarRankCmd extends ActivityCommand {}
/** The tile game, at the level that the server has told. */
export class FestivalRemoveFloorCmd extends ActivityCommand {}
export class FestivalRemoveFloorRankCmd extends ActivityCommand {}
/** The track of the pet race. */
export class PetRaceSceneCmd extends ActivityCommand {}
/** How a race has ended, and what the player's bet has brought. */
export class PetRaceEndCmd extends ActivityCommand<RaceGuessLog> {}
export class PetRaceShopCmd extends ActivityCommand {}
/** How many of a good of its shop. */
export class PetRaceShopBuyCmd extends ActivityCommand<FestivalShopContext<PetRaceShopItem>> {}
export class PetRaceQuestsCmd extends ActivityCommand {}
/** Raises the month card by a level. */
export class MonthCardUpgradeCmd extends ActivityCommand {}
/** A wheel of luck. */
export class LuckyWheelCmd extends ActivityCommand<WheelKind> {
  /** The wheel comes beside the script, and its awards follow without a pause. */
  override initRes(): string[] {
    const wheel = ['lucky_wheel_bg.jpg', 'lucky_wheel.png', 'big_wheel_bg.png'];
    const awards = GameConfig.getGroup('luckyWheel', 'activity', this.context.activityId);
    return [
      'ui/luckywheel/pointer.png',
      UIUtil.getSmallItemUrl(this.context.key),
      ...wheel.map((name) => `ui/bg/${name}`),
      ...awards.flatMap(({ award }) => (award ? AssetsUtil.getItemUrl(award.id) : [])),
    ];
  }
}
/** The prize that ends a round of it. */
export class LuckyWheelFinalAwardCmd extends ActivityCommand<WheelKind> {}
/** A round has ended with the final prize. */
export class LuckyWheelFinishCmd extends ActivityCommand<WheelFinish> {
  /** The next round begins all the same. */
  override notOpened() {
    runCallback(this.context.handler);
  }
}
/** The packs with its keys. */
export class LuckyWheelGiftCmd extends ActivityCommand<WheelKind> {}
/** A ring of prizes whose draws come with payments. */
export class RechargeLotteryCmd extends ActivityCommand<RingKind> {
  override initRes(): string[] {
    return ['ui/bg/recharge_lottery_bg.jpg', 'ui/bg/recharge_ring.png', 'ui/rechargelottery/draw.png'];
  }
}
/** The treasure map; with a place, the piece that was just won flies there. */
export class OpenTreasureCmd extends ActivityCommand<number | undefined> {
  /** The piece flies over a map that is whole. */
  override initRes(): string[] {
    const { openTreasureData } = GameData;
    const won = openTreasureData.fragmentList.filter((fragment) => fragment.isFinished());
    return [
      'ui/bg/treasure_board.png',
      'ui/opentreasure/accepted.png',
      ...won.map(({ pos }) => AssetsUtil.getOpenTreasureFragment(pos)),
      ...(openTreasureData.getAwardTemplate()?.awardItems ?? []).map(({ id }) => AssetsUtil.getItemUrl(id)),
    ];
  }

  /** The piece shows without its flight. */
  override notOpened() {
    GameData.openTreasureData.checkFragmentList();
  }
}
/** A piece of the map that was just won, and the corner of its place on the stage. */
export class OpenTreasureFragmentCmd extends ActivityCommand<{ fragment: OpenTreasureFragment; place: Point }> {}
/** A clue to a piece of the map. */
export class OpenTreasureThreadCmd extends ActivityCommand<OpenTreasureFragment> {}
/** The hunt for the divine weapon. */
export class OpenWeaponCmd extends ActivityCommand<Feature | undefined> {}
export class OpenWeaponDailyLoginCmd extends ActivityCommand {}
export class OpenWeaponExchangeCmd extends ActivityCommand {}
export class OpenWeaponGiftCmd extends ActivityCommand {}
export class OpenWeaponMineCmd extends ActivityCommand {}
/** A friend to tell of this mine. */
export class OpenMineShareFriendCmd extends ActivityCommand<number> {}
/** Its pass, and the feature whose tab opens first. */
export class OpenWeaponPassCmd extends ActivityCommand<Feature | undefined> {}
/** The revel of a new server, at one of its tabs. */
export class RevelCmd extends ActivityCommand<Feature | undefined> {}
/** The ways to rise in the rank of a stage. */
export class RevelUpgradeCmd extends ActivityCommand<number> {}
export class WarriorLotteryAwardResultCmd extends DrawCommand<{ awards: AwardItem[]; type: number }> {}
export class WarriorLotteryEnterCmd extends ActivityCommand<TabContext<PoolChoice> | undefined> {
  /** It opens out of the painting of its first pool. */
  override initRes(): string[] {
    return [this.ground];
  }

  get ground(): string {
    const { feature, data } = this.context ?? {};
    const isNew = !feature && GameData.featureData.isFeatureOpen(FeatureId.SUMMON_NEW);
    return groundOfTab(isNew ? FeatureId.SUMMON_NEW : feature?.id, data?.innerFeatureId);
  }
}
export class WarriorLotteryResultCmd extends DrawCommand<WarriorLotteryResultContext> {
  /** No card is dealt before its back is here. */
  override initRes(): string[] {
    return Object.values(CARD_PICTURES);
  }
}
/** Whom the limited pool favours. */
export class LimitLotteryWishCmd extends ActivityCommand {}
/** The packs beside that pool. */
export class LimitLotteryGiftCmd extends ActivityCommand {}
export class WarriorMeetLotteryWishCmd extends ActivityCommand {}
export class WarriorThousandLotteryCmd extends ActivityCommand<Item> {
  override initRes(): string[] {
    return [BOX_GROUND, AssetsUtil.getPersonUrl(BOX_FIGURE)];
  }
}
export class WarriorThousandSelectCmd extends ActivityCommand<WarriorThousandSelectContext> {}
/** A limited hero event, and one of its screens at once. */
export class WarriorUpCmd extends ActivityCommand<WarriorUpContext> {}
/** How many of an exchange. */
export class WarriorUpExchangeItemCmd extends ActivityCommand<WarriorUpExchangeContext> {}
export class WarriorUpLotteryAwardResultCmd extends DrawCommand<{ awards: AwardItem[]; typeId: number }> {}
/** Which of two featured heroes. */
export class WarriorUpLotterySelectCmd extends ActivityCommand<WarriorUpSelectContext> {}
export class WelfareActivityCmd extends ActivityCommand<Feature | undefined> {}
/** The quests of the platform's game club. */
export class GameClubSignCmd extends ActivityCommand {}
/** Stone is dug here with picks. */
export class MineCmd extends ActivityCommand {}
/** The gift for keeping the game among one's favourites, on either platform that has one. */
export class HwCollectCmd extends ActivityCommand {}
export class WxCollectCmd extends ActivityCommand {}
/** A cat that pays jade for jade. */
export class FortuneCatCmd extends ActivityCommand {}
/** A ring of awards around a pool of jade that all servers fill. */
export class GoldenHouseCmd extends ActivityCommand {}
/** The player chooses the big award of the ring. */
export class GoldenHouseSelectCmd extends ActivityCommand {}
/** The packs with tickets for the ring. */
export class GoldenHouseGiftCmd extends ActivityCommand {}
/** The event in which a whole server collects points. */
export class SharpPlusCmd extends ActivityCommand {}
/** The pass of the best customers. */
export class VipPassCmd extends ActivityCommand {}
/** How to follow the official account. */
export class WeChatCmd extends ActivityCommand {}
/** A code to pay with, which closes by itself once it is paid. */
export class WmMiniGamePayCmd extends ActivityCommand<{ url: string }> {}
