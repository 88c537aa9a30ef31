// What the app's native part gives to the start page: the phone shell's events and the publisher's SDK.
//
// The outer page loads `shell.js` before its own script. It sets `window.sdkBridge`, may set `window.StatusBar` and
// `navigator.splashscreen`, and raises "deviceready", "pause", "resume" and "backbutton" on the document.

export type Answer = (text: string) => void;
export type Failure = (message: string) => void;

export interface SafeArea {
  safeTop?: number;
  safeBottom?: number;
}

/** What `sdkLogin` answers on Android. The login address gets all of its fields in its query, also further ones. */
export interface AndroidUser {
  userId: string;
  /** The operator's login address and the game server ask the publisher whether it holds. */
  access_token: string;
  /** As in "TW". */
  countryCode?: string;
  /** Of the app. */
  appVersion?: string;
}

/** What `sdkLogin` answers on iOS. */
export interface IosUser {
  uid: string;
  token: string;
}

/** What `roleInfoUpdate` and `createRole` get. A field that isn't known yet is empty. */
export interface RoleReport {
  /** Why it comes: a server was chosen, play begins, a role was made, has another name, or has reached another level. */
  type: 'selectServer' | 'enterGame' | 'createProfile' | 'changeName' | 'levelUp';
  serverId: string;
  serverName: string;
  roleId: string;
  roleName: string;
  roleLevel: string;
  vip: string;
  /** The fighting capacity. */
  fc: string;
  /** ms since 1970. */
  createTime: string;
}

/** All texts are JSON. */
export interface SdkBridge {
  getSafeArea(done: (area: SafeArea) => void): void;
  /** Answers an `AndroidUser` or an `IosUser`. */
  sdkLogin(done: Answer, failed: Failure): void;
  /** Keeps the callback that the SDK runs when the player logs out. */
  sdkLogout(loggedOut: () => void, failed: Failure): void;
  /**
   * Gets the order as the game server has made it for code 90201, with whatever fields this SDK asks for. What was paid the
   * player gets from the server, once that has heard of it from the publisher.
   */
  sdkPay(order: string, done: Answer | null, failed: Failure): void;
  /** Gets a `RoleReport`. */
  roleInfoUpdate(role: string, done: Answer | null, failed: Failure): void;
  /** Gets a `RoleReport`, when the server has told of a new role. */
  createRole(role: string, done: Answer | null, failed: Failure): void;
  showAgreement(done: Answer | null, failed: Failure | null): void;
  /** Only where the shell can close the app, share, track or show advertisements. */
  exitApp?(): void;
  /** Gets `{title, imageUrl}`. */
  share?(text: string, done: Answer, failed: Failure): void;
  track?(event: string, data: string): void;
  /** Gets `{id}`, the gift for which the player watches. */
  showAd?(gift: string, done: Answer, failed: Failure): void;
}

declare global {
  interface Window {
    sdkBridge?: SdkBridge;
    StatusBar?: { hide(): void; show(): void };
  }
  interface Navigator {
    splashscreen?: { hide(): void; show(): void };
  }
}
