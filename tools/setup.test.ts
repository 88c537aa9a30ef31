/*
 * Checks two gates of the tools: which Node.js versions checkNode.mjs lets through, and which
 * import names PACKAGES takes for packages.
 */
import { spawnSync } from 'node:child_process';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { PACKAGES } from './loadBundled';
import { root } from './setup.mjs';

it.each([
  ['18.20.8', 1],
  ['20.18.3', 1],
  ['20.19.0', 0],
  ['21.7.3', 1],
  ['22.11.0', 1],
  ['22.12.0', 0],
  ['23.0.0', 0],
])('says of Node.js %s whether the bundler runs on it', (node, status) => {
  // The child replaces its own version before it imports the check, so one installed Node.js can
  // play them all.
  const pretend = `Object.defineProperty(process, 'versions', { value: { node: '${node}' } });`;
  const run = spawnSync(process.execPath, ['-e', `${pretend} import('./tools/checkNode.mjs')`], { cwd: root });
  // A version that passes has to leave stderr wholly empty.
  expect([run.status, String(run.stderr)]).toEqual([status, status ? expect.stringContaining(`this is ${node}.`) : '']);
});

it.each([
  ['node:fs', true],
  ['pixi.js', true],
  ['@vitest/runner', true],
  ['@/engine', false],
  [join(root, 'world/index.ts'), false],
  ['C:\\client\\world\\index.ts', false],
])('knows a package from a file of ours: %s', (name, isPackage) => {
  expect(PACKAGES.test(name)).toBe(isPackage);
});
