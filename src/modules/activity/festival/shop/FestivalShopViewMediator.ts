import { onPaper } from '@/component/layout/tokens';
import { AlertContext, AlertView } from '@/core/ui';
import type { FestivalShopItem } from '@/model/meta/festival/FestivalShopItem';
import { GameData } from '@/model/meta/GameData';
import { FestivalService } from '@/model/service/activity/FestivalService';
import { GameResource } from '@/utils/GameResource';
import { TextUtil } from '@/utils/TextUtil';
import { ActivityScreenMediator } from '../../ActivityScreenMediator';
import { FestivalShopItemBuyCmd } from '../../commands';
import type { FestivalShopView } from './FestivalShopView';

export class FestivalShopViewMediator extends ActivityScreenMediator<FestivalShopView> {
  override hideInn = true;
  override hideWhenShowFight = true;
  protected override readonly activityId = 6003;

  override onRegister(): void {
    const { view } = this;
    this.getService(FestivalService).getFestivalShopList();
    view.setData(GameData.festivalShopData);
    view.on('E_BUY', this, this.onBuy);
    super.onRegister();
  }

  override onReconnected(): void {
    this.getService(FestivalService).getFestivalShopList();
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }

  /** Of a single piece no count is asked for. */
  private onBuy(shopItem: FestivalShopItem): void {
    const { limitBuy, consumeItem } = shopItem;
    if (limitBuy !== 1) {
      FestivalShopItemBuyCmd.start({ shopItem, buyNum: 1 });
      return;
    }
    const price = TextUtil.getSmallPriceText(consumeItem.num, consumeItem.id, onPaper.good, true);
    const question = new AlertContext(
      GameResource.getResource('是否花費{0}購買該商品', price),
      () => this.getService(FestivalService).festivalShopBuy(shopItem, 1),
      null,
      'center',
    );
    AlertView.confirm(Object.assign(question, { title: '購買', singleton: true }));
  }
}
