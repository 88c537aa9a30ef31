import { beforeEach, expect, it } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { pointer, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { InnView } from '@/modules/common/inn/InnView';
import { MazeNextLevelCmd } from '@/modules/pve/commands';
import { DateUtil } from '@/utils/DateUtil';
import { type Game, play } from '../../../../test/play';
import { MazeResultView } from './MazeResultView';
import { MazeScenePointView } from './scene/MazeScenePointView';
import { MazeSceneView } from './scene/MazeSceneView';
import { MazeSceneNavigateView } from './scene/popups/MazeSceneNavigateView';

const [TUTORIAL, CELLAR] = [2001, 2002];

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
});

const view = () => game.all(MazeSceneView)[0];
const level = () => view()?.level;
const hero = () => level().role!.roleData!;

/** By the name that stands under it. */
async function tapIsle(maze: number): Promise<void> {
  const { x, y } = GameConfig.getMazeTemplate(maze)!;
  await game.tapAt(x, y + 106 + (ClientConfig.height - 1280) / 2);
  await game.rest();
}

async function openByTaps(maze: number): Promise<void> {
  await game.tapInTurn('feature7002');
  await tapIsle(maze);
  await game.tapInTurn('開啟迷宮', '確定');
}

/** Waits until the clouds have gone, too. */
async function enter(maze: number): Promise<void> {
  await openByTaps(maze);
  await arrive();
}

async function arrive(): Promise<void> {
  await game.waitFor('exitBtn');
  await game.rest(1000);
}

/** Taps a place of the level, or the way there. The hero stands in the middle of the screen, and the props at its edge. */
async function tapNear(x: number, y: number): Promise<void> {
  const [dx, dy] = [x - hero().x, y - hero().y].map((far) => Math.max(-240, Math.min(240, far)));
  await game.tapAt(Stage.width / 2 + dx, Stage.height / 2 + dy);
}

/** Sends the hero somewhere by taps on what the player sees of the level. */
async function walkTo(x: number, y: number): Promise<void> {
  const isThere = () => Math.hypot(hero().x - x, hero().y - y) < 160;
  for (let i = 0; i < 15 && !isThere(); i++) {
    await tapNear(x, y);
    await game.until(() => !hero().path);
    // He may have seen the exit, which takes a few words.
    if (hero().locked) await game.rest(1000);
  }
  expect([hero().x, hero().y, isThere()]).toEqual([hero().x, hero().y, true]);
}

async function walkToExit(): Promise<void> {
  const exit = GameData.mazeData.getExit()!;
  await walkTo(exit.x - 40, hero().y);
  await walkTo(exit.x - 40, exit.y + 200);
  await game.rest(2000);
  await game.tap(game.all(MazeScenePointView).find(({ point }) => point.isExit())!);
  await game.until(() => !hero().path);
  await game.rest();
}

it('leads from the main view through a maze and home', async () => {
  const challenges = GameData.profile.getCd(CounterId.MAZE).getValue();
  await enter(TUTORIAL);
  expect(GameData.profile.getCd(CounterId.MAZE).getValue()).toBe(challenges - 1);
  await game.press('擊敗本層妖物');
  await arrive();
  await walkToExit();
  await game.tapInTurn('前往下一層');
  await game.until(() => GameData.mazeData.level === 2 && level());
  await arrive();
  await game.press('擊敗本層妖物');
  await game.press('開啟傳送陣');
  await arrive();
  await walkToExit();
  await game.tapInTurn('離開迷宮');
  await game.until(() => game.all(MazeResultView)[0], 'the result never came');
  await game.rest(5000);
  expect(game.text).toContain('通過層數　2/2層');
  expect(GameData.mazeData.getOpenMaze()).toBeNull();
  await game.tapInTurn('確定');
  expect([game.all(MazeResultView), game.all(InnView)]).toEqual([[], [expect.anything()]]);
});

it('tells after the fight that the maze has collapsed meanwhile, and leads home', async () => {
  await enter(TUTORIAL);
  await game.press('勝利結果', '14 5 0');
  await game.press('迷宮坍塌');
  await game.pass(3000);
  expect(game.text).not.toContain('已坍塌');
  await game.tapAt(360, 60);
  await game.pass(2000);
  expect(game.text).toContain('已坍塌');
  await game.tap('yesBtn');
  await game.pass(3000);
  expect([game.all(MazeResultView).length, GameData.mazeData.getOpenMaze()]).toEqual([1, null]);
});

