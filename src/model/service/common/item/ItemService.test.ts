/*
 * Checks how server answers change the player's bags: goods gained, goods spent, items updated and
 * soul equipment whose lock switch is refused. A test starts a simulated game with `play`, feeds
 * records in through `game.answer` and compares the shared `itemData` with what was shown or
 * called. Effects inside the answer can be read straight away, while whatever the simulated server
 * sends back needs `game.settle()` first. Piles are looked up by template, so counts are noted
 * before an answer alters them.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { STAMINA } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { setFaultSink } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import { GameAppService } from '@/model/service/common/account/GameAppService';
import { DeliveryGiftService } from '@/model/service/common/shop/DeliveryGiftService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { playGame } from '../../../../../world/playGame';
import { ItemService } from './ItemService';

const PILL = 32000001;
const STONE = 32400011;
const STONE_FRAGMENT = 70100001;
const [CAT, BADGER] = [110100001, 110100002];

const { itemData } = GameData;
const service = () => Facade.getService(ItemService);
const play = () => playGame('player', ItemService, FightService, GameAppService);
/**
 * Looks the pile up anew at each call. Despite the `!`, the result is null once no such item is
 * left, and some tests rely on that.
 */
const bag = (templateId: number) => itemData.getItemPack(2).getItemByTemplateId(templateId)!;
// `void` matters here: Vitest runs a function returned from `beforeEach` as cleanup, and the spy
// is itself a function.
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

describe('what comes in', () => {
  it('lies in its bag at once, with one tip a kind in the order of their numbers', async () => {
    const game = await play();
    const gifts = vi.spyOn(Facade.getService(DeliveryGiftService), 'checkDeliveryGift');
    // Copied out before the answer, because a held item is changed in place.
    const { id, num } = bag(PILL);
    const spirits = itemData.getItemPack(4);
    const held = spirits.itemCount;
    const announced = vi.fn();
    itemData.getItemPack(2).onUpdate(null, announced);
    // The pills come twice: 4 as a new pile with its own id and 3 more for the pile already held.
    // Stamina has id 0, so it gets a tip but no item.
    game.answer(1401, [
      { id: 9002, templateId: STONE_FRAGMENT, packIndex: 2, num: 1 },
      { id: 9003, templateId: CAT, packIndex: 4, num: 1 },
      { id: 9004, templateId: BADGER, packIndex: 4, num: 1 },
      { id: 9005, templateId: PILL, packIndex: 2, num: 4 },
      { id, templateId: PILL, packIndex: 2, num: 3 },
      { id: 0, templateId: STAMINA, packIndex: 1, num: 20 },
    ]);
    // Both piles count here, 4 + 3 = 7, while the held pile below grows by 3 only.
    expect(itemData.getItemPack(2).getItemCount(PILL)).toBe(num + 7);
    expect([bag(PILL).num, spirits.itemCount - held, itemData.getItemById(0)]).toEqual([num + 3, 2, null]);
    expect(itemData.expDanList[0].num).toBe(num + 7);
    // Tips are merged by template and sorted by its number, so the two pill records give one tip
    // of 7, and the order of the records doesn't matter.
    expect(game.shown('TipsView.showItemTip').map(([item, text]) => [item, text])).toEqual([
      [STAMINA, '20'],
      [PILL, '7'],
      [STONE_FRAGMENT, '1'],
      [CAT, '1'],
      [BADGER, '1'],
    ]);
    expect(game.calls).toEqual([['itemRO', 'forgeFragment']]);
    // `setItemObtain` remembers only the last spirit of an answer, so the cat, which came first,
    // is not passed on.
    expect(gifts).toHaveBeenCalledExactlyOnceWith([BADGER]);
    // Three records touch this bag, but items are changed with `notify` off and the bag is
    // announced once after the loop.
    expect(announced).toHaveBeenCalledTimes(1);

    await game.settle();
    // The forged stones arrive with the server's reply, so the client's count is compared with the
    // server's own.
    expect(itemData.getItemPack(2).getItemCount(STONE)).toBe(game.player.bag.count(STONE));
    expect(bag(STONE_FRAGMENT)?.isFragmentForgeable() ?? false).toBe(false);
  });

  it('shows no tip when it comes silently, and leaves out what no sheet knows', async () => {
    const game = await play();
    const faults: unknown[] = [];
    const sink = setFaultSink((fault) => faults.push(fault));
    const { num } = bag(STONE);
    // The first two records name an unknown template and an unknown bag, which makes two faults.
    // The count 'x' is no fault and leaves the pile as it was. The last record still arrives, so a
    // bad one doesn't stop the rest.
    game.answer(1402, [
      { id: 9001, templateId: 1, packIndex: 2, num: 1 },
      { id: 9002, templateId: STONE, packIndex: 99, num: 1 },
      { id: bag(STONE).id, templateId: STONE, packIndex: 2, num: 'x' },
      { id: 9004, templateId: PILL, packIndex: 2, num: 1 },
    ]);
    // Put back before the expectations, so that a failing one doesn't leave the collecting sink in
    // place for later tests.
    setFaultSink(sink);
    expect([faults.length, bag(STONE).num, itemData.getItemById(9004)?.num]).toEqual([2, num, 1]);
    expect(game.shown('TipsView.showItemTip')).toEqual([]);
  });

  it('takes 500 records in a moment, and each bag tells of them once', async () => {
    const game = await play();
    const templates = GameConfig.getSheetList('item', 'id').filter(
      (item) => item.getItemCategoryTemplate().packIndex < 4,
    );
    // Templates repeat in a cycle, but each record has its own id, from 9000 to 9499, so the
    // records are separate items.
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
    // Touched bags are announced in ascending order. Bag 4 is listened to as well, but the filter
    // above lets nothing into it.
    expect(announced).toEqual([1, 2, 3]);
  });
});

// The pile starts at 50: spending 3 leaves 47, while spending 50 or 60 takes the item out of the
// bag instead of leaving zero or a negative count.
it.each([
  ['a part', 3, 47],
  ['all', 50, null],
  ['more than there is', 60, null],
])('leaves the bag when %s is spent', async (_, spent, left) => {
  const game = await play();
  const pill = bag(PILL);
  // The second record names an item that nobody holds, which `setItemConsume` has to skip.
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
  // The same object must come back, since its holders keep using it. The bag also has to file it
  // under the new template, which the next line checks.
  expect(service().itemUpdate(item, { templateId: STONE })).toBe(item);
  expect([pack.getItemByTemplateId(PILL), pack.getItemListByTemplateId(STONE).includes(item)]).toEqual([null, true]);

  // A change of bag gives a renewed object with the same id. The record has no `num`, so the 50
  // pills carry over.
  const moved = service().itemUpdate(item, { packIndex: 3 }, true);
  expect(moved).not.toBe(item);
  expect([pack.getItemById(item.id), itemData.getItemById(item.id) === moved, moved.num]).toEqual([null, true, 50]);
});

it('puts the lock of soul equipment back when the server refuses to switch it', async () => {
  const game = await play();
  const soul = itemData.getItemPack(17).getItemByTemplateId(150100015)!;
  // Does what the screen does: ask first, then flip the picture. `soulEquipLock` notes the state
  // at the time of the call, so flipping first would make it remember the wrong one.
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
  // The second call noted true and flipped it to false; the refusal brings true back through
  // `restoreLocks`.
  expect(soul.getInstance(SoulEquip)!.locked).toBe(true);
});
