/*
 * Plays the events after a merge against a simulated world and checks the client's records, red
 * dots and award popups. A test starts a game, changes the world or calls a service, and waits for
 * the answers to settle before it looks. The records are shared objects of GameData, so what a
 * service writes is seen here directly. The first test needs no game, as it tries the choice of
 * offers alone.
 */
import { expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { DAILY_POINTS } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { findMergeGroup } from '@/model/meta/activity/mergeGroups';
import { GameData } from '@/model/meta/GameData';
import { Quests } from '@/model/meta/quests/Quests';
import { ItemService } from '@/model/service/common/item/ItemService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { DateUtil } from '@/utils/DateUtil';
import { DAY } from '@/utils/spans';
import { credit } from '../../../../../world/features/shop/payments';
import { playGame } from '../../../../../world/playGame';
import { needRow } from '../../../../../world/sheets';
import { ActivityService } from '../ActivityService';
import { FiveDaysService } from './FiveDaysService';
import { MergeGiftService } from './MergeGiftService';
import { MergeLoginService } from './MergeLoginService';
import { MergeLotteryService } from './MergeLotteryService';
import type { MergeOfferService } from './MergeOfferService';
import { MergeRechargeService } from './MergeRechargeService';

const [PASS, PACK, DEAR_PACK] = [8701, 8711, 8712];
const { profile, globalInfo, featureData } = GameData;
const record = profile.activityData;
/**
 * Taken once at loading, like the records the services hold, so the game must change these objects
 * in place and not replace them.
 */
const { fiveDays } = record;
const dot = (id: number) => featureData.getFeature(id).displayTipNum;

async function start(account = 'player') {
  const services = [FiveDaysService, MergeGiftService, MergeLoginService, MergeLotteryService, MergeRechargeService];
  const game = await playGame(account, ActivityService, ItemService, ShopService, QuestsService, ...services);
  const player = game.world.player(account, '1');
  const after = async (change: () => unknown) => {
    game.world.step(change);
    await game.settle();
    // A new day is noticed with the next tick.
    await game.settle();
  };
  // The payment is credited in the world, not asked for by a service, so the client learns of it
  // through answers alone.
  const pay = (good: number) => after(() => credit(player, needRow('shopItem', good), 1));
  // One number for each award popup since the start, in order: how many awards it listed.
  const popups = () => game.shown('AwardResultView.alert').map(([{ awardList }]) => awardList.length);
  return { ...game, player, after, pay, popups };
}

it('picks the first offers that fit the server', () => {
  const [young, old, late] = [
    { id: 1, count: { floor: 1, ceil: 2 }, openDay: { floor: 1, ceil: -1 } },
    { id: 2, count: { floor: 3, ceil: -1 }, openDay: { floor: 1, ceil: -1 } },
    { id: 3, count: { floor: 3, ceil: 5 }, openDay: { floor: 1, ceil: -1 } },
  ];
  // For 3 merges both the second and the third row fit, and the earlier one wins. A ceil of -1
  // sets no upper limit.
  expect(findMergeGroup([young, old, late], 3, 10)).toBe(old);
  // 6 merges lie above the ceilings 2 and 5, so no row is found.
  expect(findMergeGroup([young, late], 6, 10)).toBeUndefined();
  // A row without a count fits any number of merges, and the ceiling itself, day 4, still belongs
  // to the range.
  expect(findMergeGroup([{ openDay: { floor: 2, ceil: 4 } }], 0, 4)).toBeTruthy();
});

it('adds up payments, and pays each stage and each day once', async () => {
  const game = await start();
  expect([
    globalInfo.mergeRechargeGroup,
    record.mergeRecharge.mergeRechare,
    record.mergeRecharge.mergeRechareReceived,
  ]).toEqual([2, 490, [201]]);
  // Stage 202 and the daily award are both due, yet the dot shows 1, as it says whether something
  // waits, not how much.
  expect(dot(FeatureId.MERGE_RECHARGE)).toBe(1);
  // Asked for twice at once, the stage is recorded once and brings one popup. The dot stays
  // because of the daily award.
  await game.after(() => [202, 202].map((id) => Facade.getService(MergeRechargeService).mergeRechargeReceive(id)));
  expect([record.mergeRecharge.mergeRechareReceived, dot(FeatureId.MERGE_RECHARGE), game.popups()]).toEqual([
    [201, 202],
    1,
    [2],
  ]);
  await game.after(() => Facade.getService(MergeRechargeService).mergeRechargeDayAwardReceive());
  expect([dot(FeatureId.MERGE_RECHARGE), game.popups()]).toEqual([0, [2, 1]]);
  // This payment adds 990 to the 490, and the dot returns because a further stage is reached.
  await game.pay(1005);
  expect([record.mergeRecharge.mergeRechare, dot(FeatureId.MERGE_RECHARGE)]).toEqual([1480, 1]);

  await game.press('activity', '結束活動 (編號)', '7001');
  expect([record.mergeRecharge.mergeRechare, record.mergeRecharge.mergeRechareReceived]).toEqual([0, []]);
  await game.press('activity', '開啟活動 (3001 a1004 r1002 6001-6021)', '7001');
  // The world's player holds 490, but begin neither touches nor fetches the sum, so the client
  // keeps the 0 left by the end of the event.
  expect([record.mergeRecharge.mergeRechare, game.player.profile.activityData.mergeRechare]).toEqual([0, 490]);
});

it('finds the offers of running events by itself when the server does not tell them', async () => {
  await start();
  const groups = () => [globalInfo.mergeRechargeGroup, globalInfo.mergeLoginGroup, globalInfo.mergeLotteryGroup];
  const told = groups();
  // A group of 0 counts as not told, which makes onInitialize pick one from the sheet.
  Object.assign(globalInfo, { mergeRechargeGroup: 0, mergeLoginGroup: 0, mergeLotteryGroup: 0 });
  const offers = [MergeLoginService, MergeLotteryService, MergeRechargeService] as const;
  for (const service of offers.map((cls) => Facade.getService<MergeOfferService>(cls))) {
    service.onUninitialize();
    service.onInitialize();
  }
  // The same offers are found, and stage 201 is still taken: onInitialize only picks, whereas
  // begin would also have cleared the list.
  expect([groups(), record.mergeRecharge.mergeRechareReceived]).toEqual([told, [201]]);
});

it('pays each day of logging in, and later what was bought for it', async () => {
  const game = await start();
  expect([record.mergeLogin.getMergeLoginTemplates().map(({ id }) => id), dot(FeatureId.MERGE_LOGIN)]).toEqual([
    [201, 202, 203, 204, 205],
    1,
  ]);
  await game.after(() => Facade.getService(MergeLoginService).mergeLoginReceive(201));
  // Day 204 has not come yet, so this request leaves no trace in the record.
  await game.after(() => Facade.getService(MergeLoginService).mergeLoginReceive(204));
  expect([record.mergeLogin.mergeLoginReceivedBase, record.mergeLogin.mergeLoginReceived]).toEqual([[201], []]);
  await game.pay(PASS);
  // Day 201 has its own award already and brings just the 2 further ones; 202 and 203 bring 1 + 2
  // each. Hence the popups 1, 2, 3, 3.
  await game.after(() => [201, 202, 203].map((id) => Facade.getService(MergeLoginService).mergeLoginReceive(id)));
  expect([record.mergeLogin.mergeLoginReceivedBase, record.mergeLogin.mergeLoginReceived]).toEqual([
    [201, 202, 203],
    [201, 202, 203],
  ]);
  expect([game.popups(), dot(FeatureId.MERGE_LOGIN)]).toEqual([[1, 2, 3, 3], 0]);
  // The next day makes 204 due, and the dot comes back.
  await game.after(() => game.world.advance(DAY));
  expect(dot(FeatureId.MERGE_LOGIN)).toBe(1);
});

it('draws a lantern for each step of the points of the day', async () => {
  const game = await start();
  const has = game.player.bag.count(DAILY_POINTS);
  // Tops the points up to exactly 70, whatever the player had before, which is worth three draws.
  await game.after(() => game.player.bag.give([{ id: DAILY_POINTS, num: 70 - has }]));
  expect(dot(FeatureId.MERGE_LOTTERY)).toBe(3);
  await game.after(() => Facade.getService(MergeLotteryService).mergeLottery());
  // A time on the same day must not clear the draws: one lantern stays marked and two draws are
  // left.
  await game.after(() => game.answer(44416, DateUtil.now()));
  expect([record.mergeLottery.mergeLotteryAward.length, dot(FeatureId.MERGE_LOTTERY)]).toEqual([1, 2]);
  await game.after(() => Facade.getService(MergeLotteryService).mergeLottery());
  await game.after(() => Facade.getService(MergeLotteryService).mergeLottery());
  // The fourth request finds no draw left, so there are still three lanterns, all different.
  // Nobody listens for MERGE_LOTTERY here, so the awards come as popups.
  await game.after(() => Facade.getService(MergeLotteryService).mergeLottery());
  expect([new Set(record.mergeLottery.mergeLotteryAward).size, dot(FeatureId.MERGE_LOTTERY), game.popups()]).toEqual([
    3,
    0,
    [1, 1, 1],
  ]);
  // On another day the drawn lanterns are dropped, so the list starts empty.
  await game.after(() => game.world.advance(DAY));
  expect(record.mergeLottery.mergeLotteryAward).toEqual([]);
});

it('brings the next packs when all are bought', async () => {
  const game = await start();
  const told = vi.fn();
  Facade.addNotify('MERGE_GIFT_BATCH_UPDATE', null, told);
  expect(dot(FeatureId.MERGE_GIFTS)).toBe(1);
  await game.after(() => Facade.getService(MergeGiftService).buyMergeGift(1));
  await game.pay(PACK);
  // Two packs are bought, but the batch is not finished, so nobody is told of a new one.
  expect([record.mergeGifts.mergeGiftBought, record.mergeGifts.mergeGiftBatch, told.mock.calls.length]).toEqual([
    [1, 2],
    1,
    0,
  ]);
  await game.pay(DEAR_PACK);
  expect([record.mergeGifts.getCurrMergeGiftList().map(({ id }) => id), told.mock.calls.length]).toEqual([[4], 1]);
  // A batch that is already reached is ignored: no second notice, and no further popup.
  game.answer(44443, { mergeGiftBatch: 2 });
  expect([told.mock.calls.length, game.popups()]).toEqual([1, [2, 3, 4]]);
  // Batch 0 still lists pack 1, just as the first batch does.
  record.mergeGifts.setData({ mergeGiftBatch: 0 });
  expect(record.mergeGifts.getCurrMergeGiftList()[0].id).toBe(1);
});

it('opens a day of quests after the other, and pays for their points', async () => {
  const game = await start();
  const statusOf = (day: number) => fiveDays.rules.getQuests(100 + day).map(({ status }) => status);
  // Day 3 is open, day 4 is listed ahead with another status, and day 5 has no quests yet. A day
  // later the same pattern has moved on by one.
  expect([3, 4, 5].map(statusOf)).toEqual([[4, 4, 4], [3, 3, 3], []]);
  expect([fiveDays.getPoints(), dot(FeatureId.FIVE_DAYS)]).toEqual([50, 5]);
  // 101 is taken once although asked for twice, and 103 is not granted, so the dot falls by just
  // one.
  await game.after(() => [101, 101, 103].map((id) => Facade.getService(FiveDaysService).take(id)));
  expect([fiveDays.taken, dot(FeatureId.FIVE_DAYS)]).toEqual([[101], 4]);
  // The repeated 1031 counts once and 1041 is refused, which leaves two purchases.
  await game.after(() => [1031, 1031, 1032, 1041].map((id) => Facade.getService(FiveDaysService).buy(id)));
  expect([fiveDays.bought, dot(FeatureId.FIVE_DAYS), game.popups()]).toEqual([[1031, 1032], 3, [1, 1, 2]]);
  await game.after(() => game.world.advance(DAY));
  expect([4, 5].map(statusOf)).toEqual([
    [4, 4, 4],
    [3, 3, 3],
  ]);
  // Read afresh, since the new day may have changed the count.
  const before = dot(FeatureId.FIVE_DAYS);
  const [quest] = GameData.questsData.fiveDaysQuestsList;
  quest.status = Quests.STATUS_COMPASSABLE;
  // Changing the status by hand tells nobody, so the notice is sent to have the dot counted again.
  Facade.notify('MERGE_FIVE_DAYS_QUESTS_HAND');
  await game.settle();
  expect(dot(FeatureId.FIVE_DAYS)).toBe(before + 1);
  await game.press('activity', '結束活動 (編號)', '7003');
  // The end of the event clears the purchases and the points, and its quests are gone from the
  // list.
  expect([fiveDays.bought, fiveDays.getPoints(), statusOf(4)]).toEqual([[], 0, []]);
});
