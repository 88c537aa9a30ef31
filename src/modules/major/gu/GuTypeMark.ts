import { TooltipProxy } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { drawPicture, Sprite } from '@/engine';
import { GameResource } from '@/utils/GameResource';

const SIZE = 72;

/** The round mark of a kind of gu. A press names it. */
export class GuTypeMark extends Sprite {
  private readonly tooltip = new TooltipProxy(this);

  constructor() {
    super();
    this.size(SIZE, SIZE);
  }

  setData(type: number): void {
    const { name = '' } = GameConfig.getGuTypeTemplate(type) ?? {};
    this.tooltip.toolTipData = GameResource.fill('{0}類靈蠱', name);
    this.graphics.clear();
    drawPicture(this.graphics, `ui/gu/type_${type}.png`, 0, 0, SIZE, SIZE);
  }
}
