/*
 * Base for a service that handles packs put together by the player: it sends the requests, stores
 * the answers 5401 to 5404 in circleActivityData and counts the tip. It does not follow the start
 * or stop of the run itself, so a subclass decides when to fetch. The packs and their options are
 * two separate requests, and each answer raises CIRCLE_MAKE_GIFT_GET_DATA. Choices and purchases
 * then change the pack found in makeGiftMap.
 */
import { Service } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { MakeGift, type MakeGiftRecord } from '@/model/meta/circle/MakeGift';
import type { GiftSale } from '@/model/meta/festival/FestivalGift';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { GameUtil } from '@/utils/GameUtil';

const MAKE_GIFT = 'circleMakeGiftRO';
/**
 * The activity that must be running for the tip to show.
 */
export const MAKE_GIFT_RUN = 3041;
const MAKE_GIFT_TAB = 3100812;
const SEEN = 'LOCAL_CIRCLE_MAKE_GIFT_TIP';

declare module '@/core/mvc' {
  interface Answers {
    5401: MakeGiftRecord[];
    5402: Pick<MakeGiftRecord, 'id' | 'otherAwardMap'>; // what was chosen for a pack
    5403: GiftSale | null; // a pack was bought
    5404: { id: number; giftGroup: number; award: Goods }[];
  }
  interface Notifications {
    CIRCLE_MAKE_GIFT_GET_DATA: undefined;
    CIRCLE_MAKE_GIFT_CHANGE: undefined;
  }
}

/** Packs that the player puts together. Their codes begin at 5401. */
export abstract class CircleMakeGifts extends Service {
  override onRegister() {
    // A subclass that overrides onRegister must call this one too, or the four answers are not
    // handled.
    super.onRegister();
    this.onRpc(5401, this.setMakeGiftTemplate);
    this.onRpc(5402, this.setMakeGift);
    this.onRpc(5403, this.setBuyGiftSucc);
    this.onRpc(5404, this.setOtherAwardTemplate);
  }

  getMakeGiftTemplate(): void {
    this.rpc(MAKE_GIFT, 'getMakeGiftTemplate');
  }

  getOtherAwardTemplate(): void {
    this.rpc(MAKE_GIFT, 'getOtherAwardTemplate');
  }

  /** Chooses an option for the slot of its group. */
  makeGift(id: number, giftGroup: number, otherAwardId: number): void {
    // With null for a key, one choice is under way at a time, even if the next is for another pack
    // or slot.
    this.rpcOnce(MAKE_GIFT, 'makeGift', [id, giftGroup, otherAwardId], null);
  }

  checkMakeGift(): void {
    // The count is handed on and not done here, so a caller should not rely on the new tip right
    // after this call.
    GameUtil.addCallLater(this, this.doCheckMakeGift);
  }

  private doCheckMakeGift() {
    const isWaiting = this.data.makeGiftList.some((gift) => gift.checkLimitBuy());
    const isDue = this.isOn(MAKE_GIFT_RUN) && isWaiting && GameData.checkLocalTipTime(SEEN);
    GameData.featureData.getFeature(MAKE_GIFT_TAB).setTipNum(+isDue);
  }

  /**
   * Called without records it empties the list and takes the tip back, which a subclass can use at
   * the end of a run.
   */
  protected setMakeGiftTemplate(records: MakeGiftRecord[] = []) {
    const { data } = this;
    data.makeGiftList = records.map((record) => {
      // Packs are kept by id and refilled, so references to them survive a new answer.
      const gift = (data.makeGiftMap[record.id] ??= new MakeGift());
      gift.setData(record);
      return gift;
    });
    this.notify('CIRCLE_MAKE_GIFT_GET_DATA');
    this.checkMakeGift();
  }

  private setOtherAwardTemplate(records: { id: number; giftGroup: number; award: Goods }[] = []) {
    const { data } = this;
    // Each award arrives as plain goods and is made into an AwardItem. The map below shares these
    // same option objects.
    data.makeGiftOtherAwardList = records.map((record) => ({ ...record, award: AwardItem.create(record.award) }));
    data.makeGiftOtherAwardMap = Object.fromEntries(data.makeGiftOtherAwardList.map((option) => [option.id, option]));
    this.notify('CIRCLE_MAKE_GIFT_GET_DATA');
  }

  private setMakeGift({ id, otherAwardMap }: Pick<MakeGiftRecord, 'id' | 'otherAwardMap'>) {
    this.answered('makeGift');
    this.data.makeGiftMap[id]?.setOtherAwards(otherAwardMap);
    this.notify('CIRCLE_MAKE_GIFT_CHANGE');
  }

  private setBuyGiftSucc(sale: GiftSale | null) {
    // Without a sale or a known pack there is nothing to show. setSold comes first, so the awards
    // are read from the pack after the sale is entered.
    const gift = sale && this.data.makeGiftMap[sale.id];
    if (gift) {
      gift.setSold(sale);
      AwardResultView.alert({ awardList: gift.getTotalAwards() });
      this.data.update();
    }
    this.checkMakeGift();
  }

  protected isOn(id: number): boolean {
    return GameData.activityData.isActivityRunning(id);
  }

  protected get data() {
    return GameData.circleActivityData;
  }
}
