import { Command } from '@/core/mvc';
import { AbstractModule } from '@/view';

class ConsoleModule extends AbstractModule {
  protected override readonly screens = [];
}

Command.register('debug', new ConsoleModule());
