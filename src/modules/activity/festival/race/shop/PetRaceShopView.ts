import { ShelfShopView } from '@/component';
import type { PetRaceData } from '@/model/meta/festival/race/PetRaceData';
import { follow } from '@/model/meta/Updater';
import { FestivalGoodsCard } from '../../FestivalGoodsCard';

/** What the winnings of the bets buy. */
export class PetRaceShopView extends ShelfShopView {
  private data: PetRaceData | null = null;

  constructor() {
    super({ title: '賽跑商店', card: FestivalGoodsCard, hangings: 'lanterns' });
  }

  setData(data: PetRaceData | null): void {
    this.data = data;
    follow(this, data, this.draw);
    this.draw();
  }

  private draw(): void {
    const goods = this.data?.shopTemplateList ?? [];
    this.setCurrency(goods[0]?.consumeItem.id ?? 0);
    this.setGoods(goods);
  }
}
