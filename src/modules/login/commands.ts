import { Command } from '@/core/mvc';

/** Screens of the login. */
abstract class LoginCommand<C = undefined> extends Command<C> {
  static override readonly module = 'login';
}

export class LoginCmd extends LoginCommand {}
export class ReconnectCmd extends LoginCommand {
  /** One picture of each folder brings the others with it. */
  override initRes(): string[] {
    return ['ui/kit/panel.png', 'ui/main/connect_circle.png', 'ui/other/warning.png'];
  }
}
/** Where the player chooses a server and logs in. The context is what happens when the screen can't be had. */
export class ServerInfoCmd extends LoginCommand<() => void> {
  override notOpened() {
    this.context();
  }
}
