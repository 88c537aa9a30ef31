import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { Button } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './ElfChangePositionView.layout';
import { ElfChangePositionViewItem } from './ElfChangePositionViewItem';

const STEP = 122;

export interface ElfChangePositionView extends Named<typeof layout> {}

/** The order in which the spirits act, a row for each round. */
export class ElfChangePositionView extends AbstractPopup {
  private readonly rows = GameData.elfData.positionList.map((position) => new ElfChangePositionViewItem(position));

  /** Those of the second row to the last. */
  get upButtons(): Button[] {
    return [this.oneBtn, this.twoBtn, this.threeBtn, this.fourBtn];
  }

  override createChildren(): void {
    super.createChildren();
    const { elfData } = GameData;
    for (const [i, row] of this.rows.entries()) this.rowBox.addChild(row).y = i * STEP;
    this.readBtn.visible = elfData.formationOpen;
    if (!elfData.formationOpen) this.yesBtn.centerX = 0;
    this.yesBtn.on('click', this, this.onClose);
    elfData.onUpdate(this, this.draw);
    this.draw();
  }

  /** The row at this index and the one above it trade places. */
  swap(index: number): void {
    const { rows } = this;
    [rows[index - 1], rows[index]] = [rows[index], rows[index - 1]];
    for (const i of [index - 1, index]) {
      rows[i].setPosition(GameData.elfData.positionList[i]);
      rows[i].updateY(i * STEP);
    }
  }

  private draw(): void {
    const { elfData } = GameData;
    const total = GameResource.getLongNumber(elfData.getElfPosSumFc());
    writeIn(this.totalBox, GameResource.fill('上陣禦靈總戰力<#o>{0}<#n>', total), { size: 24, align: 'center' });
    for (const [i, button] of this.upButtons.entries()) button.disabled = !elfData.positionList[i + 1].activate;
  }
}
