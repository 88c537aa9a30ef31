/// <reference types="vite/types/importMeta.d.ts" />
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it, onTestFinished, vi } from 'vitest';
import { type Ctor, Service } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import '@/model/meta/areas';
import { startWorld, type WorldOptions } from '.';
import type { Pictures } from './art/pictures';
import { claims as pictureClaims } from './assets/find';
import { gallery } from './assets/gallery';
import { type Claim, claimedTwice } from './game/claims';
import { remote } from './game/remote';
import { remoteFiles } from './server';

/** What the remote objects claim twice, in their tables or in what they send at a login. */
async function remoteFaults(more?: WorldOptions['more']) {
  const world = await startWorld({ more });
  onTestFinished(() => world.stop());
  for (const account of ['new', 'player']) await world.client(account);
  const logged = world.lines.filter((line) => / stands in | failed: /.test(line));
  return [...claimedTwice(world.remotes.claims), ...new Set(logged)];
}

it('has each method, switch, kind of goods and field of the login in one place', async () => {
  expect(await remoteFaults()).toEqual([]);
});

it('names both files of what stands in two', async () => {
  const file = 'inn/mailRO.tea.ts';
  const tea = remote({
    methods: { readMail() {}, pourTea() {} },
    fights: { 17: {} },
    profile: () => ({ shared: false }),
    areas: () => ({ demonData: { bossList: [] } }),
  });
  expect((await remoteFaults({ [file]: tea })).sort()).toEqual([
    `demonData.bossList stands in pve/demonRO.ts and in ${file}`,
    `fights 17 stands in pve/demonRO.ts and in ${file}`,
    `mailRO methods readMail stands in mail/mailRO.ts and in ${file}`,
    `profile.shared stands in favor/shareRO.ts and in ${file}`,
  ]);
});

it('has each picture address, word and thing in one place', () => {
  expect(claimedTwice(pictureClaims)).toEqual([]);
});

it('asks the most exact address first, in whatever order the files come, and knows one that stands in two', () => {
  const drawn = (body: string) => () => ({ width: 1, height: 1, body });
  const files = Object.entries<Pictures>({
    any: { files: { '**/*.png': drawn('any'), 'inn/cup_*.png': drawn('twice') } },
    inn: { files: { 'inn/*.png': drawn('inn'), 'inn/cup_*.png': drawn('twice') } },
    tea: { files: { 'inn/pot.png': drawn('pot'), 'inn/p*.png': () => null } },
  });
  for (const order of [files, files.toReversed()]) {
    const { findFile } = gallery(Object.fromEntries(order));
    const found = ['inn/pot.png', 'inn/pan.png', 'maze/pot.png'].map(findFile);
    expect(found).toMatchObject([{ body: 'pot' }, { body: 'inn' }, { body: 'any' }]);
  }
  expect(claimedTwice(gallery(Object.fromEntries(files)).claims)).toEqual([
    'address inn/cup_*.png stands in any and in inn',
  ]);
});

const sources = (readdirSync('world', { recursive: true }) as string[])
  .filter((file) => /(?<!\.test)\.ts$/.test(file))
  .map((file) => ({ file: file.replaceAll('\\', '/'), text: readFileSync(join('world', file), 'utf8') }));

it('saves each area under a name of its own', () => {
  const claims = sources.flatMap(({ file, text }) =>
    [...text.matchAll(/^[^*\n]*= (area|shared)(?:<.*>)?\(\s*'([^']+)'/gm)].map(
      ([, kind, name]): Claim => [`${kind} ${name}`, file],
    ),
  );
  expect(claims).toContainEqual(['area bag', 'game/Bag.ts']);
  expect(claimedTwice(claims)).toEqual([]);
});

it('finds every remote object by the name of its file', () => {
  const written = sources.filter(({ text }) => /^export default remote\(/m.test(text));
  expect(written.map(({ file }) => file.replace('features/', '')).sort()).toEqual(Object.keys(remoteFiles));
});

/** A service may be a chain of classes, each in a file of its name: the one that has the handler is meant. */
function fileOf(service: object, handler: { name: string }): string {
  let owner = service;
  while (owner && !Object.hasOwn(owner, handler.name)) owner = Object.getPrototypeOf(owner);
  return `${(owner ?? service).constructor.name}.ts`;
}

it('gives each answer to one service of the client', () => {
  const claims: Claim[] = [];
  const owners = new Map<number, Service>();
  const onRpc = vi.spyOn(Service.prototype, 'onRpc').mockImplementation(function (this: Service, code, handler) {
    // The debug tool passes all its answers on to its page, and then takes some of them over itself.
    if (this.constructor.name === 'MagicCodeService' && owners.get(code) === this) return;
    owners.set(code, this);
    claims.push([`answer ${code}`, fileOf(this, handler)]);
  });
  onTestFinished(() => onRpc.mockRestore());
  const classes = Object.values(import.meta.glob<object>('../src/{model,modules}/**/*Service.ts', { eager: true }))
    .flatMap(Object.values)
    .filter((value): value is Ctor<Service> => value?.prototype instanceof Service);
  testGame(...classes.filter((one) => !classes.some((other) => other.prototype instanceof one)));
  expect(claims).toContainEqual(['answer 1711', 'MailService.ts']);
  expect(claimedTwice(claims)).toEqual([]);
});
