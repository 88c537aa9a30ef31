/*
 * Tests the scene's view and mediator without a server or pictures. `open` builds a scene from the
 * world's sheets and map file, puts the hero in it and registers a new mediator. The test then
 * plays the server through `game.answer` and notices, and lets time pass with `clock.advance`.
 * What comes of it is read from the hero and from the calls, notices and commands that `testGame`
 * has recorded. Scenes, spies and the clock outlive a test, so `beforeEach` resets what the next
 * one depends on.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { uiCalls } from '@/core/ui/gateway';
import { addLayouts, clock, loader, setFaultSink } from '@/engine';
import { FestivalWalk } from '@/model/meta/festival/FestivalWalk';
import { FightOp } from '@/model/meta/fight/FightAction';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { PveSceneContext } from '@/model/meta/pve/PveSceneContext';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { DateUtil } from '@/utils/DateUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { Vector2f } from '@/utils/Vector2f';
import { GameApp } from '@/view';
import { mapFile } from '../../../../world/features/pve/art/map';
import { sheetsAsJson } from '../../../../world/sheets';
import optionItem from './NpcOptionItemView.layout';
import options from './NpcOptionView.layout';
import miniMap from './PveSceneMiniMapView.layout';
import { PveSceneView } from './PveSceneView';
import { PveSceneViewMediator } from './PveSceneViewMediator';
import { SceneGathering } from './SceneGathering';
import offer from './SceneOfferView.layout';

/**
 * Parsed once and loaded before every test, so no test may change it. The one that needs a
 * different person parses its own copy.
 */
const sheets = JSON.parse(sheetsAsJson());

const [FERRY, REEDS, MILL] = [1001, 1005, 1008];
const [SCALE_MAN, WEAVER, TO_REEDS] = [10010002, 10010003, 10010001];
const [WEASEL, REED] = [10050021, 10050031];
const MILLER = 10080002;
const ME = 7;

addLayouts({
  PveSceneMiniMapView: miniMap,
  NpcOptionView: options,
  NpcOptionItemView: optionItem,
  SceneOfferView: offer,
});

let game: ReturnType<typeof testGame>;
/**
 * Belongs to the scene opened last. A test with two scenes has to keep the first one before it
 * calls `open` again.
 */
let mediator: PveSceneViewMediator;
/**
 * `PveService.enter` only answers true here and changes no scene, so a way out is seen by its
 * calls.
 */
let enter: ReturnType<typeof vi.spyOn>;

beforeEach(() => {
  // There are no pictures here.
  setFaultSink(() => {});
  // Spies sit on services and prototypes that later tests use as well, so they are taken back
  // before new ones are set.
  vi.restoreAllMocks();
  // The fight at double speed leaves a rate of 2 behind, which would shift all the times below.
  SpeedUtil.setSpeedRate(1);
  // Whoever waits for a fight of the last test gives it up.
  clock.advance(20_000);
  game = testGame(ProfileService, QuestsService, FightService, PveService);
  // Also replaces sheets that a test has loaded for itself.
  GameConfig.load(sheets);
  GameData.profile.setData({ id: ME, level: 5 });
  // Enough for the fights here. The test that wants too little stamina asks for 999.
  GameData.profile.getCd(CounterId.STAMINA).setCd({ value: 50 });
  GameData.questsData.setData({ quests: [], finished: [] });
  GameData.dramaData.init(GameConfig.getSheetList('drama', 'id').map(({ id }) => id));
  enter = vi.spyOn(Facade.getService(PveService), 'enter').mockReturnValue(true);
  GameApp.open();
});

function open(sceneId: number, x: number, y: number, context = new PveSceneContext()) {
  const scene = GameData.pveData.getScene(sceneId)!;
  // Puts the map into the loader's cache beforehand, so paths can be found as soon as the scene is
  // open.
  loader.cacheRes(scene.getMapUrl(), mapFile(scene.getMapName()));
  scene.initPoints();
  // The list holds nobody but the player, who becomes the scene's role. That is why `scene.role`
  // is there at the end.
  scene.setPlayerList([{ id: ME, x, y }], ME);
  // Set before the view is built, and in both places, since the code under test may ask for the
  // present scene or for one by its id.
  GameData.pveData.currScene = GameData.pveData.pveSceneDic[sceneId] = scene;
  const app = GameApp.getInstance();
  // The index after the scenes that are already open. The old one stays until its mediator is
  // removed, as in a real change of scenes.
  const view = app.addChildAt(new PveSceneView(context), app.sceneCount);
  mediator = new PveSceneViewMediator(view);
  Facade.registerMediator(mediator);
  return { view, scene, hero: scene.role! };
}

