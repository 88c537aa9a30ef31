import { Command } from '@/core/mvc';
import { AbstractModule } from '@/view';

class FightModule extends AbstractModule {
  protected override readonly screens = [];
}

Command.register('fight', new FightModule());
