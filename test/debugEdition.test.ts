import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { Facade, GameData, of, openBuiltGame, PATIENCE, shows, until } from '../tools/builtGame';

const ARENA = 2001;

vi.setConfig({ testTimeout: 3 * PATIENCE, hookTimeout: PATIENCE });

let built: Awaited<ReturnType<typeof openBuiltGame>>;

beforeAll(async () => {
  built = await openBuiltGame();
});
afterAll(() => built.close());

/** Presses 工具 or 後台 as soon as the bar of tools is there. The first scene may still close it. */
const opensPage = (button: 'toolBtn' | 'gmBtn') => `(() => {
  const bar = ${Facade}.getMediators().find((one) => one.constructor.name === 'DebugFloatViewMediator');
  if (bar) bar.view.${button}.event('click');
  else zemShared['modules/debug/commands'].DebugFloatCmd.start();
  return !!bar;
})()`;

function logIn(debugPlatform: boolean) {
  built.world.operator.edition.debugPlatform = debugPlatform;
  return built.logIn();
}

it('resets a counter and ends an activity from the operators’ page, and copies a link whose fight plays without a login', async () => {
  const { page, game } = await logIn(true);
  const uses = `${GameData}.profile.getCd(${ARENA}).getValue()`;
  built.world.step(() => built.world.online[0].counter(ARENA).spend(4));
  await until(game, `${uses} === 6`);

  const tool = game.frameLocator('#debugFrame');
  const press = (selector: string) => tool.locator(selector).dispatchEvent('click');
  await until(game, opensPage('toolBtn'));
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
  await until(game, opensPage('gmBtn'));
  await press('button:text("複製連結")');
  await tool.getByText('複製連結：完成').waitFor();
  const link = await tool.locator('textarea').inputValue();
  await page.close();

  const visitor = await built.freshPage();
  const sent: string[] = [];
  visitor.on('request', (request) => sent.push(...(request.url().match(/\w+\.php|api\/.*/) ?? [])));
  visitor.on('websocket', (socket) => socket.on('framesent', ({ payload }) => sent.push(JSON.parse(`${payload}`)[2])));
  await visitor.goto(link);
  await shows(visitor.mainFrame(), 'FightViewMediator');
  expect(sent.filter(Boolean)).toEqual(['replayEntry.php', 'loadFightReplayExternal']);
});

it('pays with the test card, and keeps the form for another try after a wrong password', async () => {
  const { game } = await logIn(true);
  // It comes a moment after the first scene.
  const payments = `[...${Facade}.services.values()].find((one) => one.constructor.name === 'PaymentService')`;
  await until(game, `!!${payments}`);
  await game.evaluate(`${payments}.getPayInfo(${of('conf/GameConfig')}.getShopItemTemplate(1005), 1)`);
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

it('runs no script that somebody has changed on the way', async () => {
  const { page, game } = await logIn(false);
  await shows(game, 'PveSceneViewMediator');
  const isMail = /modules\/common\/mail\.js/;
  const openMail = () => game.evaluate(`zemShared['modules/common/commands'].MailCmd.start()`);
  await page.route(isMail, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: `window.isHarmed = true;${await response.text()}` });
  });
  const failed = page.waitForEvent('console', (message) => message.text().includes('integrity'));
  await openMail();
  await failed;
  await page.unroute(isMail);
  await openMail();
  await shows(game, 'MailViewMediator');
  expect(await game.evaluate('window.isHarmed')).toBeUndefined();
});
