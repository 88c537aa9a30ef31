// npm run bench [-- short] [scene, inn, fight, summons, race or openings]: plays the built game, and tells what a cheap phone
// would need for it. A broken budget fails the run.
// npm run bench -- [short] <scene of bench/scenes, feature or sample ...>: how long these take a frame here, beside the last
// figures. Samples are measured that are marked as heavy.
// npm run bench -- beside: many sprites, texts and a list beside the same on the bare renderer.
// npm run bench -- start [list]: the way into the game on a slow line, with `list` request by request.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { measurePlay, playNames } from '../bench/play/measure';
import type { Result } from '../bench/run';
import { Trace } from '../bench/Trace';
import { openPage } from './page';
import { installBrowser, root } from './setup.mjs';

installBrowser();

const SHORT_SECONDS = 5;
const SECONDS = 60;
/** A feature may have several, and all of them are measured within a minute. */
const SAMPLE_SECONDS = 10;

const LIMITS = { average: 6, most: 8, worst: 30 };
const MOST_DRAWS: Record<string, number> = { airWar: 40, items: 25, allItems: 25, cards: 40 };
const SAMPLE_DRAWS = 40;
const NAME = 24;

if (process.argv.includes('start')) {
  const { measureStart } = await import('../bench/start/measure');
  finish(await measureStart(process.argv.includes('list')));
}

// The time of the script counts: there is no card, and no frame waits for the display.
const NO_CARD = [
  '--use-angle=null',
  '--ignore-gpu-blocklist',
  '--no-sandbox',
  '--disable-frame-rate-limit',
  '--disable-gpu-vsync',
  '--enable-precise-memory-info',
  '--js-flags=--expose-gc',
];

if (process.argv.includes('beside')) {
  const { tab, close } = await openPage('bench/beside.ts', NO_CARD);
  let shown = { names: [] as string[], pictures: 1 };
  const trace = await Trace.of(await tab.context().newCDPSession(tab), async () => {
    shown = await tab.evaluate<typeof shown>('window.beside()');
  }).finally(close);
  console.log(
    'ms a picture on a phone that is six times slower, at the median and at 95 %, ours and the bare renderer:',
  );
  for (const name of shown.names) {
    const figures = ['ours', 'bare'].flatMap((whose) =>
      Object.values(trace.frames(`${name}, ${whose}`, `${name}, ${whose}: end`)),
    );
    console.log(`${name.padEnd(NAME)}${figures.map((ms) => (ms / shown.pictures).toFixed(2).padStart(8)).join('')}`);
  }
  finish([]);
}

const words = process.argv.slice(2).filter((word) => word !== 'short');
if (words.every((word) => playNames.includes(word))) finish(await measurePlay(words, process.argv.includes('short')));

const secondsOf = (name: string) =>
  process.argv.includes('short') ? SHORT_SECONDS : name.includes('/') ? SAMPLE_SECONDS : SECONDS;
const kept = `${root}.cache/bench.json`;

const last: Record<string, Result> = readKept();
const { tab, reload, close } = await openPage('bench/run.ts', NO_CARD);

const figures: Record<string, Result> = { ...last };
const faults: string[] = [];
try {
  tab.on('pageerror', (fault) => faults.push(String(fault)));
  tab.on('console', (line) => line.type() === 'error' && faults.push(line.text()));
  const names: string[] = await tab.evaluate((words) => (window as any).measurable(words), words);
  if (!names.length) faults.push(`No scene and no heavy sample is meant by ${words.join(' ')}.`);
  console.log(`${'scene'.padEnd(NAME)}average  95 %   worst   draws   quads  uploads  memory   (last: average, draws)`);
  for (const [i, name] of names.entries()) {
    // Each sample starts a game of its own, but a scene leaves the page as it is.
    if (i && !names[i - 1].includes('/')) await reload();
    const result: Result = await tab.evaluate(`window.bench('${name}', ${secondsOf(name)})`);
    print(name, result, last[name]);
    figures[name] = result;
  }
} finally {
  await close();
}
mkdirSync(`${root}.cache`, { recursive: true });
writeFileSync(kept, JSON.stringify(figures, null, 1));
finish(faults);

function finish(faults: string[]): never {
  for (const fault of new Set(faults)) console.log(fault);
  process.exit(faults.length ? 1 : 0);
}

function readKept(): Record<string, Result> {
  try {
    return JSON.parse(readFileSync(kept, 'utf8'));
  } catch {
    return {};
  }
}

function print(name: string, result: Result, before: Result | undefined): void {
  const ms = (value: number, limit: number) => `${value.toFixed(2)}${value > limit ? '!' : ' '}`.padStart(7);
  const draws = `${result.draws}${result.draws > (MOST_DRAWS[name] ?? (name.includes('/') ? SAMPLE_DRAWS : Number.POSITIVE_INFINITY)) ? '!' : ' '}`;
  console.log(
    name.padEnd(NAME) +
      ms(result.average, LIMITS.average) +
      ms(result.most, LIMITS.most) +
      ms(result.worst, LIMITS.worst) +
      draws.padStart(8) +
      `${result.quads}`.padStart(8) +
      `${result.uploads}`.padStart(8) +
      `${result.growth > 0 ? '+' : ''}${result.growth} kB`.padStart(10) +
      (before ? `   (${before.average.toFixed(2)}, ${before.draws})` : ''),
  );
  for (const [what, { ms: took, limit }] of Object.entries(result.calls))
    console.log(`  ${what}: ${took.toFixed(1)} ms${took > limit ? `, more than ${limit}` : ''}`);
}
