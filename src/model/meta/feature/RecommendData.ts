import { GameConfig } from '@/conf/GameConfig';
import { Recommend } from '@/model/meta/shop/Recommend';
import { Updater } from '@/model/meta/Updater';

/** What the game recommends to buy. */
export class RecommendData extends Updater {
  getRecommendList(): Recommend[] {
    return GameConfig.getSheetList('recommend', 'order').map((template) => new Recommend(template));
  }

  hasRecommend(): boolean {
    return this.getRecommendList().some((recommend) => !recommend.getBought());
  }
}
