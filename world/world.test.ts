import { expect, it, onTestFinished, vi } from 'vitest';
import { setSources } from '@/engine/time/sources';
import { DAY, MINUTE } from '@/utils/spans';
import { Luck } from '../test/rough/Luck';
import { type LocalWorld, NOON, startWorld, type WorldOptions } from '.';
import { expectBadCalls, watchBadCalls } from './game/badCalls';
import { sumGoods } from './game/goods';
import { Memory, type Store } from './game/Memory';
import type { Player } from './game/Player';

/** Has a seal that only its own world makes. */
const ACCEPTED = 997;
const [PILLS, PILL] = [201002, 32000001];

async function world(options: WorldOptions = {}) {
  const started = await startWorld(options);
  onTestFinished(() => started.stop());
  return started;
}

function memoryStore(): Store & { text: string | null; aside: boolean } {
  return {
    text: null,
    aside: false,
    async read() {
      return this.text;
    },
    async write(text) {
      this.text = text;
    },
    async setAside() {
      this.aside = true;
    },
  };
}

it('lets a player in and loads his profile in one list', async () => {
  const client = await (await world()).client('new');
  const codes = client.messages.map(([code]) => code);
  expect(codes[0]).toBe(ACCEPTED);
  expect(codes.slice(1, 4)).toEqual([103, 105, 104]);
  expect(codes.at(-1)).toBe(1009);
  expect(client.last(1008)).toMatchObject({ name: '', level: 1, account: 'new' });
});

it.each<WorldOptions>([{}, { everyday: true }])(
  'plays the same game, whether its beginning is made or copied: %o',
  async (options) => {
    const begin = async (own: WorldOptions) => {
      const luck = new Luck(7);
      setSources({ chance: () => luck.next(), dice: luck });
      const played = await world({ ...options, ...own });
      const client = await played.client('player');
      const look = () => {
        const { roles, shared } = played.memory.saved;
        const { secret, ...others } = shared;
        return JSON.stringify([roles, others, client.messages.filter(([code]) => code !== ACCEPTED), luck.state]);
      };
      const first = look();
      // What waits for its time comes, too.
      played.advance(2 * DAY);
      await client.settle();
      return [first, look()];
    };
    const [made, copied, copiedAgain] = [await begin({}), await begin({}), await begin({})];
    // With features of its own, be they none, a world shares nothing.
    const madeAnew = await begin({ more: {} });
    const isSame = (other: string[]) => other.map((text, i) => text === made[i]);
    expect([copied, copiedAgain, madeAnew].map(isSame)).toEqual(Array(3).fill([true, true]));
  },
);

it('lets nobody change what others begin with', () => {
  const memory = new Memory();
  const toys: string[] = ['top'];
  const chestOf = (role: object) => memory.open(role, 'chest', () => ({ toys }));
  chestOf({}).toys.pop();
  expect(chestOf({}).toys).toEqual(['top']);
});

it('leaves an area as it was when a step fails, also without what it began with', () => {
  const memory = new Memory();
  const states = {};
  const chest = () => memory.open(states, 'chest', (): Record<string, number> => ({ silver: 1 }));
  delete chest().silver;
  memory.beginStep();
  chest().gold = 1;
  memory.undoStep();
  expect(chest()).toEqual({});
});

it('gives the same objects back what they held when a step fails: a timer may know them', () => {
  const memory = new Memory();
  const states = {};
  const hall = () => memory.open(states, 'hall', () => ({ teams: [{ leader: 'cat', members: ['cat', 'owl'] }] }));
  const [team] = hall().teams;
  memory.beginStep();
  Object.assign(hall().teams[0], { leader: 'owl', fights: true }).members.shift();
  hall().teams = [];
  memory.open(states, 'yard', () => ({}));
  memory.undoStep();
  expect(hall().teams[0]).toBe(team);
  expect(team).toEqual({ leader: 'cat', members: ['cat', 'owl'] });
  expect(states).toEqual({ hall: { teams: [team] } });
});

it('refuses a login without the publisher’s seal, an unknown method and arguments that make no sense', async () => {
  const here = await world();
  const client = await here.client();
  const sent = await client.call('accountRO', 'loginPlatform', { uid: 'player', token: 'x' }, { sid: '1' });
  expect(sent).toEqual([[1002, null]]);
  expectBadCalls('profileRO.toString', 'profileRO.finishGuide');
  for (const [method, args] of [
    ['toString', []],
    ['finishGuide', ['one']],
    ['selectProfile', [-1]],
  ] as const) {
    const [[code, refusal]] = await client.call('profileRO', method, ...args);
    expect(code).toBe(1099);
    expect(refusal).toMatchObject({ object: 'profileRO', method, text: expect.any(String) });
  }
});

