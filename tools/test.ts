// npm test [-- inn …]: every check side by side, then one line of how many tests passed. With names, only the tests and
// samples of those areas, features or folders run.
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { relative } from 'node:path';
import { isMeant } from '../test/isMeant';
import { files } from './digest';
import { installBrowser, root } from './setup.mjs';

installBrowser();

const started = Date.now();
const report = `${root}.cache/tests-${process.pid}.json`;
mkdirSync(`${root}.cache`, { recursive: true });

const words = process.argv.slice(2).filter((word) => !word.startsWith('-'));
const options = process.argv.slice(2).filter((word) => word.startsWith('-'));

/** What Vitest gets to run the named tests alone. One area has few files, and leaves the other cores to others. */
function chosenTests(): string[] {
  const all = ['src', 'world', 'test', 'tools', 'unversion'].flatMap((folder) => [...files(root + folder)]);
  const meant = all.filter((path) => isMeant(relative(root, path), words));
  const tests = meant.filter((path) => path.endsWith('.test.ts'));
  if (meant.some((path) => /\.samples\.ts$|\/modules\/.+Mediator\.ts$/.test(path)))
    tests.push('test/tour/leg1', 'test/tour/heights');
  if (!tests.length) {
    console.log(`No test and no screen is meant by ${words.join(' ')}.`);
    process.exit(1);
  }
  return options.some((option) => option.startsWith('--maxWorkers')) ? tests : [...tests, '--maxWorkers=2'];
}

/** Runs one check; its output appears whole, once all have ended, so that checks don't mix their lines. */
function run(name: string, command: string, args: string[]) {
  const env = {
    ...process.env,
    FORCE_COLOR: '0',
    NO_COLOR: '1',
    VITE_TOUR: words.filter((word) => !['tour', 'heights'].includes(word)).join(' '),
  };
  return new Promise<{ name: string; ok: boolean; output: string }>((done) => {
    // What stands last is for the line that `tools/progress.ts` writes now and then.
    const child = spawn(command, args, { cwd: root, env, stdio: ['ignore', 'pipe', 'pipe', process.stdout.fd] });
    let output = '';
    child.stdout!.on('data', (part) => (output += part));
    child.stderr!.on('data', (part) => (output += part));
    child.on('error', (fault) => done({ name, ok: false, output: String(fault) }));
    child.on('close', (code) => done({ name, ok: code === 0, output }));
  });
}

const bin = (name: string) => `${root}node_modules/.bin/${name}`;
const chosen = [...(words.length ? chosenTests() : []), ...options];

const test = (...args: string[]) =>
  run('tests', bin('vitest'), [
    'run',
    ...args,
    // Tests play against a world with dice and a clock of its own. What needed a second try is named below.
    ...(process.env.CI ? ['--retry=1'] : []),
    '--silent=passed-only',
    '--reporter=dot',
    '--reporter=./tools/progress.ts',
    '--reporter=json',
    `--outputFile.json=${report}`,
  ]);

interface TestFile {
  name: string;
  status: string;
  /** Why the whole file failed. */
  message: string;
  assertionResults: Result[];
}

interface Result {
  status: string;
  fullName: string;
  failureMessages?: string[];
}

/** What is known of each file. A later run of it replaces the earlier one. */
const played = new Map<string, TestFile>();
const resultsIn = (files: Iterable<TestFile>) => [...files].flatMap((file) => file.assertionResults);

function readReport(): void {
  try {
    const { testResults }: { testResults: TestFile[] } = JSON.parse(readFileSync(report, 'utf8'));
    for (const file of testResults) played.set(file.name, file);
    rmSync(report);
  } catch {
    console.log('The tests gave no report.');
  }
}

const checks = await Promise.all([
  run('types', bin('tsc'), ['--noEmit']),
  run('style', bin('biome'), ['check', '.']),
  run('layers', process.execPath, ['--import', 'tsx', 'tools/layers.ts']),
  run('chains', process.execPath, ['--import', 'tsx', 'tools/chains.ts']),
  run('events', process.execPath, ['--import', 'tsx', 'tools/events.ts']),
  test(...chosen),
]);

for (const { name, ok, output } of checks) {
  if (!ok) console.log(`--- ${name} failed\n${output.trim()}\n`);
}

readReport();
for (const { status, fullName, failureMessages } of resultsIn(played.values())) {
  if (status === 'passed' && failureMessages?.length)
    console.log(`passed only at the second try: ${fullName}: ${failureMessages[0]!.split('\n')[0]}`);
}

/** With all cores busy for ten minutes, a test of moving things may fail twice. What is broken fails alone, too. */
const FEW = 5;
/** The first run with the two that may follow it. */
const RUNS = 3;
// A page that loses its line to the runner ends the whole run. The files that it leaves behind have no fault.
const hasFault = ({ message, assertionResults }: TestFile) =>
  !!message || assertionResults.some(({ status }) => status === 'failed');
let testsAreGreen = checks.at(-1)!.ok;
for (let runs = 1; process.env.CI && !testsAreGreen && runs < RUNS; runs++) {
  const red = [...played.values()].filter((file) => file.status === 'failed');
  if (!red.length || red.filter(hasFault).length > (runs === 1 ? FEW : 0)) break;
  const names = red.map((file) => file.name);
  const again = await test(...names, ...(red.length > FEW ? [] : ['--maxWorkers=1']));
  readReport();
  testsAreGreen = again.ok;
  console.log(again.ok ? `passed only in a later run: ${names.join(', ')}` : again.output.trim());
}

const count = (...kinds: string[]) => resultsIn(played.values()).filter(({ status }) => kinds.includes(status)).length;
const [passed, skipped] = [count('passed'), count('pending', 'skipped', 'todo')];
// A file that can't even be read fails the run without failing a test.
const failedTests = count('failed') || (testsAreGreen ? 0 : 1);
const failed = failedTests + checks.filter((check) => !check.ok && check.name !== 'tests').length;

console.log(`types, style, layers and tests took ${Math.round((Date.now() - started) / 1000)} s`);
console.log(`${passed} passed, ${failed} failed${skipped ? `, ${skipped} skipped` : ''}`);
process.exit(failed || !passed ? 1 : 0);
