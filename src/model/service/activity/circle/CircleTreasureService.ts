/*
 * Sends the player's digs to the server and files each find that comes back in the shared
 * GameData.circleTreasureData, whose update tells of the change; then the result is opened. The
 * sheet's treasures are put into that data at initialization. Beside this, one character is
 * switched on or off in the current scene, which is decided anew on arrival and when the feature
 * changes. The stop of the activity drops the finds and the flags of the use dialog.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { TipsView } from '@/core/ui';
import { type CircleTreasureFind, CircleTreasureRecord } from '@/model/meta/circle/CircleTreasureData';
import { GameData } from '@/model/meta/GameData';
import { afterBanner } from '@/model/service/common/quests/stage';
import { CircleTreasureResultCmd } from '@/modules/activity/commands';
import { DailyService, REMOTE } from '../DailyService';

/** He tells of the treasure hunt. */
export const KEEPER = 10619708;

declare module '@/core/mvc' {
  interface Answers {
    46811: CircleTreasureFind; // a treasure was dug up
  }
}

/** The circle's treasure hunt. */
export class CircleTreasureService extends DailyService {
  override onRegister() {
    super.onRegister();
    this.onRpc(46811, this.setCircleTreasurePick);
    this.onActivity(ActivityId.CIRCLE_TREASURE, { stop: this.resetCircleTreasureData });
    // Either can bring another scene, and the check acts on the current scene alone.
    for (const arrival of ['PVE_SCENE_ENTER_SUCC', 'PVE_SCENE_UPDATE_RECONNECTED'] as const) {
      this.onNotify(arrival, this.checkCircleNpcStatus);
    }
  }

  override onInitialize() {
    super.onInitialize();
    GameData.circleTreasureData.treasureList = GameConfig.getSheetList('circleTreasure', 'id');
    GameData.circleTreasureData.update();
    // The feature can open or close while the player already stands in the scene, when no arrival
    // is told. The direct call below covers the state at the start.
    GameData.featureData.getFeature(FeatureId.TREASURE_HUNT).onUpdate(this, this.checkCircleNpcStatus);
    this.checkCircleNpcStatus();
  }

  protected override dependsOn() {
    return [GameData.profile.getCd(CounterId.TREASURE_DIGS)];
  }

  /**
   * The tip is 1 or 0, not the number of digs: with 3 left, 3 > 0 is true and + makes it 1.
   */
  protected countTip() {
    GameData.featureData
      .getFeature(FeatureId.TREASURE_HUNT)
      .setTipNum(+(GameData.profile.getCd(CounterId.TREASURE_DIGS).getValue() > 0));
  }

  pickCircleTreasure(id: number): void {
    this.rpcOnce(REMOTE, 'pickCircleTreasure', [id]);
  }

  /** Who tells of the treasures stands at the ferry for as long as the hunt is open. */
  private checkCircleNpcStatus() {
    const { pveData, featureData } = GameData;
    const scene = GameConfig.getPvePointTemplate(KEEPER)?.scene;
    // With neither a scene nor a template both sides are undefined and this lets them pass, so the
    // ?. below is still needed.
    if (pveData.currScene?.templateId !== scene) return;
    pveData.currScene?.updateNpcStatus({ [KEEPER]: featureData.isFeatureOpen(FeatureId.TREASURE_HUNT) }, false, [
      KEEPER,
    ]);
  }

  private resetCircleTreasureData() {
    const { circleTreasureData: hunt } = GameData;
    TipsView.deleteCircleTreasureUseView();
    hunt.openUseAlert = hunt.showUseView = false;
    // Without finds no update goes out, but the view and both flags are cleared by now.
    if (!hunt.recordList.length) return;
    hunt.recordList = [];
    hunt.update();
  }

  private setCircleTreasurePick(find: CircleTreasureFind) {
    const { circleTreasureData: hunt } = GameData;
    const record = new CircleTreasureRecord(find.treasureId, find.pickTime);
    this.answered('pickCircleTreasure', find.treasureId);
    // A new array takes the place of the old one, so a list that was read before stays as it was.
    hunt.recordList = [...hunt.recordList, record];
    hunt.update();
    // A find whose treasure or type is missing is still recorded; it just opens no result.
    const type = record.getTreasure()?.type;
    // A fight may have begun before the answer: it ends first.
    if (type) afterBanner(record, () => CircleTreasureResultCmd.start(type));
  }
}
