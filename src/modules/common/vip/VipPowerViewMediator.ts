import type { ButtonTabData } from '@/component';
import { VipService } from '@/model/service/common/shop/VipService';
import { AbstractPopupMediator } from '@/view';
import { VipCmd, VipLevelGiftCmd } from '../commands';
import type { VipPowerView } from './VipPowerView';

export class VipPowerViewMediator extends AbstractPopupMediator<VipPowerView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('TAB_SELECTED', null, ({ data }: ButtonTabData<number>) => view.select(data));
    view.receiveBtn.on('click', null, () => this.getService(VipService).receiveActiveGift(view.selectVip));
    view.levelGiftBtn.on('click', null, () => VipLevelGiftCmd.start());
    view.activeBtn.on('click', null, () => VipCmd.start());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('VIP_RECEIVE_UPDATE', () => this.view.refreshItem());
    this.onNotify('VIP_LEVEL_GIFT_FRESH', () => this.view.drawLevelGiftBtn());
  }
}
