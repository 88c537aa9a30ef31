/*
 * Drives SmallGameService through a whole player's game and compares three things after a report:
 * the call that went out, the point the client stores and the point in the player's data on the
 * other side. Answers arrive only with settle(), so the tests wait for it before they read.
 */
import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { playGame } from '../../../../world/playGame';
import { SmallGameService } from './SmallGameService';

const [TILES, AIR_WAR] = [1, 5];

const report = (type: number, point: number) => Facade.getService(SmallGameService).upSmallGamePoint(type, point);
const stored = () => GameData.profile.commonData.smallGamePoint;

it.each([
  ['any point while none is stored', TILES, 0, 1004, true, 1004],
  ['the point after the stored one', TILES, 1003, 1004, true, 1004],
  ['no point beyond that', TILES, 1003, 1005, false, 1003],
  ['no point that the sheet lacks', TILES, 0, 999, false, undefined],
  ['any point after the last, which stays the highest', TILES, 1005, 1002, true, 1005],
  ['the next point of the air war by its own sheet', AIR_WAR, 1003, 2001, true, 2001],
  ['not the one that follows in the other sheet', AIR_WAR, 1003, 1004, false, 1003],
  ['any point after the last of the air war', AIR_WAR, 2003, 1001, true, 2003],
])('reports %s', async (_, type, before, point, goesOut, after) => {
  const game = await playGame('player', SmallGameService);
  // While nothing is stored any point the sheet knows may go out, so 1003 can be set up without
  // the points before it. A before of 0 skips this and leaves the game without a stored point.
  if (before) report(type, before);
  await game.settle();
  game.calls.length = 0;
  report(type, point);
  await game.settle();
  expect(game.calls).toEqual(goesOut ? [['smallGameRO', 'upSmallGameMaxPoint', type, point]] : []);
  expect(stored()[type]).toBe(after);
  expect(game.player.profile.commonData.smallGamePoint?.[type]).toBe(after);
});

it('keeps the air war apart from the game with the same ids, also past a refusal', async () => {
  const game = await playGame('player', SmallGameService);
  // The queue of games becomes 5, 1, 5. The refusal of 777 must take the first 5 away, or the
  // answer 1003 would be stored for the air war.
  report(AIR_WAR, 777);
  report(TILES, 1003);
  report(AIR_WAR, 1002);
  await game.settle();
  expect(stored()).toEqual({ [TILES]: 1003, [AIR_WAR]: 1002 });
  // No report is under way and the sheet lacks 999, so the answer belongs to no game and must
  // change nothing.
  game.answer(44620, 999);
  expect(stored()).toEqual(game.player.profile.commonData.smallGamePoint);
});
