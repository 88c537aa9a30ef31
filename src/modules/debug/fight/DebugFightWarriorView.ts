import type { CommonWarriorMoveContext } from '@/component/fight/FightWarriorView';
import { FormationWarriorView } from '@/component/formation/FormationWarriorView';
import { Dispatcher, Point, Stage } from '@/engine';
import type { DebugFightWarrior } from '@/model/meta/debug/DebugFightFormation';

const HOLD_MS = 500;
const TREMBLE = 20;

export interface DebugMove {
  warrior: DebugFightWarrior;
  point: Point;
}

/**
 * A figure of either side. Two of a kind may stand there, so it tells who it is: "DEBUG_WARRIOR_CLICK" after a tap,
 * "DEBUG_WARRIOR_MOVE" after a drag, and "E_EDIT" when it is held.
 */
export class DebugFightWarriorView extends FormationWarriorView {
  protected override readonly events = { click: 'FIGURE_CLICK', move: 'FIGURE_MOVE' };
  private isHeld = false;
  private pressedAt = new Point();

  constructor() {
    super();
    this.on('mousedown', this, () => {
      this.isHeld = false;
      this.pressedAt = new Point(Stage.mouseX, Stage.mouseY);
      this.timerOnce(HOLD_MS, this, this.hold);
    });
    this.on('FIGURE_CLICK', this, () => this.raise('DEBUG_WARRIOR_CLICK', this.warrior));
    this.on('FIGURE_MOVE', this, ({ point }: CommonWarriorMoveContext) =>
      this.raise('DEBUG_WARRIOR_MOVE', { warrior: this.warrior, point }),
    );
  }

  /** Letting go after a hold means nothing more. */
  private raise(event: string, data: unknown): void {
    this.clearTimer(this, this.hold);
    if (this.isHeld) this.checkWarriorView();
    else Dispatcher.dispatch(this, event, data);
  }

  private hold(): void {
    if (this.pressedAt.distance(Stage.mouseX, Stage.mouseY) > TREMBLE) return;
    this.isHeld = true;
    Dispatcher.dispatch(this, 'E_EDIT', this.warrior);
  }
}
