import { clock, reportFault, type Sprite, stopFollowing } from '@/engine';

/** Takes the view of a screen that has failed off the stage. One that is only half built may fail at that, too. */
export function discard(view: Sprite): void {
  try {
    view.destroy();
  } catch (fault) {
    reportFault(fault, `${view.constructor.name}.destroy`);
    clock.clearAll(view);
    stopFollowing(view);
    view.removeSelf();
  }
}
