import { ListCell, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onDark, seal } from '@/component/layout/tokens';
import { TipsView } from '@/core/ui';
import { Dispatcher, Point, pointer, Rect, Stage } from '@/engine';
import { ElfPosition } from '@/model/meta/elf/ElfPosition';
import { GameData } from '@/model/meta/GameData';
import { ElfFigure } from '../ElfFigure';
import { ElfStarsView } from '../ElfStarsView';
import type layout from './ElfPositionView.layout';

const FIGURE = 200;
/** The figure stands above its base, and belongs to the position as far up as this. */
const HEADROOM = 150;
/** A finger that moves less is tapping. */
const SLACK = 12;

export interface ElfMove {
  /** Where on the stage the figure's feet were let go. */
  point: Point;
  positionRole: ElfPositionView;
}

export interface ElfPositionView extends Named<typeof layout> {}

/** A position with its spirit. A tap raises "TO_PATH" with its number, a figure that is dragged and let go "ELF_MOVE". */
export class ElfPositionView extends ListCell<ElfPosition> {
  private readonly figure: ElfFigure;
  private readonly starView = new ElfStarsView({ centerX: 0, gap: -6 });
  private readonly pressed = new Point();

  constructor(readonly position: ElfPosition) {
    super();
    this.createView('ElfPositionView');
    this.name = `elfPosition${position.pos}`;
    this.figure = this.figureBox.addChild(new ElfFigure(FIGURE, position.pos / 5));
    this.starBox.addChild(this.starView);
    this.hitArea = new Rect(0, -HEADROOM, this.width, this.height + HEADROOM);
    if (GameData.elfData.showResponse)
      this.graphics.drawRect(0, -HEADROOM, this.width, this.height + HEADROOM, null, seal[500], 2);
    this.on('click', this, () => Dispatcher.dispatch(this, 'TO_PATH', position.pos));
    this.on('mousedown', this, this.onPress);
    position.onFlagChange(this, this.redraw);
    this.dataSource = position;
  }

  /** Whether a point of the field hits this position. One that isn't open is never hit. */
  inGrid({ x, y }: Point): boolean {
    return this.position.activate && this.hitArea!.contains(x - this.x, y - this.y);
  }

  changeVisible(visible: boolean): void {
    this.figure.visible = visible;
  }

  protected draw({ pos, activate, elfItem }: ElfPosition): void {
    this.figure.show(elfItem?.getElfTemplate());
    this.baseView.gray = this.lockView.visible = !activate;
    this.plusView.visible = activate && !elfItem;
    this.starView.setStar(elfItem?.getElfStar() ?? 0);
    this.roundView.skin = skinUrl(activate ? 'stepOn' : 'stepOff');
    this.roundLabel.text = String(pos);
    this.nameLabel.text = elfItem?.template.name ?? (activate ? '點擊上陣' : this.position.getLockDesc());
    this.nameLabel.color = elfItem?.template.getHexColor() ?? onDark.soft;
    showRedDot(this, this.position.hasFlag(ElfPosition.FLAG_BETTER), this.width - 10, 80);
  }

  private onPress(): void {
    if (!this.position.elfItem || !this.figure.visible) return;
    this.pressed.setTo(Stage.mouseX, Stage.mouseY);
    Stage.root.on('mousemove', this, this.onMove);
    Stage.root.once('mouseup', this, this.stopWatching);
  }

  private stopWatching(): void {
    Stage.root.off('mousemove', this, this.onMove);
  }

  private onMove(): void {
    const { pressed, position } = this;
    if (pressed.distance(Stage.mouseX, Stage.mouseY) <= SLACK) return;
    this.stopWatching();
    if (!position.elfItem || !pointer.claim(this)) return;
    const feet = this.figure.localToGlobal(new Point());
    const from = { x: feet.x + Stage.mouseX - pressed.x, y: feet.y + Stage.mouseY - pressed.y };
    this.changeVisible(false);
    TipsView.drag(new ElfFigure(FIGURE).show(position.elfItem.getElfTemplate()), from, (point: Point) => {
      if (!this.destroyed) Dispatcher.dispatch(this, 'ELF_MOVE', { point, positionRole: this } satisfies ElfMove);
    });
  }
}
