import type { Named } from '@/component/layout';
import type { ElementPointData } from '@/model/meta/trial/ElementPointData';
import { AbstractPopup } from '@/view';
import type layout from './ElementAwardPreView.layout';
import { ElementAwardPreViewItem } from './ElementAwardPreViewItem';

export interface ElementAwardPreView extends Named<typeof layout> {}

/** The tiers with a big award, those first that are still to be taken. */
export class ElementAwardPreView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    this.awardList.itemRender = ElementAwardPreViewItem;
  }

  setData(data: ElementPointData): void {
    const tiers = data.getBigAwardList();
    this.nothingView.visible = !tiers.length;
    this.awardList.array = tiers.sort(
      (a, b) => Number(a.receivePass) - Number(b.receivePass) || a.templateId - b.templateId,
    );
  }
}
