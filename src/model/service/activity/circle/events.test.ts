/*
 * Plays the circle's gift packs, favor talks and team work against a simulated game world, from
 * the service calls to the data, tips and popups. As the client reckons some values itself, two
 * tests log in anew and compare what the server then sends with what was there before. Others let
 * days pass to see what a new day or run clears and what it keeps. Ids and amounts come from the
 * sheets and the world's starting state.
 */
import { expect, it } from 'vitest';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { CdService } from '@/model/service/common/profile/CdService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { DAY } from '@/utils/spans';
import { credit } from '../../../../../world/features/shop/payments';
import type { Player } from '../../../../../world/game/Player';
import { playGame } from '../../../../../world/playGame';
import { needRow } from '../../../../../world/sheets';
import { ActivityService } from '../ActivityService';
import { AreaActivityService } from '../AreaActivityService';
import { CircleFavorService } from './CircleFavorService';
import { CircleMakeGiftService } from './CircleMakeGiftService';
import { CircleTeamWorkService } from './CircleTeamWorkService';

const data = GameData.circleActivityData;
/**
 * Held across logins and runs: the tests count on the services to fill this same object again.
 */
const record = GameData.profile.activityData.circleFavor;
const dot = (id: number) => GameData.featureData.getFeature(id).displayTipNum;

async function start() {
  const services = [ActivityService, AreaActivityService, ShopService, ItemService, CdService, WarriorService] as const;
  const game = await playGame('player', ...services, CircleFavorService, CircleMakeGiftService, CircleTeamWorkService);
  const player = game.world.player('player', '1');
  const after = async (change: () => unknown) => {
    game.world.step(change);
    await game.settle();
    await game.settle();
  };
  // Keeps whole goods, not just their ids, because the tests look at amounts too.
  const popups = () => game.shown('AwardResultView.alert').map(([{ awardList }]) => awardList as Goods[]);
  return { ...game, player, after, popups };
}

it('sells a pack once all its slots are filled, with what was chosen', async () => {
  const game = await start();
  const pack = data.makeGiftMap[2];
  // The pack isn't whole at first, for two of its three slots wait for a choice; the loop below
  // fills both.
  expect([dot(3100812), pack.isWhole(), pack.selectAwardList.map(({ flags }) => flags)]).toEqual([1, false, [0, 2, 2]]);
  for (const option of [2201, 2301]) {
    // The slot is read off the option's id: 2201 / 100 is cut to 22, and 2301 / 100 to 23.
    await game.after(() => Facade.getService(CircleMakeGiftService).makeGift(2, Math.floor(option / 100), option));
  }
  expect([pack.isWhole(), pack.getTotalAwards().length]).toEqual([true, 5]);
  // The payment is booked in the world, as if the shop had been paid. The popup has to show the
  // same 5 goods that the pack promised.
  await game.after(() => credit(game.player, needRow('shopItem', pack.shopId), 1));
  expect([pack.buyCount, game.popups().at(-1)?.length]).toEqual([1, 5]);
  // A new run clears both the purchase and the choices.
  await game.after(() => game.world.advance(5 * DAY));
  expect([pack.buyCount, pack.isWhole()]).toEqual([0, false]);
});

it.each(['the activity starts', 'he logs in'])('offers for its packs what there is when %s', async (when) => {
  const game = await start();
  // The amount of 7 marks this list, so that it can be told from the one the client got in start.
  const other = [{ id: 1101, giftGroup: 11, award: { id: 10100002, num: 7 } }];
  const calls = game.world.remotes.callsOf('circleMakeGiftRO', 'methods') as Map<string, (player: Player) => void>;
  // Replaces the world's answer after the first login. The 7 can then reach the client just by a
  // new request, which is what both cases have to set off.
  calls.set('getOtherAwardTemplate', (player) => player.push(5404, other));
  const activity = GameData.activityData.getActivity(3041)!;
  // Either a whole new login, or the bare notice that the activity has started, without the world
  // starting anything.
  await (when === 'he logs in' ? game.logInAnew() : game.after(() => Facade.notify('ACTIVITY_START', activity)));
  expect(data.makeGiftOtherAwardMap[1101].award.num).toBe(7);
});

