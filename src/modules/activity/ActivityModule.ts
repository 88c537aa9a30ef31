import { Command } from '@/core/mvc';
import { AbstractModule } from '@/view';

class ActivityModule extends AbstractModule {
  protected override readonly screens = [];
}

Command.register('activity', new ActivityModule());
