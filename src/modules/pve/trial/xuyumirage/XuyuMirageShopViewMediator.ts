import type { XuyuMirageEventShopItemTemplate } from '@/conf/trial/trial';
import { GameUtil } from '@/model/meta/GameUtil';
import { XuyuMirageService } from '@/model/service/pve/trial/XuyuMirageService';
import { AbstractPopupMediator } from '@/view';
import type { XuyuMirageShopView } from './XuyuMirageShopView';

export class XuyuMirageShopViewMediator extends AbstractPopupMediator<XuyuMirageShopView> {
  override closeWhenPopup = false;

  override onRegister(): void {
    const { view } = this;
    view.on('E_BUY', this, this.buy);
    view.on('E_ABANDON', this, () => this.getService(XuyuMirageService).finishForceEvent(0));
    super.onRegister();
  }

  private buy({ id, consume }: XuyuMirageEventShopItemTemplate): void {
    if (consume && !GameUtil.checkItemConsume(consume, true, true)) return;
    this.getService(XuyuMirageService).finishForceEvent(id);
    this.view.leave();
  }
}
