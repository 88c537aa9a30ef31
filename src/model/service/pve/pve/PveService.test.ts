import { beforeEach, describe, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade, Mediator, Service } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { uiCalls } from '@/core/ui';
import { clock, loader, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { PveSceneCmd } from '@/modules/pve/commands';
import { PveService } from './PveService';

const [FERRY, REEDS, MILL, ISLAND, FUTURE, HIDDEN] = [1, 2, 3, 4, 9, 10];
const ME = 7;
const [WAY_OUT, WAY_IN, BACK_DOOR, SIDE_DOOR] = [101, 201, 202, 102];
const [SCALE_MAN, OTTER] = [103, 203];
const [STAY_ACTION, OTHER_STAY, KEEP_OUT_ACTION] = [1, 2, 3];
const GOAT = 55;
const IDLE = 6;

let game: ReturnType<typeof testGame>;
const service = () => Facade.getService(PveService);
const { pveData, profile, questsData } = GameData;
const texts = () => uiCalls.filter(({ entry }) => entry === 'TipsView.showAlert').map(({ args }) => args[0]);
const entered = () => game.calls.filter(([, method]) => method === 'enter').map(([, , ...args]) => args);
const raised = () => game.notices.map(([name]) => name);

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = testGame(PveService, QuestsService);
  GameConfig.load({
    pvePlace: [{ id: 1 }, { id: 2 }],
    pveScene: [
      { id: FERRY, type: 1, place: 1, entry: WAY_OUT, nexts: [REEDS] },
      { id: REEDS, type: 1, place: 1, entry: WAY_IN, fog: true, nexts: [MILL, ISLAND] },
      { id: MILL, type: 1, place: 2, pre: REEDS, hangUp: 1 },
      { id: ISLAND, type: 1, place: 2, level: 30, limitQuest: 5 },
      { id: FUTURE, type: 1, place: 1 },
      { id: HIDDEN, type: 1, place: 1, flag: 1 },
      { id: 1001, type: 1, place: 1, flag: 1 },
    ],
    pvePoint: [
      { id: WAY_OUT, type: 7, scene: FERRY, pre: WAY_IN },
      { id: SIDE_DOOR, type: 7, scene: FERRY, pre: BACK_DOOR },
      { id: SCALE_MAN, type: 5, scene: FERRY, assets: 11, weapon: 12 },
      { id: WAY_IN, type: 7, scene: REEDS, pre: WAY_OUT },
      { id: BACK_DOOR, type: 7, scene: REEDS, pre: SIDE_DOOR },
      { id: OTTER, type: 10, scene: REEDS, questId: 20 },
      { id: 301, type: 7, scene: MILL, pre: 104 },
      { id: 104, type: 7, scene: FERRY, pre: 301 },
    ],
    questsAction: [
      { id: STAY_ACTION, action: 10, target: '1' },
      { id: OTHER_STAY, action: 10, target: '1' },
      { id: KEEP_OUT_ACTION, action: 11, target: '2' },
    ],
    questsPath: [{ path: 'npc' }],
    assets: [{ id: GOAT, speed: 2 }],
    version: [{ id: 1, sceneId: 8 }],
  } as any);
  profile.setData({ id: ME, level: 10, sceneType: 1, scenes: [{ type: 1, sceneId: FERRY }] });
  pveData.setData({ scenes: [{ templateId: FERRY, open: true, pass: true, entered: true }] });
  standIn(FERRY);
});

function standIn(id: number) {
  game.answer(2101, { templateId: id, playerList: [{ id: ME, x: 0, y: 0 }], entered: true });
  game.calls.length = game.notices.length = game.opened.length = 0;
}

