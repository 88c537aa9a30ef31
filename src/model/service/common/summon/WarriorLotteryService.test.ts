import { expect, it } from 'vitest';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import type { AlertContext } from '@/core/ui';
import { runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { openSummon } from '../../../../../test/pools';
import { poolOf as serverPool } from '../../../../../world/features/summon/pools';
import { CarrySwordService } from './CarrySwordService';
import { poolOf, WarriorLotteryService } from './WarriorLotteryService';

const [RELATION_JADE, TOKEN, TICKET] = [10100021, 10100022, 32400002];

const { lotteryData, itemData, profile } = GameData;
const service = () => Facade.getService(WarriorLotteryService);

/** With `draw`, which goes on as a result does that closes. */
async function start() {
  const game = await openSummon(CarrySwordService);
  const draw = async (type: number, count: number) => {
    service().lottery(type, count);
    await game.settle();
    lotteryData.isDrawing = false;
  };
  return { ...game, draw };
}

it('takes nothing for the free draw, then tickets, then jade after asking, as each label says', async () => {
  const game = await start();
  await game.leave(TICKET, 11);
  const { bag } = game.player;
  const paid = async (count: number) => {
    const [cost, tickets, jade] = [poolOf(2).getCost(count), bag.count(TICKET), bag.count(JADE)];
    const asked = game.shown('AlertView.confirm').length;
    await game.draw(2, count);
    const question = game.shown('AlertView.confirm')[asked]?.[0] as AlertContext | undefined;
    runCallback(question?.yesHandler, true);
    await game.settle();
    lotteryData.isDrawing = false;
    return [cost && [cost.id, cost.num], tickets - bag.count(TICKET), jade - bag.count(JADE), !!question];
  };
  expect(await paid(1)).toEqual([null, 0, 0, false]);
  expect(await paid(10)).toEqual([[TICKET, 10], 10, 0, false]);
  expect(await paid(10)).toEqual([[JADE, 2000], 0, 2000, true]);
  expect(await paid(10)).toEqual([[JADE, 2000], 0, 2000, false]);
  expect(await paid(1)).toEqual([[TICKET, 1], 1, 0, false]);
  expect([poolOf(2).weekCount, profile.simpleData.lotteryCardCount]).toEqual([77, 32]);

  await game.reconnect();
  expect(lotteryData.lotteryCheck).toBe(false);
  await game.logInAnew();
  expect([lotteryData.lotteryCheck, poolOf(2).weekCount]).toEqual([true, 77]);
});

type Played = Awaited<ReturnType<typeof start>>;
const spend = (game: Played, counter: number) =>
  game.change(() => game.player.counter(counter).spend(game.player.counter(counter).left - 9));

it.each<[string, (game: Played) => Promise<unknown>, () => void]>([
  ['今日剩餘次數不足！', (game) => spend(game, 2012), () => service().lottery(2, 10)],
  ['今日剩餘次數不足！', (game) => spend(game, 2019), () => service().meetLottery(10)],
  ['召喚次數僅剩3次！', (game) => game.press('summon', '新手召喚剩餘 (次數)', '3'), () => service().lottery(1, 10)],
  ['情緣玉不足', (game) => game.leave(RELATION_JADE, 99), () => service().lottery(3, 10)],
  ['靈玉不足', (game) => game.leave(TICKET, 0).then(() => game.leave(JADE, 1999)), () => service().lottery(2, 10)],
])('says %s and asks for nothing', async (text, setUp, draw) => {
  const game = await start();
  await setUp(game);
  game.calls.length = 0;
  draw();
  expect([game.shown('TipsView.showAlert').at(-1)?.[0], game.calls, lotteryData.isDrawing]).toEqual([text, [], false]);
});

it('lifts the daily limit of the common pool while that activity runs', async () => {
  const game = await start();
  await spend(game, 2012);
  await game.press('activity', '開啟活動 (3001 a1004 r1002 6001-6021)', '3998');
  await game.draw(2, 10);
  expect(game.result().awards.length).toBe(10);
});

it.each(['refuse', 'cutBefore', 'cutAfter'] as const)('can draw again after %s', async (fault) => {
  const game = await start();
  game.world.faults.aim(fault, 'lottery');
  service().lottery(2, 10);
  service().lottery(2, 10);
  await (fault === 'refuse' ? game.settle() : game.reconnect());
  const made = fault === 'cutAfter' ? 55 : 45;
  expect([lotteryData.isDrawing, poolOf(2).weekCount]).toEqual([false, made]);
  await game.draw(2, 10);
  expect(poolOf(2).weekCount).toBe(made + 10);
});

it('brings a good hero when the pity says so, and pays for green ones at once', async () => {
  const game = await start();
  await game.change(() => Object.assign(serverPool(game.player, 2), { ensureCount: 29 }));
  const tokens = itemData.getItemNum(TOKEN);
  await game.draw(2, 10);
  const cards = game.result().awards.map((award) => award.getTemplate());
  const fakes = cards.filter((card) => card.isFakeWarriorCard());
  expect([cards[0].color, fakes.length > 0]).toEqual([5, true]);
  expect([itemData.getItemNum(TOKEN) - tokens, lotteryData.awardList.length]).toEqual([5 * fakes.length, fakes.length]);
  expect(itemData.getItemNum(fakes[0].id)).toBe(0);
});

it('begins the week anew with its last award, and carries further draws over', async () => {
  const game = await start();
  await game.press('summon', '本週召喚次數 (次數)', '230');
  for (const id of [5, 1, 2, 3]) service().receiveWeekCountAward(id);
  await game.settle();
  poolOf(3).weekCount = 230;
  expect([2, 3].map((type) => poolOf(type).isHeldByWeekAward())).toEqual([true, false]);
  service().receiveWeekCountAward(4);
  await game.settle();
  const states = profile.simpleData.lotteryWeekCountAwardList.map(({ available, received }) => [available, received]);
  expect([poolOf(2).weekCount, states]).toEqual([30, [[true, false], ...Array(4).fill([false, false])]]);
});

it('uses the card of a form only when the form is unlocked', async () => {
  const game = await start();
  const [card, opened] = [50222102, game.opened.length];
  service().useDrawnCard(card);
  expect([game.calls, game.opened.slice(opened)]).toEqual([[], []]);
  await game.change(() => game.player.bag.give([{ id: card, num: 1 }]));
  Facade.getService(WarriorService).activeForm(22102);
  await game.settle();
  service().useDrawnCard(card);
  await game.settle();
  expect(itemData.getItemNum(card)).toBe(0);
});
