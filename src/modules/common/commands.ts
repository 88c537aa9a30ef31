import type { GuestTemplate } from '@/conf/inn/GuestTemplate';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Command, Facade } from '@/core/mvc';
import { type Callback, runCallback } from '@/engine';
import type { AchieveOpening } from '@/model/meta/achieve/AchieveData';
import type { FundGiftGroup, FundGiftItem } from '@/model/meta/activity/FundGiftGroup';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { Furniture } from '@/model/meta/inn/Furniture';
import type { FurnitureSkin } from '@/model/meta/inn/FurnitureSkin';
import type { InnOfflineAward } from '@/model/meta/inn/InnOfflineAward';
import type { InnRecipe } from '@/model/meta/inn/InnRecipe';
import type { Item } from '@/model/meta/item/Item';
import type { Mail } from '@/model/meta/mail/Mail';
import type { ProfilePreview } from '@/model/meta/profile/ProfilePreview';
import type { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { DreamContext } from '@/model/meta/quests/DreamContext';
import type { DreamFinishContext } from '@/model/meta/quests/DreamFinishContext';
import type { DeliveryGift } from '@/model/meta/shop/DeliveryGift';
import type { MovieGift } from '@/model/meta/shop/MovieGift';
import type { ShopContext } from '@/model/meta/shop/ShopContext';
import type { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import type { TabContext } from '@/model/meta/TabContext';

/** Screens of the main view and what belongs to every day. */
abstract class CommonCommand<C = undefined> extends Command<C> {
  static override readonly module = 'common';
}

/** What payments of this day bring. */
export class DailyFirstRechargeCmd extends CommonCommand {}
/** The daily wheel of prizes. */
export class DailyLotteryCmd extends CommonCommand {}
/** Packs of the day, the week and the month, and gifts for videos, at one of their tabs. */
export class DirectBuyGiftEnterCmd extends CommonCommand<Feature | undefined> {}
/** The player chooses one award of a fund's day. */
export class FundGiftChooseCmd extends CommonCommand<FundGiftItem> {}
/** All days of a fund. */
export class FundGiftShowAllCmd extends CommonCommand<FundGiftGroup> {}
/** A gift is paid for by watching a video, or with a voucher. */
export class MovieGiftConsumeCmd extends CommonCommand<MovieGift> {}
/** Whose content the video is. It leads to the video; the handler runs when that was watched. */
export class MovieGiftTipCmd extends CommonCommand<Callback> {}
export class MovieGiftLoadingCmd extends CommonCommand<Callback> {}
/** The pack that is on offer after the first payment. */
export class AfterRechargeCmd extends CommonCommand {}
/** The hub of achievements. */
export class AchieveCmd extends CommonCommand {}
/** What hidden achievements bring, and who has found the most. */
export class AchieveHideAwardCmd extends CommonCommand {}
export class AchieveLevelAwardCmd extends CommonCommand {}
/** The limited achievements, at one of them. */
export class AchieveLimitInfoCmd extends CommonCommand<number> {}
/** The quests of the day and the week and the lists of achievements, at one of their tabs. */
export class AchieveQuestsCmd extends CommonCommand<TabContext<AchieveOpening>> {}
/** The player's things, at one of their tabs. */
export class BagCmd extends CommonCommand<Feature | undefined> {}
/** The story's bookshelf, at one of its tabs. */
export class ChapterInfoEnterCmd extends CommonCommand<Feature | undefined> {}
/** What the chapters bring. */
export class ChapterInfoAwardCmd extends CommonCommand {}
/** The bounty pass, at one of its tabs. */
export class BattlePassCmd extends CommonCommand<Feature | undefined> {}
/** The chat, at one of its tabs. "CHAT_OPEN_CHAT_VIEW" also reaches a chat that is open, and finds what is unread. */
export class ChatCmd extends CommonCommand<number | undefined> {}
/** Heads and frames to wear. `assets` is the one to select first: its own number, or that of its item; 0: the one in use. */
export class DecorateChangeCmd extends CommonCommand<{ featureId: number; assets: number }> {}
/** The packs that are offered for a while, at one of them. */
export class DeliveryGiftCmd extends CommonCommand<DeliveryGift | undefined> {}
export class DialogueCmd extends CommonCommand<DialogueContext> {
  /** The story goes on without the words. */
  override notOpened() {
    this.context.run('preludeStartFadeIn');
    this.context.run('preludeStartFadeOut');
    Facade.notify('DIALOGUE_NOT_OPENED', this.context);
  }
}
/** An ending of a dream was reached. */
export class DreamFinishAlertCmd extends CommonCommand<DreamFinishContext> {}
/** The letter that comes before a dream, by the dream's template. */
export class DreamInfoLetterCmd extends CommonCommand<number> {}
/** The dreams to come. */
export class DreamInfoPreviewCmd extends CommonCommand {}
/** A dream to come, and whether the award for looking at it was taken. */
export interface DreamPreview {
  templateId: number;
  readonly received: boolean;
}
export class DreamInfoPreviewInfoCmd extends CommonCommand<DreamPreview> {}
/** The music that the player collects. */
export class FairySoundCmd extends CommonCommand {}
/** What the player has come to the inn for: one of its features, or one of its visitors. */
export interface InnErrand {
  featureId?: number;
  npcType?: number;
}
/** The inn, in the place of the scene. */
export class InnCmd extends CommonCommand<InnErrand | undefined> {
  override initRes() {
    return GameData.innData.scene?.groundUrls ?? [];
  }
}
/** The lucky draw. */
export class InnDrawCmd extends CommonCommand {}
/** The inn's furniture and its skins, at one of the tabs. */
export class InnFurnitureCmd extends CommonCommand<Feature | undefined> {}
/** The skins of one piece. */
export class InnFurnitureChangeSkinCmd extends CommonCommand<Furniture> {}
/** A skin is now active. */
export class InnFurnitureSkinResultCmd extends CommonCommand<FurnitureSkin> {}
/** The next level of a piece. */
export class InnFurnitureUpGradeCmd extends CommonCommand<Furniture> {}
/** Rising to the next star. */
export class InnGradeUpCmd extends CommonCommand {}
/** A guest, with what he likes. */
export class InnGuestDetailCmd extends CommonCommand<GuestTemplate> {}
/** The inn's income, stars and waiters, at one of the tabs. */
export class InnInfoCmd extends CommonCommand<Feature | undefined> {}
/** What the inn has earned while the player was away. */
export class InnOfflineCmd extends CommonCommand<InnOfflineAward> {}
/** The inn's guests and dishes, at one of the tabs. */
export class InnRecipeEnterCmd extends CommonCommand<Feature | undefined> {}
/** The next level of a dish. */
export class InnRecipeUpgradeCmd extends CommonCommand<InnRecipe> {}
/** A feature that the inn's new level has opened. */
export class InnSkillUnlockCmd extends CommonCommand<Feature> {}
/** The inn's shops, at one of them. 0: at the one that the merchant has brought. */
export class InnShopGroupCmd extends CommonCommand<number> {}
/** The orders that the inn delivers. */
export class InnTakeoutCmd extends CommonCommand {}
/** The inn has risen to a level. */
export class InnUpgradeCmd extends CommonCommand<{
  level: number;
  exp: number;
  recipe?: number;
  awardItems: AwardItem[];
}> {}
/** The inn has one more star. */
export class InnUpgradeStarCmd extends CommonCommand {}
/** Hawking. */
export class InnYaoHeCmd extends CommonCommand {}
/** The inn's training rooms, and who is to train in one of them. */
export class TrainCmd extends CommonCommand {}
export class TrainFormationCmd extends CommonCommand<number> {}
/** All dreams. With the sub-type 1 the awards of the chosen one open at once. */
export class QuestsDreamInfoCmd extends CommonCommand<number | undefined> {}
/** What the endings of a dream bring, by its template. */
export class QuestsDreamInfoAwardCmd extends CommonCommand<number> {}
/** The quests of a stage, by its template. */
export class QuestsDreamInfoListCmd extends CommonCommand<number> {}
/** The stages of one dream. */
export class QuestsDreamInfoPanelCmd extends CommonCommand<DreamContext> {}
/** The story review, at one of its entries. */
export class QuestsSeeInfoCmd extends CommonCommand<number | undefined> {}
/** Which feature opens next, and the award for looking ahead. */
export class FeatureForeshowCmd extends CommonCommand {}
/** News of a feature. */
export interface FeatureNotice {
  /** The rule behind its question mark; 0: none. */
  ruleType: number;
  text: string;
  awards: AwardItem[];
  /** ms; 0: it has no end. */
  endTime: number;
}
export class FeatureNoticeCmd extends CommonCommand<FeatureNotice> {}
/** Announces features that have just opened together. */
export class FeatureOpenCmd extends CommonCommand<readonly Feature[]> {
  /** Quests and cut-scenes wait for the announcement. */
  override notOpened() {
    GameData.profile.commonData.ejectedFeature = null;
  }
}
/** What the first payment brings. True: it opens by itself. */
export class FirstRechargeCmd extends CommonCommand<boolean | undefined> {}
/** The form of the real-name rules. */
export class FcmAuthCmd extends CommonCommand {
  override readonly isVital = true;
}
/** Tells a minor when he may play. */
export class FcmTipCmd extends CommonCommand {}
/** Codes that bring awards. */
export class GiftCodeCmd extends CommonCommand {}
/** A pack of which the player chooses one award. The handler uses it: item, count, the chosen item's template. */
export class GiftFreeCmd extends CommonCommand<{ item: Item; handler: Callback }> {}
/** Where an item comes from, by its template. `reopen` brings back the popup that lacked it. */
export class ItemPathCmd extends CommonCommand<number> {
  reopen: Callback = null;

  override take(itemId: number, reopen: Callback = null) {
    this.context = itemId;
    this.reopen = reopen;
  }

  override notOpened() {
    runCallback(this.reopen);
  }
}
export class MainCmd extends CommonCommand {
  override readonly isVital = true;
}
/** A new player names his role. */
export class NameCmd extends CommonCommand {
  /** The story waits for the name. */
  override readonly isVital = true;
}
/** A player's card: by his profile id (none: the player's own), or the one that the server has sent. */
export class ProfilePreviewCmd extends CommonCommand<number | ProfilePreview | undefined> {}
/** The rank hall. */
export class RankCmd extends CommonCommand {}
/** The clans in the order of their ranks. */
export class RankClanTypeCmd extends CommonCommand {}
/** What the server reaches by a rank type, and the awards. */
export class RankGoalCmd extends CommonCommand<number> {}
/** The list of a rank type. */
export class RankTypeCmd extends CommonCommand<number> {}
/** Offers for whoever wants to recharge. Without any (`recommendData.hasRecommend()`), open `VipCmd`. */
export class RecommendCmd extends CommonCommand {}
/** Friends, followers and the black list, with the tab to open first. */
export class RelationFriendCmd extends CommonCommand<number | undefined> {}
export class FriendDeleteCmd extends CommonCommand {}
export class FriendRecommendCmd extends CommonCommand {}
/** All letters. */
export class MailCmd extends CommonCommand {}
/** One letter. */
export class MailMsgCmd extends CommonCommand<Mail> {}
/** What was missed yesterday can be bought back here. */
export class ResFindCmd extends CommonCommand {}
/** The quest that stands where the story ends for now. */
export const LAST_MAJOR = 10006669;
/** What it says about the time until the story goes on. */
export class QuestsLastMajorCmd extends CommonCommand {}
/** Another name for the role. */
export class RenameCmd extends CommonCommand {}
export class SettingCmd extends CommonCommand {}
/** The market, at one of its groups. */
export class ShopCmd extends CommonCommand<ShopGroupContext | undefined> {}
/** How many of a good the player wants, in any shop. */
export class ShopItemBuyCmd extends CommonCommand<ShopContext> {}
export class SurfaceCmd extends CommonCommand {
  override readonly isVital = true;
}
/** What an opener may hand to the VIP frame. */
export interface VipOpening {
  /** Shows in place of the context's feature: a tab, or a tab within one. */
  innerFeatureId?: number;
  /** Runs once, when the frame closes. */
  closeHandler?: Callback;
}
/** Recharge, VIP levels and cards, at one of their tabs; without a context at the recharge. */
export class VipCmd extends CommonCommand<TabContext<VipOpening> | undefined> {}
/** The gifts that VIP levels offer. */
export class VipLevelGiftCmd extends CommonCommand {}
/** Gifts that pay their price back. */
export class ZeroGiftCmd extends CommonCommand {}
