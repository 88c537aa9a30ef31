import { CircleStarView } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import type { ArenaRankAwardTemplate } from '@/conf/trial/ArenaRankAwardTemplate';
import { drawPicture, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';

const SIZE = 150;
const STARS = { count: 5, radius: 78, step: 22 };

/** The badge of a tier under its stars, around its own point. */
export class TierBadge extends Sprite {
  private readonly stars = this.addChild(new CircleStarView()).pos(0, 8);

  setData(tier: ArenaRankAwardTemplate | null): void {
    const { graphics, stars } = this;
    graphics.clear();
    stars.visible = !!tier?.star;
    if (!tier) return;
    drawPicture(graphics, AssetsUtil.getRankBigBadge(tier.level), -SIZE / 2, -SIZE / 2, SIZE, SIZE);
    stars.setData(tier.star, STARS.count, skinUrl('star'), skinUrl('starOff'), STARS.radius, STARS.step);
  }
}
