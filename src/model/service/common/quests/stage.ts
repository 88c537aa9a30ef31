import { Command, Facade } from '@/core/mvc';
import { GameApp, GuideView, TipsView } from '@/core/ui';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from '@/model/meta/quests/Quests';
import { UIStatus } from '@/model/meta/UIStatus';
import { FightService } from '@/model/service/pve/fight/FightService';
import { isPlaying, isStory } from './isPlaying';
import { QuestsPathService } from './QuestsPathService';
import { QuestsStoryService } from './QuestsStoryService';

/** A screen may take so long to come, and some buttons open none. */
const OPENING_MS = 3000;
const LOOK_MS = 100;
/** Offers leave so much quiet before them; more while the player knows what comes next, and hasn't gone there yet. */
const BREATH_MS = 3000;
const LONG_BREATH_MS = 60_000;
/** After an offer has closed no other one comes for so long. */
const PAUSE_MS = 30_000;
/** What the pause waits under. */
const PAUSE = 'pause';
/** What the way to a quest waits under. */
export const WAY = 'way';

/** Something is being told, fought or celebrated: what opens unasked has to wait. */
export function isStageTaken(): boolean {
  const { pveData, profile, uiStatus } = GameData;
  // The card of a new level waits for what plays, and everything else for the card.
  const isShowing = isPlaying() || uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_LEVEL_UP);
  return isShowing || pveData.showClearance || !!profile.commonData.ejectedFeature;
}

const isFightComing = () => Facade.getService(FightService).isFightComing();

/** The player follows a talk or a fight, and may be lining up for it. A fight that plays inside a scene lies under all that opens. */
export const isEngaged = () => isPlaying() && !GameData.fightData.fight?.container;

/** A talk or a drama has begun: a screen that the player has asked for before, and that isn't here yet, comes afterwards. */
export function takeStage(): void {
  Facade.notify('STAGE_TAKEN', (command) => isStory(command) || !(isPlaying() || isFightComing()));
}

/** The player stands in the scene, and nothing lies over it, is announced there, or is on its way. */
function isSceneClear(): boolean {
  const app = GameApp.getInstance();
  const isQuiet = !isStageTaken() && !TipsView.isAnnouncing && !Command.opening.size && !GameData.uiStatus.isBoardOpen;
  return isQuiet && app.pveSceneExit && !app.hasPopup && GuideView.current()?.mask !== 1;
}

/** He is where the story plays, and looks at nothing else. The scene counts as open behind a fight, too. */
export function isPlayerFree(): boolean {
  const app = GameApp.getInstance();
  // Before play has begun he is nowhere else.
  if (!app.mainView) return true;
  const isFighting = !!GameData.fightData.fight || isFightComing();
  return app.pveSceneExit && !app.hasPopup && !GameData.dramaData.drama && !isFighting;
}

/** He walks where he has tapped himself. */
function goesOwnWay(): boolean {
  const role = GameData.pveData.currScene?.role;
  return !!role?.path && !role.locked && !role.dramaMoving && !GameData.questsData.pathType;
}

/** Nothing of the player's own would be ended when the story goes on now. */
export const mayGoOn = () => isPlayerFree() && !goesOwnWay();

/**
 * May the story go on now? Whatever it does by itself asks here first, and does it at once or when the player is back in its
 * scene, has arrived and is free. Of those that wait under one name the last one counts; what must not be lost waits under an
 * object of its own.
 */
export function whenFree(name: string | object, act: () => void): void {
  if (mayGoOn()) act();
  else wait(name, { act, isDue: mayGoOn });
}

/**
 * As `whenFree`, for a quest that ends where the player stands. Another way that he takes meanwhile leaves it waiting, and when
 * he is led where he has asked to go, he gets there first.
 */
export function whenArrived(quests: Quests, act: () => void): void {
  const { questsData } = GameData;
  const isDue = () => mayGoOn() && (!questsData.pathType || !!questsData.pathQuests);
  if (isDue()) act();
  else wait(quests, { act, isDue });
}

/**
 * What may have outlived the last login is asked for by the scene that opens next. A service that comes after the first scene
 * asks by itself.
 */
export function askOnArrival(name: string, game: { checkLock: boolean }, ask: () => void): void {
  game.checkLock = true;
  if (GameApp.getInstance().mainView) whenFree(name, ask);
}

/**
 * Opens what comes by itself: over no talk, fight, banner or other great moment, so that each is seen, one after the other. The
 * player may have begun something while it was on its way: that ends first. What hides a talk while it shows doesn't wait for one.
 */
export function afterBanner(name: string | object, open: () => void, hidesTalk = false): void {
  const isDue = () => isQuiet(hidesTalk);
  if (isDue()) Command.offer(open, (show) => afterBanner(name, show, hidesTalk));
  else wait(name, { act: () => afterBanner(name, open, hidesTalk), isDue });
}

function isQuiet(hidesTalk: boolean): boolean {
  const isTelling = TipsView.isAnnouncing || GameApp.getInstance().isCelebrating;
  const isComing = [...Command.opening].some(({ isOffered }) => isOffered);
  const isHeld = isEngaged() && !(hidesTalk && isTalking());
  return !isTelling && !isComing && !isHeld && !isFightComing();
}

