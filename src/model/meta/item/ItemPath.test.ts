import { beforeEach, expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { ItemPath } from './ItemPath';

const CLOSED = 1002;
const [CLAN_GOOD, FREE_GOOD] = [501, 502];

beforeEach(() => {
  GameConfig.load({
    questsPath: [
      { path: 'shop', name: '商店' },
      { path: 'arena', name: '競技場' },
      { path: 'areaArena', name: '跨服競技場' },
      { path: 'inn', name: '客棧', feature: CLOSED },
      { path: 'npc', name: '尋人' },
      { path: 'warriorUpShop', name: '甲商店#乙商店' },
    ],
    shopGroup: [
      { id: 3, name: '雜貨鋪' },
      { id: 4, name: '仙盟商店' },
    ],
    shopType: [{ type: 401, group: 4 }],
    shopItem: [
      { id: 1, type: 401, awardItem: { id: CLAN_GOOD, num: 1 }, limitReq: [{ type: 401, params: ['2'] }] },
      { id: 2, type: 401, awardItem: { id: FREE_GOOD, num: 1 } },
    ],
    feature: [{ id: CLOSED, name: '客棧', level: 12 }, { id: FeatureId.AREA_ARENA }],
  });
  GameData.featureData.getFeature(CLOSED).open = false;
});

it.each([
  ['1#shop#3', '雜貨鋪', [3]],
  ['1#warriorUpShop#2', '乙商店', [2]],
  ['1#npc#10010001', '尋人', 10010001],
  ['1#arenaTotal', '競技場', null],
  ['2#完成每日任務', '完成每日任務', ['完成每日任務']],
])('reads %s', (entry, name, target) => {
  const path = ItemPath.create(entry)!;
  expect([path.getName(), path.getTarget(), path.available]).toEqual([name, target, entry.startsWith('1')]);
});

it('leads to the arena that is open, and tells when a place opens', () => {
  GameData.featureData.getFeature(FeatureId.AREA_ARENA).open = true;
  GameData.areaActivityData.isActivityRunning = (id) => id === 1002;
  expect(ItemPath.create('1#arenaTotal')!.getName()).toBe('跨服競技場');
  const inn = ItemPath.create('1#inn')!;
  expect([inn.available, inn.getLockDesc()]).toEqual([false, expect.stringContaining('12')]);
});

it('lists ways by their targets, those that can be used now first, and leaves out what leads nowhere', () => {
  const list = ItemPath.createList(['1#shop#3', '1#inn#1', '1#npc#1', '1#moon#2']);
  expect(list.map(({ pathTemplate }) => pathTemplate!.path)).toEqual(['npc', 'inn', 'shop']);
});

it('says in the place of a way to a shop what that asks of whoever wants the item', () => {
  GameData.shopData.init();
  GameData.profile.clanId = 0;
  const locks = [CLAN_GOOD, FREE_GOOD].map((id) => ItemPath.create('1#shop#4', id)!.getLockDesc());
  expect(locks).toEqual(['仙盟2級可購買', '']);
});
