import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, Ease, measureTextWidth, Tween } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { TooltipBox } from '../tooltip/TooltipBox';

const HEIGHT = 46;
const PADDING = 22;
const SIZE = 26;
const LABEL = '戰力';
const COUNT_MS = 600;

/**
 * Combat power on a lacquer plate, as all screens show it, whatever pictures a caller names for its digits. A tap raises
 * "CLIKC_FC_DETAIL".
 */
export class FcView extends TooltipBox {
  private enlarged = 1;
  private value = 0;
  private target = 0;

  /** `gap`: from the beginning of the label to that of the number. Without `bg` there is no plate. */
  constructor(
    private readonly align: 'left' | 'center' | 'right' = 'left',
    private readonly gap = 60,
    private readonly bg = 'plate',
    ..._digits: string[]
  ) {
    super();
    this.setValue(0);
  }

  /** `counting`: goes up or down to the new value. */
  setValue(value: number, counting = false): void {
    if (value === this.target && this.value === value && !this.graphics.isEmpty()) return;
    this.target = value;
    Tween.clearAll(this);
    if (counting) Tween.to(this, { shown: value }, SpeedUtil.transformTime(COUNT_MS), Ease.sineOut);
    else this.shown = value;
  }

  /** Draws it larger; unlike a scale, this keeps it sharp. */
  enlarge(factor: number): this {
    this.enlarged = factor;
    this.draw();
    return this;
  }

  override onClick(): void {
    Dispatcher.dispatch(this, 'CLIKC_FC_DETAIL');
  }

  /** The number that shows just now. */
  protected get shown(): number {
    return this.value;
  }

  protected set shown(value: number) {
    this.value = value;
    this.draw();
  }

  private draw(): void {
    const { graphics, bg, enlarged } = this;
    const [size, height, gap] = [SIZE, HEIGHT, this.gap].map((length) => Math.round(length * enlarged));
    const style = { font: 'title', size, color: onDark.number, valign: 'middle' } as const;
    const text = GameResource.getLongNumber(Math.round(this.value));
    const padding = bg ? Math.round(PADDING * enlarged) : 0;
    const width = Math.ceil(gap + measureTextWidth(text, size, 'title')) + 2 * padding;
    graphics.clear();
    // Centred and right-aligned ones grow from their own point.
    const left = this.align === 'left' ? 0 : this.align === 'right' ? -width : -width / 2;
    if (bg) drawPicture(graphics, skinUrl('plate'), left, 0, width, height, { grid: skinGrid('plate') });
    graphics.fillText(LABEL, left + padding, height / 2, style);
    graphics.fillText(text, left + padding + gap, height / 2, style);
  }
}
