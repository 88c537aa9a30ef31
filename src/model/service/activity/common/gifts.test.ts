/*
 * Plays the gift services against a simulated game world and checks three things: the data the
 * client holds, the numbers on its features and the award windows it opened. Each test starts its
 * own game, changes the world or sends requests, lets both sides settle and then compares. The
 * activity record is fetched once for the whole module, so the tests rely on that object staying
 * in use from game to game. Days pass by advancing the world's clock, which is how the daily
 * resets are reached.
 */
import { expect, it } from 'vitest';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { BoxService } from '@/model/service/activity/BoxService';
import { CommonActivityService } from '@/model/service/activity/CommonActivityService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { GiftService } from '@/model/service/common/shop/GiftService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { DAY } from '@/utils/spans';
import { NOON } from '../../../../../world';
import { lettersOf } from '../../../../../world/features/mail/letters';
import { credit } from '../../../../../world/features/shop/payments';
import { playGame } from '../../../../../world/playGame';
import { needRow } from '../../../../../world/sheets';
import { ActivityService } from '../ActivityService';

const record = GameData.profile.activityData;
/**
 * Gives the numbers in the order of the ids passed, so the expected arrays below read in the same
 * order.
 */
const dots = (...ids: number[]) => ids.map((id) => GameData.featureData.getFeature(id).displayTipNum);

async function start(account = 'player') {
  const services = [ActivityService, CommonActivityService, ShopService, ItemService, GiftService, BoxService] as const;
  const game = await playGame(account, ...services);
  const player = game.world.player(account, '1');
  // Runs a change inside a step of the world. Settling twice leaves room for work that the first
  // round sets off, such as tips whose counting is put off.
  const after = async (change: () => unknown) => {
    game.world.step(change);
    await game.settle();
    await game.settle();
  };
  // The purchase is credited to the player in the world, without a request from the client, which
  // then has to learn of it.
  const pay = (good: number) => after(() => credit(player, needRow('shopItem', good), 1));
  // One list of item ids for each award window. Nothing clears them during a test, so the expected
  // lengths add up from its start.
  const popups = () =>
    game.shown('AwardResultView.alert').map(([{ awardList }]) => awardList.map(({ id }: Goods) => id));
  return { ...game, after, pay, popups, service: Facade.getService(CommonActivityService) };
}

it('takes the free packs once a day, and counts their dots', async () => {
  const game = await start();
  expect(dots(500601, 500602, 500603, 910105)).toEqual([1, 1, 1, 1]);
  // The same pack is asked for twice in one step. Together with the daily deal gift that makes
  // three requests but two windows, so the repeated one brings nothing.
  await game.after(() => [2101, 2101].map((id) => game.service.noMoneyDirectBuyGift(id)));
  await game.after(() => game.service.receiveFreeDailyDealGift(1));
  expect([dots(500601, 500602, 500603, 910105), game.popups().length]).toEqual([[0, 1, 1, 0], 2]);
  await game.after(() => game.world.advance(DAY));
  expect(dots(500601, 910105)).toEqual([1, 1]);
});

it('sells all deals of the day together, while none of them has been paid for', async () => {
  const game = await start();
  // The pair tells whether the bundle can still be bought, and whether it was.
  const state = () => [record.canBuyAllDailyDealGift(), record.allDailyDealGiftBought];
  expect([record.dailyDealGiftList[1].getShopItem()?.templateId, state()]).toEqual([2403, [true, false]]);
  await game.pay(2427);
  expect([state(), game.popups().length]).toEqual([[false, true], 1]);
  await game.after(() => game.world.advance(DAY));
  expect(state()).toEqual([true, false]);
  // A single deal closes the bundle for the day without marking it as bought, hence two times
  // false. Buying the bundle itself, as above, gives false and true.
  await game.pay(2403);
  expect(state()).toEqual([false, false]);
});

it("takes each answer of the day's discounts", async () => {
  const game = await start();
  expect(dots(500701)).toEqual([1]);
  // The buttons of the panel buy on the world's side: first one discount, which leaves the tip at
  // 1, then the remaining ones, which brings it to 0.
  await game.press('activity', '每日特惠買下一件');
  expect([game.popups(), dots(500701)]).toEqual([[[10100011]], [1]]);
  await game.press('activity', '每日特惠全部買下');
  expect([game.popups().at(-1), dots(500701)]).toEqual([[10100001, 33200002, 35000101], [0]]);
  // An answer given by hand for a discount that is already bought. The number of windows stays at
  // 2, so it isn't shown as a new award.
  game.answer(46402, [{ templateId: 1, bought: 1, refreshTime: NOON }]);
  expect(game.popups()).toHaveLength(2);
});

