// The two questions that are asked after a fault: does the button still work, and does the player get home?
import { ButtonTabData, FeatureButton, FeatureCommonTab } from '@/component';
import { GuideView } from '@/core/ui';
import { Button, type Sprite, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameApp } from '@/view';
import { shown } from '../play';
import type { Spot } from './Finger';
import { differences } from './goods';
import type { Luck } from './Luck';
import type { Heard, Network } from './Network';
import type { Run } from './Run';
import {
  findTargets,
  isSwitchedOff,
  listenerAt,
  listens,
  lookOf,
  nameOf,
  screenNames,
  shownTexts,
  subjectOf,
  type Target,
} from './targets';

/** All that is known of screens: names that are likely to lead out of one, and the scene's button on the navigation bar. */
const LEADS_OUT = /close|back|return|yes|ok|sure|confirm|skip|quickEnd|giveUp|reconnect|exit|finish|^feature1001$/i;
/** In play these lead into one fight after the other. */
const LOGS_IN = /start|login|enter/i;
/** Whoever gets nowhere with these tries the other answer of a question, obeys the hand of a guide that won't let him go, and drags. */
const GETS_NOWHERE = 20;
const GIVES_UP = /cancel/i;
/** In a round of screens each way out has been tried often by then. He starts afresh, or he would take it for worn out. */
const STARTS_AFRESH = 60;
/** Its own password, too. */
const ACCOUNT = 'player';

/** Moves, about a second each, after which a player who wants back to the main view gives up. A fight takes many. */
const HOME_MOVES = 240;
/** After so long a rest a finger may also pay with what has come up under it. */
const MOVE_MS = 1000;
/** No request and no pause between two taps holds a button longer. */
const HELD_AT_MOST = 16_000;
/** Whoever stands where he has been sent has nowhere to go. */
const STANDS_STILL = 'pveRO.stopMove';
/** A message has faded by then. */
const MESSAGE_MS = 3000;
const RECONNECTS_WITHIN = 30;

/** A call came to nothing, and the player taps once more: the button that sent it, or the one that led to that. */
export async function tapAgain(run: Run): Promise<void> {
  const { network, finger } = run;
  const call = network.calls.findLast(({ harm }) => harm);
  const last = finger.gestures.slice(-2).reverse();
  const isAnswered = call?.isDone && call.harm !== 'loseAnswer';
  if (!call || isAnswered || !last[0]?.calls.includes(call) || call.name === STANDS_STILL) return;
  await settle(network);
  if (!network.isSound || network.calls.findLast(({ name }) => name === call.name) !== call) return;

  const isThere = (spot?: Spot) =>
    !!spot && shown(Stage.root).includes(spot.node) && subjectOf(spot.node) === spot.subject;
  const [own, before] = last.map(({ kind, spot }) => (kind === 'drag' ? undefined : spot));
  // The tap before may have gone anywhere. Only a button is taken for what has opened a question.
  const hasAsked = last[0].isLedTo && before?.node instanceof Button;
  const spot = [own, hasAsked ? before : undefined].find(isThere);
  // The keyboard has gone down since, and a popup with it.
  if (spot?.own && GameApp.getInstance().popupLayer.contains(spot.node))
    spot.at = spot.node.localToGlobal(spot.own, true);
  // A tab that is chosen has nothing more to do.
  if (!spot || isChosen(spot.node) || (await answersTap(run, spot, call.name))) return;
  const waiting = lookOf(spot.node);
  await network.skip(HELD_AT_MOST);
  // The line may have broken meanwhile.
  await settle(network);
  const isRedrawn = lookOf(spot.node) !== waiting;
  if (!network.isSound || !isThere(spot) || (await answersTap(run, spot, call.name))) return;
  // The server had done just this when its answer got lost, or the line broke. The login has told of it, or the client, tired of waiting, has asked
  // for everything anew. It may be done for good: then the button looks otherwise than before, and the server wouldn't do it
  // again. Nor does what a day has offered outlast midnight.
  const wasDone = ({ text, harm, isDone, connection }: Heard) =>
    text === call.text && !!harm && isDone && (isRedrawn || connection !== network.connection);
  const { look, hasShut } = last.find((gesture) => gesture.spot === spot)!;
  const isDone = network.calls.some(wasDone);
  // Nothing may be picked any more for it, so that the screen has switched it off. One that the tap itself shut is stuck.
  if (isDone && !hasShut && isSwitchedOff(spot.node)) return;
  const isOver = () => (isDone ? !network.wouldTake(call) : !DateUtil.isToday(call.time));
  if (lookOf(spot.node) !== look && isOver()) return;
  run.find(`dead button: ${nameOf(spot.node)}`, `after ${call.harm} ${call.text}`);
}

/** Until the line is sound again and its messages have faded. */
async function settle(network: Network): Promise<void> {
  for (let i = 0; i < RECONNECTS_WITHIN && !network.isSound; i++) await network.pass(1000, 200);
  await network.pass(MESSAGE_MS, 200);
}

/**
 * False when it is switched off, or when a tap sends nothing and shows nothing. One that lies under a screen can't be judged,
 * nor one that is tapped while the line breaks.
 */
