/** The runs through the mazes: what the server keeps of them, and what they bring. */
import { MazePointType } from '@/conf/maze/MazePointTemplate';
import { AwardItem } from '@/model/meta/item/AwardItem';
import type { LevelRecord, MazeRecord, MazeResult, RunRecord, WarriorRecord } from '@/model/meta/maze/MazeData';
import { area, shared } from '../../game/area';
import { personOf, residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { needRow, row, rowsOf } from '../../sheets';
import { defaultCells, roomOf } from '../fight/fightLineup';
import { noteScene } from '../pve/scenes';
import { PROTAGONIST } from '../warrior/heroes';
import { ownWarriors, recordOf } from '../warrior/warriors';
import { gearsOf } from './levels';

const ENTERED = 4502;
const LEVEL = 4508;
const OPENED = 4529;
/** The kind of scene. */
const IN_MAZE = 3;

const [TUTORIAL, CELLAR] = [2001, 2002];
const { BOX, MONSTER, BOSS, BOSS_SWITCH, SPAWN, EXIT } = MazePointType;
const MONSTERS = MONSTER | BOSS | BOSS_SWITCH;
const [SPOILS, PROPS] = [80, 82];
/** The formation of mazes. */
const FORMATION = 4;
/** Flags of a run, and of its points. */
export const [OPEN, NO_WAIVE] = [1, 8];
export const DONE = 1;

/** From this share of a run on it has the grade 甲 or 乙. */
const GRADES = [90, 60];

interface Visit {
  /** The rooms entered, and what has become of the points. */
  rooms: number[];
  flags: Record<number, number>;
  boxOpen: Record<number, number>;
}

export interface Run {
  templateId: number;
  type: number;
  initTime: number;
  flags: number;
  level: number;
  levels: Record<number, Visit>;
  /** Hero → the share of his life that the fights have left him; whoever isn't named is unhurt. */
  life?: Record<number, number>;
  /** Where the hero has come into his room. */
  place: { x: number; y: number };
}

/** Who has played for long knows the first two. */
export const mazesOf = area('mazes', ({ practised }) => ({
  /** Maze → the highest difficulty passed, and difficulty → grade. */
  passed: (practised ? { [TUTORIAL]: 1, [CELLAR]: 1 } : {}) as Record<number, number>,
  scores: (practised ? { [TUTORIAL]: { 1: 3 }, [CELLAR]: { 1: 3 } } : {}) as Record<number, Record<number, number>>,
  run: null as Run | null,
}));

/** Rank type → who has finished, in this order. */
const finishersOf = shared('mazeFinishers', () => ({
  lists: { 71: residents.slice(1, 6).map(({ profileId }) => profileId) } as Record<number, number[]>,
}));

const finishers = (world: World, rankType: number) => (finishersOf(world).lists[rankType] ??= []);
const difficultiesOf = (maze: number) => rowsOf('mazeRatio').filter(({ id }) => id === maze);
const bandOf = (rank: number) =>
  rowsOf('mazeDecayRatio').find(({ floorRank = 0, ceilRank = 0 }) => rank >= floorRank && rank <= ceilRank);

const ratioOf = (world: World, rankType: number) =>
  finishers(world, rankType).reduce((ratio, _, i) => ratio - (bandOf(i + 1)?.clientRatio ?? 0), 1);

export const ranksOf = (world: World, maze: number) =>
  Object.fromEntries(
    difficultiesOf(maze).map(({ rankType = 0 }) => [
      rankType,
      finishers(world, rankType).map((profileId, i) => ({ ...personOf(world, profileId), profileId, rank: i + 1 })),
    ]),
  );

export function mazeRecord(player: Player, maze: number): MazeRecord {
  const { passed, scores, run } = mazesOf(player);
  const own = run?.templateId === maze ? run : null;
  return {
    ...{ templateId: maze, passed: !!passed[maze], type: passed[maze] ?? 0, typeScoreMap: scores[maze] ?? null },
    ...{ openType: own?.type ?? 0, initTime: own?.initTime ?? 0, flags: own ? own.flags & NO_WAIVE : 0 },
    ratioMap: Object.fromEntries(
      difficultiesOf(maze).map(({ type, rankType = 0 }) => [type, ratioOf(player.world, rankType)]),
    ),
  };
}

export const runOf = (player: Player): Run => mazesOf(player).run ?? player.refuse('迷宮未開啟');

const roomsOf = (maze: number, level?: number) =>
  rowsOf('mazeRoom').filter((room) => room.maze === maze && (!level || room.level === level));
export const pointsOf = (maze: number, level?: number) => {
  const rooms = roomsOf(maze, level).map(({ id }) => id);
  return rowsOf('mazePoint').filter(({ room = 0 }) => rooms.includes(room));
};

export const visitOf = (run: Run, level = run.level): Visit =>
  (run.levels[level] ??= { rooms: [], flags: {}, boxOpen: {} });

/** Opens a run; the client asks to enter by itself. */
export function open(player: Player, maze: number, type: number) {
  if (!roomsOf(maze).length) player.refuse('暫未開放');

  const initTime = player.world.clock.now();
  const run: Run = { templateId: maze, type, initTime, flags: OPEN, level: 0, levels: {}, place: { x: 0, y: 0 } };
  emptyPacks(player);
  mazesOf(player).run = run;
  goTo(run, 1);
  player.push(OPENED, { templateId: maze, flags: run.flags, maze: mazeRecord(player, maze) });
}

/** The end of a run takes its spoils and its props. Gives the spoils. */
export function emptyPacks(player: Player) {
  player.bag.empty(PROPS);
  return player.bag.empty(SPOILS);
}

/** Puts the player into the level of his run. */
export function showLevel(player: Player, run: Run) {
  noteScene(player, IN_MAZE, run.templateId);
  player.push(ENTERED, runRecord(player, run));
  player.push(LEVEL, levelRecord(run));
}

/** Puts the hero where a level begins. */
export function goTo(run: Run, level: number) {
  const { room = 0, x = 0, y = 0 } = pointsOf(run.templateId, level).find(({ type }) => type === SPAWN)!;
  Object.assign(run, { level, place: { x, y } });
  visitOf(run).rooms.push(room);
}

/** How long the exit of the level stays shut; without end while its boss lives. */
export function exitWait({ world }: Player, run: Run): number {
  const { flags } = visitOf(run);
  const bosses = pointsOf(run.templateId, run.level).filter(({ type }) => type === BOSS);
  if (bosses.some(({ id }) => !flags[id])) return Number.POSITIVE_INFINITY;
  return run.initTime + (needRow('mazeLevel', run.templateId, run.level).unlockTime ?? 0) - world.clock.now();
}

/** The hero stands in the room of an open exit. */
export function isAtExit(player: Player, run: Run): boolean {
  const exit = pointsOf(run.templateId, run.level).find(({ type }) => type === EXIT)!;
  const { ox = 0, oy = 0, width = 0, height = 0 } = needRow('mazeRoom', exit.room!);
  const { x, y } = run.place;
  return exitWait(player, run) <= 0 && x >= ox && x <= ox + width && y >= oy && y <= oy + height;
}

export const lifeOf = ({ life }: Run, templateId: number): number => life?.[templateId] ?? 1;

/** All who may come along, with their wounds. */
export function warriorRecords(player: Player, run: Run): WarriorRecord[] {
  const cells = defaultCells(player, FORMATION);
  const { mayJoin } = roomOf(player, FORMATION);
  return ownWarriors(player)
    .filter(mayJoin)
    .map((warrior) => {
      const { templateId } = warrior;
      const { hp = 0, fc = 0 } = recordOf(player, warrior);
      const left = Math.ceil(hp * lifeOf(run, templateId));
      const onFormation = templateId in cells;
      return { templateId, fc, hp: left, totalHp: hp, major: templateId === PROTAGONIST, onFormation };
    });
}

export function targetRecords(run: Run) {
  return rowsOf('mazeTarget')
    .filter(({ maze, level }) => maze === run.templateId && level === run.level)
    .map(({ id, type }) => ({ id, num: countDone(run, type === 1 ? BOX : MONSTERS, run.level) }));
}

function runRecord(player: Player, run: Run): RunRecord {
  const done = (type: number, level?: number) => countDone(run, type, level);
  return {
    ...{ templateId: run.templateId, flags: run.flags, buffList: [], useItemMap: {} },
    warriorList: warriorRecords(player, run),
    targetList: targetRecords(run),
    openBoxNum: done(BOX),
    killPointNum: done(MONSTERS),
  };
}

/** What has become of a point. */
export function pointRecord(run: Run, templateId: number) {
  const { flags, boxOpen } = visitOf(run);
  return { templateId, flags: flags[templateId] ?? 0, boxOpen: boxOpen[templateId] ?? 0 };
}

function levelRecord(run: Run): LevelRecord {
  const { rooms } = visitOf(run);
  return {
    level: run.level,
    rooms: roomsOf(run.templateId, run.level).map(({ id }) => ({ templateId: id, entered: rooms.includes(id) })),
    points: pointsOf(run.templateId, run.level).map(({ id }) => pointRecord(run, id!)),
    gears: gearsOf(run.templateId, run.level),
    role: { ...run.place, dir: 4 },
  };
}

function countDone(run: Run, types: number, level?: number): number {
  const levels = level ? [level] : Object.keys(run.levels).map(Number);
  return levels
    .flatMap((one) => pointsOf(run.templateId, one).map(({ id, type = 0 }) => ({ id, type, visit: visitOf(run, one) })))
    .filter(({ id, type, visit }) => (type & types) !== 0 && (visit.flags[id] || visit.boxOpen[id])).length;
}

/** Ends the run with whatever it has brought. `finish`: the maze was passed. */
export function settle(
  player: Player,
  run: Run,
  finish: boolean,
): MazeResult & { reliableList: { id: number; num: number }[] } {
  const { templateId, level, type } = run;
  const points = pointsOf(templateId);
  const [pointNum, boxNum] = [MONSTERS, BOX].map((types) => points.filter((one) => (one.type! & types) !== 0).length);
  const [killPointNum, openBoxNum] = [MONSTERS, BOX].map((types) => countDone(run, types));
  const entered = Object.values(run.levels).reduce((sum, { rooms }) => sum + new Set(rooms).size, 0);
  const score = Math.round(
    ((entered + killPointNum + openBoxNum) * 100) / (roomsOf(templateId).length + pointNum + boxNum),
  );
  const grade = GRADES.findIndex((least) => score >= least);
  const rank = grade < 0 ? 1 : 3 - grade;
  const reliableList = AwardItem.mergeAwardItemList([...awardsOf(templateId, type, score), ...emptyPacks(player)]).map(
    ({ id, num }) => ({ id, num }),
  );
  if (finish) pass(player, run, rank);
  mazesOf(player).run = null;
  player.bag.give(reliableList, true);
  return {
    ...{ templateId, rank, score, level, totalLevel: rowsOf('mazeLevel').filter(({ id }) => id === templateId).length },
    ...{ levelFinish: finish, killPointNum, pointNum, openBoxNum, boxNum, finish, reliableList },
  };
}

/** By how much was explored. */
export const awardsOf = (maze: number, type: number, score: number) =>
  needRow('mazeRatio', maze, type)
    .awards!.map(({ id, num }) => ({ id, num: Math.floor((num * score) / 100) }))
    .filter(({ num }) => num > 0);

export function pass(player: Player, { templateId, type }: Pick<Run, 'templateId' | 'type'>, rank: number) {
  const { passed, scores } = mazesOf(player);
  passed[templateId] = Math.max(type, passed[templateId] ?? 0);
  scores[templateId] = { ...scores[templateId], [type]: Math.max(rank, scores[templateId]?.[type] ?? 0) };
  const rankType = row('mazeRatio', templateId, type)?.rankType;
  const list = rankType ? finishers(player.world, rankType) : [];
  if (!list.includes(player.profile.id)) list.push(player.profile.id);
}
