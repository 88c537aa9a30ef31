import { Facade } from '@/core/mvc';
import { CommonRuleView, TipsView } from '@/core/ui';
import { FestivalLuckyAward } from '@/model/meta/festival/FestivalLuckyAward';
import { FestivalLuckyService } from '@/model/service/activity/festival/FestivalLuckyService';
import { afterBanner } from '@/model/service/common/quests/stage';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopupMediator, openPopup } from '@/view';
import { FestivalLuckyResultViewMediator } from './DrawResultViewMediator';
import { FestivalLuckySelectView } from './FestivalLuckySelectView';
import { FestivalLuckySelectViewMediator } from './FestivalLuckySelectViewMediator';
import type { FestivalLuckyView } from './FestivalLuckyView';

const RULE = 6913;

export class FestivalLuckyViewMediator extends AbstractPopupMediator<FestivalLuckyView> {
  private readonly festival = this.getService(FestivalLuckyService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_GET_LOTTERY', this, () => this.festival.getFestivalLuckyLotteryNum());
    view.on('E_LOTTERY_END', this, this.openAwardView);
    view.inputBtn.on('click', this, this.openSelectView);
    view.awardBtn.on('click', this, () => this.festival.getFestivalLuckyAwardList());
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    this.openAwardView();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FESTIVAL_LUCKY_SELECT_NUM', () => this.view.drawSelectNum());
    this.onNotify('FESTIVAL_LUCKY_GET_LOTTERY_DATA', () => this.view.lotteryNum());
    this.onNotify('FESTIVAL_LUCKY_GET_DATA', () => {
      this.view.draw();
      this.openAwardView();
    });
    this.onNotify('FESTIVAL_LUCKY_ONDAILY', () => this.view.draw());
  }

  /** Once for each result. Whoever fights meanwhile sees it afterwards. */
  private openAwardView(): void {
    afterBanner('luckyResult', () => {
      const isShown = this.removed || Facade.hasMediator(FestivalLuckyResultViewMediator);
      if (!isShown && this.festival.hasLuckyResult()) this.festival.getFestivalLuckyResult();
    });
  }

  private openSelectView(): void {
    if (DateUtil.getDailyTime(DateUtil.now()) > FestivalLuckyAward.CHOOSE_END_TIME)
      TipsView.showAlert('輸入數字已截止');
    else openPopup(FestivalLuckySelectViewMediator, FestivalLuckySelectView);
  }
}
