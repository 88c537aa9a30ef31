import { notBuilt, Service } from '@/core/mvc';

/** The festival's hall and its shop. */
export class FestivalService extends Service {
  getFestivalShopList(): void {
    notBuilt('FestivalService.getFestivalShopList');
  }
}
