import { ItemViewWithNameV_88_80 } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { AbstractPopup } from '@/view';
import type layout from './GuMuBornAwardPreView.layout';

export interface GuMuBornAwardPreView extends Named<typeof layout> {}

/** What a breeding can bring at a level. */
export class GuMuBornAwardPreView extends AbstractPopup {
  constructor(private readonly level: number) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.awardList.itemRender = ItemViewWithNameV_88_80;
    this.awardList.array = GameConfig.getGuMuLevelTemplate(this.level)?.getAwardListByGroup() ?? [];
  }
}
