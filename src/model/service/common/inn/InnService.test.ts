import { beforeEach, describe, expect, it, vi } from 'vitest';
import { INN_COPPER, InnFeature, InnIncome, YAOHE_COUNTER, YAOHE_ITEM } from '@/conf/inn/InnConstants';
import { Facade } from '@/core/mvc';
import { uiCalls } from '@/core/ui';
import { clock, loader, setFaultSink } from '@/engine';
import { FeastItem } from '@/model/meta/activity/FeastItem';
import { PromptData } from '@/model/meta/feature/PromptData';
import { GameData } from '@/model/meta/GameData';
import { GuestStatus } from '@/model/meta/inn/InnGuestData';
import { NpcType } from '@/model/meta/inn/InnNpc';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { DateUtil } from '@/utils/DateUtil';
import { doBusiness } from '../../../../../test/business';
import { innOf } from '../../../../../world/features/inn/inn';
import { mapFile } from '../../../../../world/features/pve/art/map';
import { playGameIn } from '../../../../../world/playGame';
import { InnService } from './InnService';

const [MINUTE, HOUR] = [60_000, 3_600_000];
const [FIRST_TABLE, JADE_TREE] = [100101, 100401];
const MERCHANT_PROMPT = 1001;

const { innData } = GameData;
let game: Awaited<ReturnType<typeof playGameIn>>;
let inns: InnService;

beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // There are no pictures here.
  setFaultSink(() => {});
  game = await playGameIn({ terse: true }, 'player', InnService, ItemService, ShopService);
  inns = Facade.getService(InnService);
  loader.cacheRes(innData.scene!.getMapUrl(), mapFile(innData.scene!.getMapName()));
  inns.loadMap();
});

async function pass(ms: number) {
  await game.settle();
  clock.advance(ms);
  await game.settle();
}
const business = (ms: number, until?: () => unknown) => doBusiness({ world: game.world, pass }, ms, until);
async function sleep(ms: number) {
  game.world.advance(ms);
  await pass(1000);
}
const press = (name: string, value?: string) => game.press('inn', name, value);
const dotOf = (feature: number) => GameData.featureData.getFeature(feature).displayTipNum;
const wasShown = (text: string) => JSON.stringify(uiCalls.map(({ args }) => args[0])).includes(text);

/** The first guest, after whom nobody is let in. */
async function onlyGuest() {
  await business(MINUTE, () => innData.guestList.length);
  innData.inn.guestRefreshTime += HOUR;
  return innData.guestList[0];
}
const untilGone = (ms: number, each = () => {}) =>
  business(ms, () => {
    each();
    return !innData.guestList.length;
  });

describe('a guest', () => {
  it('queues, is served, pays into the till and leaves his chair free', async () => {
    const before = { ...innOf(game.player).inn };
    const { innGuestData: stay } = await onlyGuest();
    const seen = new Set<number>();
    await untilGone(2 * MINUTE, () => seen.add(stay.status));

    const { TO_CHAIR, HUNGRY, EATING, TO_COUNTER, PAYING, LEAVING } = GuestStatus;
    const lasting: number[] = [TO_CHAIR, HUNGRY, EATING, TO_COUNTER, PAYING, LEAVING];
    expect([...seen].filter((status) => lasting.includes(status))).toEqual(lasting);
    expect(stay.currency).toBeGreaterThan(0);
    expect(innData.inn).toMatchObject({ currency: before.currency + stay.currency, exp: before.exp + stay.exp });
    expect(innData.openChairs.filter(({ guest }) => guest)).toEqual([]);
  });

  it.each([
    ['whom nobody asks leaves angry and pays nothing', false],
    ['whose order the player takes needs no waiter', true],
  ])('%s', async (_, isAsked) => {
    for (const place of innOf(game.player).staff.slice(1)) game.player.push(4304, { ...place, warriorId: 0 });
    const till = innData.inn.currency;
    const guest = await onlyGuest();
    await business(MINUTE, () => guest.innGuestData.status === GuestStatus.WAITING);
    if (isAsked) inns.takeOrder(guest);
    await untilGone(4 * MINUTE);
    expect([guest.innGuestData.isAngry, innData.inn.currency > till]).toEqual([!isAsked, isAsked]);
  });

  it.each(['QUEUED', 'TO_CHAIR', 'EATING', 'PAYING'] as const)(
    'finds his way when an answer is lost at %s',
    async (step) => {
      const till = innData.inn.currency;
      const { innGuestData: stay } = await onlyGuest();
      if (step !== 'QUEUED') await business(MINUTE, () => stay.status === GuestStatus[step]);
      game.world.faults.aim('loseAnswer', 'updateGuestStatus');
      await untilGone(3 * MINUTE);
      expect(innData.inn.currency).toBe(till + stay.currency);
      expect([innData.queueList, innData.openChairs.filter(({ guest }) => guest)]).toEqual([[], []]);
    },
  );

  it('is forgotten with the connection, and the next ones are served', async () => {
    const guest = await onlyGuest();
    await business(MINUTE, () => guest.innGuestData.isSeated);
    await game.reconnect();
    await pass(100);
    expect([innData.guestList, innData.openChairs.filter((chair) => chair.guest)]).toEqual([[], []]);
    expect(innData.waiterList).toHaveLength(2);
    await business(2 * MINUTE, () => innOf(game.player).fed);
  });
});

