import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Notice } from '@/core/mvc';
import { AwardResultView, CommonRuleView, TipsView } from '@/core/ui';
import { GoldenHouseData, type PoolWin } from '@/model/meta/activity/GoldenHouseData';
import type { DrawsAward } from '@/model/meta/festival/GoalAward';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { GoldenHouseService } from '@/model/service/activity/draw/GoldenHouseService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { SDKManager } from '@/platform/SDKManager';
import { GoldenHouseSelectCmd } from '../commands';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { GoldenHouseView } from './GoldenHouseView';

const RULE = 8111;
const TEN = 10;

/** Drives the ring of the golden house. */
export class GoldenHouseViewMediator extends ActivityScreenMediator<GoldenHouseView> {
  override readonly isFullPopup = true;
  override hideRes = true;
  /** What the draw that shows has brought. */
  private resultList: AwardItem[] | null = null;
  /** The player's own wins wait for his awards. */
  private newRecords: PoolWin[] = [];
  private readonly service = this.getService(GoldenHouseService);

  protected override get activity() {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.GOLDEN_HOUSE);
  }

  private get data(): GoldenHouseData {
    return GameData.goldenHouseData;
  }

  override onRegister(): void {
    SDKManager.trackSdkActivity();
    super.onRegister();
    const { view } = this;
    view.oneBtn.on('click', this, () => this.lottery(1));
    view.tenBtn.on('click', this, () => this.lottery(TEN));
    view.skipAni.selected = this.data.skipAni;
    view.skipAni.on('change', this, this.onSkipBox);
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.shopBtn.on('click', this, () => this.getService(FeatureService).openFeature(FeatureId.GOLDEN_HOUSE_SHOP));
    view.on('E_LOTTERY_RESULT_END', this, this.showAward);
    view.on('E_GOLDEN_HOUSE_STAGE_CLICK', this, ({ id }: DrawsAward) => this.service.receiveProgressAward(id));
    view.on('E_GOLDEN_HOUSE_SELECT', this, this.openSelectView);
    view.setFeature(GameData.featureData.getFeature(FeatureId.GOLDEN_HOUSE_SHOP));
    if (this.data.awardList.length) view.setData(this.data);
    else this.service.getGoldenHouseData();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GOLDEN_HOUSE_GET_GIFT_TEMPLATE', this.onHouse);
    this.onNotify('GOLDEN_HOUSE_LOTTERY_SUCC', this.setLotteryResult);
    this.onNotify('GOLDEN_HOUSE_RECORD_UPDATE', this.setRecordAdd);
    this.onNotify('GOLDEN_HOUSE_SELECT_SUCC', () => this.view.refreshBigAwardIcon());
  }

  /** The service has shown what a draw had brought. */
  override onReconnected(): void {
    this.resultList = null;
    this.newRecords = [];
    this.view.setData(this.data);
  }

  /** Who leaves while the light runs sees his awards at once. */
  override onRemove(): void {
    this.service.leaveDraw();
    super.onRemove();
  }

  /** It has come for the first time, or anew. The ring keeps its cells while the light runs over them. */
  private onHouse(): void {
    if (!this.view.move) this.view.setData(this.data);
  }

  private onSkipBox(): void {
    this.data.skipAni = this.view.skipAni.selected;
  }

  private lottery(count: number): void {
    if (this.view.move || this.service.isBusy) return;
    if (!GameUtil.checkItem(GoldenHouseData.TICKET, count, true, true)) return;
    if (this.data.selectBigAwardId > 0) this.service.lottery(count);
    else TipsView.showAlert('請選擇大獎');
  }

  private openSelectView(): void {
    if (!this.view.move) GoldenHouseSelectCmd.start();
  }

  private setLotteryResult({ data: { result, resultAwards } }: Notice<'GOLDEN_HOUSE_LOTTERY_SUCC'>): void {
    this.service.takeDraw();
    this.resultList = AwardItem.generate(resultAwards);
    if (this.data.skipAni) this.showAward();
    else this.view.setLotteryResult(result);
  }

  /** News of the player's own draw may also come when that has been shown. */
  private setRecordAdd({ data: { resList, refresh } }: Notice<'GOLDEN_HOUSE_RECORD_UPDATE'>): void {
    if (refresh || !this.service.isBusy) this.view.addRecords(resList);
    else this.newRecords.push(...resList);
  }

  private showAward(): void {
    const { view, resultList, newRecords } = this;
    if (!resultList) return;
    this.resultList = null;
    this.newRecords = [];
    AwardResultView.alert({ awardList: resultList });
    this.service.settleDraw();
    view.refreshBoxNum();
    view.addRecords(newRecords);
  }
}
