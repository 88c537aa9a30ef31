import { ActivityHead, AwardTile, type Tile, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameData } from '@/model/meta/GameData';
import type { GiftData } from '@/model/meta/shop/GiftData';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import type { SupplyGift } from '@/model/meta/shop/SupplyGift';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './SupplyGiftView.layout';

/** A day of the supplies. */
class SupplyTile extends AwardTile<SupplyGift> {
  protected override readonly events = { claim: 'E_RECEIVE_SUPPLY_GIFT' };

  constructor() {
    super({ width: 156 });
  }

  protected describe(gift: SupplyGift): Tile {
    const { day, award } = gift.getTemplate();
    return {
      caption: GameResource.fill('第{0}天', day),
      awards: award ? [award] : [],
      state: gift.received ? 'received' : gift.available ? 'due' : 'waiting',
    };
  }
}

export interface SupplyGiftView extends Named<typeof layout> {}

/** Supplies that are bought once, and come for a week. */
export class SupplyGiftView extends AbstractFullPopup {
  shopItem: ShopItem | null = null;
  private data: GiftData | null = null;

  override createChildren(): void {
    super.createChildren();
    const look = { picture: 'ui/bg/vip/supply.jpg', pictureFoot: 970, title: '七日補給', mark: '補', across: true };
    this.headBox.addChild(new ActivityHead(look));
    writeIn(this.titleBox, '一次購買，七日送達', { font: 'title', size: 28 });
    this.giftList.itemRender = SupplyTile;
  }

  setShopItem(good: ShopItem | null): void {
    this.shopItem = good;
    follow(this, [good, this.data], this.draw);
    this.draw();
  }

  setData(data: GiftData | null): void {
    this.data = data;
    follow(this, [data, this.shopItem], this.draw);
    this.draw();
  }

  private draw(): void {
    const { data, shopItem, buyBtn } = this;
    const gifts = data?.getSupplyGiftList() ?? [];
    const isBought = GameData.profile.simpleData.supplyGiftTime > 0;
    const left = gifts.filter((gift) => !gift.received).length;
    this.giftList.array = gifts;
    buyBtn.visible = !isBought && !!shopItem;
    buyBtn.label = `${shopItem?.getTemplate().getPayItemTemplate()?.money ?? 0}NT$ 購買`;
    const note = left ? GameResource.fill('還有<#c>{0}<#n>份補給在路上', left) : '補給已全部領取，明日可再次購買';
    writeIn(this.noteBox, isBought ? note : '', { size: 26, color: onPaper.soft, align: 'center' });
  }
}
