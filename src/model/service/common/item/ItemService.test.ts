import { beforeEach, describe, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { STAMINA } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { setFaultSink } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import type { Item } from '@/model/meta/item/Item';
import { GameAppService } from '@/model/service/common/account/GameAppService';
import { DeliveryGiftService } from '@/model/service/common/shop/DeliveryGiftService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { GameUtil } from '@/utils/GameUtil';
import { playGame } from '../../../../../world/playGame';
import { ItemService } from './ItemService';

const PILL = 32000001;
const STONE = 32400011;
const STONE_FRAGMENT = 70100001;
const POUCH = 30100002;
const COPPER_STRING = 30200002;
const STAMINA_PILL = 30200001;
const [CAT, BADGER] = [110100001, 110100002];

const { itemData, uiStatus } = GameData;
const service = () => Facade.getService(ItemService);
const play = () => playGame('player', ItemService, FightService, GameAppService);
const bag = (templateId: number) => itemData.getItemPack(2).getItemByTemplateId(templateId)!;
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

describe('what comes in', () => {
  it('lies in its bag at once, with one tip a kind in the order of their numbers', async () => {
    const game = await play();
    const gifts = vi.spyOn(Facade.getService(DeliveryGiftService), 'checkDeliveryGift');
    const { id, num } = bag(PILL);
    const spirits = itemData.getItemPack(4);
    const held = spirits.itemCount;
    const announced = vi.fn();
    itemData.getItemPack(2).onUpdate(null, announced);
    game.answer(1401, [
      { id: 9002, templateId: STONE_FRAGMENT, packIndex: 2, num: 1 },
      { id: 9003, templateId: CAT, packIndex: 4, num: 1 },
      { id: 9004, templateId: BADGER, packIndex: 4, num: 1 },
      { id: 9005, templateId: PILL, packIndex: 2, num: 4 },
      { id, templateId: PILL, packIndex: 2, num: 3 },
      { id: 0, templateId: STAMINA, packIndex: 1, num: 20 },
    ]);
    expect(itemData.getItemPack(2).getItemCount(PILL)).toBe(num + 7);
    expect([bag(PILL).num, spirits.itemCount - held, itemData.getItemById(0)]).toEqual([num + 3, 2, null]);
    expect(itemData.expDanList[0].num).toBe(num + 7);
    expect(game.shown('TipsView.showItemTip').map(([item, text]) => [item, text])).toEqual([
      [STAMINA, '20'],
      [PILL, '7'],
      [STONE_FRAGMENT, '1'],
      [CAT, '1'],
      [BADGER, '1'],
    ]);
    expect(game.calls).toEqual([['itemRO', 'forgeFragment']]);
    expect(gifts).toHaveBeenCalledExactlyOnceWith([BADGER]);
    expect(announced).toHaveBeenCalledTimes(1);

    await game.settle();
    expect(itemData.getItemPack(2).getItemCount(STONE)).toBe(game.player.bag.count(STONE));
    expect(bag(STONE_FRAGMENT)?.isFragmentForgeable() ?? false).toBe(false);
  });

  it('shows no tip when it comes silently, and leaves out what no sheet knows', async () => {
    const game = await play();
    const faults: unknown[] = [];
    const sink = setFaultSink((fault) => faults.push(fault));
    const { num } = bag(STONE);
    game.answer(1402, [
      { id: 9001, templateId: 1, packIndex: 2, num: 1 },
      { id: 9002, templateId: STONE, packIndex: 99, num: 1 },
      { id: bag(STONE).id, templateId: STONE, packIndex: 2, num: 'x' },
      { id: 9004, templateId: PILL, packIndex: 2, num: 1 },
    ]);
    setFaultSink(sink);
    expect([faults.length, bag(STONE).num, itemData.getItemById(9004)?.num]).toEqual([2, num, 1]);
    expect(game.shown('TipsView.showItemTip')).toEqual([]);
  });

  it('takes 500 records in a moment, and each bag tells of them once', async () => {
    const game = await play();
    const templates = GameConfig.getSheetList('item', 'id').filter(
      (item) => item.getItemCategoryTemplate().packIndex < 4,
    );
    const records = Array.from({ length: 500 }, (_, i) => {
      const { id, category } = templates[i % templates.length];
      return {
        id: 9000 + i,
        templateId: id,
        packIndex: GameConfig.getItemCategoryTemplate(category)!.packIndex,
        num: 1,
      };
    });
    const announced: number[] = [];
    for (const pack of itemData.getItemPacks([1, 2, 3, 4])) pack.onUpdate(null, () => announced.push(pack.packIndex));
    const start = performance.now();
    game.answer(1402, records);
    // A busy machine is several times slower; one update a record would take seconds.
    expect(performance.now() - start).toBeLessThan(1000);
    expect(announced).toEqual([1, 2, 3]);
    expect(GameUtil.callLaterList.filter(({ fn }) => fn === service().doCheckAdvanceEquip).length).toBe(1);
  });
});

it.each([
  ['a part', 3, 47],
  ['all', 50, null],
  ['more than there is', 60, null],
])('leaves the bag when %s is spent', async (_, spent, left) => {
  const game = await play();
  const pill = bag(PILL);
  game.answer(1403, [
    { id: pill.id, num: spent },
    { id: 123456, num: 1 },
  ]);
  expect(itemData.getItemById(pill.id)?.num ?? null).toBe(left);
  expect(itemData.expDanList[0].num).toBe(left ?? 0);
});

it('keeps the item when it becomes something else, and gives a new one when it changes its bag', async () => {
  await play();
  const pack = itemData.getItemPack(2);
  const item = bag(PILL);
  expect(service().itemUpdate(item, { templateId: STONE })).toBe(item);
  expect([pack.getItemByTemplateId(PILL), pack.getItemListByTemplateId(STONE).includes(item)]).toEqual([null, true]);

  const moved = service().itemUpdate(item, { packIndex: 3 }, true);
  expect(moved).not.toBe(item);
  expect([pack.getItemById(item.id), itemData.getItemById(item.id) === moved, moved.num]).toEqual([null, true, 50]);
});

describe('the box that offers things to use', () => {
  const offered = (game: Awaited<ReturnType<typeof play>>) =>
    game.shown('TipsView.showItemUseView').map(([item]) => (item as Item).templateId);
  const gain = (templateId: number) => [{ id: bag(templateId).id, templateId, packIndex: 2, num: 1 }];

  it('shows one after the other, without doubles and without what is gone', async () => {
    const game = await play();
    game.answer(1401, [...gain(POUCH), ...gain(POUCH)]);
    game.player.bag.give([{ id: COPPER_STRING, num: 1 }]);
    game.answer(1403, [{ id: bag(POUCH).id, num: 60 }]);
    expect(offered(game)).toEqual([]);
    await game.settle();
    await game.settle();
    expect([itemData.useItemArr, offered(game)]).toEqual([[COPPER_STRING], [COPPER_STRING]]);

    // The whole pile at once: the template says so.
    game.shown('TipsView.showItemUseView')[0][1]();
    await game.settle();
    expect(game.calls.at(-1)).toEqual(['itemRO', 'useItem', expect.any(Number), 51]);
    expect(bag(COPPER_STRING)).toBe(null);
    expect(game.shown('AwardResultView.alert')[0][0].awardList).toMatchObject([{ id: 10100011, num: 51_000 }]);
  });

  it('waits for an award popup, and goes on when the player closes it', async () => {
    const game = await play();
    uiStatus.setHideFlag(uiStatus.hideItemUseFlag, true, 'awards');
    game.answer(1401, [...gain(POUCH), ...gain(COPPER_STRING)]);
    await game.settle();
    expect(offered(game)).toEqual([]);
    uiStatus.cancelHideFlag(uiStatus.hideItemUseFlag, true, 'awards');
    Facade.notify('ITEM_USE_VIEW_CHECK');
    await game.settle();
    Facade.notify('ITEM_USE_VIEW_CLOSE');
    await game.settle();
    expect(offered(game)).toEqual([POUCH, COPPER_STRING]);
  });

  it('leaves out fragments that are too few, and lets the player choose where he may', async () => {
    const game = await play();
    const [FEW_FRAGMENTS, CHOICE] = [70700001, 30800001];
    itemData.useItemArr.push(FEW_FRAGMENTS, CHOICE);
    Facade.notify('ITEM_USE_VIEW_CHECK');
    await game.settle();
    expect(offered(game)).toEqual([CHOICE]);
    game.shown('TipsView.showItemUseView')[0][1]();
    expect([game.opened.at(-1)![0], game.calls]).toEqual(['GiftFreeCmd', []]);
  });

  it('offers stamina only to those who lack it', async () => {
    const game = await play();
    game.answer(1401, gain(STAMINA_PILL));
    expect(itemData.useItemArr).toEqual([]);
    game.player.counter(2000).spend(100);
    await game.settle();
    game.answer(1401, gain(STAMINA_PILL));
    expect(itemData.useItemArr).toEqual([STAMINA_PILL]);
  });
});

describe('the details of an item', () => {
  it.each([
    ['ItemWarriorInfoView', 50100222, 3, true],
    ['ItemGiftInfoView', POUCH, 2, true],
    ['ItemGiftInfoView', 70100002, 2, true],
    ['ItemInfoView', STONE_FRAGMENT, 2, true],
    ['ItemGiftInfoView', 70700001, 2, false],
    ['ItemInfoView', STONE, 2, true],
  ])('open in %s for %i', async (popup, templateId, pack, usable) => {
    const game = await play();
    Facade.notify('ITEM_OPEN_INFO', itemData.getItemPack(pack).getItemByTemplateId(templateId));
    const [[item, options]] = game.shown(`${popup}.open`);
    expect([item.templateId, !!options.handler, options.lock]).toEqual([templateId, usable, true]);
  });

  it('let the player choose from some packs', async () => {
    const game = await play();
    Facade.notify('ITEM_OPEN_INFO', bag(30800001));
    game.shown('ItemGiftInfoView.open')[0][1].handler(bag(30800001));
    const [, { item, handler }] = game.opened.at(-1)!;
    handler(item, 2, STONE);
    await game.settle();
    expect(game.shown('AwardResultView.alert')[0][0].awardList).toMatchObject([{ id: STONE, num: 20 }]);
    handler(item, 1, PILL);
    await game.settle();
    expect(game.shown('TipsView.showAlert')).toEqual([['請選擇獎勵']]);
  });
});

describe('exploring', () => {
  it('asks for nothing special when the player has enough, and shows its finds when the screen is there', async () => {
    const game = await play();
    const stamina = GameData.profile.getCd(2000);
    service().equipExplore(10, 1, 33600001, 10);
    expect(game.calls.at(-1)).toEqual(['itemRO', 'equipExplore', 1, 10, 33600001, 0]);
    await game.settle();
    expect([stamina.getValue(), itemData.equipExplore.awardLen, itemData.equipExplore.hasNum]).toEqual([60, 10, 50]);
    expect(game.opened.at(-1)).toEqual(['EquipExploreResultCmd', 1]);
    const results = () => game.notices.filter(([name]) => name === 'EQUIP_EXPLORE_RESULT').length;
    expect(results()).toBe(0);
    Facade.notify('EQUIP_EXPLORE_RESULT_CHANGE');
    Facade.notify('EQUIP_EXPLORE_RESULT_CHANGE');
    expect(results()).toBe(1);

    itemData.equipExplore.showResult = true;
    service().equipExplore(1, 1, 33600001, 10);
    await game.settle();
    expect([results(), game.opened.length]).toEqual([2, 4]);
  });

  it('buys stamina up to its limit', async () => {
    const game = await play();
    service().buyCdCount();
    await game.settle();
    expect(GameData.profile.getCd(2000).getValue()).toBe(180);
    GameData.profile.setCd([{ templateId: 2000, value: 500 }]);
    game.calls.length = 0;
    service().buyCdCount();
    expect([game.calls, game.shown('AlertView.alert').length]).toEqual([[], 1]);
  });
});

it('puts the lock of soul equipment back when the server refuses to switch it', async () => {
  const game = await play();
  const soul = itemData.getItemPack(17).getItemByTemplateId(150100015)!;
  const lock = () => {
    service().soulEquipLock(soul.id);
    soul.getInstance(SoulEquip)!.locked = !soul.getInstance(SoulEquip)!.locked;
  };
  lock();
  await game.settle();
  expect(soul.getInstance(SoulEquip)!.locked).toBe(true);
  game.world.faults.refuse('稍後再試', 'soulEquipLock');
  lock();
  await game.settle();
  expect(soul.getInstance(SoulEquip)!.locked).toBe(true);
});
