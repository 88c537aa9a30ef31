import { type Command, type Ctor, Facade, type Mediator } from '@/core/mvc';
import { discard } from '@/core/mvc/discard';
import { notBuilt } from '@/core/mvc/notBuilt';
import { reportFault, type Sprite } from '@/engine';
import { GameApp } from './GameApp';

/** Which screen a command opens, and where. */
interface Screen {
  command: abstract new () => Command;
  mediator: Ctor<Mediator>;
  view: (context: any) => Sprite;
  show: (app: GameApp, view: Sprite) => void;
}

const inLayer =
  (show: Screen['show']) =>
  <K extends Command, V extends Sprite>(
    command: abstract new () => K,
    mediator: new (view: V, command: NoInfer<K>) => Mediator,
    view: (context: K['context']) => V,
  ): Screen => ({ command, mediator, view, show });

/** Popups and screens that cover the whole stage. */
export const popup = inLayer((app, view) => app.popupLayer.addChild(view));
/** Below the popups that are open already: they can still be answered. */
export const lowPopup = inLayer((app, view) => app.popupLayer.addChildAt(view, 0));
/** Above all popups. */
export const top = inLayer((app, view) => app.topLayer.addChild(view));
/** Above everything but short messages. */
export const tip = inLayer((app, view) => app.tipLayer.addChild(view));
/** In place of the scene. */
export const scene = inLayer((app, view) => app.addChildAt(view, app.sceneCount));
/** Covers the scene, while all that floats over the scenes stays above it. */
export const ground = inLayer((app, view) => app.surfaceLayer.addChildAt(view, 0));
/** Floats over the scenes, below all popups. */
export const surface = inLayer((app, view) => app.surfaceLayer.addChild(view));

/**
 * Entry of a module's script: one line for each command that opens a screen.
 *
 *     readonly screens = [popup(MailCmd, MailViewMediator, () => new MailView(true))];
 */
export abstract class AbstractModule {
  protected abstract readonly screens: Screen[];

  get gameView(): GameApp {
    return GameApp.getInstance();
  }

  /** Opens the command's screen, unless it is open already. */
  run(command: Command): void {
    const screen = this.screens.find(({ command: cls }) => command.constructor === cls);
    if (!screen) {
      notBuilt(`${command.constructor.name}'s screen`);
      command.notOpened();
      return;
    }
    if (this.hasMediator(screen.mediator)) return;
    let view: Sprite | null = null;
    try {
      view = screen.view(command.context);
      screen.show(this.gameView, view);
      this.registerMediator(new screen.mediator(view, command));
    } catch (fault) {
      reportFault(fault, command.constructor.name);
      if (view) discard(view);
      command.notOpened();
    }
  }

  registerMediator(mediator: Mediator): void {
    Facade.registerMediator(mediator);
  }

  hasMediator(cls: Ctor<Mediator>): boolean {
    return Facade.hasMediator(cls);
  }
}
