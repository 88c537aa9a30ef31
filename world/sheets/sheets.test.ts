import { expect, it } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { findFaults, joinSheets, sheet } from '../game/sheet';
import { sheets, sheetsAsJson } from '.';

it('names only rows that exist, in every sheet', () => {
  expect(findFaults(sheets)).toEqual([]);
});

it('finds a name that leads nowhere, and a row that is there twice', () => {
  const faulty = joinSheets({
    'item/sheets/item.ts': sheet([{ id: 1 }, { id: 2 }]),
    'inn/sheets/item.food.ts': sheet([{ id: 1 }]),
    'shop/sheets/gift.ts': sheet([{ id: 4, day: 1, awards: [], next: 0 }], { awards: 'item', next: 'gift' }, [
      'id',
      'day',
    ]),
    'inn/sheets/gift.inn.ts': sheet([
      {
        id: 4,
        day: 2,
        awards: [
          { id: 2, num: 2 },
          { id: 9, num: 1 },
        ],
      },
    ]),
  });
  expect(findFaults(faulty)).toEqual([
    "inn/sheets/gift.inn.ts: awards of gift 4_2 names item 9, which isn't there",
    'item 1 stands in item/sheets/item.ts and in inn/sheets/item.food.ts',
  ]);
});

it('lets no two events ask for the same deed, nor for one of the lists of the day and the week', () => {
  /** The types of the quests that bring the tools of an event, or raise its pass. */
  const events = [[9], [14], [20], [21], [22], [24], [28], [29]];
  const lists = [2, 3];
  const asked = [...events, lists].flatMap((types) => {
    const own = sheets.get('quests')!.rows.filter(({ type }) => types.includes(type as number));
    return [...new Set(own.map(({ needType }) => needType))];
  });
  expect(asked.length).toBeGreaterThan(events.length);
  expect(asked).toHaveLength(new Set(asked).size);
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
