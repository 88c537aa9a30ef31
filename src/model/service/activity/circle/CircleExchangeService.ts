import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView, type Goods } from '@/core/ui';
import { CircleExchange } from '@/model/meta/circle/CircleExchange';
import { CircleExchangeFloor } from '@/model/meta/circle/CircleExchangeFloor';
import { GameData } from '@/model/meta/GameData';
import { DailyService, REMOTE } from '../DailyService';

const TAB = 3100806;
/** What its wares cost. */
const TOKEN = 34600001;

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
    const ware = GameData.profile.activityData.circleExchangeMap[templateId];
    if (!ware || count > ware.left || !ware.hasBuyCount() || !ware.hasEnoughConsume()) return;
    this.rpcOnce(REMOTE, 'exchangeCircle', [templateId, count]);
  }

  /** Another run begins on the first floor. */
  private resetCircleExchangeList() {
    Object.assign(GameData.profile.activityData, {
      circleExchangeUnlock: 1,
      circleExchangeConsume: 0,
      circleExchangeReceiveds: {},
      newFloorUnlock: false,
    });
    this.showNewFloors();
  }

  protected override dependsOn() {
    return [GameData.itemData.getDefaultItem(TOKEN)];
  }

  /** Brings the floors up to what was spent. A screen that waits for a new one says when. */
  showNewFloors(): void {
    GameData.profile.activityData.newFloorUnlock = false;
    this.renewFloors();
    this.renewWares();
    this.checkTip();
  }

  /** Only what has changed comes along. */
  private setCircleExchangeList(exchanged: Exchanged | null) {
    const { activityData } = GameData.profile;
    this.answered('exchangeCircle');
    if (!exchanged) return;
    const { awardList, circleExchangeUnlock: unlock } = exchanged;
    activityData.circleExchangeConsume = exchanged.circleExchangeConsume ?? activityData.circleExchangeConsume;
    activityData.circleExchangeReceiveds = exchanged.circleExchangeReceiveds ?? activityData.circleExchangeReceiveds;
    if (unlock && unlock !== activityData.circleExchangeUnlock) {
      activityData.circleExchangeUnlock = unlock;
      activityData.newFloorUnlock = true;
    } else this.renewFloors();
    if (awardList) AwardResultView.alert({ awardList });
    this.renewWares();
    this.checkTip();
  }

  protected countTip() {
    const { activityData } = GameData.profile;
    const group = GameData.circleActivityGroupData.getGroup(ActivityId.CIRCLE_EXCHANGE)?.group;
    if (group === undefined) return;
    for (const floor of activityData.circleExchangeFloorList) floor.checkStatus();
    const due = activityData
      .getCirCleExchangeListByGroup(group)
      .filter((ware) => ware.isUnlock() && ware.hasBuyCount() && ware.hasEnoughConsume());
    GameData.featureData.getFeature(TAB).setTipNum(due.length);
  }

  private renewFloors() {
    const { activityData } = GameData.profile;
    const known = new Map(activityData.circleExchangeFloorList.map((floor) => [floor.templateId, floor]));
    activityData.circleExchangeFloorList = GameConfig.getSheetList('circleExchangeFloor', 'id').map(({ id }) => {
      const floor = known.get(id) ?? new CircleExchangeFloor(id);
      floor.checkStatus();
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
}
