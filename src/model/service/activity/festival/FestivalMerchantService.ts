/*
 * Loads the merchant's floors and gifts, exchanges goods for gifts, and keeps the tip number of
 * the feature. Answers arrive by code in `setMerchantData` and `setMerchantExchangeSucc`, which
 * write into the shared record `GameData.festivalData.merchant`. A load replaces the progress and
 * the lists, while an exchange merges just what its answer carries. When an exchange opens a
 * floor, the floor list waits until `showMerchantFloors` is called.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import type { Answers } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { MerchantFloor, MerchantGift } from '@/model/meta/festival/Merchant';
import { GameData } from '@/model/meta/GameData';
import { refill } from '@/model/meta/refill';
import type { Fields } from '@/model/meta/Updater';
import { CallLater } from '@/utils/CallLater';
import { FestivalEventService, REMOTE } from './FestivalEventService';

const FEATURE = 501816;

interface MerchantTrade {
  merchantConsume?: number;
  merchantReceiveds?: Record<number, number>;
  merchantUnlockFloor?: number;
  awardList?: Goods[];
}

export interface MerchantState {
  merchantConsume?: number;
  merchantReceiveds: Record<number, number> | null;
  merchantUnlockFloor?: number;
  gifts: ({ templateId: number } & Fields<MerchantGift>)[];
  floors: ({ floor: number } & Fields<MerchantFloor>)[];
}

declare module '@/core/mvc' {
  interface Answers {
    65711: MerchantState;
    65712: MerchantTrade | null;
  }
}

/** The travelling merchant and his floors. */
export class FestivalMerchantService extends FestivalEventService {
  override onRegister() {
    super.onRegister();
    this.onRpc(65711, this.setMerchantData);
    this.onRpc(65712, this.setMerchantExchangeSucc);
    this.onActivity(ActivityId.FESTIVAL_MERCHANT, { start: this.getMerchantData });
  }

  private get merchant() {
    return GameData.festivalData.merchant;
  }

  protected renew(): void {
    this.getMerchantData();
  }

  protected override onGoodsChange(): void {
    this.checkMerchantTip();
  }

  getMerchantData(): void {
    this.rpc(REMOTE, 'getMerchantData');
  }

  merchantExchange(templateId: number, count: number): void {
    const gift = this.merchant.merchantMap[templateId];
    // An id that is not in the map, or a count above what is left, ends here without a request or
    // a message.
    if (gift && count <= gift.left && gift.hasBuyCount && gift.hasEnoughConsume) {
      this.rpcOnce(REMOTE, 'exchangeMerchant', [templateId, count]);
    }
  }

  /** Brings the floors up to what was spent. A page that waits for a new one says when. */
  showMerchantFloors(): void {
    const { merchant } = this;
    merchant.newFloorUnlock = false;
    merchant.updateMerchantFloorList();
    merchant.update();
  }

  checkMerchantTip(): void {
    CallLater.add(this, this.doCheckMerchantTip);
  }

  private doCheckMerchantTip() {
    const { activityData, featureData } = GameData;
    if (!featureData.isFeatureOpen(FEATURE) || !activityData.isActivityRunning(ActivityId.FESTIVAL_MERCHANT)) return;
    const { merchantFloorList, merchantList } = this.merchant;
    for (const floor of merchantFloorList) floor.checkStatus(false);
    // Counts gifts, not pieces: one that can still be bought five times adds 1 to the tip.
    const due = merchantList.filter((gift) => gift.isUnlock && gift.hasBuyCount && gift.hasEnoughConsume);
    featureData.getFeature(FEATURE).setTipNum(due.length);
  }

  private setMerchantData({ gifts, floors, ...state }: MerchantState) {
    const { merchant } = this;
    // Keys the floors already held by their number, the form in which `refill` takes them. The
    // gifts have such a map in `merchantMap`.
    const known = Object.fromEntries(merchant.merchantFloorList.map((floor) => [floor.floor, floor]));
    Object.assign(merchant, {
      merchantConsume: state.merchantConsume ?? 0,
      merchantUnlockFloor: state.merchantUnlockFloor ?? 0,
      merchantReceiveds: state.merchantReceiveds ?? {},
      newFloorUnlock: false,
    });
    merchant.merchantFloorList = refill(known, floors, 'floor', () => new MerchantFloor());
    merchant.merchantList = refill(merchant.merchantMap, gifts, 'templateId', () => new MerchantGift());
    // Emptied before the loop fills it, since pushing onto the groups of an earlier load would
    // list gifts twice. Gifts of floors 1, 1 and 2 give two groups, of two and of one.
    merchant.merchantFloorExchangeMap = {};
    for (const gift of merchant.merchantList) (merchant.merchantFloorExchangeMap[gift.floor] ??= []).push(gift);
    merchant.updateMerchantList();
    merchant.updateMerchantFloorList();
    merchant.update();
    this.checkMerchantTip();
  }

  private setMerchantExchangeSucc(trade: Answers[65712]) {
    // Comes before the check for null, so that an empty answer also ends the pending request.
    this.answered('exchangeMerchant');
    if (!trade) return;
    const { merchant } = this;
    const { merchantUnlockFloor: unlock, awardList } = trade;
    // A field left out of the answer keeps its old value, whereas a 0 is taken over.
    merchant.merchantConsume = trade.merchantConsume ?? merchant.merchantConsume;
    merchant.merchantReceiveds = trade.merchantReceiveds ?? merchant.merchantReceiveds;
    // Going from floor 1 to 2 stores the number and raises the flag, but leaves the floor list
    // alone. An absent, zero or unchanged floor refreshes the list at once.
    if (unlock && unlock !== merchant.merchantUnlockFloor) {
      merchant.merchantUnlockFloor = unlock;
      merchant.newFloorUnlock = true;
    } else merchant.updateMerchantFloorList();
    if (awardList) AwardResultView.alert({ awardList });
    merchant.updateMerchantList();
    merchant.update();
    this.checkMerchantTip();
  }
}
