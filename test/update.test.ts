import { afterAll, afterEach, beforeAll, expect, it, vi } from 'vitest';
import { Facade, GameData, of, openBuiltGame, PATIENCE, shows, until } from '../tools/builtGame';

vi.setConfig({ testTimeout: 3 * PATIENCE, hookTimeout: PATIENCE });

let built: Awaited<ReturnType<typeof openBuiltGame>>;
/** The one that was built. The world has the files of any other only while it runs it. */
let version: string;
beforeAll(async () => {
  built = await openBuiltGame();
  version = built.world.versions.game;
});
afterEach(() => {
  built.world.versions.game = version;
});
afterAll(() => built.close());

const plays = (name: string) => `${GameData}?.inited && zem.ClientConfig.version === '${name}'`;

it('takes whoever plays into the version that the server runs, with an engine and pictures of the same day', async () => {
  const { world } = built;
  const { game } = await built.logIn();
  world.versions.game = '2.0.0';
  world.operator.stamp = () => 'today';
  await world.restart();
  await until(game, plays('2.0.0'));
  const scripts = await game.evaluate<string[]>(`[...document.scripts].map(({ src }) => src.split('/assets/')[1])`);
  expect(scripts).toEqual(expect.arrayContaining(['unversion/framework.js?today', '2.0.0/zem.max.js?today']));
  expect(await game.evaluate('zem.ClientConfig.timesign')).toBe('today');
});

it.each([
  ['the server greets with it', false],
  ['the entry data name it, too', true],
])('lets a player in as soon as a version that is nowhere has been taken back: %s', async (_, isNamed) => {
  const { world } = built;
  const { page, game } = await built.logIn();
  await page.route('**/9.9.9/**', (route) => route.fulfill({ status: 404 }));
  await page.route('**/kvtLogin.php*', async (route) => {
    const entry = await (await route.fetch()).json();
    await route.fulfill({ json: isNamed ? entry : { ...entry, version } });
  });
  world.versions.game = '9.9.9';
  const told = isNamed
    ? page.waitForEvent('dialog').then((alert) => alert.accept())
    : shows(game, 'ServerInfoViewMediator');
  await world.restart();
  await told;
  world.versions.game = version;
  if (!isNamed) {
    const account = `${Facade}.getService(${of('model/service/common/account/AccountService')})`;
    await game.evaluate(`${account}.checkServerCdn(${GameData}.serverData.selected)`);
  }
  await until(game, plays(version));
});
