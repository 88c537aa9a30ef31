import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { afterAll, expect, it } from 'vitest';
import { Memory } from '../game/Memory';
import { fileStore, ownFile } from './fileStore';

const folder = mkdtempSync(join(tmpdir(), 'save-'));
afterAll(() => rmSync(folder, { recursive: true }));

it('gives each running world a file of its own, and that of a world that has died to the next', async () => {
  const file = join(folder, 'save.json');
  // It noted the id of its process, which is another one by now.
  writeFileSync(`${file}.lock`, String(process.pid));
  expect([await ownFile(file), await ownFile(file)]).toEqual([file, join(folder, 'save.2.json')]);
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

it('keeps each save that it can’t read, and tells where', async () => {
  const own = join(folder, 'unreadable');
  const file = join(own, 'save.json');
  const told: string[] = [];
  const load = async () => {
    // What is set aside has the time in its name, and no two worlds start within a millisecond.
    await setTimeout(2);
    await new Memory(fileStore(file, (line) => told.push(line))).load();
  };
  await load();
  expect(told).toEqual([]);
  mkdirSync(own);
  for (const text of ['', '{"roles":']) {
    writeFileSync(file, text);
    await load();
    const aside = told.at(-1)!.split(': ').at(-1)!;
    expect(readFileSync(aside, 'utf8')).toBe(text);
  }
  // What is no file at all can't even be opened.
  mkdirSync(file);
  await load();
  expect(readdirSync(own)).toHaveLength(3);
});
