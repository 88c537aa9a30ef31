import { expect, it, onTestFinished, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { loader, setFaultSink } from '@/engine';
import { guardsOf } from '@/model/meta/clan/ClanGuards';
import { GameData } from '@/model/meta/GameData';
import { GUARD_SCENE } from '@/model/service/common/clan/ClanEntryService';
import { ClanGuardService } from '@/model/service/common/clan/ClanGuardService';
import { GameApp } from '@/view';
import { type Game, play } from '../../../../test/play';
import { removeGuards } from '../../../../world/features/clan/guards';
import { ownClan as clanOf } from '../../../../world/features/clan/members';
import { ClanGuardCmd } from '../commands';
import { ownClan } from '../members';
import { ClanGuardSwapResultView } from './ClanGuardSwapResultView';
import { ClanGuardSwapView } from './ClanGuardSwapView';
import { ClanGuardView } from './ClanGuardView';
import { GuardGrid } from './GuardGrid';

it.each([
  ['shown', 70010402],
  ['raised by a star', 70010403],
  ['exchanged', 70010405],
])('no longer lists a beast to be %s that has gone while the line was down', async (_, feature) => {
  const game = await play();
  await game.open(ClanGuardCmd, GameData.featureData.getFeature(feature));
  const { id } = guardsOf(ownClan()).getSortGuardList()[0];
  const isListed = () => !!game.all(GuardGrid)[0].grid.findCell(({ item }) => item.id === id);
  expect(isListed()).toBe(true);
  removeGuards(game.world, clanOf(game.player), [id]);
  await game.reconnect();
  expect(isListed()).toBe(false);
});

it('explains how a star is won, and marks the beasts that can win one', async () => {
  const game = await play();
  await game.open(ClanGuardCmd, GameData.featureData.getFeature(FeatureId.CLAN_GUARD_STAR));
  const { list } = game.all(GuardGrid)[0].grid;
  const isMarked = () => list.array[0].redDot;
  expect(isMarked()).toBe(true);
  await game.tap('升 星');
  await game.pass(1000);
  expect(isMarked()).toBe(false);
  await game.tap('ruleBtn');
  expect(game.text).toContain('即可升星');
});

const GRAIN = 34100103;

it.each<[string, (game: Game) => Promise<void>]>([
  [
    'a refusal',
    async (game) => {
      game.world.faults.aim('refuse', 'clanGuardFeed');
      await game.pass(1000);
    },
  ],
  ['a lost line', (game) => game.reconnect()],
])('feeds no further by itself after %s', async (_, disturb) => {
  const game = await play();
  const left = () => game.player.bag.count(GRAIN);
  await game.open(ClanGuardCmd, GameData.featureData.getFeature(FeatureId.CLAN_GUARD_FEED));
  const before = left();
  await game.tap('自動投餵');
  await game.pass(500);
  expect(left()).toBeLessThan(before);
  await disturb(game);
  const then = left();
  await game.pass(1000);
  expect([left(), game.text.includes('自動投餵')]).toEqual([then, true]);
});

it('speaks of what was saved and exchanged, though the player has gone on meanwhile', async () => {
  const game = await play();
  const service = Facade.getService(ClanGuardService);
  const guards = guardsOf(ownClan());
  const [hidden, other] = guards.getSortGuardList().filter(({ show }) => !show);
  const [shown] = guards.shown;
  for (const guard of [shown, hidden]) service.toggleGuardShow(guard);
  service.saveGuardShow();
  service.toggleGuardShow(hidden);
  await game.rest();
  expect([shown.show, hidden.show, guards.isShown(hidden), guards.checkNeedSave()]).toEqual([false, true, false, true]);

  await game.open(ClanGuardCmd, GameData.featureData.getFeature(70010405));
  const [view] = game.all(ClanGuardSwapView);
  const levels = [hidden.level, shown.level];
  for (const guard of [shown, hidden]) view.selectClanGuard(guard, true);
  service.clanGuardSwapLevel(shown.id, hidden.id);
  view.selectClanGuard(hidden, false);
  view.selectClanGuard(other, true);
  await game.rest(2000);
  const [result] = game.all(ClanGuardSwapResultView);
  expect(result.guards).toEqual([shown, hidden]);
  expect(result.guards.map(({ level }) => level)).toEqual(levels);
});

it('lets no food fly over another page', async () => {
  const game = await play();
  const { messageLayer } = GameApp.getInstance();
  await game.open(ClanGuardCmd, GameData.featureData.getFeature(FeatureId.CLAN_GUARD_FEED));
  await game.tap('投餵');
  await game.until(() => messageLayer.numChildren > 0);
  await game.tap('feature70010403');
  expect(messageLayer.numChildren).toBe(0);
});

it('hides the garden behind the page that has a ground of its own', async () => {
  const game = await play();
  await game.open(ClanGuardCmd, GameData.featureData.getFeature(FeatureId.CLAN_GUARD_FEED));
  const [view] = game.all(ClanGuardView);
  const isSeen = () => view.sceneBox.visible;
  expect(isSeen()).toBe(true);
  await game.tap('妖獸秘境');
  await game.waitFor('openBtn');
  expect(isSeen()).toBe(false);
  await game.tap('餵養');
  await game.waitFor('feedBtn');
  expect(isSeen()).toBe(true);
});

it('puts the beasts on their beds when the map of the garden comes late', async () => {
  const game = await play();
  const scene = GameData.pveData.getScene(GUARD_SCENE)!;
  loader.clearRes(scene.getMapUrl());
  const { fetch } = window;
  const sink = setFaultSink(() => {});
  const line = vi.spyOn(window, 'fetch').mockImplementation(async (url, options) => {
    if (`${url}`.includes(scene.getMapUrl())) throw new TypeError('Failed to fetch');
    return fetch(url, options);
  });
  onTestFinished(() => void [vi.restoreAllMocks(), setFaultSink(sink)]);
  await game.open(ClanGuardCmd, GameData.featureData.getFeature(FeatureId.CLAN_GUARD_FEED));
  const [{ sceneView }] = game.all(ClanGuardView);
  await game.until(() => sceneView.scene);
  line.mockRestore();
  loader.tryAgain();
  await game.until(() => scene.map!.cells);
  const beds = scene.map!.wayPointList.map(({ x, y }) => `${x} ${y}`);
  for (const { x, y } of Object.values(sceneView.playerMap)) expect(beds).toContain(`${x} ${y}`);
});
