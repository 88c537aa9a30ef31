// The built game in a real browser, since frames, origins and links exist nowhere else.
import { type BrowserContextOptions, chromium, type Frame, type Page } from 'playwright-core';
import { onTestFinished } from 'vitest';
import { serveBuild } from '../bench/start/serveBuild';
import { buildOnce } from './buildOnce';
import { findChromium } from './setup.mjs';

export const PATIENCE = 120_000;

const ARGS = ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist', '--no-sandbox'];

/** Files of `src` whose classes the tests need. They are the same for all, since these share the build. */
const exposed = [
  'conf/GameConfig',
  'core/mvc/Facade',
  'model/meta/GameData',
  'model/service/common/account/AccountService',
  'modules/common/commands',
  'modules/debug/commands',
  'view/GameApp',
  'view/screenTable',
];

/** The build keeps the exposed classes in one global, by their files. */
export const of = (file: string) => `window.zemShared?.['${file}'].${file.split('/').at(-1)}`;
export const GameData = of('model/meta/GameData');
export const Facade = of('core/mvc/Facade');

export const until = (game: Frame, condition: string) => game.waitForFunction(condition, null, { polling: 100 });
export const shows = (game: Frame, mediator: string) =>
  until(game, `${Facade}?.getMediators().some((one) => one.constructor.name === '${mediator}')`);

export async function openBuiltGame() {
  const { world, url, close } = await serveBuild(await buildOnce({ exposed }));
  const browser = await chromium.launch({ executablePath: findChromium(), args: ARGS });

  /** In a browser that knows nothing yet. */
  async function freshPage(options: BrowserContextOptions = {}): Promise<Page> {
    const page = await browser.newPage({ viewport: { width: 270, height: 480 }, ...options });
    page.setDefaultTimeout(PATIENCE);
    onTestFinished(() => page.close());
    return page;
  }

  return {
    world,
    url,
    freshPage,
    async logIn(account = 'player', options?: BrowserContextOptions) {
      const page = await freshPage(options);
      const loaded = page.waitForEvent('framenavigated', (frame) => frame.url().includes('index_game'));
      await page.goto(`${url}?account=${account}`);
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
      await close();
    },
  };
}
