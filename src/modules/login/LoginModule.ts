import { Command } from '@/core/mvc';
import { AbstractModule } from '@/view';

class LoginModule extends AbstractModule {
  protected override readonly screens = [];
}

Command.register('login', new LoginModule());
