import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { TipsView } from '@/core/ui';
import { Dispatcher, drawPicture, measureTextWidth, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { DevilMirageItem } from '@/model/meta/devil/DevilMirageItem';

export const CELL = 84;
const FOUND = 58;
const LABEL = 18;

/** A window of the tower. A tap raises "E_EXPLORE" with its cell. */
export class DevilMirageItemView extends View {
  private cell: DevilMirageItem | null = null;

  constructor() {
    super();
    this.size(CELL, CELL);
    this.mouseEnabled = true;
    this.pays = true;
    this.on('click', this, () => this.cell && Dispatcher.dispatch(this, 'E_EXPLORE', this.cell));
  }

  setData(cell: DevilMirageItem): void {
    if (cell !== this.cell) {
      this.cell?.off('E_RESULT', this, this.showResult);
      cell.on('E_RESULT', this, this.showResult);
      this.cell = cell;
    }
    this.draw();
  }

  private showResult(): void {
    this.draw();
    TipsView.showEffect('devil_mirage_explore', this, CELL / 2, CELL / 2);
  }

  private draw(): void {
    const { graphics } = this;
    const { floor, isOpen, stair, templateId } = this.cell!;
    const state = isOpen ? 'open' : floor.currentFloor ? 'lit' : 'shut';
    graphics.clear();
    drawPicture(graphics, `ui/devil/eye_${floor.mirage.type}_${state}.png`, 0, 0, CELL, CELL);
    if (!isOpen) return;
    const at = (CELL - FOUND) / 2;
    if (templateId) drawPicture(graphics, AssetsUtil.getItemUrl(templateId), at, at, FOUND, FOUND);
    const text = stair ? '上樓' : '回到底層';
    const width = measureTextWidth(text, LABEL, 'body', true) + 18;
    const style = { font: 'body', size: LABEL, bold: true, color: stair ? onDark.good : onDark.warn } as const;
    drawPicture(graphics, skinUrl('levelTag'), (CELL - width) / 2, CELL - 20, width, 25, {
      grid: skinGrid('levelTag'),
    });
    graphics.fillText(text, CELL / 2, CELL - 8, { ...style, align: 'center', valign: 'middle' });
  }
}
