import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { needRow, row, rowsOf } from '../../sheets';
import { achieve } from '../achieve/achieves';
import type { QuestRow } from '../quests/quests';
import type { PlaceRow } from './sheets/pveScene';

const PROGRESS = 2102;
const SHOWN = 2109;

const FIRST_SCENE = 1001;
/** The kind of all scenes of the story. */
const STORY = 1;
const FIGHT = 1;
const EXIT = 7;
const BRANCH_FIGHT = 10;

/** The reach of an exit that names none, as in the client. */
const EXIT_RADIUS = 90;
/** How far outside of an exit's reach whoever comes through it stops. */
const STEP_IN = 30;
/** Pixels a ms, as the client walks. */
const SPEED = 0.3;

export interface Place {
  x: number;
  y: number;
}

/** What a player has done in a scene. */
interface Visit {
  entered: boolean;
  /** The point that was beaten last, and all that were. */
  point: number;
  passedPoints: number[];
  /** Points that the server has shown or hidden. */
  npcStatus: Record<number, boolean>;
  /** An operator has shut it. */
  shut?: boolean;
}

export const storyScenes = () => rowsOf('pveScene').filter(({ type }) => type === STORY);

/** Where a player is, where he walks, and what he has done in each scene. */
export const scenesOf = area('pve', (player) => {
  const visits: Record<number, Visit> = {};
  if (player.practised) {
    for (const { id } of storyScenes()) {
      const passedPoints = fightsOf(id!);
      const npcStatus = Object.fromEntries(passedPoints.map((point) => [point, false]));
      visits[id!] = { entered: true, point: passedPoints.at(-1) ?? 0, passedPoints, npcStatus };
    }
    for (const { shows = [], hides = [] } of rowsOf('quests') as QuestRow[]) {
      for (const id of [...shows, ...hides]) visits[needRow('pvePoint', id).scene!].npcStatus[id] = shows.includes(id);
    }
  }
  return {
    scene: 0,
    path: [] as Place[],
    begun: 0,
    visits,
    npcSpcPos: {} as Record<number, Place>,
    npcAssets: {} as Record<number, number>,
    clearPlaces: [] as number[],
  };
});

/** A clan's forest: a walk there is none of the story's. */
export const FOREST = 5;
const away = area('pveAway', () => ({ scene: 0, path: [] as Place[], begun: 0 }));
/** The scene in which the player is seen now, and his walk there. */
export const walkOf = (player: Player) => (player.profile.sceneType === FOREST ? away(player) : scenesOf(player));

/** What a player has set going in a scene, beside its fights. */
const nothingDone = () => ({
  gearStatus: {} as Record<number, boolean>,
  finishSurprise: [] as number[],
  surpriseCountMap: {} as Record<number, number>,
  surpriseDayTime: {} as Record<number, number>,
  surpriseStage: {} as Record<number, number>,
  enteredHangUp: false,
});
const doings = area('sceneDoings', () => ({ scenes: {} as Record<number, ReturnType<typeof nothingDone>> }));
export const doneIn = (player: Player, sceneId: number) => (doings(player).scenes[sceneId] ??= nothingDone());

/** The fights of a scene that the story asks for, in their order. */
const fightsOf = (sceneId: number): number[] =>
  rowsOf('pvePoint').flatMap(({ id, scene, type }) => (scene === sceneId && type === FIGHT ? id! : []));

export function visitOf(player: Player, sceneId: number): Visit {
  const { visits } = scenesOf(player);
  return (visits[sceneId] ??= { entered: false, point: 0, passedPoints: [], npcStatus: {} });
}

export const isBeaten = (player: Player, pointId: number): boolean =>
  visitOf(player, needRow('pvePoint', pointId).scene!).passedPoints.includes(pointId);

export function isPassed(player: Player, sceneId: number): boolean {
  const { passedPoints } = visitOf(player, sceneId);
  return fightsOf(sceneId).every((point) => passedPoints.includes(point));
}

/** A scene opens once another one that leads there has been passed. */
function isOpen(player: Player, sceneId: number): boolean {
  const { level = 0, pre = 0 } = needRow('pveScene', sceneId);
  if (visitOf(player, sceneId).shut) return false;
  if (sceneId === FIRST_SCENE || visitOf(player, sceneId).entered) return true;
  if (level > player.profile.level || (pre && !isPassed(player, pre))) return false;
  return rowsOf('pveScene').some(({ id, nexts }) => nexts?.includes(sceneId) && isPassed(player, id!));
}

