// The way into the game and a few things to do there, played against the world and written down frame by frame.
import { Channel } from '../../src/conf/ChannelConstants';
import { type LocalWorld, startWorld } from '../../world';
import { type Message, Reader } from '../../world/game/framing';

export interface Line {
  text: string;
  /** Of what the server sends; the client's frames have none. */
  code?: number;
}

const EXTRA = { switchUserBtn: '1', sid: '1', serverName: '竹影江湖', hasRole: false };
const FIRST_SCENE = 1001;
const SHOP = 201;
const FREE_COINS = 201001;
const JADE_PACK = 101;
const FLOOR = 24;

/** How much of a payload is shown: so many entries of a list, and records so deep. */
interface Size {
  entries: number;
  depth: number;
}

const BRIEF: Size = { entries: 1, depth: 1 };
const WHOLE: Size = { entries: 4, depth: 5 };

/** The rest of a long list or text is left out, and of what lies too deep only the braces stay. */
function shorten(value: unknown, { entries, depth }: Size): unknown {
  if (typeof value === 'string' && value.length > 24) return `${value.slice(0, 20)}…`;
  if (Array.isArray(value)) {
    const first = value.slice(0, entries).map((one) => shorten(one, { entries, depth }));
    return value.length > entries ? [...first, '…'] : first;
  }
  if (value?.constructor !== Object) return value;
  if (depth < 1 && Object.keys(value).length) return '{…}';
  const fields = Object.entries(value).map(([key, one]) => [key, shorten(one, { entries, depth: depth - 1 })]);
  return Object.fromEntries(fields);
}

const lineOf = ([code, payload]: Message, size = BRIEF): Line => ({
  code,
  text: `[${code},${JSON.stringify(shorten(payload ?? null, size)).replace(/"(\{…\}|…)"/g, '$1')}]`,
});

/** From the opened socket to the first scene of a new player. */
async function playLogin(world: LocalWorld): Promise<Line[]> {
  const lines: Line[] = [];
  const socket = world.socket();
  const reader = new Reader();
  let key = 0;
  let loginId = 0;
  socket.onmessage = ({ data }) => {
    for (const message of reader.read(typeof data === 'string' ? data : new Uint8Array(data))) {
      const [code, payload] = message;
      if (code === 1) key = payload as number;
      if (code === 997) loginId = (payload as { id: number }).id;
      lines.push(lineOf(message));
    }
  };
  const answers = async () => {
    do await new Promise((done) => setTimeout(done));
    while (world.isBusy);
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
  return lines;
}

/** A letter, two purchases, a line in the chat and a fight. */
async function playCalls(world: LocalWorld): Promise<Line[]> {
  const client = await world.client('player');
  const lines: Line[] = [];
  const call = async (object: string, method: string, args: unknown[], size = BRIEF) => {
    lines.push({ text: JSON.stringify(['key', object, method, args]).replace('"key"', 'key') });
    for (const message of await client.call(object, method, ...args)) lines.push(lineOf(message, size));
  };
  await call('mailRO', 'getMailList', []);
  await call('mailRO', 'attach', [[1], false]);
  await call('shopRO', 'getShopInfo', [SHOP, 0]);
  await call('shopRO', 'buy', [FREE_COINS, 1]);
  await call('payRO', 'getPayInfo', [JADE_PACK, 1]);
  await call('chatRO', 'chatMsg', [{ channel: Channel.WORLD, content: '有人嗎？' }, true, true], WHOLE);
  await call('trialRO', 'attackTowerPoint', [FLOOR, false], WHOLE);
  const { id } = client.last(1108);
  await call('fightRO', 'startFight', [id], WHOLE);
  await call('fightRO', 'quickEnd', [id], WHOLE);
  await call('fightRO', 'fightAward', []);
  client.close();
  return lines;
}

export interface Transcripts {
  login: Line[];
  calls: Line[];
}

export async function playTranscripts(): Promise<Transcripts> {
  const world = await startWorld();
  const transcripts = { login: await playLogin(world), calls: await playCalls(world) };
  await world.stop();
  return transcripts;
}
