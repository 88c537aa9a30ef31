import type { Message } from './framing';
import { Refusal } from './Refusal';

/** What can go wrong between a phone and its server, played on demand. */
export class Faults {
  /** Every message comes this many ms late. */
  delay = 0;
  /** Nothing is heard and nothing answered, though the socket stands. */
  silent = false;
  /** So many more answers come with each profile, as for a player of many years. */
  ballast = 0;
  /** Lists of worn gear come in the opposite order. */
  reversed = false;
  /** Answers the next login instead of letting it in. */
  login: Message | null = null;

  /** Files that come so many ms late, or never (Infinity), by a part of their address. */
  readonly files = new Map<string, number>();

  private readonly lost: number[] = [];
  private refused: { text: string; method?: string } | null = null;

  /** Loses the next message of a code on the way. */
  lose(code: number) {
    this.lost.push(code);
  }

  /** Refuses the next call, or the next call of one method. */
  refuse(text = '操作失敗，請稍後再試！', method?: string) {
    this.refused = { text, method };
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

  checkCall(method: string) {
    const { refused } = this;
    if (!refused || (refused.method && refused.method !== method)) return;
    this.refused = null;
    throw new Refusal(refused.text);
  }
}
