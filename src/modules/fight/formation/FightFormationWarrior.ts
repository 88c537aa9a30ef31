import { FightWarriorToolTip, WarriorView } from '@/component';
import { skins, skinUrl } from '@/component/layout/skins';
import { ink, onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture } from '@/engine';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { Warrior } from '@/model/meta/warrior/Warrior';

const BAR = { x: 12, y: 80, width: 80, height: 10 };
const LIFE = 'ui/fight/core/hp_own.png';
const FELL = '陣亡';

/** A hero in the list below the field. A tap raises "FORMATION_POS" with him, a long press tells about him. */
export class FightFormationWarrior extends WarriorView {
  private readonly markView = this.addLayer(55);

  constructor() {
    super();
    this.tooltipClass = FightWarriorToolTip;
  }

  override onClick(): void {
    if (this.dataSource) Dispatcher.dispatch(this, 'FORMATION_POS', this.dataSource);
  }

  protected override redraw(): void {
    const { graphics } = this.markView;
    graphics.clear();
    const warrior = this.dataSource as FightWarrior | null;
    // The bar of life takes the stars' place.
    this.showStar = !warrior?.hasFlag(Warrior.FLAG_FORMATION_SHOW_HP);
    super.redraw();
    const isBanned = !!warrior?.hasFlag(Warrior.FLAG_BANNED);
    this.cellView.gray = this.itemView.gray = isBanned;
    if (!warrior) return;
    if (warrior.hasFlag(Warrior.FLAG_FORMATION_POS)) this.drawPicked();
    if (!warrior.hasFlag(Warrior.FLAG_FORMATION_SHOW_HP)) return;
    if (warrior.hp > 0) this.drawHp(warrior.hp / warrior.maxHp);
    else {
      const middle = this.cellSize / 2;
      const style = { font: 'title', size: 30, color: onDark.bad, stroke: ink[900], strokeWidth: 4 } as const;
      graphics.fillText(FELL, middle, middle, { ...style, align: 'center', valign: 'middle' });
    }
  }

  private drawPicked(): void {
    const { width, height, bleed } = skins.cellPicked;
    const [top, right, bottom, left] = bleed;
    const scale = this.cellSize / (width - left - right);
    const tall = this.cellSize / (height - top - bottom);
    const { graphics } = this.markView;
    drawPicture(graphics, skinUrl('cellPicked'), -left * scale, -top * tall, width * scale, height * tall);
  }

  private drawHp(share: number): void {
    const { x, y, width, height } = BAR;
    const { graphics } = this.markView;
    graphics.drawRect(x - 1, y - 1, width + 2, height + 2, ink[900]);
    drawPicture(graphics, LIFE, x, y, width * Math.min(1, share), height);
  }
}
