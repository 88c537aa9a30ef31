import { Command } from '@/core/mvc';

/** Screens of the login. */
abstract class LoginCommand<C = any> extends Command<C> {
  static override readonly module = 'login';
}

export class LoginCmd extends LoginCommand {}
export class ReconnectCmd extends LoginCommand {}
export class ServerInfoCmd extends LoginCommand {}
