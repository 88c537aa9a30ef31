/*
 * Plays the contest services against a simulated game world, from logins and token exchange to
 * quests, ranks and the small games. A fresh game is started and settled before each test, with
 * the contest of type 1 running. Tests then press buttons of the world's panel or call a service,
 * settle, and compare the client's data, tips, windows and opened screens. The data objects are
 * taken once for the module, while the game variable is replaced each time.
 */
import { beforeEach, expect, it } from 'vitest';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { CONTEST_TOKEN, getContestActivity } from '@/model/meta/career/contests';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { DAY } from '@/utils/spans';
import { progress } from '../../../../../world/features/quests/quests';
import { playGame } from '../../../../../world/playGame';
import { AreaActivityService } from '../AreaActivityService';
import { ContestGameService } from './ContestGameService';
import { ContestService } from './ContestService';
import { FishContestService } from './FishContestService';

const [LOGINS, EXCHANGE, QUESTS, PLAY, CREELS, PUZZLE, STROKE] = [
  ...[3100401, 3100404, 310040201, 310040202, 3100403, 3100406, 3100407],
];
/**
 * The label of a button that takes the activity to open as its input, such as a1010.
 */
const OPEN = '開啟活動 (3001 a1004 r1002 6001-6021)';
/**
 * The input is the rank to be given; by the label, 0 stands for no rank.
 */
const RANK = '大賽名次 (1 20 21，0無)';

const { contestData, globalInfo, profile } = GameData;
const dots = (id: number) => GameData.featureData.getFeature(id).displayTipNum;
const tokens = () => GameData.itemData.getItemNum(CONTEST_TOKEN);
const contest = () => Facade.getService(ContestService);
const play = () => Facade.getService(ContestGameService);

let game: Awaited<ReturnType<typeof playGame>>;
beforeEach(async () => {
  const services = [
    AreaActivityService,
    ContestGameService,
    ContestService,
    FishContestService,
    ItemService,
    ProfileService,
    QuestsService,
  ];
  game = await playGame('player', ...services);
  await game.settle();
});

/**
 * Ends a1005, with which the games here begin, and no other contest. It therefore suits one turn
 * from the starting contest, not a chain of them.
 */
async function turnTo(activity: string) {
  await game.press('activity', '結束活動 (編號)', 'a1005');
  await game.press('activity', OPEN, activity);
  await game.settle();
}

it('counts what the fishers can do on the third day', () => {
  expect(globalInfo.contestType).toBe(1);
  // The first number follows from the login days: three have been counted and day 101 is already
  // taken, which leaves 2.
  expect([LOGINS, EXCHANGE, QUESTS, PLAY, CREELS].map(dots)).toEqual([2, 1, 1, 10, 1]);
  expect(contestData.dailyLoginTotalDay).toBe(3);
});

it('takes days and times from the running contest while the fishers rest', async () => {
  await turnTo('a1010');
  expect(globalInfo.contestType).toBe(3);
  expect(getContestActivity()!.id).toBe(1010);
  expect([LOGINS, PLAY, STROKE, PUZZLE].map(dots)).toEqual([1, 1, 1, 0]);
  // The visit was what the tip of this feature still counted, so marking it takes the number from
  // 1 to 0.
  contest().markFarmVisit();
  await game.settle();
  expect(dots(PLAY)).toBe(0);
});

it('pays each login once, and shows what it has brought', async () => {
  // Of four requests two pay: 103 is repeated, and 107 lies beyond the third day. 101 was taken
  // before the test, so the list holds three days but two windows open.
  for (const id of [102, 103, 103, 107]) contest().receiveContestDayLogin(id);
  await game.settle();
  expect(contestData.dailyLoginReceived).toEqual([101, 102, 103]);
  expect(game.shown('AwardResultView.alert')).toHaveLength(2);
  expect(dots(LOGINS)).toBe(0);
});

it('exchanges tokens within the limits, which begin anew each day or with the next contest', async () => {
  // The first has a limit for each day, the second one for the whole contest.
  const [daily, once] = [contestData.exchangeMap[6], contestData.exchangeMap[3]];
  contest().contestExchange(6);
  contest().contestExchange(3, 2);
  await game.settle();
  expect([daily.count, once.count, tokens()]).toEqual([1, 2, 0]);
  expect(game.shown('AwardResultView.alert')).toEqual([
    [{ awardList: [{ id: 10300018, num: 20 }] }],
    [{ awardList: [{ id: 34700001, num: 4 }] }],
  ]);
  expect([daily.checkLimitBuyNum(), once.checkLimitBuyNum()]).toEqual([false, true]);
  // The limit would still allow this exchange, but the tokens are down to 0. The count stays at 2,
  // and no request is left waiting for an answer.
  contest().contestExchange(3);
  await game.settle();
  expect(once.count).toBe(2);
  expect(contest().isAsked('contestExchange', 3)).toBe(false);

  // A new day resets the daily count and leaves the other at 2. The next contest resets both,
  // along with the login days taken.
  game.world.advance(DAY);
  await game.settle();
  expect([daily.count, once.count]).toEqual([0, 2]);
  await turnTo('a1007');
  expect([daily.count, once.count, contestData.dailyLoginReceived]).toEqual([0, 0, []]);
});

