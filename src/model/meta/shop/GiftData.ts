import { GameConfig } from '@/conf/GameConfig';
import { type Fields, Updater } from '@/model/meta/Updater';
import type { AfterRechargeGift } from './AfterRechargeGift';
import { FirstRechargeAward } from './FirstRechargeAward';
import { Gift } from './Gift';
import type { LimitTotalRecharge } from './LimitTotalRecharge';
import { MovieGift } from './MovieGift';
import { SupplyGift } from './SupplyGift';

/** Gift packs: recharge, video, supplies. */
export class GiftData extends Updater {
  giftMap: Record<number, Gift> = {};
  movieGiftMap: Record<number, MovieGift> = {};
  /** When any of them was taken last, ms. */
  lastMovieGiftReceiveTime = 0;
  supplyGiftMap: Record<number, SupplyGift> = {};
  firstRechargeMap: Record<number, FirstRechargeAward> = {};
  /** Awards of first payments that were taken. */
  firstRechargeReceiveds: number[] = [];
  /** Null while none is on offer. */
  afterRechargeGift: AfterRechargeGift | null = null;
  /** Null before the first payment and outside of its activity. */
  limitTotalRecharge: LimitTotalRecharge | null = null;
  /** NT$ */
  limitTotalRechargeMoney = 0;
  /** The stages whose awards were taken. */
  limitTotalRechargeReceiveds: number[] = [];
  /** When its daily award was taken last, ms. */
  limitTotalRechargeDailyTime = 0;

  /** The player has come into the game by the platform's side bar. */
  cameBySideBar = false;

  getGiftByTemplateId(templateId: number): Gift | null {
    if (!GameConfig.getGiftTemplate(templateId)) return null;
    return (this.giftMap[templateId] ??= new Gift(templateId));
  }

  /** The server's record names the packs that were received in `gifts`, and those for videos in `movieGifts`. */
  override setData(
    record: Fields<GiftData> & {
      gifts?: ({ templateId: number } & Fields<Gift>)[];
      movieGifts?: Record<number, Fields<MovieGift>>;
    },
  ): void {
    super.setData(record);
    for (const gift of record.gifts ?? []) this.getGiftByTemplateId(gift.templateId)?.setData(gift);
    if (!record.movieGifts) return;
    const none = { receiveCount: 0, receivedTime: 0 };
    for (const gift of this.getMovieGiftList()) gift.setData(record.movieGifts[gift.templateId] ?? none);
  }

  getMovieGiftList(): MovieGift[] {
    return GameConfig.getSheetList('movieGift', 'id').map(({ id }) => (this.movieGiftMap[id] ??= new MovieGift(id)));
  }

  /** The daily supplies in their order. */
  getSupplyGiftList(): SupplyGift[] {
    return GameConfig.getSheetList('supplyGift', 'day').map(
      ({ id }) => (this.supplyGiftMap[id] ??= new SupplyGift(id)),
    );
  }

  /** What a tier of the first payments brings, day by day. */
  getFirstRechargeList(tier: number): FirstRechargeAward[] {
    return GameConfig.getGroup('firstRecharge', 'type', tier).map(
      ({ id }) => (this.firstRechargeMap[id] ??= new FirstRechargeAward(id)),
    );
  }

  hasFirstRechargeLeft(): boolean {
    return GameConfig.getSheetList('firstRecharge', 'id').some(({ id }) => !this.firstRechargeReceiveds.includes(id));
  }

  /** This edition has the gift, and the player hasn't taken it. */
  isPlatformGiftLeft(templateId: number): boolean {
    const gift = this.getGiftByTemplateId(templateId);
    return !!gift && gift.isOfThisPlatform() && !gift.received;
  }

  isDySideBarReceived(): boolean {
    return !!this.getGiftByTemplateId(Gift.SIDE_BAR)?.received;
  }

  dySideBarAvailable(): boolean {
    return this.cameBySideBar && !this.isDySideBarReceived();
  }

  /** The player can take something of that tier now. */
  hasAvailableFirstRecharge(tier: number): boolean {
    return this.getFirstRechargeList(tier).some((award) => award.available);
  }
}
