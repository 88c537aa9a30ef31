/*
 * Checks the quick join against teams that are already full, once when the list knows it and once
 * when it does not yet. The other players act through the simulated world, and the passes between
 * let the list and the answers arrive.
 */
import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FishContestService } from '@/model/service/activity/contest/FishContestService';
import { play } from '../../../../../../test/play';
import { allTeams, enter } from '../../../../../../world/features/career/fishTeams';
import { awakeNeighbours } from '../../../../../../world/game/neighbours';

it('joins the first team that still has room, and tells the player when that sends him away', async () => {
  const game = await play('player');
  await game.press('開啟活動', 'a1005');
  // Another player founds a team, so the list holds his besides those already there.
  await (await game.world.client('mate')).call('fishContestRO', 'createTeam');
  Facade.getService(FishContestService).enterTeamChannel();
  await game.pass(1500);
  const { contestData } = GameData;
  const [first, second] = contestData.teamList;
  const teams = allTeams(game.player);
  // Somebody is free only if no team has him, so nobody is entered into two.
  const isFree = (id: number) => !teams.some(({ members }) => members.some((member) => member.id === id));
  const full = teams.find(({ id }) => id === first.id)!;
  const free = awakeNeighbours.filter(({ profileId }) => isFree(profileId));
  // Fills the first team to three members; pop takes a different neighbour each time.
  while (full.members.length < 3) enter(game.world, full, free.pop()!.profileId);
  await game.pass(800);
  await game.tap('joinBtn');
  await game.pass(800);
  expect(contestData.fishTeam?.id).toBe(second.id);

  // The dismissal has to clear the player's own team and also be told to him.
  await game.press('被請離隊伍');
  await game.pass(300);
  expect([contestData.fishTeam, game.text.includes('您已被請離隊伍')]).toEqual([null, true]);
});

it('takes the next team when the first had filled up before the list told so', async () => {
  const game = await play('player');
  await game.press('開啟活動', 'a1005');
  Facade.getService(FishContestService).enterTeamChannel();
  await game.pass(1500);
  const { contestData } = GameData;
  await game.press('第一隊剛剛滿員');
  // The first tap still picks the full team and is refused; the second finds the next one and
  // leads to the water.
  for (const heard of ['隊伍人數已滿', '大賽水域']) {
    await game.tap('joinBtn');
    await game.pass(800);
    expect(game.text).toContain(heard);
  }
  expect(contestData.fishTeam?.id).toBe(4);
});