it.each([
  { method: 'nothing', args: [], expected: [], fault: 'bad call mailRO.nothing: nobody has built this yet' },
  { method: 'readMail', args: ['one'], expected: [], fault: 'bad call mailRO.readMail: not a whole number' },
  { method: 'readMail', args: [-1], expected: ['mailRO.readMail'], fault: 'was none' },
])('fails a test with "$fault"', async ({ method, args, expected, fault }) => {
  const client = await (await world()).client();
  const end = watchBadCalls();
  expectBadCalls(...expected);
  await client.call('mailRO', method, ...args);
  expect(end).toThrow(fault);
});

it('keeps a role over a restart, and gives it the fields that it lacks', async () => {
  const store = memoryStore();
  const first = await startWorld({ store });
  const client = await first.client('new');
  await client.call('profileRO', 'create', client.last(ACCEPTED).id, '渡河人', 101);
  await first.stop();

  const saved = JSON.parse(store.text!);
  delete saved.roles['new@1'].profile.vip;
  store.text = JSON.stringify(saved);
  const again = await (await world({ store })).client('new');
  expect(again.last(1008)).toMatchObject({ name: '渡河人', vip: 0 });
});

it.each<[how: string, end: (world: LocalWorld, store: { text: string | null }) => Promise<void>]>([
  ['with a goodbye', (first) => first.stop()],
  ['without one', (_, store) => vi.waitFor(() => expect(store.text).toContain(`"templateId":${PILL}`))],
])('gives who has played for long what he had, and no more, after an evening that ended %s', async (_, end) => {
  const store = memoryStore();
  const first = await world({ store, everyday: true });
  await (await first.client()).call('shopRO', 'buy', PILLS, 50);
  const owned = ({ bag }: Player) => sumGoods(bag.items.map(({ templateId, num }) => ({ id: templateId, num })));
  const before = owned(first.player('player', '1'));
  await end(first, store);

  const later = await world({ store: { ...store, write: async () => {} }, everyday: true, now: NOON + 5 * MINUTE });
  await later.client();
  const player = later.player('player', '1');
  expect(owned(player)).toEqual(before);
  expect(player.bag.count(PILL)).toBe(50);
  expect(player.profile.logoutTime).toBe(NOON);
});

it('forgets with a restart the teams that waited for timers', async () => {
  const store = memoryStore();
  const first = await startWorld({ store });
  const client = await first.client('player');
  await client.call('fishContestRO', 'createTeam');
  await first.stop();

  const again = await (await world({ store })).client('player');
  expect((await again.call('fishContestRO', 'checkTeamExist')).map(([code]) => code)).toEqual([1660]);
});

it('never begins before what it has saved, however far it was moved ahead', async () => {
  const store = memoryStore();
  const first = await startWorld({ store });
  first.advance(DAY);
  await first.stop();
  expect((await world({ store })).clock.now()).toBe(NOON + DAY);
});

it('closes no server with a restart that has opened before', async () => {
  const store = memoryStore();
  const isOpen = async (now: number) => {
    const begun = await startWorld({ store, now });
    const opens = begun.operator.openTimeOf(begun.operator.server('6')!);
    await begun.stop();
    return opens <= now;
  };
  expect([await isOpen(NOON), await isOpen(NOON + 3_600_000)]).toEqual([false, true]);
});

it('sets a save aside that it can’t read, and begins anew', async () => {
  const store = memoryStore();
  store.text = '{"roles":';
  const client = await (await world({ store })).client('new');
  expect(store.aside).toBe(true);
  expect(client.last(1008).name).toBe('');
});

it('takes everything back that a refused call has changed', async () => {
  const here = await world();
  const client = await here.client('new');
  const player = here.player('new', '1');
  const jade = player.bag.count(10100001);
  expect(() =>
    here.step(() => {
      player.bag.take([{ id: 10100001, num: 1 }]);
      player.bag.take([{ id: 10100011, num: 1e9 }]);
    }),
  ).toThrow('銅錢不足');
  await client.settle();
  expect(player.bag.count(10100001)).toBe(jade);
  expect(client.last(1403)).toBeUndefined();
});

