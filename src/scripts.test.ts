import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Sheet } from '@/conf/Sheet';
import { loader } from '@/engine';
import { installScripts } from './scripts';

/** The scripts that the page has asked for. */
let asked: { onload(): void }[];
const { importModule } = loader;
const needs = (file: string) => ({ entry: file, files: [file] });

beforeEach(() => {
  asked = [];
  vi.useFakeTimers();
  vi.stubGlobal('zemIndex', { scriptOf: {}, digests: {}, needs: { torn: needs('torn'), slow: needs('slow') } });
  vi.stubGlobal('zemRun', () => {});
  vi.stubGlobal('fetch', () => Promise.reject(new Error('no network')));
  vi.stubGlobal('document', {
    createElement: () => ({ remove() {} }),
    head: { appendChild: (script: (typeof asked)[0]) => asked.push(script) },
  });
});
afterEach(() => {
  loader.importModule = importModule;
  Sheet.bring = null;
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

it.each([
  ['asks again for a script that has stopped in the middle', 'torn', 1],
  ['takes a slow script that comes after it has been asked for again', 'slow', 0],
])('%s', async (_, name, come) => {
  installScripts();
  const ready = vi.fn();
  loader.loadScript(name, ready);
  await vi.advanceTimersByTimeAsync(90_000);
  expect(asked).toHaveLength(2);
  asked[come].onload();
  await vi.advanceTimersByTimeAsync(100);
  expect(ready).toHaveBeenCalledExactlyOnceWith(true);
});
