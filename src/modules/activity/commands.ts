import { Command } from '@/core/mvc';
import type { Feature } from '@/model/meta/feature/Feature';

/** Screens of the activities. */
abstract class ActivityCommand<C = undefined> extends Command<C> {
  static override readonly module = 'activity';
}

/** Shows how the game is added to the platform's home page. */
export class AlipayAddHomeCmd extends ActivityCommand {}
/** The award for doing so. */
export class AlipayAddHomeInfoCmd extends ActivityCommand {}
/** A code to pay with, by the data address of its picture. */
export class AlipayQrCodeCmd extends ActivityCommand<string> {}
/** The gift for coming in by the platform's side bar. */
export class DySideBarCmd extends ActivityCommand {}
export class FestivalCmd extends ActivityCommand<Feature | undefined> {}
/** What the festival's merchant sells. */
export class FestivalShopCmd extends ActivityCommand {}
/** Raises the month card by a level. */
export class MonthCardUpgradeCmd extends ActivityCommand {}
export class RevelCmd extends ActivityCommand {}
export class WelfareActivityCmd extends ActivityCommand<Feature | undefined> {}
/** The quests of the platform's game club. */
export class GameClubSignCmd extends ActivityCommand {}
/** The gift for keeping the game among one's favourites, on either platform that has one. */
export class HwCollectCmd extends ActivityCommand {}
export class WxCollectCmd extends ActivityCommand {}
/** How to follow the official account. */
export class WeChatCmd extends ActivityCommand {}
/** A code to pay with, which closes by itself once it is paid. */
export class WmMiniGamePayCmd extends ActivityCommand<{ url: string }> {}