/** What the service does with the scene's data when they have come anew. */
function comeBack(sceneId: number, x: number, y: number) {
  const scene = GameData.pveData.getScene(sceneId)!;
  scene.initPoints();
  scene.setPlayerList([{ id: ME, x, y }], ME);
  Facade.notify('PVE_SCENE_UPDATE_RECONNECTED');
}

/** The end of whatever dialogue was asked for last, with the option that the player has chosen. */
const endDialogue = (params: DialogueContext['params'] = null) => {
  // Fails when no dialogue was opened, because the entry is read without a check. A test that may
  // have none has to ask `dialogues` first.
  const context = game.opened.findLast(([name]) => name === 'DialogueCmd')![1] as DialogueContext;
  context.params = params;
  Facade.getService(QuestsStoryService).finishDialogue(context);
};
/**
 * Gives the first dialogue of every context that was opened, in order. An empty list means that
 * nobody has spoken.
 */
const dialogues = () =>
  game.opened.filter(([name]) => name === 'DialogueCmd').map(([, context]) => context.dialogues[0]);

it('walks the player in from the exit that he came through, and only then tells that he is there', () => {
  const context = new PveSceneContext();
  // A target in the context makes him walk in. Without it, as in most tests here, he just stands
  // at his place.
  context.targetPos = new Vector2f(400, 1180);
  const { hero } = open(FERRY, 200, 1180, context);
  const isIn = () => game.notices.some(([name]) => name === 'PVE_SCENE_VIEW_REGISTER');
  expect([hero.locked, isIn()]).toEqual([true, false]);
  clock.advance(1000);
  // He stops at 390, ten short of the target, after 190 pixels. At some 300 pixels a second this
  // takes well under the second that has passed.
  expect([hero.x, hero.locked, isIn()]).toEqual([390, false, true]);
  expect(enter).not.toHaveBeenCalled();
});

it.each([
  ['the path is stopped', () => Facade.getService(QuestsPathService).stopPath()],
  ['the connection comes back', () => comeBack(FERRY, 300, 1180)],
])('lets the player into the scene when %s while he walks in', (_, happen) => {
  const context = new PveSceneContext();
  context.targetPos = new Vector2f(400, 1180);
  const { hero } = open(FERRY, 200, 1180, context);
  // After 200 ms he has gone about 60 of his 190 pixels, so the interruption meets him on his way.
  clock.advance(200);
  happen();
  clock.advance(1000);
  // The count matters as much as the lock: the interruption tells of his arrival, and the end of
  // the walk must not tell of it again.
  expect([hero.locked, game.notices.filter(([name]) => name === 'PVE_SCENE_VIEW_REGISTER').length]).toEqual([false, 1]);
});

it('goes on with the arrival when a step of it fails', () => {
  // The error comes from the middle of the arrival. The flag below is cleared by a step after it,
  // which shows that the rest still ran.
  vi.spyOn(Facade.getService(QuestsStoryService), 'checkQuestsAndDrama').mockImplementation(() => {
    throw new Error('its sheet has not come');
  });
  GameData.pveData.isReconnect = true;
  open(FERRY, 700, 1100);
  expect(GameData.pveData.isReconnect).toBe(false);
});

it('shows the player where the server has him after a lost connection', () => {
  const { view } = open(FERRY, 700, 1100);
  view.pathPointTo(1200, 1200);
  clock.advance(200);
  // He has only set off from 700 when the server's 1200 comes, so he is put there and does not
  // walk.
  comeBack(FERRY, 1200, 1200);
  expect([view.role!.x, view.role!.y]).toEqual([1200, 1200]);
});

