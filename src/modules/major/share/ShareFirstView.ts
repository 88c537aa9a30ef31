import { AwardStrip, lightButton, lightPoster, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { AbstractPopup } from '@/view';
import type layout from './ShareFirstView.layout';

const GIFT = 301001;

export interface ShareFirstView extends Named<typeof layout> {}

/** Offers a gift for the player's first share. */
export class ShareFirstView extends AbstractPopup {
  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { awardBox } = this;
    const awards = awardBox.addChild(new AwardStrip(104, 'center'));
    awards.width = awardBox.width;
    awards.setAwards(GameConfig.getGiftTemplate(GIFT)?.awardItems ?? []);
    lightPoster(this, 430, 250);
    lightButton(this.buyBtn);
    writeIn(this.textBox, '多次分享還有<#82ff30>海量獎勵<#n>相贈', { on: 'dark', align: 'center', size: 24 });
  }
}
