import { expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../test/play';

let game: Game;

async function tap(...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.pass(600);
  }
}

it('leads from the main view to the boss, and back to his page with more damage done', async () => {
  game = await play('player', { whole: true });
  const { commonData } = GameData.profile;
  await tap('仙盟', '福利', '仙盟首領');
  await game.waitForText('傷害排行');
  const { clan } = GameData.clanData;
  const scoreOf = () => clan!.clanBossScoreRankList!.find(({ clanId }) => clanId === clan!.id)!.clanBossScore;
  const [hurt, score] = [commonData.clanBossTotalAttHp, scoreOf()];
  await tap('attackBtn', '開始戰鬥', '繼續挑戰');
  await game.waitForText('造成傷害');
  await game.rest(3000);
  await tap('確定');
  await game.waitForText('今日剩餘挑戰：2');
  expect(commonData.clanBossTotalAttHp).toBeGreaterThan(hurt);
  expect(scoreOf()).toBeGreaterThan(score);
});
