// npm test: every check side by side, then one line of how many tests passed.
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { installBrowser, installPackages, root } from './setup.mjs';

installPackages();
installBrowser();

const started = Date.now();
const report = `${root}.cache/tests.json`;
mkdirSync(`${root}.cache`, { recursive: true });
rmSync(report, { force: true });

/** Runs one check; its output appears whole, once it has ended, so that checks don't mix their lines. */
function run(name, command, args) {
  return new Promise((done) => {
    const child = spawn(command, args, { cwd: root, env: { ...process.env, FORCE_COLOR: '0', NO_COLOR: '1' } });
    let output = '';
    child.stdout.on('data', (part) => (output += part));
    child.stderr.on('data', (part) => (output += part));
    child.on('error', (fault) => done({ name, ok: false, output: String(fault) }));
    child.on('close', (code) => done({ name, ok: code === 0, output }));
  });
}

const bin = (name) => `${root}node_modules/.bin/${name}`;
const checks = await Promise.all([
  run('types', bin('tsc'), ['--noEmit']),
  run('style', bin('biome'), ['check', '.']),
  run('layers', process.execPath, ['--import', 'tsx', 'tools/layers.ts']),
  run('tests', bin('vitest'), ['run', '--reporter=dot', '--reporter=json', `--outputFile.json=${report}`]),
]);

for (const { name, ok, output } of checks) {
  if (!ok) console.log(`--- ${name} failed\n${output.trim()}\n`);
}

let passed = 0;
let failed = checks.filter((check) => !check.ok && check.name !== 'tests').length;
let skipped = 0;
try {
  const result = JSON.parse(readFileSync(report, 'utf8'));
  passed = result.numPassedTests;
  skipped = result.numPendingTests + result.numTodoTests;
  failed += result.numFailedTests;
} catch {
  console.log('The tests gave no report.');
}
// A file that can't even be read fails the run without failing a test.
if (!failed && checks.some((check) => !check.ok)) failed = 1;

console.log(`types, style, layers and tests took ${Math.round((Date.now() - started) / 1000)} s`);
console.log(`${passed} passed, ${failed} failed${skipped ? `, ${skipped} skipped` : ''}`);
process.exit(failed || !passed ? 1 : 0);
