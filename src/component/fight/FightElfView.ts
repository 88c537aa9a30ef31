import { GameConfig } from '@/conf/GameConfig';
import { drawPicture, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ElfPosition } from '@/model/meta/elf/ElfPosition';
import { ElfToolTip } from '../tooltip/ElfToolTip';
import { TooltipSprite } from '../tooltip/TooltipSprite';

/** The number of the place hangs over the upper right corner. */
const BADGE = { size: 24, right: 6, top: -4 };

const part = (name: string) => `ui/fight/formation/${name}.png`;

/** A place for a spirit: who is there, or that it is free or closed. */
export class FightElfView extends TooltipSprite {
  private readonly elfView = this.addChild(new Sprite());
  private readonly itemView = this.addChild(new Sprite());
  private readonly round = this.addChild(new Sprite());

  constructor(
    readonly cellSize = 60,
    contentSize = 52,
  ) {
    super();
    this.size(cellSize, cellSize);
    this.tooltipClass = ElfToolTip;
    this.itemView.mask = new Sprite();
    this.itemView.mask.graphics.drawCircle(cellSize / 2, cellSize / 2, contentSize / 2, '#000000');
  }

  override get dataSource(): ElfPosition | null {
    return super.dataSource;
  }

  override set dataSource(position: ElfPosition | null) {
    super.dataSource = position;
    this.draw();
  }

  draw(): void {
    const { dataSource: position, cellSize, elfView, itemView, round } = this;
    for (const { graphics } of [elfView, itemView, round]) graphics.clear();
    this.mouseEnabled = !!position?.showElf;
    this.tooltipData = position?.elfItem;
    if (!position) return;
    const { pos, activate, showElf, templateId } = position;
    const badge = part(activate ? `round_num_${pos}` : `round_num_gray_${pos}`);
    drawPicture(round.graphics, badge, cellSize - BADGE.size + BADGE.right, BADGE.top, BADGE.size, BADGE.size);
    if (!showElf || templateId <= 0) {
      drawPicture(elfView.graphics, part(showElf ? 'elf_open' : 'elf_lock_item'), 0, 0, cellSize, cellSize);
      return;
    }
    const color = GameConfig.getItemTemplate(templateId)?.color ?? 1;
    drawPicture(elfView.graphics, part(`elf_color_${color}`), 0, 0, cellSize, cellSize);
    const icon = AssetsUtil.getItemUrl(templateId);
    AssetsUtil.iconPool.putItem(icon, this);
    drawPicture(itemView.graphics, icon, 0, 0, cellSize, cellSize);
  }
}
