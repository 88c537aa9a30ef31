import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it } from 'vitest';
import { fileStore, ownFile } from './fileStore';

const folder = mkdtempSync(join(tmpdir(), 'save-'));
afterAll(() => rmSync(folder, { recursive: true }));

it('gives each running world a file of its own, and that of a world that has died to the next', () => {
  const file = join(folder, 'save.json');
  const NOBODY = 2 ** 30;
  writeFileSync(`${file}.lock`, String(NOBODY));
  expect([ownFile(file), ownFile(file)]).toEqual([file, join(folder, 'save.2.json')]);
});

it('tells once that nothing can be saved, and saves again when it can', async () => {
  const told: string[] = [];
  const blocked = join(folder, 'blocked');
  writeFileSync(blocked, '');
  const store = fileStore(join(blocked, 'save.json'), (line) => told.push(line));
  await store.write('1');
  await store.write('2');
  expect(told).toEqual([expect.stringContaining("The world can't be saved: ")]);
  rmSync(blocked);
  await store.write('3');
  expect(await store.read()).toBe('3');
});
