import { fishPrice } from '@/conf/career/fishPrice';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { FisherService } from '@/model/service/common/career/FisherService';
import type { CareerSale } from '../CareerSellView';
import { CareerSellViewMediator } from '../CareerSellViewMediator';
import { BASKET } from './fisher';

export const FISH_SALE: CareerSale = {
  title: '賣魚',
  picture: 'fish_buyer.png',
  words: '活的死的都收，<br>按斤兩算。',
  pack: BASKET,
  coin: 10100029,
  priceOf: ({ template, instance }) =>
    fishPrice(GameConfig.getFishTemplate(template.target)?.price ?? 0, instance?.weight ?? 0),
  nothing: '沒有可出售的魚類',
  path: { label: '去漁場', feature: FeatureId.FISHING_GROUNDS },
};

export class FishSellViewMediator extends CareerSellViewMediator {
  protected sell(itemIds: number[]): void {
    this.getService(FisherService).sellFish(itemIds);
  }
}
