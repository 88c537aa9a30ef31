// The settings of an edition: addresses, ids and shipped versions. They stand in `android.js` and `ios.js`, plain
// scripts that set `window.edition`, so that a deployment changes them without a build.

export interface Edition {
  name: 'android' | 'ios';
  /**
   * Set by builds for another channel or a mini-game platform, in place of the app's own. An Android login sends it as `pf`; old
   * apps go on sending the old value until they are updated.
   */
  loginType?: string;
  LOGIN_URL: string;
  /** Gives the entry data without a login, to whoever watches a linked fight. */
  REPLAY_ENTRY_URL: string;
  SERVER_LIST_URL: string;
  NOTICE_LIST_URL: string;
  QUERY_LOGIN_NAME: string;
  GET_IP_URL: string;
  /** The operator's access log. */
  LOG_URL: string;
  /** The customer service. Without it the settings have no button for it. */
  SERVICE_URL?: string;
  /** The game's id on a mini-program platform, and the platform's page on which it is added to the home page. */
  miniProgramId?: string;
  ADD_HOME_URL?: string;
  /** Takes the place of the entry data's asset base, for trying out assets. */
  DEBUG_ASSETS_URL: string | null;
  /** The operator's domains. A link to a fight may name a game server in one of them, and no other. */
  domains: string[];
  /** Told to the game server. */
  appId: string;
  gameId?: string;
  /** Sent to the login endpoint where the SDK's answer has none. */
  appVersion?: string;
  /** Versions that lie in the app's package. */
  nativeAssetsVersionMap: Record<string, string>;
  /** Shows the box for the agreement on the server screen. */
  showAgree?: boolean;
  /** Pages of the agreement and of the privacy policy that the game shows itself. */
  agreementPages?: number;
  privacyPages?: number;
  /** A new player picks his server himself. */
  newUidSelectServer?: boolean;
  /** Players can't type names and clan announcements of their own. The chat stays open. */
  banInput?: boolean;
  /** The type of those rows of the sheet "textFix" that replace words which this edition must not use. */
  textFix?: string;
  /** A picture that stands before the login until it is closed. */
  notice?: { image: string; is_force?: boolean; is_skip?: boolean };
  /** A game that only new players meet, before the login: 1 white tiles, 2 one stroke, 3 puzzle, 4 tile removal, 5 air war. */
  smallGame?: number;
  /** Offers it to everybody who comes by the server screen, and not only to new players. */
  smallGameForAll?: boolean;
  /** Payment is open although no SDK has logged the player in: for a developer's machine. */
  bank?: boolean;
  /** Set on test platforms only. */
  debugPlatform?: boolean;
  /** The operators' web pages, which open over the game there. Ends with a slash. */
  GM_URL?: string;
  /** The game server of builds without a list of servers. */
  host?: string;
  port?: number;
  /** False only where the game server has no certificate, as on a developer's machine. */
  ssl?: boolean;
}

declare global {
  interface Window {
    edition: Edition;
    /** Both of `floor.js`, which has told the player already when his browser is too old. */
    isTooOld: boolean;
    tellUnplayable(): void;
  }
}
