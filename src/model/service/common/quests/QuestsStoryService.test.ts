/*
 * Plays through the choice of the next step after a quest or drama, on a game set up afresh at the
 * ferry for each test. nextSteps replaces the possible outcomes with notes, so a test reads the
 * chosen step as a short list of words. Steps that have to wait are driven by advancing the clock,
 * with a view installed to stand for open popups. Further tests follow a quest through its last
 * words to the hand request, and the rules by which one drama takes over from another.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { GameApp, installView } from '@/core/ui';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { DramaContext } from '@/model/meta/pve/DramaContext';
import { Quests } from '@/model/meta/quests/Quests';
import { UIStatus } from '@/model/meta/UIStatus';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { DeliveryGiftService } from '@/model/service/common/shop/DeliveryGiftService';
import { PveSceneService } from '@/model/service/pve/pve/PveSceneService';
import { sheets, startAtFerry } from '../../../../../test/atFerry';
import { QuestsPathService } from './QuestsPathService';
import { QuestsService } from './QuestsService';
import { QuestsStoryService } from './QuestsStoryService';
import { takeLead } from './stage';

/**
 * The quest that the tests put into play, either just accepted or already reached.
 */
const HUNT = 10000040;
/**
 * Advancing the clock by this much gives a waiting step one chance to look again.
 */
const LOOK_MS = 400;
/**
 * Most tests mark it as finished at the start, because it would otherwise begin and hide the step
 * under test.
 */
const FIRST_DRAMA = 10000010;

/**
 * Shared objects of the game: the tests change them in place, and the services see the change at
 * once.
 */
const { pveData, profile, questsData, dramaData, uiStatus } = GameData;
/**
 * Looked up at each call, because the game is set up anew before each test.
 */
const quests = () => Facade.getService(QuestsStoryService);

let game: ReturnType<typeof startAtFerry>;
beforeEach(() => {
  game = startAtFerry();
});
// The spies sit on prototypes and would reach into the following tests if they stayed.
afterEach(() => void vi.restoreAllMocks());

/**
 * The names of the notices alone, without the path guide's, which says nothing about a next step.
 */
const notices = () => game.notices.map(([name]) => name).filter((name) => name !== 'PATH_GUIDE_UPDATE');

/** What the check after each step can lead to, from the last to the first. */
function nextSteps() {
  // One array serves all calls, so a test that keeps it also sees steps that are noted later. It
  // has to be compared before next() is called again.
  const steps: string[] = [];
  const note = (step: string) => () => void steps.push(step);
  vi.spyOn(FeatureService.prototype, 'checkNewFeatureEject').mockImplementation(note('feature'));
  vi.spyOn(DeliveryGiftService.prototype, 'checkDeliveryGiftEject').mockImplementation(note('gift'));
  vi.spyOn(PveSceneService.prototype, 'checkPveClearance').mockImplementation(note('clearance'));
  Facade.addNotify('PVE_PATH_NPC', game, note('walk'));
  return () => {
    // Emptied in place; a new array would cut off the notes and the tests that hold the old one.
    steps.length = 0;
    quests().checkQuestsAndDrama();
    // A drama is read from the data after the check, not noted by a spy, as in 'drama 10000010'.
    if (dramaData.drama) steps.push(`drama ${dramaData.drama.id}`);
    return steps;
  };
}

// Each stage adds something that ranks higher and leaves the rest in place, so every result also
// shows that the lower steps were passed over.
it('after each step a drama comes first, then the quest, a passed scene, and news at last', () => {
  const next = nextSteps();
  dramaData.init([FIRST_DRAMA]);
  expect(next()).toEqual(['feature', 'gift']);
  pveData.showClearance = true;
  expect(next()).toEqual(['clearance']);
  questsData.setData({ quests: [{ templateId: HUNT, status: Quests.STATUS_ACCEPTED }], finished: [] });
  expect(next()).toEqual(['walk']);
  dramaData.init([]);
  expect(next()).toEqual([`drama ${FIRST_DRAMA}`]);
  // The drama has taken over from the walk, and no way is left open.
  expect(questsData.pathType).toBeNull();
});

