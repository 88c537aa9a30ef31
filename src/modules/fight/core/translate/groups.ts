import type { FightAction } from '@/model/meta/fight/FightAction';
import type { FightView } from '../FightView';

const BUFF_ADD = 6;

interface Batch extends FightAction {
  offset?: number[];
}

/** Several things side by side. The next action waits for the one that takes longest. */
export function translateBatch(view: FightView, { actionList = [], offset = [] }: Batch) {
  const start = view.timeline.regTime;
  let end = start;
  actionList.forEach((action, i) => {
    view.timeline.regTime = start + (offset[i] ?? 0);
    view.timeline.translateOne(action);
    if (action.op === BUFF_ADD) view.timeline.regTime += action.afterDelay ?? 0;
    end = Math.max(end, view.timeline.regTime);
  });
  view.timeline.regTime = end;
}

/** Several things one after another. */
export function translateSerial(view: FightView, { actionList = [] }: Batch) {
  for (const action of actionList) view.timeline.translateOne(action);
}

export function translateWrapped(view: FightView, { action }: FightAction) {
  if (action) view.timeline.translateOne(action);
}
