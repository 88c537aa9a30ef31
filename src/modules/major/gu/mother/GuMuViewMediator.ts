import type { Mediator, Notice } from '@/core/mvc';
import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GuMotherService } from '@/model/service/common/gu/GuMotherService';
import { afterBanner } from '@/model/service/common/quests/stage';
import { GuMuMoodCmd } from '@/modules/major/commands';
import { AbstractPopupMediator } from '@/view';
import { GuMuBornView } from './breed/GuMuBornView';
import { GuMuBornViewMediator } from './breed/GuMuBornViewMediator';
import { GuMuInfoView } from './GuMuInfoView';
import { GuMuInfoViewMediator } from './GuMuInfoViewMediator';
import type { GuMuView } from './GuMuView';

const RULE = 7801;
const MOOD_SEEN = 'LOCAL_GUMU_MOOD_REFRESH';
/** Whoever has finished neither has just met her. */
const MOOD_GUIDES = [25201, 25301];

export class GuMuViewMediator extends AbstractPopupMediator<GuMuView> {
  private inner: Mediator | null = null;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.addCountBtn.on('click', null, () => this.getService(GuMotherService).openBuyCountView());
    this.showInner();
    this.greet();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GU_MU_BORN_CHANGE', this.showInner);
    this.onNotify('GU_MU_MATCH_SUCC', () => {
      this.view.refreshCdView();
      this.showInner();
    });
    this.onNotify('GU_MU_MOOD_REFRESH', ({ data }: Notice<'GU_MU_MOOD_REFRESH'>) =>
      afterBanner('guMood', () => this.removed || this.showMood(data)),
    );
  }

  override onReconnected(): void {
    this.showInner();
  }

  private closeInner(): void {
    if (this.inner) this.removeMediator(this.inner);
    this.inner = null;
  }

  /** She breeds, or she doesn't. */
  private showInner(): void {
    if (this.removed) return;
    const { infoView, childType } = this.view;
    const { guMu } = GameData.guData;
    this.closeInner();
    this.view.childType = 0;
    this.inner = guMu.hasMatch
      ? new GuMuBornViewMediator(infoView.addChild(new GuMuBornView()))
      : new GuMuInfoViewMediator(infoView.addChild(new GuMuInfoView(childType)));
    this.registerMediator(this.inner);
  }

  private greet(): void {
    const { simpleData } = GameData.profile;
    if (!GameData.checkLocalTipTime(MOOD_SEEN)) return;
    if (MOOD_GUIDES.some((guide) => simpleData.isGuideFinish(guide))) this.showMood(GameData.guData.guMu.mood);
    else GameData.setLocalTipTime(MOOD_SEEN);
  }

  private showMood(mood: number): void {
    GuMuMoodCmd.start(mood);
    GameData.setLocalTipTime(MOOD_SEEN);
  }
}
