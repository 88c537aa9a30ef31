// What the operator does to the calendar. Later runs follow the one that he has moved.

import { DAY } from '@/utils/spans';
import { Refusal } from '../../game/Refusal';
import type { World } from '../../game/World';
import { type Entry, entriesOf, runOf, setAnchor, timesOf } from './calendar';
import { CLOSED, type Kind, nextChange, RUNNING, stageBegins, WAITING } from './schedule';

const LETTERS: Record<string, Kind> = { '': 'activity', a: 'areaActivity', r: 'regionActivity' };

type Operation = (world: World, entry: Entry) => void;

/** One that runs already goes on. */
export const open: Operation = (world, entry) => {
  const { status, runCount, serial } = runOf(world, entry);
  if (status === RUNNING) return;
  const followsARun = status === CLOSED && serial > 0;
  setAnchor(world, entry, { launchTime: world.clock.now(), runCount: runCount + Number(followsARun) });
};

/** It stays closed until it is opened again. */
export const end: Operation = (world, entry) => {
  const { status, launchTime, runCount } = runOf(world, entry);
  const endTime = world.clock.now();
  setAnchor(world, entry, { launchTime: status === WAITING ? endTime : launchTime, runCount, endTime });
};

/** Moves the launch back, so that all its dates still agree. */
export function makeOlder(world: World, entry: Entry, ms = DAY) {
  const { status, launchTime, runCount } = runOf(world, entry);
  if (status !== RUNNING) throw new Refusal('活動不在進行中');
  setAnchor(world, entry, { launchTime: launchTime - ms, runCount });
}

/** After the last stage that is the end of the run. */
export const nextStage: Operation = (world, entry) =>
  makeOlder(world, entry, nextChange(timesOf(entry), runOf(world, entry)) - world.clock.now());

/** Moves the launch so that a stage begins now. One that has begun already begins in a new run. */
export function goToStage(world: World, entry: Entry, stage: number) {
  const times = timesOf(entry);
  if (!times.stages?.some(([one]) => one === stage)) throw new Refusal('沒有這個階段');
  const { status, launchTime, runCount } = runOf(world, entry);
  const launch = world.clock.now() - stageBegins(times, stage);
  setAnchor(world, entry, {
    launchTime: launch,
    runCount: runCount + Number(status === RUNNING && launch >= launchTime),
  });
}

export const followRow: Operation = (world, entry) => setAnchor(world, entry, null);

/** "3001", "a1004", "r1002", "6001-6021", or several of these. */
export function entriesIn(text: string): Entry[] {
  return text
    .trim()
    .split(/[\s,]+/)
    .flatMap((word) => {
      const [, letter, from, to = from] = word.match(/^([ar]?)(\d+)(?:-\1?(\d+))?$/) ?? [];
      const found = from ? entriesOf(LETTERS[letter]).filter(({ id }) => id >= +from && id <= +to) : [];
      if (!found.length) throw new Refusal(`沒有這個活動：${word}`);
      return found;
    });
}
