/*
 * Holds the packs that a player puts together and the options for their slots. Both tables are
 * asked for together, and the answers 5401 and 5404 each raise CIRCLE_MAKE_GIFT_GET_DATA, so a
 * listener may hear it while one table is still to come. A choice comes back as 5402 and a
 * purchase as 5403; both look up the pack in makeGiftMap and change it there, which works only
 * once 5401 has brought it.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { AwardItem } from '@/conf/item/AwardItem';
import { AwardResultView, type Goods } from '@/core/ui';
import { MakeGift, type MakeGiftRecord } from '@/model/meta/circle/MakeGift';
import type { GiftSale } from '@/model/meta/festival/FestivalGift';
import { GameData } from '@/model/meta/GameData';
import { DailyService } from '../DailyService';

const REMOTE = 'circleMakeGiftRO';
const TAB = 3100812;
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

/** Packs that the player puts together. */
export class CircleMakeGiftService extends DailyService {
  override onRegister() {
    super.onRegister();
    this.onRpc(5401, this.setMakeGiftTemplate);
    this.onRpc(5402, this.setMakeGift);
    this.onRpc(5403, this.setBuyGiftSucc);
    this.onRpc(5404, this.setOtherAwardTemplate);
    this.onActivity(ActivityId.CIRCLE_MAKE_GIFT, {
      start: this.getMakeGiftTemplate,
      // The end of a run takes the same way as an answer without packs: the list is emptied,
      // listeners are told and the tip is counted again.
      stop: () => this.setMakeGiftTemplate([]),
    });
  }

  override onInitialize() {
    super.onInitialize();
    if (this.isOn) this.getMakeGiftTemplate();
  }

  /** The packs, and what may be chosen for them: each run has its own. */
  getMakeGiftTemplate(): void {
    this.rpc(REMOTE, 'getMakeGiftTemplate');
    this.rpc(REMOTE, 'getOtherAwardTemplate');
  }

  /** Chooses an option for the slot of its group. */
  makeGift(id: number, giftGroup: number, otherAwardId: number): void {
    this.rpcLast(REMOTE, 'makeGift', [id, giftGroup, otherAwardId]);
  }

  protected countTip() {
    const isWaiting = this.data.makeGiftList.some((gift) => gift.checkLimitBuy());
    // checkLocalTipTime comes last, so it is asked only while the run is on and some pack can
    // still be bought.
    const isDue = this.isOn && isWaiting && GameData.checkLocalTipTime(SEEN);
    GameData.featureData.getFeature(TAB).setTipNum(+isDue);
  }

  private setMakeGiftTemplate(records: MakeGiftRecord[] = []) {
    const { data } = this;
    data.makeGiftList = records.map((record) => {
      // A known pack is refilled, not replaced, so references to it stay valid. Packs absent from
      // the answer leave the list but stay in the map.
      const gift = (data.makeGiftMap[record.id] ??= new MakeGift());
      gift.setData(record);
      return gift;
    });
    this.notify('CIRCLE_MAKE_GIFT_GET_DATA');
    this.checkTip();
  }

  private setOtherAwardTemplate(records: { id: number; giftGroup: number; award: Goods }[] = []) {
    const { data } = this;
    data.makeGiftOtherAwardList = records.map((record) => ({ ...record, award: AwardItem.create(record.award) }));
    data.makeGiftOtherAwardMap = Object.fromEntries(data.makeGiftOtherAwardList.map((option) => [option.id, option]));
    this.notify('CIRCLE_MAKE_GIFT_GET_DATA');
  }

  private setMakeGift({ id, otherAwardMap }: Pick<MakeGiftRecord, 'id' | 'otherAwardMap'>) {
    // A wish is the argument list of makeGift. The wish [3, 2, 15] is met by an answer for pack 3
    // whose map holds 15 under group 2; if it holds 14 there, the choice of 15 is still open.
    this.answeredWish('makeGift', ([of, group, wish]) => of === id && otherAwardMap?.[group as number] === wish, id);
    this.data.makeGiftMap[id]?.setOtherAwards(otherAwardMap);
    this.notify('CIRCLE_MAKE_GIFT_CHANGE');
  }

  private setBuyGiftSucc(sale: GiftSale | null) {
    // A null sale or an unknown pack shows no awards, but the tip is counted in either case.
    const gift = sale && this.data.makeGiftMap[sale.id];
    if (gift) {
      gift.setSold(sale);
      AwardResultView.alert({ awardList: gift.getTotalAwards() });
      this.data.update();
    }
    this.checkTip();
  }

  private get isOn(): boolean {
    return GameData.activityData.isActivityRunning(ActivityId.CIRCLE_MAKE_GIFT);
  }

  private get data() {
    return GameData.circleActivityData;
  }
}
