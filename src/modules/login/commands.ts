import { Command } from '@/core/mvc';

/** Screens of the login. */
abstract class LoginCommand<C = undefined> extends Command<C> {
  static override readonly module = 'login';
  override readonly isVital = true;
}

export class LoginCmd extends LoginCommand {}
export class ReconnectCmd extends LoginCommand {
  /** What is still missing when the line is lost may not come before it is back. */
  override readonly needsCommon = false;

  /** One picture of a folder brings the others with it, but not on a line so bad that they come one by one. */
  override initRes(): string[] {
    const sign = ['circle', 'lantern', 'text', 'd'].map((part) => `ui/main/connect_${part}.png`);
    return ['ui/kit/panel.png', ...sign, 'ui/other/warning.png'];
  }
}
/** Where the player chooses a server and logs in. Nobody gets past its consent box and its notices without it. */
export class ServerInfoCmd extends LoginCommand {
  override initRes(): string[] {
    return ['ui/server/round_notice.png'];
  }
}
