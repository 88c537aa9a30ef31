import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import { Service } from '@/core/mvc';
import { GameApp, LoadingView, TipsView } from '@/core/ui';
import { phoneTime } from '@/engine';
import { ServerInfo } from '@/model/meta/account/ServerInfo';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { FightReplayService } from '@/model/service/pve/fight/FightReplayService';
import { readReplayLink } from '@/model/service/pve/fight/replayLink';
import { LoginCmd, ServerInfoCmd } from '@/modules/login/commands';
import {
  PreAirWarCmd,
  type PreLoginGameCmd,
  PreNotWhiteCmd,
  PreOneTouchCmd,
  PrePuzzleCmd,
  RemoveFloorCmd,
} from '@/modules/pve/commands';
import { page } from '@/platform/page';
import { SDKManager } from '@/platform/SDKManager';
import { ZkOpGameUtil } from '@/platform/ZkOpGameUtil';
import { Console } from '@/utils/Console';
import { DateUtil } from '@/utils/DateUtil';
import { fetchRecord, fetchText } from '@/utils/fetchText';
import { GameResource } from '@/utils/GameResource';
import { StringUtil } from '@/utils/StringUtil';
import { UrlUtil } from '@/utils/UrlUtil';
import { GameAppService } from './GameAppService';
import { NetService } from './NetService';

const LOGIN = 'accountRO';
/** Calls of other objects without which the game doesn't begin. */
const LOGIN_STEPS = ['selectProfile', 'loadFightReplayExternal'];

const MAINTENANCE = '伺服器正在維護中，請稍後再試！';
const VERSION_GONE = '遊戲版本已更新，請退出遊戲重新登入';
const BAD_LINK = '戰報連結無效，請重新複製！';

/** Versions are folders of the asset base. */
const FOLDER = /^[\w-][\w.-]*$/;

type FirstGame = [game: typeof PreLoginGameCmd, level: number];

/** Small games that a new player plays before he logs in, each with its first level. */
const SMALL_GAMES: Record<number, FirstGame> = {
  1: [PreNotWhiteCmd, 1001],
  2: [PreOneTouchCmd, 2001],
  3: [PrePuzzleCmd, 3301],
  5: [PreAirWarCmd, 1001],
};
const OTHER_SMALL_GAME: FirstGame = [RemoveFloorCmd, 4001];

/** What a version switch keeps over the new start of the game. */
interface ReloadData {
  /** None for who watches a linked fight. */
  server: ReturnType<ServerInfo['toRecord']> | undefined;
  newuid: number | undefined;
  /** Versions that were left or loaded since a server last agreed with one: none of them is tried again. */
  versions?: string[];
}

/** The way from the list of servers to an accepted login, and back to it after a loss. */
export class AccountService extends Service {
  private triedVersions: string[] = [];
  private asksNotices = false;
  /** The last try to come back was by the key of the login before. */
  private usesKey = false;

  override onRegister() {
    super.onRegister();
    this.onNotify('REQUEST_REFUSED', ({ data: { object, method } }) => {
      // What went down with the connection is asked for again by the next one.
      if (Service.isConnected() && (object === LOGIN || LOGIN_STEPS.includes(method))) this.loginUnanswered();
    });
  }

  /** Begins the login, once the game has started. */
  async doLogin(): Promise<void> {
    this.takeReloadData();
    if (ClientConfig.recordData) {
      this.watchReplay(ClientConfig.recordData);
      return;
    }
    this.askAddress();
    if (GameData.serverData.selected) {
      this.loginFromServer();
      return;
    }
    if (ClientConfig.isDebugPlatform()) {
      ClientConfig.debug = true;
      GameApp.getInstance().enableDebug();
    }
    this.debug(`accountservice.checkLogin,pid=${ClientConfig.platform_id}`);
    if (ClientConfig.isZkOpGame()) ZkOpGameUtil.reportOppoSdk(ZkOpGameUtil.REPORT_TYPE_GAME_SCENE);

    if (ClientConfig.platform_id > 0) {
      await this.getServerInfo();
      this.doServerLogin();
    } else if (ClientConfig.superData) this.loginFromSuper();
    else if (ClientConfig.userInfo) this.loginPlatform();
    else LoginCmd.start();
  }