it('stops the role with its path, also when nobody is told', () => {
  const { view, hero } = open(FERRY, 700, 1100);
  view.pathPointTo(1300, 1100);
  clock.advance(1000);
  // A second at 300 pixels takes him from 700 to 1000, a good way short of the 1300 he was sent
  // to.
  expect(hero.x).toBeCloseTo(1000);
  Facade.getService(QuestsPathService).stopPath(false);
  clock.advance(1000);
  // He has not moved in the second after, and the last call gives the server the place where he
  // stopped, although `false` kept the stop from being announced.
  expect([Math.round(hero.x), game.calls.at(-1)]).toEqual([1000, ['pveRO', 'stopMove', { x: 1000, y: 1100 }]]);
});

it.each([
  ['can not be had', () => endDialogue()],
  ['is left', () => Facade.notify('DIALOGUE_LEFT', DialogueContext.create([1001000201]))],
])('shows the scene after its first dialogue, also when that %s', (_, end) => {
  const context = new PveSceneContext();
  // With a dialogue to begin with, the scene stays hidden until that is over. Both ways of ending
  // it have to show the scene, or the player would look at nothing.
  context.showDialogue = 1001000201;
  const { view } = open(FERRY, 1000, 1200, context);
  expect(view.visible).toBe(false);
  end();
  expect(view.visible).toBe(true);
});

it('leads nobody out whom it has stopped in an exit on his way to somebody', () => {
  const { view, hero } = open(FERRY, 400, 1180);
  // The quest leads to the scale man, so the exit only lies on his way and is not where he wants
  // to go.
  GameData.questsData.setPath('npc', SCALE_MAN, null, null);
  view.pathPointTo(150, 1180);
  clock.advance(400);
  // Makes sure that 400 ms, about 120 pixels, have brought him into the exit before he is stopped.
  // Elsewhere the rest would prove nothing.
  expect(view.scene!.pointMap[TO_REEDS].getEntryPolygon().isIn(hero)).toBe(true);
  Facade.getService(QuestsPathService).stopPath();
  // Has the view look at his place again at the next frame, now without a quest path that would
  // explain why he stands in the exit.
  view.updateNextFrame();
  clock.advance(40);
  expect(hero.path).toBeNull();
});

it('asks once for the scene behind an exit, and again after a refusal', () => {
  const { view, hero } = open(FERRY, 400, 1180);
  view.pathPointTo(150, 1180);
  clock.advance(1500);
  view.pathNpc(TO_REEDS);
  clock.advance(1500);
  // He has been sent to the exit twice by now, but the first request is still open and no second
  // one goes out. The other number is the exit at which he is to come in over there.
  expect(enter.mock.calls).toEqual([[REEDS, 10050001]]);
  // The refusal ends the open request and sends him back out of the exit, to somewhere beyond 240.
  // Only then can he walk in again and ask anew.
  Facade.notify('REQUEST_REFUSED', { object: 'pveRO', method: 'enter', text: '' });
  clock.advance(1000);
  expect(hero.x).toBeGreaterThan(240);
  view.pathNpc(TO_REEDS);
  clock.advance(1500);
  expect(enter).toHaveBeenCalledTimes(2);
});

it('lets nobody through a locked exit, and says why', () => {
  const { view, hero } = open(FERRY, 400, 1180);
  // The entry locks the exit and names the dialogue that tells why.
  GameData.profile.simpleData.entriesStatus = { [TO_REEDS]: 1001000201 };
  view.pathNpc(TO_REEDS);
  clock.advance(2500);
  // Nothing was asked of the service, and he stands at 390, ten pixels from where he set out.
  expect([enter.mock.calls.length, Math.round(hero.x), dialogues()]).toEqual([0, 390, [1001000201]]);
});

it('hides those who play too when the player wants that, and never himself', () => {
  const { view } = open(FERRY, 600, 900);
  // Another player comes in as the server would send him, forty pixels from the hero.
  game.answer(2105, { id: 77, name: '路人', x: 640, y: 900, bodyAssets: 110104 });
  const shown = () => {
    // The figures get 200 ms to follow the setting before they are read.
    clock.advance(200);
    return [ME, 77].map((id) => view.playerMap[id]?.visible);
  };
  expect(shown()).toEqual([true, true]);
  GameData.profile.addSettingFlag(4);
  expect(shown()).toEqual([true, false]);
  GameData.profile.removeSettingFlag(4);
  expect(shown()).toEqual([true, true]);
});

