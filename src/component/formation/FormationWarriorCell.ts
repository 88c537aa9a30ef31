import { Dispatcher, drawPicture } from '@/engine';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { skins, skinUrl } from '../layout/skins';
import { ink, onDark } from '../layout/tokens';
import { WarriorView } from '../warrior/WarriorView';

const BAR = { x: 12, y: 80, width: 80, height: 10 };
const LIFE = 'ui/fight/core/hp_own.png';

/** A hero in the list below the field, with the formation's marks. A tap raises "FORMATION_POS" with him. */
export class FormationWarriorCell extends WarriorView {
  protected readonly tapEvent: string = 'FORMATION_POS';
  private readonly markView = this.addLayer(55);

  override onClick(): void {
    if (this.dataSource) Dispatcher.dispatch(this, this.tapEvent, this.dataSource);
  }

  protected override redraw(): void {
    this.markView.graphics.clear();
    const warrior = this.dataSource as FightWarrior | Warrior | null;
    const showsHp = !!warrior && this.showsHp(warrior);
    // The bar of life takes the stars' place.
    this.showStar = !showsHp;
    super.redraw();
    this.cellView.gray = this.itemView.gray = !!warrior?.hasFlag(Warrior.FLAG_BANNED);
    if (!warrior) return;
    const life = this.lifeOf(warrior);
    if (showsHp && life > 0) this.drawHp(life);
    if (warrior.hasFlag(Warrior.FLAG_FORMATION_POS)) this.drawPicked();
    if (showsHp && life <= 0) this.drawWord('陣亡', 30);
    else if (warrior.hasFlag(Warrior.FLAG_FORMATION_LEVEL_LIMIT)) this.drawWord('等級不足', 21);
  }

  protected showsHp(warrior: FightWarrior | Warrior): boolean {
    return warrior.hasFlag(Warrior.FLAG_FORMATION_SHOW_HP);
  }

  /** From 0 to 1. */
  protected lifeOf(warrior: FightWarrior | Warrior): number {
    return warrior instanceof Warrior ? warrior.formationHp / warrior.getForm().hp : warrior.hp / warrior.maxHp;
  }

  private drawWord(word: string, size: number): void {
    const middle = this.cellSize / 2;
    const style = { font: 'title', size, color: onDark.bad, stroke: ink[900], strokeWidth: 4 } as const;
    this.markView.graphics.fillText(word, middle, middle, { ...style, align: 'center', valign: 'middle' });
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