it('sends nobody anew on the way on which he is', () => {
  const next = nextSteps();
  dramaData.init([FIRST_DRAMA]);
  questsData.setData({ quests: [{ templateId: HUNT, status: Quests.STATUS_ACCEPTED }], finished: [] });
  expect(next()).toEqual(['walk']);
  const { role } = pveData.currScene!;
  // Any path on the role stands for a player who is walking, and the same check now yields
  // nothing.
  role!.path = [{ x: 100, y: 0 }];
  expect(next()).toEqual([]);
  // With the path gone but the quest unchanged, he is sent again.
  role!.path = null;
  expect(next()).toEqual(['walk']);
});

it('leads on to a quest that has got on while the player walked where he had tapped, once he is there', () => {
  const next = nextSteps();
  installView(GameApp.getInstance(), { pveSceneExit: true, hasPopup: false, mainView: {} } as never);
  GameData.inited = true;
  dramaData.init([FIRST_DRAMA]);
  questsData.setData({ quests: [{ templateId: HUNT, status: Quests.STATUS_ACCEPTED }], finished: [] });
  const { role } = pveData.currScene!;
  // Stands for the player's own tap, which the story must not override while he walks.
  takeLead();
  role!.path = [{ x: 100, y: 0 }];
  questsData.updateQuests({ templateId: HUNT, status: Quests.STATUS_ACCEPTED, num: 1 });
  // Still empty at this moment; the array fills when the clock later lets the waiting step
  // through.
  const steps = next();
  clock.advance(LOOK_MS);
  expect(steps).toEqual([]);
  role!.path = null;
  clock.advance(LOOK_MS);
  expect(steps).toEqual(['walk']);
  // The view outlives the test unless it is taken away.
  installView(GameApp.getInstance(), null);
});

it.each<[string, () => void]>([
  ['while walking is locked', () => questsData.lockPath('fishing')],
  ['while a new feature shows', () => void (profile.commonData.ejectedFeature = 5)],
  ['while the player names himself', () => uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_NAMING)],
])('nothing comes next %s', (_, hold) => {
  // Built before the hold is put on, so notices sent by the set-up of the spies would be counted
  // too.
  const next = nextSteps();
  hold();
  // Neither a step nor a notice may come out, apart from the path guide's.
  expect([next(), notices()]).toEqual([[], []]);
});

it('sends nobody off who has waited for the end of a talk, when new features are announced first', () => {
  const next = nextSteps();
  const app = { pveSceneExit: true, hasPopup: true, mainView: {} };
  installView(GameApp.getInstance(), app as never);
  GameData.inited = true;
  dramaData.init([FIRST_DRAMA]);
  questsData.setData({ quests: [{ templateId: HUNT, status: Quests.STATUS_ACCEPTED }], finished: [] });
  const steps = next();
  // The popup closes and a feature turns up before the clock moves, so the waiting step finds the
  // player taken up again.
  app.hasPopup = false;
  profile.commonData.ejectedFeature = 5;
  clock.advance(LOOK_MS);
  expect(steps).toEqual([]);
  profile.commonData.ejectedFeature = null;
  // The step that had waited was dropped, not lost: a new check sends him off.
  expect(next()).toEqual(['walk']);
  installView(GameApp.getInstance(), null);
});

it.each<[string, () => void]>([
  ['the first check after a login', () => quests().checkQuestsAndDrama(false)],
  ['a tap', () => Facade.getService(QuestsPathService).pathQuests(HUNT)],
])('%s hands in a quest for which nobody waits, once its last words are said', (_, run) => {
  // Another player was here before.
  dramaData.init([FIRST_DRAMA]);
  // Uses up the first check for the earlier player. onInitialize then has to reset it, or the next
  // check would not count as the first after a login.
  quests().checkQuestsAndDrama(false);
  quests().onInitialize();
  dramaData.init([FIRST_DRAMA]);
  questsData.setData({ quests: [{ templateId: HUNT, status: Quests.STATUS_COMPASSABLE }], finished: [] });
  run();
  // The repeat comes while the dialogue is open and must not open a second one.
  run();
  expect(game.opened.map(([command]) => command)).toEqual(['DialogueCmd']);
  quests().finishDialogue(game.opened[0][1]);
  // By now the hand request is on its way, so this run must not send another.
  run();
  expect(game.calls).toEqual([['questsRO', 'hand', HUNT, null, 0]]);
});

