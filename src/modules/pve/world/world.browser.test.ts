import { beforeEach, describe, expect, it } from 'vitest';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { Point, pointer, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { type Game, play } from '../../../../test/play';
import demonRO from '../../../../world/features/pve/demonRO';
import { SurfaceView } from '../../common/surface/SurfaceView';
import { FightFormationCmd } from '../../fight/commands';
import { PvePlaceView } from '../place/PvePlaceView';
import { PveSceneView } from '../scene/PveSceneView';
import { WorldView } from './WorldView';

const [FERRY, REEDS, MILL] = [1001, 1005, 1008];
const [FERRY_PLACE, MILL_PLACE] = [1, 2];
const MILLER = 10080002;
const MIST_OX = 1;

const GONE = '妖魔已被其他玩家擊敗，請等待妖魔復活。';
const QUESTION = '首殺及強攻獎勵';

const { pveData, questsData, fightData, demonData } = GameData;

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
  await game.until(() => shown(PveSceneView));
});

function shown<V extends Sprite>(type: new (...args: any[]) => V): V | undefined {
  return Facade.getMediators()
    .map(({ viewComponent }) => viewComponent)
    .find((view): view is V => view instanceof type);
}

async function openMap(): Promise<WorldView> {
  await game.tap('mapBtn');
  await game.until(() => shown(WorldView));
  await game.rest(500);
  return shown(WorldView)!;
}

async function arrive(map: WorldView): Promise<void> {
  await game.until(() => !map.roleData.path);
  await game.rest();
}

const quests = () => Facade.getService(QuestsPathService);
const tapPlace = (map: WorldView, id: number) => map.placesViewMap[id].content.event('click');
const isMapOpen = () => GameData.uiStatus.hasSceneFlag(UIStatus.SCENE_FLAG_WORLD);

it('leads over the bridge to another place, lets the player choose a scene there, and enters it', async () => {
  const map = await openMap();
  expect(isMapOpen()).toBe(true);
  tapPlace(map, MILL_PLACE);
  const bridge = map.placeOf({ x: 780, y: 1092 });
  expect(map.roleData.path!.some(({ x, y }) => Math.hypot(x - bridge.x, y - bridge.y) < 100)).toBe(true);
  expect(shown(PvePlaceView)).toBeUndefined();
  await game.until(() => shown(PvePlaceView));
  await game.rest(500);
  expect([shown(PvePlaceView)!.currPlace?.id, shown(WorldView)]).toEqual([MILL_PLACE, map]);

  game.world.faults.refuse('場景未開放');
  await game.tap('enterBtn');
  await game.until(() => game.text.includes('場景未開放'));
  await game.tap('enterBtn');
  await game.until(() => pveData.currScene?.templateId === MILL);
  await game.rest();
  expect([shown(PvePlaceView), shown(WorldView), isMapOpen()]).toEqual([undefined, undefined, false]);
});

it('leads back into the scene at once where the hero stands already', async () => {
  tapPlace(await openMap(), FERRY_PLACE);
  await game.rest();
  expect([shown(WorldView), pveData.currScene?.templateId]).toEqual([undefined, FERRY]);
});

it('walks after a finger that is held, until it lets go', async () => {
  const map = await openMap();
  pointer.down(380, 1080);
  const first = map.roleData.path!.at(-1)!;
  pointer.move(380, 400);
  game.wait(300);
  const second = map.roleData.path!.at(-1)!;
  pointer.up(380, 400);
  await arrive(map);
  expect(second.y).toBeLessThan(first.y - 300);
  expect([map.roleData.y, shown(WorldView)]).toEqual([second.y, map]);
});

it('keeps the quests within reach, and closes with the back key', async () => {
  await openMap();
  const tracker = shown(SurfaceView)!.questsPathView;
  const { x, y } = tracker.localToGlobal(new Point(60, 30));
  expect(tracker.contains(Stage.root.findHit(x, y)!)).toBe(true);
  Stage.root.event('escape');
  expect(isMapOpen()).toBe(false);
});

