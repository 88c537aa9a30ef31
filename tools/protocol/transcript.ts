// A login as it happens: played against the world, and written down frame by frame.
import { startWorld } from '../../world';
import { Reader } from '../../world/game/framing';

export interface Line {
  text: string;
  /** Of what the server sends; the client's frames have none. */
  code?: number;
}

const EXTRA = { switchUserBtn: '1', sid: '1', serverName: '竹影江湖', hasRole: false };
const FIRST_SCENE = 1001;

const isRecord = (value: unknown): value is Record<string, unknown> => value?.constructor === Object;

/** Long lists with their first entry alone, and what lies deeper only by its name. */
function shorten(value: unknown, depth: number): unknown {
  if (typeof value === 'string' && value.length > 24) return `${value.slice(0, 20)}…`;
  if (Array.isArray(value)) return value.length > 1 ? [shorten(value[0], depth), '…'] : value;
  if (!isRecord(value)) return value;
  if (depth < 1 && Object.keys(value).length) return '{…}';
  return Object.fromEntries(Object.entries(value).map(([key, one]) => [key, shorten(one, depth - 1)]));
}

const print = (code: number, payload: unknown) =>
  `[${code},${JSON.stringify(shorten(payload, 1)).replace(/"(\{…\}|…)"/g, '$1')}]`;

/** From the opened socket to the first scene of a new player. */
export async function playLogin(): Promise<Line[]> {
  const world = await startWorld();
  const lines: Line[] = [];
  const socket = world.socket();
  const reader = new Reader();
  let key = 0;
  let loginId = 0;
  socket.onmessage = ({ data }) => {
    for (const [code, payload] of reader.read(typeof data === 'string' ? data : new Uint8Array(data))) {
      if (code === 1) key = payload as number;
      if (code === 997) loginId = (payload as { id: number }).id;
      lines.push({ code, text: print(code, payload) });
    }
  };
  const answers = async () => {
    for (let last = -1; last !== lines.length; ) {
      last = lines.length;
      await new Promise((done) => setTimeout(done, 50));
    }
  };
  const call = (...rest: unknown[]) => {
    const text = JSON.stringify([key, ...rest]);
    lines.push({ text });
    socket.send(text);
    return answers();
  };
  await answers();
  const token = await world.operator.token('new');
  const user = { token, uid: 'new', pf: 'kvt_android', countryCode: 'TW', appId: '7' };
  await call('accountRO', 'loginPlatform', [user, EXTRA]);
  await call('profileRO', 'selectProfile', [loginId]);
  await call('pveRO', 'enter', [FIRST_SCENE, 0, true]);
  await call();
  socket.close();
  await world.stop();
  return lines;
}
