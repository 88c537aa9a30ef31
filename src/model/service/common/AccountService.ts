import { notBuilt, Service } from '@/core/mvc';

/** The way from the list of servers to an accepted login. */
export class AccountService extends Service {
  doLogin(): void {
    notBuilt('AccountService.doLogin');
  }

  /** Logs in to the chosen server. */
  loginFromServer(): void {
    notBuilt('AccountService.loginFromServer');
  }

  /** Logs in again to the server that was chosen. */
  doReconnect(): void {
    notBuilt('AccountService.doReconnect');
  }

  afterConfigLoaded(): void {
    notBuilt('AccountService.afterConfigLoaded');
  }
}