const isTalking = () => !GameData.fightData.fight && GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_DIALOGUE);

/**
 * Opens what nobody has asked for: when the story rests, one at a time, and with a breath between them. A tap that was meant for
 * something else does nothing there. Whoever has gone on to something else before it is here comes first.
 */
export function offer(name: string, open: () => void): void {
  const act = () => {
    Command.offer(open, (show) => (isSceneClear() ? show() : offer(name, show)));
    // Some have nothing to offer any more.
    if (!isSceneClear()) pauseOffers();
  };
  wait(name, { act, isDue: isBreathTaken });
}

function pauseOffers() {
  let closed = 0;
  const isOver = () => {
    if (!closed && isSceneClear()) closed = clock.now;
    return !!closed && clock.now - closed >= PAUSE_MS;
  };
  wait(PAUSE, { act: () => {}, isDue: isOver });
}

interface Waiting {
  act: () => void;
  isDue: () => boolean;
}

/** Each belongs to the play in which it has begun to wait: whoever logs in anew begins anew. */
const waiting = new Map<string | object, Waiting & { playerId: number; mainView: unknown }>();
let restsSince = 0;

function wait(name: string | object, turn: Waiting) {
  if (!waiting.size) restsSince = clock.now;
  clock.once(null, LOOK_MS, waiting, look);
  waiting.set(name, { ...turn, playerId: GameData.profile.id, mainView: GameApp.getInstance().mainView });
}

function look() {
  // Before anything else, so that one who fails keeps nobody from his turn.
  clock.once(null, LOOK_MS, waiting, look);
  if (GameData.inited && !isAtRest()) restsSince = clock.now;
  const app = GameApp.getInstance();
  for (const [name, { act, isDue, playerId, mainView }] of [...waiting]) {
    // While the line is down nobody is anywhere.
    if (!GameData.inited) break;
    const isOld = !!mainView && mainView !== app.mainView;
    if (isOld || playerId !== GameData.profile.id) waiting.delete(name);
    else if (waiting.has(name) && isDue()) {
      waiting.delete(name);
      act();
    }
  }
  if (!waiting.size) clock.clear(null, waiting, look);
}

/** Nobody is on his way, and the story has nothing to tell. */
function isAtRest(): boolean {
  const { questsData, pveData, warriorData } = GameData;
  const isWalking = questsData.isLed || questsData.isPathLock() || !!pveData.currScene?.role?.path;
  return isSceneClear() && !isWalking && !warriorData.showRecruit && !warriorData.fosterUpgrade;
}

/**
 * What is reached in the main story wants its end first, and so does what a hand points at, or will point at in a moment; but
 * the player may leave both for another day.
 */
function isBreathTaken(): boolean {
  const rest = clock.now - restsSince;
  if (rest < BREATH_MS || !isAtRest() || waiting.has(PAUSE)) return false;
  return rest >= LONG_BREATH_MS || !(GameData.questsData.majorQuests?.isCompassable() || GuideView.isDue());
}

/** The player stands still while a screen that has opened by itself is looked at. Gives what lets the story go on. */
export function holdStory(reason: string): () => void {
  const quests = Facade.getService(QuestsPathService);
  quests.stopPath();
  GameData.questsData.lockPath(reason);
  return () => {
    GameData.questsData.unlockPath(reason);
    Facade.getService(QuestsStoryService).checkQuestsAndDrama();
  };
}

/**
 * To be asked before the player's tap opens a screen, which has the stage to itself: he stands still, and goes on to his
 * quest once he is back. False while a fight is coming, which would show over it.
 */
export function leaveScene(): boolean {
  const { questsData, pveData } = GameData;
  if (isFightComing()) return false;
  if (questsData.pathQuests) restFrom(questsData.pathQuests);
  else if (questsData.pathType || pveData.currScene?.role?.path) takeLead();
  return true;
}

/** The player has chosen where to go: whatever way the game had begun for him ends, also one that only waits. */
export function takeLead(): void {
  forgetWay();
  GameData.questsData.goElsewhere();
  Facade.getService(QuestsPathService).stopPath();
}

/** A way that has waited for the player to be free isn't walked any more: he is on another one now. */
export function forgetWay(): void {
  GameData.questsData.restsFrom = null;
  waiting.delete(WAY);
}

function restFrom(quests: Quests): void {
  const { questsData } = GameData;
  const service = Facade.getService(QuestsPathService);
  service.stopPath();
  questsData.restsFrom = quests;
  const latest = clock.now + OPENING_MS;
  let wasAway = false;
  const isBack = () => {
    const isClear = isSceneClear();
    wasAway ||= !isClear;
    return isClear && (wasAway || clock.now >= latest);
  };
  const goOn = () => {
    questsData.restsFrom = null;
    if (!questsData.pathType) service.pathQuests(quests.templateId);
  };
  wait(WAY, { act: goOn, isDue: isBack });
}
