import { beforeEach, expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { type Game, play } from '../../../../test/play';
import { PvePlaceView } from '../place/PvePlaceView';
import { PveSceneView } from '../scene/PveSceneView';
import { WorldView } from './WorldView';

const [FERRY, MILL] = [1001, 1008];
const [FERRY_PLACE, MILL_PLACE] = [1, 2];

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
  await game.until(() => shown(PveSceneView));
});

function shown<V>(type: new (...args: any[]) => V): V | undefined {
  return Facade.getMediators().find(({ viewComponent }) => viewComponent instanceof type)?.viewComponent;
}

async function openMap(): Promise<WorldView> {
  await game.tap('mapBtn');
  await game.until(() => shown(WorldView));
  await game.rest(500);
  return shown(WorldView)!;
}

const tapPlace = (map: WorldView, id: number) => map.placesViewMap[id].content.event('click');
const isMapOpen = () => GameData.uiStatus.hasSceneFlag(UIStatus.SCENE_FLAG_WORLD);

it('leads to another place, lets the player choose a scene there, and enters it', async () => {
  const map = await openMap();
  expect(isMapOpen()).toBe(true);
  tapPlace(map, MILL_PLACE);
  expect(map.roleData.path).not.toBeNull();
  expect(shown(PvePlaceView)).toBeUndefined();
  await game.until(() => shown(PvePlaceView));
  await game.rest(500);
  expect([shown(PvePlaceView)!.currPlace?.id, shown(WorldView)]).toEqual([MILL_PLACE, map]);
  await game.tap('enterBtn');
  await game.until(() => GameData.pveData.currScene?.templateId === MILL);
  await game.rest();
  expect([shown(PvePlaceView), shown(WorldView), isMapOpen()]).toEqual([undefined, undefined, false]);
});

it('leads back into the scene at once where the hero stands already', async () => {
  tapPlace(await openMap(), FERRY_PLACE);
  await game.rest();
  expect([shown(WorldView), GameData.pveData.currScene?.templateId]).toEqual([undefined, FERRY]);
});

it('follows the automatic way to a scene of another place', async () => {
  const map = await openMap();
  Facade.notify('PATH_SCENE_ON_WORLD', GameData.pveData.getScene(MILL)!.getTemplate());
  expect(map.roleData.path).not.toBeNull();
  await game.until(() => GameData.pveData.currScene?.templateId === MILL);
  await game.rest();
  expect(shown(WorldView)).toBeUndefined();
});

it('lifts the clouds over a place once', async () => {
  const map = await openMap();
  await game.until(() => GameData.pveData.clearPlaces.length === 2);
  expect(map.destroyed).toBe(false);
  await game.tap('backBtn');
  await game.rest();
  expect(isMapOpen()).toBe(false);
});
