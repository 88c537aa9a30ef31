import { askForPack } from '@/component';
import { GameData } from '@/model/meta/GameData';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { MonsterService } from '@/model/service/activity/festival/MonsterService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import type { MonsterGiftView } from './MonsterGiftView';
import { MonsterScreenMediator } from './MonsterScreenMediator';

const [SHOP, PACKS] = [1, 161];

export class MonsterGiftViewMediator extends MonsterScreenMediator<MonsterGiftView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('E_BUY', this, this.onBuy);
    view.setData(GameData.shopData.getShop(SHOP));
    this.onStartAgain();
  }

  override onStartAgain(): void {
    this.getService(ShopService).getShopInfo(SHOP, PACKS);
  }

  override onReconnected(): void {
    this.onStartAgain();
  }

  private onBuy(good: ShopItem): void {
    const template = good.getTemplate();
    askForPack(template.getPayItemTemplate() ?? template.consumeItem, {
      pay: () => this.getService(PaymentService).recharge(template),
      buy: () => this.getService(MonsterService).buyMonsterGift(good),
    });
  }
}
