// The minified build from its first page to the scene. Only bytes and orders count here; `npm run bench -- start` has the times.
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { expect, it, onTestFinished } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { MOST_BYTES, missing, Phone } from '../bench/start/Phone';
import { serveBuild, serveVisited } from '../bench/start/serveBuild';
import { buildOnce } from '../tools/buildOnce';
import { BROWSER_ARGS } from '../tools/setup.mjs';
import { openFight } from '../world/features/fight/fights';
import { rowsOf } from '../world/sheets';

/** The classes of what shows, as far as the browser finds their fields by name instead of by place. */
const SLOW_NODES = `(() => {
  const all = (node) => [node, ...node.children.flatMap(all)];
  return all(zemEngine.Stage.root).filter((node) => !%HasFastProperties(node)).map((node) => node.constructor.name);
})()`;

it('draws the scene within its budget of bytes, and loads next to nothing the second time', async () => {
  const served = await serveVisited(await buildOnce());
  const phone = await Phone.open([...BROWSER_ARGS, '--js-flags=--allow-natives-syntax']);
  onTestFinished(() => phone.close().then(() => served.close()));

  let entropy = 0;
  let slow: string[] = [];
  const first = await phone.visit(served.url, null, async (page) => {
    ({ entropy } = await sharp(await page.screenshot({ timeout: 0 })).stats());
    slow = await page.frames().at(-1)!.evaluate(SLOW_NODES);
  });
  expect(first.faults).toEqual([]);
  expect(entropy, 'the build has kept all that the renderer needs').toBeGreaterThan(6);
  expect(slow, 'the browser keeps these as dictionaries').toEqual([]);
  expect(first.hurried, missing(first)).toBeUndefined();
  const grown = `\`npm run bench -- start list\` shows what has grown. ${missing(first)}`;
  expect(first.bytes, grown).toBeLessThanOrEqual(MOST_BYTES.first);

  const beforeTap = first.requests.filter(({ start }) => start < first.tap).map(({ path }) => path.split('/').at(-1));
  expect(beforeTap).toEqual(expect.arrayContaining(['config.json', 'common.js', 'pve.js', 'icon.json']));
  const loaded = first.requests.map(({ path }) => path);
  expect(loaded).not.toContain('/assets/feature/icon/1001@2x.png');
  expect(loaded, 'the page shows it before').not.toContain('/assets/login/bg/default.jpg');

  expect((await phone.visit(served.url)).bytes).toBeLessThanOrEqual(MOST_BYTES.second);
}, 600_000);

/** Longer than a test may take. */
const HELD_BACK_MS = 600_000;

const IDLE_SCENE = rowsOf('pveScene').find(({ hangUp }) => hangUp)!.id;
const ROBBER = 10050021;

/** The scene in which a player finds himself, what has led him there before he closed the game, and where the line breaks now. */
it.each<[scene: string, account: string, way?: [remote: string, method: string, ...args: unknown[]][], cut?: string]>([
  ['PveSceneView', 'new'],
  ['PveSceneView', 'player'],
  [
    'ClanForestSceneView',
    'player',
    [
      ['clanRO', 'refreshForest', 1],
      ['clanRO', 'enterForest'],
    ],
  ],
  [
    'MazeSceneView',
    'player',
    [
      ['mazeRO', 'refreshTheMaze', 2001, 1],
      ['mazeRO', 'enter', 2001, 1],
    ],
  ],
  ['PveHangUpSceneView', 'player', [['pveRO', 'enterHangUpScene', IDLE_SCENE, false]], 'areaGetChatMsg'],
])(
  'comes to %s as %s without ever standing still for a file',
  async (scene, account, way = [], cut = '') => {
    const served = await serveBuild(await buildOnce(), { runs: true });
    const phone = await Phone.open();
    onTestFinished(() => phone.close().then(() => served.close()));
    const { world } = served;
    const mate = await world.client('mate');
    await mate.call('chatRO', 'chatMsg', { channel: 1, content: '今晚見 $3' });
    if (way.length) {
      const before = await world.client(account);
      for (const call of way) await before.call(...call);
      before.close();
    }
    if (cut) world.faults.aim('cutBefore', cut);
    // A new player is named, and his story begins, without what comes later.
    if (account === 'new') world.faults.files.set('config.later', HELD_BACK_MS);

    const lookAround = async (page: Page) => {
      const shows = (view: string) => page.waitForFunction(`top.tellViews().includes('${view}')`, null, { timeout: 0 });
      const tap = async (name: string) => {
        const { x, y } = await page.evaluate<{ x: number; y: number }>(`top.placeOf('${name}')`);
        await page.mouse.click(x, y);
      };
      await shows(scene);
      if (way.length) return;
      if (account === 'new') {
        await shows('NameView');
        await tap('okBtn');
        return shows('DramaView');
      }
      const player = world.player(account, '1');
      world.step(() => player.openFeatures([FeatureId.GU_RUMORS]));
      await tap(`feature${FeatureId.CLAN}`);
      await shows('NewClanView');
      world.step(() => openFight(player, 14, ROBBER));
      await shows('FightFormationView');
    };
    const { hurried, faults } = await phone.visit(served.url, null, lookAround, account);
    expect([hurried, faults]).toEqual([undefined, []]);
  },
  300_000,
);
