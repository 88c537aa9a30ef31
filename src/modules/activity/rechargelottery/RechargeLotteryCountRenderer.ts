/*
 * Draws one step of the payment bar: a node, the sum above it and the draws it brings below. It
 * follows its own tier and repaints when that changes, so the view need not rebuild the bar for a
 * payment.
 */
import { skinUrl } from '@/component/layout/skins';
import { onPaper, seal } from '@/component/layout/tokens';
import { drawPicture, Sprite } from '@/engine';
import type { RechargeLotteryCount } from '@/model/meta/activity/RechargeLotteryData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';

const NODE = 34;
const ABOVE = 38;
const BELOW = 40;

/** A sum of payments on the bar, and the draws that it brings. Its middle is its own point. */
export class RechargeLotteryCountRenderer extends Sprite {
  constructor(
    private readonly tier: RechargeLotteryCount,
    private readonly isFirst: boolean,
  ) {
    super();
    follow(this, tier, this.draw);
    this.draw();
  }

  private draw(): void {
    const { tier, graphics, isFirst } = this;
    const { rechargeMoney, count } = tier.getTemplate();
    const style = { font: 'title', align: 'center', valign: 'middle' } as const;
    // The first step says how many draws it gives, the later ones how many more.
    const draws = GameResource.fill(isFirst ? '送{0}次' : '再送{0}次', count);
    graphics.clear();
    // Starting at -17 with a size of 34 puts the node's middle on the sprite's own point, which
    // the view sets on the bar.
    drawPicture(graphics, skinUrl(tier.received ? 'stepOn' : 'stepOff'), -NODE / 2, -NODE / 2, NODE, NODE);
    graphics.fillText(GameResource.fill('{0}NT$', rechargeMoney), 0, -ABOVE, {
      ...style,
      size: 19,
      color: onPaper.text,
    });
    graphics.fillText(draws, 0, BELOW, { ...style, size: 22, color: tier.received ? seal[500] : onPaper.number });
  }
}