describe('the way into a scene', () => {
  it.each([
    ['a scene next door', () => service().enter(REEDS), '', [[REEDS, 0, false]], false],
    ['one that comes with a later version', () => service().enter(FUTURE), '場景未開放', [], false],
    ['a hidden one, whatever the version', () => service().enter(HIDDEN), '', [[HIDDEN, 0, false]], false],
    ['one above his level', () => service().enter(ISLAND), '等級不足，30級可進入', [], false],
    ['one behind a scene that he has not passed', () => service().enter(MILL), '前置場景未通關', [], true],
    ['the scene where he is', () => service().enter(FERRY), '', [], false],
    ['the same by force', () => service().enter(FERRY, 0, 0, true), '', [[FERRY, 0, true]], false],
  ])('of a player who asks for %s', (_, ask, text, sent, stops) => {
    const stop = vi.spyOn(QuestsPathService.prototype, 'stopPath').mockImplementation(() => {});
    expect(ask()).toBe(sent.length > 0);
    expect([texts(), entered(), stop.mock.calls.length > 0]).toEqual([text ? [text] : [], sent, stops]);
    stop.mockRestore();
  });

  it('is closed to another place until its quest is done', () => {
    profile.level = 30;
    expect([service().enter(ISLAND), texts()]).toEqual([false, ['前置任務未完成']]);
    questsData.finished[5] = true;
    expect(service().enter(ISLAND)).toBe(true);
  });

  it('is open to whoever comes back from outside the story, though it would be closed from another place', () => {
    profile.level = 30;
    standIn(ISLAND);
    game.answer(2114, { type: 10, entryTemplateId: KEEP_OUT_ACTION, dialogueTemplateId: 900 });
    profile.sceneType = IDLE;
    pveData.currScene = pveData.getScene(FERRY);
    expect(service().enterPveScene(0, 0, true)).toBe(true);
    expect(entered()).toEqual([[ISLAND, 0, true]]);
  });

  it('leads through another exit when the usual one is locked', () => {
    game.answer(2111, { type: 8, entryTemplateId: WAY_OUT, dialogueTemplateId: 900 });
    service().enter(REEDS);
    game.answer(2111, { type: 8, entryTemplateId: SIDE_DOOR, dialogueTemplateId: 900 });
    service().enter(REEDS);
    game.answer(2111, { type: 9, entryTemplateId: WAY_OUT, dialogueTemplateId: 0 });
    service().enter(REEDS);
    expect(entered().map(([, entry]) => entry)).toEqual([BACK_DOOR, 0, 0]);
  });

  it('from the world map leads through the exit between the two', () => {
    pveData.getScene(REEDS)!.pass = true;
    pveData.pveSceneDic[REEDS] = pveData.getScene(REEDS)!;
    service().enterFromWorld(MILL);
    expect(entered()).toEqual([[MILL, 301, false]]);
    service().enterFromWorld(REEDS);
    expect([entered().length, raised().at(-1)]).toEqual([1, 'PVE_SCENE_ENTER_SUCC']);
  });

  it('out of a place is closed by its locks, which say why', () => {
    pveData.getScene(REEDS)!.pass = true;
    pveData.pveSceneDic[REEDS] = pveData.getScene(REEDS)!;
    const lock = (type: number, entryTemplateId: number) =>
      game.answer(2114, { type, entryTemplateId, dialogueTemplateId: 900 + entryTemplateId });
    const tried = () => {
      game.opened.length = 0;
      return [service().enter(MILL), game.opened.map(([, context]) => context.dialogues[0])];
    };
    lock(10, STAY_ACTION);
    lock(10, OTHER_STAY);
    expect([Object.keys(profile.simpleData.placeStatus), tried()]).toEqual([['2'], [false, [902]]]);
    lock(12, STAY_ACTION);
    expect(tried()).toEqual([true, []]);
    lock(11, KEEP_OUT_ACTION);
    expect(tried()).toEqual([false, [903]]);
  });
});

