// The built game in a real browser, since frames, origins and links exist nowhere else.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium, type Frame, type Page } from 'playwright-core';
import { afterAll, beforeAll, expect, it, onTestFinished, vi } from 'vitest';
import { build } from '../tools/build';
import { findChromium } from '../tools/setup.mjs';
import { type LocalWorld, startWorld } from '../world';
import { handle } from '../world/assets';
import { type Served, serve } from '../world/http/serve';

const PATIENCE = 120_000;
const ARENA = 2001;

vi.setConfig({ testTimeout: 3 * PATIENCE, hookTimeout: PATIENCE });

const dist = mkdtempSync(join(tmpdir(), 'debug-'));
let world: LocalWorld;
let served: Served;
let browser: Browser;

const EXPOSED = [
  'conf/GameConfig',
  'core/mvc/Facade',
  'model/meta/GameData',
  'model/service/common/account/AccountService',
  'model/service/common/profile/ProfileService',
  'modules/debug/commands',
  'modules/common/commands',
  'view/GameApp',
  'view/screenTable',
];

beforeAll(async () => {
  const args = ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist', '--no-sandbox'];
  browser = await chromium.launch({ executablePath: findChromium(), args });
  const { version, libversion } = await build({ out: dist, exposed: EXPOSED });
  world = await startWorld({ versions: { game: version, engine: libversion } });
  served = await serve(world, { dist, draw: handle });
});

afterAll(async () => {
  await browser.close();
  await served.close();
  await world.stop();
  rmSync(dist, { recursive: true });
});

/** In a browser that knows nothing yet. */
async function freshPage(): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 270, height: 480 } });
  page.setDefaultTimeout(PATIENCE);
  onTestFinished(() => page.close());
  return page;
}

/** This build keeps some classes in one global, by their files. */
const of = (file: string) => `window.zemShared?.['${file}'].${file.split('/').at(-1)}`;
const GameData = of('model/meta/GameData');
const Facade = of('core/mvc/Facade');

const until = (game: Frame, condition: string) => game.waitForFunction(condition, null, { polling: 100 });
const shows = (game: Frame, mediator: string) =>
  until(game, `${Facade}?.getMediators().some((one) => one.constructor.name === '${mediator}')`);

/** Presses 工具 as soon as the bar of tools is there. The first scene may still close it. */
const OPENS_PAGE = `(() => {
  const bar = ${Facade}.getMediators().find((one) => one.constructor.name === 'DebugFloatViewMediator');
  if (bar) bar.view.toolBtn.event('click');
  else zemShared['modules/debug/commands'].DebugFloatCmd.start();
  return !!bar;
})()`;

async function logIn(debugPlatform: boolean) {
  world.operator.edition.debugPlatform = debugPlatform;
  const page = await freshPage();
  const loaded = page.waitForEvent('framenavigated', (frame) => frame.url().includes('index_game'));
  await page.goto(served.url);
  const game = await loaded;
  await shows(game, 'ServerInfoViewMediator');
  const account = `${Facade}.getService(${of('model/service/common/account/AccountService')})`;
  await game.evaluate(`${account}.checkServerCdn(${GameData}.serverData.selected)`);
  await until(game, `${GameData}.inited`);
  return { page, game };
}

