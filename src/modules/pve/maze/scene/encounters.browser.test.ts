import { beforeEach, expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { MazePoint } from '@/model/meta/maze/MazePoint';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import { type Game, play } from '../../../../../test/play';
import { MazeScenePointView } from './MazeScenePointView';
import { MazeSceneView } from './MazeSceneView';

const [TUTORIAL, CELLAR] = [2001, 2002];
const SPOILS = 80;

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
});

const level = () => game.all(MazeSceneView)[0];
const hero = () => level().role!.roleData!;
const points = () => GameData.mazeData.pointList;
const figureOf = (point: MazePoint) => game.all(MazeScenePointView).find((figure) => figure.point === point)!;

async function enter(maze: number, floor = 1): Promise<void> {
  Facade.getService(MazeService).refreshTheMaze(maze, 1);
  await game.waitFor('exitBtn');
  if (floor > 1) await game.press('迷宮第幾層', String(floor));
  await game.rest(1500);
}

/** Puts the hero near a point, and has the player tap it. */
async function meet(point: MazePoint): Promise<void> {
  hero().setPath(null);
  Object.assign(hero(), { x: point.x - 150, y: point.y + 30, protectTime: 0 });
  level().role!.place();
  level().checkCenter();
  await game.rest(100);
  if (!GameData.fightData.fight) await game.tap(figureOf(point));
  await game.rest();
}

/** Whoever could bring more heroes is asked. */
async function fight(): Promise<void> {
  await game.tap(await game.waitFor('開始戰鬥'));
  await game.rest(800);
  if (game.text.includes('繼續挑戰')) await game.tap('繼續挑戰');
  for (let i = 0; i < 100 && GameData.fightData.fight; i++) {
    await game.pass(1500);
    if (game.text.includes('點擊')) await game.tapAt(360, 1150);
  }
  expect(!GameData.fightData.fight, game.text).toBe(true);
  await game.rest(1500);
}

const isFree = () => !hero().locked && !hero().isPaused && level().contentLayer.mouseEnabled;

it('fights a guard, who leaves his spoils, and keeps the wounds', async () => {
  await enter(TUTORIAL);
  const guard = points().find((point) => point.isPoint())!;
  await meet(guard);
  await fight();
  expect([isFree(), figureOf(guard), level().dropItemList.length]).toEqual([true, undefined, 2]);
  const { warriorList, killPointNum } = GameData.mazeData;
  expect([killPointNum, warriorList.some(({ hp, totalHp }) => hp < totalHp)]).toEqual([1, true]);
  const spoils = GameData.itemData.getItemPack(SPOILS).itemCount;
  expect(spoils).toBeGreaterThan(0);
  await game.pass(4500);
  expect(level().dropItemList).toEqual([]);
});

it('asks before the boss, and lets the hero go who declines or leaves', async () => {
  await enter(CELLAR, 3);
  const boss = points().find((point) => point.isBoss())!;
  await meet(boss);
  expect(game.text).toContain('挑戰迷宮首領後將無法放棄迷宮，是否確認挑戰？');
  await game.tap('cancelBtn');
  await game.rest(1500);
  expect([isFree(), GameData.fightData.fight]).toEqual([true, null]);
  await meet(boss);
  await game.tap('yesBtn');
  await game.tap(await game.waitFor('backBtn'));
  await game.rest(1500);
  expect([isFree(), GameData.fightData.fight, level().dynamicLayer.alpha]).toEqual([true, null, 1]);
});

it('lets him go on when the server refuses the fight', async () => {
  await enter(TUTORIAL);
  game.world.faults.refuse('對手已離開', 'attackMonster');
  await meet(points().find((point) => point.isPoint())!);
  await game.pass(1500);
  expect([isFree(), game.text.includes('開始戰鬥')]).toEqual([true, false]);
});

it('opens a box once, and one that waits for the last monster only then', async () => {
  await enter(CELLAR, 2);
  const [box, waiting] = points().filter((point) => point.isBox());
  await meet(waiting);
  expect(waiting.boxOpen).toBe(0);
  expect(isFree()).toBe(true);
  await meet(box);
  await game.pass(3000);
  expect([box.boxOpen, isFree()]).toEqual([1, true]);
  expect(GameData.itemData.getItemPack(SPOILS).itemCount).toBe(2);
});
