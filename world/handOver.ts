import { ClientConfig } from '@/conf/ClientConfig';
import type { LocalWorld } from '.';
import type { Frame } from './game/framing';
import { LocalSocket } from './game/LocalSocket';
import { sheetsAsJson } from './sheets';

/** Nothing but the key. */
const HEARTBEAT = /^\[-?\d+\]$/;
const HEARTBEAT_ANSWER = '[4,';
const { fetch } = globalThis;

/** A body of the browser's own takes real time to read, in which that of a test would run on. */
const answerOf = (body: string, status = 200, headers = {}) =>
  Object.assign(new Response(null, { status, headers }), { text: async () => body });

/**
 * Does what the start page does once the publisher has signed an account in, and lets the client of the same program reach
 * the world by its own addresses. The login can begin: `AccountService.doLogin()`.
 */
export async function handOver(world: LocalWorld, account: string, sent: (frame: Frame) => void = () => {}) {
  const asked: string[] = [];
  let answer = () => {};
  let unanswered = 0;

  class Socket extends LocalSocket {
    constructor() {
      super(world);
      unanswered = 0;
      this.addEventListener('message', (event) => {
        if (String((event as MessageEvent).data).startsWith(HEARTBEAT_ANSWER) && --unanswered <= 0) answer();
      });
      this.addEventListener('close', () => answer());
    }
    override send(frame: Frame) {
      if (HEARTBEAT.test(String(frame))) unanswered++;
      sent(frame);
      super.send(frame);
    }
  }
  const answerFetch = async (url: string, options?: RequestInit) => {
    const { pathname: path, searchParams: query, search } = new URL(url, 'http://world');
    if (path.endsWith('/config.json')) return answerOf(sheetsAsJson());
    const request = { path, query, rawQuery: search.slice(1), host: 'world', address: '127.0.0.1' };
    const official = await world.busyWith(world.operator.answer(request));
    if (!official) return fetch(url, options);
    asked.push(path.slice(path.lastIndexOf('/') + 1));
    return answerOf(official.body, official.status, { date: new Date(world.clock.now()).toUTCString() });
  };
  Object.assign(globalThis, { WebSocket: Socket, fetch: answerFetch });

  const { NOTICE_LIST_URL, QUERY_LOGIN_NAME, SERVER_LIST_URL, GET_IP_URL } = world.operator.editionFor(
    'android',
    'world',
  );
  Object.assign(ClientConfig, { NOTICE_LIST_URL, QUERY_LOGIN_NAME, SERVER_LIST_URL, GET_IP_URL });
  Object.assign(ClientConfig, {
    version: world.versions.game,
    loginType: 'kvt_android',
    platform_id: 1001,
    uid: account,
    userInfo: { uid: account, token: await world.operator.token(account), pf: 'kvt_android', appId: '1' },
    userip: '',
    extra: {},
  });
  return {
    /** The operator's addresses that the client has asked, by their last part. */
    asked,
    /** The server answers in order, so the answer to the last heartbeat comes after all others. */
    answered: () => new Promise<void>((done) => void (answer = done)),
  };
}