it('gives gifts for videos and vouchers, and an award for three of them', async () => {
  const game = await start();
  const { giftData, profile } = GameData;
  GameData.setLocalTipTime('LOCAL_MOVIE_GIFT_TIP');
  game.service.checkMovieGiftTip();
  // Gift 4 is taken once with each value of the flag. Both count: it can't be bought again, and
  // movieCount is 2, one short of the three that the award needs.
  await game.after(() => game.service.receiveMovieGift(4, false));
  await game.after(() => game.service.receiveMovieGift(4, true));
  expect([giftData.movieGiftMap[4].buyable, profile.commonData.movieCount, dots(500604)]).toEqual([false, 2, [0]]);
  await game.after(() => game.service.receiveMovieGift(1, true));
  expect(dots(500604)).toEqual([1]);
  // The 2 names the award and not the number of gifts: it turns up again in movieCountReceived,
  // though three gifts were taken. The fourth window is this award, after one for each gift.
  await game.after(() => game.service.onReceiveCount(2));
  expect([game.popups().length, dots(500604)]).toEqual([4, [0]]);
  // A new login loads the data afresh, which proves that the world has kept the counts and not
  // just the client.
  await game.logInAnew();
  expect([giftData.movieGiftMap[4].receiveCount, profile.commonData.movieCountReceived]).toEqual([2, [2]]);
  await game.after(() => game.world.advance(DAY));
  expect(giftData.movieGiftMap[4].left).toBe(2);
});

it('pays the days of a fund once it was bought, and the rest by letter', async () => {
  const game = await start();
  const fund = (type: number) => GameData.fundGiftData.giftGroupMap[type];
  // The days that can be taken and haven't been; an empty array makes flatMap drop the others.
  const due = (type: number) => fund(type).gifts.flatMap((day) => (day.canReceive && !day.isReceived ? day.day : []));
  // The tip is one higher than the days due, for the daily gift of the fund: 0 + 1 for the first
  // and 2 + 1 for the second. Once the first is paid for, its four days make 4 + 1 = 5.
  expect([due(1), due(2), dots(91010801, 91010802)]).toEqual([[], [3, 4], [1, 3]]);
  await game.pay(11201);
  expect([due(1), dots(91010801)]).toEqual([[1, 2, 3, 4], [5]]);
  // The 3 is the chosen award and comes back as receivedIndex. Asking twice brings one window.
  // With day 1 and the daily gift gone, the tip falls from 5 to 3.
  await game.after(() => [101, 101].map((id) => game.service.receiveFundGift(id, 3)));
  await game.after(() => game.service.receiveDailyFundGift(1));
  expect([fund(1).getGiftItem(0).receivedIndex, dots(91010801), game.popups()]).toEqual([
    3,
    [3],
    [[35000102], [10100001, 10100011]],
  ]);
  await game.after(() => game.world.advance(DAY));
  // Day 5 has come due and the daily gift is back, so the tip is 4 + 1 again.
  expect([due(1), dots(91010801)]).toEqual([[2, 3, 4, 5], [5]]);
  // Ending the activity removes the fund from the client's map and its tip, and what was still due
  // arrives attached to a letter.
  await game.press('activity', '結束活動 (編號)', '3022');
  const [letter] = lettersOf(game.player).filter(({ title }) => title === '成長基金');
  expect([fund(1), dots(91010801), letter.attachment.length]).toEqual([undefined, [0], 11]);
});

it('pays for what was paid today, and hides the entry once all was taken', async () => {
  const game = await start();
  const isOpen = () => GameData.featureData.isFeatureOpen(30001);
  expect([isOpen(), dots(30001)]).toEqual([true, [0]]);
  await game.pay(105);
  expect(dots(30001)).toEqual([1]);
  // Each award is answered before the next is asked for. The entry closes after the third, and the
  // next day opens it again.
  for (const id of [1, 2, 3]) await game.after(() => game.service.receiveTodayFirstRechargeAward(id));
  expect([isOpen(), game.popups().length]).toEqual([false, 3]);
  await game.after(() => game.world.advance(DAY));
  expect(isOpen()).toBe(true);
});

