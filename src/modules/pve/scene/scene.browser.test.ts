/*
 * Plays the scene in a browser together with a game world that the tests can restart, make lose
 * answers or move on in time. Before each test a fresh game starts and runs until a scene is
 * shown. `shown` finds the present view through its mediator, `cross` leads the hero through an
 * exit and `restart` breaks the connection and waits for it to return. Crossing replaces the view,
 * so a test has to ask `shown` again afterwards, while a reconnection in the same scene keeps it.
 */
import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { placeOf } from '@/component/guide/reach';
import { GameConfig } from '@/conf/GameConfig';
import { COPPER } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { AssetsPool, liveObjects, loader, Point, pointer, Rect, setFaultSink, signsIn } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { PveSceneService } from '@/model/service/pve/pve/PveSceneService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { type Game, play } from '../../../../test/play';
import { SLUICE } from '../../../../test/sluice';
import { openFight } from '../../../../world/features/fight/fights';
import { showPoints } from '../../../../world/features/pve/scenes';
import { DialogueCmd } from '../../common/commands';
import { SurfaceViewMediator } from '../../common/surface/SurfaceViewMediator';
import { PveSceneNavigateCmd } from '../commands';
import type { PveSceneNavigateView } from './PveSceneNavigateView';
import type { PveSceneView } from './PveSceneView';
import { PveSceneViewMediator } from './PveSceneViewMediator';

const [FERRY, REEDS, MILL] = [1001, 1005, 1008];
const POINT_FIGHT = 1;
const WEASEL = 10050021;
const SMALL_TALK = 1001000201;
/**
 * TO_REEDS is a point of the ferry's scene and TO_FERRY one of the reeds' scene, so each can only
 * be used from its own side.
 */
const [TO_REEDS, TO_FERRY, WEAVER] = [10010001, 10050001, 10010003];
const AT_THE_FOOT = 10050002;
const PUSH_BOX = 10090017;

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
  await game.until(shown);
});

/**
 * Gives undefined while no scene has its mediator registered, which is why waits for a new scene
 * use `?.` or go through `cross`.
 */
function shown(): PveSceneView | undefined {
  return Facade.getMediators().find((mediator) => mediator instanceof PveSceneViewMediator)?.viewComponent;
}

/** Walks into an exit, and further in on the other side. There is a scene all the time. */
async function cross(exit: number, to: number, isTapped = false): Promise<PveSceneView> {
  // The point's own origin in stage coordinates, since a tap is aimed at the stage and not at the
  // scene, which may be scrolled.
  const { x, y } = shown()!.getPoint(exit)!.localToGlobal(new Point());
  if (isTapped) await game.tapAt(x, y);
  else shown()!.pathNpc(exit);
  // The new scene is there before the hero is free: he stays locked while he walks in. Only both
  // conditions together mean that he has arrived.
  await game.until(() => shown()!.scene!.templateId === to && !shown()!.role!.roleData!.locked);
  await game.rest(1000);
  return shown()!;
}

async function restart(): Promise<void> {
  await game.world.restart(0);
  // The loss has to be noticed first. Without this wait the next one would pass at once, because
  // `tryReconnect` is still 0 from before.
  await game.until(() => game.shows('connectView') || GameData.tryReconnect > 0);
  await game.until(() => GameData.tryReconnect === 0);
  await game.rest();
}

/**
 * Compares class names, so a mediator can be asked for without being imported.
 */
const isOpen = (name: string) => Facade.getMediators().some((mediator) => mediator.constructor.name === name);

it('leads through an exit and back, and never back by itself', async () => {
  const reeds = await cross(TO_REEDS, REEDS, true);
  const { role } = reeds.scene!;
  // Without a path left over he has no reason to walk on, which the three seconds of rest then
  // bear out: the view is still the same one.
  expect([GameData.pveData.currScene, role!.path]).toEqual([reeds.scene, null]);
  await game.rest(3000);
  expect(shown()).toBe(reeds);
  const ferry = await cross(TO_FERRY, FERRY);
  expect([reeds.destroyed, ferry.scene!.role]).toEqual([true, expect.objectContaining({ path: null })]);
  // On a tall stage, too, it lies clear of the quests at the edge.
  game.resize(1580);
  await game.rest(1000);
  await cross(TO_REEDS, REEDS, true);
});

