/*
 * Runs the exchange, where the circle's currency buys wares that lie on floors, and the treasure
 * hunt beside it. Answers of the server are written into the player's activityData, from which
 * floors and wares are renewed before the tip is counted. An answer that opens a further floor
 * raises newFloorUnlock and leaves the renewal of the floor list to showNewFloors. The hunt shares
 * none of this: its finds are kept in GameData.circleTreasureData.
 */
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView, type Goods, TipsView } from '@/core/ui';
import { CircleExchange } from '@/model/meta/circle/CircleExchange';
import { CircleExchangeFloor } from '@/model/meta/circle/CircleExchangeFloor';
import { type CircleTreasureFind, CircleTreasureRecord } from '@/model/meta/circle/CircleTreasureData';
import { GameData } from '@/model/meta/GameData';
import { CircleTreasureResultCmd } from '@/modules/activity/commands';
import { GameUtil } from '@/utils/GameUtil';
import { CommonCircleGifts } from './CommonCircleGifts';
import { REMOTE } from './CommonMilestones';

const EXCHANGE = 3034;
const EXCHANGE_TAB = 3100806;
const TREASURE_TAB = 3100807;
/** The digs that are left today. */
const DIGS = 2161;
/** He tells of the treasure hunt. */
const KEEPER = 10619708;

interface Exchanged {
  circleExchangeUnlock?: number;
  circleExchangeConsume?: number;
  /**
   * From a ware's id to the number bought. It replaces the whole map when it comes, so earlier
   * purchases have to be in it too.
   */
  circleExchangeReceiveds?: Record<number, number>;
  awardList?: Goods[];
}

declare module '@/core/mvc' {
  interface Answers {
    /**
     * null closes the request and changes nothing else.
     */
    46801: Exchanged | null;
    46811: CircleTreasureFind; // a treasure was dug up
  }
}

/** The circle's exchange and its treasure hunt. Its codes begin at 46801. */
export abstract class CommonCircleExchange extends CommonCircleGifts {
  override onRegister() {
    super.onRegister();
    this.onRpc(46801, this.setCircleExchangeList);
    this.onRpc(46811, this.setCircleTreasurePick);
    for (const arrival of ['PVE_SCENE_ENTER_SUCC', 'PVE_SCENE_UPDATE_RECONNECTED'] as const) {
      this.onNotify(arrival, this.checkCircleNpcStatus);
    }
  }

  override onInitialize() {
    super.onInitialize();
    // The lists are built from the sheets and the record here, so exchangeCircle finds its wares
    // before any answer has come.
    this.renewFloors();
    this.renewWares();
    GameData.circleTreasureData.treasureList = GameConfig.getSheetList('circleTreasure', 'id');
    GameData.circleTreasureData.update();
  }

  exchangeCircle(templateId: number, count: number): void {
    const ware = GameData.profile.activityData.circleExchangeMap[templateId];
    // Checked here before anything is sent. A count equal to what is left passes: with 3 left, 3
    // goes out and 4 does not.
    if (!ware || count > ware.left || !ware.hasBuyCount() || !ware.hasEnoughConsum()) return;
    this.rpcOnce(REMOTE, 'exchangeCircle', [templateId, count]);
  }

  checkCircleExchangeTip(): void {
    // The count is put off, so a caller can't rely on the new tip when this returns.
    GameUtil.addCallLater(this, this.doCheckCircleExchangeTip);
  }

