import { expect, it } from 'vitest';
import { findSamples, openSample, prepareSample } from './sample';

it.each([
  ['rank/clans', 'getClanRankList', '暫無'],
  ['clanHall/ranks', 'getClanList', '暫無'],
  ['clanHall/applications', 'getApplyList', '暫無'],
  ['clanGuard/feed', 'getGuardFeedList', '暫無投餵'],
  ['clanWelfare/donated', 'getDonateList', '暫無捐獻'],
  ['clanBoss/clans', 'getClanBossScoreRankList', '暫無'],
  ['clanBoss/rankAwards', 'getClanBossScoreRankList', '未上榜'],
  ['record/rank', 'getRankList', '暫無'],
  ['maze/running', 'getRankList', '暫無通關'],
  ['festivalShop/shelves', 'getFestivalShopList', '暫無商品'],
  ['beastHub/detail', 'getMonsterRank', '暫無排名'],
  ['friend/recommend', 'getRecommendList', '暫時沒有'],
  ['level/trader', 'getMazeShopItemList', '暫無商品'],
  ['trialtower/info', 'getTrialTowerPointRecords', '還沒有人通關'],
])('does not say that there is nothing when the list was refused: %s', async (name, method, nothing) => {
  const [sample] = await findSamples([name]);
  const game = await prepareSample(sample);
  game.world.faults.aim('refuse', method);
  await openSample(game, sample);
  expect(game.text).not.toContain(nothing);
});
