/*
 * Plays the fishing contest in a simulated game world and checks what FishContestService leaves in
 * contestData and which notices it sends. Before each test a new game is started with the
 * contest's activity on. A test then acts through the service, presses a named button of the
 * world, moves its clock or feeds in a single answer with game.answer. Requests are answered
 * during settle, so a step that builds on an answer has to settle first. The helpers begin and
 * fishWithMate lead up to a round that is under way.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { resumeGames } from '@/component/scene/resumeGames';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { FishTeamMember } from '@/model/meta/career/FishTeam';
import { GameData } from '@/model/meta/GameData';
import { NetService } from '@/model/service/common/account/NetService';
import { FisherService } from '@/model/service/common/career/FisherService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { MINUTE } from '@/utils/spans';
import { questsOf } from '../../../../../world/features/quests/quests';
import { playGame } from '../../../../../world/playGame';
import { FishContestService } from './FishContestService';

/**
 * Taken once for all tests, so playGame has to go on using these same objects.
 */
const { contestData, careerData } = GameData;
/** The contest's quest for so many fish. */
const CATCH = 78000102;
/**
 * Looked up at each use, since the services are handed to playGame only in beforeEach.
 */
const contest = () => Facade.getService(FishContestService);
/**
 * Needs a team: without one it throws.
 */
const mates = () => contestData.fishTeam!.playerList.filter(({ id }) => id !== GameData.profile.id);

let game: Awaited<ReturnType<typeof playGame>>;
const heard = vi.fn();
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // The mock is shared by all tests, and the calls of the one before would be counted.
  heard.mockClear();
  game = await playGame('player', ItemService, FisherService, FishContestService);
  await game.press('activity', '開啟活動 (3001 a1004 r1002 6001-6021)', 'a1005');
  for (const name of [
    'FISH_AWARD',
    'FISH_CONTEST_END',
    'FISH_CONTEST_EXIT',
    'FISH_CONTEST_OPEN_TIMER',
    'FISH_CONTEST_SHOW_ADVANCE',
  ] as const) {
    // Calls heard with the name of the notice, so the flattened calls read as the list of notices
    // in order.
    Facade.addNotify(name, heard, () => heard(name));
  }
});

async function wait(seconds: number) {
  // Goes second by second and settles after each, so a timer that is started by an answer can run
  // within the same wait. A single jump would settle once.
  for (let i = 0; i < seconds; i++) {
    game.world.advance(1000);
    await game.settle();
  }
}
/** With two strong players, and fishing. */
async function begin() {
  contest().createTeam();
  await game.settle();
  contest().inviteDalao();
  // Gives the called players time to come and get ready. The round test below shows that after 4
  // seconds they are there but not ready.
  await wait(6);
  contest().openFishTimer();
  await game.settle();
  contest().openFish();
  await game.settle();
}

it('goes on listing teams when the own one was refused', () => {
  const listed = vi.fn();
  contestData.on('TEAM_LIST_UPDATE', null, listed);
  // This sets FLAG_CREATING, under which setTeamUpdate adds new teams without TEAM_LIST_UPDATE.
  // The refusal has to take the flag off.
  contest().createTeam();
  game.answer(1099, { object: 'fishContestRO', method: 'createTeam', text: '' });
  // The refusal sends the event, too. Cleared here, the one call expected below can come from the
  // new team alone.
  listed.mockClear();
  game.answer(1661, { id: 99, status: 0, createTime: 0, finishTime: 0, playerList: [] });
  expect(listed).toHaveBeenCalledTimes(1);
});

it('lists who can be joined first, and refuses a team that has changed since', async () => {
  contest().enterTeamChannel();
  await game.settle();
  const { teamList } = contestData;
  expect(teamList.map((team) => team.id)).toEqual([1, 2, 4, 3]);
  expect(teamList.map((team) => team.isCanJoin())).toEqual([true, false, true, false]);
  await game.press('career', '第一隊剛剛滿員');
  contest().joinTeam(teamList[0]);
  contest().joinTeam(teamList[1]);
  await game.settle();
  // The same words have two sources: joinTeam's own look at playerNum, and the server's answer
  // 1665.
  expect(game.shown('TipsView.showAlert')).toEqual([['隊伍人數已滿'], ['隊伍人數已滿']]);
  expect(contestData.fishTeam).toBeNull();
});

