/*
 * Loads small hand-made sheets into the one shared `GameConfig` and checks what its getters,
 * lists, groups and maps give back, then how constants are parsed and awards merged on top of
 * them. The tables, the text fixer and the hook for later sheets outlive a single test, so a test
 * first loads its own data and hooks are put back afterwards. Templates are built on first read
 * and kept, which is why several tests read the same record twice around a change.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { AwardItem } from '@/conf/item/AwardItem';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { setFaultSink } from '@/engine';
import { ConstantTemplate } from './ConstantTemplate';
import { GameConfig } from './GameConfig';
import { Sheet } from './Sheet';
import { VipGiftTemplate } from './shop/VipGiftTemplate';
import { Template } from './Template';

const item = (id: number, color = 0) => ({ id, name: `item ${id}`, color });

/**
 * Makes a new object at each call, so `GameConfig.load` never takes it for the file it already
 * has. Every sheet not named here is emptied, except `item`, which has three records unless the
 * caller brings its own.
 */
function load(sheets: Record<string, object[]>) {
  GameConfig.load({ item: [item(1, 2), item(2, 5), item(3, 5)], ...sheets });
}

afterEach(() => {
  Template.fieldReplaceDelegate = null;
});

describe('the configuration', () => {
  it('finds records by one key and by several', () => {
    load({ warriorStar: [{ formId: 7, star: 2, consumeList: [{ id: 1, num: 30 }] }] });
    expect(GameConfig.getItemTemplate(2)?.name).toBe('item 2');
    expect(GameConfig.getItemTemplate(9)).toBeNull();
    const star = GameConfig.getWarriorStarTemplate(7, 2);
    expect(star?.consumeList[0]).toBeInstanceOf(ConsumeItem);
    expect(star?.consumeList[0].getTemplate().name).toBe('item 1');
    // Form 7 is known but has no star 3; form 8 below already fails at the first key. Both must
    // end in null, not in an error.
    expect(GameConfig.getWarriorStarTemplate(7, 3)).toBeNull();
    expect(GameConfig.getWarriorStarTemplate(8, 1)).toBeNull();
  });

  it('has the later sheets brought when somebody reads one of them, once', () => {
    const bring = vi.fn(() => GameConfig.loadLater({ rule: [{ id: 8, content: '規則' }] }));
    // Runs inside the getter, before it looks up the key, so the sheet must be there when this
    // returns. That is why `bring` loads synchronously.
    Sheet.bring = () => GameConfig.later && bring();
    load({ later: [{ file: 'config.later.json' }] });
    expect(GameConfig.getItemTemplate(2)?.name).toBe('item 2');
    expect(bring).not.toHaveBeenCalled();
    expect([GameConfig.getRuleTemplate(8)?.content, GameConfig.getRuleTemplate(9)]).toEqual(['規則', null]);
    expect([GameConfig.getItemTemplate(2)?.name, bring.mock.calls.length]).toEqual(['item 2', 1]);
    Sheet.bring = null;
  });

  it('takes an id as a number or as a text, whichever the sheet has', () => {
    load({
      role: [
        { id: '110101', ry: 5 },
        { id: 'boar', ry: 6 },
      ],
    });
    // The very same object, since both keys become the number 2 before the lookup. "boar" is no
    // whole number and stays a text.
    expect(GameConfig.getItemTemplate('2')).toBe(GameConfig.getItemTemplate(2));
    expect([110101, '110101', 'boar'].map((id) => GameConfig.getRoleTemplate(id)?.ry)).toEqual([5, 5, 6]);
  });

  it('finds all records that share a value, also one that only its class names', () => {
    // The third gift has no `type`, so it is grouped under the value that a new template of its
    // class starts with, here 0.
    load({ vipGift: [{ id: 3, type: 1 }, { id: 1, type: 1 }, { id: 2 }] });
    expect(VipGiftTemplate.getGiftListByType(1).map((gift) => gift.id)).toEqual([3, 1]);
    expect(GameConfig.getGroup('vipGift', 'type', 0).map((gift) => gift.id)).toEqual([2]);
  });

  it('lists a sheet in the order of a field, each time anew', () => {
    // 9 and 10 tell numbers from texts: compared as texts, 10 would come before 9.
    load({ fisherLevel: [{ level: 10 }, { level: 9 }, { level: 1 }] });
    const list = GameConfig.getSheetList('fisherLevel', 'level');
    expect(list.map((row) => row.level)).toEqual([1, 9, 10]);
    list.pop();
    expect(GameConfig.getSheetList('fisherLevel', 'level')).toHaveLength(3);
  });

  it('makes a list of a single award and of none, where there can be several', () => {
    load({ vip: [{ id: 1, awardList: { id: 1, num: 5 } }, { id: 2, awardList: '' }, { id: 3 }] });
    expect([1, 2, 3].map((level) => GameConfig.getVipTemplate(level)!.awardList.map(({ num }) => num))).toEqual([
      [5],
      [],
      [],
    ]);
  });

  it('knows what a player pays by its class, whatever the column is called', () => {
    const forest = (id: number, more = {}) => ({ id, clanLevel: 1, ...more });
    load({
      clanForest: [forest(1, { openCommon: { id: 1, num: 400 } }), forest(2)],
      vip: [{ id: 1, awardList: { id: 1, num: 5 } }],
    });
    // The first cost is built by the class that the column's marker asks for; the second row lacks
    // the column, and its marker must become null and not leak out.
    const [first, second] = [1, 2].map((id) => GameConfig.getClanForestTemplate(id)!.openCommon);
    expect([first, second]).toEqual([ConsumeItem.createBy(1, 400), null]);
    expect(first).toBeInstanceOf(ConsumeItem);
    expect(GameConfig.getVipTemplate(1)!.awardList[0]).toBeInstanceOf(AwardItem);
  });

  it('lets nobody change a record', () => {
    load({ vip: [{ id: 1, awardList: [{ id: 1, num: 5 }] }] });
    const vip = GameConfig.getVipTemplate(1)!;
    expect(() => vip.awardList.push(AwardItem.createBy(2, 1))).toThrow();
    expect(() => (vip.awardList[0].num = 6)).toThrow();
    // The map hands out the rows themselves, not templates; they are frozen separately, when the
    // sheet loads.
    expect(() => (GameConfig.getSheetMap('item')[1].name = '')).toThrow();
  });

  it('passes texts through the fixer, also those read before it was set', () => {
    load({});
    // Fills both the kept templates and the kept order, so that the second reading proves that a
    // new fixer discards the two of them.
    expect([GameConfig.getItemTemplate(1)?.name, GameConfig.getSheetList('item', 'id')[0].name]).toEqual([
      'item 1',
      'item 1',
    ]);
    Template.fieldReplaceDelegate = (text) => text.replace('item', 'thing');
    expect([GameConfig.getItemTemplate(1)?.name, GameConfig.getSheetList('item', 'id')[0].name]).toEqual([
      'thing 1',
      'thing 1',
    ]);
  });

  it('makes nothing anew from the file that it has', () => {
    const [file, other] = [{ item: [item(1)] }, { item: [item(1)] }];
    const templates = [file, file, other, file].map((each) => {
      GameConfig.load(each);
      return GameConfig.getItemTemplate(1);
    });
    // Each number is the position of the first identical object. Loading `file` again directly
    // keeps the template (0, 0); `other` has equal content but is another object (2), and after it
    // `file` counts as new as well (3).
    expect(templates.map((template) => templates.indexOf(template))).toEqual([0, 0, 2, 3]);
  });

  it('keeps what it has when a new file is unreadable, and misses a sheet aloud once', () => {
    load({});
    // The check runs before any sheet is touched, so a bad file can't leave half of its tables
    // behind.
    for (const file of [null, [], 'x', { item: [null] }, { item: {} }]) expect(() => GameConfig.load(file)).toThrow();
    expect(() => GameConfig.load({ item: [{ id: 1 }, null] })).toThrow('row 2 of the sheet "item" is null');
    expect(GameConfig.getItemTemplate(1)).not.toBeNull();
    const sink = vi.fn();
    const before = setFaultSink(sink);
    expect(GameConfig.getVipTemplate(1)).toBeNull();
    expect(GameConfig.getVipTemplate(2)).toBeNull();
    // Put back before the expectation, so that a failure there doesn't leave the mock in place for
    // later tests.
    setFaultSink(before);
    expect(sink).toHaveBeenCalledTimes(1);
  });
});

