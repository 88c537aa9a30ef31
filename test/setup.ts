import { expect, vi } from 'vitest';

// The game's state exists before any test that may read it; the others needn't wait until it is loaded.
const without = /\/(src\/(engine|core|component\/layout)|world|unversion|tools)\//;
if (!without.test(expect.getState().testPath ?? '')) await import('@/model/meta/areas');

/** A busy machine is slow, not broken: waiting ends as soon as it may, and gives up late. */
const { waitFor } = vi;
vi.waitFor = (callback, options) => waitFor(callback, options ?? { timeout: 15_000, interval: 20 });
