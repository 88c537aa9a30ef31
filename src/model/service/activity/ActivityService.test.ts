/*
 * Plays a game with the activity services registered and checks which notifications they raise, in
 * which order, and what a listener finds in GameData at that moment. Changes come in three ways:
 * by pressing the world's own switches, by feeding a single push through `answer`, or by moving
 * the world's clock. `start` sets up the game for each test and adds `raised`, through which most
 * of the notices are read.
 */
import { expect, it } from 'vitest';
import { ActivityId, AreaActivityId } from '@/conf/activity/ActivityId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ChatService } from '@/model/service/common/social/ChatService';
import { DateUtil } from '@/utils/DateUtil';
import { DAY } from '@/utils/spans';
import { end } from '../../../../world/features/activity/byHand';
import { playGame } from '../../../../world/playGame';
import { ActivityService } from './ActivityService';
import { AreaActivityService } from './AreaActivityService';
import { RegionActivityService } from './RegionActivityService';

/**
 * The text of ids that goes with them may hold ranges, as 3017-3019, and a letter in front, as
 * a1001 for an area activity.
 */
const [OPEN, END] = ['開啟活動 (3001 a1004 r1002 6001-6021)', '結束活動 (編號)'];
const { activityData, areaActivityData, featureData } = GameData;

async function start() {
  const game = await playGame('player', ActivityService, AreaActivityService, RegionActivityService, ChatService);
  /** What was raised about activities with this id since the last look. */
  const raised = (id: number) =>
    game.notices.splice(0).flatMap(([name, data]) => (name.includes('ACTIVITY_') && data.id === id ? name : []));
  // A look with `raised` empties the whole list, also of notices about other ids, so ask for one
  // id only after each action.
  return { ...game, raised };
}

it('opens and closes a tab with its activity, and the hub with its last tab', async () => {
  const game = await start();
  const openAtStop: boolean[] = [];
  Facade.addNotify('ACTIVITY_STOP', null, () => openAtStop.push(featureData.isFeatureOpen(5007)));
  expect(featureData.getFeature(5007).openChildren.map(({ id }) => id)).toEqual([5002, 29001, 29002, 29003]);
  // Four activities end, so four stops are recorded. The hub is still open at the first three and
  // closed at the fourth, which shows that the features are brought up to date before the stop is
  // told.
  await game.press('activity', END, '3001 3017-3019');
  expect([game.raised(3001), openAtStop]).toEqual([
    ['ACTIVITY_STOP', 'ACTIVITY_UPDATE'],
    [true, true, true, false],
  ]);
  await game.press('activity', OPEN, '3019');
  expect([game.raised(3019), featureData.isFeatureOpen(5007)]).toEqual([['ACTIVITY_START', 'ACTIVITY_UPDATE'], true]);
});

it('counts the days of a run, and has the time of a leap before its pushes', async () => {
  const game = await start();
  const single = activityData.getActivity(3018)!;
  const seen: number[][] = [];
  expect([single.getPassDay(), single.getStartOpenDay()]).toEqual([3, 39]);
  // A part of a day counts as a whole one.
  single.onUpdate(null, () => seen.push([single.getPassDay(), Math.ceil((single.stopTime - DateUtil.now()) / DAY)]));
  game.world.advance(6 * DAY);
  await game.settle();
  // Both updates see a stop time 6 days off. If the clock still stood before the leap, the same
  // times would lie 12 days off.
  expect(seen.join(' ')).toBe('0,6 2,6');
});

it('takes only the circle group of its own server, and no start from a change of stage', async () => {
  const game = await start();
  GameData.profile.sid = 'S1';
  // Only 's1' fits 'S1': case does not count, but the whole id has to match, so 's11' is out. Its
  // index makes it group 1.
  const groups = ['s2', 's1', 's11'].map((sid, group) => ({ activityId: ActivityId.CIRCLE_EXCHANGE, sid, group }));
  // A status in a 1302 push raises no start or stop, only the update.
  game.answer(1302, { id: 3034, status: 3, stage: 2 });
  game.answer(1301, { id: 1, status: 2 });
  expect([game.raised(3034), activityData.getActivity(1)]).toEqual([['ACTIVITY_UPDATE'], null]);
  // The status has to differ from the one before, or the service would pass over the groups.
  game.answer(1301, { id: 3034, status: 2, circleActivityGroupList: groups });
  expect(GameData.circleActivityGroupData.getGroup(3034)?.group).toBe(1);
});

it.each([
  [1701, 'AREA'],
  [1721, 'REGION'],
])('tells what a push %i has changed', async (code, kind) => {
  const game = await start();
  // The notices are cleared first, so that each result holds what this one push has raised.
  const push = (status: number, stage?: number) => {
    game.notices.length = 0;
    game.answer(code, { id: 1002, status, stage });
    return game.raised(1002).map((name) => name.replace(`${kind}_ACTIVITY_`, ''));
  };
  // Sets a known status and stage to start from; its own notices are not checked.
  push(1, 0);
  // A repeated push brings only an update, status 9 nothing at all. Leaving the stage out after
  // stage 2 counts as a change once, and no more the second time.
  expect([push(2, 1), push(2, 2), push(2, 2), push(9, 2), push(3, 2), push(3), push(3)]).toEqual([
    ['START', 'STAGE_CHANGE'],
    ['UPDATE', 'STAGE_CHANGE'],
    ['UPDATE'],
    [],
    ['STOP'],
    ['UPDATE', 'STAGE_CHANGE'],
    ['UPDATE'],
  ]);
});

it("puts an area activity's horns into the chat", async () => {
  const game = await start();
  const horns = () => GameData.chatData.getMsgList(4).filter(({ content }) => content.includes('品劍大會'));
  await game.press('activity', END, 'a1001');
  // Counted after the first end, so that the two horns expected below are those of the opening and
  // the closing.
  const before = horns().length;
  await game.press('activity', OPEN, 'a1001');
  expect([horns().at(-1)?.content, areaActivityData.getAreaActivity(AreaActivityId.AREA_BATTLE)?.statusPre]).toEqual([
    expect.stringContaining('已經開啟'),
    false,
  ]);
  await game.press('activity', END, 'a1001');
  expect([horns().length - before, horns().at(-1)?.content]).toEqual([2, expect.stringContaining('落幕')]);
});

it('raises after a re-login what stopped meanwhile, on the same objects', async () => {
  const game = await start();
  await game.press('activity', OPEN, 'a1002');
  const single = activityData.getActivity(3018);
  const stopped: unknown[] = [];
  Facade.addNotify('ACTIVITY_STOP', null, ({ data }) => stopped.push(data));
  game.notices.length = 0;
  // Until this is taken back, the leap of 5 days and the end of 1002 pass without the client
  // hearing of them.
  game.world.faults.silent = true;
  game.world.advance(5 * DAY);
  end(game.world, { kind: 'areaActivity', id: 1002 });
  game.world.faults.silent = false;
  await game.reconnect();
  // `includes` compares by identity, so 3018 passes only if the object from before the reconnect
  // is the one told of.
  expect([stopped.includes(single), stopped.includes(activityData.getActivity(3001)), single?.runCount]).toEqual([
    true,
    false,
    1,
  ]);
  expect(game.raised(1002)).toContain('AREA_ACTIVITY_STOP');
  stopped.length = 0;
  // Nothing has stopped since, so another reconnect must not tell the same stops again.
  await game.reconnect();
  expect(stopped).toEqual([]);
});
