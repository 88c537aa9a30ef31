import { EffectView } from '@/component';
import { Image, Sprite } from '@/engine';

const [WIDTH, HEIGHT] = [62, 56];

/** A tenth of a talent level. It burns when it is full. */
export class TalentStarItemView extends Sprite {
  private readonly star = this.addChild(new Image('ui/warrior/talent_star.png'));
  private fire: EffectView | null = null;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.star.size(HEIGHT, HEIGHT).x = (WIDTH - HEIGHT) / 2;
    this.drawStar(false);
  }

  get isLit(): boolean {
    return !!this.fire;
  }

  drawStar(lit: boolean): void {
    this.star.gray = !lit;
    this.star.alpha = lit ? 1 : 0.45;
    if (lit === this.isLit) return;
    this.fire?.recover();
    this.fire = lit ? this.addChildAt(EffectView.create(), 0).setData('talent_upgrade_fire', true, true) : null;
    this.fire?.pos(WIDTH / 2, HEIGHT / 2 - 10);
  }
}
