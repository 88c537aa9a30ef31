import { TipsView } from '@/core/ui';
import { WarriorUpService } from '@/model/service/activity/summon/WarriorUpService';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator, openPopup } from '@/view';
import { WarriorUpPassBuyHighView } from './WarriorUpPassBuyHighView';
import { WarriorUpPassBuyHighViewMediator } from './WarriorUpPassBuyHighViewMediator';
import { WarriorUpPassLevelBuyView } from './WarriorUpPassLevelBuyView';
import { WarriorUpPassLevelBuyViewMediator } from './WarriorUpPassLevelBuyViewMediator';
import type { WarriorUpPassView } from './WarriorUpPassView';

/** Levels can be bought so long before the end. */
const LAST_DAYS = 259_200_000;

export class WarriorUpPassViewMediator extends AbstractPopupMediator<WarriorUpPassView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { upType } = view;
    const event = this.getService(WarriorUpService);
    view.on('E_RECEIVE', this, (level: number) => event.receivePassLevelAward(upType.templateId, level));
    view.levelBuyBtn.on('click', this, this.onBuyLevel);
    view.buyHighBtn.on('click', this, () =>
      openPopup(WarriorUpPassBuyHighViewMediator, WarriorUpPassBuyHighView, upType),
    );
  }

  override listNotify(): void {
    super.listNotify();
    const scroll = () => this.view.refreshAwardListScroll();
    this.onNotify('WARRIOR_UP_PASS_BUY_HIGH', scroll);
    this.onNotify('WARRIOR_UP_PASS_AWARD_UPDATE', scroll);
    this.onNotify('WARRIOR_UP_PASS_LEVEL_BUY_SUCC', scroll);
  }

  private onBuyLevel(): void {
    const { upType } = this.view;
    const wait = (upType.getActivity()?.stopTime ?? 0) - DateUtil.now() - LAST_DAYS;
    if (wait > 0) TipsView.showAlert(GameResource.getRemainTime(wait, '{0}後可購買'));
    else if (upType.passLevel >= upType.maxPassLevel) TipsView.showAlert('通行令已滿級');
    else openPopup(WarriorUpPassLevelBuyViewMediator, WarriorUpPassLevelBuyView, upType);
  }
}
