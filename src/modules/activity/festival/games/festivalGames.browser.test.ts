import { expect, it } from 'vitest';
import { FloorBoard } from '@/component/game/FloorBoard';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { pointer } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../../test/play';
import { showSample } from '../../../../../test/sample';
import { AirWarView } from '../../../pve/minigames/airwar/AirWarView';
import { FestivalCmd } from '../../commands';
import { FestivalViewMediator } from '../FestivalViewMediator';

const TILES = 501807;

const page = () => Facade.getMediator(FestivalViewMediator)?.view.currentFeature?.id;
const dot = (id: number) => GameData.featureData.getFeature(id).displayTipNum;
const { getAirWar } = GameData.festivalData.games;

/** Its tab is further to the right. */
const toAirWar = () => FestivalCmd.start(FeatureId.FESTIVAL_AIR_WAR);

async function fly() {
  const game = await showSample({ from: 'scene', taps: ['feature5018', toAirWar, 'gameBtn', 1000] });
  return { game, view: () => game.all(AirWarView)[0] };
}
/** No wave is left, and nobody is there. */
async function win(game: Game) {
  const [view] = game.all(AirWarView);
  view.waves.waveCount = 1e9;
  for (const enemy of view.waves.enemyList.splice(0)) enemy.destroy();
  await game.waitFor('againBtn');
}

it('leads from the hall into the sky and back, and pays for the day once', async () => {
  const { game, view } = await fly();
  expect([view().pointId, page()]).toEqual([1002, FeatureId.FESTIVAL_AIR_WAR]);
  await game.tap('settingBtn');
  const { gameTime } = view();
  await game.tapInTurn('backBtn');
  await game.pass(1000);
  expect(view().gameTime).toBe(gameTime);
  await game.pass(3000);
  expect(view().gameTime).toBeGreaterThan(gameTime);
  await game.tapInTurn('settingBtn', 'exitBtn');
  await game.until(() => page() === FeatureId.FESTIVAL_AIR_WAR);
  await game.waitFor('領取獎勵');
  const before = GameData.itemData.getItemNum(JADE);
  for (let i = 0; i < 2; i++) game.find('gameBtn').event('click');
  await game.pass(2000);
  expect([GameData.itemData.getItemNum(JADE) - before, dot(FeatureId.FESTIVAL_AIR_WAR)]).toEqual([20, 0]);
});

it.each([
  ['at once', async () => {}],
  ['after a broken line', async (game: Game) => game.world.faults.aim('cutBefore', 'updateAirWarPoint')],
])('goes on to the next point, which the server knows %s', async (_, harm) => {
  const { game, view } = await fly();
  await harm(game);
  await win(game);
  await game.pass(3000);
  expect(getAirWar.airWarPointId).toBe(1003);
  await game.tap('confirmBtn');
  await game.pass(1000);
  expect([view().pointId, view().gameOver]).toEqual([1003, false]);
  await game.tapInTurn('settingBtn', 'restartBtn');
  expect(view().gameTime).toBeLessThan(2000);
});

it('reports no point that the player has won before', async () => {
  const { game, view } = await fly();
  await win(game);
  await game.tapInTurn('againBtn');
  expect(view().pointId).toBe(1002);
  await win(game);
  await game.pass(1000);
  expect(getAirWar.airWarPointId).toBe(1003);
});

it('follows a finger, whose release is no tap on the result', async () => {
  const { game, view } = await fly();
  const { x } = view().field.role;
  pointer.down(360, 700);
  pointer.move(460, 640);
  expect(view().field.role.x).toBe(x + 100);
  Object.assign(view(), { roleHp: 1, wudiEndTime: 0 });
  Object.assign(view().waves, { waveCount: 1, lastCreateEnemyTime: -1e9 });
  await game.until(() => {
    const [enemy] = view().waves.enemyList.filter(({ departed }) => departed);
    enemy?.pos(view().field.role.x, view().field.role.y);
    return view().gameOver;
  });
  await game.waitFor('againBtn');
  pointer.up(360, 700);
  await game.rest();
  expect([game.shows('againBtn'), game.shows('confirmBtn')]).toEqual([true, false]);
  await game.tapAt(360, 100);
  await game.until(() => page() === FeatureId.FESTIVAL_AIR_WAR);
});

it('ends with the festival', async () => {
  const { game } = await fly();
  await game.press('結束活動', '6012');
  expect(game.text).toContain('活動已經結束！');
  await game.tapInTurn('確定');
  await game.rest();
  expect([game.all(AirWarView).length, game.text]).toEqual([0, expect.stringContaining('活動已經結束！')]);
});

/** Takes whatever is alike, so that an easy level is always cleared. */
async function clear(game: Game) {
  const [board] = game.all(FloorBoard);
  while (!board.gameOver) {
    const { source, waitList } = board.game;
    const free = source.filter(({ show }) => show);
    board.onSelect(free.find(({ type }) => waitList.some((item) => item.type === type)) ?? free[0]);
    await game.pass(400);
  }
}

it.each([
  ['at once', async () => {}],
  ['after a broken line', async (game: Game) => game.world.faults.aim('cutAfter', 'passRemoveFloor')],
  ['on being asked again', async (game: Game) => game.world.faults.aim('refuse', 'passRemoveFloor')],
])('deals a harder level when one is cleared, and the server knows %s', async (_, harm) => {
  const game = await showSample({
    from: 'scene',
    switches: [['消消樂關卡', '1']],
    taps: ['feature5018', `feature${TILES}`, 'gameBtn', 1000],
  });
  await harm(game);
  await clear(game);
  await game.pass(3000);
  while (game.shows('openBtn')) {
    await game.tap('openBtn');
    await game.pass(1000);
  }
  expect([game.text.includes('第2關'), game.all(FloorBoard)[0].game.source.length]).toEqual([true, 36]);
  await game.tap('exitBtn');
  await game.tapInTurn('領取獎勵');
  expect([page(), dot(TILES)]).toEqual([TILES, 0]);
});
