// npm run shot -- MailCmd ['context']: opens one screen against a world of its own and photographs it on the shortest
// and on the tallest stage, side by side. The picture lies in .cache/shots.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join, relative } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import type { Shot } from '../test/shot';
import { sourceDigest } from './digest';
import { findChromium, installBrowser, root } from './setup.mjs';

const HELP = `npm run shot -- [command] [context] [options]
  MailCmd                        a screen without a context
  ClanCmd 7001                   the context is any expression; it can use GameData, GameConfig, TabContext …
  --tap nameOrLabel              taps before the picture; can be given again
  --do 'GameData.profile.vip=9'  any step; steps run in their order, "tap:name" and "wait:ms" are steps, too
  --fight arts:3:420             a fight of the world by its name, seed and frame; hand:3:choice waits for the player
  --account new                  who plays ("player" has played for long)
  --height 1480                  one height instead of 1280 and 1580
  --whole                        with the main view and the scene below
  --name file                    name of the picture
  --all                          small pictures of all screens that open without a context, and what is wrong with them`;

const { values, positionals, tokens } = parseArgs({
  allowPositionals: true,
  tokens: true,
  options: {
    tap: { type: 'string', multiple: true },
    do: { type: 'string', multiple: true },
    fight: { type: 'string' },
    account: { type: 'string', default: 'player' },
    height: { type: 'string' },
    whole: { type: 'boolean', default: false },
    name: { type: 'string' },
    all: { type: 'boolean' },
    help: { type: 'boolean' },
  },
});
if (values.help || !(positionals.length || values.whole || values.do || values.all || values.fight)) {
  console.log(HELP);
  process.exit(1);
}

const [command = '', context = ''] = positionals;
const steps = tokens.flatMap((token) => {
  if (token.kind !== 'option') return [];
  return token.name === 'tap' ? `tap:${token.value}` : token.name === 'do' ? token.value! : [];
});
const shot: Shot = {
  command,
  context,
  steps,
  account: values.account,
  whole: values.whole,
  fight: values.fight,
  heights: values.height ? [Number(values.height)] : [1280, 1580],
};

installBrowser();
const folder = `${root}.cache/shots`;
// The browser starts while the page is built.
const starting = chromium.launch({
  executablePath: findChromium(),
  args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist', '--no-sandbox'],
});
const drawing = import('../world/assets');
const page = await buildPage();
const server = createServer(async (request, response) => {
  const path = decodeURIComponent(request.url!.split('?')[0]!);
  const file = path.startsWith('/assets/') ? await (await drawing).handle(path.slice(8)) : readPage(path);
  response.writeHead(file ? 200 : 404, { 'content-type': file?.type ?? 'text/plain' });
  response.end(file?.body);
});
await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
const browser = await starting;
let code = 0;
try {
  const tab = await browser.newPage({ viewport: { width: 720, height: 1580 } });
  tab.on('console', (line) => console.log(line.text()));
  tab.on('pageerror', (fault) => console.log(fault.stack));
  await tab.goto(`http://127.0.0.1:${(server.address() as AddressInfo).port}/`);
  await tab.waitForFunction('window.shot');
  if (values.all) {
    const { sheets, report } = await tab.evaluate((account) => (window as any).tour(account), values.account);
    console.log(report.join('\n'));
    for (const [i, sheet] of sheets.entries()) save(`all-${i + 1}`, sheet);
  } else {
    save(
      values.name ?? (command || values.fight?.replaceAll(':', '-') || 'whole'),
      await tab.evaluate((wanted) => (window as any).shot(wanted), shot),
    );
  }
} catch (fault) {
  console.error(`${fault}`.replace(/\n\s+at .*/g, ''));
  code = 1;
}
await browser.close();
server.closeAllConnections();
process.exit(code);

function save(name: string, picture: string): void {
  const file = join(folder, `${name}.png`);
  mkdirSync(folder, { recursive: true });
  writeFileSync(file, Buffer.from(picture.replace(/^.*,/, ''), 'base64'));
  console.log(relative(process.cwd(), file));
}

/** The client and its world as one script; built only when something has changed. */
async function buildPage(): Promise<string> {
  const out = `${root}.cache/shots/page`;
  const digest = sourceDigest(['src', 'world', 'test', 'tools']);
  try {
    if (readFileSync(join(out, 'digest'), 'utf8') === digest) return out;
  } catch {
    // Nothing is built yet.
  }
  const { build } = await import('vite');
  await build({
    root,
    configFile: false,
    logLevel: 'error',
    publicDir: false,
    resolve: { alias: { '@': join(root, 'src') } },
    build: {
      outDir: out,
      assetsDir: 'code',
      emptyOutDir: true,
      minify: false,
      target: 'esnext',
      reportCompressedSize: false,
      rolldownOptions: { input: `${root}test/shot.ts`, output: { entryFileNames: 'shot.js', keepNames: true } },
    },
  });
  writeFileSync(join(out, 'digest'), digest);
  return out;
}

function readPage(path: string): { type: string; body: string | Buffer } | null {
  if (path === '/') {
    const html =
      '<!doctype html><meta charset="utf-8"><link rel="icon" href="data:,"><body><script type="module" src="/shot.js"></script>';
    return { type: 'text/html', body: html };
  }
  if (path.startsWith('/font/')) return { type: 'font/woff2', body: readFileSync(join(root, 'public', path)) };
  try {
    return { type: 'text/javascript', body: readFileSync(join(page, path)) };
  } catch {
    return null;
  }
}