it('raises joy and level by answers, as the server does, and pays the boxes that are reached', async () => {
  const game = await start();
  const [partner, cd] = [21301, GameData.profile.getCd(CounterId.CIRCLE_FAVOR_TALKS)];
  expect(dot(3100814)).toBe(1);
  await game.after(() => Facade.getService(CircleFavorService).selectFavorWarrior(partner));
  expect([record.circleFavorWarriorId, record.currCircleFavorLevel]).toEqual([partner, 3]);
  // Two talks, each of which costs one use of the five. The question and the answer are both sent
  // twice in one step, and still a single use is gone after each round.
  for (const left of [4, 3]) {
    await game.after(() => [1, 2].map(() => Facade.getService(CircleFavorService).randomQuestion()));
    expect(data.favorQuestion?.answer).toHaveLength(3);
    await game.after(() => [1, 2].map((label) => Facade.getService(CircleFavorService).answer(label)));
    expect([cd.getValue(), !!data.favorQuestion?.rightAnswer]).toEqual([left, true]);
  }
  // Two answers lift the partner from level 3 to 4. The tip is now 2, and it falls to 1 when the
  // box is taken below.
  expect([record.circleFavorWarriorLevel[partner], data.favorLevelUp, dot(3100814)]).toEqual([4, true, 2]);
  const known = () => [
    record.circleFavorJoy,
    record.circleFavorWarriorExp[partner],
    record.circleFavorWarriorLevel[partner],
  ];
  // What the client has added up by itself, kept for the comparison after the login.
  const before = known();
  await game.after(() => Facade.getService(CircleFavorService).receiveFavorAward());
  expect([record.circleFavorReceived, game.popups().length, dot(3100814)]).toEqual([[1], 1, 1]);
  // The login fetches the values from the server; were the client's sums different, they would
  // change here.
  await game.logInAnew();
  expect(known()).toEqual(before);
  // The next run forgets the chosen partner and the joy, but the level of 4 that was reached
  // stays.
  await game.after(() => game.world.advance(5 * DAY));
  expect([record.circleFavorWarriorId, record.circleFavorJoy, record.circleFavorWarriorLevel[partner]]).toEqual([
    0, 0, 4,
  ]);
  expect(data.circleFavorWarriorList).toHaveLength(6);
});

it('asks an unanswered question again, at no cost and without its lines twice', async () => {
  const game = await start();
  await game.after(() => Facade.getService(CircleFavorService).selectFavorWarrior(21301));
  await game.after(() => Facade.getService(CircleFavorService).randomQuestion());
  // Kept to see that asking again adds no lines and brings the same answers in the same order.
  const [lines, answers] = [data.favorMsgList.length, data.favorQuestion!.answer];
  await game.after(() => Facade.getService(CircleFavorService).randomQuestion());
  expect(data.favorMsgList).toHaveLength(lines);
  // The open question is known to the server, so it has to survive a login, not just a second
  // press.
  await game.logInAnew();
  await game.after(() => Facade.getService(CircleFavorService).randomQuestion());
  expect([data.favorQuestion!.answer, data.favorMsgList.length]).toEqual([answers, lines]);
  // All five uses are left: asking is free, and a use is spent by the answer.
  expect(GameData.profile.getCd(CounterId.CIRCLE_FAVOR_TALKS).getValue()).toBe(5);
});

it("sells the day's award to all, the cheaper the more are sold", async () => {
  const game = await start();
  const award = data.circleTeamWorkAwardMap[103];
  const price = () => award.getCurrentConsumes()[0].num;
  expect([award.saleCount, price(), dot(3100813)]).toEqual([36, 20, 1]);
  // Other buyers take 20 pieces: 36 + 20 = 56 sold, which brings the price down from 20 to 16.
  await game.press('circle', '居民購買同心獎勵 (數量)', '20');
  expect([award.saleCount, price()]).toEqual([56, 16]);
  // Two purchases in one step count as one: the player has 1, and the total goes from 56 to 57.
  await game.after(() => [1, 2].map(() => Facade.getService(CircleTeamWorkService).buyTeamWorkAward(103, 1)));
  expect([award.boughtCount, award.saleCount, game.popups()[0].map(({ num }) => num)]).toEqual([1, 57, [1, 40_000]]);
  // Once the gift is bought its limit is reached and the tip goes out, to come back the next day.
  await game.after(() => Facade.getService(CircleTeamWorkService).buyTeamWorkGift(1));
  expect([data.circleTeamWorkGiftMap[1].checkLimitBuy(), dot(3100813)]).toEqual([false, 0]);
  await game.after(() => game.world.advance(DAY));
  expect(dot(3100813)).toBe(1);
});
