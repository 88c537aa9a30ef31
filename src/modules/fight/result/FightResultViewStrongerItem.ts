import { skins, skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { TooltipBox } from '@/component/tooltip/TooltipBox';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher, drawPicture, type PointerEvt, Rect } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { StrongerEntry } from './waysToGrow';

const SIZE = 80;
/** The name stands below the picture, and leads there as well. */
const NAME_FOOT = 110;
const dot = skins.redDot;

/** A way to grow stronger. A tap leads to its screen. */
export class FightResultViewStrongerItem extends TooltipBox {
  constructor() {
    super();
    this.size(SIZE, SIZE);
    this.hitArea = new Rect(0, 0, SIZE, NAME_FOOT);
  }

  override get dataSource(): StrongerEntry | null {
    return super.dataSource;
  }

  override set dataSource(entry: StrongerEntry | null) {
    super.dataSource = entry;
    if (entry) this.draw(entry);
  }

  override onClick(e: PointerEvt): void {
    e.stopPropagation();
    if (this.dataSource) Dispatcher.dispatch(this, 'STRONGER_ITEM_CLICK', this.dataSource.featureId);
  }

  private draw({ icon, featureId, isReady }: StrongerEntry): void {
    const { graphics } = this;
    graphics.clear();
    drawPicture(graphics, AssetsUtil.getStrongerFeatureIconUrl(icon), 0, 0, SIZE, SIZE);
    if (isReady) drawPicture(graphics, skinUrl('redDot'), SIZE - dot.width, 0, dot.width, dot.height);
    graphics.fillText(GameConfig.getFeatureTemplate(featureId)?.name ?? '', SIZE / 2, SIZE + 16, {
      font: 'body',
      size: 20,
      color: onDark.text,
      align: 'center',
      valign: 'middle',
    });
  }
}
