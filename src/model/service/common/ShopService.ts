import { notBuilt, Service } from '@/core/mvc';

/** The shops for the game's own currencies. */
export class ShopService extends Service {
  buy(_shopItem: any, _num: number): void {
    notBuilt('ShopService.buy');
  }

  getShopInfo(_type: number, _subType?: number): void {
    notBuilt('ShopService.getShopInfo');
  }
}
