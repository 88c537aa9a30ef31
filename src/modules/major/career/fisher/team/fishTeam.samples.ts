/*
 * Brings the contest's team screens to chosen moments, from the list of teams to the end of a
 * round. The samples start either at the list or in a team the player has just created, and call,
 * begin, bite and struggle carry them further, each relying on the state the one before has left.
 * Time is moved on the world's clock, while short passes let the screen catch up.
 */
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FishContestService } from '@/model/service/activity/contest/FishContestService';
import type { Game } from '../../../../../../test/play';
import type { Sample, Samples } from '../../../../../../test/sample';
import { FishInviteFriendCmd, FishInviteListCmd } from '../../../commands';
import { FishGameBaseView } from '../game/FishGameBaseView';

const CONTEST: Sample['switches'] = [['開啟活動', 'a1005']];
/**
 * Looked up at each use, so nothing is asked of the facade while the module loads.
 */
const service = () => Facade.getService(FishContestService);
const list = { switches: CONTEST, open: () => service().enterTeamChannel() };
const create = { switches: CONTEST, open: () => service().createTeam() };

/** Lets the others do something meanwhile. */
const wait = async (game: Game, seconds: number) => {
  // Goes second by second instead of in one leap, giving the screen 100 ms after each: seven
  // seconds of the world cost 0.7 seconds of the game.
  for (let i = 0; i < seconds; i++) {
    game.world.advance(1000);
    await game.pass(100);
  }
};
const call = async (game: Game) => {
  await game.pass(300);
  service().inviteDalao();
  // Gives the players who were called time to come in.
  await wait(game, 7);
};
/** Calls strong players, and begins with them. */
const begin = async (game: Game) => {
  await call(game);
  await game.tap('openBtn');
  // The water's own button appears only after the team has set out, so begin waits for it.
  await game.waitFor('startBtn');
  await game.rest(600);
};
/**
 * Casts by itself, so a sample that uses it taps startBtn next only to pull. The time to pull is
 * extended by a minute, so the fish stays on the hook.
 */
const bite = async (game: Game) => {
  const { fisherInfo } = GameData.careerData;
  await game.tap('startBtn');
  await game.pass(1000);
  game.world.advance(fisherInfo.currentFishBiteTime - game.world.clock.now() + 100);
  fisherInfo.currentFishBiteLoseTime += 60_000;
  await game.pass(60);
};
/** A large fish pulls, and so much of its time is left. */
const struggle = async (game: Game, left: number) => {
  // Pressed before bite, because bite casts at once and the wish is for the next fish.
  await game.press('下一條大賽魚是大魚');
  await bite(game);
  await game.tap('startBtn');
  await game.pass(1200);
  const { currentFishId, currentFishCatchTime } = GameData.careerData.fisherInfo;
  // loseTime is in seconds, the clock in milliseconds. With a catch time of 100000, a loseTime of
  // 20 and 1500 left, the end is 120000 and the clock moves to 118500.
  const end = currentFishCatchTime + GameConfig.getFishTemplate(currentFishId)!.loseTime * 1000;
  game.world.advance(end - left - game.world.clock.now());
};
/** The hook lies in the green zone, and the fish is all but tired. */
const tire = (game: Game) => {
  const { reel } = game.all(FishGameBaseView)[0].struggle;
  // The force is put at the far edge of the zone: a start of 0.4 and a width of 0.2 give 0.6.
  if (reel) Object.assign(reel, { currForceBar: reel.forceGreenBarPre + reel.zoneWidth, currFishBar: 0.97 });
};

/**
 * Samples that spread create begin in the player's new team, still on land; those with begin as
 * their first step continue at the water.
 */
export default {
  teams: list,
  invitations: { switches: [...CONTEST!, '收到組隊邀請'], open: FishInviteListCmd },
  friends: { ...create, taps: [300, () => FishInviteFriendCmd.start()] },
  gathering: create,
  ways: { ...create, taps: [500, '點擊召集隊友'] },
  ready: { ...create, taps: [call, 300] },
  contest: { ...create, taps: [begin, 'startBtn', (game) => wait(game, 8), 300] },
  matesWonder: { ...create, taps: [begin, (game) => game.press('隊友引來龍魚仙境'), 1700] },
  almostLanded: { ...create, taps: [begin, (game) => struggle(game, 9000), tire, 20] },
  almostEscaped: { ...create, taps: [begin, (game) => struggle(game, 1500), 20] },
  contestStruggle: { ...create, taps: [begin, bite, 'startBtn', 1500] },
  caught: { ...create, taps: [begin, (game) => game.press('下一條大賽魚引來仙境'), bite, 'startBtn', 4000] },
  mates: { ...create, taps: [begin, (game) => wait(game, 10), 500] },
  leaving: { ...create, taps: [begin, 'closeBtn', 300, '確定', 1500] },
  over: {
    ...create,
    taps: [
      begin,
      (game) => game.press('下一條大賽魚是小魚'),
      bite,
      'startBtn',
      4000,
      (game) => game.press('結束本輪比拼'),
      1500,
    ],
  },
  contestBasket: { ...create, taps: [begin, 'bagBtn'] },
  contestAlbum: { ...create, taps: [300, 'photoBtn'] },
} satisfies Samples;