it('waits for the mates, fishes with them for points, and gathers again', async () => {
  contest().createTeam();
  // Asked twice in a row, as by a double press; the second call must do no harm. catchFish is
  // repeated below for the same reason.
  contest().createTeam();
  await game.settle();
  contest().inviteDalao();
  await wait(4);
  // Both mates are there but not ready, so checkReady stops this call and no request goes out.
  contest().openFishTimer();
  expect([mates().length, game.shown('TipsView.showAlert').at(-1)]).toEqual([2, ['有玩家尚未準備']]);
  await wait(4);
  contest().openFishTimer();
  await game.settle();
  contest().openFish();
  await game.settle();
  expect([contestData.fishTeam!.isOpenGame(), GameData.profile.getCd(CounterId.FISH_CONTEST).getValue()]).toEqual([
    true,
    9,
  ]);

  await game.press('career', '下一條大賽魚引來仙境');
  contest().startFish();
  await game.settle();
  // The bite time is a point on the world's clock, so the difference plus 100 lands just after the
  // bite.
  game.world.advance(careerData.fisherInfo.currentFishBiteTime - game.world.clock.now() + 100);
  contest().catchFish();
  contest().catchFish();
  await game.settle();
  expect(heard.mock.calls.flat()).toContain('FISH_AWARD');
  expect([contestData.currScore > 0, contestData.fishTeam!.self!.isAdvance]).toEqual([true, true]);
  expect(careerData.fisherInfo.allFishGroundMap[201].isAdvanced).toBe(true);
  expect(questsOf(game.player).held[CATCH].num).toBe(1);
  // setFishAward sends the notice checked below for a mate's catch and not for the player's own,
  // so the mates get time to land one.
  await wait(11);
  expect(heard.mock.calls.flat()).toContain('FISH_CONTEST_SHOW_ADVANCE');

  await game.press('career', '結束本輪比拼');
  expect(heard.mock.calls.flat()).toContain('FISH_CONTEST_END');
  // The team outlives the round: the status and the score are back at 0, and both mates are still
  // there.
  expect([contestData.fishTeam!.status, contestData.currScore, mates().length]).toEqual([0, 0, 2]);
});

it.each<[method: string, ask: () => void]>([
  ['openFishTimer', () => contest().openFishTimer()],
  ['openFish', () => contest().openFish()],
  ['setReady', () => contest().setReady(true)],
])('hears that the round has begun when it asks for %s later', async (method, ask) => {
  await begin();
  // Sets back the client's copy only, as if the answer 1673 had been missed, while the round goes
  // on in the world.
  contestData.fishTeam!.status = 0;
  ask();
  await game.settle();
  // The request must be forgotten as well, or it would still count as asked.
  expect([contestData.fishTeam!.isOpenGame(), contest().isAsked(method, null)]).toEqual([true, false]);
});

it('counts nothing for another team that was caught for the one before', async () => {
  await begin();
  // Set by hand, so that a leftover would show. For a team whose round isn't open setTeamJoin
  // counts no fish and writes 0.
  contestData.currScore = 30;
  contest().exitTeam();
  await game.settle();
  contest().createTeam();
  await game.settle();
  expect([contestData.fishTeam!.isOpenGame(), contestData.currScore]).toEqual([false, 0]);
});

it('comes back to its team after a lost connection, and forgets one that is gone', async () => {
  await begin();
  const { id } = contestData.fishTeam!;
  // Forgets the team on the client alone; the answer has to bring it back.
  contestData.fishTeam = null;
  contest().checkTeamExist();
  await game.settle();
  expect(contestData.fishTeam!.id).toBe(id);
  // Set by hand to see that setTargetIsExist releases it.
  contestData.checkLock = true;
  await game.press('career', '被請離隊伍');
  contest().checkTeamExist();
  await game.settle();
  expect([contestData.fishTeam, contestData.checkLock]).toEqual([null, false]);
});

// The world's limit for coming back lies between these two times.
it.each([
  ['soon', 4, true],
  ['too late', 6, false],
])(
  'looks for the team of a player who has left the game at the water and comes back %s',
  async (_, minutes, isThere) => {
    await begin();
    const { id } = contestData.fishTeam!;
    Facade.getService(NetService).close();
    game.world.advance(minutes * MINUTE);
    await game.logInAnew();
    // The login alone doesn't bring the team back; resumeGames does.
    expect(contestData.fishTeam).toBeNull();
    // Drops what the login has opened, so that only what follows resumeGames is compared.
    game.opened.length = 0;
    resumeGames();
    await game.settle();
    expect([contestData.fishTeam?.id, game.opened.map(([name]) => name)]).toEqual(
      isThere ? [id, ['FishGameCmd']] : [undefined, []],
    );
  },
);

