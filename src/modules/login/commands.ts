import { Command } from '@/core/mvc';

/** Screens of the login. */
abstract class LoginCommand<C = undefined> extends Command<C> {
  static override readonly module = 'login';
  override readonly isVital = true;
}

export class LoginCmd extends LoginCommand {}
export class ReconnectCmd extends LoginCommand {
  /** One picture of each folder brings the others with it. */
  override initRes(): string[] {
    return ['ui/kit/panel.png', 'ui/main/connect_circle.png', 'ui/other/warning.png'];
  }
}
/** Where the player chooses a server and logs in. Nobody gets past its consent box and its notices without it. */
export class ServerInfoCmd extends LoginCommand {
  override initRes(): string[] {
    return ['ui/server/round_notice.png'];
  }
}
