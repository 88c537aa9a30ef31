import { skins } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ItemView } from '../item/ItemView';

/** `forgone`: another of the awards to choose from was taken. */
export type AwardMark = 'none' | 'due' | 'received' | 'forgone' | 'locked';

/** Where a tap claims, only a longer press asks what the award is. */
export const CLAIM_TOOLTIP_DELAY = 320;
const FULL_SIZE = 88;

/** An award that shows how it stands: a red dot while it is due, a cover and a tick once it is taken, or a lock. */
export class AwardCell extends ItemView {
  private readonly markLayer = this.addLayer(55);
  private shownMark: AwardMark = 'none';

  constructor(size = FULL_SIZE) {
    super(size, Math.round(size * 0.91));
  }

  get mark(): AwardMark {
    return this.shownMark;
  }

  set mark(mark: AwardMark) {
    if (mark === this.shownMark) return;
    this.shownMark = mark;
    this.hasRedPoint = mark === 'due';
    this.tooltipDelay = mark === 'due' ? CLAIM_TOOLTIP_DELAY : 0;
    this.showEffect = mark !== 'received' && mark !== 'forgone';
    this.drawEffect();
    this.drawMark();
  }

  /** The tap is for the row or card around it. */
  override onClick(): void {}

  private drawMark(): void {
    const { cellSize, mark } = this;
    const { graphics } = this.markLayer;
    graphics.clear();
    if (mark === 'locked') TextureUtil.drawSkin(graphics, 'lock', cellSize - skins.lock.width + 5, -6);
    if (mark === 'received' || mark === 'forgone')
      TextureUtil.drawSkin(graphics, 'wareCover', 0, 0, cellSize, cellSize);
    if (mark !== 'received') return;
    const width = (skins.tick.width * cellSize) / FULL_SIZE;
    const height = (skins.tick.height * cellSize) / FULL_SIZE;
    TextureUtil.drawSkin(graphics, 'tick', (cellSize - width) / 2, (cellSize - height) / 2 - 3, width, height);
  }
}
