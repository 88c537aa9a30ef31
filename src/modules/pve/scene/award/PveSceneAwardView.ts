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
  private pveData: PveData | null = null;

  override createChildren(): void {
    super.createChildren();
    this.routeList.itemRender = PveSceneAwardViewItem;
  }

  override layout(): void {
    super.layout();
    if (this.pveData && this.gap !== this.routeList.spaceY) this.fill(this.pveData);
  }

  setData(pveData: PveData): void {
    this.pveData = pveData;
    pveData.onUpdate(this, () => this.draw(pveData));
    this.fill(pveData);
  }

  /** From the first award that he hasn't got. */
  private fill(pveData: PveData): void {
    this.draw(pveData);
    this.routeList.scrollTo(Math.max(0, pveData.pveSceneAwardList.findIndex(({ received }) => !received) - 1));
  }

  private draw({ pveSceneAwardList: awards }: PveData): void {
    const { gap } = this;
    this.routeList.spaceY = gap;
    this.routeList.array = awards.map((award, index): RouteStop => ({ award, index, next: awards[index + 1], gap }));
    showDue(
      this.receiveBtn,
      awards.some(({ available }) => available),
    );
  }

  private get gap(): number {
    const { length } = this.pveData!.pveSceneAwardList;
    const spare = ClientConfig.height - AROUND - length * CARD;
    return Math.max(0, Math.min(MOST_GAP, Math.floor(spare / length)));
  }
}
