import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { shellFile } from '../world/http/shell';
import { buildIfChanged, MOST_A_SCREEN } from './build';
import { buildOnce } from './buildOnce';
import { keysOf } from './tables';

it('keeps one copy of every class, in the first script that needs it', async () => {
  const { dist, version, sizes } = await buildOnce({ minify: false });
  const filesWith = (name: string) =>
    Object.keys(sizes)
      .filter((file) =>
        new RegExp(`^[^*\\n]*(\\bclass ${name}\\b|\\b${name} = class\\b)`, 'm').test(
          readFileSync(join(dist, file), 'utf8'),
        ),
      )
      .map((file) => file.replace(`${version}/`, ''));

  expect(filesWith('Sprite')).toEqual(['unversion/framework.js']);
  expect(filesWith('Facade')).toEqual(['zem.max.js']);
  expect(filesWith('MainView')).toEqual(['modules/common.js']);
  // A feature's service and what only it needs cost the start nothing, though code of the start calls it.
  expect(filesWith('InnService')).toEqual(['modules/rest.js']);
  expect(filesWith('MailView')).toEqual(['modules/common/mail.js']);
  // What several features share lies with the rest of its folder, or alone if it is large.
  expect(filesWith('FightTitleView')).toEqual(['modules/shared/fight.js']);
  expect(filesWith('CareerDetailView')).toEqual(['modules/shared/CareerDetailView.js']);
  expect(readFileSync(join(dist, version, 'modules/common/mail.js'), 'utf8')).toMatch(/addLayouts\(.*"MailView":/);
});

it('keeps a build for whoever wants the same, and for nobody else', async () => {
  const out = mkdtempSync(join(tmpdir(), 'build-'));
  onTestFinished(() => rmSync(out, { recursive: true }));
  const { dist, version } = await buildOnce({ minify: false });
  cpSync(dist, out, { recursive: true });
  rmSync(join(out, version), { recursive: true });
  const hasGame = () => existsSync(join(out, version, 'zem.max.js'));
  await buildIfChanged({ out, minify: false });
  expect(hasGame()).toBe(false);
  await buildIfChanged({ out });
  expect(hasGame()).toBe(true);
});

/** What Chrome 70 or iOS 13.4 lacks, the build leaves as it is, and `built-ins.ts` doesn't bring. A single look-behind ends a script. */
const TOO_NEW = new RegExp(
  [
    /\(\?<[=!]/,
    /(?<![\w.$])\d+n\b/,
    /\bPromise\.(allSettled|any|try|withResolvers)\b/,
    /\b(Object|Map)\.groupBy\b|\bArray\.fromAsync\b|\bAbortSignal\.\w+/,
    /\b(structuredClone|WeakRef|FinalizationRegistry|AggregateError|BigInt|SharedArrayBuffer|requestIdleCallback)\b/,
    /\b(extends|new) EventTarget\b/,
    /\.(isWellFormed|toWellFormed|isSubsetOf|isSupersetOf|isDisjointFrom|symmetricDifference)\(/,
    /\.(replaceChildren|randomUUID|throwIfAborted|showModal|checkVisibility|roundRect|getAnimations|timeOrigin)\b/,
    /\b(font|actual)BoundingBox/,
  ]
    .map(({ source }) => source)
    .join('|'),
);

it('lets no first opening of a screen load too much, and needs no newer phone than the README says', async () => {
  const { dist, openings, sizes } = await buildOnce();
  const notices = readFileSync(join(dist, 'notices.txt'), 'utf8');
  for (const name of ['pixi.js', 'fflate', 'colord']) expect(notices).toMatch(new RegExp(`^${name} [\\d.]+ \\(`, 'm'));
  expect(openings['common/mail']).toBeGreaterThan(0);
  expect(Object.entries(openings).filter(([, size]) => size > MOST_A_SCREEN)).toEqual([]);
  const scripts = Object.keys(sizes).filter((file) => file.endsWith('.js'));
  const texts = scripts.map((file) => readFileSync(join(dist, file), 'utf8'));
  // Whoever tries the game on an old phone meets these first.
  for (const page of ['page.js', 'gm/page.js']) texts.push(String((await shellFile(page))!.body));
  const found = texts.flatMap((text) => TOO_NEW.exec(text)?.[0] ?? []);
  expect([scripts.length > 100, found]).toEqual([true, []]);
});

it.each([
  ["import { ACmd, BCmd } from '../commands';\nbyHand(ACmd, () => BCmd.start()) // not CCmd", ['ACmd']],
  ['page(12, make), page<Hero>([3, TAB], make), list.page(7, 8)', ['12', '3', '45']],
])('reads what a table claims: %s', (table, keys) => {
  expect(keysOf('some', table, 'export const TAB = 45;')).toEqual(keys);
});

it('refuses a page whose id it cannot read', () => {
  expect(() => keysOf('some', 'page(Tabs.FIRST, make)')).toThrow('needs a number');
});
