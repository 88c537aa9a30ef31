import { beforeAll, expect, it, onTestFinished } from 'vitest';
import { startWorld } from '../../world';
import { remoteFiles } from '../../world/server';
import type { Method } from './Calls';
import { writePage } from './page';
import { isOfGame, type Protocol, readProtocol } from './read';
import { playTranscripts } from './transcript';

let protocol: Protocol;
let methods: (Method & { object: string })[];
beforeAll(() => {
  protocol = readProtocol();
  methods = protocol.files.flatMap(({ object, methods }) => methods.map((one) => ({ ...one, object })));
});

it('names every call with its arguments and answers, and every code with its payload', () => {
  expect(methods).toContainEqual({
    object: 'mailRO',
    name: 'attach',
    args: ['ids: number[]', 'all: boolean'],
    codes: [1713],
    laterCodes: [],
    comment: '',
  });
  expect(protocol.codes).toContainEqual({
    name: '1713',
    optional: false,
    type: '{ ids: number[]; awards: Goods[] }',
    comment: '',
  });
  expect(protocol.codes.map(({ name }) => name)).toContain('103');
  expect(protocol.types.shapes.get('Goods')?.fields.map(({ name }) => name)).toEqual(['id', 'num']);

  const built = Object.entries(remoteFiles).flatMap(([file, { methods, entrance }]) =>
    file.includes('magicCodeRO') ? [] : Object.keys({ ...methods, ...entrance }),
  );
  expect(methods.map(({ name }) => name).sort()).toEqual(built.sort());
  const page = writePage(protocol, { login: [], calls: [] });
  const links = [...page.matchAll(/href="#(\w+)"/g)].map(([, id]) => id);
  expect(links.filter((id) => !page.includes(`id="${id}"`))).toEqual([]);
});

it('names behind a call all that the world answers to it', async () => {
  const world = await startWorld();
  onTestFinished(() => world.stop());
  const client = await world.client();
  const answers: [call: string, code: number][] = [];
  for (const { object, name, args } of methods) {
    if (args.length) continue;
    for (const [code] of await client.call(object, name)) answers.push([`${object}.${name}`, code]);
  }
  let call = '';
  const { login, calls } = await playTranscripts();
  for (const { text, code } of [...login, ...calls]) {
    if (!code) call = text.replace(/^\[\w+,"(\w+)","(\w+)".*/, '$1.$2');
    else if (isOfGame(code)) answers.push([call, code]);
  }
  const known = new Map(methods.map(({ object, name, codes }) => [`${object}.${name}`, codes]));
  expect(answers.length).toBeGreaterThan(100);
  expect(answers.filter(([call, code]) => !protocol.common.has(code) && !known.get(call)?.includes(code))).toEqual([]);
});
