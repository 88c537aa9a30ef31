/*
 * Keeps the floors and wares of the circle's exchange in step with what was spent there. A new run
 * or an answer 46801 writes into the profile's exchange record, then renewFloors and renewWares
 * bring the floor and ware objects up to it, and countTip puts the number of wares that can be had
 * on the tab. An answer that opens a floor leaves the floor list alone and raises newFloorUnlock,
 * and showNewFloors does the rest when a screen is ready.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { CIRCLE_TOKEN } from '@/conf/goods';
import { AwardResultView, type Goods } from '@/core/ui';
import { CircleExchange } from '@/model/meta/circle/CircleExchange';
import { CircleExchangeFloor } from '@/model/meta/circle/CircleExchangeFloor';
import { GameData } from '@/model/meta/GameData';
import { DailyService, REMOTE } from '../DailyService';

const TAB = 3100806;

interface Exchanged {
  circleExchangeUnlock?: number;
  circleExchangeConsume?: number;
  circleExchangeReceiveds?: Record<number, number>;
  awardList?: Goods[];
}

declare module '@/core/mvc' {
  interface Answers {
    46801: Exchanged | null;
  }
}

/** The circle's exchange, whose floors open by what was spent there. */
export class CircleExchangeService extends DailyService {
  private readonly record = GameData.profile.activityData.circleExchanges;

  override onRegister() {
    super.onRegister();
    this.onRpc(46801, this.setCircleExchangeList);
    this.onActivity(ActivityId.CIRCLE_EXCHANGE, { start: this.resetCircleExchangeList });
  }

  override onInitialize() {
    super.onInitialize();
    this.renewFloors();
    this.renewWares();
  }

  exchangeCircle(templateId: number, count: number): void {
    // An unknown ware, a count above what is left, or a missing purchase or payment ends here, and
    // no request goes out.
    const ware = this.record.circleExchangeMap[templateId];
    if (!ware || count > ware.left || !ware.hasBuyCount() || !ware.hasEnoughConsume()) return;
    this.rpcOnce(REMOTE, 'exchangeCircle', [templateId, count]);
  }

  /** Another run begins on the first floor. */
  private resetCircleExchangeList() {
    // With nothing received, renewWares falls back to 0 bought for each ware, so the limits start
    // again with the run.
    this.record.setData({
      circleExchangeUnlock: 1,
      circleExchangeConsume: 0,
      circleExchangeReceiveds: {},
      newFloorUnlock: false,
    });
    this.showNewFloors();
  }

  protected override dependsOn() {
    return [GameData.itemData.getDefaultItem(CIRCLE_TOKEN)];
  }

  /** Brings the floors up to what was spent. A screen that waits for a new one says when. */
  showNewFloors(): void {
    this.record.newFloorUnlock = false;
    this.renewFloors();
    this.renewWares();
    this.checkTip();
  }

  /** Only what has changed comes along. */
  private setCircleExchangeList(exchanged: Exchanged | null) {
    this.answered('exchangeCircle');
    // A null answer still releases the request above, but changes nothing.
    if (!exchanged) return;
    const { awardList, circleExchangeUnlock: unlock } = exchanged;
    // A field that the answer leaves out keeps its old value. `??` lets a sent 0 through, which
    // `||` would drop.
    this.record.circleExchangeConsume = exchanged.circleExchangeConsume ?? this.record.circleExchangeConsume;
    this.record.circleExchangeReceiveds = exchanged.circleExchangeReceiveds ?? this.record.circleExchangeReceiveds;
    // With floor 2 known, an answer of 3 stores 3 and raises the flag without renewing the floors.
    // An answer of 2, or none, renews them at once.
    if (unlock && unlock !== this.record.circleExchangeUnlock) {
      this.record.circleExchangeUnlock = unlock;
      this.record.newFloorUnlock = true;
    } else this.renewFloors();
    if (awardList) AwardResultView.alert({ awardList });
    this.renewWares();
    this.checkTip();
  }

  protected countTip() {
    const group = GameData.circleActivityGroupData.getGroup(ActivityId.CIRCLE_EXCHANGE)?.group;
    if (group === undefined) return;
    for (const floor of this.record.circleExchangeFloorList) floor.checkStatus();
    const due = this.record
      .getCirCleExchangeListByGroup(group)
      .filter((ware) => ware.isUnlock() && ware.hasBuyCount() && ware.hasEnoughConsume());
    GameData.featureData.getFeature(TAB).setTipNum(due.length);
  }

  private renewFloors() {
    // Floors are reused by templateId, so whoever holds one keeps the live object. The new list
    // follows the sheet.
    const known = new Map(this.record.circleExchangeFloorList.map((floor) => [floor.templateId, floor]));
    this.record.circleExchangeFloorList = GameConfig.getSheetList('circleExchangeFloor', 'id').map(({ id }) => {
      const floor = known.get(id) ?? new CircleExchangeFloor(id);
      floor.checkStatus();
      return floor;
    });
  }

  private renewWares() {
    for (const { id } of GameConfig.getSheetList('circleExchange', 'id')) {
      // A ware is created once and kept. Without an entry in circleExchangeReceiveds it counts as
      // not bought.
      const ware = (this.record.circleExchangeMap[id] ??= new CircleExchange(id));
      ware.bought = this.record.circleExchangeReceiveds[id] ?? 0;
      ware.update();
    }
    this.record.update();
  }
}
