import { afterAll, describe, expect, it } from 'vitest';
import { DAY, HOUR, MINUTE, WEEK } from '@/utils/spans';
import { startWorld, type WorldOptions } from '../..';
import { count, int, optional } from '../../game/args';
import type { Store } from '../../game/Memory';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { RowOf } from '../../game/sheet';
import { Console } from '../../http/Console';
import { addRows, row } from '../../sheets';
import { lettersOf } from '../mail/letters';
import { progress, questsOf } from '../quests/quests';
import { activity, giveQuests, Ladder, Ranking, ShopWares, Wares } from './blocks';
import { type ActivityRow, FOR_EVER, runAt, type Times } from './schedule';

/** A Wednesday's midnight on the server, and its noon. */
const MIDNIGHT = Date.UTC(2027, 0, 5, 16);
const NOON = MIDNIGHT + 12 * HOUR;
const [JADE, COPPER, TOKEN] = [10100001, 10100011, 38000002];
const copper = (num: number) => [{ id: COPPER, num }];

describe('the schedule', () => {
  const feast: Times = { runs: 18 * HOUR, rests: 6 * HOUR };
  const race: Times = {
    runs: DAY,
    stages: [
      [2, 3 * MINUTE],
      [1, 57 * MINUTE],
    ],
  };
  it.each<[string, Times, number, object]>([
    ['waits for its first run', feast, -1, { status: 1, launchTime: 0, stopTime: 18 * HOUR, runCount: 0 }],
    ['runs from its launch', feast, 0, { status: 2, nextOpenTime: DAY }],
    [
      'rests with the times of the next run',
      feast,
      18 * HOUR,
      { status: 1, launchTime: DAY, nextOpenTime: DAY, runCount: 1 },
    ],
    ['begins again at once without a rest', race, DAY, { status: 2, stage: 2, launchTime: DAY, runCount: 1 }],
    ['repeats its stages', race, 5 * HOUR + 3 * MINUTE, { stage: 1, stageTime: 5 * HOUR + 3 * MINUTE }],
    ['closes after its only run', { runs: DAY, rests: FOR_EVER }, DAY, { status: 3, nextOpenTime: 0 }],
    ['runs once for a week when it has no times', {}, WEEK, { status: 3, stopTime: WEEK }],
  ])('%s', (_, times, now, run) => {
    expect(runAt(times, { launchTime: 0, runCount: 0 }, now)).toMatchObject(run);
  });
});

// A regatta, made of every block. It is on its second day.
const packRows = [
  { id: 99003, type: 1, subType: 199, payId: 2, limitBuy: 1, limitType: 1, otherAwards: copper(3) },
  { id: 99004, type: 1, subType: 199, limitBuy: 1, limitType: 2, otherAwards: copper(4) },
];
const stages: Times['stages'] = [
  [1, 20 * HOUR],
  [2, 4 * HOUR],
];
const removals = [
  addRows<ActivityRow & { id: number }>('activity', [
    { id: 9999, name: '賽龍舟', begins: -DAY, runs: 3 * DAY, stages, group: [4, 5] },
  ]),
  addRows('shopItem', [{ id: 99001, type: 1, payId: 2 }, { id: 99002, type: 1, payId: 4 }, ...packRows]),
  addRows<RowOf<'quests'> & { id: number }>('quests', [
    { id: 990001, type: 99, needType: 'rowing', next: 990002 },
    { id: 990002, type: 99, needType: 'rowing' },
  ]),
];
afterAll(() => removals.map((remove) => remove()));

