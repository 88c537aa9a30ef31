/*
 * Plays the wheel from request to answer in a simulated game and compares the shared GameData and
 * the award screens with what should follow. Each case first calls start, then sends requests
 * through after and waits for them to settle. A listener on LUCKY_WHEEL_TURN that calls takeDraw
 * acts as an open screen: the result is then held back until settleDraw. Without such a listener
 * the result reaches the data at once.
 */
import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { playGame } from '../../../../../world/playGame';
import { ActivityService } from '../ActivityService';
import { LuckyWheelService } from './LuckyWheelService';

const KEY = 34000008;
const [COPPER, FINAL, FIRST_PACK] = [1, 6, 0];
const { luckyWheelData: data, featureData, itemData } = GameData;

async function start() {
  const services = [ActivityService, ItemService, QuestsService, LuckyWheelService];
  const game = await playGame('player', ...services);
  const service = Facade.getService(LuckyWheelService);
  // The calls go out back to back, so a later one meets an earlier one that is still unanswered.
  const after = async (...calls: (() => unknown)[]) => {
    for (const call of calls) call();
    await game.settle();
  };
  // One entry for each award screen, holding its number of awards: [1] is one screen with one
  // award.
  const awards = () => game.shown('AwardResultView.alert').map(([{ awardList }]) => awardList.length);
  return { ...game, service, after, awards };
}

it('draws once a tap, and keeps the result back while a screen shows it', async () => {
  const game = await start();
  const { service } = game;
  await game.after(() => service.setLuckyWheelFinalAward(0));
  expect([data.getFinalAward()?.num, itemData.getItemNum(KEY)]).toEqual([2888, 30]);
  Facade.addNotify('LUCKY_WHEEL_TURN', game, () => service.takeDraw());
  await game.press('luckyWheelRO', '下次用完一種獎勵');
  await game.after(
    () => service.turnLuckyWheelOnce(),
    () => service.turnLuckyWheelFiveTimes(),
  );
  const item = data.luckyWheelItemMap[COPPER];
  // The second request is dropped while the first is open, so 30 keys become 29. The rest of the
  // result still waits.
  expect([itemData.getItemNum(KEY), data.turnCount, item.hasNum, game.awards()]).toEqual([29, 0, 1, []]);
  service.settleDraw();
  // Sorting comes before the angle is read, because it is what shrinks the used-up sector to 0.
  expect([data.turnCount, item.hasNum, data.sortWheelItemList(), item.areaAngle]).toEqual([1, 0, true, 0]);
  service.leaveDraw();
  expect(game.awards()).toEqual([]);
});

it('lies between its foot and its foot again, whatever is used up', async () => {
  await start();
  const edges = () => {
    const open = data.luckyWheelItemList.filter(({ areaAngle }) => areaAngle > 0);
    // For i = 0 this is the centre less half the sector, its near edge; for i = 1 the centre plus
    // half, its far edge. 90 to 450 is one full circle.
    return [open[0], open.at(-1)!].map((one, i) => Math.round(one.centerAngle + (i - 0.5) * one.areaAngle));
  };
  expect(edges()).toEqual([90, 450]);
  data.luckyWheelItemMap[COPPER].hasNum = 0;
  expect([data.sortWheelItemList(), edges(), data.sortWheelItemList()]).toEqual([true, [90, 450], false]);
});

it('stops five turns at the final prize, takes only their keys, and begins a new round', async () => {
  const game = await start();
  await game.after(() => game.service.setLuckyWheelFinalAward(3));
  await game.press('luckyWheelRO', '下次轉到最終大獎');
  await game.after(() => game.service.turnLuckyWheelFiveTimes());
  // The first of the five turns hits the final prize, so one key goes and not five.
  expect([itemData.getItemNum(KEY), game.awards()]).toEqual([29, [1]]);
  expect([data.selectIndex, data.turnCount, data.luckyWheelItemMap[FINAL].hasNum]).toEqual([-1, 0, 1]);
});

it('has a dot for a free pack and for a quest that is done', async () => {
  const game = await start();
  const dot = () => featureData.getFeature(5009).displayTipNum;
  expect(dot()).toBe(1);
  await game.after(() => game.service.buyGift(data.giftList[FIRST_PACK]));
  // The pack brings one key, 30 to 31, and was the only reason for the dot.
  expect([dot(), itemData.getItemNum(KEY)]).toEqual([0, 31]);
  await game.press('questsRO', '達成任務 (id)', '77000010');
  expect(dot()).toBe(1);
});

it('shows what a turn has brought whose answer came just before the line broke', async () => {
  const game = await start();
  await game.after(() => game.service.setLuckyWheelFinalAward(0));
  Facade.addNotify('LUCKY_WHEEL_TURN', game, () => game.service.takeDraw());
  await game.after(() => game.service.turnLuckyWheelOnce());
  await game.reconnect();
  expect([data.turnCount, game.awards()]).toEqual([1, [1]]);
});

it('keeps a pack that is taken while the wheel turns, and what the server tells anew', async () => {
  const game = await start();
  const { service } = game;
  const free = () => [data.giftList[FIRST_PACK].count, data.turnCount, featureData.getFeature(5009).displayTipNum];
  await game.after(() => service.setLuckyWheelFinalAward(0));
  Facade.addNotify('LUCKY_WHEEL_TURN', game, () => service.takeDraw());
  await game.after(
    () => service.turnLuckyWheelOnce(),
    () => service.buyGift(data.giftList[FIRST_PACK]),
  );
  expect(free()).toEqual([1, 0, 0]);
  service.settleDraw();
  expect(free()).toEqual([1, 1, 0]);

  await game.after(() => service.turnLuckyWheelOnce());
  // This replaces the waiting record, so nothing shows before settleDraw.
  game.answer(53004, { selectIndex: 0, turnCount: 2, nums: {}, gifts: {} });
  expect(free()).toEqual([1, 1, 0]);
  service.settleDraw();
  await game.settle();
  expect(free()).toEqual([0, 2, 1]);
});
