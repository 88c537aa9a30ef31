import { beforeEach, vi } from 'vitest';
import { setFaultSink } from '@/engine/event/fault';
import { LastTap } from '@/engine/stage/LastTap';
import { watchBadCalls } from '../world/game/badCalls';
import { standardSources } from './standardSources';

/** A busy machine is slow, not broken: waiting ends as soon as it may, and gives up late. */
const { waitFor } = vi;
vi.waitFor = (callback, options) => waitFor(callback, options ?? { timeout: 120_000, interval: 20 });

standardSources();
beforeEach(standardSources);

/** Tests tap quicker than anybody, and mean what lies there. One about hasty fingers says so. */
beforeEach(() => {
  LastTap.seenAfter = 0;
});

/** What a slip in the code throws, unlike a missing picture or sheet. */
const SLIPS = [TypeError, RangeError, ReferenceError];

// The game goes on after a fault, and a test would never hear of it. One that expects slips sets a sink of its own.
beforeEach(() => {
  let slip: Error | undefined;
  setFaultSink((cause, place) => {
    if (SLIPS.some((kind) => cause instanceof kind)) slip ??= new Error(`fault in ${place}: ${cause}`, { cause });
    else console.error(`fault in ${place}:`, cause);
  });
  return () => {
    if (slip) throw slip;
  };
});

beforeEach(watchBadCalls);
