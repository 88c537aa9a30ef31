/*
 * Flies the view with the game's own sheets while the tests move the engine's clock by hand. Each
 * test calls fly first, which sets the shared view and the list of ends; the helpers and the
 * cleanup rely on that view. Waves, hit points and charges are then set directly, so that a test
 * need not play its way to them.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { addLayouts, clock, liveObjects, loader, type Sprite, Stage, setSources } from '@/engine';
import { sheetsAsJson } from '../../../../../world/sheets';
import { AirWarAwardView } from './AirWarAwardView';
import { AirWarView } from './AirWarView';
import layout from './AirWarView.layout';

const sheets = JSON.parse(sheetsAsJson());

const [FIRST, FLASHING, RISING] = [1001, 1003, 2001];
const FRAME_MS = 20;
/** Without any picture a flight begins after a while. */
const PATIENCE_MS = 8000;

let view: AirWarView;
let ends: number[];

beforeEach(() => {
  // With a fixed chance each run goes the same way, and the exact numbers below hold.
  setSources({ chance: () => 0.5 });
  // No file is ever loaded, so the flight has to begin by its patience alone.
  vi.spyOn(loader, 'load').mockImplementation(() => {});
  GameConfig.load(sheets);
  addLayouts({ AirWarView: layout });
  Object.assign(ClientConfig, { width: 720, height: 1280 });
});
afterEach(() => {
  view.destroy();
  vi.restoreAllMocks();
});

function fly(pointId: number): void {
  view = Stage.root.addChild(new AirWarView({ pointId }));
  ends = [];
  // Keeps the hit points at each end, so the length of the list also tells how often the event
  // came.
  view.on('GAME_OVER', null, () => {
    ends.push(view.roleHp);
    view.gameOver = true;
  });
  view.layout();
  view.start();
  clock.advance(PATIENCE_MS);
}

/** Goes on with a wave, as soon as that may come. */
function goOn(waveCount: number, ms: number): void {
  Object.assign(view.waves, { waveCount, lastCreateEnemyTime: -10_000 });
  clock.advance(ms);
}
const safe = () => void (view.wudiEndTime = Number.POSITIVE_INFINITY);
const enemyShots = () => view.fire.attList.filter((att) => att.isOfEnemy).length;

it('lets who follows enemies and drops win the first point', () => {
  fly(FIRST);
  // At most 10,000 frames of 20 ms, which is 200 seconds: a flight that never ends fails below
  // instead of hanging.
  for (let i = 0; !view.gameOver && i < 10_000; i++) {
    // Only enemies on the stage and at least 100 pixels above the hero, the lowest first.
    const enemies = view.waves.enemyList
      .filter(({ departed, y }) => departed && y > 0 && y < view.field.role.y - 100)
      .sort((a, b) => b.y - a.y);
    // Drops come before enemies, so the hero goes for a drop whenever one is low enough.
    const [target] = [...view.spoils.awardList.filter(({ y }) => y > 200), ...enemies];
    // He moves 7 pixels a frame at most: a target 30 to the right moves him by 7, one 3 to the
    // left by -3.
    if (target) view.field.role.x += Math.max(-7, Math.min(7, target.x - view.field.role.x));
    clock.advance(FRAME_MS);
  }
  expect([ends.length, ends[0] > 0, view.waves.bossNum]).toEqual([1, true, 1]);
  expect(view.gameTime).toBeGreaterThan(50_000);
});

it('sends a row after the one before, and gives each volley its gap', () => {
  fly(FIRST);
  goOn(1, FRAME_MS);
  // Frames shift the starts a little, so they are rounded: 784 becomes 800. A start 16 ms ago
  // would give -0, which the Set keeps as 0.
  const starts = view.waves.enemyList.map(({ startTime }) => Math.round((startTime - view.gameTime) / 100) * 100);
  expect([...new Set(starts)]).toEqual([0, 800]);
  // Goes on by just what is missing to 200 ms of flight.
  clock.advance(200 - view.gameTime);
  expect(view.fire.attList.length).toBe(2);
});

