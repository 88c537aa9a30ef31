import { expect, it, onTestFinished } from 'vitest';
import { startWorld, type WorldOptions } from '.';
import type { Store } from './game/Memory';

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
  expect(codes[0]).toBe(997);
  expect(codes.slice(1, 4)).toEqual([103, 105, 104]);
  expect(codes.at(-1)).toBe(1009);
  expect(client.last(1008)).toMatchObject({ name: '', level: 1, account: 'new' });
});

it('refuses a login without the publisher’s seal, an unknown method and arguments that make no sense', async () => {
  const here = await world();
  const client = await here.client();
  const sent = await client.call('accountRO', 'loginPlatform', { uid: 'player', token: 'x' }, { sid: '1' });
  expect(sent).toEqual([[1002, null]]);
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

it('keeps a role over a restart, and gives it the fields that it lacks', async () => {
  const store = memoryStore();
  const first = await startWorld({ store });
  const client = await first.client('new');
  await client.call('profileRO', 'create', client.last(997).id, '渡河人', 101);
  await first.stop();

  const saved = JSON.parse(store.text!);
  delete saved.roles['new@1'].profile.vip;
  store.text = JSON.stringify(saved);
  const again = await (await world({ store })).client('new');
  expect(again.last(1008)).toMatchObject({ name: '渡河人', vip: 0 });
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
