import { loader, type ResType } from '@/engine';
import type { Ctor } from './types';

/** Each module is one script, loaded when its first screen opens. */
export type ModuleName = 'login' | 'common' | 'fight' | 'major' | 'pve' | 'clan' | 'activity' | 'debug';

/** An address, or one with the kind of file that it names. */
export type ResRequest = string | { url: string; type?: ResType };

/** The entry of a module's script: makes the screen that belongs to a command. */
export interface CommandModule {
  run(command: Command): void;
}

/**
 * Opens a screen from anywhere: `MailCmd.start(context)`. The class is one line in its module's `commands.ts`; the
 * module knows which screen belongs to it.
 */
export abstract class Command<C = any> {
  static readonly module: ModuleName;

  /** Tests look here at what would have opened. */
  static opener: (command: Command) => void = openScreen;

  private static modules: Partial<Record<ModuleName, CommandModule>> = {};

  /** What the one argument of `start` was. */
  context!: C;

  /** The screen opens later, never at once. One that is open already stays as it is. */
  static start(context?: any, ..._more: any[]): void {
    const command = new (this as unknown as Ctor<Command>)();
    command.context = context;
    command.init();
  }

  /** Each module's script names its entry here when it runs. */
  static register(name: ModuleName, module: CommandModule): void {
    Command.modules[name] = module;
  }

  static getModule(name: ModuleName): CommandModule | null {
    return Command.modules[name] ?? null;
  }

  get module(): ModuleName {
    return (this.constructor as typeof Command).module;
  }

  init(): void {
    Command.opener(this);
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

/** Loads the module's script beside what else the command needs; then the module shows the screen. */
function openScreen(command: Command): void {
  let missing = 2;
  const arrived = () => {
    if (--missing) return;
    const module = Command.getModule(command.module);
    if (module) module.run(command);
    else {
      console.info(`no screen for ${command.constructor.name}`);
      command.notOpened();
    }
  };
  loader.load(
    command.initRes().map((res) => (typeof res === 'string' ? { url: res } : res)),
    arrived,
  );
  loader.loadScript(command.module, arrived);
}