it.each([
  ['whose ring is tapped from behind', { x: 200, y: 1080 }, false],
  ['on which he stands', { x: 290, y: 1180 }, false],
  ['that is tapped on the map from behind', { x: 200, y: 1080 }, true],
])('leads through an exit %s', async (_, place, isOnMap) => {
  shown()!.standParty(place);
  // Only the case on the map opens it. Otherwise `contentView` is undefined and the tap below goes
  // to the exit in the scene itself.
  const { contentView } = isOnMap ? await game.open<unknown, PveSceneNavigateView>(PveSceneNavigateCmd) : {};
  const exit = shown()!.getPoint(TO_REEDS)!;
  // The whole map is drawn at a quarter of the scene's size, so an exit at x 400 is tapped at 100
  // on it.
  const { x, y } = contentView?.localToGlobal(new Point(exit.x / 4, exit.y / 4)) ?? exit.localToGlobal(new Point());
  await game.tapAt(x, y);
  await game.until(() => shown()!.scene!.templateId === REEDS && !shown()!.role!.roleData!.locked);
});

it('leaves an exit at the lower edge of a map clear of the buttons', async () => {
  const reeds = await cross(TO_REEDS, REEDS);
  // A second exit from the reeds to the ferry, reached here by a real tap, which a button lying
  // over it would catch.
  const { x, y } = reeds.getPoint(AT_THE_FOOT)!;
  reeds.standParty({ x, y: y - 150 });
  await game.rest();
  await cross(AT_THE_FOOT, FERRY, true);
});

it("takes a tap on somebody's name as one on him", async () => {
  const { nameView } = shown()!.getPoint(WEAVER)!;
  const { x, y, width, height } = placeOf(nameView);
  // The tap falls on the middle of the name, five pixels above its lower edge, so it hits the
  // plate and not the figure.
  await game.tapAt(x + width / 2, y + height - 5);
  expect(shown()!.role!.roleData!.pathTarget).toBe(WEAVER);
});

it('leaves nothing behind, however many scenes the player crosses', async () => {
  AssetsPool.room = 0;
  const left = () => ({ ...liveObjects(), scenes: game.app.numChildren, mediators: Facade.getMediators().length });
  const thereAndBack = async () => {
    await cross(TO_REEDS, REEDS);
    await cross(TO_FERRY, FERRY);
    game.wait(61_000);
  };
  // The first round is not measured. What is made once and then kept is already in `before`, and
  // only growth by the later rounds counts.
  await thereAndBack();
  const before = left();
  const pictures = loader.pictureCount;
  for (let i = 0; i < 3; i++) await thereAndBack();
  const after = left();
  // Timers are taken from `after` on both sides, which leaves them out of this comparison. They
  // get their own, looser one below.
  expect(after).toEqual({ ...before, timers: after.timers });
  // One of the game's own may begin or end meanwhile. What a scene leaves behind is there three times.
  expect(after.timers).toBeLessThan(before.timers + 3);
  // Three rounds are six crossings, so even a single picture kept at each of them would go beyond
  // the five that are allowed.
  expect(loader.pictureCount).toBeLessThanOrEqual(pictures + 5);
});

it('stands where it stood when the connection was lost and came back', async () => {
  const before = shown()!;
  before.pathPointTo(900, 1200);
  await game.rest();
  // Both sides move on by the same five seconds, the client here and the world in the next line,
  // so that they agree on where he is.
  game.wait(5000);
  game.world.advance(5000);
  const { x, y } = before.role!;
  // Makes sure that he has arrived. Otherwise the comparison after the restart could hold for a
  // hero who never left his first place.
  expect(x).toBe(900);
  await restart();
  // The same object, not just the same scene: the view is brought up to date and not built again.
  expect(shown()).toBe(before);
  expect([before.role!.x, before.role!.y]).toEqual([x, y]);
});

it('comes into the next scene when the connection took the answer of its exit along', async () => {
  const ferry = shown()!;
  // The exit's request still reaches the world, but its answer does not come back. The client
  // therefore stays at the ferry until the connection is renewed.
  game.world.faults.lose(2101);
  ferry.pathNpc(TO_REEDS);
  await game.rest(2000);
  await game.rest();
  expect(shown()).toBe(ferry);
  await restart();
  await game.until(() => shown()!.scene!.templateId === REEDS && !shown()!.role!.roleData!.locked);
  // Going back proves that the exit he used before the loss has left nothing locked.
  await cross(TO_FERRY, FERRY);
});