it('reads constants in their forms', () => {
  const constant = (id: number, value: string) => ({ id, value });
  load({ constant: [constant(1, '12.5'), constant(2, '3#4#5'), constant(3, '60_300'), constant(4, '1_2#3_4')] });
  expect(ConstantTemplate.getIntValue(1)).toBe(12);
  expect(ConstantTemplate.getNumberValue(1)).toBe(12.5);
  expect(ConstantTemplate.getValueList(2)).toEqual([3, 4, 5]);
  expect(ConstantTemplate.getKeyValue(3)).toEqual({ key: 60, value: 300 });
  expect(ConstantTemplate.getKeyValueList(4)).toHaveLength(2);
  expect(ConstantTemplate.getConsumeItemList(4)[1]).toEqual(ConsumeItem.createBy(3, 4));
});

describe('awards', () => {
  it('merge into one entry an item, the best quality first', () => {
    load({});
    const list = [
      AwardItem.createBy(1, 5),
      AwardItem.createBy(3, 1),
      AwardItem.createBy(1, 7),
      AwardItem.createBy(2, 1),
    ];
    const merged = AwardItem.mergeAwardItemListSort(list);
    // Items 2 and 3 share colour 5, and 2 leads although 3 came first in the list; item 1 has
    // colour 2 and sums 5 + 7 = 12.
    expect(merged.map(({ id, num }) => [id, num])).toEqual([
      [2, 1],
      [3, 1],
      [1, 12],
    ]);
    // The sum must go into a new entry, not into the caller's first one.
    expect(list[0].num).toBe(5);
  });
});