async function regattaWorld(options: WorldOptions = {}) {
  const regatta = activity(9999);
  const heard: string[] = [];
  const boatOf = regatta.area('boat', () => ({ days: 0, deeds: [] as unknown[] }));
  regatta.on({
    start: () => void heard.push('start'),
    stage: (world, before) => void heard.push(`stage ${before} to ${regatta.run(world).stage}`),
    stop: () => void heard.push('stop'),
    leave: (player) => void heard.push(`leave after ${boatOf(player).days}`),
    login: (player) => void boatOf(player).days++,
    paid: (player, money) => void boatOf(player).deeds.push(money),
    spent: (player, goods) => void boatOf(player).deeds.push(goods),
    progress: (player, needType) => void boatOf(player).deeds.push(needType),
  });
  const prizes = new Ladder(regatta, 'boatPrizes', {
    rungs: [1, 2].map((need) => ({ id: need, need, awards: copper(need), paidAwards: copper(10 * need) })),
    measure: (player) => boatOf(player).days,
  });
  const stall = new Wares(regatta, 'boatStall', {
    wares: [
      { id: 1, awards: copper(1), limit: 1, per: 'day' },
      { id: 2, awards: copper(2), costs: [{ id: JADE, num: 5 }], limit: 3 },
      { id: 3, awards: copper(3), shopItem: 99002, limit: 1, per: 'week' },
    ],
    sold: (_, { templateId, bought }) => void heard.push(`sold ${templateId}: ${bought}`),
  });
  const packs = new ShopWares(regatta, packRows);
  const ranking = new Ranking(regatta, 'boatRank', {
    title: '賽龍舟',
    top: 1000,
    awards: [1, 10].map((upTo) => ({ upTo, awards: copper(100 / upTo) })),
  });
  giveQuests(regatta, { type: 99, daily: true, lapses: 4402 });
  const rules = remote({
    activities: [regatta],
    methods: {
      sprint: (player) => regatta.need(player, 2),
      claim: takes([int], (player, id) => prizes.claim(player, id)),
      claimAll: (player) => prizes.claimAll(player),
      buy: takes([int, optional(count, 1)], (player, id, num) => stall.buy(player, id, num)),
      buyPack: takes([int], (player, id) => packs.buy(player, id)),
    },
    paidGoods: { ...stall.paidGoods, ...packs.paidGoods, 99001: prizes.paidTrack(() => {}) },
  });

  const world = await startWorld({ now: NOON, more: { 'activity/boatRO.ts': rules }, ...options });
  const client = await world.client();
  const player: Player = world.player('player', '1');
  world.step(() => player.bag.give([{ id: TOKEN, num: 1000 }]));
  /** The copper that a call has brought, or its refusal. */
  const outcome = async (object: string, method: string, ...args: unknown[]) => {
    const before = player.bag.count(COPPER);
    const refusal = (await client.call(object, method, ...args)).find(([code]) => code === 1099);
    return refusal ? (refusal[1] as { text: string }).text : player.bag.count(COPPER) - before;
  };
  /** What the client is told of the regatta: code, status and stage. */
  const told = async (change: () => unknown) => {
    await client.settle();
    client.messages.length = 0;
    await change();
    await client.settle();
    return client.messages.flatMap(([code, record]: any) =>
      record?.id === 9999 ? [[code, record.status, record.stage]] : [],
    );
  };
  return {
    world,
    client,
    player,
    regatta,
    boatOf,
    ranking,
    heard,
    told,
    ask: (method: string, ...args: unknown[]) => outcome('boatRO', method, ...args),
    pay: (id: number) => outcome('payRO', 'useToken', id, 1),
    press(name: string, value = '9999') {
      const operator = new Console(world);
      const whole = operator.state.groups.flatMap(({ switches }) => switches).find((one) => one.startsWith(name))!;
      return operator.press('activity', whole, value);
    },
  };
}

