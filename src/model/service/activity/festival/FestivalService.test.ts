/*
 * Runs the whole set of services against a simulated world and checks what the festival's events
 * leave in `festivalData` and on the features' tips. Each test starts its own game, changes it
 * through services, world commands or pushed answers, lets it settle, and then reads the shared
 * data. Several tests move the clock on by a day to tell what is renewed daily from what is not.
 */
import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { type Answers, type Ctor, Facade, type Service } from '@/core/mvc';
import { LightenTemplate } from '@/model/meta/festival/LightenTemplate';
import { GameData } from '@/model/meta/GameData';
import { DAY } from '@/utils/spans';
import { playGame } from '../../../../../world/playGame';
import * as services from '../../services';
import { FestivalExchangeService } from './FestivalExchangeService';
import { FestivalGameService } from './FestivalGameService';
import { FestivalHolidayService } from './FestivalHolidayService';
import { FestivalPackService, SPECIAL_GIFT_SEEN } from './FestivalPackService';

const [HALL, SEVEN_LOGIN] = [5018, 501801];
const OPEN = '開啟活動 (3001 a1004 r1002 6001-6021)';

const { festivalData } = GameData;
const feature = (id: number) => GameData.featureData.getFeature(id);

/**
 * Registers every exported service, as the events depend on one another's data. The returned game
 * has `after` added to it.
 */
async function start() {
  const game = await playGame('player', ...(Object.values(services) as Ctor<Service>[]));
  // Makes a change inside a step of the world and waits for its effects. Tests that call a service
  // directly or move the clock go through this.
  const after = async (change: () => unknown) => {
    game.world.step(change);
    await game.settle();
    // A new day is noticed with the next tick.
    await game.settle();
  };
  return { ...game, after };
}

it('dresses the hall and its events for the festival that is on', async () => {
  const game = await start();
  expect([feature(HALL).open, feature(HALL).icon]).toEqual([true, '5018_newyear']);
  await game.press('festival', '節慶 (種類 圖案)', '2 midautumn');
  expect([HALL, SEVEN_LOGIN, 50180701].map((id) => feature(id).icon)).toEqual([
    '5018_midautumn',
    '501801_midautumn',
    '',
  ]);
  // Kind 0 means that no festival is on. `updateFestival` returns early for it, so the icon of the
  // last festival stays.
  await game.press('festival', '節慶 (種類 圖案)', '0 gone');
  expect(feature(HALL).icon).toBe('5018_midautumn');
});

it('counts the days of logging in from the launch, and again from the next one', async () => {
  const game = await start();
  const days = () => [
    festivalData.sevenLogin.day,
    festivalData.sevenLogin.received,
    feature(SEVEN_LOGIN).displayTipNum,
  ];
  expect(days()).toEqual([3, [600101], 1]);
  // No new login happens here: the day alone must raise the count from 3 to 4, while the award
  // taken earlier stays taken.
  await game.after(() => game.world.advance(DAY));
  expect(days()).toEqual([4, [600101], 1]);
});

it('lights the dots of wares that can be had, and of the weapons until they were looked at', async () => {
  const game = await start();
  const shop = Facade.getService(FestivalPackService);
  const dots = () =>
    [FeatureId.FESTIVAL_GIFTS, FeatureId.FESTIVAL_WEAPON_PACKS, FeatureId.FESTIVAL_EXCHANGE].map(
      (id) => feature(id).displayTipNum,
    );
  expect(dots()).toEqual([1, 1, 1]);
  // Buying pack 1 uses up what lit the first dot.
  await game.after(() => shop.buyPack(festivalData.gifts, festivalData.gifts.map[1]));
  // Storing the time does not by itself start a new check, hence the call to `checkTips` after it.
  GameData.setLocalTipTime(SPECIAL_GIFT_SEEN);
  await game.after(() => shop.checkTips());
  const { exchangeMap } = festivalData.exchanges;
  const exchange = () => Facade.getService(FestivalExchangeService).festivalExchange(1);
  // The number of rounds is fixed at the start from what is left. With a limit of 5 and 2 already
  // made, it would exchange three times.
  for (let left = exchangeMap[1].limitBuy - exchangeMap[1].count; left > 0; left--) await game.after(exchange);
  expect(dots()).toEqual([0, 0, 0]);
  await game.after(() => game.world.advance(DAY));
  // The day brings back the free pack and the weapons' dot, but not the exchange, whose limit was
  // used up above.
  expect(dots()).toEqual([1, 1, 0]);
});

it('follows the collection, whose exchanges are made elsewhere', async () => {
  const game = await start();
  await game.press('activity', OPEN, '6002');
  expect([feature(FeatureId.FESTIVAL_COLLECTION).displayTipNum, festivalData.collections.list.length]).toEqual([1, 1]);
  // The exchanges are pressed in the world and not asked for through a service, so the client
  // learns of them only from the server. Five of them use up the one entry.
  for (let i = 0; i < 5; i++) await game.press('festival', '集物兌換一次');
  expect([feature(FeatureId.FESTIVAL_COLLECTION).displayTipNum, festivalData.collections.list[0].soldOut]).toEqual([
    0,
    true,
  ]);
});

