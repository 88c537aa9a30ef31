import type { ButtonTabData } from '@/component';
import { CounterId } from '@/conf/profile/CounterId';
import { TipsView } from '@/core/ui';
import type { FarmOtherLand } from '@/model/meta/career/FarmOtherLand';
import { GameData } from '@/model/meta/GameData';
import { FarmerService } from '@/model/service/common/career/FarmerService';
import { AbstractPopupMediator } from '@/view';
import type { FarmOtherListView } from './FarmOtherListView';

declare module '@/core/mvc' {
  interface Notifications {
    FARM_BACK_SELF_FARM: undefined;
    FARM_OPEN_OTHER_FARM: FarmOtherLand;
  }
}

/** Stays while the player goes from one farm to the next, and leaves when he is home again. */
export class FarmOtherListViewMediator extends AbstractPopupMediator<FarmOtherListView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('TAB_SELECTED', this, ({ data }: ButtonTabData) => view.onSelectGroup(data as never));
    view.on('E_CLOCK', this, (farm: FarmOtherLand) => this.notify('FARM_OPEN_OTHER_FARM', farm));
    view.refreshBtn.clickHandler = () => this.refresh();
    view.backBtn.clickHandler = () => this.goHome();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FARM_OPEN_OTHER_LIST', () => this.view.updateList());
  }

  override onReconnected(): void {
    this.getService(FarmerService).getFarmList();
  }

  private refresh(): void {
    if (GameData.profile.getCd(CounterId.FARM_REFRESHES).getValue() <= 0) TipsView.showAlert('刷新次數不足');
    else this.getService(FarmerService).refreshOtherLand();
  }

  private goHome(): void {
    this.closeHandler();
    this.notify('FARM_BACK_SELF_FARM');
  }
}