describe('hawking', () => {
  const ahead = () => Math.round((innData.inn.yaoheFinishTime - DateUtil.now()) / HOUR);
  async function shout(auto = false) {
    inns.yaohe(auto);
    inns.yaohe(auto);
    await game.settle();
  }

  it('adds an hour for each shout, the free ones first, up to four hours', async () => {
    const gongs = game.player.bag.count(YAOHE_ITEM);
    await shout();
    expect([ahead(), game.player.counter(YAOHE_COUNTER).left]).toEqual([1, 2]);
    await shout();
    expect([ahead(), wasShown('當前正在吆喝中！')]).toEqual([1, true]);

    await sleep(MINUTE);
    await shout(true);
    expect([ahead(), game.player.bag.count(YAOHE_ITEM)]).toEqual([4, gongs - 1]);
    await sleep(MINUTE);
    await shout();
    expect([ahead(), wasShown('吆喝時長累計最多4小時'), dotOf(InnFeature.YAOHE)]).toEqual([4, true, 0]);
  });

  it('fills the chairs and the queue, but never more', async () => {
    await shout();
    let longest = 0;
    await business(MINUTE, () => {
      longest = Math.max(longest, innData.queueList.length);
      return innOf(game.player).fed > 3;
    });
    expect(longest).toBeGreaterThan(3);
    expect(longest).toBeLessThanOrEqual(9);
    const seats = innData.guestList.flatMap(({ innGuestData: stay }) => (stay.isSeated ? stay.pointId : []));
    expect(new Set(seats).size).toBe(seats.length);
  });
});

it('empties the till once for a double tap, and counts what furniture makes meanwhile', async () => {
  const [purse, till] = [game.player.bag.count(INN_COPPER), innData.inn.currency];
  inns.receiveFurnitureAward(InnIncome.COPPER);
  inns.receiveFurnitureAward(InnIncome.COPPER);
  await game.settle();
  expect([GameData.itemData.getItemNum(INN_COPPER), innData.inn.currency]).toEqual([purse + till, 0]);
  expect(wasShown('暫無可領取的收益')).toBe(false);

  await sleep(2.5 * HOUR);
  expect(innData.furnitureMap[JADE_TREE].award?.num).toBe(2);
  await sleep(100 * HOUR);
  expect(innData.furnitureMap[JADE_TREE].award?.num).toBe(72);

  const furnitureList = [{ templateId: JADE_TREE, lastAwardTime: DateUtil.now() }];
  game.player.push(4312, { furnitureList, innVO: {}, showFly: true });
  await game.settle();
  expect(innData.furnitureMap[JADE_TREE].award).toBe(null);
});

it('shows three tips of a table, takes all with one tap, and clears away those that nobody took', async () => {
  innData.inn.guestRefreshTime += HOUR;
  const lying = () => innData.scene!.pointMap[20019200].playerList.length;
  const purse = game.player.bag.count(INN_COPPER);
  for (let i = 0; i < 4; i++) await press('客棧打賞');
  await pass(100);
  expect(lying()).toBe(3);
  inns.receiveGratuity(FIRST_TABLE);
  await pass(100);
  await pass(100);
  expect([lying(), GameData.itemData.getItemNum(INN_COPPER)]).toEqual([0, purse + 4 * 60]);

  await press('客棧打賞');
  await business(2000, lying);
  await business(62_000, () => !lying());
  expect(inns.receiveGratuity(FIRST_TABLE)).toBe(false);
});

it('knows what a tip holds when the answer only names it', async () => {
  await press('客棧打賞');
  await pass(100);
  const [tip] = innData.gratuityList;
  game.answer(4329, [{ id: tip.id }]);
  expect([tip.isAlive(), tip.templateId]).toEqual([false, FIRST_TABLE]);
  expect(game.shown('AwardResultView.alert').at(-1)).toMatchObject([{ awardList: [{ id: INN_COPPER, num: 60 }] }]);
});

it('counts troubles until they are dealt with, also after a refusal', async () => {
  await press('客棧麻煩：桌子壞了');
  await press('客棧麻煩：醉漢');
  await business(2000);
  expect(dotOf(InnFeature.TROUBLE)).toBe(2);
  const drunkard = innData.innNpcList.find((npc) => npc.makesTrouble)!;

  game.world.faults.aim('refuse', 'solveTrouble');
  for (const [id, left] of [
    [FIRST_TABLE, 2],
    [FIRST_TABLE, 1],
    [drunkard.id, 0],
  ]) {
    inns.solveTrouble(id);
    await business(2000);
    expect(dotOf(InnFeature.TROUBLE)).toBe(left);
  }
  await business(MINUTE, () => !innData.scene!.getPlayer(drunkard.id));
});

it('announces the merchant while he has a gift, and lets him walk out', async () => {
  const isAnnounced = () =>
    GameData.promptData.getListByType(PromptData.TYPE_ICON).some(({ id }) => id === MERCHANT_PROMPT);
  Facade.getService(ShopService).getShopInfo(innData.innMagicShop!.type);
  await business(2000, isAnnounced);
  const merchant = innData.getNpcByType(NpcType.MERCHANT)!;
  await press('客棧訪客：雲遊商人');
  expect([isAnnounced(), innData.scene!.getPlayer(merchant.id)]).toEqual([false, merchant]);
  await business(MINUTE, () => !innData.scene!.getPlayer(merchant.id));
});

it("calls the feast's host for a meal, and lets him go after the last one", async () => {
  const meal = Object.assign(new FeastItem(), { feastStatus: FeastItem.STATUS_RECEIVEABLE });
  GameData.profile.activityData.feastItemList = [meal];
  inns.checkFeastNpc();
  await business(2000, () => innData.getNpcByType(NpcType.FEAST));
  meal.feastStatus = FeastItem.STATUS_RECEIVED;
  inns.checkFeastNpc();
  await business(MINUTE, () => !innData.getNpcByType(NpcType.FEAST));
  expect(innOf(game.player).visitors.map(({ npcType }) => npcType)).not.toContain(NpcType.FEAST);
});