it("moves somebody's name out of the hero's way when he stops, and never as he sets off", () => {
  const { view, hero } = open(FERRY, 560, 860);
  hero.bodyAssets = 110104;
  hero.update();
  const place = (ms: number) => {
    clock.advance(ms);
    return view.getPoint(WEAVER)!['namePlace'];
  };
  const before = place(500);
  view.pathPointTo(700, 1100);
  // The list is worked out from left to right, so the times add up: the second place is read 300
  // ms after he sets off and the third 5 seconds later, when he has long stopped.
  expect([before, place(300), place(5000)]).toEqual(['feet', 'feet', 'head']);
});

it('has the ground cleared while the hero walks, also on into the next scene', () => {
  const { groundFlag, hideItemUseFlag } = GameData.uiStatus;
  const { view } = open(FERRY, 700, 1100);
  const isClear = (ms: number) => {
    clock.advance(ms);
    // Checked at every reading, so the two flags may not part even for a moment of the walk.
    expect(hideItemUseFlag.visible).toBe(groundFlag.visible);
    return !groundFlag.visible;
  };
  view.pathPointTo(1500, 1100);
  // After 200 ms the ground is still in use, after a whole second of walking it is cleared. A
  // short step therefore clears nothing.
  expect([isClear(200), isClear(800)]).toEqual([false, true]);
  const first = mediator;
  // The next scene is open before the first is removed. What the first gives up in going must not
  // bring the ground back while the second still has it cleared.
  const next = open(REEDS, 800, 800);
  first.removeMediator(first);
  expect(isClear(0)).toBe(true);
  next.view.pathPointTo(1500, 800);
  // From 800 to 1500 he needs a good two seconds. After one the ground is still clear, after seven
  // he has arrived and it is back.
  expect([isClear(1000), isClear(6000)]).toEqual([true, false]);
});

it('has room made for what the hero is offered where he stands, and keeps the buttons', () => {
  const { groundFlag, offerFlag, hideItemUseFlag } = GameData.uiStatus;
  const { view } = open(FERRY, 700, 1100);
  const shown = () => {
    clock.advance(1000);
    return [groundFlag, offerFlag, hideItemUseFlag].map((flag) => flag.visible);
  };
  view.showFestivalWalkView(new FestivalWalk(4), () => {});
  // In the order of `shown`: the ground's flag stays visible, while the offer's flag and the one
  // for using items give way.
  expect(shown()).toEqual([true, false, false]);
  view.closeOffer('festivalWalkView');
  expect(shown()).toEqual([true, true, true]);
});

it('leaves nothing behind', () => {
  const visit = () => {
    const { view } = open(FERRY, 400, 1180);
    view.pathNpc(SCALE_MAN);
    // He is taken out of the scene in the middle of his walk, when the timers of walking and
    // looking are still running and have to be ended with it.
    clock.advance(600);
    mediator.removeMediator(mediator);
    return view;
  };
  // One visit goes before the count, so that timers made once for the whole game are not taken for
  // something left behind.
  visit();
  const before = clock.count;
  for (let i = 0; i < 50; i++) expect(visit().destroyed).toBe(true);
  // Fifty visits must add nothing. A single timer kept by each would make it fifty more.
  expect(clock.count).toBe(before);
});

it.each([
  ['its own weather under a clear sky', FERRY, 0, 4],
  ['the weather of the world', FERRY, 3, 26],
  ['its own weather in place of one that it does not allow', MILL, 3, 16],
])('has %s', (_, sceneId, weather, drops) => {
  const { view } = open(sceneId, 700, 1300);
  // Set after the scene is open, so the view has to follow the weather of the world while it is
  // shown.
  GameData.globalInfo.weather = weather;
  clock.advance(500);
  // The number of drops tells which weather it is: the world's gives 26, and the mill keeps its 16
  // although the world has the same weather 3.
  expect(view.weatherView.numChildren).toBe(drops);
});

it('lifts its fog when it is passed', () => {
  const { view } = open(MILL, 700, 1500);
  // An answer about the scene alone does not lift the fog. It takes the `pass` of the second one.
  game.answer(2102, { templateId: MILL, pass: false, point: 10080021 });
  expect(view.enableFog).toBe(true);
  game.answer(2102, { templateId: MILL, pass: true });
  expect(view.enableFog).toBe(false);
});

