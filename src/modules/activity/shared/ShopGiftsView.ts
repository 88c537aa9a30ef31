import { GameData } from '@/model/meta/GameData';
import type { Shop } from '@/model/meta/shop/Shop';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { follow } from '@/model/meta/Updater';
import { type GiftShopLook, GiftShopView } from './GiftShopView';

/** Packs that are goods of the shop, in its order. */
export abstract class ShopGiftsView extends GiftShopView {
  private shop: Shop | null = null;

  constructor(
    private readonly activity: number,
    look: GiftShopLook,
  ) {
    super(look);
  }

  setData(shop: Shop | null): void {
    this.shop = shop;
    follow(this, shop, this.draw);
    this.draw();
  }

  protected abstract goodsOf(shop: Shop): readonly ShopItem[];

  private draw(): void {
    this.setActivity(GameData.activityData.getActivity(this.activity));
    this.setGifts(
      this.shop ? this.goodsOf(this.shop) : [],
      (a, b) => a.getTemplate().order - b.getTemplate().order || a.templateId - b.templateId,
    );
  }
}
