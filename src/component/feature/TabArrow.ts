import { TextureUtil } from '@/component/layout/TextureUtil';
import { type List, View } from '@/engine';
import { Feature } from '@/model/meta/feature/Feature';
import { SpeedUtil } from '@/utils/SpeedUtil';

/** For the finger. */
const [WIDTH, HEIGHT] = [30, 88];
const SIGN = { y: 30, width: 16, height: 29 };
const DOT = { x: 4, y: 17, width: 18, height: 19 };
const SCROLL_MS = 240;

/** A tab that shows a feature for somebody knows itself whether he has something to do there. */
const isDue = (tab: unknown) =>
  tab instanceof Feature ? tab.displayTipNum + tab.selfTipNum > 0 : !!(tab as { hasTip?(): boolean }).hasTip?.();

/**
 * Beside a row of tabs (or skills) that scrolls, while there are more on its side. It has a red dot when one of those does, and
 * a tap brings the next ones.
 */
export class TabArrow extends View {
  constructor(
    private readonly tabList: List,
    private readonly side: 'left' | 'right',
    private readonly hasDot: (tab: unknown) => boolean = isDue,
  ) {
    super();
    this.name = side === 'left' ? 'previousTabs' : 'nextTabs';
    this.size(WIDTH, HEIGHT);
    this.visible = false;
    tabList.hScrollBar?.on('change', this, this.refresh);
    this.on('click', this, this.turn);
  }

  /** Follows the tabs after they have changed. */
  refresh(): void {
    this.callLater(this, this.draw);
  }

  /** The tabs that are out of sight on this side. Half of one counts. */
  private get hidden(): unknown[] {
    const { tabList, side } = this;
    const { hScrollBar: bar, cellWidth, array } = tabList;
    if (!bar) return [];
    const first = Math.round(bar.value / cellWidth);
    const seen = Math.round((tabList.width + tabList.spaceX) / cellWidth);
    return side === 'left' ? array.slice(0, first) : array.slice(first + seen);
  }

  private draw(): void {
    const { tabList, side, graphics, hidden } = this;
    this.visible = hidden.length > 0;
    graphics.clear();
    if (!this.visible) return;
    // The one on the left is its mirror image, and grows away from the tabs, too.
    this.scaleX = side === 'left' ? -1 : 1;
    this.x = side === 'left' ? tabList.x : tabList.x + tabList.width;
    TextureUtil.drawSkin(graphics, 'arrow', 0, SIGN.y, SIGN.width, SIGN.height);
    if (hidden.some(this.hasDot)) TextureUtil.drawSkin(graphics, 'redDot', DOT.x, DOT.y, DOT.width, DOT.height);
  }

  private turn(): void {
    const { tabList, side } = this;
    const { hScrollBar: bar, cellWidth } = tabList;
    if (!bar) return;
    const way = Math.max(1, Math.round(tabList.width / cellWidth) - 1) * cellWidth;
    bar.tweenTo(bar.value + (side === 'left' ? -way : way), SpeedUtil.transformTime(SCROLL_MS));
  }
}
