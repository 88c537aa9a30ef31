/*
 * Ties the login commands to their mediators and views, and registers them under 'login' as soon
 * as the module is imported. Reconnecting shows as a tip, the other two as scenes. The views come
 * from factories, so loading this creates none of them.
 */
import { Command } from '@/core/mvc';
import { AbstractModule, scene, tip } from '@/view';
import { LoginView } from './account/LoginView';
import { LoginViewMediator } from './account/LoginViewMediator';
import { LoginCmd, ReconnectCmd, ServerInfoCmd } from './commands';
import { ReconnectView } from './reconnect/ReconnectView';
import { ReconnectViewMediator } from './reconnect/ReconnectViewMediator';
import { ServerInfoView } from './server/ServerInfoView';
import { ServerInfoViewMediator } from './server/ServerInfoViewMediator';

class LoginModule extends AbstractModule {
  protected override readonly screens = [
    tip(ReconnectCmd, ReconnectViewMediator, () => new ReconnectView()),
    scene(LoginCmd, LoginViewMediator, () => new LoginView()),
    scene(ServerInfoCmd, ServerInfoViewMediator, () => new ServerInfoView()),
  ];
}

Command.register('login', new LoginModule());
