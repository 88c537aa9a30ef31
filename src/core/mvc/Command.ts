import type { Ctor } from './types';

/** Each module is one script, loaded when its first screen opens. */
export type ModuleName = 'login' | 'common' | 'fight' | 'major' | 'pve' | 'clan' | 'activity' | 'debug';

/** An address, or one with the kind of file that it names. */
export type ResRequest = string | { url: string; type?: string };

/**
 * Opens a screen from anywhere: `MailCmd.start(context)`. The class is one line in its module's `commands.ts`; the
 * module knows which screen belongs to it.
 */
export abstract class Command<C = any> {
  static readonly module: ModuleName;

  /** Loads what the command lists and its module's script, then lets the module run it. The view layer sets it. */
  static opener: ((command: Command) => void) | null = null;

  /** What the one argument of `start` was. */
  context!: C;

  /** The screen opens later, never at once. One that is open already stays as it is. */
  static start(context?: any, ..._more: any[]): void {
    const command = new (this as unknown as Ctor<Command>)();
    command.context = context;
    command.init();
  }

  get module(): ModuleName {
    return (this.constructor as typeof Command).module;
  }

  init(): void {
    if (Command.opener) Command.opener(this);
    else this.notOpened();
  }

  /** More to load before the screen is made. */
  initRes(): ResRequest[] {
    return [];
  }

  /** The opening keeps the loading screen up. */
  screenLoading(): boolean {
    return false;
  }

  /** The screen could not be opened. Whatever waits for its end goes on here. */
  notOpened(): void {}
}
