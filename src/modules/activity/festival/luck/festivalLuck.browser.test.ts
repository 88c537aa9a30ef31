import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FestivalLuckyService } from '@/model/service/activity/festival/FestivalLuckyService';
import { type Game, play } from '../../../../../test/play';
import { FestivalView } from '../FestivalView';
import { FestivalLuckyAwardProfileView } from './FestivalLuckyAwardProfileView';

const MINUTE = 60_000;
/** A Wednesday in the server's time zone. */
const at = (hour: number, minute: number) => Date.UTC(2027, 0, 6, hour - 8, minute);
const { fortune, luckyNumber } = GameData.festivalData;

async function openPage(id: number, now: number): Promise<Game> {
  const game = await play('player', { whole: true, now, runs: false });
  await game.tapInTurn('feature5018');
  const [{ tabList }] = game.all(FestivalView);
  tabList.scrollTo(tabList.array.findIndex((feature) => feature.id === id));
  await game.tapInTurn(`feature${id}`);
  return game;
}

async function leap(game: Game, ms: number) {
  game.world.advance(ms);
  await game.pass(1500);
}

it('reveals the last digit, pays for those that were right, and takes new picks after midnight', async () => {
  const game = await openPage(FeatureId.FESTIVAL_LUCKY, at(20, 59));
  await game.press('幸運數字猜中幾個', '3');
  await leap(game, 2 * MINUTE);
  await game.waitForText('一等獎');
  expect(luckyNumber.luckyLotteryNums).toEqual(luckyNumber.luckySelectNums);
  await game.tap('receiveBtn');
  await game.until(() => luckyNumber.luckyLastReceiveTime);

  await leap(game, 3 * 60 * MINUTE);
  await game.waitForText('距離選號截止');
  expect([luckyNumber.luckySelectNums, luckyNumber.luckyLotteryNums, luckyNumber.lastLuckySelectNums.length]).toEqual([
    [],
    [],
    3,
  ]);
  await game.tapInTurn('inputBtn', 'num3', 'num8', 'num0', 'confirmBtn');
  await game.until(() => luckyNumber.luckySelectNums.join() === '3,8,0');
});

it('names the winners from the last digit until midnight, also in a list that is open by then', async () => {
  const game = await openPage(FeatureId.FESTIVAL_LUCKY, at(20, 59));
  await game.tapInTurn('awardBtn');
  await game.waitForText('今日未開獎');
  await leap(game, 2 * MINUTE);
  await game.waitForText('獲獎名單公示');
  await game.tapInTurn('名單');
  await leap(game, 3 * 60 * MINUTE);
  await game.waitForText('今日未開獎');
  expect([game.shows('名單'), game.all(FestivalLuckyAwardProfileView).length]).toEqual([false, 0]);
});

it('leaves the list of winners closed when its next page comes late', async () => {
  const game = await openPage(FeatureId.FESTIVAL_LUCKY, at(21, 1));
  await game.tapInTurn('awardBtn');
  Facade.getService(FestivalLuckyService).getFestivalLuckyAwardProfile(2, 1);
  await game.rest();
  const [list] = game.all(FestivalLuckyAwardProfileView);
  list.nextBtn.on('click', null, () => list.event('CLOSE'));
  await game.tap(list.nextBtn);
  expect([list.destroyed, game.all(FestivalLuckyAwardProfileView).length]).toEqual([true, 0]);
});

it('opens the pools again after midnight, and keeps the result that nobody has taken yet', async () => {
  const game = await openPage(FeatureId.FESTIVAL_FORTUNE, at(21, 59));
  const chances = () => GameData.profile.getCd(CounterId.FORTUNE_DRAWS).getValue();
  await game.tap('joinBtn');
  await game.until(() => fortune.fortuneAwardList[0].selected);
  await leap(game, 2 * MINUTE);
  await game.waitFor('receiveBtn');
  expect([chances(), game.shows('joinBtn')]).toEqual([0, false]);

  await leap(game, 2 * 60 * MINUTE);
  await game.tap('receiveBtn');
  await game.until(() => fortune.festivalFortuneLastTime);
  await game.rest();
  expect([chances(), fortune.fortuneAwardList.some(({ selected }) => selected), fortune.fortuneLogList.length]).toEqual(
    [...[1, false, 3]],
  );
  await game.waitForText('喜從天降即將揭曉');
  await game.tap('joinBtn');
  await game.until(() => fortune.fortuneAwardList[0].selected);
});
