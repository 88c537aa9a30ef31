import type { ButtonTabData } from '@/component';
import type { TodayFirstRecharge } from '@/model/meta/activity/TodayFirstRecharge';
import { GameData } from '@/model/meta/GameData';
import { TodayRechargeService } from '@/model/service/activity/welfare/TodayRechargeService';
import { AbstractPopupMediator } from '@/view';
import { VipCmd } from '../commands';
import type { DailyFirstRechargeView } from './DailyFirstRechargeView';

export class DailyFirstRechargeViewMediator extends AbstractPopupMediator<DailyFirstRechargeView> {
  override closeWhenPopup = false;
  override hideWhenShowVip = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('TAB_SELECTED', null, ({ data }: ButtonTabData<TodayFirstRecharge>) => view.selectTab(data));
    view.on('E_DAILY_FIRST_RECHARGE_RECEIVE', this, (id: number) =>
      this.getService(TodayRechargeService).receiveTodayFirstRechargeAward(id),
    );
    view.rechargeBtn.on('click', null, () => VipCmd.start());
    this.showRecord();
  }

  override listNotify(): void {
    this.onNotify('TODAY_RECHARGE_UPDATE', () => this.view.checkTipNum());
    super.listNotify();
  }

  override onReconnected(): void {
    this.showRecord();
  }

  private showRecord(): void {
    this.view.setData(GameData.profile.activityData);
  }
}
