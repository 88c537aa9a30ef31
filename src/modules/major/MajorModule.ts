import { Command } from '@/core/mvc';
import { AbstractModule } from '@/view';

class MajorModule extends AbstractModule {
  protected override readonly screens = [];
}

Command.register('major', new MajorModule());
