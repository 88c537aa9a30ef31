import { ActivityId } from '@/conf/activity/ActivityId';
import type { Notice } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, TipsView } from '@/core/ui';
import { AncientCell } from '@/model/meta/circle/AncientData';
import { GameData } from '@/model/meta/GameData';
import { AncientService } from '@/model/service/activity/circle/AncientService';
import { SDKManager } from '@/platform/SDKManager';
import { ActivityQuestsCmd, AncientChooseAwardCmd, AncientFinalAwardCmd, AncientGiftCmd } from '../commands';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { AncientView } from './AncientView';

const QUESTS = { activityId: ActivityId.ANCIENT, questsType: 9, questsUpdate: 'ANCIENT_REFRESH_NUM' } as const;

/** Drives the ancient dig. */
export class AncientViewMediator extends ActivityScreenMediator<AncientView> {
  override readonly isFullPopup: boolean = true;
  override hideRes = true;
  protected override readonly activityId = ActivityId.ANCIENT;
  private readonly service = this.getService(AncientService);

  override onRegister(): void {
    SDKManager.trackSdkActivity();
    super.onRegister();
    const { view } = this;
    view.setData(GameData.ancientData);
    view.selectAwardBtn.on('click', this, this.onSelectAward);
    view.awardBg.on('click', this, this.onSelectAward);
    view.acquireBtn.on('click', this, () => ActivityQuestsCmd.start(QUESTS));
    view.giftBtn.on('click', this, () => AncientGiftCmd.start());
    view.on('LOTTERY', this, this.onLottery);
    view.on('SHOW_FINAL_AWARD', this, this.onShowFinalAward);
    this.checkGuideTip();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ANCIENT_LOTTERY_RESULT', ({ data }) => this.view.showEffect(data));
    this.onNotify('ANCIENT_FINAL_AWARD_REFRESH', this.onRefreshAward);
    this.onNotify('ANCIENT_AWARD_CLOSE', this.checkGuideTip);
    this.onNotify('ANCIENT_ENTER_NEXT', () => {
      this.view.showNextFloor();
      this.checkGuideTip();
    });
  }

  override onReconnected(): void {
    this.view.setData(GameData.ancientData);
  }

  /** What was dug is his, also when he leaves before he has seen it. */
  override onRemove(): void {
    const awardList = this.service.awardsOf(this.view.takeUnshown());
    TipsView.hideGuideTip();
    super.onRemove();
    if (awardList.length && (GameData.inited || GameData.reconnect)) AwardResultView.alert({ awardList });
  }

  protected override setActivityStop(): void {
    if (this.activity?.isRunning()) return;
    const news = new AlertContext(
      '古跡尋寶活動已結束，點擊確認關閉介面',
      () => super.setActivityStop(),
      null,
      'center',
    );
    news.onlyShowYes = true;
    AlertView.alert(news);
  }

  private onLottery(cell: AncientCell): void {
    const { nextPos } = GameData.ancientData;
    if (cell.status === AncientCell.STONE) TipsView.showAlert('這是一個石頭，挖不出東西');
    else if (cell.status === AncientCell.PASSAGE) this.enterNextFloor();
    else if (nextPos) this.askToDigOn(cell);
    else this.service.lottery(cell);
  }

  private enterNextFloor(): void {
    if (GameData.ancientData.getNextFloorTemplate()) this.service.enterNextFloor();
    else TipsView.showAlert('已解鎖全部層數');
  }

  private askToDigOn(cell: AncientCell): void {
    const question = new AlertContext(
      '本層大獎已獲得，是否繼續在本層挖掘？<br><#g>（挖掘需要消耗玄天鎬，建議儘快前往下層噢！）<#n>',
      () => this.service.lottery(cell),
      null,
      'center',
    );
    question.title = '提示';
    question.checkText = '本次登入期間不再提示';
    this.askHere(question);
  }

  private onSelectAward(): void {
    const { nextPos } = GameData.ancientData;
    TipsView.hideGuideTip();
    if (!nextPos) AncientChooseAwardCmd.start();
    else TipsView.showAlert(GameData.ancientData.getNextFloorTemplate() ? '進入下一層可選' : '已獲得終極大獎');
  }

  private onRefreshAward({ data }: Notice<'ANCIENT_FINAL_AWARD_REFRESH'>): void {
    TipsView.hideGuideTip();
    this.view.refreshPrize(data.isFirst);
  }

  private onShowFinalAward(): void {
    const prize = GameData.ancientData.getFinalAwardTemplate();
    if (!prize?.awardItem) return;
    if (prize.isElfAward()) AncientFinalAwardCmd.start(prize.awardItem.id);
    else AwardResultView.alert({ awardList: [prize.awardItem] }, () => this.removed || this.view.showGuideEffect());
  }

  private checkGuideTip(): void {
    const { view } = this;
    const { selectAwardBtn } = view;
    if (this.removed || GameData.ancientData.finalAwardId) return;
    TipsView.showGuideTip(selectAwardBtn, '先設定本層大獎吧');
  }
}
