// A page in a browser that runs the client and its world as one script: for photographs, measures and rough play.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { basename, join } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { rolldown } from 'rolldown';
import { viteImportGlobPlugin } from 'rolldown/experimental';
import { sourceDigest } from './digest';
import { loadBundled } from './loadBundled';
import { BROWSER_ARGS, findChromium, installBrowser, root } from './setup.mjs';
import { target } from './target';

const HTML = `<!doctype html><html lang="zh-Hant"><meta charset="utf-8"><link rel="icon" href="data:,">
<body><script type="module">import('/page.js').then(() => { window.isReady = true; }, reportError);</script>`;

export interface ToolPage {
  tab: Page;
  /** Loads the page anew: nothing is left of what ran in it. */
  reload(): Promise<void>;
  close(): Promise<void>;
}

/** Runs a file ("test/shot.ts") in a browser. What it puts on `window` can be called with `tab.evaluate`. */
export async function openPage(entry: string, args = BROWSER_ARGS): Promise<ToolPage> {
  installBrowser();
  const [browser, folder, assets] = await Promise.all([
    chromium.launch({ executablePath: findChromium(), args }),
    bundle(entry),
    loadBundled<typeof import('../world/assets')>('world/assets/index.ts'),
  ]);
  const server = createServer((request, response) => {
    const path = request.url!.split('?')[0]!;
    if (path.startsWith('/assets/')) return void assets.serveToTests(path.slice('/assets'.length), response);
    if (path === '/') return void response.writeHead(200, { 'content-type': 'text/html' }).end(HTML);
    const file = [folder, join(root, 'public')].map((base) => join(base, path)).find(existsSync);
    if (!file) return void response.writeHead(404).end();
    response.writeHead(200, path.endsWith('.js') ? { 'content-type': 'text/javascript' } : {}).end(readFileSync(file));
  });
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));

  const tab = await browser.newPage({ viewport: { width: 180, height: 390 } });
  const reload = async () => {
    const failed = new Promise<never>((_, fail) => tab.once('pageerror', fail));
    failed.catch(() => {});
    await tab.goto(`http://127.0.0.1:${(server.address() as AddressInfo).port}/`, { timeout: 0 });
    await Promise.race([failed, tab.waitForFunction('window.isReady', null, { polling: 50, timeout: 0 })]);
  };
  const close = async () => {
    await browser.close();
    server.closeAllConnections();
    server.close();
  };
  await reload().catch(async (fault) => {
    await close();
    throw fault;
  });
  return { tab, reload, close };
}

/** Gives the script's folder. It is built only when something has changed. */
async function bundle(entry: string): Promise<string> {
  const dir = join(root, '.cache/pages', basename(entry, '.ts'));
  const mark = join(dir, 'digest');
  const digest = sourceDigest(['src', 'world', 'test', 'tools', 'bench']);
  if (existsSync(mark) && readFileSync(mark, 'utf8') === digest) return dir;
  const build = await rolldown({
    input: join(root, entry),
    platform: 'browser',
    external: /^node:/,
    resolve: { alias: { '@': join(root, 'src') } },
    tsconfig: false,
    transform: { ...target, define: { 'import.meta.env': '{}', 'process.env.NODE_ENV': '"production"' } },
    plugins: [viteImportGlobPlugin({ root })],
    onLog(level, log, handler) {
      if (log.code === 'UNRESOLVED_IMPORT') handler(level, log);
    },
  });
  await build.write({
    dir,
    entryFileNames: 'page.js',
    codeSplitting: false,
    strictExecutionOrder: true,
    keepNames: true,
    cleanDir: true,
  });
  await build.close();
  writeFileSync(mark, digest);
  return dir;
}
