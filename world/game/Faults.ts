import type { Call } from './framing';
import type { Answer } from './protocol';

/** What can befall one call: the line breaks before the server has it or after, it is refused, or its answer is lost. */
export type Harm = 'cutBefore' | 'cutAfter' | 'refuse' | 'loseAnswer';

const REFUSAL = '操作失敗，請稍後再試！';

export interface Aim {
  harm: Harm;
  /** Without one, the next call of any. */
  method?: string;
  text: string;
}

/** What can go wrong between a phone and its server, played on demand. */
export class Faults {
  /** Every message comes this many ms late. None overtakes another. */
  delay = 0;
  /** Until this moment all messages are held up. */
  stalledUntil = 0;
  /** Nothing is heard and nothing answered, though the socket stands. */
  silent = false;
  /** So many more answers come with each profile, as for a player of many years. */
  ballast = 0;
  /** Records come without what is 0, off or empty in them. */
  terse = false;
  /** Greets without `moreArgs`, as a server that hasn't learned the arguments which calls got later. */
  older = false;
  /** Lists of worn gear come in the opposite order. */
  reversed = false;
  /** Answers the next login instead of letting it in. */
  login: Answer | null = null;

  /** Files that come so many ms late, or never (Infinity), by a part of their address. */
  readonly files = new Map<string, number>();

  private readonly lost: number[] = [];
  private readonly aims: Aim[] = [];

  /** Loses the next message of a code on the way. */
  lose(code: number) {
    this.lost.push(code);
  }

  /** Refuses the next call, or the next call of one method. */
  refuse(text = REFUSAL, method?: string) {
    this.aims.push({ harm: 'refuse', method, text });
  }

  /** Harms the next call, or the next call of one method. A login is harmed only by its name. */
  aim(harm: Harm, method?: string) {
    this.aims.push({ harm, method, text: REFUSAL });
  }

  /** Waits as long as the file is late. Fails for one that doesn't come. */
  async holdFile(path: string): Promise<void> {
    const delay = Math.max(0, ...[...this.files].filter(([part]) => path.includes(part)).map(([, ms]) => ms));
    if (delay === Number.POSITIVE_INFINITY) throw new Error('held back');
    if (delay) await new Promise((done) => setTimeout(done, delay));
  }

  loses(code: number): boolean {
    const at = this.lost.indexOf(code);
    if (at >= 0) this.lost.splice(at, 1);
    return at >= 0;
  }

  /** What waits for this call; it strikes once. */
  takeAim(call: Call, isLogin: boolean): Aim | undefined {
    const at = this.aims.findIndex(({ method }) => (method ? method === call.method : !isLogin));
    return at < 0 ? undefined : this.aims.splice(at, 1)[0];
  }
}
