import { fileURLToPath } from 'node:url';
import { playwright } from '@vitest/browser-playwright';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { bundledTests } from './tools/bundledTests.ts';
import { loadBundled } from './tools/loadBundled.ts';
import { BROWSER_ARGS, findChromium } from './tools/setup.mjs';
import { target } from './tools/target.ts';

// Vitest groups its failures with this, and Node has it only from version 21 on.
(Map as any).groupBy ??= (items: Iterable<unknown>, keyOf: (item: unknown, i: number) => unknown) => {
  const groups = new Map<unknown, unknown[]>();
  let i = 0;
  for (const item of items) {
    const key = keyOf(item, i++);
    groups.set(key, [...(groups.get(key) ?? []), item]);
  }
  return groups;
};

/** Tests that show screens get their pictures from the world's asset base. */
const worldAssets: Plugin = {
  name: 'world-assets',
  configureServer(server) {
    // Loaded with the first picture, since most tests need none.
    let assets: Promise<typeof import('./world/assets')> | undefined;
    server.middlewares.use('/assets', async (request, response) => {
      assets ??= loadBundled('world/assets/index.ts');
      await (await assets).serveToTests(request.url!.split('?')[0]!, response);
    });
  },
};

/** A busy machine is slow, not broken: only a test that hangs takes this long. */
const PATIENCE = 240_000;

const alias = { '@': fileURLToPath(new URL('./src', import.meta.url)) };
/** For the few tests that load their modules one by one. */
const oxc = { ...target, tsconfig: false };

/** Tests named `*.browser.test.ts` run in a real browser, all others in Node. */
export default defineConfig({
  cacheDir: '.cache/vite',
  resolve: { alias },
  optimizeDeps: { include: ['pixi.js', 'fflate'] },
  test: {
    // Each run bundles its tests anew: what the last one left says nothing.
    fsModuleCache: false,
    projects: [
      {
        resolve: { alias },
        oxc,
        plugins: [bundledTests('node')],
        test: {
          name: 'node',
          server: { deps: { external: [/\.cache\/bundled\//] } },
          environment: 'node',
          isolate: false,
          setupFiles: ['test/renew.ts'],
          testTimeout: PATIENCE,
          hookTimeout: PATIENCE,
          include: ['{src,world,tools,test,unversion}/**/*.test.ts'],
          exclude: ['**/*.browser.test.ts'],
        },
      },
      {
        resolve: { alias },
        oxc,
        optimizeDeps: { include: ['pixi.js', 'fflate'] },
        plugins: [bundledTests('browser'), worldAssets],
        test: {
          name: 'browser',
          isolate: false,
          setupFiles: ['test/renew.ts', 'test/renewPage.ts'],
          sequence: { setupFiles: 'list' },
          include: ['{src,world,test}/**/*.browser.test.ts'],
          testTimeout: PATIENCE,
          hookTimeout: PATIENCE,
          browser: {
            enabled: true,
            headless: true,
            connectTimeout: PATIENCE,
            screenshotFailures: false,
            viewport: { width: 720, height: 1280 },
            provider: playwright({
              launchOptions: {
                executablePath: findChromium(),
                args: BROWSER_ARGS,
              },
            }),
            instances: [{ browser: 'chromium' }],
          },
        },
      },
    ],
  },
});