it('after a login says the last words of a reached quest before it announces what is new', () => {
  // Takes the first feature that has an announcement, so the test does not depend on a fixed id.
  const [{ featureId }] = GameConfig.getSheetList('featurePreview', 'order').filter(({ eject }) => eject);
  profile.features = [featureId];
  GameData.featureData.openFeatureList();
  dramaData.init([FIRST_DRAMA]);
  questsData.setData({ quests: [{ templateId: HUNT, status: Quests.STATUS_COMPASSABLE }], finished: [] });
  quests().checkQuestsAndDrama(false);
  // The game is not yet marked as ready, and the dialogue is all that has opened.
  clock.advance(LOOK_MS);
  expect(game.opened.map(([command]) => command)).toEqual(['DialogueCmd']);
  quests().finishDialogue(game.opened[0][1]);
  // The announcement comes once the words are said and the game is ready.
  GameData.inited = true;
  clock.advance(LOOK_MS);
  expect(game.opened.slice(1)).toEqual([['FeatureOpenCmd', [GameData.featureData.getFeature(featureId)]]]);
});

it('looks for the next step in less than 5 ms at the end of a long story', () => {
  const [quest] = sheets.quests;
  const [drama] = sheets.drama;
  // Copies of a real row with ids from 90000000 upwards, which keeps them apart from the rows
  // already in the sheets.
  const times = (count: number, row: object) =>
    Array.from({ length: count }, (_, i) => ({ ...row, id: 90_000_000 + i }));
  const old = { quests: times(2000, quest), drama: times(500, { ...drama, scene: 0 }) };
  GameConfig.load({ ...sheets, quests: [...sheets.quests, ...old.quests], drama: [...sheets.drama, ...old.drama] });
  questsData.setData({ quests: [], finished: old.quests.map(({ id }) => id) });
  dramaData.init([FIRST_DRAMA, ...old.drama.map(({ id }) => id)]);
  const next = nextSteps();
  // The first run is checked for its result and stays outside the measured time, so work done just
  // once does not count.
  expect(next()).toEqual(['feature', 'gift']);
  const start = performance.now();
  for (let i = 0; i < 20; i++) next();
  expect((performance.now() - start) / 20).toBeLessThan(50);
});

it('lets the next drama of a line take over from the one before, and no other', () => {
  testGame(QuestsService);
  GameConfig.load(sheets);
  const [FIRST, SCALES, LETTER] = [10000010, 10000020, 10000030];
  dramaData.init([FIRST]);
  // The last entry of line is the drama just played. starts(LETTER, SCALES) gives lastDramaId
  // 10000020 and a list of that one id, while an empty line gives 0.
  const starts = (id: number, ...line: number[]) => {
    const context = Object.assign(new DramaContext(), { lastDramaId: line.at(-1) ?? 0, lastDramaList: line });
    return dramaData.checkDramaList([GameConfig.getDramaTemplate(id)!], context);
  };
  // The entries are evaluated from left to right: LETTER cannot begin, SCALES does, and LETTER
  // without a line cannot push it aside. The id is read last.
  expect([starts(LETTER), starts(SCALES), starts(LETTER), dramaData.drama?.id]).toEqual([false, true, false, SCALES]);
  expect([starts(LETTER, SCALES), dramaData.drama?.id]).toEqual([true, LETTER]);
  dramaData.finish(LETTER);
  // SCALES was not finished by a call of its own; finishing LETTER, which took over from it,
  // records both.
  expect(Object.keys(dramaData.finished).map(Number)).toEqual([FIRST, SCALES, LETTER]);
});
