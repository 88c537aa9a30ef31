import type { Mediator } from './Mediator';
import { Notifier } from './Notifier';

/**
 * One trade of a large screen. It belongs to the screen's mediator, which names it, so that the others find it there:
 *
 *     export class SurfaceViewMediator extends AbstractHudMediator<SurfaceView> {
 *       readonly quests = new SurfaceQuests(this);
 *     }
 *     export class SurfaceQuests extends ScreenPart<SurfaceViewMediator> {}
 *
 * What it listens to, its timers and its loads end with the screen.
 */
export abstract class ScreenPart<M extends Mediator = Mediator> extends Notifier {
  /** While this runs the mediator's own fields are still to come, and so are the parts below. */
  constructor(readonly screen: M) {
    super();
    screen.parts.push(this);
  }

  get view(): M['viewComponent'] {
    return this.screen.viewComponent;
  }

  get destroyed(): boolean {
    return this.screen.removed;
  }

  /** Bind notifications here. It runs once, after the mediator's own. */
  listNotify(): void {}

  /** The screen closes, and its view is still there. Only for what doesn't end by itself. */
  onRemove(): void {}
}
