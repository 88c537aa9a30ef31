/*
 * Lists the results held by a thousand box, one row for each place, either to save or to choose
 * according to `type`. `createChildren` builds the rows once and sizes the popup to them; each
 * update of the box then refills them through `draw`. The rows raise the events, and the mediator
 * answers them.
 */
import { dressTitle } from '@/component';
import type { Named } from '@/component/layout';
import { TipsView } from '@/core/ui';
import { LATEST, ThousandLottery } from '@/model/meta/summon/ThousandLottery';
import { AbstractPopup } from '@/view';
import type { WarriorThousandSelectContext } from '../../commands';
import type layout from './WarriorThousandSelectView.layout';
import { WarriorThousandSelectViewItem } from './WarriorThousandSelectViewItem';

const PLANS = [1, 2];
const GAP = 10;
const FOOT = 22;

export interface WarriorThousandSelectView extends Named<typeof layout> {}

/** The results that a thousand box holds: to save the latest as a plan, or to choose one. */
export class WarriorThousandSelectView extends AbstractPopup {
  private rows: WarriorThousandSelectViewItem[] = [];

  constructor(readonly context: WarriorThousandSelectContext) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { item, type, showCurr } = this.context;
    dressTitle(this, type === 'save' ? '保存結果' : '選擇結果');
    this.rows = (showCurr ? [LATEST, ...PLANS] : PLANS).map((place) => new WarriorThousandSelectViewItem(place, type));
    const pitch = this.rows[0].height + GAP;
    for (const [i, row] of this.rows.entries()) this.rowBox.addChild(row).y = i * pitch;
    // Two rows of 254 with a gap of 10 give 98 + 2 * 264 + 22 = 648, three rows 912.
    this.height = this.rowBox.y + this.rows.length * pitch + FOOT;
    item.onUpdate(this, this.onBoxUpdate);
    this.draw();
  }

  /** A finger points at the first plan that is free. */
  override showHandler(): void {
    super.showHandler();
    const draws = ThousandLottery.of(this.context.item);
    // Looks for a visible save button on a place without awards. If both plans are taken, no
    // finger appears.
    const free = this.rows.find(
      ({ place, replaceBtn }) => replaceBtn.visible && !draws.getAwards(place).length,
    )?.replaceBtn;
    if (free) TipsView.showGuideTip(free);
  }

  private onBoxUpdate(): void {
    // The plan it points at may just have been filled.
    TipsView.hideGuideTip();
    this.draw();
  }

  private draw(): void {
    const draws = ThousandLottery.of(this.context.item);
    for (const row of this.rows) row.setAwards(draws.getAwards(row.place));
  }
}
