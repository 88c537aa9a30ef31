import { Command } from '@/core/mvc';
import { AbstractModule } from '@/view';

class ClanModule extends AbstractModule {
  protected override readonly screens = [];
}

Command.register('clan', new ClanModule());
