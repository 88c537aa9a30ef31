import { ListEntrance, lightPoster } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type layout from './RecommendView.layout';
import { RecommendViewItem } from './RecommendViewItem';

export interface RecommendView extends Named<typeof layout> {}

/** Offers for whoever wants to recharge; those that he has bought come last. */
export class RecommendView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    lightPoster(this, 500, 130);
    this.recommendList.itemRender = RecommendViewItem;
    new ListEntrance(this.recommendList, 'rise');
    this.recommendList.array = GameData.recommendData
      .getRecommendList()
      .sort((a, b) => Number(a.getBought()) - Number(b.getBought()));
  }
}