it('lifts the clouds over a place once', async () => {
  await openMap();
  await game.until(() => pveData.clearPlaces.length === 3);
  await game.tap('backBtn');
  const map = await openMap();
  const pictures = map.placesViewMap[MILL_PLACE].children.map((child: any) => child.skin);
  expect(pictures.join()).not.toContain('cloud');
});

describe('the automatic way', () => {
  it('leads from the ferry to the miller without a tap', async () => {
    quests().startPath('npc', MILLER);
    await game.until(() => shown(WorldView));
    // He has more to offer during a festival.
    await game.until(() => game.text.includes('閒聊'));
    await game.tap('閒聊');
    await game.until(() => game.text.includes('麥子要磨三遍'));
    expect([pveData.currScene?.templateId, isMapOpen()]).toEqual([MILL, false]);
  });

  it('ends with the back button', async () => {
    quests().startPath('npc', MILLER);
    await game.until(() => shown(WorldView));
    await game.rest(400);
    await game.tap('backBtn');
    expect([questsData.pathType, isMapOpen()]).toEqual([null, false]);
  });

  it('closes the map when it goes on in the place where the player is', async () => {
    const map = await openMap();
    await game.tapAt(420, 1000);
    await arrive(map);
    quests().startPath('pveScene', REEDS);
    await game.until(() => !map.roleData.path);
    await game.settle();
    expect(isMapOpen()).toBe(false);
    await game.until(() => pveData.currScene?.templateId === REEDS);
  });
});

describe('a demon', () => {
  const turn = async (name: string) => {
    game.world.step(() => demonRO.switches![name](game.player, ''));
    await game.settle();
  };
  const kill = () => turn('別人擊敗妖魔 (id)');
  const revive = () => turn('妖魔復活 (id)');
  const isLiningUp = () => Facade.getMediators().some(({ command }) => command instanceof FightFormationCmd);
  const stay = async () => {};

  it.each([
    ['that lives', stay, stay, QUESTION],
    ['that falls on the way', stay, kill, GONE],
    ['that has just fallen, and is back when the hero arrives', kill, revive, QUESTION],
  ])('%s is never fought because of a tap', async (_, before, meanwhile, text) => {
    const map = await openMap();
    const figure = map.demonsViewMap[MIST_OX].roleData;
    await before();
    // Its figure goes only with the next frame.
    map.event('E_BOSS_ATTACK', figure);
    await meanwhile();
    await game.until(() => !map.roleData.path && game.text.includes(text));
    expect([fightData.fight, MIST_OX in map.demonsViewMap]).toEqual([null, text === QUESTION]);
  });

  it('is fought when the player says so, costs a try, and is back after a while', async () => {
    const map = await openMap();
    await game.tap(map.demonsViewMap[MIST_OX].bodyView);
    await game.until(() => game.text.includes(QUESTION));
    await game.rest();
    await game.tap('挑戰');
    await game.until(isLiningUp);
    const { id } = fightData.fight!.data;
    Facade.getService(FightService).rpc('fightRO', 'startFight', [id]);
    await game.until(() => fightData.fight?.receiveResult);
    await game.rest();
    const boss = demonData.getBoss(MIST_OX)!;
    const tries = GameData.profile.getCd(CounterId.DEMONS).getValue();
    expect([boss.isAlive(), boss.killId, tries]).toEqual([false, GameData.profile.id, 4]);
    game.world.advance(5 * 60_000);
    await game.settle();
    expect(boss.isAlive()).toBe(true);
  });

  it('is shown, not fought, at the end of an automatic way that follows a tap on it', async () => {
    const map = await openMap();
    await game.tap(map.demonsViewMap[MIST_OX].bodyView);
    quests().startPath('demon', [MIST_OX]);
    await game.until(() => game.text.includes(QUESTION));
    expect(fightData.fight).toBeNull();
  });

  it.each([
    ['is fought at the end of an automatic way', 0, () => isLiningUp() && fightData.fight?.type === 17],
    ['is left alone when no try is left', 5, () => game.text.includes('挑戰次數不足！') && !questsData.pathType],
  ])('%s', async (_, spent, isReached) => {
    game.world.step(() => game.player.counter(CounterId.DEMONS).spend(spent));
    await game.settle();
    quests().startPath('demon', [MIST_OX]);
    await game.until(isReached);
  });
});
