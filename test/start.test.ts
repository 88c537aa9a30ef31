// The minified build from its first page to the scene. Only bytes and orders count here; `npm run bench -- start` has the times.
import sharp from 'sharp';
import { expect, it, onTestFinished } from 'vitest';
import { MOST_BYTES, missing, Phone } from '../bench/start/Phone';
import { serveVisited } from '../bench/start/serveBuild';
import { buildOnce } from '../tools/buildOnce';
import { BROWSER_ARGS } from '../tools/setup.mjs';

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