  /** Fetches the servers and the player's roles on them. What he has chosen stays chosen. */
  async getServerInfo(): Promise<void> {
    if (ClientConfig.platform_id <= 0) return;
    const platform = ClientConfig.serverPid();
    const [list, roles] = await Promise.all([
      fetchRecord(withTime(GameResource.fill(ClientConfig.SERVER_LIST_URL, platform))),
      this.getRoles(platform),
    ]);
    const { serverData } = GameData;
    // A list that doesn't come leaves the last one standing.
    if (list) serverData.setServerList(list, Number(platform));
    if (roles) serverData.setRoles(roles, Number(platform));
    serverData.checkSelected();
  }

  /** A new player goes straight in; everybody else sees the server screen first, also who may have a role elsewhere. */
  doServerLogin(): void {
    const { selected, userPage, rolesLoaded } = GameData.serverData;
    const isFirst = rolesLoaded && !userPage.servers.length && selected?.status === ServerInfo.STATUS_NEW;
    if (!isFirst || ClientConfig.debug) this.openServers();
    else if (isSmallGameDue()) this.getService(GameAppService).loadConfig();
    else {
      ClientConfig.extra.newuid = 1;
      if (ClientConfig.isZkQd() || ClientConfig.isZkIOS() || ClientConfig.newUidSelectServer) this.openServers();
      else this.checkServerCdn(selected);
    }
  }

  /**
   * Logs in to the server, and switches to the game version that it runs. False while that is under maintenance. Whether it has
   * opened the server itself knows best: the phone's clock may be wrong.
   */
  checkServerCdn(server: ServerInfo): boolean {
    if (isSmallGameDue() && ClientConfig.loginShowSmallGame) {
      Console.info('小游戏模式...');
      this.getService(GameAppService).loadConfig();
      return true;
    }
    ClientConfig.skipSmallGame = true;
    const { serverData } = GameData;
    if (!serverData.isWhiteListed()) {
      this.debug(`${serverData.whiteList} userip:${ClientConfig.userip}`);
      if (server.isMainTain()) {
        TipsView.showAlert(serverData.maintain?.horn || MAINTENANCE);
        this.notify('SOCKET_CLOSE');
        return false;
      }
    }
    if (server.cdn && server.cdn !== ClientConfig.version) {
      this.redirectUrl(server);
      return true;
    }
    if (ClientConfig.extra.newuid !== 1 && server.status === ServerInfo.STATUS_NEW) ClientConfig.extra.hasRole = true;
    SDKManager.selectServer();
    this.loginFromServer(server);
    return true;
  }

  /** Logs in to a server as the player whom the start page has brought. */
  loginFromServer(server = GameData.serverData.selected): void {
    if (!server) return;
    LoadingView.show(0, 1, '正在努力登入遊戲中...');
    GameData.reconnect = false;
    this.forgetPlayer();
    const { extra } = ClientConfig;
    ClientConfig.host = server.domain;
    ClientConfig.port = server.gamePort;
    ClientConfig.sslPort = server.sslPort;
    ClientConfig.platform_id = server.platformId;
    extra.sid = server.sid;
    extra.serverName = server.name;
    extra.hasRole = server.hasRole;
    if (ClientConfig.userInfo) this.loginPlatform();
    else this.login(ClientConfig.uid, '');
    if (ClientConfig.isZkOpGame()) ZkOpGameUtil.reportOppoSdk(ZkOpGameUtil.REPORT_TYPE_BEGIN_CLICK_BTN);
  }

  /** The player whom the publisher's SDK has logged in. */
  loginPlatform(): void {
    this.debug('login platform whitelist pass');
    this.sendLogin('loginPlatform', [ClientConfig.userInfo, ClientConfig.extra], true);
  }

  /** Support staff in a player's role. */
  loginFromSuper(): void {
    const { accountName, superToken, host, port, sslPort, sid } = ClientConfig.superData!;
    if (!GameData.reconnect) this.forgetPlayer();
    Object.assign(ClientConfig, { uid: accountName, host, port, sslPort });
    ClientConfig.extra.sid = sid;
    this.sendLogin('loginSuper', [accountName, superToken, ClientConfig.extra]);
  }

  /** An account of builds without a publisher. */
  login(uid: string, password: string): void {
    this.sendLogin('loginDebug', [uid, password, ClientConfig.extra]);
  }

