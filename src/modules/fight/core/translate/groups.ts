import type { FightAction } from '@/model/meta/fight/FightAction';
import type { FightTimeline } from '../FightTimeline';

const BUFF_ADD = 6;

interface Batch extends FightAction {
  offset?: number[];
}

/** Several things side by side. The next action waits for the one that takes longest. */
export function translateBatch(fight: FightTimeline, { actionList = [], offset = [] }: Batch) {
  const start = fight.regTime;
  const ends = actionList.map((action, i) => {
    const end = fight.aside(start + (offset[i] ?? 0), () => fight.translateOne(action));
    return action.op === BUFF_ADD ? end + (action.afterDelay ?? 0) : end;
  });
  fight.hold(Math.max(start, ...ends));
}

/** Several things one after another. */
export function translateSerial(fight: FightTimeline, { actionList = [] }: Batch) {
  for (const action of actionList) fight.translateOne(action);
}

export function translateWrapped(fight: FightTimeline, { action }: FightAction) {
  if (action) fight.translateOne(action);
}
