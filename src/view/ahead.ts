import { type Command, Facade } from '@/core/mvc';
import { discard } from '@/core/mvc/discard';
import { clock, type Sprite } from '@/engine';
import { AbstractPopup } from './AbstractPopup';

/** Popups that wait for their turn, by the classes of their commands. */
const made = new Map<Function, { offered: Command; popup: AbstractPopup }>();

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
  // The turn of the last one may never have come.
  const last = made.get(offered.constructor);
  if (last) discard(last.popup);
  made.set(offered.constructor, { offered, popup });
  Facade.addNotify('LOGOUT', popup, () => popup.parent || discard(popup));
  // Lists have their cells a frame later.
  return () => clock.now > madeAt && popup.isReady();
}

/** The popup that was made for the command, if any. */
export function takeMade<V extends Sprite>(command: Command): V | null {
  const { offered, popup } = made.get(command.constructor) ?? {};
  if (offered !== command) return null;
  made.delete(command.constructor);
  return popup && !popup.destroyed ? (popup as Sprite as V) : null;
}