describe('the calendar', () => {
  it('tells each stage, and of a long leap only the outcome', async () => {
    const { world, client, regatta, heard, told, ask } = await regattaWorld();
    expect(client.last(1008).areas.circleActivityGroupData).toContainEqual({ activityId: 9999, sid: '1', group: 4 });
    expect([regatta.day(world), await ask('sprint')]).toEqual([2, '不在活動的這個階段']);
    expect(await told(() => world.advance(8 * HOUR))).toEqual([[1302, 2, 2]]);
    expect(await ask('sprint')).toBe(0);

    expect((await told(() => world.advance(400 * DAY))).join(' ')).toBe('1301,1,0 1301,2,2');
    const start = client.messages.findLast(([, record]: any) => record?.id === 9999)![1];
    expect(start).toMatchObject({ runCount: 133, circleActivityGroupList: [{ group: 5 }] });
    expect(heard).toEqual(['start', 'stage 1 to 2', 'stop', 'leave after 1', 'start']);
  });

  it('obeys the operator, and remembers that over a restart', async () => {
    let saved: string | null = null;
    const store: Store = {
      read: async () => saved,
      write: async (text) => void (saved = text),
      setAside: async () => {},
    };
    const { world, regatta, told, press, ask } = await regattaWorld({ store });
    expect(await told(() => press('活動下一階段'))).toEqual([[1302, 2, 2]]);
    expect(await told(() => press('結束活動'))).toEqual([[1301, 3, 0]]);
    expect([await ask('claim', 1), await press('活動過一天')]).toEqual(['活動已經結束！', '活動不在進行中']);
    expect(await told(() => world.advance(WEEK))).toEqual([]);
    expect(await told(() => press('開啟活動', '9990-9999'))).toEqual([[1301, 2, 1]]);
    expect(await told(() => press('活動過一天'))).toEqual([[1302, 2, 1]]);
    expect(await press('開啟活動', 'a9999')).toBe('沒有這個活動：a9999');
    const run = { ...regatta.run(world) };
    expect(run).toMatchObject({ launchTime: NOON + 6 * DAY, runCount: 1 });

    await world.stop();
    const later = await regattaWorld({ store, now: NOON + WEEK + HOUR });
    expect([later.regatta.run(later.world), later.heard]).toEqual([run, []]);
  });

  it('counts deeds during a run, and begins anew also for one who was away', async () => {
    const { world, client, player, boatOf, heard, pay } = await regattaWorld();
    await pay(99002);
    world.step(() => progress(player, 'rowing'));
    world.advance(DAY);
    expect(boatOf(player)).toEqual({ days: 2, deeds: [{ id: TOKEN, num: 100 }, 100, 'rowing'] });

    player.connection!.cut();
    await client.settle();
    world.advance(2 * DAY);
    expect(heard.slice(-3)).toEqual(['stop', 'leave after 2', 'start']);
    await world.client();
    await world.client();
    expect(boatOf(player)).toEqual({ days: 1, deeds: [] });
  });
});

