import { drawPicture, Ease, Sprite, Tween } from '@/engine';
import { SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import { FULL_MORALE } from '@/model/meta/fight/FightWarrior';
import { SpeedUtil } from '@/utils/SpeedUtil';

const GROUND = { url: 'ui/fight/core/hp_new_bg.png', width: 78, height: 18 };
const LIFE = { x: -35, y: -15, width: 70, height: 7 };
const MORALE = { y: -7, height: 4, gap: 2 };
/** The icon overlaps the ground a little, and stands out above it. */
const ICON = { size: 24, overlap: 4, above: 6 };

/** What a blow has taken stays to be seen for a moment, and then melts away. */
const LOST_STAYS_MS = 200;
const LOST_MELTS_MS = 320;

const within = (share: number) => Math.max(0, Math.min(1, share || 0));

/** Life and morale over a fighter's head. It stands on its own point with the middle of its lower edge. */
export class FightBarsView extends Sprite {
  private readonly hpBarView = this.addChild(new Sprite());
  private readonly moraleBarView = this.addChild(new Sprite());
  private lifeUrl = '';
  private life = 0;
  private formerLife = 0;

  /** `fightType`: the icon of his way to fight; 0: none. */
  setLook(side: number, fightType: number): void {
    const { graphics } = this;
    const { url, width, height } = GROUND;
    this.lifeUrl = side === SIDE_ATTACKER ? 'ui/fight/core/hp_own.png' : 'ui/fight/core/hp_other.png';
    graphics.clear();
    drawPicture(graphics, url, -width / 2, -height, width, height);
    if (!fightType) return;
    const { size, overlap, above } = ICON;
    const icon = `ui/fight/before/fight_icon_${fightType}.png`;
    drawPicture(graphics, icon, -width / 2 - size + overlap, -height - above, size, size);
  }

  /** `slowly`: what was lost melts away. */
  showLife(share: number, slowly = false): void {
    this.life = within(share);
    Tween.clearAll(this);
    this.former = slowly ? Math.max(this.formerLife, this.life) : this.life;
    if (this.formerLife === this.life) return;
    const [melts, stays] = [LOST_MELTS_MS, LOST_STAYS_MS].map((ms) => SpeedUtil.transformTime(ms));
    Tween.to(this, { former: this.life }, melts, Ease.sineOut, null, stays);
  }

  /** One mark for each point. */
  showMorale(share: number): void {
    const { graphics } = this.moraleBarView;
    const step = (LIFE.width + MORALE.gap) / FULL_MORALE;
    graphics.clear();
    for (let i = 0; i < Math.round(within(share) * FULL_MORALE); i++) {
      drawPicture(
        graphics,
        'ui/fight/core/hp_morale.png',
        LIFE.x + i * step,
        MORALE.y,
        step - MORALE.gap,
        MORALE.height,
      );
    }
  }

  protected get former(): number {
    return this.formerLife;
  }

  protected set former(share: number) {
    this.formerLife = share;
    const { graphics } = this.hpBarView;
    const { x, y, width, height } = LIFE;
    graphics.clear();
    if (share > this.life) drawPicture(graphics, 'ui/fight/core/hp_lost.png', x, y, width * share, height);
    if (this.life > 0) drawPicture(graphics, this.lifeUrl, x, y, width * this.life, height);
  }
}
