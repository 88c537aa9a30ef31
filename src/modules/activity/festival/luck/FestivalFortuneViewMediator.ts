import { FORTUNE_TICKET } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { AlertContext, CommonRuleView } from '@/core/ui';
import type { FestivalFortuneAward } from '@/model/meta/festival/FestivalFortune';
import { GameData } from '@/model/meta/GameData';
import { FestivalFortuneService } from '@/model/service/activity/festival/FestivalFortuneService';
import { afterBanner } from '@/model/service/common/quests/stage';
import { ItemPathCmd } from '@/modules/common/commands';
import { AbstractPopupMediator, openPopup } from '@/view';
import { FestivalFortuneResultViewMediator } from './DrawResultViewMediator';
import { FestivalFortuneQuestView } from './FestivalFortuneQuestView';
import { FestivalFortuneQuestViewMediator } from './FestivalFortuneQuestViewMediator';
import type { FestivalFortuneView } from './FestivalFortuneView';

const RULE = 6915;

export class FestivalFortuneViewMediator extends AbstractPopupMediator<FestivalFortuneView> {
  private readonly festival = this.getService(FestivalFortuneService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_SELECT', this, this.onSelect);
    view.on('E_GET_LOTTERY', this, this.openResultView);
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.questBtn.on('click', this, () => openPopup(FestivalFortuneQuestViewMediator, FestivalFortuneQuestView));
    this.openResultView();
    if (!GameData.festivalData.fortune.fortuneQuestList.length) this.festival.festivalFortuneGetQuests();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FESTIVAL_FORTUNE_GET_DATA', this.openResultView);
  }

  /** Once for each result. Whoever fights meanwhile sees it afterwards. */
  private openResultView(): void {
    afterBanner('fortuneResult', () => {
      const isShown = this.removed || Facade.hasMediator(FestivalFortuneResultViewMediator);
      if (!isShown && this.festival.hasFortuneResult()) this.festival.festivalFortuneResult();
    });
  }

  private onSelect(pool: FestivalFortuneAward): void {
    const [grand] = GameData.festivalData.fortune.fortuneAwardList;
    const join = () => this.festival.festivalFortuneSelect(pool);
    if (GameData.profile.getCd(CounterId.FORTUNE_DRAWS).getValue() <= 0) ItemPathCmd.start(FORTUNE_TICKET);
    else if (pool === grand || grand.selected) join();
    else {
      const question = '每日僅有2次參與機會，尚未參與抽取至臻大獎，是否確認參與抽取豪華獎勵？';
      this.askHere(new AlertContext(question, join, null, 'center'));
    }
  }
}
