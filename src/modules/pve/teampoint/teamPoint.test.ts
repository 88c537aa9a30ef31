/*
 * Checks the team stages where answers come late, get lost or meet a broken line, and where the
 * day changes or two stages open at once. Each test starts its own game and reads the outcome
 * mostly from the shared team and fight data. Faults are set just before the tap that they are to
 * hit, and held answers are released after the second tap, so the order of these calls is what is
 * being tested.
 */
import { expect, it } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { TeamPointService } from '@/model/service/pve/trial/TeamPointService';
import { holdAnswers } from '../../../../test/holdAnswers';
import { type Game, play } from '../../../../test/play';
import { TeamPointCmd } from '../commands';

const { teamPointData: data, fightData } = GameData;

it('announces two stages that have opened at once, one after the other', async () => {
  const game = await play('player', { whole: true });
  // Both are marked as passed before the check runs, so that a single call finds two stages to
  // announce.
  data.pointMap[5].pass = data.pointMap[9].pass = true;
  Facade.getService(TeamPointService).checkTeamPointEject();
  const told: (string | undefined)[] = [];
  for (let i = 0; i < 2; i++) {
    await game.waitForText('恭喜解鎖');
    // Keeps the bracketed part after the heading. The same stage announced twice would leave the
    // set below with one entry instead of two.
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
  // The caves of all listed teams, without repeats. An empty list gives an empty set, which fails
  // the comparison as a wrong cave does.
  const groups = () =>
    new Set(data.teamList.map(({ teamTemplateId }) => GameConfig.getTeamPointTemplate(teamTemplateId)?.group));
  expect(groups()).toEqual(new Set([2]));
  await game.press('到明天');
  await game.pass(2000);
  expect([data.currentGroup, groups()]).toEqual([1, new Set([1])]);
});

it.each(['autoFormationBtn', 'another hero'])(
  'sends two, one by a tap and one by %s before the answer',
  async (next) => {
    const game = await play('player');
    await game.open(TeamPointCmd);
    await game.tap((await game.waitFor<any>('stage1')).attackBtn);
    await game.tapInTurn('createBtn');
    const list = await game.waitFor<any>('warriorListView');
    const { templateId } = list.getCell(3).dataSource;
    // From here on answers are held back, so the second tap falls while the first is still
    // unanswered. Calling `answer` lets them through.
    const answer = holdAnswers();
    await game.tap(list.getCell(3));
    await game.tap(next === 'another hero' ? list.getCell(4) : next);
    answer();
    const heroes = data.team!.warriorList.map((warrior) => warrior.templateId);
    // The count alone would not show that the first hero has stayed when the second one was sent.
    expect([heroes.length, heroes.includes(templateId)]).toEqual([2, true]);

    // One of them makes room for another one, who needn't wait until he has gone.
    await game.rest();
    // Searched by his template rather than taken from cell 3 again, so it doesn't matter where the
    // list shows him now.
    const leaves = list.cells.find(({ dataSource }: any) => dataSource.templateId === templateId);
    const successor = list.getCell(5).dataSource.templateId;
    const answerAgain = holdAnswers();
    await game.tap(leaves);
    await game.tap(list.getCell(5));
    answerAgain();
    const now = data.team!.warriorList.map((warrior) => warrior.templateId);
    // Two minus the one who leaves plus his successor is two again.
    expect([now.length, now.includes(templateId), now.includes(successor)]).toEqual([2, false, true]);
  },
);

it('brings both heroes whose answers were lost when the player taps again, whomever he taps', async () => {
  const game = await play('player');
  await game.open(TeamPointCmd);
  await game.tap((await game.waitFor<any>('stage1')).attackBtn);
  await game.tapInTurn('createBtn');
  const list = await game.waitFor<any>('warriorListView');
  for (const index of [3, 4]) {
    // Aimed anew before each tap, so that both heroes lose their answer and not just the first.
    game.world.faults.aim('loseAnswer', 'changePosition');
    await game.tap(list.getCell(index));
  }
  await game.pass(1200);
  // The player still sees an empty field, since neither answer has reached him.
  expect(data.team!.warriorList).toHaveLength(0);
  await game.tap(list.getCell(5));
  await game.rest();
  // Three heroes were tapped in all, but only two stand on the field in the end.
  expect(data.team!.warriorList).toHaveLength(2);
});

const OPENED = 1108;

// It would keep him from every other one, and he would never see what it has brought.
it.each<[string, string, (game: Game) => unknown]>([
  ['that he has begun as the line broke', 'createBtn', ({ world }) => world.faults.aim('cutAfter', 'initTeamFight')],
  ['that he has begun without an answer', 'createBtn', ({ world }) => world.faults.aim('loseAnswer', 'initTeamFight')],
  ['that his leader has begun as the line broke', '加入', ({ world }) => world.faults.lose(OPENED)],
])('shows the player the fight of his team %s', async (_, enter, harm) => {
  const game = await play('player', { whole: true });
  await game.open(TeamPointCmd);
  await game.tap((await game.waitFor<any>('stage1')).attackBtn);
  await game.tapInTurn(enter, 'autoFormationBtn');
  // Set only now, so that entering the team and placing the heroes go undisturbed and the fault
  // meets the beginning of the fight.
  harm(game);
  await game.tapInTurn('startBtn');
  // Only the leader is asked whether to go on; a member's tap needs no second one.
  if (data.team!.isLed) await game.tap('繼續');
  game.world.advance(5000);
  // A member's line is renewed here by hand. In the leader's cases the game has to find its fight
  // without this help.
  if (!data.team!.isLed) await game.reconnect();
  await game.pass(20_000);
  expect(fightData.fight?.receiveResult).toBe(true);
});
