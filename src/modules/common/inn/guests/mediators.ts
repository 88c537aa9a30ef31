import { AbstractFullTabPopupMediator } from '@/component';
import type { GuestTemplate } from '@/conf/inn/GuestTemplate';
import { CommonRuleView } from '@/core/ui';
import { AbstractPopupMediator } from '@/view';
import { InnGuestDetailCmd, type InnRecipeEnterCmd } from '../../commands';
import type { InnInfoGuestDetailView } from './InnInfoGuestDetailView';
import type { InnInfoGuestView } from './InnInfoGuestView';
import type { InnRecipeEnterView } from './InnRecipeEnterView';

/** The same for guests and dishes. */
export const RULE = 1104;

export class InnRecipeEnterViewMediator extends AbstractFullTabPopupMediator<InnRecipeEnterView, InnRecipeEnterCmd> {
  override closeWhenFullPopup = false;
  override closeOtherPopup = false;
}

export class InnInfoGuestViewMediator extends AbstractPopupMediator<InnInfoGuestView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('DETAIL_CLICK', this, (guest: GuestTemplate) => InnGuestDetailCmd.start(guest));
    view.ruleBtn.clickHandler = () => CommonRuleView.alert(RULE);
  }
}

export class InnInfoGuestDetailViewMediator extends AbstractPopupMediator<InnInfoGuestDetailView> {
  override closeOtherPopup = false;
}