it('walks up to somebody who was tapped, round the house, and talks', () => {
  const { view, hero, scene } = open(FERRY, 1000, 400);
  view.event('POINT_CLICK', scene.pointMap[SCALE_MAN]);
  clock.advance(300);
  // Read while he is still walking, because the path is null once he has arrived.
  const end = hero.path!.at(-1)!;
  const { x, y } = scene.pointMap[SCALE_MAN];
  // The way ends 96 from the person, in a straight line, and not on top of him.
  expect(Math.hypot(end.x - x, end.y - y)).toBeCloseTo(96);
  clock.advance(6000);
  expect(dialogues()).toEqual([1001000201]);
  expect(hero.path).toBeNull();
});

it('stops at the side of whom he talks to, where neither covers the other', () => {
  const { view, hero, scene } = open(FERRY, 1000, 1300);
  view.pathNpc(SCALE_MAN);
  const end = hero.path!.at(-1)!;
  const { x, y } = scene.pointMap[SCALE_MAN];
  // The same distance of 96, here all of it to the side: both stand at the same height on the map.
  expect([Math.abs(end.x - x), end.y]).toEqual([96, y]);
});

it('begins no talk when a quest has sent the player elsewhere meanwhile', () => {
  const { view } = open(FERRY, 700, 1100);
  view.pathNpc(WEAVER);
  // The path now leads to somebody else while the hero still walks to the weaver. When he gets
  // there, he no longer has a reason to talk.
  GameData.questsData.setPath('npc', 10080002, null, null);
  clock.advance(2000);
  expect(dialogues()).toEqual([]);
});

it.each<[string, (view: PveSceneView) => void]>([
  ['taps on the ground', (view) => view.event('ROLE_MOVE_CLICK')],
  ['taps on somebody', (view) => view.event('POINT_CLICK', view.scene!.pointMap[SCALE_MAN])],
  ['taps on the map', () => Facade.notify('PVE_MAP_NAVIGATE', { mouseX: 1, mouseY: 1, width: 2, height: 2 } as never)],
  ['chooses a scene', (view) => view.event('ENTRY_MAP', MILL)],
])('ends the automatic way of a player who %s, also one that only rests', (_, choose) => {
  const { view } = open(FERRY, 700, 1100);
  const { questsData } = GameData;
  Facade.getService(QuestsPathService).startPath('npc', WEAVER);
  expect([questsData.pathType, view.role!.roleData!.pathTarget]).toEqual(['npc', WEAVER]);
  // A way that rests is one whose quest waits in `restsFrom`. The player's own choice has to clear
  // this too, or the way would go on later.
  questsData.restsFrom = questsData.updateQuests({ templateId: 10000030, status: 4 })!;
  choose(view);
  expect([questsData.pathType, questsData.restsFrom]).toEqual([null, null]);
  // Not null but only another target, since one of the choices leads to the scale man.
  expect(view.role!.roleData!.pathTarget).not.toBe(WEAVER);
});

it('ends the way of a player who taps on the map where he stands', () => {
  const { hero, scene } = open(FERRY, 700, 1100);
  const { width, height } = scene.map!;
  // The size given is that of the map itself, so the tap means the very place on which he stands
  // and there is nothing to walk.
  Facade.notify('PVE_MAP_NAVIGATE', { mouseX: hero.x, mouseY: hero.y, width, height } as never);
  expect([hero.path, GameData.questsData.pathEffect, GameData.questsData.isLed]).toEqual([null, null, false]);
});

