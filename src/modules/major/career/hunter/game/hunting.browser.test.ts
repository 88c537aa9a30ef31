import { beforeEach, expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { HunterService } from '@/model/service/common/career/HunterService';
import { type Game, play } from '../../../../../../test/play';
import { HunterGameView } from './HunterGameView';

const { hunterInfo } = GameData.careerData;

let game: Game;
let view: HunterGameView;
beforeEach(async () => {
  game = await play('player');
  await game.press('下一批獵物', '1');
  Facade.getService(HunterService).openHuntGameView(hunterInfo.allHuntGroundMap[102]);
  await game.until(() => game.all(HunterGameView).length);
  [view] = game.all(HunterGameView);
  await game.rest();
});

async function begin() {
  await game.tap('openBtn');
  await game.pass(3600);
}
/** Waits until the demons have come out of the wood, and shoots at the lowest. */
async function shoot() {
  game.world.advance(450);
  const [prey] = [...view.preyList].sort((a, b) => b.y - a.y);
  await game.tapAt(prey.x, prey.y);
  await game.pass(900);
}

it('kills what he aims at, tells what the hunt has brought, and can begin anew', async () => {
  await begin();
  await game.pass(2500);
  for (let i = 0; i < 6 && !hunterInfo.currentRes; i++) await shoot();
  expect(hunterInfo.currentRes).toBeGreaterThan(0);
  game.world.advance(50_000);
  await game.pass(3500);
  expect(game.text).toContain('累積狩獵幣');
  await game.pass(12_000);
  expect([hunterInfo.currentRes, view.preyList.length, game.shows('openBtn')]).toEqual([0, 0, true]);
  await begin();
  expect(view.preyList.length).toBeGreaterThan(0);
});

it.each([0, 30])('asks for the next bow when nothing is told any more of a hunt with %d coins', async (coins) => {
  await begin();
  for (const { huntPrey } of [...view.preyList]) Facade.notify('HUNT_FLEE', huntPrey);
  hunterInfo.currentRes = coins;
  game.world.advance(50_000);
  await game.until(() => game.text.includes('累積狩獵幣'));
  const told: string[] = [];
  while (!game.shows('openBtn')) {
    await game.pass(100);
    told.push(game.text);
  }
  await game.pass(400);
  expect(told.some((text) => text.includes('×30'))).toBe(coins > 0);
  expect(game.text).not.toMatch(/已逃跑|×/);
});

it('tells what a hunt has brought when the news of its end got lost, and begins the next one without that', async () => {
  await begin();
  hunterInfo.currentRes = 30;
  game.patience = 20_000;
  game.world.faults.aim('loseAnswer', 'endHunt');
  game.world.advance(50_000);
  await game.until(() => game.text.includes('累積狩獵幣'));
  await game.until(() => game.shows('openBtn'));
  expect(hunterInfo.currentRes).toBe(0);
});

it('has whoever has paid stay until the demons are there, and shoots with the bow that he has taken last', async () => {
  const [own, other] = [hunterInfo.currentBow, hunterInfo.activedBows.find((id) => id !== hunterInfo.currentBow)!];
  for (const bow of [other, own, other]) view.event('E_SELECT', bow);
  view.on('E_REFRESH', null, () => view.onEscape());
  view.openBtn.event('click');
  view.onEscape();
  await game.until(() => view.preyList.length);
  await game.pass(1500);
  await game.tapAt(view.preyList[0].x, view.preyList[0].y);
  expect([hunterInfo.currentBow, hunterInfo.arrowList[0].getTemplate().id]).toEqual([other, other]);
});

it('lets demons through that nobody stops, and goes on with others', async () => {
  await begin();
  const first = view.preyList.map(({ huntPrey }) => huntPrey.id);
  await game.pass(25_000);
  expect(view.preyList.some(({ huntPrey }) => first.includes(huntPrey.id))).toBe(false);
  expect(view.preyList.length).toBeGreaterThan(0);
});

it.each([
  ['a refused start', async () => game.world.faults.aim('refuse', 'startHunt'), async () => game.tap('openBtn')],
  ['a first wave that was lost', async () => game.world.faults.aim('refuse', 'refreshPrey'), begin],
  ['a lost connection', begin, () => game.reconnect()],
])('goes on after %s', async (_, harm, act) => {
  await harm();
  await act();
  await game.pass(1000);
  if (!view.isOpen) await begin();
  expect([view.isOpen, view.preyList.length > 0]).toEqual([true, true]);
  await game.tap('closeBtn');
  await game.rest();
  await game.tap('確定');
  await game.pass(14_000);
  expect(game.all(HunterGameView).length).toBe(0);
});
