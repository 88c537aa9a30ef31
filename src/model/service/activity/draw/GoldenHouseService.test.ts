/*
 * Plays the golden house in a simulated world and checks draws, the shared pool, stages, packs and
 * tip dots through the data and the notices that the service raises. The start helper boots the
 * services and wraps the two steps that most cases need: choosing a big award and drawing. A draw
 * without a chosen award has no effect, so the order of these helpers matters. One case uses a
 * second client, and another tests the data class alone.
 */
import { expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GoldenHouseData } from '@/model/meta/activity/GoldenHouseData';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ChatService } from '@/model/service/common/social/ChatService';
import { HornService } from '@/model/service/common/social/HornService';
import { playGame } from '../../../../../world/playGame';
import { AreaActivityService } from '../AreaActivityService';
import { GoldenHouseService } from './GoldenHouseService';

/**
 * Cell numbers for the world's panel, which fixes where the next draw lands. The cases below see a
 * boxRate of 5 for the first and 100 for the second.
 */
const [SMALL_SHARE, WHOLE_POOL, BIG_CELL] = ['1', '9', '13'];
const { goldenHouseData: data, featureData } = GameData;

async function start() {
  const game = await playGame('player', AreaActivityService, ItemService, ChatService, GoldenHouseService);
  await game.settle();
  const service = Facade.getService(GoldenHouseService);
  const tickets = () => GameData.itemData.getItemNum(GoldenHouseData.TICKET);
  // Taps twice on purpose: the second call has to be dropped while the first is pending, so the
  // ticket counts below fall by one and not by two.
  const draw = async (count: number, cell?: string) => {
    if (cell) await game.press('goldenHouseRO', '黃金屋下次抽中 (第幾格)', cell);
    service.lottery(count);
    service.lottery(count);
    await game.settle();
  };
  const choose = async () => {
    service.selectBigAwardId(data.bigAwardList[2].id);
    await game.settle();
  };
  return { ...game, service, tickets, draw, choose };
}

it('draws once a tap, for tickets, and only after a big award was chosen', async () => {
  const game = await start();
  const before = game.tickets();
  await game.draw(1);
  // Without a big award nothing is paid or counted, and the pending call is freed again, so the
  // next draw can go out.
  expect([game.tickets(), data.lotteryCount, game.service.isBusy]).toEqual([before, 12, false]);
  await game.choose();
  await game.draw(1, BIG_CELL);
  expect([game.tickets(), data.lotteryCount]).toEqual([before - 1, 13]);
  expect(game.shown('AwardResultView.alert').at(-1)).toMatchObject([{ awardList: [data.bigAward!.award] }]);
});

it('tells the drawer of his win without the amount, and announces it once the screen has shown it', async () => {
  const game = await start();
  const horn = vi.spyOn(Facade.getService(HornService), 'sendLocalHorn');
  const raised: unknown[] = [];
  data.on('EVENT_BOX_NUM_UPDATE', game, () => raised.push('pool'));
  Facade.addNotify('GOLDEN_HOUSE_RECORD_UPDATE', game, ({ data: { refresh } }) => raised.push(refresh));
  Facade.addNotify('GOLDEN_HOUSE_LOTTERY_SUCC', game, ({ data: { result } }) => {
    // Taking the draw inside the notice keeps hold from closing it at once, so the service stays
    // busy and the announcement waits.
    game.service.takeDraw();
    raised.push(result?.boxRate);
  });
  await game.choose();
  await game.draw(1, WHOLE_POOL);
  // The own record comes first, with refresh false, then the draw. No pool event is raised, as
  // that would give the win away.
  expect([raised, horn.mock.calls.length, game.service.isBusy]).toEqual([[false, 100], 0, true]);
  // The data already hold the amounts while the screen is still busy: 20,020 were paid and the
  // pool stands at 20,000.
  expect([data.boxNum, data.bigAwardNum, data.recordList.at(-1)?.awardCount]).toEqual([20_000, 20_020, 20_020]);
  game.service.leaveDraw();
  // The second call finds no waiting draw, so neither the announcement nor the popup is doubled.
  game.service.leaveDraw();
  expect([horn.mock.calls.length, game.shown('AwardResultView.alert').length]).toEqual([1, 1]);
  // With the animation skipped, the player's own record is shown at once, so its refresh is now
  // true.
  data.skipAni = true;
  await game.draw(1, SMALL_SHARE);
  await game.press('goldenHouseRO', '俠士們在黃金屋抽獎 (次數)', '10');
  // The first two entries belong to the draw above. Then come the own record, the share of 5, and
  // the pool event and record caused by the other players.
  expect(raised.slice(2)).toEqual([true, 5, 'pool', true]);
});

