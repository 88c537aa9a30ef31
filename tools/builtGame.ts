// The built game in a real browser, since frames, origins and links exist nowhere else.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type BrowserContextOptions, chromium, type Frame, type Page } from 'playwright-core';
import { onTestFinished } from 'vitest';
import { startWorld } from '../world';
import { handle } from '../world/assets';
import { serve } from '../world/http/serve';
import { build } from './build';
import { findChromium } from './setup.mjs';

export const PATIENCE = 120_000;

const ARGS = ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist', '--no-sandbox'];

const EXPOSED = [
  'core/mvc/Facade',
  'model/meta/GameData',
  'model/service/common/account/AccountService',
  'modules/common/commands',
];

/** The build keeps the exposed classes in one global, by their files. */
export const of = (file: string) => `window.zemShared?.['${file}'].${file.split('/').at(-1)}`;
export const GameData = of('model/meta/GameData');
export const Facade = of('core/mvc/Facade');

export const until = (game: Frame, condition: string) => game.waitForFunction(condition, null, { polling: 100 });
export const shows = (game: Frame, mediator: string) =>
  until(game, `${Facade}?.getMediators().some((one) => one.constructor.name === '${mediator}')`);

/** Builds and serves the game. `exposed`: files of `src` whose classes the test needs beside those of every login. */
export async function openBuiltGame(exposed: string[] = []) {
  const dist = mkdtempSync(join(tmpdir(), 'built-'));
  const browser = await chromium.launch({ executablePath: findChromium(), args: ARGS });
  const { version, libversion } = await build({ out: dist, exposed: [...EXPOSED, ...exposed] });
  const world = await startWorld({ versions: { game: version, engine: libversion } });
  const served = await serve(world, { dist, draw: handle });

  /** In a browser that knows nothing yet. */
  async function freshPage(options: BrowserContextOptions = {}): Promise<Page> {
    const page = await browser.newPage({ viewport: { width: 270, height: 480 }, ...options });
    page.setDefaultTimeout(PATIENCE);
    onTestFinished(() => page.close());
    return page;
  }

  return {
    world,
    url: served.url,
    freshPage,
    async logIn(account = 'player', options?: BrowserContextOptions) {
      const page = await freshPage(options);
      const loaded = page.waitForEvent('framenavigated', (frame) => frame.url().includes('index_game'));
      await page.goto(`${served.url}?account=${account}`);
      const game = await loaded;
      // A new player is in at once, all others choose their server first.
      const server = `${Facade}.getMediators().find((one) => one.constructor.name === 'ServerInfoViewMediator')`;
      await until(game, `${GameData}?.inited || ${server}`);
      const service = `${Facade}.getService(${of('model/service/common/account/AccountService')})`;
      await game.evaluate(`${server} && ${service}.checkServerCdn(${GameData}.serverData.selected)`);
      await until(game, `${GameData}.inited`);
      return { page, game };
    },
    async close() {
      await browser.close();
      await served.close();
      await world.stop();
      rmSync(dist, { recursive: true });
    },
  };
}