it('goes on with a fight whose answer was lost, and leaves him in peace who gives it up', async () => {
  showPoints(game.player, [WEASEL], []);
  const reeds = await cross(TO_REEDS, REEDS);
  game.world.faults.lose(1108);
  reeds.pathNpc(WEASEL);
  // The pause comes with the attack, the fight only after it. Waiting for both in this order shows
  // that the lost answer did not end the attempt.
  await game.until(() => reeds.role!.roleData!.isPaused);
  await game.until(() => GameData.fightData.fight);
  await game.rest();
  Facade.getService(FightService).fightGiveUp(GameData.fightData.fight!);
  await game.rest(1000);
  // A hero who can move is not enough: the layer that takes the taps must be open to the mouse
  // again as well.
  expect([reeds.role!.roleData!.isPaused, reeds.contentLayer.mouseEnabled]).toEqual([false, true]);
});

it('comes back from a fight that the server opened while the player was still walking in', async () => {
  shown()!.pathNpc(TO_REEDS);
  await game.until(() => shown()!.scene!.templateId === REEDS);
  // Guards the test itself. If he were free already, the fight would open in a scene at rest and
  // the case in question would not be tried.
  expect(shown()!.role!.roleData!.locked).toBe(true);
  // The world opens the fight by its own step, without any attack from the client.
  game.world.step(() => openFight(game.player, POINT_FIGHT, WEASEL));
  await game.until(() => game.shows('startBtn'));
  await game.rest();
  await game.tap('backBtn');
  // Both have to be undone, the pause that the fight brought and the lock from walking in.
  await game.until(() => !shown()!.pause && !shown()!.role!.roleData!.locked, 'the scene never came back');
});

it('lets the player walk in a scene whose map can not be had, and says so once', async () => {
  // Kept before the spy is set, since the replacement hands all other requests on to it and would
  // otherwise call itself.
  const { fetch } = window;
  const faults: string[] = [];
  // Setting a sink returns the former one, which is put back at the end.
  const sink = setFaultSink((_, place) => faults.push(place));
  vi.spyOn(window, 'fetch').mockImplementation(async (url, options) =>
    `${url}`.includes('mill_night/map.json') ? new Response('', { status: 404 }) : fetch(url, options),
  );
  // Registered before anything can fail, so the next test gets its own `fetch` and sink back even
  // then.
  onTestFinished(() => void [vi.restoreAllMocks(), setFaultSink(sink)]);
  Facade.getService(PveService).enter(MILL);
  await game.until(() => shown()?.scene?.templateId === MILL);
  shown()!.pathPointTo(700, 1600);
  game.wait(3000);
  // He reaches 700 without a map, and the list of faults has exactly one entry for the file.
  expect([shown()!.role!.x, faults]).toEqual([700, ['loading map/mill_night/map.json']]);
  // One drawing command is what the ground has without its picture. The next test therefore takes
  // more than one as the sign that it is drawn.
  expect(shown()!.contentPanel.ground.graphics.cmds.length).toBe(1);
});

it('draws a scene and its small map as soon as they can be had, though the player has been there for long', async () => {
  const { fetch } = window;
  const sink = setFaultSink(() => {});
  const line = vi.spyOn(window, 'fetch').mockImplementation(async (url, options) => {
    // The same kind of error that `fetch` throws when there is no network, unlike the 404 above,
    // which is an answer.
    if (`${url}`.includes('/sluice_day/')) throw new TypeError('Failed to fetch');
    return fetch(url, options);
  });
  onTestFinished(() => void [vi.restoreAllMocks(), setFaultSink(sink)]);
  Facade.getService(PveService).enter(SLUICE);
  await game.until(() => shown()?.scene?.templateId === SLUICE);
  const { contentPanel, miniMapView, npcMap } = shown()!;
  // Both pictures are asked for, because the small map is loaded apart from the ground.
  const isDrawn = () =>
    contentPanel.ground.graphics.cmds.length > 1 && miniMapView.mapContent.contentView.graphics.cmds.length > 0;
  // The box already stands where its template puts it: people and things do not wait for the
  // pictures.
  expect([isDrawn(), npcMap[PUSH_BOX].x]).toEqual([false, GameConfig.getPvePointTemplate(PUSH_BOX)!.x]);
  // All tries have failed.
  loader.cancelLoad(AssetsUtil.getMapThumbUrl('sluice_day'));
  await game.rest();
  // The line has to be back before the loader tries again, or the new tries would run into the
  // same error.
  line.mockRestore();
  loader.tryAgain();
  await game.until(isDrawn);
});

