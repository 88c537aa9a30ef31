/** The runs through the mazes: what the server keeps of them, and what they bring. */
import { MazePointTemplate, MazePointType } from '@/conf/maze/MazePointTemplate';
import type { LevelRecord, MazeRecord, MazeResult, RunRecord, WarriorRecord } from '@/model/meta/maze/MazeData';
import { area, shared } from '../../game/area';
import { sumGoods } from '../../game/goods';
import { personOf, residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { needRow, row, rowsOf } from '../../sheets';
import { defaultCells, roomOf } from '../fight/fightLineup';
import { noteScene } from '../pve/scenes';
import { PROTAGONIST } from '../warrior/heroes';
import { ownWarriors, recordOf } from '../warrior/warriors';
import { FIGURE } from './art/figures';
import { gearsOf } from './levels';

const ENTERED = 4502;
const LEVEL = 4508;
const OPENED = 4529;
/** The kind of scene. */
const IN_MAZE = 3;

const [TUTORIAL, CELLAR] = [2001, 2002];
const { BOX, MONSTER, BOSS, BOSS_SWITCH, SPAWN, EXIT, TRADER, ALTAR } = MazePointType;
const MONSTERS = MONSTER | BOSS | BOSS_SWITCH;
const [SPOILS, PROPS] = [80, 82];
const PROP = 8;
/** Every run begins with these props. */
const OUTFIT = [
  [80100001, 3],
  [80100002, 2],
  [81100001, 2],
  [82100001, 1],
  [82200001, 1],
  [82300001, 1],
  [82400001, 1],
].map(([id, num]) => ({ id, num }));
/** Blessing → by what share the heroes are stronger. */
const BLESSINGS: Record<number, number> = { 1: 0.1, 2: 0.08, 3: 0.12, 4: 0.09, 5: 0.15, 6: 0.2 };
/** The formation of mazes. */
const FORMATION = 4;
/** Flags of a run, and of its points. */
export const [OPEN, NO_WAIVE] = [1, 8];
export const [DONE, TURNED, USED] = [1, 2, 16];
const GOODS = 4;

/** From this share of a run on it has the grade 甲 or 乙. */
const GRADES = [90, 60];

interface Visit {
  /** The rooms entered, and what has become of the points. */
  rooms: number[];
  flags: Record<number, number>;
  boxOpen: Record<number, number>;
  /** How often boxes were tapped that don't open at once. */
  boxClick?: Record<number, number>;
  /** Monsters that weren't there from the start. */
  called?: number[];
  /** How often each prop was used, and the targets whose awards were taken. */
  uses?: Record<number, number>;
  received?: number[];
  /** Trader → what he has to sell, and whether it is sold. */
  stalls?: Record<number, Record<number, boolean>>;
  /** What was bought from all of them. */
  trades?: number;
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
  /** Blessing → how often it was given. */
  buffs?: Record<number, number>;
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
    templateId: maze,
    passed: !!passed[maze],
    type: passed[maze] ?? 0,
    typeScoreMap: scores[maze] ?? null,
    openType: own?.type ?? 0,
    initTime: own?.initTime ?? 0,
    flags: own ? own.flags & NO_WAIVE : 0,
    ratioMap: Object.fromEntries(
      difficultiesOf(maze).map(({ type, rankType = 0 }) => [type, ratioOf(player.world, rankType)]),
    ),
  };
}

export const runOf = (player: Player): Run => mazesOf(player).run ?? player.refuse('迷宮未開啟');

const roomsOf = (maze: number, level?: number) =>
  rowsOf('mazeRoom').filter((room) => room.maze === maze && (!level || room.level === level));
const isCalled = ({ category }: { category?: number }) => category === MazePointTemplate.CALLED;
const allPoints = (maze: number, level?: number) => {
  const rooms = roomsOf(maze, level).map(({ id }) => id);
  return rowsOf('mazePoint').filter(({ room = 0 }) => rooms.includes(room));
};
export const pointsOf = (maze: number, level?: number) => allPoints(maze, level).filter((point) => !isCalled(point));

export const visitOf = (run: Run, level = run.level): Visit =>
  (run.levels[level] ??= { rooms: [], flags: {}, boxOpen: {} });

/** The points of his level as they are now. */
export const pointsIn = (run: Run) =>
  allPoints(run.templateId, run.level).filter((point) => !isCalled(point) || visitOf(run).called?.includes(point.id!));

/** The point of his level with that id, if it is of one of the types. */
export const needPoint = (player: Player, run: Run, id: number, types: number) =>
  pointsIn(run).find((point) => point.id === id && (point.type! & types) !== 0) ?? player.refuse('離得太遠了');

/** Lets the next monster of the level come that waits to be called. Null: all are there. */
export function callMonster(run: Run) {
  const visit = visitOf(run);
  const next = allPoints(run.templateId, run.level).find(
    (point) => isCalled(point) && !visit.called?.includes(point.id!),
  );
  if (next) visit.called = [...(visit.called ?? []), next.id!];
  return next ?? null;
}

