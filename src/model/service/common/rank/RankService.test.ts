/*
 * Plays both rank services against the game world and checks what ends up in the shared GameData.
 * A test calls a service, lets game.settle() bring in the answers, then reads the lists, the
 * profile or the tip number. playGame starts anew before each test, and game.calls shows which
 * requests really went out.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { Facade, Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { playGame } from '../../../../../world/playGame';
import { RankGoalService } from './RankGoalService';
import { RankService } from './RankService';

const LEVEL = 1;
const POWER = 3;
const AREA = 51;

/**
 * Taken once for all tests, so these objects must stay the same ones when playGame runs again.
 */
const { rankData, profile, featureData } = GameData;

let game: Awaited<ReturnType<typeof playGame>>;
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGame('player', RankService, RankGoalService);
});

it('knows who leads each list, and skips lists that it does not know', async () => {
  const updated = vi.fn();
  rankData.on('RANK_DATA_INFO_UPDATE', null, updated);
  expect(rankData.rankTypeMap[POWER].firstName).toBe('');
  Facade.getService(RankService).getRankInfo();
  await game.settle();
  expect(rankData.rankTypeMap[POWER]).toMatchObject({ firstName: '沈聽雨', firstScore: 386_000 });
  Service.receive(1902, [{ type: 999, name: '誰' }]);
  // The event fires once for each answer, even if its only place was skipped: one for the request
  // and one for type 999.
  expect(updated).toHaveBeenCalledTimes(2);
  expect(rankData.rankTypeMap[999]).toBeUndefined();
});

it('shows the podium, those below it and the place of the player', async () => {
  Facade.getService(RankService).getRankList(LEVEL);
  await game.settle();
  expect(rankData.type).toBe(LEVEL);
  expect(rankData.getPlayerMapTop3()[1].getContent()).toBe('78級');
  // The first three are read by rank from the podium map, so the list below it begins with rank 4.
  expect(rankData.getPlayerList()[0].rank).toBe(4);
  // myRank counts from 1, the array from 0.
  expect(rankData.rankList[rankData.myRank - 1].profileId).toBe(profile.id);

  Facade.getService(RankService).getRankList(2);
  await game.settle();
  // A podium place that nobody holds is still there, with profileId 0.
  expect(rankData.getPlayerMapTop3()[3]).toMatchObject({ profileId: 0, rank: 3 });
  expect(rankData.getPlayerList()).toEqual([]);
});

it('shows a new name in the list that has come already', async () => {
  Facade.getService(RankService).getRankList(LEVEL);
  await game.settle();
  // No list is asked for again here; the service writes the new name into the loaded one.
  game.player.changeProfile({ name: '新名' });
  await game.settle();
  expect(rankData.rankList[rankData.myRank - 1].name).toBe('新名');
});

it('asks for the list of all servers where the rank goes across them', () => {
  Facade.getService(RankService).getRankList(AREA);
  expect(game.calls).toEqual([['rankRO', 'getAreaRankList', AREA]]);
});

it('counts the awards of all ranks, and gives each one once', async () => {
  const tips = () => featureData.getFeature(FeatureId.RANK_GOALS).displayTipNum;
  await game.settle();
  const before = tips();
  expect(before).toBe(7);
  const jade = game.player.bag.count(JADE);
  // The second 101 goes out before any answer has come, so three taps make two calls.
  for (const goal of [101, 301, 101]) Facade.getService(RankGoalService).receiveRankGoal(goal);
  await game.settle();
  expect(game.calls.length).toBe(2);
  Facade.getService(RankGoalService).receiveRankGoal(101);
  await game.settle();
  // Two goals taken bring the tips from 7 to 5, and the late tap on 101 changes neither the tips
  // nor the bag.
  expect(tips()).toBe(before - 2);
  expect(game.player.bag.count(JADE)).toBe(jade + 40);
  expect(profile.simpleData.rankGoalReceived).toEqual([101, 301]);
});
