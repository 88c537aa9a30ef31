import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { Recommend } from '@/model/meta/shop/Recommend';
import { Updater } from '@/model/meta/Updater';

/** What the game recommends to buy. */
export class RecommendData extends Updater {
  /** Nobody is led to an event that isn't on. */
  getRecommendList(): Recommend[] {
    return GameConfig.getSheetList('recommend', 'order')
      .filter(({ featureId }) => GameData.featureData.isFeatureOpen(featureId))
      .map((template) => new Recommend(template));
  }

  hasRecommend(): boolean {
    return this.getRecommendList().some((recommend) => !recommend.getBought());
  }
}
