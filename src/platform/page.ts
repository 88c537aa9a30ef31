import type { Fn } from '@/engine';

/** What the start page and the publisher's script may have put beside the game. Each platform has only some of it. */
interface Page {
  /** Takes the start picture away. */
  hideImg(): void;
  /** The same for the phone's own splash screen. */
  hideNativeLoading(): void;
  postAccessLog(event: string, text: string, trace?: string): void;
  reportGamePlay(): void;
  reload(): void;
  /** Starts the game anew in another version, which finds the data in `getReloadGameVersion`. */
  reloadGameVersion(version: string, data: object): void;
  getReloadGameVersion(): object | null;
  /** May change where the server is. */
  hostAndPortHook(): void;

  getSdk(): Record<string, Fn | undefined> | null;
  createRole(role: object): void;
  sdkRoleInfo(role: object): void;
  /** Start pages of older apps call neither of the two. */
  sdkPay(order: unknown, done?: () => void, failed?: () => void): void;
  sdkError(message: string): void;
  sdkAgreeMent(): void;
  sdkPrivacy(): void;
  doLogout(): void;
  wx: { restartMiniProgram?: unknown };

  open: Window['open'];
  location: Location;
  parent: { setReloadVersionGameData?(data: null): void };
}

export const page = globalThis as Partial<Page>;
