import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { liveObjects } from '@/engine/liveObjects';
import { GameData } from '@/model/meta/GameData';
import { PetRaceService } from '@/model/service/activity/festival/PetRaceService';
import type { Game } from '../../../../../test/play';
import { findSamples, showSample } from '../../../../../test/sample';
import { FestivalCmd } from '../../commands';
import { FestivalViewMediator } from '../FestivalViewMediator';
import { PetRaceBetRankViewItem } from './PetRaceBetRankView';
import { PetRaceSceneView } from './PetRaceSceneView';

const now = Date.UTC(2027, 0, 6, 4, 10);
const PROMPT = 2007;
const race = () => Facade.getService(PetRaceService);
const data = GameData.petRaceData;

const countNodes = (node: Sprite): number => node.children.reduce((sum, child) => sum + countNodes(child), 1);

async function leap(game: Game, ms: number) {
  game.world.advance(ms);
  await game.pass(400);
}

it('leads from the hall to the track and back, and calls who has bet', async () => {
  const toPage = () => FestivalCmd.start(501820);
  const game = await showSample({ now, from: 'scene', taps: ['feature5018', toPage, 'goBtn'] });
  await game.until(() => game.all(PetRaceSceneView).length);
  expect(Facade.hasMediator(FestivalViewMediator)).toBe(true);
  game.all(PetRaceSceneView)[0].petRoleMap[2].content.event('click');
  await game.waitFor('bigForceBtn');
  await game.rest();
  await game.tap('bigForceBtn');
  await game.until(() => data.betPetRaceId === 2);
  await game.rest();
  await game.tap('backBtn');
  await game.until(() => !data.openPetRaceScene);
  await game.press('十秒後開賽');
  await leap(game, 10_000);
  expect([1, 2].flatMap((type) => GameData.promptData.getListByType(type)).map(({ id }) => id)).toContain(PROMPT);
  race().getPetRaceInfo();
  await game.until(() => game.all(PetRaceSceneView).length);
  const [view] = game.all(PetRaceSceneView);
  const { y } = view.petRoleMap[2];
  await leap(game, 2000);
  expect(view.petRoleMap[2].y).toBeLessThan(y - 100);
});

it('ranks those who bet', async () => {
  const taps = ['guessBtn', 'feature501820012'];
  const game = await showSample({ now, open: () => race().getPetRaceInfo(), taps });
  await game.until(() => game.all(PetRaceBetRankViewItem).length);
});

it('takes the choice of a target away with the race', async () => {
  const game = await showSample((await findSamples(['petRace/cast']))[0]);
  expect(game.shows('useBtn')).toBe(true);
  await leap(game, 160_000);
  await game.rest();
  expect(game.shows('useBtn')).toBe(false);
});

it('keeps as many objects and timers after ten races as after two', async () => {
  const game = await showSample({ now, open: () => race().getPetRaceInfo() });
  const run = async (count: number) => {
    for (let i = 0; i < count; i++) {
      race().onRacePetBet(1, 2);
      await game.pass(300);
      await game.press('十秒後開賽');
      await leap(game, 10_000);
      await leap(game, 30_000);
      await leap(game, 100_000);
      await leap(game, 60_000);
      await game.pass(14_000);
    }
    const { timers, tweens } = liveObjects();
    return timers + tweens + countNodes(game.app);
  };
  const before = await run(2);
  expect((await run(8)) - before).toBeLessThan(20);
  expect(data.racePetMap[2].joinCount).toBe(12 + 10);
});
