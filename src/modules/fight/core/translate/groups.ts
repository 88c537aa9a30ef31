import type { FightAction } from '@/model/meta/fight/FightAction';
import type { FightView } from '../FightView';

const BUFF_ADD = 6;

interface Batch extends FightAction {
  offset?: number[];
}

/** Several things side by side. The next action waits for the one that takes longest. */
export function translateBatch(view: FightView, { actionList = [], offset = [] }: Batch) {
  const start = view.regTime;
  let end = start;
  actionList.forEach((action, i) => {
    view.regTime = start + (offset[i] ?? 0);
    view.translateOne(action);
    if (action.op === BUFF_ADD) view.regTime += action.afterDelay ?? 0;
    end = Math.max(end, view.regTime);
  });
  view.regTime = end;
}

/** Several things one after another. */
export function translateSerial(view: FightView, { actionList = [] }: Batch) {
  for (const action of actionList) view.translateOne(action);
}

export function translateWrapped(view: FightView, { action }: FightAction) {
  if (action) view.translateOne(action);
}
