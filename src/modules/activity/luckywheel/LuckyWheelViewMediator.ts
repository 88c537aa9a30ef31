import { AwardItem } from '@/conf/item/AwardItem';
import type { Notice } from '@/core/mvc';
import { AwardResultView, CommonRuleView, LuckyWheelFinishAlert, TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/item/Item';
import type { WheelService } from '@/model/service/activity/draw/WheelService';
import { HornService } from '@/model/service/common/social/HornService';
import { ItemPathCmd } from '@/modules/common/commands';
import { SDKManager } from '@/platform/SDKManager';
import { ActivityQuestsCmd, LuckyWheelFinalAwardCmd, LuckyWheelGiftCmd } from '../commands';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import { BURSTS, LIT, type LuckyWheelView } from './LuckyWheelView';
import { MERGE_MS } from './WheelPart';
import { activityOf, serviceOf } from './wheelOf';

/** How a light flies to the final prize. */
const SPARKS = { count: 30, width: 300, height: 60 };
const FIVE = 5;

const listOf = (goods: readonly { id: number; num: number }[]) =>
  goods.map(({ id, num }) => AwardItem.createBy(id, num));

/** Drives a wheel of luck. */
export class LuckyWheelViewMediator extends ActivityScreenMediator<LuckyWheelView> {
  override readonly isFullPopup: boolean = true;
  override hideRes = true;
  private tipFlag = false;

  protected override get activity() {
    return activityOf(this.view.wheel);
  }

  protected get service(): WheelService {
    return serviceOf(this.view.wheel);
  }

  override onRegister(): void {
    if (this.isFullPopup) SDKManager.trackSdkActivity();
    super.onRegister();
    const { view } = this;
    view.skipBox.selected = view.wheelData.skipAni;
    view.btnOnce.on('click', this, this.onTurnOnce);
    view.btnFiveTimes.on('click', this, this.onTurnFiveTimes);
    view.acquireBtn.on('click', this, () => ActivityQuestsCmd.start(view.wheel));
    view.giftBtn.on('click', this, () => LuckyWheelGiftCmd.start(view.wheel));
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(view.wheel.rule));
    view.skipBox.on('change', this, this.onSkipBox);
    view.on('SELECT_FINAL', this, this.onSelect);
    view.on('TURN_FINISH', this, this.onTurnFinish);
    view.on('FINAL_EFFECT_FINISH', this, this.onFinalEffectFinish);
    this.showWheel();
  }

  override preLoadAssets(): void {
    super.preLoadAssets();
    AssetsUtil.preLoadUIBg(LIT, this.view);
    for (const key of Object.values(BURSTS)) AssetsUtil.preLoadEffect(key);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('LUCKY_WHEEL_INFO', ({ data: wheel }) => wheel === this.view.wheel && this.showWheel());
    this.onNotify('LUCKY_WHEEL_TURN', this.onTurn);
    this.onNotify('LUCKY_WHEEL_FINAL_AWARD', this.flyLightToFinalAward);
  }

  /** The wheel has come anew with the player's data, and the service has shown what a turn had brought. */
  override onReconnected(): void {
    const { view } = this;
    view.isTurn = false;
    view.context = null;
    this.showWheel();
  }

  override onRemove(): void {
    this.onHide();
    this.service.leaveDraw();
    super.onRemove();
  }

  /** As it stands now. It may be another round, with all awards and no final prize. */
  private showWheel(): void {
    const { view } = this;
    this.onHide();
    view.setData(view.wheelData);
    this.onShowGuideTip();
  }

  private onTurnOnce(): void {
    if (this.canTurn(1)) this.service.turnLuckyWheelOnce();
  }

  private onTurnFiveTimes(): void {
    if (this.canTurn(FIVE)) this.service.turnLuckyWheelFiveTimes();
  }

  private canTurn(keys: number): boolean {
    const { wheelData, wheel, isTurn } = this.view;
    if (wheelData.selectIndex < 0) TipsView.showAlert('尚未設定大獎');
    else if (!GameData.itemData.checkItemIsEnough(wheel.key, keys)) ItemPathCmd.start(wheel.key);
    else if (isTurn) TipsView.showAlert('輪盤轉動中...');
    else return true;
    return false;
  }

  private onTurn({ data: { wheel, turn } }: Notice<'LUCKY_WHEEL_TURN'>): void {
    const { view } = this;
    if (wheel !== view.wheel) return;
    this.service.takeDraw();
    view.context = turn;
    view.isTurn = true;
    if (view.wheelData.skipAni) this.onTurnFinish();
    else view.turnAni();
  }

  private onTurnFinish(): void {
    const { context, wheelData } = this.view;
    if (!context) return;
    if (wheelData.isFinal(context.endTemplate)) this.view.showFinalAwardEffect();
    else {
      this.service.settleDraw();
      AwardResultView.alert({ awardList: listOf(context.resultAwards) }, () => this.removed || this.mergeAni());
    }
  }

  /** What is used up leaves the wheel, and the other sectors close the gap. */
  private mergeAni(): void {
    const { view } = this;
    view.context = null;
    if (view.wheelData.sortWheelItemList()) {
      view.resetLightArea();
      view.timerOnce(2 * MERGE_MS, this, this.setTurn);
    } else this.setTurn();
    view.wheelData.refreshItems();
  }

  private setTurn(): void {
    this.view.isTurn = false;
  }

  private onFinalEffectFinish(): void {
    const { context, wheel } = this.view;
    if (!context) return;
    const { resultAwards, allAwards = [...resultAwards] } = context;
    const [finalAward] = resultAwards;
    const text = TextUtil.getItemShowText(Item.createBy(finalAward.id, finalAward.num));
    this.getService(HornService).announce(wheel.horn, TextUtil.escape(GameData.profile.name), text);
    this.service.settleDraw();
    LuckyWheelFinishAlert.alert({ finalAward, awardList: allAwards, handler: () => this.onGetAward() });
  }

  /** The next round begins, without a final prize. */
  private onGetAward(): void {
    const { view } = this;
    if (this.removed) return;
    view.context = null;
    this.setTurn();
    this.showWheel();
  }

  private onSelect(): void {
    if (this.view.isTurn) TipsView.showAlert('輪盤轉動中...');
    else LuckyWheelFinalAwardCmd.start(this.view.wheel);
  }

  private onSkipBox(): void {
    this.view.wheelData.skipAni = this.view.skipBox.selected;
  }

  private onShowGuideTip(): void {
    const { view } = this;
    const { finalItem, wheelData } = view;
    if (view.destroyed || wheelData.selectIndex >= 0 || !finalItem) return;
    TipsView.showGuideTip(finalItem.holder, '先設定最終大獎吧');
    this.tipFlag = true;
  }

  private onHide(): void {
    if (this.tipFlag) TipsView.hideGuideTip();
    this.tipFlag = false;
  }

  private flyLightToFinalAward({ data: { wheel, index } }: Notice<'LUCKY_WHEEL_FINAL_AWARD'>): void {
    const { view } = this;
    const { selectIndex } = view.wheelData;
    if (wheel !== view.wheel || view.destroyed || index === selectIndex) return;
    const place = view.getFinalPlace();
    this.onHide();
    if (selectIndex < 0) {
      const landed = () => !view.destroyed && view.refreshFinalAward();
      TipsView.showFlyEffect(null, view.localToGlobal(place), landed, null, SPARKS);
    } else {
      TipsView.showEffect(BURSTS.chosen, view, place.x, place.y);
      view.callLater(view, view.refreshFinalAward);
    }
  }
}
