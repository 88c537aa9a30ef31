import { expect, it } from 'vitest';
import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../../test/play';
import { TrialPointCmd } from '../../commands';
import { TowerPointView } from './TowerPointView';

let game: Game;
const tap = (...names: string[]) => game.tapInTurn(...names);
const shows = (text: string) => game.waitForText(text);
const tower = () => GameData.trialData.getTrialTower(101)!;
const floors = () => game.all(TowerPointView)[0]?.itemViewList.map(({ template }) => template.floor);

async function openTower(floor = 0) {
  game = await play('player', { whole: true });
  if (floor) await game.press('試煉塔', String(floor));
  await tap('試煉', '試煉之地', '試煉塔');
}

it('leads from the map over the last floor of a level to the next one', async () => {
  await openTower();
  await tap('挑戰', '挑戰', '開始戰鬥', '繼續挑戰');
  await shows('恭喜您戰勝守霧人');
  await game.rest(3000);
  await tap('確定');
  await shows('霧散了');
  while (GameData.questsData.dialogue) {
    await game.tapAt(360, 1000);
    await game.rest(300);
  }
  await shows('難度升級');
  await tap('我知道了');
  await shows('迷路魂');
  expect([floors()?.at(-1), tower().currentPointId, GameData.trialData.canAttack]).toEqual([1, 24, true]);
});

it('fights floor after floor by itself until the player leaves, who can watch each fight again', async () => {
  await openTower(28);
  await tap('挑戰', 'checkBox', '挑戰');
  // With its box ticked nobody arranges anything, and floor follows floor.
  await shows('自動挑戰');
  await game.until(() => tower().currentPointId >= 29, 'the next floor was never fought');
  await shows('後以當前陣型自動挑戰');
  await game.rest(2000);
  await tap('返回');
  await shows('今日挑戰次數');
  await game.rest(1500);
  expect(GameData.trialData.autoStartNext).toBe(false);
  await game.tap(game.all(TowerPointView)[0].itemViewList.find(({ template }) => template.id === 30)!);
  await tap('回放');
  await game.until(() => GameData.fightData.fight?.replay, 'the fight never plays again');
});

it('shows a newcomer the way to his first floor', async () => {
  game = await play('new');
  game.world.step(() => {
    game.player.changeProfile({ level: 12 });
    game.player.checkFeatures();
  });
  await game.settle();
  TrialPointCmd.start(null);
  await game.rest(2000);
  const shown: unknown[] = [];
  for (const target of ['試煉塔', 'attackBtn', 'attackBtn']) {
    shown.push(GuideView.current()?.id);
    await tap(target);
    await game.rest(1000);
  }
  expect([...shown, GuideView.current()?.id, GameData.fightData.fight?.type]).toEqual([
    12204,
    12205,
    12206,
    undefined,
    6,
  ]);
});
