import { expect, it } from 'vitest';
import { remoteFiles } from '../../world/server';
import { writePage } from './page';
import { readProtocol } from './read';

it('names every call with its arguments and answers, and every code with its payload', () => {
  const protocol = readProtocol();
  const methods = protocol.files.flatMap(({ object, methods }) => methods.map((one) => ({ ...one, object })));
  expect(methods).toContainEqual({
    object: 'mailRO',
    name: 'attach',
    args: ['ids: number[]', 'all: boolean'],
    codes: [1713],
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