it('tells that a scene is passed when the talk is over, and lets the story wait for it', async () => {
  // The talk counts as under way as soon as it is in `questsData`, without being shown on the
  // screen.
  const talk = DialogueContext.create([1001000201], () => {});
  GameData.questsData.dialogue = talk;
  GameData.pveData.showClearance = true;
  Facade.getService(PveSceneService).checkPveClearance();
  await game.rest();
  // The check was asked for during the talk, so its message has to wait for `finishDialogue`
  // below.
  expect(game.text).not.toContain('場景地形已記錄');
  Facade.getService(QuestsStoryService).finishDialogue(talk);
  await game.until(() => game.text.includes('場景地形已記錄'));
  // The path is locked just as long as the message is open. The last line sees the lock go with
  // its mediator.
  expect(GameData.questsData.isPathLock()).toBe(true);
  await game.until(() => !isOpen('PveClearanceViewMediator'));
  expect(GameData.questsData.isPathLock()).toBe(false);
});

it.each([
  ['in its circle', 40, false, true],
  ['beside its circle', 18, false, false],
  ['in a scene whose fog has not lifted', 40, true, false],
])('opens the whole map with a tap %s, or not', async (_, at, isFoggy, opens) => {
  const { scene, miniMapView } = shown()!;
  if (isFoggy) {
    // The ferry borrows the template of the mill, whose scene has fog. Together with `pass` false
    // this gives the foggy case without a walk there.
    vi.spyOn(scene!, 'getTemplate').mockReturnValue(GameConfig.getPveSceneTemplate(MILL)!);
    onTestFinished(() => void vi.restoreAllMocks());
    scene!.pass = false;
  }
  // Goes inwards along the diagonal from the upper right corner: 40 gives (110, 40), inside the
  // circle, and 18 gives (132, 18), in the corner beside it.
  const { x, y } = miniMapView.mapContent.localToGlobal(new Point(150 - at, at));
  await game.tapAt(x, y);
  await game.rest();
  // The refusal is written only in the foggy case. A tap beside the circle does nothing and says
  // nothing.
  expect([isOpen('PveSceneNavigateViewMediator'), game.text.includes('需通關當前地圖')]).toEqual([opens, isFoggy]);
});

it('walks to where the whole map is tapped, but not where it is dragged', async () => {
  const map = await game.open<unknown, PveSceneNavigateView>(PveSceneNavigateCmd);
  // The place (1400, 1120) in the scene lies at (350, 280) on the map.
  const { x, y } = map.contentView.localToGlobal(new Point(1400 / 4, 1120 / 4));
  // Pressed five pixels beside where it is let go, which makes it a drag: the map stays open and
  // no path is set.
  pointer.down(x - 5, y);
  pointer.up(x, y);
  expect([map.destroyed, shown()!.role!.roleData!.path]).toEqual([false, null]);
  await game.tapAt(x, y);
  // Time enough for the whole walk, so that the exact place can be compared.
  await game.rest(6000);
  expect([map.destroyed, shown()!.role!.x, shown()!.role!.y]).toEqual([true, 1400, 1120]);
});

it.each([
  ['its own', 1001],
  ['one whose screen does not come', 1006],
])('stays when a button of the navigation bar is tapped: %s', async (_, feature) => {
  const scene = shown();
  await game.tap(`feature${feature}`);
  await game.rest();
  // Being the same view does not suffice, since it could have been kept but hidden for a screen
  // that never came.
  expect([shown() === scene, scene!.visible]).toEqual([true, true]);
});

it('tells of a walk and of gains beside the hero, what he says and each other, also where the map ends and he stands low', async () => {
  // The words are placed by their middle, so they cover 26 pixels above and below their y.
  const halfALine = 26;
  const view = shown()!;
  const role = view.role!;
  TipsView.addLoopEffect('auto_path');
  // The effect was added just now and is therefore the last child of its layer.
  const words = game.app.surfaceLayer.children.at(-1)!;
  // Failures are collected by height and place, so one run names all the cases that collide.
  const [crossed, sides]: [string[], string[]] = [[], []];
  for (const height of [1280, 1580]) {
    game.resize(height);
    for (const y of [900, 1180, 1400]) {
      view.standParty({ x: 400, y });
      game.wait(3000);
      Facade.notify('QUESTS_COLLECT_TIP', '地上的腳印還很新，往蘆花灘那邊去了');
      TipsView.showItemTip(COPPER, '+10');
      game.wait(300);
      const { y: top } = placeOf(role.bubbleView);
      const feet = role.localToGlobal(new Point()).y;
      const gain = placeOf(game.app.messageLayer.children.at(-1)!.children[0]);
      const [upper, lower] = [words.y - halfALine, words.y + halfALine];
      // A span is clear when it ends above the top of the bubble or begins below the feet.
      // Anything between would cross the hero or his words.
      const isClear = (from: number, to: number) => to <= top || from >= feet;
      // The last condition keeps the gain above the words, so the two never cover each other.
      if (!isClear(upper, lower) || !isClear(gain.y, gain.bottom) || gain.bottom > upper)
        crossed.push(`${height} ${y}`);
      sides.push(upper >= feet ? 'below' : 'above');
    }
  }
  expect(crossed).toEqual([]);
  // Three places for each of the two heights. Only at y 1400, low on the map, is there no room
  // below the feet, and the words go above.
  expect(sides).toEqual(['below', 'below', 'above', 'below', 'below', 'above']);
});