async function answersTap({ network, finger }: Run, spot: Spot, name: string): Promise<boolean> {
  if (listenerAt(spot.at) !== spot.node) return !isSwitchedOff(spot.node);
  // A countdown is no answer, but what can be tapped now is one, also when all of it is pictures.
  const look = () => [
    screenNames().join(),
    ...shownTexts().map((text) => text.replace(/\d+/g, '')),
    ...shown(Stage.root)
      .filter(listens)
      .map((node) => nameOf(node)),
  ];
  const before = new Set(look());
  const { calls, connection } = network;
  const { length } = calls;
  await finger.touch('tap', spot);
  await network.pass(400);
  // Other calls that come later are no doing of this tap: some go out all the time.
  const isSent = !!finger.gestures.at(-1)!.calls.length || calls.slice(length).some((call) => call.name === name);
  return isSent || network.connection !== connection || look().some((text) => !before.has(text));
}

function isChosen(node: Sprite): boolean {
  if (node instanceof FeatureCommonTab) return !!node.feature?.hasFlag(1);
  if (node instanceof FeatureButton) return node.feature.id === GameData.featureData.selectedNavigate;
  if (node.dataSource instanceof ButtonTabData) return node.dataSource.isSelected();
  return node instanceof Button && node.selected;
}

/** The faults are over. The player goes back to the main view by taps alone, and there all must be in order. */
export async function goHome(run: Run, luck: Luck): Promise<void> {
  const { network } = run;
  // A sample may have stopped the server for long.
  if (!network.connection) await run.game.world.restart(0);
  if (!(await walkHome(run, luck))) return;
  // What still waits gives up meanwhile, and what was on its way arrives.
  await network.skip(HELD_AT_MOST);
  if (!(await walkHome(run, luck))) return;
  if (GameData.uiStatus.isLocked()) run.find('a lock is left on the main view');
  const { unheard } = network;
  await compareGoods(run, luck, new Set(unheard.flatMap(({ changed }) => changed)));
  if (!unheard.length) return;
  // The login tells of the rest.
  await network.strike('cut', luck);
  if (await walkHome(run, luck)) await compareGoods(run, luck);
}

async function compareGoods(run: Run, luck: Luck, unheard?: Set<string>): Promise<void> {
  if (differences(run.player, unheard).length) {
    await run.network.pass(2000);
    // A show that has come up meanwhile keeps back what the player is still to see.
    if (!(await walkHome(run, luck))) return;
  }
  const differing = differences(run.player, unheard);
  if (differing.length) run.find("goods differ from the server's", differing.slice(0, 5).join('\n'));
}

async function walkHome(run: Run, luck: Luck): Promise<boolean> {
  const { network, finger } = run;
  const tried = new Map<string, number>();
  for (let move = 0; move < HOME_MOVES; move++) {
    if (move % STARTS_AFRESH === 0) tried.clear();
    const isAtLogin = GameData.isBeforeLogin();
    if (isAtLogin) chooseOwnServer();
    const targets = findTargets(luck);
    if (isHome(run, targets)) return true;
    if (targets.length && !showsMainView(run, targets)) {
      const leadsOut = (node: Sprite) =>
        LEADS_OUT.test(node.name) ||
        (isAtLogin && LOGS_IN.test(node.name)) ||
        (move > GETS_NOWHERE && (GIVES_UP.test(node.name) || isPointedAt(node)));
      if (luck.next() < 0.7) finger.type(isAtLogin ? ACCOUNT : `青石${luck.pick([...'甲乙丙丁戊己庚辛'])}`, false);
      const target = luck.weighted(targets, ({ id, node }) => (leadsOut(node) ? 20 : 1) / (1 + (tried.get(id) ?? 0)));
      tried.set(target.id, (tried.get(target.id) ?? 0) + 1);
      // A way out takes taps alone.
      const isDragged = move > GETS_NOWHERE && luck.next() < 0.4 && !leadsOut(target.node);
      const to = isDragged ? luck.pick(targets).at : undefined;
      run.note(`  ${to ? 'drag' : 'tap'} ${target.id}`);
      await finger.touch(to ? 'drag' : 'tap', target, to);
    }
    await network.pass(MOVE_MS, 200);
    run.look();
    if (run.isOver) return false;
  }
  const seen = [`tried: ${[...tried.keys()].slice(0, 12).join(' ')}`, `shows: ${shownTexts().slice(-8).join(' | ')}`];
  run.find(`dead end: ${network.isSound ? '' : 'offline in '}${screenNames().at(-1) ?? 'no screen'}`, seen.join('\n'));
  run.isOver = true;
  return false;
}

const isPointedAt = (node: Sprite) => GuideView.isHasGuideView() && GuideView.lastGuideTarget === node;

/** A server that rightly keeps him out is no dead end. */
function chooseOwnServer(): void {
  const { serverData } = GameData;
  serverData.selected = Object.values(serverData.serverMap).find(({ sid }) => sid === '1') ?? serverData.selected;
}

const isHome = (run: Run, targets: Target[]) => run.network.isSound && showsMainView(run, targets);

function showsMainView({ game: { app } }: Run, targets: Target[]): boolean {
  const { surfaceFlag, navigatorFlag } = GameData.uiStatus;
  const isReached = (view: Sprite | null) => targets.some(({ node }) => view?.contains(node));
  return surfaceFlag.visible && navigatorFlag.visible && isReached(app.mainView) && isReached(app.surfaceLayer);
}
