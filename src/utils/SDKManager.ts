import { notBuilt } from '@/core/mvc';

/** The one way to the publisher's SDK. */
export class SDKManager {
  static enterGame(): void {
    notBuilt('SDKManager.enterGame');
  }

  static createProfile(): void {
    notBuilt('SDKManager.createProfile');
  }

  /** Starts the game anew. */
  static reload(): void {
    notBuilt('SDKManager.reload');
  }
}
