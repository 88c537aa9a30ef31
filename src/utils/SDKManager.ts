import { notBuilt } from '@/core/mvc';

/** The one way to the publisher's SDK. */
export class SDKManager {
  static selectServer(): void {
    notBuilt('SDKManager.selectServer');
  }

  static enterGame(): void {
    notBuilt('SDKManager.enterGame');
  }

  static createProfile(): void {
    notBuilt('SDKManager.createProfile');
  }

  /** The protagonist has reached another level. */
  static levelUp(): void {
    notBuilt('SDKManager.levelUp');
  }

  /** Reports a step of the player to those who watch how new players fare. */
  static trackSdk(_event: string, _data: object): void {
    notBuilt('SDKManager.trackSdk');
  }

  /** Leads to the operator's customer service. */
  static openService(): void {
    notBuilt('SDKManager.openService');
  }

  /** Closes the app, where its shell can do that. */
  static exitApp(): void {
    (globalThis as any).getSdk?.()?.exitApp?.();
  }

  /** Starts the game anew, with the player whom the SDK knows. */
  static reload(): void {
    (globalThis as any).parent?.setReloadVersionGameData?.(null);
    globalThis.location?.reload();
  }
}