it('comes back into the room where the connection was lost', async () => {
  await enter(TUTORIAL);
  await game.press('擊敗本層妖物');
  await arrive();
  await walkTo(hero().x + 1024, hero().y);
  const room = GameData.mazeData.currentScene!.templateId;
  await game.reconnect();
  await game.rest(2000);
  expect([game.all(MazeSceneView).length, GameData.mazeData.currentScene!.templateId]).toEqual([1, room]);
});

it('comes into the maze also when the connection took the answer along', async () => {
  game.world.faults.lose(4508);
  await openByTaps(CELLAR);
  await game.rest(3000);
  expect(level()).toBeUndefined();
  await game.reconnect();
  await arrive();
  expect([level().role!.roleData!.locked, GameData.mazeData.level]).toEqual([false, 1]);
});

it('lets the player rest from a run, and give it up', async () => {
  const challenges = GameData.profile.getCd(CounterId.MAZE);
  const before = challenges.getValue();
  await enter(CELLAR);
  await game.tapInTurn('exitBtn', '暫離迷宮');
  await game.until(() => !level());
  await game.rest(2000);
  await game.tapInTurn('feature7002');
  await tapIsle(TUTORIAL);
  expect([game.text.includes('正在探索：磨坊地窖'), game.text.includes('開啟迷宮')]).toEqual([true, false]);
  await game.tapInTurn('closeBtn');
  await tapIsle(CELLAR);
  await game.tapInTurn('返回迷宮');
  await arrive();
  await game.tapInTurn('exitBtn', '放棄迷宮', '確定');
  await game.until(() => !level());
  await game.rest(2000);
  expect([GameData.mazeData.getOpenMaze(), challenges.getValue()]).toEqual([null, before]);
  expect(game.all(MazeResultView)).toEqual([]);
});

it('rides a platform to the other side, and nobody else moves him meanwhile', async () => {
  await enter(CELLAR);
  await game.press('擊敗本層妖物');
  await arrive();
  const [{ start, end }] = GameData.mazeData.gearList;
  await walkTo(start.x - 100, start.y);
  await tapNear(start.x, start.y);
  await game.until(() => hero().x > start.x + 50);
  await game.tapAt(100, Stage.height / 2);
  await game.tapInTurn('地圖');
  const [map] = game.all(MazeSceneNavigateView);
  await game.tap(map.contentView);
  expect([hero().locked, map.destroyed]).toEqual([true, false]);
  await game.until(() => !hero().locked);
  expect(hero().x).toBeGreaterThan(end.x);
  await game.tap(map.contentView);
  expect(map.destroyed).toBe(true);
});

it('is chased by a guard, who holds still under a question and lets go of whoever is protected', async () => {
  await enter(TUTORIAL);
  const guard = GameData.mazeData.pointList.find((point) => point.isPoint())!;
  const figure = level().getMazePointView(guard.id)!;
  await walkTo(guard.x - 420, guard.y);
  expect(figure.following).toBe(false);
  while (!figure.following) await tapNear(guard.x - 90, guard.y);
  MazeNextLevelCmd.start({ yesHandler: () => true });
  await game.rest();
  const { x, y } = guard;
  await game.pass(1500);
  expect([guard.x, guard.y]).toEqual([x, y]);
  hero().protectTime = DateUtil.now() + 60_000;
  await game.tapInTurn('cancelBtn');
  await game.until(() => !figure.following);
});

it('tells of the next difficulty after the result of a new one', async () => {
  await enter(CELLAR);
  await game.press('迷宮第幾層', '3');
  await game.press('擊敗本層妖物');
  await game.press('開啟傳送陣');
  await arrive();
  view().pathNpcRole(GameData.mazeData.getExit()!);
  await game.tapInTurn('離開迷宮');
  await game.until(() => game.all(MazeResultView)[0], 'the result never came');
  await game.rest(5000);
  await game.tapInTurn('確定');
  expect(game.text).toContain('絕命已解鎖');
});

it('follows the finger while it holds the ground', async () => {
  await enter(TUTORIAL);
  const { x, y } = hero();
  const [middle, row] = [Stage.width / 2, Stage.height / 2];
  pointer.down(middle + 200, row);
  game.wait(700);
  expect(hero().x).toBeGreaterThan(x + 150);
  pointer.move(middle, row + 250);
  game.wait(600);
  expect(hero().y).toBeGreaterThan(y + 50);
  pointer.up(middle, row + 250);
  game.wait(3000);
  expect(hero().path).toBeNull();
});
