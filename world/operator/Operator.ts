import { DAY } from '@/utils/spans';
import type { Edition } from '../../unversion/edition';
import { shared } from '../game/area';
import { profileOf } from '../game/profile';
import { Refusal } from '../game/Refusal';
import { seal } from '../game/secrets';
import type { World } from '../game/World';
import { accountOf } from './accounts';
import { notices } from './notices';
import { NEW, type Server, SMOOTH, servers } from './servers';

const PLATFORM_ID = 1001;
/** Servers on one page of the list. */
const PAGE = 20;

export interface Request {
  path: string;
  query: URLSearchParams;
  rawQuery: string;
  /** Where the client reached this world, as "localhost:8080". */
  host: string;
  /** The client's own address. */
  address: string;
}

export interface Answer {
  status: number;
  type: string;
  body: string;
}

/** How an endpoint misbehaves until it is told otherwise. */
export interface EndpointFault {
  delay?: number;
  status?: number;
  body?: string;
}

type Endpoint = (request: Request) => string | Promise<string>;

const historyOf = shared('servers', ({ startTime }) => ({ begun: startTime }));

/** The operator's addresses outside of the game server: entry data, lists of servers and notices, the access log. */
export class Operator {
  /** By path, as "/api/pub/getServerList". */
  readonly faults = new Map<string, EndpointFault>();
  /** The raw query of each line that the access log got. */
  readonly accessLog: string[] = [];
  servers: Server[] = servers;
  notices = notices;
  /** Client addresses that enter also during maintenance. */
  whiteList: string[] = [];
  /** Shown in place of the client's own address. */
  clientAddress: string | null = null;
  /** Read out to whom a server under maintenance refuses. */
  horn = '';
  /** Where the servers of another game version listen, by that version. */
  readonly ports = new Map<string, number>();
  /** Where the operators' own pages are served. */
  gmPort = 0;
  /** What this world sets otherwise than the edition's own settings. */
  edition: Partial<Edition> = {};
  /** Follows every address of the asset base, and changes whenever one of its files does. */
  stamp = () => String(this.world.startTime);

  private readonly endpoints: Record<string, Endpoint> = {
    '/kvtLogin.php': (request) => this.login(request),
    '/zkLogin.php': (request) => this.login(request),
    '/replayEntry.php': ({ host }) => this.entryData(host),
    '/api/pub/getServerList': (request) => this.serverList(request),
    '/api/pub/getNoticeList': () => JSON.stringify({ noticeList: this.notices }),
    '/api/pub/queryLoginInfo': (request) => this.roles(request),
    '/api/pub/getip': ({ address }) => this.clientAddress ?? address,
    '/zemlog.php': ({ rawQuery, query }) => {
      this.accessLog.push(rawQuery);
      this.world.log(`access log: ${query.get('logtype')} ${query.get('logdata')}`);
      return '';
    },
  };

  constructor(private readonly world: World) {}

  /** Null where the path is none of the operator's. */
  async answer(request: Request): Promise<Answer | null> {
    if (!Object.hasOwn(this.endpoints, request.path)) return null;
    const { delay = 0, status = 200, body } = this.faults.get(request.path) ?? {};
    if (delay) await new Promise<void>((done) => this.world.clock.after(delay, done));
    const text = body ?? (status === 200 ? await this.endpoints[request.path](request) : '');
    return { status, type: text.startsWith('{') ? 'application/json' : 'text/plain', body: text };
  }

  /** The settings that the start pages read, with this world's addresses. */
  editionFor(name: Edition['name'], host: string): Edition {
    const { domain } = splitHost(host);
    const at = (path: string) => `http://${host}${path}`;
    return {
      name,
      LOGIN_URL: at(name === 'ios' ? '/zkLogin.php' : '/kvtLogin.php'),
      REPLAY_ENTRY_URL: at('/replayEntry.php'),
      SERVER_LIST_URL: at('/api/pub/getServerList?pid={0}'),
      NOTICE_LIST_URL: at('/api/pub/getNoticeList?pid={0}'),
      QUERY_LOGIN_NAME: at('/api/pub/queryLoginInfo'),
      GET_IP_URL: at('/api/pub/getip'),
      LOG_URL: at('/zemlog.php'),
      SERVICE_URL: at('/shell/service.html'),
      DEBUG_ASSETS_URL: null,
      GM_URL: this.edition.debugPlatform ? `http://${domain}:${this.gmPort}/` : undefined,
      domains: [domain],
      appId: '1',
      gameId: '1',
      appVersion: '1.0.1',
      nativeAssetsVersionMap: {},
      ssl: false,
      bank: true,
      ...this.edition,
    };
  }

