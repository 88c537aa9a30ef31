/*
 * Plays the tracking service against a simulated world and checks the requests sent, the popups
 * opened and the resulting data. Before each test a new game replaces the shared variable, which
 * the helpers read when called. A typical test presses a control of the world, lets the game
 * settle and then takes the record from the opened popup to claim it.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import type { FoundRecord } from '@/model/meta/elf/ElfTreasureContext';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ItemUseService } from '@/model/service/common/item/ItemUseService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { EXPERIENCE, FOREST_MAP } from '../../../../../world/features/elf/kinds';
import { playGameIn } from '../../../../../world/playGame';
import { ElfTreasureService } from './ElfTreasureService';

const { elfTreasureData, itemData } = GameData;
const tracking = () => Facade.getService(ElfTreasureService);

let game: Awaited<ReturnType<typeof playGameIn>>;
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGameIn({ terse: true }, 'player', ItemService, QuestsService, ElfTreasureService);
});

/**
 * Matches by substring, so a longer method name that contains the given one is counted too.
 */
const sent = (method: string) => game.calls.filter((call) => call.includes(method));
const openedWith = (command: string): any[] =>
  game.opened.filter(([opened]) => opened === command).map(([, context]) => context);
const count = ({ templateId, packIndex }: FoundRecord) => itemData.getItemPack(packIndex!).getItemCount(templateId);

it('keeps a card out of the bag until it is turned, and counts the quest', async () => {
  await game.press('elf', '完成尋蹤任務');
  await game.settle();
  // The record must be the very object the popup was opened with: takeFind looks it up in a Set by
  // identity, and a copy would give false.
  const [{ receiveItem }] = openedWith('ElfTreasureResultCmd');
  expect([count(receiveItem), elfTreasureData.getRestCount()]).toEqual([3, 2]);
  // The elements are evaluated in order, so the count is read after both calls. The first adds the
  // card to the 3 in the bag, the second finds nothing withheld, and the result is 4, not 5.
  expect([tracking().takeFind(receiveItem), tracking().takeFind(receiveItem), count(receiveItem)]).toEqual([
    true,
    false,
    4,
  ]);
  expect(sent('receiveElfTreasureQuestsAward')).toHaveLength(1);
});

it('fetches the cards whose request was lost when the line is back', async () => {
  // The fault has to be in place before the press, because completing the quest is what sends the
  // request.
  game.world.faults.aim('cutBefore', 'receiveElfTreasureQuestsAward');
  await game.press('elf', '完成尋蹤任務');
  await game.reconnect();
  await game.settle();
  expect([openedWith('ElfTreasureResultCmd').length, elfTreasureData.getRestCount()]).toEqual([1, 2]);
});

it("doesn't add what an egg held to a bag that was read anew", async () => {
  await game.press('elf', '下一枚靈卵 (1–8 禦靈, 21–22 材料)', '21');
  Facade.getService(ItemUseService).useItem(itemData.getDefaultItem(FOREST_MAP), 1);
  await game.settle();
  await game.reconnect();
  const [{ itemVO }] = openedWith('ElfTreasureEggCmd');
  tracking().takeFind(itemVO);
  // Compared with the world's own bag instead of a fixed number: if the record were still withheld
  // after the reconnect, takeFind would add it a second time.
  expect(count(itemVO)).toBe(game.player.bag.count(EXPERIENCE));
});

it('stops at 30 maps', async () => {
  await game.press('elf', '尋蹤圖補到29張');
  // At 29 maps one more fits; the map given next makes 30, and the answer turns to false.
  expect([tracking().checkMapRoom(), elfTreasureData.goesOn()]).toEqual([true, true]);
  await game.world.step(() => game.player.bag.give([{ id: FOREST_MAP, num: 1 }]));
  await game.settle();
  expect([tracking().checkMapRoom(), elfTreasureData.goesOn()]).toEqual([false, false]);
  // checkMapRoom ran twice, but only the call that returned false alerts.
  expect(game.shown('AlertView.alert')).toHaveLength(1);
});

it('tells once that it can advance, and advances only then', async () => {
  tracking().checkElfTreasureQuests();
  await game.settle();
  // The conditions are still open here, so the service shows a message and sends no request.
  tracking().updateElfTreasureLevel();
  expect(sent('updateElfTreasureLevel')).toEqual([]);

  await game.press('elf', '完成高級尋蹤的條件');
  await game.settle();
  await game.settle();
  // The new login shows that the popup stays away for good, not just for the running session.
  await game.logInAnew();
  tracking().checkElfTreasureQuests();
  await game.settle();
  expect(openedWith('ElfTreasureLevelResultCmd')).toHaveLength(1);
  tracking().updateElfTreasureLevel();
  await game.settle();
  expect(elfTreasureData.isAdvanced()).toBe(true);
});
