import { beforeEach, describe, expect, it, vi } from 'vitest';
import { FormulaUtil } from '@/conf/FormulaUtil';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { Command, Facade } from '@/core/mvc';
import { uiCalls } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Item } from './Item';

const PILL = 33100001;

beforeEach(() => {
  GameConfig.load({
    item: [
      { id: JADE, name: '靈玉', category: 101 },
      { id: PILL, name: '經驗丹', category: 331 },
      { id: 10300001, name: '體力', category: 101 },
      { id: 10200001, name: '經驗', category: 102 },
    ],
    itemCategory: [
      { id: 101, type: 1, packIndex: 1 },
      { id: 331, type: 3, packIndex: 2 },
    ],
    cd: [{ id: 2000, max: 100, cycle: 1 }],
    formationNum: [
      { level: 1, num: 3 },
      { level: 30, num: 5 },
    ],
    formationType: [{ id: 4, warriorNum: 9 }],
    formula: [{ id: 'equipExploreStrength', prices: [50, 100] }],
  });
  GameData.itemData.dropData();
  uiCalls.length = 0;
});

function gain(id: number, templateId: number, num: number) {
  const item = new Item();
  item.setData({ id, templateId, num });
  GameData.itemData.getItemPack(templateId === JADE ? 1 : 2).addItem(item);
  return item;
}

describe('a bag', () => {
  it('tells the count of a template over all its stacks, also to who asked before there was any', () => {
    const pills = GameData.itemData.getDefaultItem(PILL);
    const changed = vi.fn();
    pills.onUpdate(null, changed);
    expect(pills.num).toBe(0);
    gain(1, PILL, 20);
    gain(2, PILL, 5);
    expect([pills.num, changed.mock.calls.length]).toEqual([25, 2]);

    // A silent change is told with the bag's next update.
    const pack = GameData.itemData.getItemPack(2);
    pack.removeItemById(1, false);
    expect(GameData.itemData.getDefaultItem(PILL).num).toBe(5);
    pack.update();
    pack.update();
    expect(changed).toHaveBeenCalledTimes(3);

    Facade.notify('DATA_RESET');
    expect([pack.itemCount, GameData.itemData.getItemPack(2) === pack]).toEqual([0, true]);
    gain(3, PILL, 1);
    expect(pills.num).toBe(1);
  });

  it('tells listeners of a kind or of a category once', () => {
    const pack = GameData.itemData.getItemPack(2);
    const calls: string[] = [];
    pack.onCategoryUpdate(null, () => calls.push('props'), 3);
    pack.onCategoryUpdate(null, () => calls.push('pills'), 3, [331, 337]);
    pack.onCategoryUpdate(null, () => calls.push('food'), 3, [341]);
    pack.updateCategory([331, 337]);
    expect(calls).toEqual(['props', 'pills']);
  });

  it('adds to the held count or replaces it', () => {
    const item = gain(1, PILL, 20);
    item.setData({ num: 5 }, true);
    expect(item.num).toBe(25);
    item.setData({ lock: true });
    expect([item.num, item.lock]).toEqual([25, true]);
    item.setData({ num: 'x' as any });
    expect(item.num).toBe(0);
  });
});

describe('a shortage', () => {
  it("is named, and the missing item's sources open", () => {
    gain(1, JADE, 10);
    const costs = [ConsumeItem.createBy(JADE, 10), ConsumeItem.createBy(PILL, 1)];
    expect(GameUtil.checkItemConsumeList(costs)).toBe(false);
    expect(uiCalls).toEqual([]);
    const opened = vi.spyOn(Command, 'opener').mockImplementation(() => {});
    const reopen = () => {};
    expect(GameUtil.checkItemConsumeList(costs, true, true, reopen)).toBe(false);
    expect(uiCalls).toEqual([{ entry: 'TipsView.showAlert', args: ['經驗丹不足'] }]);
    expect(opened).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ context: PILL, reopen }));
    opened.mockRestore();
    expect(GameUtil.checkMoney(10)).toBe(true);
  });

  it('of stamina goes by its counter', () => {
    const stamina = GameData.itemData.getDefaultItem(10300001);
    const changed = vi.fn();
    stamina.onUpdate(null, changed);
    const counter = { templateId: 2000, value: 30, startTime: Date.now() };
    GameData.profile.setCd([counter]);
    expect([stamina.num, changed.mock.calls.length]).toEqual([30, 1]);
    expect([GameUtil.checkItem(10300001, 30), GameUtil.checkItem(10300001, 31)]).toEqual([true, false]);
  });
});

it.each<[placed: number, limits: [limit?: number, showTip?: boolean, type?: number], allowed: boolean]>([
  [2, [], true],
  [3, [], false],
  [3, [0, true, 4], true],
  [2, [2], false],
])('lets one more join %d warriors by %j: %s', (placed, limits, allowed) => {
  GameData.profile.level = 29;
  expect(GameUtil.checkFormationPos(placed, ...limits)).toBe(allowed);
  expect(uiCalls).toHaveLength(allowed ? 0 : 1);
});

it('repeats the last price of an operation', () => {
  expect([1, 2, 3].map(FormulaUtil.evalEquipExploreStrength)).toEqual([50, 100, 100]);
  expect(FormulaUtil.evalClanRecruitGold()).toBe(0);
});
