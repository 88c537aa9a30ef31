import { ClientConfig } from '@/conf/ClientConfig';
import { Updater } from '@/model/meta/Updater';
import { ServerInfo } from './ServerInfo';
import { ServerPage } from './ServerPage';

/** What the operator tells before the login. Those of kind 0 stand on the server screen. */
export interface Notice {
  id: number;
  title: string;
  content: string;
  contentType: number;
  type: number;
  sortId: number;
}

const LOGIN_NOTICE = 0;

/** The list of servers, the chosen one and the notices. */
export class ServerData extends Updater {
  selected: ServerInfo | null = null;
  /** By platform id and `sid`, as "1001_7". */
  serverMap: Record<string, ServerInfo> = {};
  /** The tabs of the list, the player's own servers first. */
  serverPages: ServerPage[] = [];
  userPage = new ServerPage('我的伺服器', [], 0, true);
  /** Servers that the operator recommends, the newest first. */
  refer: ServerInfo[] = [];
  /** Client addresses that enter at any time. */
  whiteList: string[] = [];
  maintain: { horn?: string } | null = null;
  /** The operator has said on which servers the player has roles. */
  rolesLoaded = false;
  notices: Notice[] = [];
  noticeLoaded = false;

  private referSids: string[] = [];

  /**
   * Takes the operator's list. A server that was known stays the same object, so that the player's choice and the rows of
   * an open list hold.
   */
  setServerList(json: any, platformId: number): void {
    const known = this.serverMap;
    this.serverMap = {};
    const read = (entry: any) => {
      const key = `${platformId}_${entry?.sid}`;
      // A recommended server stands on two pages.
      if (this.serverMap[key]) return this.serverMap[key];
      const server = known[key] ?? new ServerInfo();
      server.setEntry(entry ?? {});
      server.platformId = platformId;
      this.serverMap[key] = server;
      return server;
    };
    const pages = listOf(json?.pages).map(
      (page) =>
        new ServerPage(String(page?.name ?? ''), listOf(page?.servers).map(read), Number(page?.startIndex) || 0),
    );
    this.serverPages = [this.userPage, ...pages];
    this.userPage.servers = this.userPage.servers.filter((server) => this.isListed(server));
    this.referSids = listOf(json?.refer).map(String);
    this.whiteList = listOf(json?.whiteList).map(String);
    this.maintain = json?.maintain ?? null;
    this.checkRefer();
  }

  /** Takes the player's roles by `sid`; the server that he left last comes first. */
  setRoles(json: any, platformId: number): void {
    const servers: ServerInfo[] = [];
    for (const [sid, role] of Object.entries(json ?? {})) {
      const server = this.serverMap[`${platformId}_${sid}`];
      if (!server) continue;
      server.setRole(role);
      servers.push(server);
    }
    this.userPage.servers = servers.sort((a, b) => b.logoutTime - a.logoutTime);
    this.rolesLoaded = true;
  }

  /** Chooses a server that was kept over a new start, before any list is there. */
  restore(record: ReturnType<ServerInfo['toRecord']>): void {
    const server = new ServerInfo();
    server.setData(record);
    this.serverMap[`${server.platformId}_${server.sid}`] = server;
    this.selected = server;
  }

  /** Proposes a server, unless the player has one that still exists. */
  checkSelected(): void {
    if (!this.selected || !this.isListed(this.selected)) {
      this.selected = this.userPage.servers[0] ?? this.getReferServer();
    }
    this.update();
  }

  /** What can be recommended depends on the client's address, which may come after the list. */
  checkRefer(): void {
    const servers = Object.values(this.serverMap);
    this.refer = servers
      .filter((server) => this.referSids.includes(server.sid) && this.isOpen(server))
      .sort((a, b) => b.openTime - a.openTime);
  }

  /** The server for a new player. */
  getReferServer(): ServerInfo | null {
    if (this.refer.length) return this.refer[0];
    const open = Object.values(this.serverMap).filter((server) => this.isOpen(server) && !server.isMainTain());
    return open.reduce<ServerInfo | null>((newest, s) => (newest && newest.openTime >= s.openTime ? newest : s), null);
  }

  isWhiteListed(): boolean {
    return ClientConfig.userip !== '' && this.whiteList.includes(ClientConfig.userip);
  }

  setNoticeList(json: any): void {
    this.notices = listOf(json?.noticeList)
      .filter((notice) => Number(notice?.type) === LOGIN_NOTICE)
      .map(({ id, title, content, contentType, sortId }) => ({
        id: Number(id) || 0,
        title: String(title ?? ''),
        content: String(content ?? ''),
        contentType: Number(contentType) || 0,
        type: LOGIN_NOTICE,
        sortId: Number(sortId) || 0,
      }));
    this.noticeLoaded = true;
    this.update();
  }

  getServerNoticeById(id: number): Notice | null {
    return this.notices.find((notice) => notice.id === id) ?? null;
  }

  /** The list doesn't depend on who plays. */
  override dropData(): void {}

  /** Nothing was fetched yet. */
  clear(): void {
    super.dropData();
  }

  private isOpen(server: ServerInfo): boolean {
    return !server.isHide() || this.isWhiteListed();
  }

  private isListed(server: ServerInfo): boolean {
    return this.serverMap[`${server.platformId}_${server.sid}`] === server;
  }
}

function listOf(value: unknown): any[] {
  return Array.isArray(value) ? value : [];
}