describe('the blocks', () => {
  it('let each rung of a ladder be claimed once on each track', async () => {
    const { world, ask, pay } = await regattaWorld();
    expect([await ask('claim', 2), await ask('claim', 3)]).toEqual(['獎勵尚未達成', '獎勵不存在']);
    expect([await ask('claim', 1), await ask('claim', 1)]).toEqual([1, '獎勵已領取']);
    expect([await pay(99001), await pay(99001)]).toEqual([0, '禮包已購買或已過期']);
    world.advance(DAY);
    expect([await ask('claimAll'), await ask('claimAll')]).toEqual([10 + 2 + 20, '沒有可領取的獎勵']);
    world.advance(DAY);
    expect(await ask('claimAll')).toBe(1);
  });

  it('send what is left of a ladder by letter, once, also to who is away', async () => {
    const { world, player, ask, pay } = await regattaWorld();
    const sent = () => lettersOf(player).flatMap(({ title, attachment }) => (title === '賽龍舟獎勵' ? attachment : []));
    await pay(99001);
    world.advance(DAY);
    await ask('claim', 1);
    player.connection!.cut();
    world.advance(DAY);
    expect(sent()).toEqual(copper(2 + 20));
    // He misses the next run.
    world.advance(6 * DAY);
    expect(sent()).toEqual(copper(2 + 20));
  });

  it('let nothing lapse of which no page tells', async () => {
    const { world } = await regattaWorld();
    const rules = world.remotes.all('activities').flatMap(({ hooks }) => hooks.flatMap(({ lapses }) => lapses ?? []));
    const isTold = (id: number) => /不再保留|不再補發|失效|本屆有效|直到/.test(row('rule', id)?.content ?? '');
    expect(rules.filter((id) => !isTold(id))).toEqual([]);
  });

  it('sell wares within their limits', async () => {
    const { world, player, heard, ask, pay, press } = await regattaWorld();
    const jade = player.bag.count(JADE);
    expect([await ask('buy', 1), await ask('buy', 1)]).toEqual([1, '購買次數不足']);
    expect([await ask('buy', 2, 2), await ask('buy', 2, 2), player.bag.count(JADE)]).toEqual([
      4,
      '購買次數不足',
      jade - 10,
    ]);
    expect([await ask('buy', 3), await pay(99002), await pay(99002)]).toEqual(['商品不存在', 3, '禮包已購買或已過期']);
    expect(heard.slice(1)).toEqual(['sold 1: 1', 'sold 2: 2', 'sold 3: 1']);
    world.advance(DAY);
    expect([await ask('buy', 1), await ask('buy', 2, 2)]).toEqual([1, '購買次數不足']);
    world.advance(DAY);
    expect(await ask('buy', 2, 3)).toBe(6);
    await press('結束活動');
    expect([await ask('buy', 1), await pay(99002)]).toEqual(['活動已經結束！', '禮包已購買或已過期']);
  });

  it("let the shop count an activity's packs, for one run", async () => {
    const { world, client, ask, pay } = await regattaWorld();
    const bought = () =>
      client.last(1921).itemList.flatMap((good: any) => (good.templateId > 99002 ? good.bought : []));
    expect([await pay(99003), await pay(99003), bought()]).toEqual([3, '購買次數不足', [1, 0]]);
    expect([await ask('buyPack', 99004), await ask('buyPack', 99004), bought()]).toEqual([4, '購買次數不足', [1, 1]]);
    expect(await ask('buyPack', 99003)).toBe('商品不存在');
    world.advance(2 * DAY);
    await client.settle();
    expect([bought()[0], await pay(99003)]).toEqual([0, 3]);
  });

  it('give the first quest of a chain each day, and drop all at the stop', async () => {
    const { world, client, player, press } = await regattaWorld();
    const held = () =>
      Object.values(questsOf(player).held).flatMap(({ templateId: id, status }) =>
        id > 990000 && id < 990003 ? `${id}: ${status}` : [],
      );
    world.step(() => progress(player, 'rowing'));
    await client.call('questsRO', 'hand', 990001);
    expect(held()).toEqual(['990001: 6', '990002: 4']);
    world.advance(DAY);
    expect(held()).toEqual(['990001: 4']);
    await press('結束活動');
    await client.settle();
    expect([held(), client.last(3604)]).toEqual([[], 990001]);
  });

  it('rank players among the residents, and pay them by letter though they are away', async () => {
    const { world, player, ranking, press } = await regattaWorld();
    const [mate, idle] = [world.player('mate', '1'), world.player('new', '1')];
    const prizesOf = (one: Player) =>
      lettersOf(one).flatMap(({ title, attachment }) => (title === '賽龍舟排名獎勵' ? attachment : []));
    const fifth = ranking.list(player)[4].score;
    world.step(() => {
      ranking.add(player, 5000);
      ranking.set(mate, fifth + 1);
    });
    expect([player, mate, idle].map((one) => ranking.rank(one))).toEqual([1, 6, 0]);
    await press('結束活動');
    expect([player, mate, idle].map(prizesOf)).toEqual([copper(100), copper(10), []]);
    await press('開啟活動');
    expect(ranking.rank(player)).toBe(0);
  });
});
