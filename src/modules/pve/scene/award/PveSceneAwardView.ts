import { showDue } from '@/component';
import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import type { PveData } from '@/model/meta/pve/PveData';
import { AbstractFullPopup } from '@/view';
import type layout from './PveSceneAwardView.layout';
import { PveSceneAwardViewItem, type RouteStop } from './PveSceneAwardViewItem';

/** Of a card, and of the bars and margins around the list. */
const CARD = 262;
const AROUND = 226;
/** Between two cards, while all of them have room. */
const MOST_GAP = 90;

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
    const spare = ClientConfig.height - AROUND - awards.length * CARD;
    const gap = Math.max(0, Math.min(MOST_GAP, Math.floor(spare / awards.length)));
    this.routeList.spaceY = gap;
    this.routeList.array = awards.map((award, index): RouteStop => ({ award, index, next: awards[index + 1], gap }));
    showDue(
      this.receiveBtn,
      awards.some(({ available }) => available),
    );
  }
}
