import { Updater } from './Updater';

/** The shops and what is on their shelves. */
export class ShopData extends Updater {
  shopGroupMap: Record<number, any> = {};
  shopMap: Record<number, any> = {};
  loginShopAlert = false;

  getShop(id: number): any {
    return this.shopMap[id] ?? null;
  }
}