/** How far the player has come in a scene, as the client gets it. */
export function progressOf(player: Player, sceneId: number) {
  const { entered, point, passedPoints, npcStatus } = visitOf(player, sceneId);
  const nextPoint = fightsOf(sceneId).find((id) => !passedPoints.includes(id)) ?? 0;
  return {
    templateId: sceneId,
    entered,
    point,
    nextPoint,
    passedPoints,
    npcStatus,
    open: isOpen(player, sceneId),
    pass: !nextPoint,
    allPointAttacked: !nextPoint,
    ...doneIn(player, sceneId),
  };
}

/** Where the player has come to on his walk. */
export function placeOf(player: Player): Place | undefined {
  const { path, begun } = walkOf(player);
  let rest = (player.world.clock.now() - begun) * SPEED;
  for (const [i, to] of path.entries()) {
    const from = path[i - 1];
    if (!from) continue;
    const length = Math.hypot(to.x - from.x, to.y - from.y);
    if (length > rest) {
      const share = rest / length;
      return { x: Math.round(from.x + (to.x - from.x) * share), y: Math.round(from.y + (to.y - from.y) * share) };
    }
    rest -= length;
  }
  return path.at(-1);
}

export function walk(player: Player, path: Place[]) {
  Object.assign(walkOf(player), { path, begun: player.world.clock.now() });
}

/** The profile keeps the last scene of each kind. */
export function noteScene({ profile }: Player, type: number, sceneId: number) {
  profile.sceneType = type;
  profile.scenes = [...profile.scenes.filter((kept) => kept.type !== type), { type, sceneId }];
}

/** Puts the player into a scene. Gives the place to which he walks from the exit that he has come through. */
export function enterScene(player: Player, sceneId: number, exitId: number): Place | null {
  if (!row('pveScene', sceneId)) player.refuse('場景不存在');
  if (!isOpen(player, sceneId)) player.refuse('場景未開放');
  const state = scenesOf(player);
  const { entry = 0, start } = needRow('pveScene', sceneId) as PlaceRow;
  visitOf(player, sceneId).entered = true;
  noteScene(player, STORY, sceneId);
  // Who comes back after a login stands where he was.
  const last = !exitId && state.scene === sceneId && placeOf(player);
  state.scene = sceneId;
  if (last) {
    walk(player, [last]);
    return null;
  }
  const exit = row('pvePoint', exitId || entry);
  if (exitId && (exit?.scene !== sceneId || exit.type !== EXIT)) player.refuse('入口不存在');
  if (!exit) {
    walk(player, [start!]);
    return null;
  }
  const { x = 0, y = 0, dir = 1, entryRadius } = exit;
  const angle = ((dir - 3) * Math.PI) / 4;
  const way = (entryRadius || EXIT_RADIUS) + STEP_IN;
  const inside = { x: Math.round(x - Math.cos(angle) * way), y: Math.round(y - Math.sin(angle) * way) };
  walk(player, [{ x, y }, inside]);
  return inside;
}

/** Shows and hides points, also for a player who stands before them. */
export function showPoints(player: Player, show: readonly number[], hide: readonly number[]) {
  const change = (ids: readonly number[], isShown: boolean) =>
    ids.filter((id) => {
      const { npcStatus } = visitOf(player, needRow('pvePoint', id).scene!);
      const changes = npcStatus[id] !== isShown;
      npcStatus[id] = isShown;
      return changes;
    });
  const [showNpcs, hideNpcs] = [change(show, true), change(hide, false)];
  if (showNpcs.length || hideNpcs.length) player.push(SHOWN, { showNpcs, hideNpcs });
}

/** A monster was beaten: it is gone, and the player has come further. People stay where they are. */
export function passPoint(player: Player, id: number) {
  const { scene = 0, type = 0 } = row('pvePoint', id) ?? {};
  if (type !== FIGHT && type !== BRANCH_FIGHT) return;
  const visit = visitOf(player, scene);
  if (!visit.passedPoints.includes(id)) visit.passedPoints.push(id);
  visit.point = id;
  // Also where an operator has won the fight for him: the client counts only scenes that he has been in.
  visit.entered = true;
  showPoints(player, [], [id]);
  player.push(PROGRESS, progressOf(player, scene));
  const passed = rowsOf('pveScene').filter(({ id }) => fightsOf(id!).length && isPassed(player, id!));
  achieve(player, 'pveScene', passed.length, true);
}

/** Bars a scene to a player, or lets him in again. */
export function shutOrOpen(player: Player, id: number) {
  if (!row('pveScene', id)) player.refuse('場景不存在');
  const visit = visitOf(player, id);
  visit.shut = !visit.shut;
  player.push(PROGRESS, progressOf(player, id));
}
