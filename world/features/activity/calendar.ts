// Keeps all activities in step with the clock, and tells the clients and the features of each change.
import type { ActivityRecord } from '@/model/meta/activity/AbstractActivity';
import { DAY, WEEK } from '@/utils/spans';
import { area, shared } from '../../game/area';
import type { Deeds } from '../../game/deeds';
import type { Player } from '../../game/Player';
import type { Goods } from '../../game/sheet';
import type { World } from '../../game/World';
import { row, rowsOf } from '../../sheets';
import { sendRest } from '../mail/letters';
import {
  type ActivityRow,
  type Anchor,
  groupOf,
  KINDS,
  type Kind,
  nextChange,
  RUNNING,
  type Run,
  runAt,
  WAITING,
} from './schedule';

const CHANGED = { activity: 1301, areaActivity: 1701, regionActivity: 1721 } as const;
const STAGE_CHANGED = 1302;

/** Names one activity. */
export interface Entry {
  kind: Kind;
  id: number;
}

/** What an activity does of its own. Each runs after the clients have been told; deeds are heard only during a run. */
export interface Hooks extends Partial<Deeds> {
  start?(world: World): void;
  /** Another stage has begun within the run. */
  stage?(world: World, before: number): void;
  /** The operator has moved the run within its stage. */
  moved?(world: World): void;
  stop?(world: World, ended: Run): void;
  /**
   * What the end of the run would take from him: it comes by letter. He may be away, and the run is still on, with its last day.
   * It counts as taken from then on.
   */
  rest?(player: Player): Goods[];
  /** In place of that: it lapses, and this rule of its page tells the players so. */
  lapses?: number;
  /** A player meets the run: at its start, or at his first login in it. */
  join?(player: Player): void;
  /** He is there for the first time on this day of the run; also right after `join`. */
  login?(player: Player): void;
  /** The run that he had joined is over. He may be away. */
  leave?(player: Player, ended: Run): void;
}

declare module '../../game/remote' {
  interface Remote {
    /** The activities whose hooks and building blocks this file has. */
    activities?: (Entry & { hooks: Hooks[] })[];
  }
}

/** Its own two fields change at a start, and stay until the next. */
export interface Told extends Run {
  /** Tells the runs apart, however their times were moved; 0 before the first. */
  serial: number;
  group: number;
}

const calendarOf = shared('calendar', ({ clock }) => ({
  firstMidnight: clock.dayStart(),
  /** What was set by hand, in place of the row's `begins`. */
  anchors: {} as Record<string, Anchor>,
  /** How each activity stands for the clients and the rules. */
  told: {} as Record<string, Told>,
}));

/** The run and its day on which the player was last there. */
const visitsOf = area('activityVisits', () => ({}) as Record<string, { serial: number; day: number }>);

/** The moments for which a timer is set. */
const alarms = new WeakMap<World, Set<number>>();

const keyOf = ({ kind, id }: Entry) => `${kind}${id}`;

export const entriesOf = (kind: Kind): Entry[] =>
  rowsOf(kind)
    .map(({ id }) => ({ kind, id }))
    .sort((a, b) => a.id - b.id);

export function timesOf(entry: Entry): ActivityRow {
  const times = row<ActivityRow>(entry.kind, entry.id);
  if (!times) throw new Error(`sheet ${entry.kind} has no ${entry.id}`);
  return times;
}

export const runOf = (world: World, entry: Entry): Readonly<Told> =>
  calendarOf(world).told[keyOf(entry)] ?? { ...runAt({}, null, 0), serial: 0, group: 0 };

/** 1 on the day of the launch; 0 before it. */
export function dayOf(world: World, entry: Entry): number {
  const run = runOf(world, entry);
  return run.status === WAITING ? 0 : daysOf(world, run);
}

/** How many days a run has had until now, or until its end. */
export const daysOf = ({ clock }: World, { launchTime, stopTime }: Run): number =>
  (clock.dayStart(Math.min(clock.now(), stopTime - 1)) - clock.dayStart(launchTime)) / DAY + 1;

/** Null lets it follow its row again. */
export function setAnchor(world: World, entry: Entry, anchor: Anchor | null) {
  const { anchors } = calendarOf(world);
  if (anchor) anchors[keyOf(entry)] = anchor;
  else delete anchors[keyOf(entry)];
  keepCalendar(world);
}

/** Brings every activity to the present. Whatever lay between, only the outcome is told. */
export function keepCalendar(world: World) {
  world.step(() => {
    const changes = KINDS.flatMap(entriesOf).map((entry) => keep(world, entry));
    for (const player of world.online) if (player.connection?.inPlay) greet(player);
    wakeAt(world, Math.min(world.clock.dayStart() + DAY, ...changes));
  });
}

/** Lets a player join what runs, and counts his day. */
export function greet(player: Player) {
  const { world } = player;
  player.checkDay();
  for (const entry of KINDS.flatMap(entriesOf)) {
    const { status, serial } = runOf(world, entry);
    if (status !== RUNNING) continue;
    const day = dayOf(world, entry);
    const last = visitsOf(player)[keyOf(entry)];
    if (last?.serial === serial && last.day >= day) continue;
    visitsOf(player)[keyOf(entry)] = { serial, day };
    if (last?.serial !== serial) runHooks(world, entry, (hooks) => hooks.join?.(player));
    runHooks(world, entry, (hooks) => hooks.login?.(player));
  }
}

