/*
 * Plays the team stages in a whole game as a player does: it taps things by name and compares the
 * words on the screen with the state in GameData. A new game begins before each test and is kept
 * in `game`, so the helpers work only once that has been set. waitFor moves the world on in steps,
 * so that the other players can join, get ready or begin. finishFight then takes a fight with a
 * result to its end and hands it back, so that a test can ask for the outcome.
 */
import { beforeEach, expect, it } from 'vitest';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { FightView } from '@/modules/fight/core/FightView';
import { GameApp } from '@/view';
import { type Game, play } from '../../../../test/play';
import { TeamPointCmd } from '../commands';
import { TeamPointFightFormationView } from './formation/TeamPointFightFormationView';
import { TeamPointJoinView } from './TeamPointJoinView';

const PARTNERS = 100401;

let game: Game;
/**
 * Taken once when the module loads, so these must stay the same objects from one game to the next.
 */
const { teamPointData: data, fightData, itemData, profile } = GameData;

async function tap(...names: (string | Sprite)[]) {
  for (const name of names) {
    await game.tap(typeof name === 'string' ? await game.waitFor(name) : name);
    // The rest lets the screen settle, so that the next name is looked for on what this tap has
    // brought.
    await game.rest();
  }
}
/** The others do it in their own time. */
async function waitFor(isDone: () => boolean) {
  // At most 30 rounds, each moving the world by 1000 and the game by 100. Running out of rounds
  // raises no error, so the expectation after the call has to notice it.
  for (let seconds = 0; seconds < 30 && !isDone(); seconds++) {
    game.world.advance(1000);
    await game.pass(100);
  }
}
const lobbyOf = async (stage: number) => tap((await game.waitFor<any>(`stage${stage}`)).attackBtn);
/**
 * One pair for each warrior: whether he is the player's own, and his column. Positions 1, 4 and 7
 * all give column 1. There must be a team.
 */
const field = () => data.team!.warriorList.map(({ profileId, pos }) => [profileId === profile.id, pos % 3]);

async function finishFight() {
  await waitFor(() => !!fightData.fight?.receiveResult);
  await game.rest();
  // Kept before the end, because fightData.fight is empty afterwards and the callers still ask for
  // the outcome.
  const fight = fightData.fight!;
  Facade.getService(FightService).playEnd(fight);
  await game.until(() => !fightData.fight, 'the fight never ended');
  await game.rest(1000);
  return fight;
}

beforeEach(async () => {
  // A team that is ready begins its next fight after five seconds, which a busy machine may take from one tap to the next.
  game = await play('player', { whole: true, runs: false });
});

it('gathers a team from the main view, orders its columns, fights for free and stands there again', async () => {
  await tap('試煉', '組隊試煉');
  await tap((await game.waitFor<any>('stage3')).awardList.cells[0]);
  expect(game.text).toContain('可凝聚為以下禦魂之一');
  await tap('backBtn');
  await lobbyOf(3);
  expect(game.text).toContain('關卡未通關，本次挑戰不消耗獎勵次數');
  await tap('createBtn', 'autoFormationBtn');
  expect(field()).toEqual([
    [true, 0],
    [true, 0],
  ]);
  await tap('member0', 'yaorenBtn');
  await waitFor(() => data.team!.playerNum === 3 && data.team!.isReady);
  // Three players with two warriors each make the six on the field.
  expect([data.team!.playerNum, field().length, data.team!.isReady]).toEqual([3, 6, true]);
  expect(game.text).toContain('已準備');

  await tap('formationGroupBtn', 'leftMiddlePosBtn', 'siveBtn');
  // Only the player's own two are compared: both have gone from column 0 to column 1.
  expect(field().filter(([own]) => own)).toEqual([
    [true, 1],
    [true, 1],
  ]);

  // The full team is ready, and begins by itself.
  const [view] = game.all(TeamPointFightFormationView);
  await game.tap(view.autoFightCheckBox);
  await game.waitForText('秒後自動開始');
  // Counted before the fight, so that the number afterwards shows whether a soul was added.
  const souls = itemData.getItemPack(17).getItemList().length;
  const fight = await finishFight();
  expect(fight.data.attacker!.warriorList).toHaveLength(6);
  // The fight may be won or lost. The stage must count as passed, and the souls must have grown,
  // exactly if it was won.
  expect(data.isTeamPointPass(3)).toBe(fight.isWin());
  expect(itemData.getItemPack(17).getItemList().length > souls).toBe(fight.isWin());
  // The first victory is free, and the team stands there again.
  expect(profile.getCd(CounterId.TEAM_POINT).getValue()).toBe(3);
  await game.until(() => game.shows('startBtn'), 'the team never stood there again');
  await tap('backBtn', '確定');
  expect([data.team, game.text.includes('組隊大廳')]).toEqual([null, true]);
});

it('announces what a first victory opens, and leads there', async () => {
  TeamPointCmd.start();
  await tap('cave2');
  await lobbyOf(5);
  await tap('createBtn', 'autoFormationBtn', 'startBtn', '繼續');
  expect((await finishFight()).isWin()).toBe(true);
  await game.waitForText('恭喜解鎖');
  await tap('前往挑戰');
  // After the victory on stage 5 the way leads to point 6, and without a team: the old one is gone
  // and its formation is closed.
  expect([data.team, data.currentPoint, game.shows('autoFormationBtn')]).toEqual([null, 6, false]);
  expect(game.text).toContain('組隊大廳');
});

