/*
 * Follows items from the moment they are offered for use to the server's reply, and checks which
 * details popup opens for which item. Gained goods enter the queue `itemData.useItemArr`, and a
 * deferred check then shows the first entry that can still be used. The tests therefore settle the
 * game before they look at what was offered. Popups are only recorded, so a test plays the player
 * by calling the recorded handlers or sending the closing notice.
 */
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { playGame } from '../../../../../world/playGame';
import { ItemService } from './ItemService';
import { ItemUseService } from './ItemUseService';

const PILL = 32000001;
const STONE = 32400011;
const STONE_FRAGMENT = 70100001;
const POUCH = 30100002;
const COPPER_STRING = 30200002;
const STAMINA_PILL = 30200001;
const { itemData, uiStatus } = GameData;
const play = () => playGame('player', ItemService, ItemUseService);
const bag = (templateId: number) => itemData.getItemPack(2).getItemByTemplateId(templateId)!;
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

describe('the box that offers things to use', () => {
  // Gives every offer since the game began, not just the latest.
  const offered = (game: Awaited<ReturnType<typeof play>>) =>
    game.shown('TipsView.showItemUseView').map(([item]) => (item as Item).templateId);
  // Names the pile already held, so the record adds 1 to it. The pile has to exist, because its id
  // is read here.
  const gain = (templateId: number) => [{ id: bag(templateId).id, templateId, packIndex: 2, num: 1 }];

  it('shows one after the other, without doubles and without what is gone', async () => {
    const game = await play();
    game.answer(1401, [...gain(POUCH), ...gain(POUCH)]);
    game.player.bag.give([{ id: COPPER_STRING, num: 1 }]);
    // Takes the whole pouch pile away while its template is still queued.
    game.answer(1403, [{ id: bag(POUCH).id, num: 60 }]);
    // Nothing shows yet, since the check is put off until the answer under way is done.
    expect(offered(game)).toEqual([]);
    await game.settle();
    // The first check may only drop the vanished pouch and schedule another for the next entry,
    // hence a second round.
    await game.settle();
    // An offered item stays at the head of the queue while its box is shown.
    expect([itemData.useItemArr, offered(game)]).toEqual([[COPPER_STRING], [COPPER_STRING]]);

    // The whole pile at once: the template says so.
    game.shown('TipsView.showItemUseView')[0][1]();
    await game.settle();
    // The 50 strings held and the 1 given are used in one call. At 1,000 each they bring the
    // 51,000 expected below.
    expect(game.calls.at(-1)).toEqual(['itemRO', 'useItem', expect.any(Number), 51]);
    expect(bag(COPPER_STRING)).toBe(null);
    expect(game.shown('AwardResultView.alert')[0][0].awardList).toMatchObject([{ id: 10100011, num: 51_000 }]);
  });

  it('waits for an award popup, and goes on when the player closes it', async () => {
    const game = await play();
    // While the flag hides the box, the check returns without touching the queue, so both things
    // are still waiting when the flag is lifted.
    uiStatus.setHideFlag(uiStatus.hideItemUseFlag, true, 'awards');
    game.answer(1401, [...gain(POUCH), ...gain(COPPER_STRING)]);
    await game.settle();
    expect(offered(game)).toEqual([]);
    uiStatus.cancelHideFlag(uiStatus.hideItemUseFlag, true, 'awards');
    Facade.notify('ITEM_USE_VIEW_CHECK');
    await game.settle();
    // Closing drops the pouch from the head of the queue and schedules a check, which then offers
    // the string.
    Facade.notify('ITEM_USE_VIEW_CLOSE');
    await game.settle();
    expect(offered(game)).toEqual([POUCH, COPPER_STRING]);
  });

  it('leaves out fragments that are too few, and lets the player choose where he may', async () => {
    const game = await play();
    const [FEW_FRAGMENTS, CHOICE] = [70700001, 30800001];
    // Put straight into the queue, past the conditions of `offerUse`, so that the check itself has
    // to sort them out. The fragments don't suffice for one use, count as 0 uses and are dropped.
    itemData.useItemArr.push(FEW_FRAGMENTS, CHOICE);
    Facade.notify('ITEM_USE_VIEW_CHECK');
    await game.settle();
    expect(offered(game)).toEqual([CHOICE]);
    game.shown('TipsView.showItemUseView')[0][1]();
    // A pack with a choice opens its own window, and nothing goes to the server until an award is
    // chosen.
    expect([game.opened.at(-1)![0], game.calls]).toEqual(['GiftFreeCmd', []]);
  });

  it('offers stamina only to those who lack it', async () => {
    const game = await play();
    game.answer(1401, gain(STAMINA_PILL));
    expect(itemData.useItemArr).toEqual([]);
    game.player.counter(CounterId.STAMINA).spend(100);
    // The client has to learn of the spent stamina before the same pill is worth offering.
    await game.settle();
    game.answer(1401, gain(STAMINA_PILL));
    expect(itemData.useItemArr).toEqual([STAMINA_PILL]);
  });
});

it('takes away what was used up without an answer, once the server refuses to use it again', async () => {
  const game = await play();
  // Asks for the whole pile as the client sees it, so the client must still hold one at each call.
  const use = async () => {
    Facade.getService(ItemUseService).useItem(bag(POUCH), bag(POUCH).num);
    await game.settle();
  };
  game.world.faults.aim('loseAnswer', 'useItem');
  await use();
  clock.advance(16_000);
  // The server has used the pouches up, but with its answer lost the client still shows them.
  expect(bag(POUCH).num).toBeGreaterThan(0);
  await use();
  // Polls until the lookup gives null, and fails if the pile never goes.
  await vi.waitUntil(() => !bag(POUCH));
});

describe('the details of an item', () => {
  let game: Awaited<ReturnType<typeof play>>;
  beforeAll(async () => {
    game = await play();
    // Vitest runs a function returned from `beforeAll` after the last test of the group, so the
    // shared game is stopped there.
    return game.stop;
  });

  // The last column tells whether the popup gets a handler. Fragments too few for one use still
  // open their details, but without one.
  it.each([
    ['ItemWarriorInfoView', 50100222, 3, true],
    ['ItemGiftInfoView', POUCH, 2, true],
    ['ItemGiftInfoView', 70100002, 2, true],
    ['ItemInfoView', STONE_FRAGMENT, 2, true],
    ['ItemGiftInfoView', 70700001, 2, false],
    ['ItemInfoView', STONE, 2, true],
  ])('open in %s for %i', (popup, templateId, pack, usable) => {
    Facade.notify('ITEM_OPEN_INFO', itemData.getItemPack(pack).getItemByTemplateId(templateId));
    // The game is shared by the rows, so only the latest opening belongs to this one.
    const [item, options] = game.shown(`${popup}.open`).at(-1)!;
    expect([item.templateId, !!options.handler, options.lock]).toEqual([templateId, usable, true]);
  });

  it('let the player choose from some packs', async () => {
    Facade.notify('ITEM_OPEN_INFO', bag(30800001));
    game.shown('ItemGiftInfoView.open').at(-1)![1].handler(bag(30800001));
    const [, { item, handler }] = game.opened.at(-1)!;
    // Two packs with the stone chosen bring 20 stones, 10 from each.
    handler(item, 2, STONE);
    await game.settle();
    expect(game.shown('AwardResultView.alert')[0][0].awardList).toMatchObject([{ id: STONE, num: 20 }]);
    // Choosing the pill ends in an alert instead of awards.
    handler(item, 1, PILL);
    await game.settle();
    expect(game.shown('TipsView.showAlert')).toEqual([['請選擇獎勵']]);
  });
});
