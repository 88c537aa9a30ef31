/*
 * Plays the circle's login gifts, rebates, questions, exchange and treasure hunt against a
 * simulated game world, and checks the shared GameData, the tips and the popups that come of it.
 * Each test begins with start, which brings up the services, and then makes its changes through
 * after or a press, so that the answers are in before it looks. The expected numbers rest on the
 * sheets and on the state in which the world's player begins; a change there moves them.
 */
import { expect, it, onTestFinished } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameApp, type Goods, installView } from '@/core/ui';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { CdService } from '@/model/service/common/profile/CdService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { DAY } from '@/utils/spans';
import { did } from '../../../../../world/game/deeds';
import { playGame } from '../../../../../world/playGame';
import { ActivityService } from '../ActivityService';
import { CircleExchangeService } from './CircleExchangeService';
import { CircleTreasureService } from './CircleTreasureService';
import { DailyQuestionService } from './DailyQuestionService';
import { LotteryRebateService } from './LotteryRebateService';
import { ThreeLoginService } from './ThreeLoginService';

/**
 * Taken once for all tests, which works as long as the services change this object in place and do
 * not put another into the profile.
 */
const record = GameData.profile.activityData;
const dot = (id: number) => GameData.featureData.getFeature(id).displayTipNum;

async function start() {
  const services = [
    ActivityService,
    CircleExchangeService,
    CircleTreasureService,
    DailyQuestionService,
    LotteryRebateService,
    ThreeLoginService,
    ShopService,
    ItemService,
    CdService,
    FightService,
  ] as const;
  const game = await playGame('player', ...services);
  const player = game.world.player('player', '1');
  // Runs the change within a step of the world and settles twice, so that what the first round
  // sets off has a second one to finish in.
  const after = async (change: () => unknown) => {
    game.world.step(change);
    await game.settle();
    await game.settle();
  };
  // One list of goods ids for each popup, so its length counts popups, not goods.
  const popups = () =>
    game.shown('AwardResultView.alert').map(([{ awardList }]) => awardList.map(({ id }: Goods) => id));
  return { ...game, player, after, popups };
}

it('pays a login gift from its day on, and begins anew with the next run', async () => {
  const game = await start();
  // The gap skips the second gift, which is due as well but is not taken in this test.
  const [first, , third] = GameConfig.getSheetList('threeLoginGift', 'id');
  expect(dot(3100801)).toBe(2);
  // The first gift is asked for twice and the third before its day. No answer is in at the second
  // call, so the list of gifts taken can't refuse it yet; rpcOnce has to. One gift, one popup and
  // a tip of 1 remain.
  await game.after(() =>
    [first, first, third].map((gift) => Facade.getService(ThreeLoginService).receiveThreeLoginGift(gift)),
  );
  expect([record.threeLoginGiftReceiveds, game.popups().length, dot(3100801)]).toEqual([[1], 1, 1]);
  // The third gift's day has come: the second and third are due, the first is taken.
  await game.after(() => game.world.advance(DAY));
  expect(dot(3100801)).toBe(2);
  // A day later the next run has begun. Nothing is taken any more, and the tip of 1 is the first
  // day's gift.
  await game.after(() => game.world.advance(DAY));
  expect([record.threeLoginGiftReceiveds, dot(3100801)]).toEqual([[], 1]);
});

it('counts the draws of any pool, and pays each rebate once', async () => {
  const game = await start();
  const available = () =>
    record.lotteryRebates.lotteryRebateAwardList.filter((one) => one.available).map((one) => one.templateId);
  // Two rebates can be taken, yet the tip is 1, as it tells just whether there are some.
  expect([available(), dot(3100802)]).toEqual([[1, 2], 1]);
  await game.after(() => did('summoned', game.player, 1, 20));
  expect(available()).toEqual([1, 2, 3]);
  const [first] = record.lotteryRebates.lotteryRebateAwardList;
  // Both calls hand in the same entry before an answer can mark it as received, and still a single
  // popup may come.
  await game.after(() => [1, 2].map(() => Facade.getService(LotteryRebateService).receiveLotteryRebateAward(first)));
  expect([available(), game.popups().length]).toEqual([[2, 3], 1]);
  // Ends the rebate activity. The claim after it must bring no second popup, and nothing is
  // available once the draws are back at 0.
  await game.press('activity', '結束活動 (編號)', '3029');
  await game.after(() =>
    Facade.getService(LotteryRebateService).receiveLotteryRebateAward(record.lotteryRebates.lotteryRebateAwardList[1]),
  );
  expect([available(), game.popups().length]).toEqual([[], 1]);
});

