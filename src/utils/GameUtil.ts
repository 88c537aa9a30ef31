import type { Fn } from '@/engine';
import { CallLater, type LaterCall } from './CallLater';

/** Rules that many screens and services ask for. */
export class GameUtil {
  /** Queues a check for a later frame; the same pair waits once. */
  static addCallLater(caller: any, fn: Fn): void {
    CallLater.add(caller, fn);
  }

  static get callLaterList(): LaterCall[] {
    return CallLater.list;
  }

  static get callLaterFastExec(): boolean {
    return CallLater.fast;
  }

  static set callLaterFastExec(fast: boolean) {
    CallLater.fast = fast;
  }
}
