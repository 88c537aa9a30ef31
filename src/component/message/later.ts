import { type Callback, clock } from '@/engine';
import { runSafely } from '../dialog/runSafely';

/**
 * Runs the callback after the time, whatever has become of the views that move meanwhile: rewards hang on the end of a
 * flight, also when its screen has been closed.
 */
export function later(ms: number, callback: Callback): void {
  if (callback) clock.once(null, ms, {}, () => runSafely(callback));
}
