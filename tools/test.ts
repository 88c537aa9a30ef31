// npm test [-- inn …]: every check side by side, then one line of how many tests passed. With names, only the tests,
// samples and buttons of those areas, features or folders run.
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { isMeant } from '../test/isMeant';
import { run, runChecks, tellFaults } from './checks';
import { files, pathFrom } from './digest';
import { installBrowser, root } from './setup.mjs';

installBrowser();

const started = Date.now();
const report = `${root}.cache/tests-${process.pid}.json`;
mkdirSync(`${root}.cache`, { recursive: true });

const words = process.argv.slice(2).filter((word) => !word.startsWith('-'));
const options = process.argv.slice(2).filter((word) => word.startsWith('-'));

const filesIn = (...folders: string[]) =>
  folders.flatMap((folder) => [...files(root + folder)]).map((path) => pathFrom(root, path));

const screens = filesIn('src').filter((path) => /\.samples\.ts$|\/modules\/.+Mediator\.ts$/.test(path));
/** Those words that mean screens: of these the tour looks at the samples, and the buttons are pressed. */
const features = words.filter((word) => screens.some((path) => isMeant(path, [word])));
process.env.VITE_FEATURES = features.join(' ');

/** The tests of the services that a mediator calls lie in another folder, under their names. */
const serviceTests = (mediator: string) =>
  [...readFileSync(root + mediator, 'utf8').matchAll(/'@\/(model\/service\/[^']+)'/g)].map(
    ([, service]) => `src/${service}.test.ts`,
  );

/** What Vitest gets to run the named tests alone. One area has few files, and leaves the other cores to others. */
function chosenTests(): string[] {
  const all = filesIn('src', 'world', 'test', 'tools', 'unversion');
  const meant = all.filter((path) => isMeant(path, words));
  const called = new Set(meant.filter((path) => path.endsWith('Mediator.ts')).flatMap(serviceTests));
  const tests = all.filter((path) => path.endsWith('.test.ts') && (meant.includes(path) || called.has(path)));
  // A new day begins for every area.
  if (meant.some((path) => /^src\/(model|modules)\//.test(path))) tests.push('test/midnight.test.ts');
  // Not each of these has something about every feature.
  if (features.length) tests.push('test/tour/leg1', 'test/tour/heights', 'test/buttons', '--passWithNoTests');
  if (!tests.length) {
    console.log(`No test and no screen is meant by ${words.join(' ')}.`);
    process.exit(1);
  }
  return options.some((option) => option.startsWith('--maxWorkers')) ? tests : [...tests, '--maxWorkers=2'];
}

const chosen = [...(words.length ? chosenTests() : []), ...options];

const test = (...args: string[]) =>
  run('tests', [
    'node_modules/vitest/vitest.mjs',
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

const checks = await Promise.all([...runChecks(), test(...chosen)]);
tellFaults(checks);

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
