import { expect, it, onTestFinished } from 'vitest';
import { startWorld, type WorldOptions } from '.';
import { enemiesOf } from './features/fight/fights';
import { attributesOf, warriorOf } from './features/warrior/warriors';
import type { Saved } from './game/Memory';
import { remote } from './game/remote';
import { Console } from './http/Console';

const [JADE, SPIRIT, GONG, LOST] = [10100001, 110100001, 34000001, 99999999];
const PROTAGONIST = 101;
const TAKEOUT = 32;

/** A world that begins with what was saved, and saves into the same place. */
async function worldFrom(save: { text: string | null }, more?: WorldOptions['more']) {
  const store = {
    read: async () => save.text,
    write: async (text: string) => void (save.text = text),
    setAside: () => Promise.reject(new Error('the save was not read')),
  };
  const world = await startWorld({ store, more });
  onTestFinished(() => world.stop());
  const client = await world.client();
  return { world, client, player: world.player('player', '1') };
}

it('gives a saved role what a new feature begins with, once', async () => {
  const save = { text: null };
  const yesterday = await worldFrom(save);
  yesterday.player.bag.take([{ id: GONG, num: 50 }]);
  yesterday.player.bag.give([{ id: SPIRIT, num: 1 }]);
  await yesterday.world.stop();

  const tea = remote({
    playerOwns: { [SPIRIT]: 2, [GONG]: 53 },
    once: { tea: ({ profile }) => void profile.level++ },
    profile: () => ({ cups: 3 }) as object,
  });
  for (const _day of ['today', 'tomorrow']) {
    const { world, client, player } = await worldFrom(save, { 'inn/innRO.tea.ts': tea });
    expect([player.bag.count(SPIRIT), player.bag.count(GONG)]).toEqual([3, 3]);
    expect(client.last(1008)).toMatchObject({ level: 61, cups: 3 });
    await world.stop();
  }
});

it('loads a role from before first goods were noted, without giving them again', async () => {
  const save = { text: null as string | null };
  const first = await worldFrom(save);
  first.player.bag.take([{ id: JADE, num: first.player.bag.count(JADE) }]);
  const items = structuredClone(first.player.bag.items);
  await first.world.stop();

  const saved: Saved = { ...JSON.parse(save.text!), version: 0 };
  const role = saved.roles['player@1'];
  delete role.given;
  role.bag.items[9000] = { ...items[0], id: 9000, templateId: LOST };
  delete role.bag.items[items.find(({ packIndex }) => packIndex === 10)!.id].instance.strengthenLevel;
  const { player } = await worldFrom({ text: JSON.stringify(saved) });
  // Features that have come since add their own first things, to a role of that time as well.
  const gear = (all: typeof items) => all.filter(({ packIndex }) => packIndex === 10);
  expect(gear(player.bag.items)).toEqual(gear(items));
  expect([player.bag.count(JADE), player.bag.count(GONG)]).toEqual([0, 50]);
  expect(player.bag.items.map(({ templateId }) => templateId)).not.toContain(LOST);
});

it('tries again at the next login what could not be given, and lets the player in all the same', async () => {
  let isReady = false;
  const tea = remote({
    once: {
      tea({ bag }) {
        bag.give([{ id: SPIRIT, num: 1 }]);
        if (!isReady) throw new Error('no tea');
      },
    },
  });
  const { world, client, player } = await worldFrom({ text: null }, { 'inn/innRO.tea.ts': tea });
  expect([client.last(1008).level, player.bag.count(SPIRIT)]).toEqual([60, 0]);
  isReady = true;
  await world.client();
  expect(player.bag.count(SPIRIT)).toBe(1);
});

it('lets a feature add a method, attributes, a kind of fight and a switch', async () => {
  let [cups, beaten] = [0, 0];
  const tea = remote({
    methods: { pourTea: () => void cups++ },
    attributes: (add) => add({ hp: 100, name: '茶' }, cups),
    fights: {
      [TAKEOUT]: {
        enemies: () => enemiesOf(TAKEOUT, [101]),
        result: () => ({ reliableList: [{ id: SPIRIT, num: 1 }] }),
        beaten: (_, order) => void (beaten = order),
      },
    },
    worldSwitches: { 再來一杯: () => void cups++ },
  });
  const { world, client, player } = await worldFrom({ text: null }, { 'inn/mailRO.tea.ts': tea });
  const life = () => attributesOf(player, warriorOf(player, PROTAGONIST)).hp;
  const before = life();
  await client.call('mailRO', 'pourTea');
  expect(await new Console(world).press('inn', '再來一杯', '')).toBe('完成');
  expect(life() - before).toBe(200);

  await client.call('innRO', 'initInnTakeoutFight', 7);
  const { id, defender } = client.last(1108);
  expect(defender.warriorList).toHaveLength(1);
  await client.call('fightRO', 'startFight', id);
  expect(beaten).toBe(0);
  await client.call('fightRO', 'fightAward');
  expect([beaten, player.bag.count(SPIRIT)]).toEqual([7, 1]);
});
