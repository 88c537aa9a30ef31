import { expect } from 'vitest';

// The game's state exists before any test that may read it; the others needn't wait until it is loaded.
const without = /\/(src\/(engine|core|component\/layout)|world|unversion|tools)\//;
if (!without.test(expect.getState().testPath ?? '')) await import('@/model/meta/areas');
