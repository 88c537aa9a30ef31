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
  methods = protocol.files.flatMap(({ object, methods }) => methods.map((one) => Object.assign(one, { object })));
});

it('names every call with its arguments and answers, and every code with its payload', () => {
  expect(methods).toContainEqual(
    expect.objectContaining({
      object: 'mailRO',
      name: 'attach',
      args: ['ids: number[]', 'all: boolean'],
      codes: [1713],
    }),
  );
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
  const free = Number(/A new area begins with (\d+)/.exec(page)![1]);
  const near = protocol.codes.filter(({ name }) => Math.abs(Number(name) - free) < 100);
  expect([free > 0, near]).toEqual([true, []]);
});

it('tells the answer of a call from all else that comes with it', () => {
  const answersOf = (call: string) => {
    const method = methods.find(({ object, name }) => `${object}.${name}` === call)!;
    return protocol.answers.get(method);
  };
  const cases: Record<string, number[]> = {
    'mailRO.attach': [1713],
    // What the server also sends has the same form.
    'profileRO.create': [996],
    // Twins are made by one function.
    'commonActivityRO.receiveTotalLogin': [46209],
    'circleLuckyWheelRO.turnLuckyWheelOnce': [53011],
    'dragonRO.upgradeStar': [21125],
    // The client hears of it by a notification, and refusals are no answer.
    'teamRO.createTeam': [14004],
    // Who is put out hears of it by a code of his own.
    'teamRO.kickOut': [14013],
    'yamaRO.attackPoint': [1108],
  };
  expect(Object.fromEntries(Object.keys(cases).map((call) => [call, answersOf(call)]))).toEqual(cases);

  const codes = new Map(protocol.codes.map((code) => [Number(code.name), code]));
  const mistakable = methods.filter((method) => {
    const bare = protocol.answers
      .get(method)!
      .flatMap((code) => (codes.get(code)?.comment ? [] : codes.get(code)?.type));
    return new Set(bare).size < bare.length;
  });
  expect(mistakable.map(({ name }) => name)).toEqual([]);
});

it('has an answer that ends each request for which the client waits', () => {
  expect(protocol.endless).toEqual([]);
});

it('tells of a record what the server sends, and nothing that only the client keeps there', () => {
  const { shapes } = protocol.types;
  const cases: [record: string, sent: string, kept: string][] = [
    ['RoleRecord', 'x', 'followRole'],
    ['MazePointRecord', 'flags', 'path'],
    // What one object of the client tells of stands in the fields of another.
    [
      protocol.types.shapes.get('RoleAnswer')!.fields.find(({ name }) => name === 'activityData')!.type,
      'bankId',
      'bank',
    ],
  ];
  for (const [record, sent, kept] of cases) {
    const fields = shapes.get(record)!.fields.map(({ name }) => name);
    expect([record, fields.includes(sent), fields.includes(kept)]).toEqual([record, true, false]);
  }
  expect(protocol.codes.find(({ name }) => name === '65408')!.type).not.toContain('hasBuyCount');
  expect([...shapes.values()].filter(({ comment }) => /\bEvents?:/.test(comment))).toEqual([]);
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
