// What an hour brings, or the end of an event, comes to everybody: also to who is away, and when the server wasn't there.
import { expect, it, onTestFinished } from 'vitest';
import { COPPER, JADE } from '@/conf/goods';
import { setSources } from '@/engine/time/sources';
import { DAY } from '@/utils/spans';
import { type LocalWorld, NOON, startWorld, type WorldOptions } from '.';
import { lettersOf } from './features/mail/letters';
import type { Goods } from './game/sheet';
import { Console } from './http/Console';

const REFUSED = 1099;
/** Of January 2027, in the server's time. */
const at = (day: number, hour: number, minute = 0) => Date.UTC(2027, 0, day, hour - 8, minute);

async function begin(options?: WorldOptions) {
  const world = await startWorld(options);
  onTestFinished(() => world.stop());
  return world;
}

it.each<
  [how: string, pass: (world: LocalWorld, restart: () => Promise<LocalWorld>) => LocalWorld | Promise<LocalWorld>]
>([
  [
    'that the server is led on',
    (world) => {
      world.advance(5 * DAY);
      return world;
    },
  ],
  [
    'on which its machine sleeps',
    (world) => {
      setSources({ now: () => NOON + 5 * DAY });
      world.clock.advance(0);
      return world;
    },
  ],
  [
    'on which its machine sleeps, before the world is ended at once',
    async (world, restart) => {
      setSources({ now: () => NOON + 5 * DAY });
      await world.stop();
      return restart();
    },
  ],
  [
    'on which it stands still',
    async (world, restart) => {
      await world.stop();
      setSources({ now: () => NOON + 5 * DAY });
      await (await restart()).stop();
      return restart();
    },
  ],
])('pays the arenas for each evening, and the clans for each night, of five days %s', async (_, pass) => {
  let saved: string | null = null;
  const store = {
    read: async () => saved,
    write: async (text: string) => void (saved = text),
    setAside: async () => {},
  };
  setSources({ now: () => NOON });
  const world = await begin({ store, runs: true });
  const client = await world.client('player');
  await world.client('new');
  await new Console(world).press('clan', '盟友挑戰首領', '');
  client.close();

  const later = await pass(world, () => begin({ store, runs: true, now: NOON + 5 * DAY }));
  const paid = (account: string) =>
    lettersOf(later.player(account, '1')).flatMap(({ title, sendTime, attachment }) => {
      const day = new Date(sendTime + later.clock.offset).getUTCDate();
      const jade = attachment.find(({ id }) => id === JADE)?.num;
      return /競技場|仙盟首領/.test(title) ? `${day} ${title} ${jade}` : [];
    });
  expect(paid('player')).toEqual([
    '6 跨服競技場每日獎勵 80',
    '6 競技場每日獎勵 60',
    // His clan was the first only on some days.
    '7 仙盟首領排名獎勵 200',
    '7 跨服競技場每日獎勵 80',
    '7 競技場每日獎勵 60',
    '8 仙盟首領排名獎勵 80',
    '8 跨服競技場每日獎勵 80',
    '8 競技場每日獎勵 60',
    '9 仙盟首領排名獎勵 200',
    '9 跨服競技場每日獎勵 80',
    '9 競技場每日獎勵 60',
    '10 仙盟首領排名獎勵 200',
    '10 跨服競技場每日獎勵 80',
    '10 跨服競技場每週獎勵 400',
    '10 競技場每日獎勵 60',
    '10 競技場每週獎勵 300',
    '11 仙盟首領排名獎勵 80',
  ]);
  expect(paid('new')).toEqual([]);
});

it('lets a clan member donate once a day, also when he comes as soon as the machine has woken', async () => {
  setSources({ now: () => NOON });
  const world = await begin({ runs: true });
  (await world.client()).close();
  setSources({ now: () => NOON + 3 * DAY });
  const client = await world.client();
  const donate = () => client.call('clanRO', 'donate', 1);
  expect((await donate())[0][0]).not.toBe(REFUSED);
  world.clock.catchUp();
  expect((await donate())[0][0]).toBe(REFUSED);
});

/** Two events that end with the 17th. What he has joined in there is drawn in the evening. */
async function lastDay(join: [method: string, choice: unknown]) {
  const world = await begin();
  const client = await world.client();
  const until = (time: number) => world.advance(time - world.clock.now());
  until(at(16, 19));
  await client.call('festivalRO', ...join);
  until(at(17, 10));
  await client.call('festivalRO', ...join);
  const sent = (name: string) =>
    lettersOf(world.player('player', '1')).flatMap(({ title, attachment }) =>
      title === `${name}獎勵` ? attachment : [],
    );
  return { world, client, until, sent };
}

