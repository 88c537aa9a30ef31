/*
 * Draws a bar with a knot for each price and fills it as far as the sales have come.
 * CircleTeamWorkViewItem gives the length once and calls show with the sales and the prices on
 * each draw.
 */
import { writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, lacquer, onPaper, seal } from '@/component/layout/tokens';
import type { Goods } from '@/core/ui';
import { Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameResource } from '@/utils/GameResource';

interface Price {
  saleCount: number;
  consume: Goods;
}

const THICK = 16;
const Y = 14;
const KNOT = 9;
const TEXT = { width: 138, height: 30, y: 32 };

/** How far the sales have come between the prices. The way from each to the next is as long as any other. */
export class SaleBar extends Sprite {
  private readonly texts: Sprite[] = [];

  constructor(private readonly length: number) {
    super();
  }

  /**
   * Expects prices by rising saleCount, with the first one already reached. The knots are evenly
   * spaced, so the share within a stretch is worked out from its own two counts.
   */
  show(sales: number, prices: readonly Price[]): void {
    const { graphics, length } = this;
    // Half a text's width stays free at both ends, so the outer labels fit. Length 430 and three
    // prices give (430 - 138) / 2 = 146; a single price divides by 1 instead of 0.
    const step = (length - TEXT.width) / Math.max(1, prices.length - 1);
    const reached = prices.findLastIndex(({ saleCount }) => sales >= saleCount);
    const [from, to] = [prices[reached], prices[reached + 1]];
    // Past the last price there is no next one, and the share is 0. With counts 0, 100, 300 and
    // 200 sales, reached is 1 and the share (200 - 100) / 200 = 0.5.
    const share = to ? (sales - from.saleCount) / (to.saleCount - from.saleCount) : 0;
    const start = TEXT.width / 2;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'barBgSmall', start - KNOT, Y - THICK / 2, length - TEXT.width + 2 * KNOT, THICK);
    // In that example (1 + 0.5) * 146 + 9 = 228.
    const filled = (reached + share) * step + KNOT;
    TextureUtil.drawSkin(
      graphics,
      'barFillSmall',
      start - KNOT + 3,
      Y - THICK / 2 + 3,
      Math.max(12, filled),
      THICK - 6,
    );
    for (const [i, { saleCount, consume }] of prices.entries()) {
      const x = start + i * step;
      const isNow = i === reached;
      graphics.drawCircle(x, Y, KNOT + 2, lacquer[700]);
      graphics.drawCircle(x, Y, KNOT, i <= reached ? seal[500] : ink[300]);
      // Made on first use and kept by index, so a redraw writes into the same sprites.
      const text = (this.texts[i] ??= this.addChild(new Sprite()));
      text.size(TEXT.width, TEXT.height).pos(x - TEXT.width / 2, TEXT.y);
      const price = TextUtil.getSmallPriceText(consume.num, consume.id, isNow ? onPaper.good : onPaper.soft);
      // A price that holds from the first sale on stands without a count.
      const label = saleCount ? GameResource.fill('{0}份 {1}', saleCount, price) : price;
      writeIn(text, label, { size: 20, align: 'center', color: onPaper.soft });
    }
  }
}