it('pays for the catch of the contest, and drops all quests at the stop', async () => {
  const before = tokens();
  // Five catches, each in a step of its own, complete the quest; handing it in then pays 30
  // tokens.
  for (let i = 0; i < 5; i++) game.world.step(() => progress(game.player, 'contestFish'));
  await game.settle();
  Facade.getService(QuestsService).hand(78000102);
  await game.settle();
  expect(tokens()).toBe(before + 30);
  expect(GameData.questsData.contestQuestsList).toHaveLength(5);
  await game.press('activity', '結束活動 (編號)', 'a1005');
  expect([GameData.questsData.contestQuestsList, dots(QUESTS)]).toEqual([[], 0]);
});

it('opens the info screen for who asked from the hub, not for the hunt', async () => {
  await turnTo('a1007');
  await game.press('career', RANK, '21');
  // Forgets the screens opened so far, so that the next check sees just what this request opens.
  game.opened.length = 0;
  contest().getHuntRankData();
  await game.settle();
  expect(game.opened).toEqual([]);
  expect([contestData.contestRank, contestData.getPlace()]).toEqual([21, '10.4%']);
  // The feature set here is passed on to the info screen and then put back to 0, so it serves for
  // one opening. The request without the flag above fetched the rank and opened nothing.
  contestData.contestInfoFeature = QUESTS;
  contest().getHuntRankData(true);
  await game.settle();
  expect(game.opened).toEqual([['ContestInfoCmd', QUESTS]]);
  expect(contestData.contestInfoFeature).toBe(0);
});

it('lists twenty places, also where nobody stands', async () => {
  await game.press('career', RANK, '1');
  await game.press('career', '大賽只有兩人上榜');
  Facade.getService(FishContestService).getFishRankList();
  await game.settle();
  // The player has rank 1 and is found at index 1 of the top three, so that list isn't in order of
  // rank.
  expect(contestData.getPlayerMapTop3()[1].profileId).toBe(profile.id);
  expect(contestData.contestRank).toBe(1);
  // Three places on top and 17 below make twenty. Two of them carry a profile id above 0; the rest
  // are empty places.
  expect(contestData.getPlayerList()).toHaveLength(17);
  expect(contestData.rankList.filter(({ profileId }) => profileId > 0)).toHaveLength(2);
});

it('pays a game that was won once its result has gone, and nothing when no rewarded play is left', async () => {
  const before = tokens();
  const left = profile.getCd(CounterId.CONTEST_PAIRS).getValue();
  // While the result shows, the awards are held back. The two claims that follow come before any
  // answer and pay once: 30 tokens and one play. Hiding the result then opens the window.
  play().showResult(true);
  play().receiveFlipAward();
  play().receiveFlipAward();
  await game.settle();
  expect([tokens(), profile.getCd(CounterId.CONTEST_PAIRS).getValue()]).toEqual([before + 30, left - 1]);
  expect(game.shown('AwardResultView.alert')).toEqual([]);
  play().showResult(false);
  expect(game.shown('AwardResultView.alert')).toHaveLength(1);

  // One play is already spent, so this loop claims once more than is left. With 3 at the start,
  // the claim above and two here pay 90 in all, and the last returns without a request.
  for (let i = 0; i < left; i++) {
    play().receiveFlipAward();
    await game.settle();
  }
  expect([tokens(), dots(CREELS)]).toEqual([before + 30 * left, 0]);
});

it('asks again for a win that the server has never heard of', async () => {
  const before = tokens();
  // The line breaks before the request arrives, so the counter of plays is unchanged after the
  // reconnect and the service claims again.
  game.world.faults.aim('cutBefore', 'receiveFlipAward');
  play().receiveFlipAward();
  await game.reconnect();
  await game.settle();
  expect(tokens()).toBe(before + 30);
  // Now the line breaks after the request was handled. The counter has fallen, so nothing is
  // claimed a second time, and the sum is 60 and not 90.
  game.world.faults.aim('cutAfter', 'receiveFlipAward');
  play().receiveFlipAward();
  await game.reconnect();
  await game.settle();
  expect(tokens()).toBe(before + 60);
});

it('brings another figure after each one that was drawn', async () => {
  await turnTo('a1010');
  play().receiveFlipAward();
  // Each win needs its answer before the next claim, since claims made together count as one.
  await game.settle();
  play().receiveFlipAward();
  await game.settle();
  expect(globalInfo.farmOneTouchRefreshs).toEqual([2, 3]);
});
