import { type Callback, reportFault, runCallback } from '@/engine';

/** Runs what a popup was asked to run. When that fails, the popup and whoever waits for it go on all the same. */
export function runSafely(callback: Callback, ...values: unknown[]): void {
  try {
    runCallback(callback, ...values);
  } catch (fault) {
    reportFault(fault, 'answer of a popup');
  }
}
