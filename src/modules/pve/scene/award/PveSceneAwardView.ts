import { showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import type { PveData } from '@/model/meta/pve/PveData';
import { AbstractFullPopup } from '@/view';
import type layout from './PveSceneAwardView.layout';
import { PveSceneAwardViewItem, type RouteStop } from './PveSceneAwardViewItem';

export interface PveSceneAwardView extends Named<typeof layout> {}

/** The way through the scenes of the story, with what passing each brings. */
export class PveSceneAwardView extends AbstractFullPopup {
  override createChildren(): void {
    super.createChildren();
    this.routeList.itemRender = PveSceneAwardViewItem;
  }

  setData(pveData: PveData): void {
    pveData.onUpdate(this, () => this.draw(pveData));
    this.draw(pveData);
    this.routeList.scrollTo(Math.max(0, pveData.pveSceneAwardList.findIndex(({ received }) => !received) - 1));
  }

  private draw({ pveSceneAwardList: awards }: PveData): void {
    this.routeList.array = awards.map((award, index): RouteStop => ({ award, index, next: awards[index + 1] }));
    showRedDot(
      this.receiveBtn,
      awards.some(({ available }) => available),
    );
  }
}
