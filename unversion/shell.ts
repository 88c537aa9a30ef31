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

export interface SdkBridge {
  getSafeArea(done: (area: SafeArea) => void): void;
  /** Answers the login as JSON text. */
  sdkLogin(done: Answer, failed: Failure): void;
  /** Keeps the callback that the SDK runs when the player logs out. */
  sdkLogout(loggedOut: () => void, failed: Failure): void;
  sdkPay(json: string, done: Answer | null, failed: Failure): void;
  roleInfoUpdate(json: string, done: Answer | null, failed: Failure): void;
  createRole(json: string, done: Answer | null, failed: Failure): void;
  showAgreement(done: Answer | null, failed: Failure | null): void;
  /** Only where the shell can close the app, share, track or show advertisements. */
  exitApp?(): void;
  share?(json: string, done: Answer, failed: Failure): void;
  track?(event: string, json: string): void;
  showAd?(json: string, done: Answer, failed: Failure): void;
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
