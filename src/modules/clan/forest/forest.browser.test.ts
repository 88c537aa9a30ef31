import { beforeEach, expect, it } from 'vitest';
import { AwardBox } from '@/component';
import { AwardResultView } from '@/component/award/AwardResultView';
import { forestOf } from '@/model/meta/clan/ClanForest';
import { guardsOf } from '@/model/meta/clan/ClanGuards';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../test/play';
import { ownClan } from '../members';
import { ClanLandscape } from '../scene/ClanLandscape';
import { ClanForestSceneView } from './ClanForestSceneView';

let game: Game;

async function tap(...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.pass(600);
  }
}

/** Walks to whoever is next, and fights him to the end. */
async function fight() {
  const { monsterPanel } = game.all(ClanForestSceneView)[0];
  await tap(monsterPanel.visible ? 'monsterBtn' : 'bossBtn', 'attackBtn', '開始戰鬥', '繼續挑戰');
}

beforeEach(async () => {
  game = await play('player', { whole: true });
  await tap('仙盟');
  const bar = game.all(ClanLandscape)[0].hScrollBar!;
  bar.value = bar.max;
  await game.pass(600);
  await tap('守護獸', 'feature70010404', '免費開啟', '前往');
  await game.until(() => game.all(ClanForestSceneView).length > 0, 'the forest never opened');
  await game.pass(1000);
});

it('leads from the main view to a monster of the forest, and back to the forest after the fight', async () => {
  const before = forestOf(ownClan()).forestScore;
  await fight();
  await game.waitForText('本次造成了');
  await game.rest(3000);
  await tap('確定');
  await game.until(() => !GameData.fightData.fight, 'the fight never ended');
  await game.waitForText('積分排行');
  expect(forestOf(ownClan()).forestScore).toBeGreaterThan(before);
  await tap('backBtn');
  await game.waitForText('妖獸秘境');
  expect(GameData.profile.sceneType).toBe(1);
});

it('captures a beast with the fall of the boss, and leads out', async () => {
  const count = guardsOf(ownClan()).guardList.length;
  await game.press('秘境首領階段');
  await game.press('秘境妖獸重傷');
  await game.pass(1000);
  await fight();
  await game.waitForText('全部夥伴可獲得此加成');
  await game.rest(12_000);
  await game.until(() => GameData.profile.sceneType === 1, 'he never left the forest');
  expect(guardsOf(ownClan()).guardList).toHaveLength(count + 1);
  expect(forestOf(ownClan()).isOpen()).toBe(false);
  await game.waitFor('openBtn');
});

it('brings back whoever loses the line there, and leads him out once the run has ended', async () => {
  await game.reconnect();
  await game.until(() => game.all(ClanForestSceneView).length === 1, 'the forest never came back');
  await fight();
  await game.waitForText('本次造成了');
  await game.reconnect();
  await game.rest(12_000);
  await game.press('秘境結束');
  await game.reconnect();
  await game.until(() => GameData.profile.sceneType === 1, 'he never left the forest');
  expect(game.all(ClanForestSceneView)).toEqual([]);
});

it.each([
  ['the forest closes', () => game.press('秘境關閉')],
  ['the clan throws him out', () => game.press('被踢出仙盟')],
  ['the line breaks', () => game.reconnect()],
])('keeps nobody from his next fight when %s during one', async (_, strike) => {
  await fight();
  await game.pass(1000);
  await strike();
  await game.until(() => !GameData.fightData.fight, 'the fight never ended');
  await game.press('開始戰鬥');
  await game.waitFor('startBtn');
});

it('lets whoever is fighting end his fight before it tells him that the boss has fallen', async () => {
  await tap('monsterBtn', 'attackBtn');
  await game.waitFor('開始戰鬥');
  await game.press('盟友擊殺首領');
  await tap('開始戰鬥', '繼續挑戰');
  await game.waitForText('本次造成了');
  expect(game.text).not.toContain('點擊確定後退出當前場景');
  await game.rest(3000);
  await tap('確定');
  await game.waitForText('擊敗，點擊確定後退出當前場景');
  await tap('yesBtn');
  await game.until(() => GameData.profile.sceneType === 1, 'he never left the forest');
});

it('tells the others that the boss has fallen, and leads them out', async () => {
  await game.press('盟友擊殺首領');
  await game.waitForText('擊敗，點擊確定後退出當前場景');
  await tap('yesBtn');
  await game.until(() => GameData.profile.sceneType === 1, 'he never left the forest');
});

it.each([
  ['tells of a fallen boss once they are closed', '盟友擊殺首領', 1],
  ['takes them away with a forest that closes', '秘境關閉', 0],
])('lets the player read what a box has brought, and %s', async (_, strike, stays) => {
  await game.press('盟友攻擊小怪');
  await game.pass(500);
  await game.tap(game.all(AwardBox)[0]);
  await game.waitForText('點擊空白處關閉');
  await game.pass(2000);
  await game.press(strike);
  await game.pass(3000);
  expect(game.all(AwardResultView)).toHaveLength(stays);
  if (stays) {
    expect(game.text).not.toContain('點擊確定後退出當前場景');
    await game.tapAt(360, 1200);
    await game.waitForText('擊敗，點擊確定後退出當前場景');
    await tap('yesBtn');
  }
  await game.until(() => GameData.profile.sceneType === 1, 'he never left the forest');
  await game.pass(2000);
  expect(game.all(AwardResultView)).toEqual([]);
});