/** The hooks of all that runs and hears of such a deed. */
export const listenersOf = (world: World, deed: keyof Deeds): Hooks[] =>
  world.remotes
    .all('activities')
    .filter((one) => one.hooks.some((hooks) => hooks[deed]) && runOf(world, one).status === RUNNING)
    .flatMap(({ hooks }) => hooks);

export function recordOf(world: World, entry: Entry): ActivityRecord {
  const { serial, group, stageTime, ...run } = runOf(world, entry);
  return { id: entry.id, ...run, ...(entry.kind === 'areaActivity' && { statusPre: run.status === WAITING }) };
}

export function groupRecordsOf({ world, server: sid }: Player, entries: Entry[]) {
  return entries.flatMap((entry) => {
    const group = entry.kind === 'activity' && runOf(world, entry).group;
    return group ? [{ activityId: entry.id, sid, group }] : [];
  });
}

/** Gives the moment of its next change. */
function keep(world: World, entry: Entry): number {
  const times = timesOf(entry);
  const { anchors, firstMidnight } = calendarOf(world);
  const byRow = times.runs ? { launchTime: firstMidnight + (times.begins ?? 0), runCount: 0 } : null;
  const run = runAt(times, anchors[keyOf(entry)] ?? byRow, world.clock.now());
  const before = runOf(world, entry);
  const [ran, runs] = [before.status === RUNNING, run.status === RUNNING];

  if (ran && runs && run.runCount === before.runCount) {
    const isNewStage = run.stageTime - run.launchTime !== before.stageTime - before.launchTime;
    const isMoved = differs(run, before);
    if (isMoved) tell(world, entry, { ...before, ...run }, isNewStage);
    if (isNewStage) runHooks(world, entry, (hooks) => hooks.stage?.(world, before.stage));
    else if (isMoved) runHooks(world, entry, (hooks) => hooks.moved?.(world));
  } else {
    if (ran) {
      sendRests(world, entry);
      // Between two runs it waits, if only for no time: the clients know a stop by the change of the status.
      const pause = { ...run, status: WAITING, stage: 0, nextOpenTime: run.launchTime };
      tell(world, entry, { ...before, ...(runs ? pause : run) });
      stop(world, entry, before);
    }
    if (runs) {
      tell(world, entry, { ...run, serial: before.serial + 1, group: groupOf(times, run) });
      runHooks(world, entry, (hooks) => hooks.start?.(world));
    } else if (!ran && differs(run, before)) tell(world, entry, { ...before, ...run });
  }
  return nextChange(times, run);
}

const differs = (a: Run, b: Run) => (Object.keys(a) as (keyof Run)[]).some((field) => a[field] !== b[field]);

function tell(world: World, entry: Entry, told: Told, isNewStage = false) {
  calendarOf(world).told[keyOf(entry)] = told;
  const record = recordOf(world, entry);
  const code = isNewStage && entry.kind === 'activity' ? STAGE_CHANGED : CHANGED[entry.kind];
  for (const player of world.online) {
    const circleActivityGroupList = groupRecordsOf(player, [entry]);
    player.push(code, { ...record, ...(circleActivityGroupList.length > 0 && { circleActivityGroupList }) });
  }
}

function stop(world: World, entry: Entry, ended: Told) {
  runHooks(world, entry, (hooks) => hooks.stop?.(world, ended));
  for (const player of visitorsOf(world, entry)) runHooks(world, entry, (hooks) => hooks.leave?.(player, ended));
}

/** What waits for a player comes by letter, once, whether he is there or not. */
function sendRests(world: World, entry: Entry) {
  const { name = '', runs = WEEK } = timesOf(entry);
  for (const player of visitorsOf(world, entry)) {
    const rest: Goods[] = [];
    runHooks(world, entry, (hooks) => rest.push(...(hooks.rest?.(player) ?? [])));
    sendRest(player, name, rest, runs <= DAY);
  }
}

/** Who was there in the run that is on, or has just ended. */
const visitorsOf = (world: World, entry: Entry) =>
  world.everybody.filter((player) => visitsOf(player)[keyOf(entry)]?.serial === runOf(world, entry).serial);

/** One that fails doesn't stop the calendar. */
function runHooks(world: World, { kind, id }: Entry, run: (hooks: Hooks) => void) {
  world.forEachRemote(({ activities = [] }) => {
    for (const own of activities) if (own.id === id && own.kind === kind) own.hooks.forEach(run);
  });
}

function wakeAt(world: World, moment: number) {
  const set = alarms.get(world) ?? new Set();
  if (set.has(moment)) return;
  alarms.set(world, set.add(moment));
  world.clock.after(moment - world.clock.now(), () => {
    set.delete(moment);
    world.afterLeap(() => keepCalendar(world));
  });
}
