import { TooltipSprite } from '@/component';
import type { ElfAwakenTemplate } from '@/conf/elf/elf';
import { drawPicture, Rect } from '@/engine';
import { type AwakenStep, ElfAwakenUpStepTooltip } from './ElfAwakenUpStepTooltip';

const SIZE = 76;

/** A node of the awakening ring, around its own point. A press tells what it adds. */
export class ElfAwakenFireItemView extends TooltipSprite {
  constructor() {
    super();
    this.tooltipClass = ElfAwakenUpStepTooltip;
    this.hitArea = new Rect(-SIZE / 2, -SIZE / 2, SIZE, SIZE);
  }

  setData(template: ElfAwakenTemplate | null, activated: boolean): void {
    const { graphics } = this;
    this.tooltipData = template && ({ template, activated } satisfies AwakenStep);
    graphics.clear();
    drawPicture(graphics, activated ? 'ui/elf/node_on.png' : 'ui/elf/node_off.png', -SIZE / 2, -SIZE / 2, SIZE, SIZE);
  }
}
