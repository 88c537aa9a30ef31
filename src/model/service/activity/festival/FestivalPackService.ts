/*
 * Lists and sells four sets of packs with one shared code path. Each `FestivalPacks` brings its
 * own rules, which name its activity and its requests, so `getPacks`, `buyPack`, `setPacks` and
 * `setSold` work for whichever set they are given. Lists and sales arrive under a separate code
 * per set, change the set in `GameData.festivalData`, and then queue a check of the tips.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardResultView } from '@/core/ui';
import type { FestivalGift, GiftSale } from '@/model/meta/festival/FestivalGift';
import type { FestivalPacks } from '@/model/meta/festival/FestivalPacks';
import type { FestivalSpecialGift } from '@/model/meta/festival/FestivalSpecialGift';
import { GameData } from '@/model/meta/GameData';
import type { Fields } from '@/model/meta/Updater';
import { CallLater } from '@/utils/CallLater';
import { FestivalEventService, REMOTE } from './FestivalEventService';

/** The player has looked at the weapon packs today. */
export const SPECIAL_GIFT_SEEN = 'TIPTIME_FESTIVAL_SPECIAL_GIFT';

type GiftRecord = { id: number } & Fields<FestivalGift>;

declare module '@/core/mvc' {
  interface Answers {
    // The packs: of the festival, with weapons, for the golden eggs, for the beast
    65407: GiftRecord[];
    65408: ({ id: number } & Fields<FestivalSpecialGift>)[];
    65409: GiftRecord[];
    65410: GiftRecord[];
    // One that was bought, however it was paid
    65411: GiftSale | null;
    65412: GiftSale | null;
    65413: GiftSale | null;
    65414: GiftSale | null;
  }
  interface Notifications {
    /** They have come. */
    FESTIVAL_PACKS: FestivalPacks;
  }
}

/** The packs that the festival's events sell. Those that cost money go through `PaymentService`. */
export class FestivalPackService extends FestivalEventService {
  override onRegister() {
    // The handlers below hold on to these four objects, so `festivalData` has to go on using the
    // same ones; a set put in their place would get no answers.
    const { gifts, weapons, eggGifts, beastGifts } = GameData.festivalData;
    super.onRegister();
    this.onRpc(65407, (list) => this.setPacks(gifts, list));
    this.onRpc(65408, (list) => this.setPacks(weapons, list));
    this.onRpc(65409, (list) => this.setPacks(eggGifts, list));
    this.onRpc(65410, (list) => this.setPacks(beastGifts, list));
    this.onRpc(65411, (sale) => this.setSold(gifts, sale));
    this.onRpc(65412, (sale) => this.setSold(weapons, sale));
    this.onRpc(65413, (sale) => this.setSold(eggGifts, sale));
    this.onRpc(65414, (sale) => this.setSold(beastGifts, sale));
    for (const packs of [gifts, weapons, eggGifts, beastGifts]) {
      this.onActivity(packs.rules.activityId, { start: () => this.getPacks(packs), stop: this.checkTips });
    }
    // Adds to the stop handler from the loop: the beast packs are also emptied. The other sets
    // keep their lists after the end.
    this.onActivity(beastGifts.rules.activityId, { stop: () => beastGifts.setPacks([]) });
  }

  protected renew(): void {
    const { gifts, weapons, eggGifts, beastGifts } = GameData.festivalData;
    for (const packs of [gifts, weapons, eggGifts, beastGifts]) this.getPacks(packs);
    this.checkTips();
  }

  protected override onDaily(): void {
    // A new day fetches all four lists again, as what was bought or free yesterday may no longer
    // hold.
    this.renew();
  }

  getPacks({ rules }: FestivalPacks): void {
    this.rpc(REMOTE, rules.requests.list);
  }

  buyPack({ rules }: FestivalPacks, { id }: FestivalGift): void {
    this.rpcOnce(REMOTE, rules.requests.buy, [id]);
  }

  /** The dot of the eggs counts theirs, too. */
  checkTips(): void {
    CallLater.add(this, this.doCheckTips);
  }

  private doCheckTips() {
    const { activityData, featureData, festivalData } = GameData;
    const { gifts, weapons, beastGifts } = festivalData;
    const isOn = ({ rules }: FestivalPacks) => activityData.isActivityRunning(rules.activityId);
    // Two conditions: the time stored under the key must be due again, and at least one weapon
    // pack must pass its limit check.
    const isNews = GameData.checkLocalTipTime(SPECIAL_GIFT_SEEN) && weapons.list.some((gift) => gift.checkLimitBuy());
    // The activity is checked as well as the packs, since this set's list outlives its activity.
    // The plus makes 1 or 0 of the result, so the tip never counts the packs.
    featureData.getFeature(FeatureId.FESTIVAL_GIFTS).setTipNum(+(isOn(gifts) && gifts.hasFree));
    featureData.getFeature(FeatureId.FESTIVAL_WEAPON_PACKS).setTipNum(+(isOn(weapons) && isNews));
    featureData.getFeature(FeatureId.BEAST_PACKS).setTipNum(+(isOn(beastGifts) && beastGifts.hasFree));
  }

  private setPacks<G extends FestivalGift>(packs: FestivalPacks<G>, records: ({ id: number } & Fields<G>)[]) {
    packs.setPacks(records);
    // Sent after the set is filled, so listeners find the new packs in it.
    this.notify('FESTIVAL_PACKS', packs);
    this.checkTips();
  }

  private setSold(packs: FestivalPacks, sale: GiftSale | null) {
    // A null sale has no id to hand over, and then nothing but the tip check follows.
    this.answered(packs.rules.requests.buy, sale?.id);
    const gift = sale && packs.map[sale.id];
    if (gift) {
      // The sale is entered before the window opens and the set's listeners are told, so both find
      // the gift up to date.
      gift.setSold(sale);
      AwardResultView.alert({ awardList: gift.awards });
      packs.update();
    }
    this.checkTips();
  }
}
