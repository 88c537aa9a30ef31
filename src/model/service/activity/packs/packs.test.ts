/*
 * Plays the shop and gift features against a simulated server world and checks what the player
 * would see: the dots on features, the award popups and the records in GameData. A test starts a
 * game, lets something happen through `after`, `pay` or `press`, and reads GameData once the game
 * has settled. GameData is one shared object, so `record` and `dots` read the state of the game
 * that is running. Expectations depend on the order of steps, since dots and popups add up within
 * a test.
 */
import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { BoxService } from '@/model/service/activity/draw/BoxService';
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
import { DailyDealService } from './DailyDealService';
import { DailyDiscountService } from './DailyDiscountService';
import { DirectGiftService } from './DirectGiftService';
import { FundService } from './FundService';
import { MovieGiftService } from './MovieGiftService';

const record = GameData.profile.activityData;
const dots = (...ids: number[]) => ids.map((id) => GameData.featureData.getFeature(id).displayTipNum);

/**
 * Registers the same services for each test, so that a dot or popup doesn't depend on which
 * feature the test is about.
 */
async function start(account = 'player') {
  const services = [
    ActivityService,
    DailyDealService,
    DailyDiscountService,
    DirectGiftService,
    FundService,
    MovieGiftService,
    ShopService,
    ItemService,
    GiftService,
    BoxService,
  ] as const;
  const game = await playGame(account, ...services);
  const player = game.world.player(account, '1');
  // The change runs inside a step of the world, and the game settles twice before the caller goes
  // on. An expectation placed before this promise resolves could read the state from before the
  // answer.
  const after = async (change: () => unknown) => {
    game.world.step(change);
    await game.settle();
    await game.settle();
  };
  // Credits the purchase on the world's side, without a request by a service; the client learns of
  // it as it would of a real payment.
  const pay = (good: number) => after(() => credit(player, needRow('shopItem', good), 1));
  // One entry per popup, holding the ids of its goods: the length counts popups, while the content
  // tells which goods were shown together.
  const popups = () =>
    game.shown('AwardResultView.alert').map(([{ awardList }]) => awardList.map(({ id }: Goods) => id));
  return { ...game, after, pay, popups };
}

it('takes the free packs once a day, and counts their dots', async () => {
  const game = await start();
  expect(dots(500601, 500602, 500603, 910105)).toEqual([1, 1, 1, 1]);
  // The same pack is asked for twice in one step. With the free deal that makes three calls but
  // two popups, so the repetition brings nothing.
  await game.after(() => [2101, 2101].map((id) => Facade.getService(DirectGiftService).noMoneyDirectBuyGift(id)));
  await game.after(() => Facade.getService(DailyDealService).receiveFreeDailyDealGift(1));
  expect([dots(500601, 500602, 500603, 910105), game.popups().length]).toEqual([[0, 1, 1, 0], 2]);
  await game.after(() => game.world.advance(DAY));
  expect(dots(500601, 910105)).toEqual([1, 1]);
});

it('sells all deals of the day together, while none of them has been paid for', async () => {
  const game = await start();
  const state = () => [record.canBuyAllDailyDealGift(), record.allDailyDealGiftBought];
  expect([record.dailyDealGiftList[1].getShopItem()?.templateId, state()]).toEqual([2403, [true, false]]);
  // 2427 is the item for all deals together; 2403, paid for below, belongs to a single deal.
  await game.pay(2427);
  expect([state(), game.popups().length]).toEqual([[false, true], 1]);
  await game.after(() => game.world.advance(DAY));
  expect(state()).toEqual([true, false]);
  // One paid deal is enough to end the joint sale, yet the deals don't count as bought together:
  // both flags are false.
  await game.pay(2403);
  expect(state()).toEqual([false, false]);
});

it("takes each answer of the day's discounts", async () => {
  const game = await start();
  expect(dots(500701)).toEqual([1]);
  await game.press('activity', '每日特惠買下一件');
  expect([game.popups(), dots(500701)]).toEqual([[[10100011]], [1]]);
  await game.press('activity', '每日特惠全部買下');
  expect([game.popups().at(-1), dots(500701)]).toEqual([[10100001, 33200002, 35000101], [0]]);
  // This answer follows no purchase, so the number of popups has to stay at the two from before.
  game.answer(46402, [{ templateId: 1, bought: 1, refreshTime: NOON }]);
  expect(game.popups()).toHaveLength(2);
});