it('stops the player where somebody speaks up by himself, and lets him walk away afterwards', () => {
  // A copy of its own, because the next lines change a person in it.
  const sheets = JSON.parse(sheetsAsJson());
  const speaker = sheets.pvePoint.find(({ id }: { id: number }) => id === SCALE_MAN);
  speaker.spoceTrigger = true;
  GameConfig.load(sheets);
  const { view, hero } = open(FERRY, 700, 1200);
  const walkTo = (x: number) => {
    view.pathPointTo(x, 1200);
    // A hundred steps of 40 ms. He goes some 12 pixels in each, so he comes near the speaker
    // little by little as he does in play.
    for (let ms = 0; ms < 4000; ms += 40) clock.advance(40);
  };
  walkTo(1200);
  expect(dialogues()).toHaveLength(1);
  // He was sent to 1200 but is held before he reaches the speaker.
  expect(hero.x).toBeLessThan(speaker.x);
  endDialogue();
  clock.advance(2000);
  walkTo(700);
  // On his way back he is still near the speaker at first. He gets to 700 all the same, and the
  // speaker does not begin again.
  expect([hero.x, dialogues().length]).toEqual([700, 1]);
});

it('speaks with one person at a time', () => {
  const { view } = open(FERRY, 1000, 1250);
  view.pathNpc(SCALE_MAN);
  clock.advance(1500);
  // Nobody has ended the first talk, so the way to the weaver must not open a second.
  view.pathNpc(WEAVER);
  clock.advance(4000);
  expect(dialogues()).toHaveLength(1);
});

// Status 3 stands for a quest on offer, 4 for one under way and 5 for one that can be handed in,
// here and in the tests below.
it.each<[string, number, Partial<{ status: number; items: boolean }>, number[], string[]]>([
  ['offers a quest', 10000030, { status: 3 }, [], ['accept']],
  ['takes back what was asked for', 10000050, { status: 5, items: true }, [1000005004], ['hand']],
  ['reminds of what is missing', 10000050, { status: 5, items: false }, [], []],
])('%s at the end of a quest path', (_, templateId, { status = 0, items }, spoken, sent) => {
  const { view } = open(FERRY, 700, 1100);
  const quests = GameData.questsData.updateQuests({ templateId, status })!;
  // The player's bag is left out of it: the answer to whether he has enough is given directly.
  vi.spyOn(GameData.itemData, 'checkItemIsEnough').mockReturnValue(!!items);
  GameData.questsData.setPath('npc', WEAVER, quests, null);
  view.pathNpc(WEAVER);
  clock.advance(1500);
  expect(dialogues()).toEqual(spoken);
  // Without a dialogue there is none to end, and `endDialogue` would fail.
  if (spoken.length) endDialogue();
  const asked = game.calls.filter(([remote]) => remote === 'questsRO').map(([, method]) => method);
  // Checks sent by the client may come along at any arrival and say nothing about the step, so
  // they are left out.
  expect(asked.filter((method) => method !== 'clientCheck')).toEqual(sent);
});

it.each<[string, number, number, number, string[]]>([
  ['fights the person whom it names', 10000080, 4, MILLER, ['attackNpc']],
  ['fights nobody else', 10000080, 4, WEAVER, []],
  ['fights a monster of its list', 10000090, 4, 10080021, ['attack']],
  ['is not handed in to the wrong person', 10000080, 5, WEAVER, []],
  ['is handed in anywhere when it names nobody', 10000090, 5, MILLER, ['hand']],
])('takes the step of a quest that %s', (_, templateId, status, pointId, sent) => {
  open(MILL, 700, 1500);
  const quests = GameData.questsData.updateQuests({ templateId, status })!;
  // Opening the scene and updating the quest may have sent something. Only what `goOn` sends is to
  // be counted.
  game.calls.length = 0;
  mediator.quests.goOn(GameConfig.getPvePointTemplate(pointId)!, quests);
  // The step is taken at once or not at all: in none of the cases does somebody speak.
  expect([game.calls.map(([, method]) => method), dialogues()]).toEqual([sent, []]);
});

it('gathers for the quest under way, whether the path or the player led there', () => {
  const collect = vi.spyOn(SceneGathering.prototype, 'gather').mockImplementation(() => {});
  const { view } = open(REEDS, 2000, 1560);
  view.pathNpc(REED);
  clock.advance(1500);
  // Without a quest that asks for it, arriving at the reed gathers nothing.
  expect(collect).not.toHaveBeenCalled();
  GameData.questsData.updateQuests({ templateId: 10000030, status: 4 });
  // He has to leave the reed and come back, since he would otherwise already be where he is sent.
  view.pathPointTo(2000, 1600);
  clock.advance(1500);
  view.pathNpc(REED);
  clock.advance(1500);
  expect(collect).toHaveBeenCalledTimes(1);
});

