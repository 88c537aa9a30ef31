import { Command } from '@/core/mvc';
import { AbstractModule } from '@/view';

class CommonModule extends AbstractModule {
  protected override readonly screens = [];
}

Command.register('common', new CommonModule());
