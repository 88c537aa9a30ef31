import { drawPicture, measureTextWidth, Sprite } from '@/engine';
import { SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import { FightWarriorView } from '../fight/FightWarriorView';
import { skinGrid, skinUrl } from '../layout/skins';
import { ink, onDark } from '../layout/tokens';
import { fitName } from '../list/lines';

/** Figures leave a little room for their names. */
const SCALE = 0.9;
const NAME = { size: 20, room: 104, margin: 4, height: 26 };
/** The icon of his way to fight, which is smaller than its picture, and the badge of his turn. */
const ICON = { size: 24, width: 18 };
const BADGE = { width: 26, foot: 15 };
/** From the middle of his line to his head, to the bars over it, and to his feet. */
const [ABOVE_HEAD, ABOVE_BARS, BELOW_FEET] = [14, 36, 24];
/** Lines of both sides stand where these meet. Each keeps a little to its own. */
const ASIDE = 12;
/** Whoever is nearer than this would be under a line. He takes up so much to either side of himself. */
const NEAR = { x: 80, y: 180 };
const HALF_BODY = 33;

/**
 * A figure on a formation, with a line that tells his way to fight, his turn and his name. Many stand close there, and a line
 * covers nobody: it is over his head or under his feet, where fewer are near.
 */
export class FormationWarriorView extends FightWarriorView {
  private readonly marks = new Sprite();
  private readonly nameTag = new Sprite();
  readonly line = this.nameView.addChild(new Sprite());
  /** Who stands close behind him and before him, by how far he is to his right. */
  private behind: number[] = [];
  private before: number[] = [];
  private fieldScale = 1;

  /** `showHp`: for fights into which wounds are carried. */
  constructor(private readonly showHp = false) {
    super();
    this.flags = showHp ? FightWarriorView.FLAG_BARS : 0;
    this.line.addChildren(this.marks, this.nameTag);
    this.marks.addChild(this.titleView);
  }

  /** Finds a place for the lines of a side. */
  static placeLines(figures: readonly FormationWarriorView[]): void {
    for (const figure of figures) {
      const near = figures
        .map(({ x, y }) => ({ x: x - figure.x, y: y - figure.y }))
        .filter(({ x, y }) => Math.abs(x) < NEAR.x && Math.abs(y) < NEAR.y);
      figure.behind = near.filter(({ y }) => y < 0).map(({ x }) => x);
      figure.before = near.filter(({ y }) => y > 0).map(({ x }) => x);
      figure.placeLine();
    }
  }

  /** He stands on a field of this scale, and his line keeps its size. `scaleX`: his own, by which he keeps his shape. */
  standOn(fieldScale: number, scaleX: number): void {
    Object.assign(this, { fieldScale, scaleX });
    this.placeLine();
  }

  override setScale(scale: number): void {
    super.setScale(scale * SCALE);
  }

  override drawName(): void {
    const { warrior, marks, nameTag } = this;
    marks.graphics.clear();
    nameTag.graphics.clear();
    if (!warrior) return;
    const { margin, height } = NAME;
    const { text, size } = fitName(this.getShownName(), NAME.room, NAME.size);
    const width = measureTextWidth(text, size, 'title') + 2 * margin;
    nameTag.width = width;
    drawPicture(nameTag.graphics, skinUrl('cellTag'), 0, -height / 2, width, height, { grid: skinGrid('cellTag') });
    const color = warrior.colorName || onDark.text;
    nameTag.graphics.fillText(text, margin, 0, { font: 'title', size, color, stroke: ink[900], valign: 'middle' });

    const iconWidth = warrior.fightType > 0 ? ICON.width : 0;
    const badgeWidth = warrior.title ? BADGE.width : 0;
    marks.width = iconWidth + badgeWidth;
    this.titleView.pos(iconWidth + badgeWidth / 2, BADGE.foot + this.titleViewOffsetY);
    if (iconWidth) {
      const icon = `ui/fight/before/fight_icon_${warrior.fightType}.png`;
      drawPicture(marks.graphics, icon, (iconWidth - ICON.size) / 2, -ICON.size / 2, ICON.size, ICON.size);
    }
    this.placeLine();
  }

  private placeLine(): void {
    const { line, marks, nameTag, behind, before, fieldScale } = this;
    const over = this.showHp ? -ABOVE_BARS : -ABOVE_HEAD;
    const under = BELOW_FEET - this.nameView.y * fieldScale;
    line.scale(1 / fieldScale);
    const isUnder = before.length < behind.length || behind.length > 1;
    const near = (isUnder ? before : behind).map((x) => (x * fieldScale) / this.scaleX);
    const half = HALF_BODY * fieldScale;
    const from = Math.max(...near.filter((x) => x < 0)) + half;
    const to = Math.min(...near.filter((x) => x > 0)) - half;
    if (near.length > 1) {
      // Between two of them there is only room for his name.
      marks.pos(-marks.width / 2, over);
      nameTag.pos((from + to - nameTag.width) / 2, under);
      return;
    }
    const width = marks.width + nameTag.width;
    const aside = this.warrior?.side === SIDE_ATTACKER ? ASIDE : -ASIDE;
    const left = Math.max(from, Math.min(to - width, aside - width / 2));
    const y = isUnder ? under : over;
    marks.pos(left, y);
    nameTag.pos(left + marks.width, y);
  }

  protected override createDragged(): FormationWarriorView {
    const { fieldScale } = this;
    const figure = new FormationWarriorView(this.showHp);
    figure.standOn(fieldScale, 1);
    return figure.scale(fieldScale);
  }

  /** The name that the server has given him, such as his player's, or a hero's own without that of his form. */
  protected override getShownName(): string {
    const name = super.getShownName();
    const hero = this.warrior?.getTemplate();
    return hero && name === this.warrior!.getFormTemplate()?.name ? hero.name : name;
  }
}
