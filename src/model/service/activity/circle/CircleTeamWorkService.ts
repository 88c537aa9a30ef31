/*
 * Keeps the awards that all players buy together and the packs sold beside them. Whole tables
 * arrive as 5503 or 5504 and share one setter, while 5501, 5502 and 5505 change single entries.
 * Those are looked up by id, so an entry that no table has brought is passed over. The activity
 * belongs to an area, so areaActivityData tells whether it runs.
 */
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { AwardResultView } from '@/core/ui';
import { CircleTeamWorkAward } from '@/model/meta/circle/CircleTeamWorkAward';
import { CircleTeamWorkGift } from '@/model/meta/circle/CircleTeamWorkGift';
import type { GiftSale } from '@/model/meta/festival/FestivalGift';
import { GameData } from '@/model/meta/GameData';
import type { Fields } from '@/model/meta/Updater';
import { DailyService } from '../DailyService';

const REMOTE = 'circleTeamWorkRO';
const TAB = 3100813;

interface TeamWork {
  awards: Fields<CircleTeamWorkAward>[];
  gifts: Fields<CircleTeamWorkGift>[];
}

declare module '@/core/mvc' {
  interface Answers {
    5501: GiftSale; // a pack was bought
    5502: { templateId: number; boughtCount: number; saleCount: number };
    5503: TeamWork; // the purchases of another day or run
    5504: TeamWork;
    5505: { id: number; saleCount: number }[];
  }
}

/** What all players buy together, and the packs beside it. */
export class CircleTeamWorkService extends DailyService {
  override onRegister() {
    super.onRegister();
    this.onRpc(5501, this.setCircleTeamWorkGiftSucc);
    this.onRpc(5502, this.setBuyTeamWorkAwardSucc);
    this.onRpc(5503, this.setCircleTeamWorkData);
    this.onRpc(5504, this.setCircleTeamWorkData);
    this.onRpc(5505, this.setCircleTeamWorkAwardList);
    // Empty tables clear the awards and the pack list through the same setter that an answer uses.
    const stop = () => this.setCircleTeamWorkData({ awards: [], gifts: [] });
    // The prefix goes with AreaActivityId: this run is followed among the area activities, as the
    // check in onInitialize does too.
    this.onActivity(AreaActivityId.CIRCLE_TEAM_WORK, { start: this.getCircleTeamWorkData, stop }, 'AREA_');
  }

  override onInitialize() {
    super.onInitialize();
    if (GameData.areaActivityData.isActivityRunning(AreaActivityId.CIRCLE_TEAM_WORK)) this.getCircleTeamWorkData();
  }

  getCircleTeamWorkData(): void {
    this.rpc(REMOTE, 'getCircleTeamWorkData');
  }

  buyTeamWorkAward(id: number, count: number): void {
    this.rpcOnce(REMOTE, 'buyTeamWorkAward', [id, count]);
  }

  /** A pack that is free or costs goods. */
  buyTeamWorkGift(id: number): void {
    this.rpcOnce(REMOTE, 'buyGift', [id]);
  }

  protected countTip() {
    GameData.featureData.getFeature(TAB).setTipNum(+this.data.isTeamWorkGiftDue);
    // Updating the data along with the tip lets setCircleTeamWorkData end in checkTip without an
    // update of its own.
    this.data.update();
  }

  private setCircleTeamWorkGiftSucc(sale: GiftSale) {
    const gift = this.data.circleTeamWorkGiftMap[sale.id];
    // Released before the pack is checked, so an unknown pack does not leave the request open.
    this.answered('buyGift', sale.id);
    if (gift) {
      gift.setSold(sale);
      AwardResultView.alert({ awardList: gift.award });
      this.data.update();
    }
    this.checkTip();
  }

  private setBuyTeamWorkAwardSucc({
    templateId,
    ...counts
  }: {
    templateId: number;
    boughtCount: number;
    saleCount: number;
  }) {
    const award = this.data.circleTeamWorkAwardMap[templateId];
    this.answered('buyTeamWorkAward', templateId);
    if (!award) return;
    // The answer holds the total bought so far, so the units of this purchase are the difference.
    // With 3 known and 5 sent, 2 units were bought, and an award of 10 is shown as 20. This must
    // come before the new counts are assigned, or the difference would be 0.
    const units = counts.boughtCount - award.boughtCount;
    AwardResultView.alert({ awardList: award.awardList.map(({ id, num }) => ({ id, num: num * units })) });
    Object.assign(award, counts);
    award.update();
  }

  private setCircleTeamWorkData({ awards = [], gifts = [] }: TeamWork) {
    const { data } = this;
    // The old map is set aside so that known awards keep their objects, while those missing from
    // the answer drop out of the new map.
    const known = data.circleTeamWorkAwardMap;
    data.circleTeamWorkAwardMap = {};
    for (const record of awards) {
      const award = known[record.id!] ?? new CircleTeamWorkAward();
      award.change(record);
      data.circleTeamWorkAwardMap[award.id] = award;
    }
    data.circleTeamWorkGiftList = gifts.map((record) => {
      // Unlike the awards, packs stay in their map when an answer leaves them out; only the list
      // is built anew.
      const gift = (data.circleTeamWorkGiftMap[record.id!] ??= new CircleTeamWorkGift());
      gift.change(record);
      return gift;
    });
    this.checkTip();
  }

  private setCircleTeamWorkAwardList(sales: { id: number; saleCount: number }[] = []) {
    for (const { id, saleCount } of sales) {
      const award = this.data.circleTeamWorkAwardMap[id];
      if (!award) continue;
      // Only the sales of all players change here. boughtCount stays, as setBuyTeamWorkAwardSucc
      // needs the player's last known total to work out the units.
      award.saleCount = saleCount;
      award.update();
    }
  }

  private get data() {
    return GameData.circleActivityData;
  }
}
