import { type Command, Facade } from '@/core/mvc';
import { discard } from '@/core/mvc/discard';
import { clock, type Sprite } from '@/engine';
import { AbstractPopup } from './AbstractPopup';

/** Popups that wait for their turn, by their commands. */
const made = new WeakMap<Command, AbstractPopup>();

/**
 * Makes a popup that nobody has asked for before its turn: it is nowhere on the stage, and asks for its pictures while the player
 * plays on. Gives what tells whether they are here.
 */
export function makeAhead(offered: Command, createView: () => Sprite): () => boolean {
  let view: Sprite | null = null;
  try {
    view = createView();
    if (!(view instanceof AbstractPopup)) return () => true;
    view.initChildren();
  } catch {
    // It fails again when its turn comes, and is told of then.
    if (view) discard(view);
    return () => true;
  }
  const popup = view;
  const madeAt = clock.now;
  made.set(offered, popup);
  Facade.addNotify('LOGOUT', popup, () => popup.parent || discard(popup));
  // Lists have their cells a frame later.
  return () => clock.now > madeAt && popup.isReady();
}

/** The popup that was made for the command, if any. */
export function takeMade<V extends Sprite>(command: Command): V | null {
  const popup = made.get(command);
  made.delete(command);
  return popup && !popup.destroyed ? (popup as Sprite as V) : null;
}
