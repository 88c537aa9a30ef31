import { ListProxy } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import { AchieveLevelAwardItemView } from './AchieveLevelAwardItemView';
import type layout from './AchieveLevelAwardView.layout';

export interface AchieveLevelAwardView extends Named<typeof layout> {}

/** The awards of the achievement levels; those that were taken come last. */
export class AchieveLevelAwardView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    this.awardList.itemRender = AchieveLevelAwardItemView;
    new ListProxy(this.awardList);
    this.draw();
  }

  draw(): void {
    const awards = [...GameData.achieveData.levelAwardList];
    this.awardList.array = awards.sort((a, b) => +a.received - +b.received || a.level - b.level);
    this.nothingView.visible = !awards.length;
  }
}
