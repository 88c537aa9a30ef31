import { expect, it } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { RankService } from '@/model/service/common/rank/RankService';
import { type Game, play } from '../../../../test/play';
import { RevelCmd } from '../commands';
import { RevelView } from './RevelView';

const FREE_PACK = 3104001;
const GEAR_QUEST = '76000401';
const [POWER_RANK, RANK_LIST] = [3, 1901];

async function openRevel(tab: number): Promise<Game> {
  const game = await play('player', { whole: true });
  await game.tap(await game.waitFor('feature23001'));
  await game.tap(await game.waitFor(`feature${tab}`));
  await game.rest();
  return game;
}

it('hands in a quest, and shows the next stage in the open hub', async () => {
  const game = await openRevel(2300103);
  expect(game.text).toMatch(/裝備狂歡[\s\S]*後刷新/);
  await game.tap('feature2300101');
  await game.press('達成任務', GEAR_QUEST);
  await game.tap('領取');
  expect(GameData.questsData.questsDic?.[Number(GEAR_QUEST)]?.isFinished()).toBe(true);
  await game.press('活動下一階段', '3014');
  expect(game.text).toMatch(/夥伴等級狂歡/);
  expect([game.text, game.text]).toEqual([
    expect.stringContaining('夥伴提升'),
    expect.not.stringContaining('強化裝備'),
  ]);
  await game.tap('feature2300104');
  expect(game.text).toContain('夥伴等級小禮');
  await game.press('結束活動', '3014');
  expect(game.all(RevelView)).toEqual([]);
});

it('gives the free pack once, and sells others in the popup of the shop', async () => {
  const game = await openRevel(2300104);
  const item = GameData.shopData.getShopItem(FREE_PACK)!;
  await game.tap('免費');
  await game.until(() => AwardResultView.isShown(), 'no awards came');
  expect([item.realBought, item.checkLimitBuy()]).toEqual([1, false]);
  await game.pass(2000);
  await game.tapAt(360, 200);
  await game.pass(500);
  await game.tap('180');
  expect(game.shows('buyBtn')).toBe(true);
});

it('keeps the ways to rise open for a closed one, and leaves with one that is open', async () => {
  const game = await openRevel(2300103);
  GameData.featureData.getFeature(GameConfig.getQuestsPathTemplate('apex')!.feature).open = false;
  await game.tap('我要提升');
  await game.tap(await game.waitFor('暫未開放'));
  expect(game.text).toMatch(/裝備提升/);
  await game.tap('購買強化材料');
  await game.rest();
  expect([game.text.includes('裝備提升'), game.text.includes('雜貨')]).toEqual([false, true]);
});

it('shows nobody of another list until its own has come', async () => {
  const game = await play('player');
  Facade.getService(RankService).getRankList(POWER_RANK);
  await game.rest();
  // Each page asks for it.
  game.world.faults.lose(RANK_LIST);
  await game.open(RevelCmd);
  game.world.faults.lose(RANK_LIST);
  await game.tapInTurn('feature2300103');
  const { type, rankList } = GameData.rankData;
  const others = rankList.filter(
    ({ name, profileId }) => profileId !== GameData.profile.id && game.text.includes(name),
  );
  expect([type, rankList.length > 10, others]).toEqual([POWER_RANK, true, []]);
});