it('puts back what was gathered when the server refuses to count it', () => {
  const { scene } = open(REEDS, 2000, 1560);
  const refuse = () =>
    Facade.notify('REQUEST_REFUSED', { object: 'questsRO', method: 'clientCheck', text: '操作失敗，請稍後再試！' });
  GameData.questsData.updateQuests({ templateId: 10000030, status: 4 });
  uiCalls.length = 0;
  mediator.gathering.gather(GameConfig.getPvePointTemplate(REED)!);
  // The second argument is what runs when the bar is full. Calling it by hand ends the gathering
  // without the wait.
  const gather = uiCalls.find(({ entry }) => entry === 'ProgressView.show')!.args[1] as () => void;
  gather();
  // The reed goes away as soon as the request is sent, before any answer.
  expect([game.calls.at(-1)![1], scene.pointMap[REED].available]).toEqual(['clientCheck', false]);
  refuse();
  expect(scene.pointMap[REED].available).toBe(true);

  // Now the quest has counted the reed. A refusal that comes after this concerns something else
  // and must not put it back.
  scene.updateNpcStatus({ [REED]: false });
  GameData.questsData.updateQuests({ templateId: 10000030, status: 4, collectPointIds: [REED] });
  refuse();
  expect(scene.pointMap[REED].available).toBe(false);
});

const attacks = () => game.calls.filter(([, method]) => method === 'attack');

/**
 * Builds a record with the player attacking the weasel: score 1 is won, 0 is lost. Without a score
 * there is no result in it, as in a fight given up on the way.
 */
function fight(type: number, score?: number) {
  const record = new FightRecord();
  const side = (id: number, playerId: number) => ({ id, playerId, name: '', fc: 0, warriorList: [] });
  const actionList = score === undefined ? [] : [{ op: FightOp.RESULT, fightId: 1, score }];
  record.setData({ id: 1, type, status: 1, attacker: side(1, ME), defender: side(2, WEASEL), actionList } as any);
  return record;
}

/** The handlers that the scene has given to the service. */
const handlers = (kind: 'End' | 'GiveUp') => (Facade.getService(FightService) as any)[`fight${kind}HandlerMap`];

it.each([
  ['won', 1, 1, 1000],
  ['won', 5, 1, 1000],
  ['won at double speed', 1, 2, 500],
  ['lost', 1, 1, 10_000],
  ['lost', 5, 1, 10_000],
  ['given up', 1, 1, 0],
  ['given up', 5, 1, 0],
  ['refused', 1, 1, 0],
])('brings everybody back after a fight that was %s (type %i, speed %i)', (end, type, speed, protectedFor) => {
  // Only the date is held still, so the time left of the protection can be compared to the
  // millisecond. The scene's own clock goes on by `advance`.
  vi.useFakeTimers({ toFake: ['Date'] });
  const { view, hero, scene } = open(REEDS, 800, 800);
  const weasel = scene.pointMap[WEASEL];
  const updated = vi.fn();
  weasel.onUpdate(updated, updated);
  const service = Facade.getService(FightService);
  mediator.fights.attack(weasel.getTemplate());
  expect(attacks()).toEqual([['pveRO', 'attack', WEASEL, 1]]);
  // Both stand still from the moment of the request, not only when the fight has come.
  expect([hero.isPaused, weasel.isPaused]).toEqual([true, true]);

  // A refusal comes before there is any record, so nothing but the pause has to be undone.
  if (end === 'refused') service.notify('FIGHT_ERROR');
  else {
    const record = fight(type, end.startsWith('won') ? 1 : end === 'lost' ? 0 : undefined);
    service.notify('PVE_SCENE_FIGHT', record);
    clock.advance(400);
    // By 400 ms the scene has made way for the fight and takes no more taps.
    expect([view.dynamicLayer.visible, view.contentLayer.mouseEnabled]).toEqual([false, false]);
    SpeedUtil.setSpeedRate(speed);
    const all = end === 'given up' ? handlers('GiveUp') : handlers('End');
    record.giveUp = end === 'given up';
    // Runs the handlers for the fight's own type first and the general ones, with a key of 0 or
    // less, after them. For type 5 these are key 5, then 0 and below.
    for (const key of [type, 0]) for (const [kind, run] of all) if (kind === key || (!key && kind <= 0)) run(record);
  }
  clock.advance(1000);
  expect([view.dynamicLayer.visible, view.dynamicLayer.alpha, view.contentLayer.mouseEnabled]).toEqual([true, 1, true]);
  // The weasel stays paused only when it was beaten. After any other end it has to be ready for
  // the next attempt.
  expect([view.pause, hero.isPaused, weasel.isPaused]).toEqual([false, false, end.startsWith('won')]);
  // A victory protects him for one second, or 500 ms at double speed, and a defeat for ten.
  // Otherwise no time is set, and the expression gives the 0 itself.
  expect(hero.protectTime && hero.protectTime - DateUtil.now()).toBe(protectedFor);
  updated.mockClear();
  weasel.update();
  // The weasel still tells its listeners of changes, so the fight has not cut it off from its
  // view.
  expect(updated).toHaveBeenCalled();
  vi.useRealTimers();
});

