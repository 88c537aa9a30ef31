// When an activity runs: nothing but sums over its row and the clock.
import { WEEK } from '@/utils/spans';
import type { RowOf } from '../../game/sheet';

/** As `rests`: there is no second run. JSON knows no infinity. */
export const FOR_EVER = Number.MAX_SAFE_INTEGER;

export const [WAITING, RUNNING, CLOSED] = [1, 2, 3];

/** The sheets of the three kinds. Their ids overlap. */
export const KINDS = ['activity', 'areaActivity', 'regionActivity'] as const;
export type Kind = (typeof KINDS)[number];

/** The columns that only the server reads. All times are ms. */
export interface Times {
  /** From the world's first midnight to the first launch; may be negative. */
  begins?: number;
  /** Without it the activity waits until it is opened by hand, and then runs once, for a week. */
  runs?: number;
  /** Between two runs. */
  rests?: number;
  /** They repeat until the run ends. */
  stages?: [stage: number, ms: number][];
  /** The circle group of its runs. Several take turns. */
  group?: number | number[];
}

export type ActivityRow<K extends Kind = 'activity'> = RowOf<K> & Times;

/** One launch, from which all later ones follow. */
export interface Anchor {
  launchTime: number;
  runCount: number;
  /** When it was ended by hand. */
  endTime?: number;
}

/** The run that is on; while the activity waits the next one, and the last one when it is closed. */
export interface Run {
  status: number;
  stage: number;
  /** When this stage has begun. */
  stageTime: number;
  launchTime: number;
  stopTime: number;
  /** 0 when there is no further launch. */
  nextOpenTime: number;
  /** How many came before it. */
  runCount: number;
}

const NO_RUN: Run = {
  status: WAITING,
  stage: 0,
  stageTime: 0,
  launchTime: 0,
  stopTime: 0,
  nextOpenTime: 0,
  runCount: 0,
};

export function runAt(times: Times, anchor: Anchor | null, now: number): Run {
  if (!anchor) return NO_RUN;
  const { runs = WEEK, rests = times.runs ? 0 : FOR_EVER } = times;
  const period = runs + rests;
  const repeats = rests < FOR_EVER;
  const over = repeats ? Math.max(0, Math.floor(((anchor.endTime ?? now) - anchor.launchTime + rests) / period)) : 0;
  const launchTime = anchor.launchTime + (over && over * period);
  const run = { ...NO_RUN, launchTime, stopTime: launchTime + runs, runCount: anchor.runCount + over };
  if (anchor.endTime) return { ...run, status: CLOSED, stopTime: Math.min(run.stopTime, anchor.endTime) };
  if (now < launchTime) return { ...run, nextOpenTime: launchTime };
  if (now >= run.stopTime) return { ...run, status: CLOSED };
  const { stage, begins } = stageAt(times, now - launchTime);
  return {
    ...run,
    status: RUNNING,
    stage,
    stageTime: launchTime + begins,
    nextOpenTime: repeats ? launchTime + period : 0,
  };
}

/** When its state or its stage changes next. */
export function nextChange(times: Times, { status, launchTime, stageTime, stopTime, nextOpenTime }: Run): number {
  if (status !== RUNNING) return nextOpenTime || FOR_EVER;
  return Math.min(stopTime, launchTime + stageAt(times, stageTime - launchTime).ends);
}

export function groupOf({ group = [] }: Times, { runCount }: Run): number {
  const groups = [group].flat();
  return groups[runCount % groups.length] ?? 0;
}

/** How long after the launch a stage begins for the first time. */
export function stageBegins({ stages = [] }: Times, stage: number): number {
  const before = stages.slice(
    0,
    stages.findIndex(([one]) => one === stage),
  );
  return before.reduce((sum, [, ms]) => sum + ms, 0);
}

/** The stage so long after the launch, with its beginning and its end counted from there too. */
function stageAt({ stages = [] }: Times, age: number) {
  const round = stages.reduce((sum, [, ms]) => sum + ms, 0);
  let begins = age - (age % round);
  for (const [stage, ms] of stages) {
    if (age < begins + ms) return { stage, begins, ends: begins + ms };
    begins += ms;
  }
  return { stage: 0, begins: 0, ends: FOR_EVER };
}