it('writes no names behind those who talk', async () => {
  const name = () => shown()!.role!['namePlace'];
  const usual = name();
  DialogueCmd.start(DialogueContext.create([SMALL_TALK], null));
  await game.until(() => isOpen('DialogueViewMediator'));
  game.wait(300);
  expect([usual, name()]).toEqual(['head', 'nowhere']);
  // The dialogue was registered last, so it is the one at the end of the list. Removing it closes
  // the talk.
  Facade.removeMediator(Facade.getMediators().at(-1)!);
  game.wait(300);
  expect(name()).toBe('head');
});

it('shows the next feature beside whoever stands in its place', async () => {
  const view = shown()!;
  const { foreshowEnterView } = Facade.getMediator(SurfaceViewMediator)!.view;
  const { uiStatus } = GameData;
  const person = Object.values(view.npcMap).find((npc) => npc.point.getTemplate().name === '秤伯')!;
  // Lets the hero stand beside the person, then takes the ground and gives it back, so that the
  // entry goes away and settles anew for this place.
  const halt = (x: number) => {
    for (const change of ['add', 'remove'] as const) {
      view.standParty({ x: person.point.x + x, y: person.point.y });
      uiStatus.groundFlag[change](view);
      uiStatus.update();
      game.wait(600);
    }
    return placeOf(foreshowEnterView);
  };
  const usual = halt(0);
  const place = halt(300);
  const hides = (entry: Rect) => signsIn([view]).faces.some((face) => !face.intersection(entry).isEmpty);
  // Both places are held against the faces as they are after the second halt. The usual one would
  // cover somebody, which shows that there was a reason to move.
  expect([hides(usual), hides(place)]).toEqual([true, false]);
});

it('shows the next feature beside the award for the scene, also when both come back after a talk', async () => {
  const { foreshowEnterView, pveSceneAwardView } = Facade.getMediator(SurfaceViewMediator)!.view;
  shown()!.standParty({ x: 150, y: 1000 });
  DialogueCmd.start(DialogueContext.create([SMALL_TALK], null));
  // Waits until the entry has really gone. Otherwise the wait for its return would already be met
  // by its state before the talk.
  await game.until(() => isOpen('DialogueViewMediator') && !foreshowEnterView.visible);
  Facade.removeMediator(Facade.getMediators().at(-1)!);
  await game.until(() => foreshowEnterView.visible && pveSceneAwardView.visible);
  expect(placeOf(foreshowEnterView).intersection(placeOf(pveSceneAwardView)).isEmpty).toBe(true);
});

it.each([
  ['at the left', { x: 250, y: 1180 }],
  ['beside somebody', { x: 400, y: 1180 }],
  ['in the middle', { x: 900, y: 900 }],
])("hangs the scene's name over nobody's head: %s", async (_, place) => {
  const view = shown()!;
  view.standParty(place);
  // The name that hung there when he came has gone.
  game.wait(4000);
  view.showSceneName();
  // The slip has just been added and is the last child, which is how it is found.
  const name = view.children.at(-1)!;
  const slip = new Rect(name.x, name.y, name.width, name.height);
  const { faces } = signsIn([view]);
  // Compares lists and not counts, so a failure shows which faces are covered.
  expect(faces.filter((face) => !face.intersection(slip).isEmpty)).toEqual([]);
});

it('leads to a scene that is chosen from the list', async () => {
  await game.tap('mapListBtn');
  await game.tap('蘆花灘');
  await game.until(() => shown()?.scene?.templateId === REEDS);
});
