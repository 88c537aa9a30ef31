import { expect, it } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { TeamService } from '@/model/service/pve/trial/TeamService';
import { play } from '../../../../test/play';
import { TeamPointCmd } from '../commands';

const { teamPointData: data } = GameData;

it('announces two stages that have opened at once, one after the other', async () => {
  const game = await play('player', { whole: true });
  data.pointMap[5].pass = data.pointMap[9].pass = true;
  Facade.getService(TeamService).checkTeamPointEject();
  const told: (string | undefined)[] = [];
  for (let i = 0; i < 2; i++) {
    await game.waitForText('恭喜解鎖');
    told.push(/恭喜解鎖(\[.*?\])/.exec(game.text)?.[1]);
    await game.rest(1000);
    await game.tap('okBtn');
    await game.rest(1000);
  }
  expect([new Set(told).size, game.text.includes('恭喜解鎖')]).toEqual([2, false]);
});

it('shows in the lobby the teams of the new day’s cave', async () => {
  const game = await play('player');
  await game.open(TeamPointCmd);
  await game.tapInTurn('cave2', 'lobbyBtn');
  const groups = () =>
    new Set(data.teamList.map(({ teamTemplateId }) => GameConfig.getTeamPointTemplate(teamTemplateId)?.group));
  expect(groups()).toEqual(new Set([2]));
  await game.press('到明天');
  await game.pass(2000);
  expect([data.currentGroup, groups()]).toEqual([1, new Set([1])]);
});
