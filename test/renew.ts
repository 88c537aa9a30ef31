// One process plays many test files: reading the code and getting warm takes longer than most of them. Each begins as the first
// one did, since all files of the game run anew, and nothing of the file before is left.
import { vi } from 'vitest';

interface Before {
  own: Pick<typeof globalThis, 'fetch' | 'WebSocket' | 'setTimeout' | 'setInterval'>;
  waitFor: typeof vi.waitFor;
  timers: Set<ReturnType<typeof setTimeout>>;
}
const shared = globalThis as typeof globalThis & { testFile?: number; before?: Before; left?: AbortController };

// `test/renewPage.ts` ends with it what the file before still does in the page: first, or that would start new timers.
shared.left?.abort();
shared.left = new AbortController();

vi.restoreAllMocks();
vi.unstubAllGlobals();
vi.useRealTimers();
const { fetch, WebSocket, setTimeout, setInterval } = globalThis;
shared.before ??= { own: { fetch, WebSocket, setTimeout, setInterval }, waitFor: vi.waitFor, timers: new Set() };
const { own, waitFor, timers } = shared.before;
// A game that has reached its world has taken the place of some, and `test/setup.ts` that of another.
Object.assign(globalThis, own);
vi.waitFor = waitFor;

// What the games of the file before still wait for would reach those of this one.
for (const timer of timers) clearTimeout(timer);
timers.clear();
const kept = (start: typeof setInterval) =>
  Object.assign((...args: Parameters<typeof setTimeout>) => {
    const timer = start(...args);
    timers.add(timer);
    return timer;
  }, start);
Object.assign(globalThis, { setTimeout: kept(own.setTimeout), setInterval: kept(own.setInterval) });

shared.testFile = (shared.testFile ?? 0) + 1;
vi.resetModules();
