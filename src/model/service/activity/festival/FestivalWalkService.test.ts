/*
 * Follows the festival walks through the end of one run and the start of the next, and checks that
 * nothing of the old run is left over. It relies on the state of the simulated world, so loading,
 * ending and reopening must come in this order.
 */
import { expect, it } from 'vitest';
import { ActivityId } from '@/conf/activity/ActivityId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { playGame } from '../../../../../world/playGame';
import { ActivityService } from '../ActivityService';
import { FestivalWalkService } from './FestivalWalkService';

const [OPEN, END] = ['開啟活動 (3001 a1004 r1002 6001-6021)', '結束活動 (編號)'];

it('shows the walks of the days so far, and makes all of them anew with the next run', async () => {
  const { dramaData, festivalData } = GameData;
  const { walks } = festivalData;
  const game = await playGame('player', ActivityService, FestivalWalkService);
  const open = () => walks.getOpenWalks().map(({ templateId }) => templateId);
  Facade.getService(FestivalWalkService).getFestivalWalkData();
  await game.settle();
  expect([open(), walks.festivalWalkAvailbles]).toEqual([
    [1, 2, 3, 4],
    [1, 3],
  ]);

  // The same five days give a different fifth walk depending on the opening day: 5 for day 60, 6
  // for day 61.
  const places = (startOpenDay: number) =>
    walks.getFestivalWalksByDay(startOpenDay, 5).map(({ templateId }) => templateId);
  expect([places(60), places(61)]).toEqual([
    [1, 2, 3, 4, 5],
    [1, 2, 3, 4, 6],
  ]);

  // Finished by hand, so that the last check can show the new run resetting it.
  dramaData.finish(5018200);
  await game.press('activity', END, String(ActivityId.FESTIVAL_WALK));
  expect([open(), game.notices.some(([name]) => name === 'FESTIVAL_WALK_EXPIRE')]).toEqual([[], true]);
  await game.press('activity', OPEN, String(ActivityId.FESTIVAL_WALK));
  await game.settle();
  // The new run begins with walks 1 and 2, not the four of before.
  expect([open(), walks.festivalWalkAvailbles]).toEqual([[1, 2], []]);
  expect(dramaData.finished[5018200]).toBe(false);
});