it.each<[name: string, event: string, take: string, join: Parameters<typeof lastDay>[0]]>([
  ['幸運數字', '6005', 'receiveFestivalLucky', ['festivalLuckySelectNum', [1, 2, 3]]],
  ['祈福抽籤', 'a1013', 'festivalFortuneReceiveAward', ['festivalFortuneSelect', 2]],
])('sends what the last day of %s has brought, unless it was taken', async (name, event, take, join) => {
  const untaken = await lastDay(join);
  untaken.client.close();
  untaken.until(at(18, 1));
  const ofOneDay = untaken.sent(name);
  expect(ofOneDay).not.toEqual([]);

  const taken = await lastDay(join);
  taken.until(at(17, 23));
  await taken.client.call('festivalRO', take);
  taken.until(at(18, 1));
  expect(taken.sent(name)).toEqual([]);

  // Ended by hand, it leaves the award of the day before, too, and pays nothing twice.
  const cutShort = await lastDay(join);
  await new Console(cutShort.world).press('activity', '結束活動 (編號)', event);
  const sum = (all: Goods[]) => all.reduce((total, { num }) => total + num, 0);
  expect(sum(cutShort.sent(name))).toBeGreaterThan(sum(ofOneDay));
  const [[code]] = await cutShort.client.call('festivalRO', take);
  expect(code).toBe(REFUSED);
});

const draw = [
  ['activity', '補滿抽獎次數', ''],
  ['commonActivityRO', 'dailyLottery'],
];

it.each<[title: string, time: number, calls: [object: string, method: string, ...args: unknown[]][], owed: Goods]>([
  ['靈寵賽跑', at(17, 23, 30), [['petRaceRO', 'racePetBet', 1, 1]], { id: 32700001, num: 10 }],
  [
    '開服返利',
    at(16, 12),
    [
      ['openRebateRO', 'bound'],
      ['openRebateRO', 'receiveRebate', 1],
    ],
    { id: 38000002, num: 3666 },
  ],
  ['三才縱橫獎勵', at(23, 12), [], { id: 10100056, num: 390 }],
  ['合服登入獎勵', at(8, 12), [], { id: JADE, num: 100 }],
  ['累計儲值獎勵', at(17, 12), [], { id: 32400011, num: 3 }],
  ['節慶登入獎勵', at(17, 12), [], { id: JADE, num: 60 + 80 + 100 + 280 }],
  // What ends with a day or a stage.
  ['外送訂單獎勵', at(6, 23), [['inn', '外送積分 (分)', '40']], { id: COPPER, num: 3000 }],
  ['鋒芒首領獎勵', at(6, 23), [['activity', '鋒芒首領傷害 (萬)', '2']], { id: 32400031, num: 2 }],
  [
    '鋒芒首領獎勵',
    at(4, 12),
    [
      ['activity', '鋒芒首領傷害 (萬)', '5'],
      ['sharpPlusRO', 'receiveBossAward', 11],
      ['activity', '活動過一天 (編號)', '3010'],
      ['sharpPlusRO', 'strengthenSeal'],
    ],
    { id: 32400032, num: 3 },
  ],
  ['每日抽獎獎勵', at(7, 12), Array(3).fill(draw).flat(), { id: JADE, num: 100 }],
  ['品劍大會初賽獎勵', at(8, 23), [], { id: 10100052, num: 40 * (3 + 4 + 5) }],
  ['神樹首領獎勵', at(9, 23), [['trial', '首領傷害 (萬)', '80']], { id: 10100053, num: 60 }],
  ['三才縱橫初賽獎勵', at(20, 23), [], { id: 10100056, num: 200 + 300 + 400 }],
])('sends by letter what an event that has ended still owes: %s', async (title, time, calls, owed) => {
  const world = await begin();
  const client = await world.client();
  world.advance(time - world.clock.now());
  for (const [object, ...call] of calls) {
    if (object.endsWith('RO')) await client.call(object, ...call);
    else await new Console(world).press(object, call[0], String(call[1]));
  }
  client.close();
  world.advance(DAY);
  await world.client();
  const letters = lettersOf(world.player('player', '1')).filter((letter) => letter.title === title);
  expect(letters.map(({ attachment }) => attachment[0])).toEqual([owed]);
});