it('ends the teams with the time for fishing, after the round that is under way', async () => {
  await begin();
  // The next stage begins in the round.
  await game.press('activity', '活動下一階段 (編號)', 'a1005');
  expect(contestData.fishTeam!.isOpenGame()).toBe(true);
  // Long enough to reach the end of the round.
  await wait(95);
  // The order counts: setContestEnd does nothing without a team, so the end has to come before the
  // exit.
  expect([heard.mock.calls.flat().slice(-2), contestData.fishTeam]).toEqual([
    ['FISH_CONTEST_END', 'FISH_CONTEST_EXIT'],
    null,
  ]);
});

it.each<[method: string, ask: () => void]>([
  ['createTeam', () => contest().createTeam()],
  ['joinTeam', () => contest().joinTeamById(1)],
])('finds the team that it is in after the answer to %s was lost', async (method, ask) => {
  // The world does what was asked, but its answer doesn't arrive, so the client knows of no team.
  game.world.faults.aim('loseAnswer', method);
  ask();
  await game.settle();
  expect(contestData.fishTeam).toBeNull();
  ask();
  // Stands for the refusal of the second request. onRefused answers it with checkTeamExist, and
  // that finds the team.
  game.answer(1099, { object: 'fishContestRO', method, text: '' });
  await game.settle();
  expect(contestData.fishTeam?.self?.id).toBe(GameData.profile.id);
});

it('keeps the newest invitation of each, and drops one that was answered', async () => {
  await game.press('career', '收到組隊邀請');
  // Puts a second between the two invitations. An age below 500 then proves that the later one was
  // kept.
  game.world.advance(1000);
  await game.press('career', '收到組隊邀請');
  const [{ inviteTime, teamId }, ...others] = contestData.inviteList;
  expect(game.world.clock.now() - inviteTime).toBeLessThan(500);
  expect(others.every((invite) => invite.inviteTime < inviteTime)).toBe(true);
  contest().joinTeamById(teamId);
  await game.settle();
  expect([contestData.inviteList, contestData.fishTeam?.id]).toEqual([[], teamId]);
});

it('fishes under whoever leads once the leader has gone', async () => {
  const mate = await game.world.client('mate');
  await mate.call('fishContestRO', 'createTeam');
  const { id } = mate.last(1662)!;
  await mate.call('fishContestRO', 'inviteFriend', 900002);
  await wait(4);
  contest().joinTeamById(id);
  await game.settle();
  contest().setReady(true);
  await game.settle();
  await mate.call('fishContestRO', 'exitTeam');
  // Nothing in this test calls openFishTimer or openFish, so the round must come from whoever
  // leads after the mate's exit.
  await wait(7);
  expect(contestData.fishTeam!.isOpenGame()).toBe(true);
});

/** Somebody else plays in the team, too, and has his line out. */
async function fishWithMate() {
  contest().createTeam();
  await game.settle();
  const mate = await game.world.client('mate');
  await mate.call('fishContestRO', 'joinTeam', contestData.fishTeam!.id);
  await mate.call('fishContestRO', 'setReady', true);
  contest().openFish();
  await game.settle();
  await mate.call('fishContestRO', 'startFish');
  await game.settle();
  const [other] = mates();
  // Checked in the helper, so that a flag found cleared later has really been set before.
  expect([other.online, other.hasFlag(FishTeamMember.FLAG_CASTING)]).toEqual([true, true]);
  return { mate, other };
}

it('invites nobody who is in the team already', async () => {
  const { mate, other } = await fishWithMate();
  contest().inviteFriend(other.id);
  await game.settle();
  await mate.settle();
  // 1684 is the invitation as the invited player receives it, and none may have come.
  expect(mate.last(1684)).toBeUndefined();
});

it("tells a player that nothing has come of a mate's line", async () => {
  const { mate, other } = await fishWithMate();
  // The clock hasn't been moved on to the bite, so the line comes up empty.
  await mate.call('fishContestRO', 'catchFish');
  await game.settle();
  expect([other.hasFlag(FishTeamMember.FLAG_CASTING), other.fishItemId]).toEqual([false, 0]);
});

it('tells a player that a mate has left the game, with his line, and that he is back', async () => {
  const { mate, other } = await fishWithMate();
  // Reads the same member object each time, so the service has to change it in place.
  const state = () => [other.online, other.hasFlag(FishTeamMember.FLAG_CASTING)];
  mate.close();
  await game.settle();
  expect(state()).toEqual([false, false]);
  await game.world.client('mate');
  await game.settle();
  // He is online again, but his line isn't out: the flag went when he left, and coming back
  // doesn't set it.
  expect(state()).toEqual([true, false]);
});
