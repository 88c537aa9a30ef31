import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { FarmerService, SEEDS } from '@/model/service/common/career/FarmerService';
import type { CareerSale } from '../CareerSellView';
import { CareerSellViewMediator } from '../CareerSellViewMediator';
import { STORE } from './farmer';

export const FARM_SALE: CareerSale = {
  title: '賣糧',
  picture: 'farm_buyer.png',
  words: '倒進斗裡，<br>我不看你，只看秤。',
  pack: STORE,
  coin: 10100028,
  priceOf: ({ template, num }) => (GameConfig.getPlantTemplate(template.target)?.price ?? 0) * num,
  keeps: ({ template }) => template.category === SEEDS,
  nothing: '沒有可出售的農作物',
  path: { label: '去農田', feature: FeatureId.FARM },
};

export class FarmSellViewMediator extends CareerSellViewMediator {
  protected sell(itemIds: number[]): void {
    this.getService(FarmerService).sellFarm(itemIds);
  }
}