it('makes up for nothing after a long break, nor when a weapon comes back', () => {
  fly(FIRST);
  clock.advance(500);
  const time = view.gameTime;
  // A whole minute in a single step must not count as flight time, nor bring the shots of that
  // minute.
  clock.step(60_000);
  expect([view.gameTime, view.fire.attList.length < 10]).toEqual([time, true]);
  // Lays a drop beside the hero, gives him time to take it, and tells the weapon group and level
  // that he then has.
  const take = (id: number) => {
    const drop = new AirWarAwardView(GameConfig.getAirwarAwardTemplate(id)!, view.fire.attGroup);
    view.spoils.awardList.push(view.addChild(drop).pos(view.field.role.x - 38, view.field.role.y - 90));
    clock.advance(400);
    return [view.fire.attGroup, view.fire.attLevel];
  };
  // A new group begins at level 1, and the same drop again raises it to 2.
  expect([take(2), take(2)]).toEqual([
    [2, 1],
    [2, 2],
  ]);
  // Group 1 rests for ten seconds. When it returns, it must not fire all the volleys of that time
  // at once.
  clock.advance(10_000);
  expect([take(1), view.fire.attList.length < 40]).toEqual([[1, 2], true]);
});

it('costs one hit point a hit, protects for two seconds, and ends once', () => {
  fly(FIRST);
  // Puts an enemy right on the hero, with so many hit points that the hero's shots do not remove
  // him.
  const stand = () => {
    const [enemy] = view.waves.enemyList.filter(({ departed }) => departed);
    enemy.pos(view.field.role.x, view.field.role.y);
    enemy.hp = 1e6;
  };
  goOn(1, 500);
  const left: number[] = [];
  for (let i = 0; i < 7; i++) {
    stand();
    clock.advance(1000);
    left.push(view.roleHp);
  }
  // Contacts come every second and protection lasts for two, so only every other one costs a hit
  // point.
  expect(left).toEqual([4, 4, 3, 3, 2, 2, 1]);
  clock.advance(1000);
  // The last hit point goes here. The enemy stays for four seconds more, yet the end must come
  // only once.
  stand();
  clock.advance(4000);
  expect(ends).toEqual([0]);
});

it('announces a boss, who fights in another way when he is hurt', () => {
  fly(FLASHING);
  safe();
  goOn(1, 6000);
  expect(enemyShots()).toBeGreaterThan(0);
  // A copy, as the list itself changes when the boss comes.
  const others = [...view.waves.enemyList];
  goOn(view.pointTemplate!.enemyList.length, 2900);
  const [boss] = view.waves.getBossView();
  expect([!!view.waves.airWarBossEffect, enemyShots(), boss.departed]).toEqual([true, 0, false]);
  // Without the others, all enemy shots that follow are the boss's own.
  for (const enemy of others) enemy.destroy();
  view.waves.enemyList = [boss];
  clock.advance(6000);
  const kinds = () => new Set(view.fire.attList.filter((att) => att.isOfEnemy).map((att) => att.effectTemplate.type));
  expect([...kinds()]).toEqual([7]);
  boss.hp = boss.lineupTemplate.hp / 2;
  // Long enough for the earlier shots to be gone; otherwise the set would still hold 7 beside 4.
  clock.advance(9000);
  expect([...kinds()]).toEqual([4]);
});

it.each([
  ['a flash', FLASHING, 1],
  ['three waves', RISING, 3],
])('takes a charge for %s, which hurts everybody and lets nobody fire', (_, pointId, times) => {
  fly(pointId);
  safe();
  goOn(1, 5000);
  // A charge takes 100, so 20 of the 120 must be left.
  view.spoils.roleMorale = 120;
  const [enemy] = view.waves.enemyList;
  enemy.hp = 1000;
  enemy.pos(40, 500);
  // Far from anything that might arm him anew.
  view.field.role.pos(700, 1270);
  view.skillBtn.event('click');
  expect([view.spoils.skilling, view.spoils.roleMorale]).toEqual([true, 20]);
  clock.advance(4000);
  const { harm } = GameConfig.getAirwarEffectTemplate(view.pointTemplate!.skillEff, 1)!;
  // The loss is the harm times the number of waves: with a harm of 50, three waves would leave 850
  // of 1000.
  expect([1000 - enemy.hp, view.spoils.skilling]).toEqual([times * harm, false]);
});

/**
 * Counts the sprite itself too: one with two childless children gives 3.
 */
const countSprites = (sprite: Sprite): number => sprite.children.reduce((sum, child) => sum + countSprites(child), 1);

it('leaves nothing behind, however often one flies', () => {
  const counts = () => {
    const { timers, tweens } = liveObjects();
    return { timers, tweens, sprites: countSprites(view) };
  };
  fly(RISING);
  const after = Array.from({ length: 20 }, () => {
    view.start();
    clock.advance(PATIENCE_MS + 6000);
    view.start();
    clock.advance(PATIENCE_MS + 500);
    return counts();
  });
  // Compared with the second round, not the first, which may still create things that are kept for
  // good. Whatever grew with each flight would show after 18 more.
  expect(after[19]).toEqual(after[1]);
});
