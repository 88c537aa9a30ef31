import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { COPPER } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { liveObjects, loader, Point } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { FightCmd } from '@/modules/fight/commands';
import { type Game, play } from '../../../../../test/play';
import { sceneOf, soon, untilFree } from '../../../../../test/sluice';
import { timesOf } from '../../../../../world/features/pve/idling';
import { PveHangUpSceneViewMediator } from './PveHangUpSceneViewMediator';

const HOURGLASS = 10100172;

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
  await game.tap(await game.waitFor('feature31001'));
  await game.waitFor('startBtn');
});

const common = () => GameData.profile.commonData;
const held = (id: number) => GameData.itemData.getItemNum(id);
const table = () => common().hangUpAwardList.map(({ id, num }) => ({ id, num }));

async function start(): Promise<void> {
  await game.tap('startBtn');
  await game.pass(800);
  if (game.text.includes('可上陣夥伴')) await game.tap('取消');
  await soon(game, () => common().isHangingUp);
}

async function seeFight(): Promise<void> {
  await game.world.advance(15_000);
  await untilFights(true);
  await untilFights(false);
}

async function untilFights(fights: boolean): Promise<void> {
  for (let i = 0; i < 100 && !!GameData.fightData.fight !== fights; i++) await game.pass(500);
  expect(!!GameData.fightData.fight).toBe(fights);
}

it('hunts by itself, and keeps the awards on the table until they are taken', async () => {
  const copper = held(COPPER);
  await start();
  await seeFight();
  expect([held(COPPER), table()]).toEqual([copper, timesOf(game.player).hangUpAwardList]);
  await game.pass(600);
  await game.tap('tableImg');
  await game.tap(await game.waitFor('changeBtn'));
  expect([held(COPPER) - copper, table()]).toEqual([60, []]);
});

it('walks to a tapped place, also where somebody stands', async () => {
  const view = Facade.getMediators().find((mediator) => mediator instanceof PveHangUpSceneViewMediator)!.view;
  const child = Object.values(view.npcMap).find(({ point }) => point.name === '小滿')!;
  const { x, y } = child.localToGlobal(new Point());
  await game.tapAt(x, y - 40);
  expect(view.role!.roleData!.path?.at(-1)).toMatchObject({ x: child.x, y: child.y - 40 });
});

it.each([
  ['begins', () => Facade.getService(FightService).isFightComing()],
  ['is still being loaded', () => GameData.fightData.fight],
])('leaves the buttons of the main view to whoever goes just when a fight %s', async (_, isComing) => {
  // Its script comes when the next scene is there.
  let arrive = () => {};
  const load = loader.loadScript.bind(loader);
  const loads = vi.spyOn(loader, 'loadScript').mockImplementation((script, done) => {
    if (script === new FightCmd().script) arrive = () => load(script, done);
    else load(script, done);
  });
  onTestFinished(() => loads.mockRestore());
  await start();
  await game.world.advance(15_000);
  await game.until(isComing);
  Facade.getService(PveService).enterPveScene(0, 0, true);
  await game.until(() => game.shows('feature1005'), 'the scene never came');
  arrive();
  await game.rest();
  await game.tap('feature1005');
  await game.rest();
  expect([GameData.fightData.fight, GameData.featureData.selectedNavigate]).toEqual([null, 1005]);
});

it('stops for a skip, pays it once, changes the scene and leads back', async () => {
  const glasses = held(HOURGLASS);
  await game.tap('switchBtn');
  await game.tap(await game.waitFor('切換'));
  await soon(game, () => GameData.pveData.currScene?.templateId === 1008 && !game.shows('itemList'));
  await game.pass(500);
  await start();
  await game.tap('skipBtn');
  await game.pass(1500);
  await game.tap('確定');
  await soon(game, () => common().checkHangUpTime());
  await game.waitFor('okBtn');
  expect([glasses - held(HOURGLASS), common().checkHangUpTime(), common().isHangingUp]).toEqual([1, true, false]);
  await game.tap('okBtn');
  await game.pass(1500);
  await game.tapAt(360, 1150);
  await game.pass(1200);
  await game.tap('backBtn');
  await untilFree(game);
  expect([sceneOf(game).scene!.templateId, GameData.profile.sceneType]).toEqual([1001, 1]);
});

it('goes on after the line broke in a fight, whose awards are kept once', async () => {
  await start();
  await game.world.advance(5000);
  await untilFights(true);
  await game.reconnect();
  await game.pass(500);
  await seeFight();
  expect(table()).toEqual(timesOf(game.player).hangUpAwardList);
  expect(table()[0]).toEqual({ id: COPPER, num: 120 });
});

it('hunts on through midnight, from when the day counts anew', async () => {
  await start();
  await game.press('掛機時間', '60');
  await game.world.advance(game.world.clock.untilMidnight() + 2000);
  await soon(game, () => common().getHangUpSumTime() < 60_000);
  expect(common().isHangingUp).toBe(true);
});

it('leaves no more behind after fifty fights than after five', async () => {
  const left = async (fights: number) => {
    for (let i = 0; i < fights; i++) await seeFight();
    await game.pass(3000);
    return { ...liveObjects(), mediators: Facade.getMediators().length };
  };
  await start();
  const early = await left(5);
  // A few pictures more or less are here, depending on who has struck last.
  const most = (kind: string) => early[kind as keyof typeof early] * 1.1;
  const grown = Object.entries(await left(45)).filter(([kind, count]) => count > most(kind));
  expect(grown).toEqual([]);
}, 240_000);
