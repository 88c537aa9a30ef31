import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { type CircleTreasureFind, CircleTreasureRecord } from '@/model/meta/circle/CircleTreasureData';
import { GameData } from '@/model/meta/GameData';
import { CircleTreasureResultCmd } from '@/modules/activity/commands';
import { DailyService, REMOTE } from '../DailyService';

const ACTIVITY = 3036;
const TAB = 3100807;
/** The digs that are left today. */
const DIGS = 2161;
/** He tells of the treasure hunt. */
const KEEPER = 10619708;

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
    this.onActivity(ACTIVITY, { stop: this.resetCircleTreasureData });
    for (const arrival of ['PVE_SCENE_ENTER_SUCC', 'PVE_SCENE_UPDATE_RECONNECTED'] as const) {
      this.onNotify(arrival, this.checkCircleNpcStatus);
    }
  }

  override onInitialize() {
    super.onInitialize();
    GameData.circleTreasureData.treasureList = GameConfig.getSheetList('circleTreasure', 'id');
    GameData.circleTreasureData.update();
    GameData.featureData.getFeature(TAB).onUpdate(this, this.checkCircleNpcStatus);
  }

  override onUninitialize() {
    GameData.featureData.getFeature(TAB).offUpdate(this, this.checkCircleNpcStatus);
    super.onUninitialize();
  }

  protected override dependsOn() {
    return [GameData.profile.getCd(DIGS)];
  }

  protected countTip() {
    GameData.featureData.getFeature(TAB).setTipNum(+(GameData.profile.getCd(DIGS).getValue() > 0));
  }

  pickCircleTreasure(id: number): void {
    this.rpcOnce(REMOTE, 'pickCircleTreasure', [id]);
  }

  /** Who tells of the treasures stands at the ferry for as long as the hunt is open. */
  private checkCircleNpcStatus() {
    const { pveData, featureData } = GameData;
    const scene = GameConfig.getPvePointTemplate(KEEPER)?.scene;
    if (pveData.currScene?.templateId !== scene) return;
    pveData.currScene?.updateNpcStatus({ [KEEPER]: featureData.isFeatureOpen(TAB) }, false, [KEEPER]);
  }

  private resetCircleTreasureData() {
    const { circleTreasureData: hunt } = GameData;
    TipsView.deleteCircleTreasureUseView();
    hunt.openUseAlert = hunt.showUseView = false;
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
    if (type) CircleTreasureResultCmd.start(type);
  }
}
