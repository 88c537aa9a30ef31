import { expect, it } from 'vitest';
import { FeatureTemplate } from '@/conf/feature/FeatureTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { findFaults, joinSheets, type SheetPart, sheet } from '../game/sheet';
import { row, sheets, sheetsAsJson } from '.';

/** As the client finds it; undefined where it doesn't know the sheet. */
function templateOf(name: string, row: Record<string, unknown>): object | null | undefined {
  const getters = GameConfig as unknown as Record<string, ((...keys: unknown[]) => object | null) | undefined>;
  const getter = getters[`get${name[0].toUpperCase()}${name.slice(1)}Template`];
  return getter?.(...sheets.get(name)!.keys.map((key) => row[key as string]));
}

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

it('asks for each deed in one place alone, of all that runs side by side', () => {
  /** By their types: the story with its side lines, clues and deliveries, which bring their own people and places. */
  const story = [1, 5, 7, 10, 11, 17, 27];
  /** The week's list belongs to the day's, and the daily training to the great one. */
  const partOf: Record<number, number> = { 3: 2, 13: 12 };
  const askedBy = new Map<unknown, Set<number>>();
  for (const { type, needType } of sheets.get('quests')!.rows as { type: number; needType: string }[]) {
    if (story.includes(type)) continue;
    askedBy.set(needType, (askedBy.get(needType) ?? new Set()).add(partOf[type] ?? type));
  }
  expect(askedBy.size).toBeGreaterThan(50);
  expect([...askedBy].filter(([, types]) => types.size > 1)).toEqual([]);
});

it('says what each feature is that a new level announces', () => {
  GameConfig.load(JSON.parse(sheetsAsJson()));
  const announced = Array.from({ length: 60 }, (_, level) => FeatureTemplate.getFeaturePreviewArray(level)).flat();
  expect(announced).toContain(18001);
  expect(announced.filter((id) => !GameConfig.getFeatureTemplate(id)!.featureDesc)).toEqual([]);
});

it('gives the client every row by the keys that it asks with', () => {
  GameConfig.load(JSON.parse(sheetsAsJson()));
  for (const [name, { rows, keys }] of sheets) {
    for (const row of rows) {
      const template = templateOf(name, row);
      if (template !== undefined) expect(template, `${name} ${row[keys[0]]}`).toMatchObject(row);
    }
  }
});

it('sends nobody for a thing to an area that neither has it as its own nor awards it', () => {
  GameConfig.load(JSON.parse(sheetsAsJson()));
  const awardsIn = (value: unknown): number[] =>
    value instanceof AwardItem ? [value.id] : value instanceof Object ? Object.values(value).flatMap(awardsIn) : [];
  /** "area id" of each thing that an area has, and "feature id" → area of each way. */
  const dealt = new Set<string>();
  const areas = new Map<string, string>();
  for (const [name, { rows, files, keys }] of sheets) {
    for (const [i, row] of rows.entries()) {
      const area = files[i].split('/').at(-3)!;
      areas.set(`${name} ${row[keys[0]]}`, area);
      for (const id of name === 'item' ? [row.id] : awardsIn(templateOf(name, row))) dealt.add(`${area} ${id}`);
    }
  }
  const leadsThere = (id: number, way: string) => {
    const { feature } = row('questsPath', way)!;
    return dealt.has(`${areas.get(feature ? `feature ${feature}` : `questsPath ${way}`)} ${id}`);
  };
  const parts = import.meta.glob<SheetPart>('../features/*/sheets/item*.ts', { eager: true, import: 'default' });
  const wrong = Object.values(parts).flatMap(({ rows = [] }) =>
    rows.flatMap(({ id, name, path = [] }) => {
      const ways = path.map((entry: string) => /^1#(\w+)/.exec(entry.replace('arenaTotal', 'arena'))?.[1]);
      // The market names its wares itself.
      return ways
        .filter((way: string) => way && (way === 'shop' || !leadsThere(id, way)))
        .map((way: string) => `${name}: ${way}`);
    }),
  );
  expect(wrong).toEqual([]);
});

it('tells of each currency, and of all that a price names, where it comes from', () => {
  GameConfig.load(JSON.parse(sheetsAsJson()));
  const CURRENCY = 101;
  const columns = [...sheets].flatMap(([name, { keys }]) =>
    GameConfig.getSheetList(name as 'item', keys[0] as 'id').flatMap((row) => Object.values(row).flat()),
  );
  const priced = new Set(columns.flatMap((value) => (value instanceof ConsumeItem ? value.id : [])));
  expect(priced.size).toBeGreaterThan(50);
  const items = GameConfig.getSheetList('item', 'id');
  const untold = items.filter(({ id, category, path }) => (category === CURRENCY || priced.has(id)) && !path.length);
  expect(untold.map(({ name }) => name)).toEqual([]);
});