it('gives gifts for videos and vouchers, and an award for three of them', async () => {
  const game = await start();
  const { giftData, profile } = GameData;
  // Marks the reminder as seen today. Otherwise it would add 1 to the dot, and the award for the
  // count could not be told apart from it.
  GameData.setLocalTipTime('LOCAL_MOVIE_GIFT_TIP');
  Facade.getService(MovieGiftService).checkTip();
  await game.after(() => Facade.getService(MovieGiftService).receiveMovieGift(4, false));
  await game.after(() => Facade.getService(MovieGiftService).receiveMovieGift(4, true));
  // A watched video and a voucher both raise `movieCount`, here to 2. The award needs 3, so its
  // dot is still 0.
  expect([giftData.movieGiftMap[4].buyable, profile.commonData.movieCount, dots(500604)]).toEqual([false, 2, [0]]);
  await game.after(() => Facade.getService(MovieGiftService).receiveMovieGift(1, true));
  expect(dots(500604)).toEqual([1]);
  await game.after(() => Facade.getService(MovieGiftService).onReceiveCount(2));
  // Three gifts and the award for the count make four popups.
  expect([game.popups().length, dots(500604)]).toEqual([4, [0]]);
  // A new login loads the data from the world again, which shows that the counts were not kept by
  // the client alone.
  await game.logInAnew();
  expect([giftData.movieGiftMap[4].receiveCount, profile.commonData.movieCountReceived]).toEqual([2, [2]]);
  await game.after(() => game.world.advance(DAY));
  // Gift 4 had been taken twice; at the change of day its count falls to 0 and both are left
  // again.
  expect(giftData.movieGiftMap[4].left).toBe(2);
});

it('pays the days of a fund once it was bought, and the rest by letter', async () => {
  const game = await start();
  const fund = (type: number) => GameData.fundGiftData.giftGroupMap[type];
  // Days that can be taken and have not been. Looked up anew on each call, because the group
  // disappears when the event ends.
  const due = (type: number) => fund(type).gifts.flatMap((day) => (day.canReceive && !day.isReceived ? day.day : []));
  expect([due(1), due(2), dots(91010801, 91010802)]).toEqual([[], [3, 4], [1, 3]]);
  await game.pay(11201);
  expect([due(1), dots(91010801)]).toEqual([[1, 2, 3, 4], [5]]);
  // The first day's gift is asked for twice with choice 3. One popup comes of it, and the choice
  // is kept as `receivedIndex`.
  await game.after(() => [101, 101].map((id) => Facade.getService(FundService).receiveFundGift(id, 3)));
  await game.after(() => Facade.getService(FundService).receiveDailyFundGift(1));
  expect([fund(1).gifts[0].receivedIndex, dots(91010801), game.popups()]).toEqual([
    3,
    [3],
    [[35000102], [10100001, 10100011]],
  ]);
  await game.after(() => game.world.advance(DAY));
  // Day 1 stays taken while day 5 opens: four days and the daily gift, which is due again, make a
  // dot of 5.
  expect([due(1), dots(91010801)]).toEqual([[2, 3, 4, 5], [5]]);
  await game.press('activity', '結束活動 (編號)', '3022');
  const [letter] = lettersOf(game.player).filter(({ title }) => title === '成長基金');
  expect([fund(1), dots(91010801), letter.attachment.length]).toEqual([undefined, [0], 11]);
});

it('opens boxes of the bag, and shows at once what no turntable shows', async () => {
  const game = await start();
  const box = GameData.itemData.getDefaultItem(35000101);
  // The number is copied before the boxes are opened, since `box` itself is read again afterwards
  // for the difference.
  const { num } = box;
  await game.after(() => Facade.getService(BoxService).openFixedBox(box.id, 10));
  expect([num - box.num, game.popups().map((awards) => awards.length)]).toEqual([10, [10]]);
});

it('digs for stone at the rate of the dig before', async () => {
  const game = await start();
  const { commonData } = GameData.profile;
  // The array collects the notices and is also the key under which the listener is registered and
  // removed.
  const found: number[][] = [];
  Facade.addNotify('FIND_MINE_FIND', found, ({ data }) => void found.push(data));
  await game.press('shop', '挖到礦 (下次的倍率)', '16');
  // Emptied in place, because the listener holds on to this very array. Only the dig at the rate
  // of 16 is to be looked at.
  found.length = 0;
  await game.after(() => Facade.getService(GiftService).findMine(33200003, 1));
  const [[num, stone, rate]] = found;
  expect([stone, rate, commonData.mineCount, num % 16, dots(26001)]).toEqual([33200001, 16, 10, 0, [1]]);
  // Facade is shared by the tests, so the listener would go on collecting in later ones.
  Facade.removeAllNotify(found);
});
