import { drawPicture } from '@/engine';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { FightWarriorView } from '../fight/FightWarriorView';

/** Before his feet lie the icon of his way to fight and the badge of his turn: on the right, where nobody's head covers it. */
const BADGE = { x: 18, y: 30 };
const ICON = { x: -20, y: 3, size: 24 };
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
    this.titleView.pos(BADGE.x, BADGE.y - this.nameView.y);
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