it('tells the right answer only after an answer, and asks on while a use is left', async () => {
  const game = await start();
  const { currentQuestion: question } = record.dailyQuestions;
  const cd = GameData.profile.getCd(CounterId.DAILY_QUESTIONS);
  // The right answer is empty before the player has chosen. The tip of 4 is the 3 questions left
  // and 1 for a gift that is due.
  expect([question.answers.length, question.rightAnswer, dot(3100804)]).toEqual([4, '', 4]);
  for (const left of [2, 1, 0]) {
    const { id } = question;
    // Two options are sent in one step. The first counts: selectIndex becomes 1 and a single use
    // is spent.
    await game.after(() => [1, 2].map((option) => Facade.getService(DailyQuestionService).answer(option)));
    expect([question.selectIndex, question.answers.includes(question.rightAnswer), cd.getValue()]).toEqual([
      1,
      true,
      left,
    ]);
    // The last question stays answered on purpose: the lines after the loop ask for another with
    // no use left.
    if (!left) break;
    await game.after(() => Facade.getService(DailyQuestionService).refreshQuestion());
    // The next question has another id and carries nothing over from the answer before.
    expect([question.id === id, question.selectIndex, question.rightAnswer]).toEqual([false, 0, '']);
  }
  // With no use left the request brings nothing new: the old question is still there with its
  // choice.
  await game.after(() => Facade.getService(DailyQuestionService).refreshQuestion());
  expect(question.selectIndex).toBe(1);
  // The choice and the right answer have to be there after a reconnect too.
  await game.reconnect();
  expect([question.selectIndex, !!question.rightAnswer]).toEqual([1, true]);
  await game.after(() => game.world.advance(DAY));
  expect([question.selectIndex, cd.getValue()]).toEqual([0, 3]);
});

it('opens a floor when enough was spent, and refuses what is beyond a limit', async () => {
  const game = await start();
  const wares = () => record.circleExchanges.getCircleExchangeListByFloorAndGroup(1, 1);
  const openFloors = () => record.circleExchanges.circleExchangeFloorList.filter(({ unlock }) => unlock).length;
  expect([wares().length, openFloors(), record.circleExchanges.circleExchangeFloorList[2].lessConsume?.num]).toEqual([
    5, 2, 30,
  ]);
  const ware = wares()[2];
  // One more than is left is refused, so no popup comes.
  await game.after(() => Facade.getService(CircleExchangeService).exchangeCircle(ware.templateId, ware.left + 1));
  expect(game.popups()).toEqual([]);
  // This one exchange spends enough for a further floor. It raises newFloorUnlock, which stays up
  // until showNewFloors lowers it.
  await game.after(() => Facade.getService(CircleExchangeService).exchangeCircle(ware.templateId, 1));
  expect([ware.bought, record.circleExchanges.newFloorUnlock, game.popups().length]).toEqual([1, true, 1]);
  Facade.getService(CircleExchangeService).showNewFloors();
  expect([record.circleExchanges.newFloorUnlock, openFloors()]).toEqual([false, 3]);
  // A ware can be locked by a condition of its own; its text names the warrior and the stars it
  // asks for. The ! rests on the sheet having such a ware on floor 2, group 1.
  const locked = record.circleExchanges
    .getCircleExchangeListByFloorAndGroup(2, 1)
    .find((one) => one.getTemplate().limitType)!;
  expect([locked.isUnlock(), locked.limitTextOf()]).toEqual([false, '九娘·狐火5星可購買']);
  // Five days on, another run has begun with its first floor and the wares of group 2. The old
  // ware object is still the one in use, and its bought is back at 0.
  await game.after(() => game.world.advance(5 * DAY));
  expect([openFloors(), ware.bought, GameData.circleActivityGroupData.getGroup(3034)?.group]).toEqual([1, 0, 2]);
});

it('digs only after a fight that has begun before the answer', async () => {
  const game = await start();
  // A bare view is installed for this test and taken away when it ends, or later tests would run
  // with it.
  installView(GameApp.getInstance(), { mainView: {} } as never);
  onTestFinished(() => installView(GameApp.getInstance(), null));
  const mounds = () => game.opened.filter(([name]) => name === 'CircleTreasureResultCmd').length;
  // Any object here means that a fight is on; null below means that it is over.
  GameData.fightData.fight = {} as typeof GameData.fightData.fight;
  await game.press('activity', '挖到寶藏');
  clock.advance(200);
  // The find is recorded at once, while its result waits for the end of the fight.
  expect([GameData.circleTreasureData.recordList.length, mounds()]).toEqual([1, 0]);
  GameData.fightData.fight = null;
  // The result opens when the clock moves on after the fight, not at the moment the fight is set
  // to null.
  clock.advance(200);
  expect(mounds()).toBe(1);
});