it('offers the holiday once a day, to all who ask before a task', async () => {
  const game = await start();
  const isOffered = () => LightenTemplate.checkOneKeyFinishByFeatureId(FeatureId.ELF_TREASURE);
  expect(isOffered()).toBe(false);
  await game.press('activity', OPEN, '6006');
  expect([feature(FeatureId.FESTIVAL_HOLIDAY).displayTipNum, isOffered()]).toEqual([1, true]);
  // Asks twice for the same type within one step. The single award window expected below shows
  // that the second request gives nothing more.
  await game.after(() => [1, 1].map((type) => Facade.getService(FestivalHolidayService).receiveLightenAward(type)));
  expect([
    feature(FeatureId.FESTIVAL_HOLIDAY).displayTipNum,
    isOffered(),
    game.shown('AwardResultView.alert').length,
  ]).toEqual([0, false, 1]);
  await game.after(() => game.world.advance(DAY));
  expect([feature(FeatureId.FESTIVAL_HOLIDAY).displayTipNum, isOffered()]).toEqual([1, true]);
});

it('gives the award of each game once a day, also after a new login', async () => {
  const game = await start();
  const games = Facade.getService(FestivalGameService);
  const tiles = [() => games.getFestivalRemoveFloorPoint(), () => games.receiveFestivalGameAward()];
  const airWar = [() => games.finishFestivalAirWarGame(), () => games.receiveFestivalAirWarGameAward()];
  // Each game is finished before its award is asked for, and every request settles before the next
  // one goes out.
  for (const ask of [...tiles, ...airWar]) await game.after(ask);
  // After a new login the two marks must come from the server's data, not from what the client
  // remembered.
  await game.logInAnew();
  expect([festivalData.games.hasTakenGameAward(), festivalData.games.hasTakenAirWarAward()]).toEqual([true, true]);
});

it('knows the photos that have come with the role, also when the list of recipes says nothing of them', async () => {
  const { player, settle } = await start();
  // Photos 3 and 4 are owned and only 4 is activated. The answer pushed next names neither list,
  // so the result can only come from here.
  GameData.profile.setData({ festivalData: { festivalSuppleIds: [3, 4], festivalSuppleActiveds: [4] } });
  player.push(65601, { supplementVOList: [{ id: 3 }, { id: 4 }], favorVOList: null });
  await settle();
  const photos = festivalData.kitchen.festivalSuppleList;
  expect(photos.map(({ hasSupple, activated }) => [hasSupple, activated])).toEqual([
    [true, false],
    [true, true],
  ]);
});

it("takes a beginner's data, whose empty lists the server leaves out", async () => {
  const { player, settle } = await start();
  const { sevenLogin, snowMan, kitchen, dumplings, merchant, beast, luckyNumber, walks, games } = festivalData;
  // The cast lets the test send null where the declared answer types ask for a list.
  const tell = (code: keyof Answers, answer: object) => player.push(code, answer as never);
  tell(65301, { day: 1, receiveds: null, templates: null });
  tell(65503, { score: 0, singleReceiveds: null, totalReceiveds: null, singleAwards: null, totalAwards: null });
  tell(65601, { supplementVOList: null, favorVOList: null, festivalSuppleIds: null, festivalSuppleActiveds: null });
  tell(65611, { dumplings: null, materials: null, guests: null, received: null });
  tell(65711, { merchantConsume: 0, merchantReceiveds: null, merchantUnlockFloor: 1, gifts: null, floors: null });
  tell(65802, { list: null, receiveds: null, monsterFloor: 0 });
  tell(65901, { selectNums: null, lastSelectNums: null, selectTime: 0, lastReceiveTime: 0, awardList: null });
  // Ranks 2, 4 and 5, the last being the player's own, put one entry within the top three and two
  // outside it.
  tell(66003, {
    rankAwards: null,
    rankList: [
      { profileId: 7, rank: 2 },
      { profileId: 8, rank: 4 },
      { profileId: GameData.profile.id, rank: 5 },
    ],
  });
  tell(66054, { festivalWalkAvailbles: null, festivalWalkReceiveds: null });
  await settle();
  expect([sevenLogin.received, snowMan.singleReceiveds, kitchen.festivalSuppleIds]).toEqual([[], [], []]);
  expect([dumplings.festivalDumplingNpcIds, merchant.merchantReceiveds, beast.monsterStageReceived]).toEqual([
    [],
    {},
    [],
  ]);
  expect([luckyNumber.luckySelectNums, walks.festivalWalkAvailbles]).toEqual([[], []]);
  // `getPlayerMapTop3` is a method taken off its object here, which is why it is called with
  // `games.getAirWar` as its `this`. The other two are plain values by now.
  const { getPlayerList: others, getPlayerMapTop3, myRank } = games.getAirWar;
  // Rank 2 appears only in the map of the top three, and its key is the text '2', as object keys
  // are strings.
  expect([others.map(({ rank }) => rank), Object.keys(getPlayerMapTop3.call(games.getAirWar))]).toEqual([
    [4, 5],
    ['2'],
  ]);
  expect(myRank).toBe(5);
});
