import { beforeEach, expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { FishContestService } from '@/model/service/activity/contest/FishContestService';
import { cast } from '../../../../../../../test/fishing';
import { type Game, play } from '../../../../../../../test/play';
import { allTeams } from '../../../../../../../world/features/career/fishTeams';
import { FishContestAwardAlert } from './FishContestAwardAlert';
import { FishGameContestView } from './FishGameContestView';

const LIFT = 'tigandonghua';

let game: Game;
let view: FishGameContestView;
beforeEach(async () => {
  game = await play('player');
  await game.press('開啟活動', 'a1005');
  const service = Facade.getService(FishContestService);
  service.createTeam();
  await game.pass(500);
  service.inviteDalao();
  for (let i = 0; i < 7; i++) {
    game.world.advance(1000);
    await game.pass(100);
  }
  [view] = game.all(FishGameContestView);
  await game.tap('openBtn');
  await game.pass(4500);
});

/** A small fish hangs on the line, and the rod goes up. */
async function lift() {
  await game.press('下一條大賽魚是小魚');
  await cast(game);
  await game.tap('startBtn');
  while (view.angler.action !== LIFT) await game.pass(50);
}

/** The round ends, and the next one begins without mates. */
async function beginAnew() {
  await game.press('結束本輪比拼');
  await game.pass(14_000);
  for (let mates = view.panel.memberList.array.length; mates > 0; mates--) await game.press('隊友離開');
  await game.tap('openBtn');
  await game.pass(500);
  await game.tap('確定');
  await game.pass(4500);
}

it('goes on when a mate has brought 龍魚仙境 just before the rod is up', async () => {
  await lift();
  await game.press('隊友引來龍魚仙境');
  view.angler.bonesView.skeleton.event('stopped');
  await game.pass(14_000);
  await game.tap('startBtn');
  expect([view.wonder.visible, view.isStartFish]).toEqual([true, true]);
});

it('forgets the catch that was on its way up when the round ended', async () => {
  await lift();
  await beginAnew();
  Facade.notify('FISH_CATCH_LOSE', '魚兒脫鉤了');
  await game.pass(2500);
  expect(game.text).toContain('魚兒脫鉤了');
  expect(game.all(FishContestAwardAlert)).toEqual([]);
});

it('shows the leader a round that has begun without his hearing of it', async () => {
  // It closes with the round.
  await game.tap('bagBtn');
  game.world.faults.aim('loseAnswer', 'openFish');
  await beginAnew();
  expect(view.startBtn.visible).toBe(false);
  await game.pass(15_000);
  expect([view.startBtn.visible, view.panel.openBtn.visible]).toEqual([true, false]);
});

/** The player is the mate of a leader who has let the count run out, and hasn't begun. */
async function waitForLeader() {
  await game.press('結束本輪比拼');
  const service = Facade.getService(FishContestService);
  service.exitTeam();
  await game.pass(500);
  const leader = await game.world.client('mate');
  await leader.call('fishContestRO', 'createTeam');
  service.joinTeamById(allTeams(game.player).at(-1)!.id);
  await game.pass(500);
  service.setReady(true);
  await game.pass(500);
  await leader.call('fishContestRO', 'openFishTimer');
  await game.pass(4500);
  [view] = game.all(FishGameContestView);
  expect(view.closeBtn.visible).toBe(false);
  return leader;
}

it('lets a mate go whose leader has left the game during the count', async () => {
  await waitForLeader();
  await game.pass(15_000);
  expect([view.closeBtn.visible, view.panel.openBtn.visible]).toEqual([true, true]);
});

it('keeps a mate in the count that his leader begins when he is back', async () => {
  const leader = await waitForLeader();
  await game.pass(12_000);
  await leader.call('fishContestRO', 'openFishTimer');
  await game.pass(2500);
  expect([view.closeBtn.visible, view.panel.openBtn.visible]).toEqual([false, false]);
});
