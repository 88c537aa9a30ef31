import { Facade, type NoticeName } from '@/core/mvc';
import { type Button, clock } from '@/engine';

/** An answer that takes longer won't come. */
const PATIENCE = 15_000;

/**
 * Takes no second tap until the request is answered: by the notification of its success, by a refusal, or by the loss of the
 * connection. Other answers may draw the screen anew meanwhile. Call it before the request goes out.
 */
export function holdButton(button: Button, method: string, success: NoticeName): void {
  const hold = {};
  const free = () => {
    Facade.removeAllNotify(hold);
    clock.clear(null, hold, free);
    if (!button.destroyed) button.held = false;
  };
  button.held = true;
  Facade.addNotify(success, hold, free);
  Facade.addNotify('REQUEST_REFUSED', hold, ({ data }) => {
    if (data.method === method) free();
  });
  clock.once(null, PATIENCE, hold, free);
}
