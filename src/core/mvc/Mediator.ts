import type { Sprite } from '@/engine';
import type { Command } from './Command';
import { Facade } from './Facade';
import { Notifier } from './Notifier';
import type { ScreenPart } from './ScreenPart';
import { Service } from './Service';
import type { Ctor } from './types';

/** Sends the single remote calls that screens make themselves. */
class ScreenCalls extends Service {}

/** Drives one view: binds its events, listens to notifications and calls services. */
export abstract class Mediator extends Notifier {
  /** Late callbacks test it and stop. */
  removed = false;
  /** The trades of a large screen, in the order of its fields. */
  readonly parts: ScreenPart[] = [];

  constructor(
    readonly viewComponent: Sprite,
    readonly command?: Command,
  ) {
    super();
  }

  /** Makes it an owner like a view: its listeners, timers and loads end when it is removed. */
  get destroyed(): boolean {
    return this.removed;
  }

  onRegister(): void {
    this.listNotify();
    for (const part of this.parts) part.listNotify();
  }

  /** Bind notifications here, after the base's. */
  listNotify(): void {}

  /** The player asks for this screen while it is open: he has to see it. `onStartAgain` follows. */
  comeBack(_context?: unknown): void {}

  /** The command of this screen was started while it is open. */
  onStartAgain(_context: unknown): void {}

  /** Whether the screen wants an area of the main view to be hidden while it is open, by the name of its flag. */
  hides(flag: string): boolean {
    return this[flag as keyof this] === true;
  }

  /** Raise here what takes back what the screen has raised for others. Runs before `onRemove`. */
  onRemoveNotify(): void {}

  /** Own clean-up first, the base last: it destroys the view. */
  onRemove(): void {
    this.viewComponent.destroy();
  }

  rpc(remote: string, method: string, args: unknown[] = []): void {
    Facade.getService(ScreenCalls).rpc(remote, method, args);
  }

  registerMediator(mediator: Mediator): void {
    Facade.registerMediator(mediator);
  }

  hasMediator(cls: Ctor<Mediator>): boolean {
    return Facade.hasMediator(cls);
  }

  /** A subclass may refuse to go by not calling the base. */
  removeMediator(mediator: Mediator): void {
    Facade.removeMediator(mediator);
  }

  removeMediatorByType(cls: Ctor<Mediator>): void {
    Facade.removeMediatorByType(cls);
  }
}