describe('after a login', () => {
  it.each([
    ['the scene where he was', { scenes: [{ type: 1, sceneId: REEDS }] }, ['pveRO', 'enter', REEDS, 0, true]],
    ['the first scene when he has none', { scenes: [{ type: 1, sceneId: 0 }] }, ['pveRO', 'enter', 1001, 0, false]],
    [
      'the first scene when his own is closed',
      { scenes: [{ type: 1, sceneId: MILL }] },
      ['pveRO', 'enter', 1001, 0, true],
    ],
  ])('the player gets %s', (_, record, call) => {
    profile.setData(record);
    service().checkEnterScene(false);
    expect(game.calls).toEqual([call]);
  });

  it.each([
    ['the idle scene', { scenes: [{ type: 6, sceneId: MILL }], sceneType: 6 }, 'pveRO', 'enterHangUpScene'],
    ['the forest', { sceneType: 5, clanId: 1 }, 'clanRO', 'enterForest'],
  ])('he gets the scene of the story when %s has closed meanwhile', (_, record, object, method) => {
    profile.setData(record);
    GameData.clanData.clan = { clanForest: { templateId: 1 } } as any;
    service().checkEnterScene(true);
    expect(game.calls.map(([, asked]) => asked)).toEqual([method]);
    for (let i = 0; i < 2; i++) Facade.notify('REQUEST_REFUSED', { object, method, text: '尚未開啟' });
    expect(game.calls.map(([, asked]) => asked)).toEqual([method, 'enter']);
  });

  it('he gets back into a place of another kind once its services are here, and into the story when no answer comes', () => {
    vi.spyOn(loader, 'loadScript').mockReturnValue();
    Service.keepUnheard();
    profile.setData({ sceneType: 5, clanId: 1 });
    GameData.clanData.clan = { clanForest: { templateId: 1 } } as any;
    service().checkEnterScene(false);
    Facade.notify('SOCKET_CLOSE');
    service().checkEnterScene(false);
    expect(game.calls).toEqual([]);
    Service.deliverKept();
    expect(game.calls).toEqual([['clanRO', 'enterForest']]);
    clock.advance(20_000);
    expect(game.calls.slice(1)).toEqual([['pveRO', 'enter', FERRY, 0, true]]);
  });

  it('he gets the first scene when the server refuses his own, and only once', () => {
    service().checkEnterScene(false);
    const refuse = () => Facade.notify('REQUEST_REFUSED', { object: 'pveRO', method: 'enter', text: '場景未開放' });
    refuse();
    refuse();
    expect(entered()).toEqual([
      [FERRY, 0, true],
      [1001, 0, true],
    ]);
  });
});

it('keeps the scene that shows when the player comes back to it, and then tells that he is back', () => {
  class Scene extends Mediator {}
  const screen = new Scene(new Sprite(), new PveSceneCmd());
  Facade.registerMediator(screen);
  const { role } = pveData.currScene!;
  const comeBack = (id: number) => {
    game.notices.length = game.opened.length = 0;
    service().checkEnterScene(true);
    expect(raised()).not.toContain('PVE_RECONNECTED');
    game.notices.length = 0;
    game.answer(2101, { templateId: id, playerList: [{ id: ME, x: 30, y: 40 }] });
    return [raised().filter((name) => name.startsWith('PVE_')), game.opened.map(([name]) => name)];
  };
  expect(comeBack(FERRY)).toEqual([['PVE_RECONNECTED', 'PVE_SCENE_UPDATE_RECONNECTED'], []]);
  expect(pveData.currScene!.role).toBe(role);
  expect(role).toMatchObject({ x: 30, y: 40 });
  expect(comeBack(REEDS)).toEqual([['PVE_SCENE_LEFT', 'PVE_SCENE_ENTER_SUCC'], ['PveSceneCmd']]);
  Facade.notify('PVE_SCENE_VIEW_REGISTER');
  expect(raised().at(-1)).toBe('PVE_RECONNECTED');
});

it('takes over only the data of a scene in which the player is not', () => {
  game.answer(2102, { templateId: REEDS, pass: true, allPointAttacked: true, point: OTTER, nextPoint: 0 });
  expect([pveData.currScene?.templateId, pveData.isScenePass(REEDS), pveData.getScene(MILL)!.open]).toEqual([
    FERRY,
    false,
    true,
  ]);
  expect(game.opened).toEqual([['PveClearanceCmd']]);
});

it('changes how people look, and gives them their own looks back', () => {
  const point = pveData.getPvePoint(SCALE_MAN)!;
  const looks = () => [point.bodyAssets, point.weaponAssets];
  game.answer(2110, { npcAssets: { [SCALE_MAN]: GOAT, 999: 1 } });
  expect(looks()).toEqual([GOAT, 0]);
  game.answer(2110, { npcAssets: { [SCALE_MAN]: 0 } });
  expect(looks()).toEqual([11, 12]);
  game.answer(2109, { hideNpcs: [SCALE_MAN], profileBody: GOAT, weaponAssets: 3 });
  expect([point.available, pveData.currScene!.role]).toMatchObject([false, { bodyAssets: GOAT, speed: 2 }]);
});
