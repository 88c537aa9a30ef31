import { Command } from '@/core/mvc';
import { AbstractModule } from '@/view';

class PveModule extends AbstractModule {
  protected override readonly screens = [];
}

Command.register('pve', new PveModule());