it('resets a counter and ends an activity from the operators’ page, and copies a link whose fight plays without a login', async () => {
  const { page, game } = await logIn(true);
  const uses = `${GameData}.profile.getCd(${ARENA}).getValue()`;
  world.step(() => world.online[0].counter(ARENA).spend(4));
  await until(game, `${uses} === 6`);

  const tool = game.frameLocator('#debugFrame');
  const openTool = () => until(game, OPENS_PAGE);
  const press = (selector: string) => tool.locator(selector).dispatchEvent('click');
  await openTool();
  await press('nav :text("次數")');
  await press(`.line:has-text("${ARENA}") button`);
  await until(game, `${uses} === 10`);

  await press('nav :text("活動")');
  await press('.line:has-text("3001") :text("結束")');
  await until(game, `${GameData}.activityData.getActivity(3001).isClosed()`);
  await tool.locator('.line:has-text("3001") :text("已結束")').waitFor();

  await press('nav :text("戰鬥")');
  await press(':text("打一場")');
  await game.locator('#debugFrame').waitFor({ state: 'detached' });
  await openTool();
  await press('button:text("複製連結")');
  await tool.getByText('複製連結：完成').waitFor();
  const link = await tool.locator('textarea').inputValue();
  await page.close();

  const visitor = await freshPage();
  const sent: string[] = [];
  visitor.on('request', (request) => sent.push(...(request.url().match(/\w+\.php|api\/.*/) ?? [])));
  visitor.on('websocket', (socket) => socket.on('framesent', ({ payload }) => sent.push(JSON.parse(`${payload}`)[2])));
  await visitor.goto(link);
  await shows(visitor.mainFrame(), 'FightViewMediator');
  expect(sent.filter(Boolean)).toEqual(['replayEntry.php', 'loadFightReplayExternal']);
});

it('pays with the test card, and keeps the form for another try after a wrong password', async () => {
  const { game } = await logIn(true);
  const profile = `${Facade}.getService(${of('model/service/common/profile/ProfileService')})`;
  await game.evaluate(`${profile}.getPayInfo(${of('conf/GameConfig')}.getShopItemTemplate(1005), 1)`);
  await shows(game, 'DebugPayViewMediator');
  const form = `${Facade}.getMediators().find((one) => one.constructor.name === 'DebugPayViewMediator')`;
  const pay = (password: string) =>
    game.evaluate(`(({ view }) => {
      view.cardInput.text = '8888';
      view.pwdInput.text = '${password}';
      view.confirmBtn.event('click');
    })(${form})`);
  await pay('wrong');
  await game.waitForTimeout(1500);
  expect(await game.evaluate(`!!${form}`)).toBe(true);
  await pay('test');
  await until(game, `!${form}`);
});

it('has neither button nor frame in an ordinary edition, even for who starts its command', async () => {
  const { game } = await logIn(false);
  expect(await game.evaluate(`${of('view/GameApp')}.getInstance().debugBtn`)).toBeNull();
  await game.evaluate(`zemShared['modules/debug/commands'].DebugFloatCmd.start()`);
  await game.locator('script[src*="/modules/debug"]').waitFor({ state: 'attached' });
  await game.waitForTimeout(500);
  const names = await game.evaluate<string[]>(`${Facade}.getMediators().map((one) => one.constructor.name)`);
  expect(names.filter((name) => name.startsWith('Debug'))).toEqual([]);
  expect(await game.locator('iframe').count()).toBe(0);
});

it('loads a later screen with its first opening, and finds each command and page in the script named for it', async () => {
  const { game } = await logIn(false);
  const loaded = () =>
    game
      .locator('script[src*="/modules/"]')
      .evaluateAll((all) => all.map((one) => one.outerHTML.match(/modules\/(.*)\.js/)![1]).sort());
  await shows(game, 'PveSceneViewMediator');
  expect(await loaded()).toEqual(['common', 'login', 'pve']);
  await game.evaluate(`zemShared['modules/common/commands'].MailCmd.start()`);
  await shows(game, 'MailViewMediator');
  expect(await loaded()).toContain('common/mail');

  const { named, found } = await game.evaluate<Record<string, object>>(`(async () => {
    const { screens, pages } = ${of('view/screenTable')};
    const found = {};
    for (const script of Object.keys(zemIndex.needs)) {
      await new Promise((done) => zemEngine.loader.loadScript(script, done));
      for (const key of [...screens.map(({ command }) => command.name), ...pages.keys()]) {
        if (zemIndex.scriptOf[key] === script || !zemIndex.scriptOf[key]) found[key] = script;
      }
    }
    return { named: zemIndex.scriptOf, found };
  })()`);
  expect(found).toEqual(named);
});
