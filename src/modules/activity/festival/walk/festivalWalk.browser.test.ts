import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { FestivalWalk } from '@/model/meta/festival/FestivalWalk';
import { GameData } from '@/model/meta/GameData';
import { WorldView } from '@/modules/pve/world/WorldView';
import { type Game, play } from '../../../../../test/play';
import { enterScene, sceneOf, soon, talk, tapGround, untilFree } from '../../../../../test/sluice';
import { FestivalCmd } from '../../commands';
import { FestivalWalkView } from './FestivalWalkView';

const [MARSH, SLUICE] = [1005, 1009];
const walks = () => GameData.festivalData.walks.festivalWalkMap;

async function stroll(game: Game, x: number, y: number): Promise<void> {
  await untilFree(game);
  await tapGround(game, x, y);
  await game.tap(await game.waitFor('offerBtn'));
  await talk(game);
}

it('finds a place by its picture, and gives its award once', async () => {
  const game = await play('player', { whole: true });
  await enterScene(game, SLUICE);
  sceneOf(game).standParty({ x: 860, y: 1300 });
  await stroll(game, 890, 1500);
  await soon(game, () => game.all(FestivalWalkView).length, 'its page never opened');
  await game.rest();
  const [view] = game.all(FestivalWalkView);
  expect([view.selected!.templateId, view.selected!.isDue()]).toEqual([4, true]);
  for (let i = 0; i < 2; i++) view.receiveBtn.event('click');
  await soon(game, () => walks()[4].hasFlag(FestivalWalk.RECEIVED));
  expect([view.receiveBtn.visible, GameData.festivalData.walks.festivalWalkReceiveds]).toEqual([false, [1, 4]]);
});

it.each(['scene', 'inn'])('leads from its page to the map of the world, from the %s', async (place) => {
  const game = await play('player', { whole: true });
  if (place === 'inn') await game.tapInTurn('客棧');
  await game.open(FestivalCmd, FeatureId.FESTIVAL_WALK);
  await game.tap(await game.waitFor('walk2'));
  await game.tap(await game.waitFor('pathBtn'));
  await soon(game, () => game.all(WorldView).length, 'the map never opened');
  expect(game.all(FestivalWalkView)).toEqual([]);
});

it('plays the drama of a place before the walk counts', async () => {
  const game = await play('player', { whole: true });
  await enterScene(game, MARSH);
  sceneOf(game).standParty({ x: 1800, y: 620 });
  await stroll(game, 1900, 690);
  await soon(game, () => GameData.dramaData.finished[5018200], 'the drama never ended');
  expect(walks()[2].hasFlag(FestivalWalk.MADE)).toBe(false);
  // He stands there still, and is offered it again as the curtain rises.
  await game.pass(2000);
  await game.tap(await game.waitFor('offerBtn'));
  await talk(game);
  await soon(game, () => walks()[2].hasFlag(FestivalWalk.MADE), 'the walk never counted');
});
