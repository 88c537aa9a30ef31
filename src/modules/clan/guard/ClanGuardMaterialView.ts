import { CLAIM_TOOLTIP_DELAY } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import type { ClanGuardTemplate } from '@/conf/clan/clan';
import { drawPicture, Sprite } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { ClanGuardPathCmd } from '../commands';
import { GuardView } from '../GuardView';

const SIZE = 88;
const PLUS = 40;

/** Copies of a beast that are there and that are needed. While some are missing, a tap leads to their sources. */
export class ClanGuardMaterialView extends Sprite {
  private readonly cell = this.addChild(new GuardView(SIZE, SIZE - 8));
  private readonly mark = this.addChild(new Sprite());
  private missing: ClanGuardTemplate | null = null;

  constructor() {
    super();
    this.size(SIZE, SIZE + 32);
    this.mark.mouseEnabled = false;
    this.on('click', this, () => this.missing && ClanGuardPathCmd.start(this.missing.id));
  }

  setData(kind: ClanGuardTemplate, held: number, need: number): void {
    const { graphics } = this.mark;
    const isShort = held < need;
    this.missing = isShort ? kind : null;
    this.cell.tooltipDelay = isShort ? CLAIM_TOOLTIP_DELAY : 0;
    this.cell.dataSource = kind;
    graphics.clear();
    if (isShort) {
      drawPicture(graphics, skinUrl('cellCover'), 0, 0, SIZE, SIZE, { alpha: 0.7 });
      drawPicture(graphics, skinUrl('plus'), (SIZE - PLUS) / 2, (SIZE - PLUS) / 2, PLUS, PLUS);
    }
    const color = isShort ? onPaper.bad : onPaper.good;
    const text = `${GameResource.getLongNumber(held)}/${GameResource.getLongNumber(need)}`;
    const style = { font: 'body', size: 20, bold: true, color, align: 'center', valign: 'middle' } as const;
    graphics.fillText(text, SIZE / 2, SIZE + 18, style);
  }
}
