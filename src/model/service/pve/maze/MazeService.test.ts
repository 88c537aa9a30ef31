import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { MazeData } from '@/model/meta/maze/MazeData';
import { UIStatus } from '@/model/meta/UIStatus';
import { PveService } from '@/model/service/pve/pve/PveService';
import { DateUtil } from '@/utils/DateUtil';
import { playGame } from '../../../../../world/playGame';
import { MazeLevelService } from './MazeLevelService';
import { MazeService } from './MazeService';

const [TUTORIAL, CELLAR] = [2001, 2002];
const EXIT_ROOM = 200124;
const { mazeData, profile, featureData, uiStatus } = GameData;
const service = () => Facade.getService(MazeService);
const enterRoom = (id: number, place: { x: number; y: number }) =>
  Facade.getService(MazeLevelService).enterRoom(id, place);
const left = (counter: number) => profile.getCd(counter).getValue();

async function openMaze(maze = CELLAR, type = 1) {
  const game = await playGame('player', MazeService, PveService);
  service().refreshTheMaze(maze, type);
  await game.settle();
  await game.settle();
  return game;
}

it('opens a maze for one challenge, however often it is tapped, and leads into its first level', async () => {
  const game = await playGame('player', MazeService, PveService);
  service().enter();
  expect(game.shown('TipsView.showAlert')).toEqual([['迷宮未開啟']]);
  const before = left(CounterId.MAZE);
  for (let tap = 0; tap < 2; tap++) service().refreshTheMaze(CELLAR, 2);
  await game.settle();
  await game.settle();
  expect([left(CounterId.MAZE), mazeData.level, mazeData.enteredRoomCount]).toEqual([before - 1, 1, 1]);
  expect(mazeData.getOpenMaze()).toMatchObject({ templateId: CELLAR, openType: 2, type: 1 });
  expect(game.opened).toContainEqual(['MazeSceneCmd']);
});

it('finds the hero in the room where he was, after a login and after a lost connection', async () => {
  const game = await openMaze();
  const { ox, oy } = mazeData.sceneMap[200212];
  enterRoom(200212, { x: ox + 100, y: oy + 500 });
  await game.settle();
  const inRoom = () => [mazeData.currentScene?.templateId, mazeData.enteredRoomCount, mazeData.role?.x];
  for (const comeBack of [game.logInAnew, game.reconnect]) {
    await comeBack();
    Facade.getService(PveService).checkEnterScene(false);
    await game.settle();
    expect(inRoom()).toEqual([200212, 2, ox + 100]);
  }
});

it('sends whoever logs in inside a maze that is gone back into the story', async () => {
  const game = await openMaze();
  game.world.step(() => delete game.player.states.mazes);
  await game.logInAnew();
  game.opened.length = 0;
  Facade.getService(PveService).checkEnterScene(false);
  await game.settle();
  await game.settle();
  expect(game.opened.map(([name]) => name)).toEqual(['PveSceneCmd']);
});

it('goes from level to level through open exits only, and counts a passed maze', async () => {
  const game = await openMaze(TUTORIAL);
  service().enter(2);
  await game.settle();
  expect([mazeData.level, game.shown('TipsView.showAlert')]).toEqual([1, [['傳送陣尚未開啟']]]);
  for (const [level, room] of [
    [1, 200114],
    [2, EXIT_ROOM],
  ]) {
    expect(mazeData.level).toBe(level);
    enterRoom(room, mazeData.getExit()!);
    if (level === 1) service().enter(2);
    await game.settle();
  }
  service().mazeExit(false);
  await game.settle();
  const result = game.opened.find(([name]) => name === 'MazeResultCmd')?.[1];
  expect(result).toMatchObject({ templateId: TUTORIAL, finish: true, level: 2, totalLevel: 2, lastType: 1 });
  expect([mazeData.getOpenMaze(), mazeData.reliableList.length > 0]).toEqual([null, true]);
});

it('pays at the end of a run what was reached on any level, collected or not', async () => {
  const brought: unknown[] = [];
  for (const collects of [true, false]) {
    const game = await openMaze(TUTORIAL);
    await game.press('maze', '擊敗本層妖物');
    if (collects) Facade.getService(MazeLevelService).onReceiveTarget(200112);
    await game.settle();
    await game.press('maze', '迷宮第幾層 (層)', '2');
    service().mazeExit(false);
    await game.settle();
    brought.push(mazeData.reliableList.map(({ id, num }) => `${id} ${num}`).sort());
  }
  expect(brought[0]).toEqual(brought[1]);
  expect(brought[0]).not.toEqual([]);
});

