import { AwardStrip, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Goods } from '@/core/ui';
import { AbstractPopup } from '@/view';
import type layout from './DrawResultView.layout';

export interface DrawResult {
  /** Tagged texts. */
  text: string;
  note: string;
  awards: readonly Goods[];
}

export interface DrawResultView extends Named<typeof layout> {}

/** What a draw has brought the player. Both ways out of it take the award. */
export class DrawResultView extends AbstractPopup {
  override celebrates = true;

  constructor(private readonly result: DrawResult) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { text, note, awards } = this.result;
    const strip = this.awardBox.addChild(new AwardStrip(104, 'center'));
    strip.width = this.awardBox.width;
    strip.setAwards(AwardItem.generate(awards));
    writeIn(this.textBox, text, { font: 'title', size: 30, align: 'center' });
    writeIn(this.noteBox, note, { size: 24, align: 'center' });
  }
}