  /** Logs in again after a lost connection, with the first way in that is at hand. */
  doReconnect(): void {
    if (ClientConfig.recordData) return;
    GameData.reconnect = true;
    const { extra, superData, userInfo, uid, pwd } = ClientConfig;
    const { quicklyLoginName, quicklyLoginTimeout, quicklyLoginKey } = GameData;
    const device = GameData.getDeviceUUID();
    const keyHolds = quicklyLoginName && quicklyLoginKey && Number(quicklyLoginTimeout) > DateUtil.now();
    this.usesKey = !!device && !!keyHolds && !this.isKeyIgnored();
    if (this.usesKey) {
      this.debug('嘗試使用設備ID登入，正常登入...');
      extra.appId = ClientConfig.APP_ID;
      const key = [quicklyLoginName, Number(quicklyLoginTimeout), quicklyLoginKey];
      this.sendLogin('loginDevice', [device, ...key, extra]);
    } else if (superData) {
      this.debug('superData有效，通過超登介面登入...');
      this.loginFromSuper();
    } else if (userInfo) {
      this.debug('UserInfo有效，正常登入...');
      this.loginPlatform();
    } else {
      this.debug('UserInfo無效，本地登入...');
      this.login(uid, pwd);
    }
  }

  /**
   * A step of the login has got no answer of its own. Not every server knows the login by the key: there the player comes back
   * by the way in that he took first. False: there is none left to try.
   */
  loginUnanswered(): boolean {
    const goesOn = GameData.reconnect && this.isKeyIgnored();
    if (goesOn) this.doReconnect();
    else this.loginFailed();
    return goesOn;
  }

  /** A login has come to nothing. The player gets a screen from which he can try again. */
  loginFailed(): void {
    const net = this.getService(NetService);
    if (GameData.reconnect) net.giveUp();
    else if (!GameData.inited) {
      net.close();
      LoadingView.hide();
      // Without a list of servers there is none to return to.
      const hasList = ClientConfig.platform_id > 0 && !ClientConfig.recordData;
      if (!GameData.isBeforeLogin()) {
        if (hasList) this.returnToServers();
        else this.getService(ProfileService).setProfileLoginRefresh();
      }
    }
    this.notify('LOGIN_ERROR');
  }

  /** The sheets are loaded: what the login was made for can begin. */
  afterConfigLoaded(): void {
    if (GameUtil.shTextOn()) Template.fieldReplaceDelegate = (text) => this.wxSHTextFix(text);
    if (ClientConfig.recordData) this.getService(FightReplayService).replayFightExternal();
    else if (isSmallGameDue() && !GameData.loginResult.id) {
      const [game, level] = SMALL_GAMES[ClientConfig.smallGameId] ?? OTHER_SMALL_GAME;
      game.start(level, () => this.leaveSmallGame());
    } else this.getService(ProfileService).selectProfile();
  }

  /** Fetches the notices, unless they are here or on their way. */
  async checkNoticeList(): Promise<void> {
    const { serverData } = GameData;
    if (serverData.noticeLoaded || this.asksNotices || ClientConfig.platform_id <= 0) return;
    this.asksNotices = true;
    const url = GameResource.fill(ClientConfig.NOTICE_LIST_URL, ClientConfig.serverPid());
    const list = await fetchRecord(withTime(url));
    this.asksNotices = false;
    if (list) serverData.setNoticeList(list);
  }

  /** The address decides whether the player passes a server that is closed to others. The login doesn't wait for it. */
  async askAddress(): Promise<void> {
    if (ClientConfig.userip || !ClientConfig.GET_IP_URL) return;
    const address = await fetchText(ClientConfig.GET_IP_URL);
    if (!address) return;
    this.debug(`我的IP：${address}`);
    ClientConfig.userip = address;
    const { serverData } = GameData;
    serverData.checkRefer();
    serverData.checkSelected();
  }

  /** Replaces the words that this edition must not use, each at its first place. */
  wxSHTextFix(text: string): string {
    if (StringUtil.isBlank(text)) return text;
    const type = ClientConfig.wxgameConfig?.textFix;
    // The plain records: making templates would ask for this very fix again.
    for (const fix of Object.values(GameConfig.getSheetMap('textFix'))) {
      if (fix.type === type) text = text.replace(fix.text, () => fix.fixText);
    }
    return text;
  }

  /** Starts the game anew in the version that the server runs, unless that has just been tried. */
  redirectUrl(server: ServerInfo): void {
    this.loadVersion(server.cdn, server);
  }

