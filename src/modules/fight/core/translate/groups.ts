import { type FightAction, FightOp } from '@/model/meta/fight/FightAction';
import type { FightTimeline } from '../FightTimeline';

interface Batch extends FightAction {
  offset?: number[];
}

/** Several things side by side. The next action waits for the one that takes longest. */
export function translateBatch(fight: FightTimeline, { actionList = [], offset = [] }: Batch) {
  for (const [i, action] of actionList.entries()) {
    const rest = action.op === FightOp.BUFF_ADD ? action.afterDelay : 0;
    fight.playGroup([action], fight.regTime + (offset[i] ?? 0), rest);
  }
}

/** Several things one after another. */
export function translateSerial(fight: FightTimeline, { actionList = [] }: Batch) {
  fight.playGroup(actionList);
}

export function translateWrapped(fight: FightTimeline, { action }: FightAction) {
  if (action) fight.translateOne(action);
}