it.each([
  ['at once when the player is at home', false, true],
  ['when he has come home, if he was in the maze', true, false],
])('shows what a run has brought %s', async (_, isInside, isShown) => {
  const game = await openMaze();
  if (isInside) uiStatus.addSceneFlag(UIStatus.SCENE_FLAG_MAZE);
  service().leaveAndExit(false);
  await game.settle();
  const shown = () => game.opened.filter(([name]) => name === 'MazeResultCmd').length;
  expect(shown()).toBe(+isShown);
  uiStatus.removeSceneFlag(UIStatus.SCENE_FLAG_MAZE);
  for (let scene = 0; scene < 2; scene++) service().showResult();
  expect([shown(), mazeData.showResult]).toEqual([1, false]);
});

it('shows a run in which nothing was done, though the server leaves out its zeros', () => {
  const game = testGame(MazeService);
  game.answer(4530, { templateId: CELLAR, rank: 1, level: 1, totalLevel: 2 });
  const nothing = { score: 0, killPointNum: 0, pointNum: 0, openBoxNum: 0, boxNum: 0 };
  expect(game.opened.at(-1)).toMatchObject(['MazeResultCmd', nothing]);
});

it('gives the challenge back for a run that is given up, and shows no result', async () => {
  const game = await openMaze();
  const before = [left(CounterId.MAZE), left(CounterId.MAZE_WAIVES)];
  service().mazeExit(true);
  await game.settle();
  expect([left(CounterId.MAZE), left(CounterId.MAZE_WAIVES)]).toEqual([before[0] + 1, before[1] - 1]);
  expect([mazeData.getOpenMaze(), game.opened.some(([name]) => name === 'MazeResultCmd')]).toEqual([null, false]);
});

it('sweeps a maze beside an open run', async () => {
  const game = await openMaze(TUTORIAL);
  service().oneKeyFinishMaze(CELLAR, 1);
  await game.settle();
  expect(game.opened.at(-1)).toMatchObject(['MazeResultCmd', { templateId: CELLAR, score: 100, lastType: 1 }]);
  expect(mazeData.getOpenMaze()?.templateId).toBe(TUTORIAL);
});

it('settles a maze that has collapsed', async () => {
  const game = await openMaze();
  await game.press('maze', '迷宮坍塌');
  const [[context]] = game.shown('AlertView.alert');
  expect(context.content).toBe('您探索的迷宮(磨坊地窖)已坍塌<br>現在為您進行結算');
  context.yesHandler();
  await game.settle();
  expect(game.opened.at(-1)?.[0]).toBe('MazeResultCmd');
});

it.each<[string, isOpen: boolean, ask: () => void, told: string[][]]>([
  ['opened', false, () => service().refreshTheMaze(CELLAR, 1), []],
  ['settled', true, () => service().mazeExit(false), [['迷宮已結算，獎勵已放入背包']]],
  ['given up', true, () => service().mazeExit(true), []],
])('knows of a maze that was %s, though the answer was lost', async (_, isOpen, ask, told) => {
  const game = isOpen ? await openMaze() : await playGame('player', MazeService, PveService);
  game.world.faults.aim('loseAnswer', isOpen ? 'mazeExit' : 'refreshTheMaze');
  ask();
  for (let second = 0; second < 20; second++) {
    clock.advance(1000);
    await game.settle();
  }
  expect([!!mazeData.getOpenMaze(), game.shown('TipsView.showAlert')]).toEqual([!isOpen, told]);
});

it('lists nobody as long as nobody has finished a maze', async () => {
  const game = await openMaze();
  game.answer(4531, { templateId: CELLAR, rankMap: { 1: [{ rank: 1, name: '阿月' }] } });
  game.answer(4531, { templateId: CELLAR, rankMap: null });
  expect(mazeData.mazeMap[CELLAR].rankMap).toEqual({});
});

it('has a red dot for each maze that can be opened, or one for the run', async () => {
  await playGame('player', MazeService);
  const dots = () => {
    service().doCheckMazeTip();
    return featureData.getFeature(FeatureId.MAZE).displayTipNum;
  };
  expect(dots()).toBe(1);
  profile.getCd(CounterId.MAZE).setCd({ value: 0, startTime: DateUtil.now() });
  expect(dots()).toBe(0);
  mazeData.addFlag(MazeData.FLAG_OPEN);
  expect(dots()).toBe(1);
});
