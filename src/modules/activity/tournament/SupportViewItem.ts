import { AwardStrip, ListCell } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper, seal } from '@/component/layout/tokens';
import type { Option } from './SupportView';
import type layout from './SupportViewItem.layout';

const FREE = 1;
const CELL = 88;

export interface SupportViewItem extends Named<typeof layout> {}

/** What one way of backing a finalist brings, if he wins and if he doesn't. */
export class SupportViewItem extends ListCell<Option> {
  readonly winList = new AwardStrip(CELL, 'center');
  readonly loseList = new AwardStrip(CELL, 'center');

  constructor() {
    super();
    this.createView('SupportViewItem');
    this.winList.width = this.winBox.width;
    this.loseList.width = this.loseBox.width;
    this.winBox.addChild(this.winList);
    this.loseBox.addChild(this.loseList);
  }

  protected draw({ id, winAward, loseAward }: Option): void {
    this.titleLabel.text = id === FREE ? '免費支持獎勵' : '靈玉支持獎勵';
    this.titleLabel.color = id === FREE ? onPaper.warn : seal[500];
    this.winList.setAwards(winAward);
    this.loseList.setAwards(loseAward);
  }
}
