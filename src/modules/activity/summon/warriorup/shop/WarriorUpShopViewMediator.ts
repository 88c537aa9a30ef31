import { AssetsUtil } from '@/media/AssetsUtil';
import { WarriorUpTabsMediator } from '../WarriorUpTabsMediator';
import { WarriorUpExchangeView } from './WarriorUpExchangeView';
import { WarriorUpExchangeViewMediator } from './WarriorUpExchangeViewMediator';
import { WarriorUpGiftView } from './WarriorUpGiftView';
import { WarriorUpGiftViewMediator } from './WarriorUpGiftViewMediator';
import { EXCHANGE, type WarriorUpShopView } from './WarriorUpShopView';

export class WarriorUpShopViewMediator extends WarriorUpTabsMediator<WarriorUpShopView> {
  override preLoadAssets(): void {
    super.preLoadAssets();
    AssetsUtil.preLoadUIBg(`warriorup${this.view.upType.templateId}/warrior_up_gift_bg.jpg`, this.view);
  }

  protected createPage(tab: number) {
    const { upType } = this.view;
    return tab === EXCHANGE
      ? new WarriorUpExchangeViewMediator(new WarriorUpExchangeView(upType))
      : new WarriorUpGiftViewMediator(new WarriorUpGiftView(upType));
  }
}