it('gives uses back with time and once a day, and sells only as many as the VIP level allows', async () => {
  const noon = Date.UTC(2030, 0, 2, 4);
  const here = await world({ now: noon });
  const client = await here.client();
  const player = here.player('player', '1');
  const stamina = player.counter(2000);
  stamina.spend(20);
  here.advance(12 * 60_000);
  expect(stamina.left).toBe(102);

  const arena = player.counter(2001);
  arena.spend(10);
  expect(() => arena.spend()).toThrow('次數不足');
  const jade = player.bag.count(10100001);
  here.step(() => arena.buy(3));
  expect([arena.left, jade - player.bag.count(10100001)]).toEqual([3, 20 + 30 + 40]);
  expect(() => here.step(() => arena.buy(3))).toThrow('購買次數已達上限');
  await client.settle();
  expect(client.last(1530)).toMatchObject({ templateId: 2001, value: 3, buyCount: 3 });

  here.advance(12 * 3_600_000);
  expect([arena.left, arena.bought]).toEqual([10, 0]);
});

it('sends the first of two players with one account away', async () => {
  const here = await world();
  const first = await here.client();
  const second = await here.client();
  expect([first.closed, first.last(1000)]).toEqual([true, null]);
  expect((await second.call('profileRO', 'randomName', 1))[0][0]).toBe(1013);
});

it('plays what goes wrong on the way', async () => {
  const here = await world({ now: Date.UTC(2030, 0, 2) });
  const client = await here.client();
  here.faults.lose(1013);
  expect(await client.call('profileRO', 'randomName', 1)).toEqual([]);
  here.faults.refuse('稍後再試', 'randomName');
  expect(await client.call('profileRO', 'randomName', 1)).toEqual([
    [1099, { object: 'profileRO', method: 'randomName', text: '稍後再試' }],
  ]);
  here.faults.delay = 500;
  const answer = client.call('profileRO', 'randomName', 1);
  await Promise.resolve();
  setTimeout(() => here.clock.advance(500));
  expect((await answer).map(([code]) => code)).toEqual([1013]);

  here.faults.delay = 0;
  await here.restart(1000);
  expect(client.closed).toBe(true);
  const refused = here.socket();
  await new Promise((done) => refused.addEventListener('error', done));
  here.clock.advance(1000);
  expect((await here.client()).last(1008).name).toBe(client.last(1008).name);
});

it.each([
  { harm: 'cutBefore', isDone: false, closed: true, codes: [] },
  { harm: 'cutAfter', isDone: true, closed: true, codes: [] },
  { harm: 'refuse', isDone: false, closed: false, codes: [1099] },
  { harm: 'loseAnswer', isDone: true, closed: false, codes: [] },
] as const)('aims $harm at one call', async ({ harm, isDone, closed, codes }) => {
  const here = await world();
  const client = await here.client('new');
  here.faults.aim(harm, 'create');
  expect(await client.call('profileRO', 'randomName', 1)).toHaveLength(1);
  const sent = await client.call('profileRO', 'create', client.last(ACCEPTED).id, '阿青', 1);
  expect([sent.map(([code]) => code), client.closed]).toEqual([codes, closed]);
  expect(here.player('new', '1').profile.name).toBe(isDone ? '阿青' : '');
});

it('lets no message overtake another, nor the end of the connection', async () => {
  const here = await world({ now: Date.UTC(2030, 0, 2) });
  const client = await here.client();
  const player = here.player('player', '1');
  client.messages.length = 0;
  here.faults.delay = 500;
  player.push(1013, '先');
  here.faults.delay = 0;
  player.push(1013, '後');
  player.connection!.close();
  const end = client.comes(-1);
  here.clock.advance(500);
  await end;
  expect(client.messages.map(([, name]) => name)).toEqual(['先', '後']);
});

it.each([
  ['11010119900307123X', 1012, 2],
  ['110101199003071', 1011, '身份資訊核驗未通過，請檢查後重試！'],
  ['110101202403071234', 1012, 1],
  ['110101199002301234', 1011, '身份資訊核驗未通過，請檢查後重試！'],
  ['110101900307123', 1012, 2],
])('reads the age from the identity number %s', async (number, code, answer) => {
  const client = await (await world({ now: Date.UTC(2030, 0, 2) })).client('unverified');
  expect(client.last(102)).toBe(0);
  expect(await client.call('profileRO', 'auth', '秤伯', number)).toEqual([[code, answer]]);
});