  /** The server greeted with another game version than this one. */
  switchVersion(version: string): void {
    const { selected } = GameData.serverData;
    if (selected) {
      selected.cdn = version;
      this.redirectUrl(selected);
    } else if (ClientConfig.recordData) this.loadVersion(version);
    else this.refuseVersion();
  }

  /** The server runs this very version, so that from now on any other may be loaded again. */
  acceptVersion(): void {
    this.triedVersions = [];
  }

  /** Connects to the server that a link names, and asks for its fight in place of a login. */
  private watchReplay(recordData: string) {
    Console.info('战报模式，读取战报...');
    const link = readReplayLink(recordData);
    if (!link) {
      TipsView.showBlackAlertAlways(BAD_LINK);
      return;
    }
    const { host, port, sslPort } = link;
    Object.assign(ClientConfig, { host, port, sslPort });
    this.getService(FightReplayService).loadFightReplayExternal();
    this.getService(NetService).connect();
  }

  private loadVersion(version: string, server?: ServerInfo) {
    const { reloadGameVersion } = page;
    const versions = [...this.triedVersions, ClientConfig.version];
    if (typeof reloadGameVersion !== 'function' || !FOLDER.test(version) || versions.includes(version)) {
      this.refuseVersion();
      return;
    }
    const data: ReloadData = {
      server: server?.toRecord(),
      newuid: ClientConfig.extra.newuid,
      versions: [...versions, version],
    };
    reloadGameVersion(version, data);
  }

  private refuseVersion() {
    // Until the player's next try the operator may have mended it.
    this.triedVersions = [];
    if (ClientConfig.recordData) {
      TipsView.showBlackAlertAlways(VERSION_GONE);
      return;
    }
    TipsView.showAlert(VERSION_GONE);
    this.loginFailed();
    this.notify('SOCKET_CLOSE');
  }

  private takeReloadData() {
    const data = page.getReloadGameVersion?.() as ReloadData | null;
    if (!data) return;
    if (data.server) {
      GameData.serverData.restore(data.server);
      // The way to a server leads past the small game.
      ClientConfig.skipSmallGame = true;
    }
    if (data.newuid) ClientConfig.extra.newuid = data.newuid;
    this.triedVersions = data.versions ?? [];
  }

  /** Null when nobody knows. A player who is new everywhere has none. */
  private async getRoles(platform: string): Promise<unknown> {
    const { new_user, uid, QUERY_LOGIN_NAME } = ClientConfig;
    if (Number(new_user) > 0) return {};
    let url = withTime(UrlUtil.appendParam(QUERY_LOGIN_NAME, 'query', 'type'));
    url = UrlUtil.appendParam(url, platform, 'pid');
    url = UrlUtil.appendParam(url, uid, 'uid');
    return fetchRecord(UrlUtil.appendParam(url, new_user, 'new_user'));
  }

  private openServers() {
    this.checkNoticeList();
    ServerInfoCmd.start();
  }

  /** After a switch of the version the client knows only the server that was chosen. */
  private returnToServers() {
    if (!GameData.serverData.serverPages.length) this.getServerInfo();
    ServerInfoCmd.start();
  }

  private leaveSmallGame() {
    ClientConfig.skipSmallGame = true;
    const { selected } = GameData.serverData;
    if (!selected) this.doServerLogin();
    else if (!this.checkServerCdn(selected)) this.openServers();
  }

  /** Another login over loaded data: what belongs to the last player goes. */
  private forgetPlayer() {
    if (!GameData.inited) return;
    GameData.inited = false;
    this.notify('DATA_RESET');
  }

  /** The call waits until the new connection stands. */
  private sendLogin(method: string, args: unknown[], binary = false) {
    const net = this.getService(NetService);
    net.close();
    Service.loginParam = null;
    GameData.loginResult = { id: 0 };
    if (binary) this.rpcBinary(LOGIN, method, args);
    else this.rpc(LOGIN, method, args);
    net.connect();
  }

  /** The key went out, and the server has said neither yes nor no. */
  private isKeyIgnored(): boolean {
    return this.usesKey && !Service.loginParam && !GameData.loginResult.id;
  }

  private debug(line: string) {
    if (ClientConfig.debug) Console.debug(line);
  }
}

function isSmallGameDue(): boolean {
  return ClientConfig.smallGameId > 0 && !ClientConfig.skipSmallGame;
}

/** The operator's lists change: none may come from a store on the way. */
function withTime(url: string): string {
  return UrlUtil.formatUrl(UrlUtil.appendParam(url, phoneTime(), 'timesign'));
}
