import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { TipsView } from '@/core/ui';
import { GuService } from '@/model/service/common/gu/GuService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import { PLACES } from './fastPick';
import type { GuMergeSelectAllView } from './GuMergeSelectAllView';

export class GuMergeSelectAllViewMediator extends AbstractPopupMediator<GuMergeSelectAllView> {
  /** The result lies over it, and the player may go on. */
  override closeWhenPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.mergeBtn.on('click', this, this.merge);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GU_MERGE_ALL_SUCC', () => this.view.setMerged());
  }

  private merge(): void {
    const cards = this.view.mergeItemList;
    if (!cards.length) {
      TipsView.showAlert('沒有可融煉的蠱');
      return;
    }
    const counts = new Map<number, number>();
    for (const { template } of cards) counts.set(template.color, (counts.get(template.color) ?? 0) + 1);
    const short = [...counts.keys()].find((color) => counts.get(color)! < PLACES);
    if (short === undefined) this.getService(GuService).allMerge(cards.map(({ id }) => id));
    else TipsView.showAlert(GameResource.fill('{0}色品質的靈蠱不足3隻，無法進行融煉', ColorTemplate.getName(short)));
  }
}