it.each([
  ['魔窟：踢出我', '你已被踢出隊伍'],
  ['魔窟：解散隊伍', '隊伍已解散'],
])('closes the formation after %s and says so', async (button, text) => {
  TeamPointCmd.start();
  await lobbyOf(1);
  await tap('加入');
  expect(data.team?.isLed).toBe(false);
  await game.press(button);
  await game.rest();
  expect([data.team, game.shows('autoFormationBtn')]).toEqual([null, false]);
  expect(game.text).toContain(text);
  expect(game.text).toContain('組隊大廳');
});

it('asks no more whether to leave once the leader begins, and the player stands in his team again after the fight', async () => {
  TeamPointCmd.start();
  await lobbyOf(1);
  // The last tap leaves the question about leaving open, so that the leader begins while it is
  // still on the screen.
  await tap('加入', 'autoFormationBtn', 'startBtn', 'backBtn');
  expect(game.text).toContain('確定要退出隊伍嗎');
  await waitFor(() => !!fightData.fight);
  await game.rest();
  expect(game.text).not.toContain('確定要退出隊伍嗎');
  await finishFight();
  expect([data.team?.isLed, game.shows('autoFormationBtn')]).toEqual([false, true]);
});

it('leads a player who has just left, when the leader begins, from the fight back to the lobby', async () => {
  TeamPointCmd.start();
  await lobbyOf(1);
  await tap('加入', 'autoFormationBtn', 'startBtn', 'backBtn');
  // The fight is on its way when he says yes, and comes by itself.
  game.world.clock.run();
  // The stall ends 5000 from now and the world moves on by only 4000, so the fight is still 1000
  // away when he says yes.
  game.world.faults.stalledUntil = game.world.clock.now() + 5000;
  game.world.advance(4000);
  expect(fightData.fight).toBeNull();
  await tap('確定');
  await waitFor(() => !!fightData.fight);
  await finishFight();
  expect([data.team, game.text.includes('組隊大廳')]).toEqual([null, true]);
  // Making a new team shows that nothing is left of the one he has quit.
  await tap('createBtn');
  expect(data.team?.isLed).toBe(true);
});

it('loses the team with the connection, and takes an invitation', async () => {
  TeamPointCmd.start();
  await lobbyOf(1);
  await tap('createBtn');
  await game.reconnect();
  expect(game.text).toContain('已離開隊伍');
  await game.rest();
  expect([data.team, game.shows('autoFormationBtn')]).toEqual([null, false]);
  await game.press('魔窟：邀請我');
  // The invitation is found among the prompts by its id, and its callback is called directly
  // instead of tapping the prompt.
  const [prompt] = GameData.promptData.getListByType(1).filter(({ id }) => id === 1006);
  (prompt.callBack as () => void)();
  await game.rest();
  await tap('同意');
  // He joins as a member, not as the leader, and the accepted invitation is off the list.
  expect([data.team?.isLed, data.inviteList.length]).toEqual([false, 0]);
  await game.rest();
  expect(GameApp.getInstance().topChatBtn!.visible).toBe(true);
});

it('waits for whoever has left a lost fight to make his partners stronger, and has him back by its caves', async () => {
  TeamPointCmd.start();
  await lobbyOf(1);
  await tap('加入', 'autoFormationBtn');
  await tap(game.all(TeamPointFightFormationView)[0].autoPrepareCheckBox);
  await game.press('輸掉下一場');
  await tap('startBtn');
  await waitFor(() => !!fightData.fight?.receiveResult);
  FightView.instance!.event('E_QUICK_END');
  const ways = await game.waitFor('strongerList');
  await game.rest(1000);
  await tap(ways.cells[ways.array.findIndex(({ featureId }: { featureId: number }) => featureId === PARTNERS)]);
  await game.waitForText('收集進度');
  // No fight is expected here, so this runs through all its rounds. The null below shows that the
  // team has waited for him the whole time.
  await waitFor(() => !!fightData.fight);
  expect([data.team?.self?.ready, fightData.fight]).toEqual([false, null]);
  await tap('試煉', '組隊試煉');
  await lobbyOf(1);
  expect(game.app.popups[0]).toBeInstanceOf(TeamPointFightFormationView);
});

it('leaves the lobby closed when the teams of another cave come late', async () => {
  TeamPointCmd.start();
  await lobbyOf(3);
  const [lobby] = game.all(TeamPointJoinView);
  await tap('groupBtn');
  // This closes the lobby on the very choice that asks for the other cave, so the answer finds a
  // view that is already destroyed.
  lobby.on('COMBO_BOX_SELECTED', null, () => lobby.event('CLOSE'));
  await tap(lobby.groupBox.selectList.cells[1]);
  expect([lobby.destroyed, game.all(TeamPointJoinView).length]).toEqual([true, 0]);
});

it('tells of a new fight when the level-up that has opened it has been seen', async () => {
  // The stage is marked as passed by hand, so that only the level is missing for the next one to
  // open.
  data.getPointByTemplateId(3)!.pass = true;
  await game.press('主角升級 (級數)', '15');
  await game.pass(3000);
  // The pair says whether the level-up and the announcement are on the screen. It goes from true,
  // false to false, true: the announcement waits its turn.
  const shown = () => ['主角升級', '恭喜解鎖'].map((words) => game.text.includes(words));
  expect(shown()).toEqual([true, false]);
  await game.pass(12_000);
  expect(shown()).toEqual([false, true]);
});
