import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { type Refusal, Service } from '@/core/mvc';
import { findLoss, loss } from '@/core/mvc/scripts';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { loader, reportFault } from '@/engine';
import { AccountService } from './AccountService';

const configUrl = () => `${ClientConfig.version}/config.json`;

declare module '@/core/mvc' {
  interface Answers {
    1099: Refusal; // a call was refused
  }
}

/** What belongs to the game as a whole: its sheets, and requests that the server refuses. */
export class GameAppService extends Service {
  /** The sheets that are in; a login that comes back needs them no second time. */
  private loaded = '';

  override onRegister() {
    super.onRegister();
    this.onRpc(1099, this.setRefused);
  }

  /** Fetches the sheets while the player hasn't logged in yet. If they don't come, the login asks again. */
  preloadConfig(): void {
    loader.load(configUrl(), null, null, 'json', 4);
  }

  /** Loads the sheets of this version; then the login goes on. */
  loadConfig(): void {
    const url = configUrl();
    if (this.loaded === url) {
      this.getService(AccountService).afterConfigLoaded();
      return;
    }
    loader.load(url, (file: unknown) => {
      try {
        GameConfig.load(file);
        this.loaded = url;
      } catch (fault) {
        reportFault(fault, url);
        loader.clearRes(url);
        this.askAgain();
        return;
      }
      this.getService(AccountService).afterConfigLoaded();
    });
  }

  private async askAgain() {
    await findLoss();
    const context = new AlertContext(loss.text, () => this.loadConfig(), false, 'center');
    context.singleton = context.closeYes = true;
    AlertView.alert(context);
  }

  /** The answer to any request that has no answer of its own for this. A button that waits is free again. */
  private setRefused(refusal: Refusal) {
    if (refusal.text) TipsView.showAlert(refusal.text);
    this.notify('REQUEST_REFUSED', refusal);
  }
}
