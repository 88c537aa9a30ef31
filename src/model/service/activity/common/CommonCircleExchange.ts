import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView, type Goods } from '@/core/ui';
import { CircleExchange } from '@/model/meta/circle/CircleExchange';
import { CircleExchangeFloor } from '@/model/meta/circle/CircleExchangeFloor';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/utils/GameUtil';
import { CommonCircleGifts } from './CommonCircleGifts';
import { REMOTE } from './CommonMilestones';

const EXCHANGE = 3034;
const EXCHANGE_TAB = 3100806;

interface Exchanged {
  circleExchangeUnlock?: number;
  circleExchangeConsume?: number;
  circleExchangeReceiveds?: Record<number, number>;
  awardList?: Goods[];
}

declare module '@/core/mvc' {
  interface Answers {
    46801: Exchanged;
  }
}

/** The circle's exchange and its treasure hunt. Its codes begin at 46801. */
export abstract class CommonCircleExchange extends CommonCircleGifts {
  override onRegister() {
    super.onRegister();
    this.onRpc(46801, this.setCircleExchangeList);
  }

  override onInitialize() {
    super.onInitialize();
    this.renewFloors();
    this.renewWares();
  }

  // --- the exchange ---

  exchangeCircle(templateId: number, count: number): void {
    const ware = GameData.profile.activityData.circleExchangeMap[templateId];
    if (!ware || count > ware.left || !ware.hasBuyCount() || !ware.hasEnoughConsum()) return;
    this.rpcOnce(REMOTE, 'exchangeCircle', [templateId, count]);
  }

  checkCircleExchangeTip(): void {
    GameUtil.addCallLater(this, this.doCheckCircleExchangeTip);
  }

  /** Another run begins on the first floor. */
  resetCircleExchangeList(): void {
    Object.assign(GameData.profile.activityData, {
      circleExchangeUnlock: 1,
      circleExchangeConsume: 0,
      circleExchangeReceiveds: {},
      newFloorUnlock: false,
    });
    this.showNewFloors();
  }

  /** The player has more of its currency, or less. */
  refreshCircleExchangeList(): void {
    this.checkCircleExchangeTip();
  }

  /** Brings the floors up to what was spent. A screen that waits for a new one says when. */
  showNewFloors(): void {
    GameData.profile.activityData.newFloorUnlock = false;
    this.renewFloors();
    this.renewWares();
    this.checkCircleExchangeTip();
  }

  private setCircleExchangeList({ awardList, circleExchangeUnlock: unlock, ...record }: Exchanged) {
    const { activityData } = GameData.profile;
    this.answered('exchangeCircle');
    activityData.setData(record);
    if (unlock && unlock !== activityData.circleExchangeUnlock) {
      activityData.circleExchangeUnlock = unlock;
      activityData.newFloorUnlock = true;
    } else this.renewFloors();
    if (awardList) AwardResultView.alert({ awardList });
    this.renewWares();
    this.checkCircleExchangeTip();
  }

  private doCheckCircleExchangeTip() {
    const { activityData } = GameData.profile;
    const group = GameData.circleActivityGroupData.getGroup(EXCHANGE)?.group;
    if (group === undefined) return;
    for (const floor of activityData.circleExchangeFloorList) floor.checkStatus();
    const due = activityData
      .getCirCleExchangeListByGroup(group)
      .filter((ware) => ware.isUnlock() && ware.hasBuyCount() && ware.hasEnoughConsum());
    GameData.featureData.getFeature(EXCHANGE_TAB).setTipNum(due.length);
  }

  private renewFloors() {
    const { activityData } = GameData.profile;
    const known = new Map(activityData.circleExchangeFloorList.map((floor) => [floor.templateId, floor]));
    activityData.circleExchangeFloorList = GameConfig.getSheetList('circleExchangeFloor', 'id').map(({ id }) => {
      const floor = known.get(id) ?? new CircleExchangeFloor(id);
      floor.checkStatus();
      floor.update();
      return floor;
    });
  }

  private renewWares() {
    const { activityData } = GameData.profile;
    for (const { id } of GameConfig.getSheetList('circleExchange', 'id')) {
      const ware = (activityData.circleExchangeMap[id] ??= new CircleExchange(id));
      ware.bought = activityData.circleExchangeReceiveds[id] ?? 0;
      ware.update();
    }
    activityData.update();
  }

  // --- the treasure hunt ---

  checkCircleTreasureTip(): void {}

  pickCircleTreasure(id: number): void {
    this.rpcOnce('commonActivityRO', 'pickCircleTreasure', [id]);
  }

  checkCircleNpcStatus(): void {}

  resetCircleTreasureData(): void {}
}
