import { Facade } from './Facade';
import type { NoticeOf } from './types';

/** The screen from which all of an event is reached. It hears `news` as long as it is open, and `open` brings it to the front. */
export class Hub {
  constructor(
    private readonly news: NoticeOf,
    private readonly open: () => void,
  ) {}

  /** The player goes there. Only one that is closed waits for the server's answer. */
  toFront(): void {
    if (Facade.isHeard(this.news)) this.open();
  }

  /** The answer has come. An open hub stays where it is: the player may have opened something over it. */
  show(isAwaited: boolean): void {
    if (Facade.isHeard(this.news)) Facade.notify(this.news);
    else if (isAwaited) this.open();
  }
}
