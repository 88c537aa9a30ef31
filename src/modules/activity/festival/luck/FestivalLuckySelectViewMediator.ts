import { ActivityId } from '@/conf/activity/ActivityId';
import { isSettled } from '@/core/mvc';
import { AlertContext, TipsView } from '@/core/ui';
import { FestivalLuckyAward } from '@/model/meta/festival/FestivalLuckyAward';
import { GameData } from '@/model/meta/GameData';
import { FestivalLuckyService } from '@/model/service/activity/festival/FestivalLuckyService';
import { DateUtil } from '@/utils/DateUtil';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { FestivalLuckySelectView } from './FestivalLuckySelectView';

export class FestivalLuckySelectViewMediator extends ActivityScreenMediator<FestivalLuckySelectView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.FESTIVAL_LUCKY;

  override onRegister(): void {
    super.onRegister();
    this.view.confirmBtn.on('click', this, this.onConfirm);
  }

  override listNotify(): void {
    super.listNotify();
    // He may have gone on since.
    this.onNotify('FESTIVAL_LUCKY_SELECT_NUM', () => this.isHeld && this.removeMediator(this));
  }

  override closeHandler(): void {
    if (isSettled(this.isHeld)) {
      super.closeHandler();
      return;
    }
    const leave = () => super.closeHandler();
    this.askHere(new AlertContext('修改號碼後尚未保存，是否確定關閉？', leave, null, 'center'));
  }

  /** The server holds these digits, in this order. */
  private get isHeld(): boolean {
    return this.view.currSelectNum.join() === GameData.festivalData.luckyNumber.luckySelectNums.join();
  }

  private onConfirm(): void {
    const { currSelectNum } = this.view;
    const isOver = DateUtil.getDailyTime(DateUtil.now()) > FestivalLuckyAward.CHOOSE_END_TIME;
    if (currSelectNum.length < 3) TipsView.showAlert('請選擇三個號碼！');
    else if (isSettled(this.isHeld)) TipsView.showAlert('號碼沒有改變！');
    else if (isOver) TipsView.showAlert('輸入數字已截止');
    else this.getService(FestivalLuckyService).festivalLuckySelectNum(currSelectNum);
  }
}