/** Opens a run; the client asks to enter by itself. */
export function open(player: Player, maze: number, type: number) {
  if (!roomsOf(maze).length) player.refuse('暫未開放');

  const initTime = player.world.clock.now();
  const run: Run = { templateId: maze, type, initTime, flags: OPEN, level: 0, levels: {}, place: { x: 0, y: 0 } };
  emptyPacks(player);
  player.bag.give(OUTFIT, true);
  mazesOf(player).run = run;
  goTo(run, 1);
  player.push(OPENED, { templateId: maze, flags: run.flags, maze: mazeRecord(player, maze) });
}

/** Props can be used at once. All else waits for the end of the run. */
export function findGoods(player: Player, goods: { id: number; num: number }[]) {
  const isProp = ({ id }: { id: number }) => needRow('itemCategory', needRow('item', id).category!).type === PROP;
  player.bag.give(goods.filter(isProp), true);
  player.bag.keep(goods.filter((one) => !isProp(one)));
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
  // What props have revealed holds for one level.
  Object.assign(run, { level, place: { x, y }, flags: run.flags & (OPEN | NO_WAIVE) });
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

export const buffRecords = ({ buffs = {} }: Run) =>
  Object.entries(buffs).map(([id, count]) => ({ templateId: Number(id), count }));

/** How much stronger the heroes are. */
export const strengthOf = (run: Run): number =>
  buffRecords(run).reduce((sum, { templateId, count }) => sum + (BLESSINGS[templateId] ?? 0) * count, 1);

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

/** Boxes opened, monsters beaten and goods bought on the level. */
export function targetRecords(run: Run, level = run.level) {
  const { received = [], trades = 0 } = visitOf(run, level);
  const done: Record<number, () => number> = {
    1: () => countDone(run, BOX, level),
    2: () => countDone(run, MONSTERS, level),
    4: () => trades,
  };
  return rowsOf('mazeTarget')
    .filter((target) => target.maze === run.templateId && target.level === level)
    .map(({ id, type = 0 }) => ({ id, num: done[type](), received: received.includes(id) }));
}

function runRecord(player: Player, run: Run): RunRecord {
  const done = (type: number) => countDone(run, type);
  return {
    templateId: run.templateId,
    flags: run.flags,
    buffList: buffRecords(run),
    useItemMap: visitOf(run).uses ?? {},
    warriorList: warriorRecords(player, run),
    targetList: targetRecords(run),
    openBoxNum: done(BOX),
    killPointNum: done(MONSTERS),
  };
}

/** What has become of a point. */
export function pointRecord(run: Run, templateId: number) {
  const { flags, boxOpen, boxClick = {}, stalls = {} } = visitOf(run);
  const { type } = needRow('mazePoint', templateId);
  const state = flags[templateId] ?? 0;
  const isSoldOut = !!stalls[templateId] && Object.values(stalls[templateId]).every((isSold) => isSold);
  return {
    templateId,
    flags: type === TRADER && !isSoldOut ? state | GOODS : state,
    boxOpen: boxOpen[templateId] ?? 0,
    boxClick: boxClick[templateId] ?? 0,
    ...(state & TURNED && { bodyAssets: FIGURE.mimic }),
    ...(type === ALTAR && { buffList: offersOf(templateId) }),
  };
}

/** Three of the blessings that altars give. */
export function offersOf(altar: number): number[] {
  const all = rowsOf('mazeBuff').filter(({ group }) => group === 1);
  return Array.from({ length: 3 }, (_, i) => all[(altar + i) % all.length].id!);
}

function levelRecord(run: Run): LevelRecord {
  const { rooms } = visitOf(run);
  return {
    level: run.level,
    rooms: roomsOf(run.templateId, run.level).map(({ id }) => ({ templateId: id, entered: rooms.includes(id) })),
    points: pointsIn(run).map(({ id }) => pointRecord(run, id!)),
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

/** What the player has reached on any level and not collected. */
const unpaidTargets = (run: Run) =>
  Object.keys(run.levels)
    .flatMap((level) => targetRecords(run, Number(level)))
    .filter(({ id, num, received }) => !received && num >= needRow('mazeTarget', id!).needNum!)
    .flatMap(({ id }) => needRow('mazeTarget', id!).awardList ?? []);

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
  const reliableList = sumGoods([...awardsOf(templateId, type, score), ...unpaidTargets(run), ...emptyPacks(player)]);
  if (finish) pass(player, run, rank);
  mazesOf(player).run = null;
  player.bag.give(reliableList, true);
  return {
    templateId,
    rank,
    score,
    level,
    totalLevel: rowsOf('mazeLevel').filter(({ id }) => id === templateId).length,
    levelFinish: finish,
    killPointNum,
    pointNum,
    openBoxNum,
    boxNum,
    finish,
    reliableList,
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
