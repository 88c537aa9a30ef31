import { drawPicture } from '@/engine';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { FightWarriorView } from '../fight/FightWarriorView';

/** The badge of his turn lies before his feet, and beside it the icon of his way to fight. */
const BADGE_Y = 30;
const ICON = { x: 12, y: 3, size: 24 };
/** So large is a figure that a name of three characters stands between those behind it. */
const SCALE = 0.86;
/** Still legible on a field that has shrunk. */
const NAME_SIZE = 23;

/**
 * A figure on a formation. Many stand close there, so each has only a short name over his head, which covers nobody.
 */
export class FormationWarriorView extends FightWarriorView {
  override nameBottom = false;

  /** `showHp`: for fights into which wounds are carried. */
  constructor(private readonly showHp = false) {
    super();
    this.flags = showHp ? FightWarriorView.FLAG_BARS : 0;
  }

  override setWarrior(warrior: FightWarrior, ...how: boolean[]): void {
    warrior.sizeName = NAME_SIZE;
    super.setWarrior(warrior, ...how);
  }

  override drawName(): void {
    super.drawName();
    this.titleView.y = BADGE_Y - this.nameView.y;
  }

  override setScale(scale: number): void {
    super.setScale(scale * SCALE);
  }

  override drawIconInNameBg(fightType: number): void {
    if (fightType <= 0) return;
    const { x, y, size } = ICON;
    const url = `ui/fight/before/fight_icon_${fightType}.png`;
    drawPicture(this.nameView.graphics, url, x, y - this.nameView.y, size, size);
  }

  protected override createDragged(): FightWarriorView {
    return new FormationWarriorView(this.showHp);
  }

  /** The name that the server has given him, such as his player's, or a hero's own without that of his form. */
  protected override getShownName(): string {
    const name = super.getShownName();
    const hero = this.warrior?.getTemplate();
    return hero && name === this.warrior!.getFormTemplate()?.name ? hero.name : name;
  }
}