  /** What changes a role at will is refused, unless this world is a debug platform. */
  needDebugPlatform() {
    if (!this.edition.debugPlatform) throw new Refusal('只有除錯平台可以這樣做');
  }

  isWhiteListed(address: string): boolean {
    return this.whiteList.includes(this.clientAddress ?? address);
  }

  server(sid: string): Server | undefined {
    return this.servers.find((server) => server.sid === sid);
  }

  /** Fills the list with further servers, each a day older than the one before. */
  addServers(total: number) {
    const { length } = this.servers;
    const more = Array.from({ length: Math.max(0, total - length) }, (_, i): Server => {
      const sid = String(length + i + 1);
      return { sid, name: `${sid}服`, status: SMOOTH, opens: -(500 + i) * DAY };
    });
    this.servers = [...this.servers, ...more];
  }

  /** A restart closes no server that has opened before. */
  openTimeOf(server: Server): number {
    return historyOf(this.world).begun + server.opens;
  }

  /** The publisher has signed an account in: this proves it to the game server. */
  token(account: string): Promise<string> {
    return seal(this.world, `token ${account}`);
  }

  /** Lets support staff into a player's account. */
  superToken(account: string): Promise<string> {
    return seal(this.world, `super ${account}`);
  }

  private async login({ query, host }: Request): Promise<string> {
    const account = query.get('uid') ?? '';
    const token = query.get('access_token') ?? query.get('token');
    if (token !== (await this.token(account))) return JSON.stringify({ error: '登入已失效，請重新登入！' });
    return this.entryData(host);
  }

  /** What the game starts with. */
  private entryData(host: string): string {
    return JSON.stringify({
      version: this.world.versions.game,
      libversion: this.world.versions.engine,
      assets: `http://${host}/assets/`,
      timeVer: this.stamp(),
      platform_id: PLATFORM_ID,
      openTime: Math.floor(this.world.startTime / 1000),
      openLink: '',
      signInFaceBook: '0',
      signInDiscord: '0',
    });
  }

  private serverList({ host }: Request): string {
    const { domain, port } = splitHost(host);
    const entries = this.servers.map((server) => ({
      id: server.sid,
      sid: server.sid,
      name: server.name,
      status: String(server.status),
      openTime: String(Math.floor(this.openTimeOf(server) / 1000)),
      domain,
      gamePort: String(this.ports.get(server.cdn ?? '') ?? port),
      sslPort: String(this.ports.get(server.cdn ?? '') ?? port),
      cdn: server.cdn ?? '',
    }));
    const page = (name: string, startIndex: number, list: typeof entries) => ({
      name,
      startIndex,
      endIndex: startIndex + list.length - 1,
      servers: list,
    });
    const pages = [
      page(
        '最新推薦服',
        0,
        entries.filter(({ status }) => status === String(NEW)),
      ),
    ];
    for (let i = 0; i < entries.length; i += PAGE) {
      pages.push(page(`${i + 1}-${i + PAGE}服`, i + 1, entries.slice(i, i + PAGE)));
    }
    pages.push(page('預備服', entries.length + 1, []));
    const refer = this.servers.filter(
      (server) => server.status === NEW && this.openTimeOf(server) <= this.world.clock.now(),
    );
    return JSON.stringify({
      pages,
      refer: refer.map(({ sid }) => sid),
      whiteList: this.whiteList,
      maintain: { horn: this.horn },
    });
  }

  /** The roles of an account, by server. */
  private roles({ query }: Request): string {
    const account = query.get('uid') ?? '';
    const { visits = {} } = accountOf(account);
    const roles: Record<string, object> = {};
    for (const { sid } of this.servers) {
      if (!Object.hasOwn(visits, sid) && !this.world.hasRole(account, sid)) continue;
      const { name, level, logoutTime } = this.world.step(() => profileOf(this.world.player(account, sid)));
      const time = logoutTime || this.world.startTime - (visits[sid] ?? 0) * DAY;
      roles[sid] = { profileName: name, level, time: this.dateText(time), avatarUrl: '', loginCount: 1 };
    }
    return JSON.stringify(roles);
  }

  /** "2030-01-31 18:05:00", as clocks show it where the server stands. */
  private dateText(time: number): string {
    return new Date(time + this.world.clock.offset).toISOString().slice(0, 19).replace('T', ' ');
  }
}

function splitHost(host: string) {
  const [domain, port = '80'] = host.split(/:(?=\d+$)/);
  return { domain, port };
}
