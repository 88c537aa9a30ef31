import { expect, it } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { findFaults, type Sheet, sheet } from '../game/sheet';
import { sheets, sheetsAsJson } from '.';

it('names only rows that exist, in every sheet', () => {
  expect(findFaults(sheets)).toEqual([]);
});

it('finds a name that leads nowhere, and a row that is there twice', () => {
  const faulty = new Map<string, Sheet>([
    ['item', sheet([{ id: 1 }, { id: 1 }])],
    [
      'gift',
      sheet(
        [
          {
            id: 5,
            awards: [
              { id: 1, num: 2 },
              { id: 9, num: 1 },
            ],
            next: 0,
          },
        ],
        { awards: 'item', next: 'gift' },
      ),
    ],
  ]);
  expect(findFaults(faulty)).toEqual(['item 1 is there twice', "gift 5: awards names item 9, which isn't there"]);
});

it('gives the client every row by the keys that it asks with', () => {
  GameConfig.load(JSON.parse(sheetsAsJson()));
  const getters = GameConfig as unknown as Record<string, ((...keys: unknown[]) => { id: unknown } | null) | undefined>;
  for (const [name, { rows, keys }] of sheets) {
    const getter = getters[`get${name[0].toUpperCase()}${name.slice(1)}Template`];
    if (!getter) continue;
    for (const row of rows)
      expect(getter(...keys.map((key) => row[key])), `${name} ${row[keys[0]]}`).toMatchObject(row);
  }
});
