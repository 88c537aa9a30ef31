import { AwardStrip, dressTitle } from '@/component';
import type { Named } from '@/component/layout';
import type { MakeGift } from '@/model/meta/circle/MakeGift';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './CircleMakeGiftBuyView.layout';

const CELL = 104;
const MARGIN = 16;

export interface CircleMakeGiftBuyView extends Named<typeof layout> {}

/** All that a pack gives, before the player pays for it. */
export class CircleMakeGiftBuyView extends AbstractPopup {
  constructor(readonly makeGift: MakeGift) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { awardBox, makeGift } = this;
    dressTitle(this, makeGift.name);
    const awards = awardBox.addChild(new AwardStrip(CELL, 'center'));
    awards.pos(MARGIN, (awardBox.height - CELL) / 2).width = awardBox.width - 2 * MARGIN;
    awards.setAwards(makeGift.getTotalAwards());
    const money = makeGift.getTemplate()?.getPayItemTemplate()?.money ?? 0;
    this.buyBtn.label = GameResource.fill('{0}NT$購買', money);
  }
}
