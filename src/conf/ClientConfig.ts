/** The player whom the publisher's SDK logged in, as the platform login sends him on. */
export interface UserInfo {
  token: string;
  uid: string;
  pf: string;
  appId: string;
  countryCode?: string;
  gid?: string;
}

/** A picture that the publisher wants to be seen before the login. */
export interface SdkNotice {
  image: string;
  /** Nobody passes it. */
  is_force?: boolean;
  /** A tap leads to the partner's other program, where the build has one. */
  is_skip?: boolean;
}

/** Logs an operator into a player's role, past the server screen. */
export interface SuperData {
  accountName: string;
  superToken: string;
  host: string;
  port: number;
  sslPort: number;
  sid: string;
}

/** Builds for platforms without a shell of their own, each with its login type. */
const MINI_GAMES = ['zk_wx', 'zk_qg', 'zk_qq', 'zk_ly', 'zk_op', 'zk_xm', 'zk_vv', 'zk_ali', 'zk_bd', 'zk_tt'];

/** What the client is told before and while it runs: by the start page, by the login, and by a few screens. */
export class ClientConfig {
  // The stage in design pixels. Layouts are made for heights from the shortest one to 1580.
  static width = 720;
  static height = 1280;
  static designHeightMin = 1280;
  static readonly designHeightMax = 1580;
  static safeTop = 0;
  static safeBottom = 0;

  // This build and where it runs
  static version = '';
  /** Names the channel, and the folder of its agreement and privacy pictures. */
  static loginType = '';
  static locale = 'zh_TW';
  static isbn: string | null = null;
  static signature = true;
  static worker = false;
  static debug = false;
  static debugPlatform = false;
  /** The game server is spoken to in the clear only where this is switched off, as on a developer's machine. */
  static ssl = true;
  /** Payment is open although no SDK has logged the player in. */
  static bank = false;
  /** The operators' web pages. */
  static gmPath = '';

  // The entry data
  static timesign = '';
  static libversion = '';
  static assets = '';
  /** Versions whose scripts lie on the device. */
  static nativeAssetsVersionMap: Record<string, string> = {};

  // The operator's addresses; "{0}" takes `serverPid()`
  static GET_IP_URL = '';
  static NOTICE_LIST_URL = '';
  static QUERY_LOGIN_NAME = '';
  static SERVER_LIST_URL = '';
  /** The operator's domains: a link to a fight may name a server in one of them, and no other. */
  static domains: readonly string[] = [];

  // The player's login
  static uid = '';
  static userip = '';
  static userInfo: UserInfo | null = null;
  static superData: SuperData | null = null;
  /** Last argument of every login call. */
  static extra: { sid?: string; newuid?: number; inviteCode?: string; [more: string]: unknown } = {};
  static APP_ID = '';
  static pwd = '';
  static new_user: number | string | null = null;
  /** A new player picks his server himself. */
  static newUidSelectServer = false;

  // The game server
  static host = '';
  static port = 0;
  static sslPort = 0;

  // Pictures and boxes of the login screens
  static SHOW_AGREE = false;
  static logoName = '';
  static loadingBgName = '';
  static loginTopName = '';
  static loginName = '';
  static agreementImageCount = 0;
  static privacyImageCount = 0;
  static showJianXiu = false;
  static sdkNotice: SdkNotice | null = null;

  // Small game before the login; 0: none
  static smallGameId = 0;
  static skipSmallGame = false;
  static loginShowSmallGame = false;

  // Switches of the running game
  /** Plays one recorded fight: no reconnecting, and from the result the only way is to see it again. */
  static recordData: string | null = null;
  static showKefu = false;
  /** Where the customer service is reached. */
  static serviceUrl = '';
  /** The game's id on a mini-program platform, and the platform's page on which it is added to the home page. */
  static miniProgramId = '';
  static addHomeUrl = '';
  static showFeatureOpen = true;
  static banInput = false;
  static isInDramaTransition = false;
  static wxgameConfig: { textFix: string } | null = null;

  // Developers' switches
  static debugRole = false;
  static debugAstar = false;
  static debugFight = false;
  static speedable = false;

  private static platform = 0;
  private static entryPlatform = 0;

  /** The entry data's platform; after a server is chosen, that server's. Above 0, servers and notices are fetched. */
  static get platform_id(): number {
    return ClientConfig.platform;
  }

  static set platform_id(id: number) {
    ClientConfig.platform = Number(id) || 0;
    ClientConfig.entryPlatform ||= ClientConfig.platform;
  }

  /** The operator's lists are kept by the entry data's platform, whatever server was chosen since. */
  static serverPid(): string {
    return String(ClientConfig.entryPlatform);
  }

  static isDebugPlatform(): boolean {
    return ClientConfig.debugPlatform;
  }

  static isSsl(): boolean {
    return ClientConfig.ssl;
  }

  static bankAvailable(): boolean {
    return ClientConfig.bank;
  }

  static getGmPath(): string {
    return ClientConfig.gmPath;
  }

  /** The phone app: its SDK logs in and shows agreement and privacy policy. */
  static isZk(): boolean {
    return ClientConfig.loginType === 'kvt_android' || ClientConfig.isZkIOS();
  }

  static isZkIOS(): boolean {
    return ClientConfig.loginType === 'zk_ios';
  }

  static isZkQd(): boolean {
    return ClientConfig.loginType === 'zk_qd' || ClientConfig.isVivo();
  }

  /** Its achievements are reported through the channel. */
  static isVivo(): boolean {
    return ClientConfig.loginType === 'zk_qd_vivo';
  }

  static isZkMiniGame(): boolean {
    return MINI_GAMES.includes(ClientConfig.loginType);
  }

  static isZkWxGame(): boolean {
    return ClientConfig.loginType === 'zk_wx';
  }

  static isZkQgGame(): boolean {
    return ClientConfig.loginType === 'zk_qg';
  }

  static isZkQQGame(): boolean {
    return ClientConfig.loginType === 'zk_qq';
  }

  static isZkLYMiniGame(): boolean {
    return ClientConfig.loginType === 'zk_ly';
  }

  static isZkOpGame(): boolean {
    return ClientConfig.loginType === 'zk_op';
  }

  static isZkAliGame(): boolean {
    return ClientConfig.loginType === 'zk_ali';
  }

  static isZkBdGame(): boolean {
    return ClientConfig.loginType === 'zk_bd';
  }

  /** Known by what the platform puts into the page. */
  static isTTMiniGame(): boolean {
    return 'tt' in globalThis;
  }

  static isWmWxGame(): boolean {
    return ClientConfig.loginType === 'wm_wx';
  }

  /** WeChat keeps a club of the game's players. */
  static hasGameClub(): boolean {
    return ClientConfig.isZkWxGame() || ClientConfig.isWmWxGame() || ClientConfig.isZkLYMiniGame();
  }

  /** How much of its spare height the stage has: 0 on the lowest, 1 on the tallest. */
  static get heightShare(): number {
    const { height, designHeightMin: least, designHeightMax: most } = ClientConfig;
    return Math.max(0, Math.min(1, (height - least) / (most - least)));
  }
}
