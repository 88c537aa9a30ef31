import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GuideView } from '@/core/ui';
import { askUnless, silencedToday } from '@/model/meta/askUnless';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { GuMotherService } from '@/model/service/common/gu/GuMotherService';
import { GuRumorService } from '@/model/service/common/gu/GuRumorService';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { GuMuBornAwardPreCmd } from '@/modules/major/commands';
import { AbstractPopupMediator } from '@/view';
import { FAST_COST, type GuMuBornView } from './GuMuBornView';

const FAST_TIP = 'ALERT_TIP_GUMU_FAST_CD';
const GUIDES = { receive: 25304, fast: 25207 };

export class GuMuBornViewMediator extends AbstractPopupMediator<GuMuBornView> {
  private readonly service = this.getService(GuMotherService);
  private readonly profiles = this.getService(ProfileService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const rumors = this.getService(GuRumorService);
    const { guMu } = GameData.guData;
    view.previewBtn.on('click', null, () => GuMuBornAwardPreCmd.start(guMu.getLevel()));
    view.receiveBtn.on('click', this, this.receive);
    view.fastBtn.on('click', this, this.finish);
    view.rumorBtn.on('click', rumors, rumors.getHideGuRumorLog);
    view.startFrame();
    view.initLightSan();
    view.setGuMu(guMu);
    GuideView.check();
  }

  private receive(): void {
    this.profiles.finishGuide(GUIDES.receive, false);
    this.service.receiveGuMuAward();
  }

  /** The first breeding ends at once for nothing. */
  private finish(): void {
    const { matchCount } = GameData.guData.guMu;
    if (matchCount === 1) {
      this.profiles.finishGuide(GUIDES.fast, false);
      this.service.fastFinish();
    }
    if (matchCount <= 1) return;
    const cost = ConstantTemplate.getConsumeItem(FAST_COST);
    if (!GameUtil.checkItemConsume(cost, true, true)) return;
    const text = `是否要消耗<#g>${cost.num}${cost.getTemplate().name}<#n>快速完成培育？`;
    const finish = { price: () => cost, text, pay: () => this.service.fastFinish() };
    askUnless(silencedToday(FAST_TIP), payQuestion(finish));
  }
}
