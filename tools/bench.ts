// npm run bench [-- short] [scene ...]: how long the game's heavy scenes take a frame, beside the last figures.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { createServer, type Plugin } from 'vite';
import type { Result } from '../bench/run';
import { handle } from '../world/assets';
import { findChromium, installBrowser, root } from './setup.mjs';

const SHORT_SECONDS = 5;
const SECONDS = 60;

const LIMITS = { average: 6, most: 8, worst: 30 };
const MOST_DRAWS: Record<string, number> = { fight: 40, airWar: 15, items: 25, allItems: 25, cards: 40 };

const wanted = process.argv.slice(2).filter((word) => word !== 'short');
const seconds = process.argv.includes('short') ? SHORT_SECONDS : SECONDS;
const kept = `${root}.cache/bench.json`;

installBrowser();
const last: Record<string, Result> = readKept();
/** For scenes that show the game's own figures. */
const assets: Plugin = {
  name: 'assets',
  configureServer({ middlewares }) {
    middlewares.use('/assets/', async (request, response) => {
      const file = await handle(decodeURIComponent(request.url!.split('?')[0]!).slice(1));
      response.writeHead(file ? 200 : 404, { 'content-type': file?.type ?? 'text/plain' });
      response.end(file?.body);
    });
  },
};
const server = await createServer({
  root,
  configFile: false,
  logLevel: 'error',
  cacheDir: `${root}.cache/vite-bench`,
  resolve: { alias: { '@': fileURLToPath(new URL('../src', import.meta.url)) } },
  optimizeDeps: { include: ['pixi.js', 'fflate'] },
  plugins: [assets],
  server: { host: '127.0.0.1', port: 0, hmr: false, watch: null },
});
await server.listen();
const address = server.resolvedUrls!.local[0];
const browser = await chromium.launch({
  executablePath: findChromium(),
  args: [
    '--use-angle=null',
    '--ignore-gpu-blocklist',
    '--no-sandbox',
    '--disable-frame-rate-limit',
    '--disable-gpu-vsync',
    '--enable-precise-memory-info',
    '--js-flags=--expose-gc',
  ],
});

const figures: Record<string, Result> = { ...last };
const faults: string[] = [];
try {
  // A small picture: the time of the script counts here, and the card is played by the processor.
  const page = await browser.newPage({ viewport: { width: 180, height: 390 } });
  page.on('pageerror', (fault) => faults.push(String(fault)));
  page.on('console', (line) => line.type() === 'error' && faults.push(line.text()));
  const open = () => page.goto(`${address}bench/index.html`, { waitUntil: 'load' });
  const ready = () => page.waitForFunction('window.bench');
  await open();
  await ready();
  const names: string[] = await page.evaluate('window.scenes');
  console.log(`${'scene'.padEnd(20)}average  95 %   worst   draws   quads  uploads  memory   (last: average, draws)`);
  for (const name of wanted.length ? wanted : names) {
    await open();
    await ready();
    const result: Result = await page.evaluate(`window.bench('${name}', ${seconds})`);
    print(name, result, last[name]);
    figures[name] = result;
  }
} finally {
  await browser.close();
  await server.close();
}
mkdirSync(`${root}.cache`, { recursive: true });
writeFileSync(kept, JSON.stringify(figures, null, 1));
for (const fault of new Set(faults)) console.log(fault);
process.exit(faults.length ? 1 : 0);

function readKept(): Record<string, Result> {
  try {
    return JSON.parse(readFileSync(kept, 'utf8'));
  } catch {
    return {};
  }
}

function print(name: string, result: Result, before: Result | undefined): void {
  const ms = (value: number, limit: number) => `${value.toFixed(2)}${value > limit ? '!' : ' '}`.padStart(7);
  const draws = `${result.draws}${result.draws > (MOST_DRAWS[name] ?? Number.POSITIVE_INFINITY) ? '!' : ' '}`;
  console.log(
    name.padEnd(20) +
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
