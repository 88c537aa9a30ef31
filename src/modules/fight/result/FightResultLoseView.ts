import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import type layout from './FightResultLoseView.layout';
import { FightResultView } from './FightResultView';
import { FightResultViewStrongerItem } from './FightResultViewStrongerItem';
import { waysToGrow } from './waysToGrow';

export interface FightResultLoseView extends Named<typeof layout> {}

/** A defeat, and what the player can do against the next one. */
export class FightResultLoseView extends FightResultView {
  protected override init(): void {
    this.strongerList.itemRender = FightResultViewStrongerItem;
    this.confirmBtn.on('click', this, this.confirm);
    this.replayBtn.on('click', this, this.replay);
  }

  protected override draw(): void {
    this.confirmBtn.visible = this.replayBtn.visible = !ClientConfig.recordData;
    const ways = waysToGrow();
    this.strongerImg.visible = ways.length > 0;
    this.strongerList.array = ways;
  }

  override refreshCountDown(): void {
    const { mainView } = this;
    this.drawCountDown(this.countDownView.graphics, mainView.width / 2, mainView.height + 10);
  }
}
