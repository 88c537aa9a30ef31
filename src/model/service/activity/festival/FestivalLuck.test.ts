/*
 * Plays the lucky number and the fortune draw against the simulated world and reads the outcome
 * from the shared GameData objects. Each test starts a game at a chosen time on one Wednesday,
 * sends requests through FestivalService and awaits settle before it looks, because answers arrive
 * asynchronously. Time moves on by pressing the world's controls, which is how a pick made at noon
 * gets to its draw.
 */
import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { credit } from '../../../../../world/features/shop/payments';
import { playGameIn } from '../../../../../world/playGame';
import { needRow } from '../../../../../world/sheets';
import { ActivityService } from '../ActivityService';
import { AreaActivityService } from '../AreaActivityService';
import { FestivalService } from '../FestivalService';

const PAYS_100 = 1004;

/** A Wednesday in the server's time zone. */
const at = (hour: number, minute = 0) => Date.UTC(2027, 0, 6, hour - 8, minute);
/**
 * Taken once for all tests, so they read the very objects that the service's handlers write to.
 */
const { festivalData, featureData, profile } = GameData;

/**
 * The first settle lets the requests made on start-up be answered, so a test begins with its state
 * already loaded.
 */
async function start(now: number) {
  const services = [ActivityService, AreaActivityService, ItemService, FestivalService];
  const game = await playGameIn({ now }, 'player', ...services);
  await game.settle();
  return { ...game, service: Facade.getService(FestivalService) };
}

it('takes three digits until the evening, and pays for those that were drawn', async () => {
  const { service, settle, press } = await start(at(12));
  service.festivalLuckySelectNum([3, 8, 0]);
  await settle();
  expect([festivalData.luckySelectNums, festivalData.luckyLotteryNums]).toEqual([[3, 8, 0], []]);
  expect(service.hasLuckyResult()).toBe(false);

  await press('festivalRO', '幸運數字猜中幾個 (0–3)', '2');
  // A result counts only from AWARD_TIME on, so the presses have to carry the clock from noon past
  // the last digit.
  for (let i = 0; i < 4; i++) await press('festivalRO', '到下個抽獎時刻');
  service.getFestivalLuckyLotteryNum();
  await settle();
  // A digit is right only in its own place: 3, 8, 0 against 3, 0, 8 has one right.
  const right = festivalData.luckyLotteryNums.filter((num, i) => num === festivalData.luckySelectNums[i]);
  expect([right.length, service.hasLuckyResult()]).toEqual([2, true]);

  service.receiveFestivalLucky();
  await settle();
  expect(service.hasLuckyResult()).toBe(false);
});

it('names the winners of a tier page by page', async () => {
  const { service, settle } = await start(at(21, 5));
  service.getFestivalLuckyAwardProfile(2, 2);
  await settle();
  const tier = festivalData.getLuckyAwardByRightNum(2)!;
  expect([tier.pages, tier.currPage, tier.profileMap[2].length]).toEqual([2, 2, 1]);
});

it('lets the player into a pool for each chance, and has his result after the draw', async () => {
  const { service, settle, press, world } = await start(at(12));
  const [grand, other] = festivalData.fortuneAwardList;
  const chances = () => profile.getCd(2179).getValue();
  expect([chances(), festivalData.fortuneLogList.length]).toEqual([1, 3]);

  service.festivalFortuneSelect(grand);
  await settle();
  service.festivalFortuneSelect(other);
  await settle();
  // The only chance went into the first pool, so the second request leaves its pool unselected.
  // The 87 includes the player, as the handler adds one on joining.
  expect([grand.selected, grand.selectNum, other.selected, chances()]).toEqual([true, 87, false, 0]);

  for (let i = 0; i < 5; i++) await press('festivalRO', '到下個抽獎時刻');
  await settle();
  expect(service.hasFortuneResult()).toBe(true);
  service.festivalFortuneReceiveAward();
  await settle();
  expect([service.hasFortuneResult(), featureData.getFeature(501821).displayTipNum]).toEqual([false, 0]);

  // He was away over midnight: of an empty pool the server says nothing.
  world.online[0].push(65921, { awardList: [{ id: grand.id }], logList: null });
  await settle();
  expect([grand.selected, grand.selectNum]).toEqual([false, 0]);
});

it('knows from the login on which quests are ready, and which were handed in today', async () => {
  const game = await start(at(12));
  // Credited before the new login, so the state that the login brings must already count the
  // payment.
  game.world.step(() => credit(game.player, needRow('shopItem', PAYS_100), 1));
  await game.logInAnew();
  await game.settle();
  // One for the day's chance, and one for the first quest.
  expect(featureData.getFeature(501821).displayTipNum).toBe(2);

  game.service.festivalFortuneQuestReceive(1);
  await game.settle();
  await game.logInAnew();
  await game.settle();
  // The quest objects are built anew after a login, so the mark has to come from the recorded
  // receipt times and not from a flag left behind.
  expect(festivalData.fortuneQuestList.map(({ isReceived }) => isReceived)).toEqual([true, false, false]);
});
