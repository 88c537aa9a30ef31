import { ActivityId } from '@/conf/activity/ActivityId';
import type { OpenWeaponDailyLoginTemplate } from '@/conf/activity/activity';
import { OpenWeaponService } from '@/model/service/activity/open/OpenWeaponService';
import { AbstractFullPopupMediator } from '@/view';
import type { OpenWeaponDailyLoginView } from './OpenWeaponDailyLoginView';

/** The service decides which day can be received. */
export class OpenWeaponDailyLoginViewMediator extends AbstractFullPopupMediator<OpenWeaponDailyLoginView> {
  override hideRes = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.ruleBtn.visible = false;
    view.on('E_Daily_LOGIN_AWARD_CLICK', this, ({ id }: OpenWeaponDailyLoginTemplate) =>
      this.getService(OpenWeaponService).receiveOpenWeaponDailyLogin(id),
    );
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACTIVITY_STOP', ({ data: { id } }) => id === ActivityId.OPEN_WEAPON && this.removeMediator(this));
  }
}