it('cancels the way into a fight that was given up before it showed', () => {
  const { view } = open(REEDS, 800, 800);
  const show = vi.spyOn(Facade.getService(FightService), 'showFight');
  const record = fight(1);
  Facade.notify('PVE_SCENE_FIGHT', record);
  // Short of the 400 ms after which the test above finds the scene hidden, so he gives up while it
  // is still going over to the fight.
  clock.advance(100);
  handlers('GiveUp').get(1)(record);
  clock.advance(1000);
  expect(show).not.toHaveBeenCalled();
  // The fading that had begun is taken back too, and not only the fight called off.
  expect(view.dynamicLayer.alpha).toBe(1);
});

it.each([
  ['stamina', { strengthen: 999 }, 'EquipExploreResultBuyCmd'],
  ['the point before', { pre: REED }, '前置關卡未通關'],
  ['the main quest', { majorQuest: 10000020 }, '完成主線任務-三夜沒亮後可繼續挑戰'],
])('starts no fight without %s', (_, wants, answer) => {
  const { scene } = open(REEDS, 800, 800);
  // Lays the wanted field over the template: `strengthen` is read as 999 and everything else from
  // the template behind it, which itself stays unchanged.
  mediator.fights.attack(Object.setPrototypeOf(wants, scene.pointMap[WEASEL].getTemplate()));
  // One condition opens a screen and the others show a text, so both kinds of answer are put into
  // one list.
  const answers = [...game.opened.map(([name]) => name), ...game.shown('TipsView.showAlert').map(([text]) => text)];
  expect(answers).toContain(answer);
  expect(attacks()).toEqual([]);
});

it('lets a player go whose fight with a guard came to nothing, until he comes near again', () => {
  const { view } = open(REEDS, 640, 680);
  // Nobody is sent to attack. He stands near enough for the guard to begin by itself.
  clock.advance(1000);
  Facade.getService(FightService).notify('REQUEST_REFUSED', { object: 'pveRO', method: 'attack', text: '' });
  clock.advance(20_000);
  // He has not moved for twenty seconds, and still there is only the attack that was refused.
  expect(attacks()).toHaveLength(1);
  // More than 500 pixels away and back again. Leaving is what makes the guard ready for him once
  // more.
  view.pathPointTo(570, 1200);
  clock.advance(6000);
  view.pathPointTo(640, 680);
  clock.advance(12_000);
  expect(attacks()).toHaveLength(2);
});

it('lets guards rest while a screen with people is open', () => {
  const { scene, hero } = open(REEDS, 800, 800);
  const weasel = scene.pointMap[WEASEL];
  // Right beside the guard, 90 pixels away, so the lock is the only thing that holds it back.
  hero.initPosition({ x: weasel.x + 90, y: weasel.y, dir: 1 });
  Facade.notify('LOCK_PVE_POINT');
  clock.advance(5000);
  expect(attacks()).toEqual([]);
  Facade.notify('UNLOCK_PVE_POINT');
  clock.advance(5000);
  // Exactly one attack after the lock has gone: those that were held back have not piled up.
  expect(attacks()).toEqual([['pveRO', 'attack', WEASEL, 1]]);
});