  /** Another run begins on the first floor. */
  resetCircleExchangeList(): void {
    // All four are set before showNewFloors renews from them. With the map empty, each ware's
    // bought falls back to 0.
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

  /** Only what has changed comes along. */
  private setCircleExchangeList(exchanged: Exchanged | null) {
    const { activityData } = GameData.profile;
    this.answered('exchangeCircle');
    if (!exchanged) return;
    const { awardList, circleExchangeUnlock: unlock } = exchanged;
    // Falls back on the known value when the field is missing; a 0 that was sent is taken over.
    activityData.circleExchangeConsume = exchanged.circleExchangeConsume ?? activityData.circleExchangeConsume;
    activityData.circleExchangeReceiveds = exchanged.circleExchangeReceiveds ?? activityData.circleExchangeReceiveds;
    // A missing or unchanged unlock renews the floors at once. From 2 to 3 the number is stored
    // and the flag raised instead, so that a screen can show the opening before it calls
    // showNewFloors.
    if (unlock && unlock !== activityData.circleExchangeUnlock) {
      activityData.circleExchangeUnlock = unlock;
      activityData.newFloorUnlock = true;
    } else this.renewFloors();
    if (awardList) AwardResultView.alert({ awardList });
    // Done in both cases, so that bought and the tip follow the purchase even while a new floor
    // waits.
    this.renewWares();
    this.checkCircleExchangeTip();
  }

  private doCheckCircleExchangeTip() {
    const { activityData } = GameData.profile;
    const group = GameData.circleActivityGroupData.getGroup(EXCHANGE)?.group;
    // Without a group there are no wares to count, and the tip stays as it was.
    if (group === undefined) return;
    // The floors' status is brought up first, before the wares are asked whether they are
    // unlocked.
    for (const floor of activityData.circleExchangeFloorList) floor.checkStatus();
    // Counts wares, not pieces: one that could be bought five times adds 1. It has to be unlocked,
    // within its limit and affordable, all three.
    const due = activityData
      .getCirCleExchangeListByGroup(group)
      .filter((ware) => ware.isUnlock() && ware.hasBuyCount() && ware.hasEnoughConsum());
    GameData.featureData.getFeature(EXCHANGE_TAB).setTipNum(due.length);
  }

  private renewFloors() {
    const { activityData } = GameData.profile;
    // Floors are kept by id and just checked again, so whoever holds one goes on seeing its
    // current status. A new object is made for an id that is not known yet.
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
      // A ware that is not in the map has not been bought: with { 12: 3 }, ware 12 gets 3 and ware
      // 13 gets 0.
      ware.bought = activityData.circleExchangeReceiveds[id] ?? 0;
      ware.update();
    }
    // Told once, after all the wares are set, so a listener doesn't meet a half renewed list.
    activityData.update();
  }

  checkCircleTreasureTip(): void {
    // Lights up as 1 for any number of digs left, and goes out at 0.
    GameData.featureData.getFeature(TREASURE_TAB).setTipNum(+(GameData.profile.getCd(DIGS).getValue() > 0));
  }

  pickCircleTreasure(id: number): void {
    this.rpcOnce(REMOTE, 'pickCircleTreasure', [id]);
  }

  /** Who tells of the treasures stands at the ferry for as long as the hunt is open. */
  checkCircleNpcStatus(): void {
    const { pveData, featureData } = GameData;
    const scene = GameConfig.getPvePointTemplate(KEEPER)?.scene;
    // Another scene is left alone. The check runs again on the next arrival, so nothing has to be
    // remembered.
    if (pveData.currScene?.templateId !== scene) return;
    pveData.currScene?.updateNpcStatus({ [KEEPER]: featureData.isFeatureOpen(TREASURE_TAB) }, false, [KEEPER]);
  }

  resetCircleTreasureData(): void {
    const { circleTreasureData: hunt } = GameData;
    TipsView.deleteCircleTreasureUseView();
    hunt.openUseAlert = hunt.showUseView = false;
    // Nothing was found, so the list needs no update; the dialog and its flags are reset before
    // this.
    if (!hunt.recordList.length) return;
    hunt.recordList = [];
    hunt.update();
  }

  private setCircleTreasurePick(find: CircleTreasureFind) {
    const { circleTreasureData: hunt } = GameData;
    const record = new CircleTreasureRecord(find.treasureId, find.pickTime);
    this.answered('pickCircleTreasure', find.treasureId);
    hunt.recordList = [...hunt.recordList, record];
    hunt.update();
    const type = record.getTreasure()?.type;
    // The result opens at once, after the find is in the list. Without a type it is recorded and
    // nothing opens.
    if (type) CircleTreasureResultCmd.start(type);
  }
}
