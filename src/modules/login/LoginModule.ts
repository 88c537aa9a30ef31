import { Command } from '@/core/mvc';
import { AbstractModule, tip } from '@/view';
import { ReconnectCmd } from './commands';
import { ReconnectView } from './reconnect/ReconnectView';
import { ReconnectViewMediator } from './reconnect/ReconnectViewMediator';

class LoginModule extends AbstractModule {
  protected override readonly screens = [tip(ReconnectCmd, ReconnectViewMediator, () => new ReconnectView())];
}

Command.register('login', new LoginModule());