it('draws from the daily wheel, and counts the draws of a period', async () => {
  const game = await start();
  // Two draws in one step: one is counted and one window opens.
  await game.after(() => [1, 2].map(() => game.service.dailyLottery()));
  // Nobody shows the wheel.
  expect([record.dailyLotteryCount, game.popups().length, dots(30002)]).toEqual([1, 1, [0]]);
  // The button refills the draws, so each round allows one more. That makes 1 + 2 = 3 draws, at
  // which the first progress award lights the tip.
  for (let i = 0; i < 2; i++) {
    await game.press('activity', '補滿抽獎次數');
    await game.after(() => game.service.dailyLottery());
  }
  expect(dots(30002)).toEqual([1]);
  await game.after(() => game.service.receiveDailyLotteryProgress(1));
  expect([record.dailyLotteryReceiveds, dots(30002)]).toEqual([[1], [0]]);
  // The server is 41 days old: the 43rd begins the next week.
  await game.after(() => game.world.advance(DAY));
  expect(record.dailyLotteryCount).toBe(3);
  await game.after(() => game.world.advance(DAY));
  expect([record.dailyLotteryCount, record.dailyLotteryReceiveds, dots(30002)]).toEqual([0, [], [1]]);
  await game.logInAnew();
  expect(record.dailyLotteryCount).toBe(0);
});

it("unlocks the fortune cat's draws by payments and the VIP level", async () => {
  const game = await start();
  const won: number[] = [];
  // The array collects the results and is also the owner under which the listener is registered
  // and later removed.
  Facade.addNotify('FORTUNE_CAT_RESULT', won, ({ data }) => void won.push(data));
  expect([record.fortuneCatTotal, dots(31011)]).toEqual([2, [1]]);
  const { bag } = game.player;
  // Without jade the tip goes out although draws are left, and giving the same amount back lights
  // it again.
  const jade = { id: JADE, num: bag.count(JADE) };
  await game.after(() => game.world.step(() => bag.take([jade])));
  expect(dots(31011)).toEqual([0]);
  await game.after(() => game.world.step(() => bag.give([jade])));
  expect(dots(31011)).toEqual([1]);

  // Three requests meet a total of two draws, so two results arrive.
  for (let i = 0; i < 3; i++) await game.after(() => game.service.fortuneCat());
  expect([won.length, record.fortuneCatNum, dots(31011)]).toEqual([2, 2, [0]]);
  await game.pay(105);
  // The payment is booked as 990, but unlocks no further draw yet. The next day sets both the
  // draws used and this sum back to 0.
  expect([record.fortuneCatRechargeMoney, record.fortuneCatTotal]).toEqual([990, 2]);
  await game.after(() => game.world.advance(DAY));
  expect([record.fortuneCatNum, record.fortuneCatRechargeMoney, dots(31011)]).toEqual([0, 0, [1]]);
  // Facade is shared by the tests, so a listener left behind would go on hearing later results.
  Facade.removeAllNotify(won);
});

it('opens boxes of the bag, and shows at once what no turntable shows', async () => {
  const game = await start();
  const box = GameData.itemData.getDefaultItem(35000101);
  // Copied before the opening, because the item's own number is expected to fall by 10. The ten
  // awards share a single window.
  const { num } = box;
  await game.after(() => Facade.getService(BoxService).openFixedBox(box.id, 10));
  expect([num - box.num, game.popups().map((awards) => awards.length)]).toEqual([10, [10]]);
});

it('digs for stone at the rate of the dig before', async () => {
  const game = await start();
  const { commonData } = GameData.profile;
  const found: number[][] = [];
  Facade.addNotify('FIND_MINE_FIND', found, ({ data }) => void found.push(data));
  // Sets the rate for the next dig to 16 beforehand.
  await game.press('shop', '挖到礦 (下次的倍率)', '16');
  // Drops what was heard so far but keeps the array, which the listener still fills. The first
  // entry is then the dig below.
  found.length = 0;
  await game.after(() => Facade.getService(GiftService).findMine(33200003, 1));
  const [[num, stone, rate]] = found;
  // The amount found is a multiple of 16, which shows that the rate was applied and not merely
  // reported.
  expect([stone, rate, commonData.mineCount, num % 16, dots(26001)]).toEqual([33200001, 16, 10, 0, [1]]);
  Facade.removeAllNotify(found);
});