it('pays the stages that the draws have reached, once each', async () => {
  const game = await start();
  const states = () => data.progressList.slice(0, 3).map(({ received, available }) => [received, available]);
  // With 12 draws made, the first stage is already paid, the second can be taken and the third
  // isn't reached.
  expect(states()).toEqual([
    [true, false],
    [false, true],
    [false, false],
  ]);
  // The free pack counts, too.
  expect(featureData.getFeature(FeatureId.GOLDEN_HOUSE).displayTipNum).toBe(2);
  // Of these four calls just one gets through: stage 1 is paid, the repeat of 2 is still pending
  // and 3 is out of reach. Hence the single popup.
  for (const id of [1, 2, 2, 3]) game.service.receiveProgressAward(id);
  await game.settle();
  expect(states()[1]).toEqual([true, false]);
  expect(game.shown('AwardResultView.alert')).toMatchObject([[{ awardList: [{ num: expect.any(Number) }] }]]);
});

it('has no stage taken when another run begins, also if its record leaves that out', async () => {
  const game = await start();
  // The record names a stage but has no list of received ones, so a leftover list from the run
  // before would show.
  const begin = () => game.answer(44102, JSON.parse('{"progressList":[{"id":1,"count":1,"award":{"id":1,"num":1}}]}'));
  begin();
  game.answer(44108, 1);
  expect(data.progressReceiveds).toEqual([1]);
  begin();
  expect(data.progressReceiveds).toEqual([]);
});

it('hears of what others win from the pool, and asks for everything anew at midnight', async () => {
  const game = await start();
  // A second player in the same world, whose win has to reach the first one as news of the pool.
  const mate = await game.world.client('mate');
  const { profile, bag } = game.world.player('mate', '1');
  bag.give([{ id: GoldenHouseData.TICKET, num: 1 }]);
  await mate.call('goldenHouseRO', 'selectBigAwardId', data.bigAwardList[0].id);
  await game.press('goldenHouseRO', '黃金屋下次抽中 (第幾格)', WHOLE_POOL);
  await mate.call('goldenHouseRO', 'lottery', 1);
  await game.settle();
  expect([data.boxNum, data.bigAwardProfileName, data.recordList.at(-1)?.awardCount]).toEqual([
    20_000,
    profile.name,
    20_020,
  ]);
  // Spoils the local count, so that the 12 expected below can come only from a fresh answer.
  // Twelve hours of world time carry the clock past midnight.
  data.lotteryCount = 0;
  await game.world.advance(12 * 3_600_000);
  await game.settle();
  expect(data.lotteryCount).toBe(12);
});

it('stops at the largest of ten draws', () => {
  const cell = (id: number, boxRate = 0, bigAwardType = 0) => ({ id, boxRate, bigAwardType, hornId: 0, award: null });
  const house = new GoldenHouseData();
  house.awardList = [cell(1), cell(2, 5), cell(3, 30), cell(4, 0, 1), cell(5)];
  const stopAt = (...ids: number[]) => house.getMaxAwardId(ids)?.id;
  // Among 1, 3, 2 and 4 the share of 30 beats the share of 5 and the big award. Without a share
  // the big award 4 wins, and of the plain cells 5 and 1 it is 1.
  expect([stopAt(1, 3, 2, 4), stopAt(1, 4, 5), stopAt(5, 1)]).toEqual([3, 4, 1]);
});

it('counts a free pack until it was taken', async () => {
  const game = await start();
  const dot = () => featureData.getFeature(FeatureId.GOLDEN_HOUSE_SHOP).displayTipNum;
  expect([data.giftList.length, dot()]).toEqual([7, 1]);
  // Bought twice in a row, yet one popup follows and the dot goes out.
  game.service.buyGift(data.giftMap[1]);
  game.service.buyGift(data.giftMap[1]);
  await game.settle();
  expect([data.giftMap[1].checkLimitBuy(), dot(), game.shown('AwardResultView.alert').length]).toEqual([false, 0, 1]);
});
