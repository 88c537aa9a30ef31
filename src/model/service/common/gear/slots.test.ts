import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import type { Item } from '@/model/meta/item/Item';
import { DevilStoneService } from '@/model/service/common/devil/DevilStoneService';
import { GuService } from '@/model/service/common/gu/GuService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ResonateService } from '@/model/service/common/warrior/ResonateService';
import { playGame, playGameIn } from '../../../../../world/playGame';
import { EquipService } from './EquipService';
import { SoulEquipService } from './SoulEquipService';

const MAJOR = 101;
const SECOND = 221;
const THIRD = 223;
const { itemData, warriorData } = GameData;
const services = [ItemService, EquipService, DevilStoneService, SoulEquipService];
const play = () => playGame('player', ...services);
const warrior = (id: number) => warriorData.getWarrior(id)!;
const named = (name: string, packs: number[]) =>
  itemData.getItemPacks(packs).flatMap((pack) => pack.getItemList().filter((item) => item.getTemplate().name === name));
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

/** The same numbers in every run. */
function dice(seed: number) {
  return (sides: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % sides;
  };
}

/** What the slots show, and what the worn bags hold: warrior, slot, item. */
function slotsAndPacks() {
  const slots = warriorData.recruitedList.flatMap((one) =>
    [...one.gear.equipList, ...one.gear.devilStoneList, ...one.gear.getSoulEquipCellItem()].flatMap((slot) =>
      slot.item ? [`${one.templateId} ${slot.item.id} ${slot === one.gear.getSlot(slot.item)}`] : [],
    ),
  );
  const packs = itemData
    .getItemPacks([7, 10, 18])
    .flatMap((pack) => pack.getItemList().map((item) => `${item.pos} ${item.id} true`));
  return [slots.sort(), packs.sort()];
}

it('knows after a lost connection what was reset, taken off and unlocked just before', async () => {
  const game = await playGameIn({ terse: true }, 'player', ...services);
  const items = Object.values(itemData.itemPackDic).flatMap((pack) => pack.getItemList());
  const raised = items.find((item) => item.pos === MAJOR && item.getEquipStrengthenLevel() > 0)!;
  const worn = items.find((item) => item.pos === MAJOR && item.instance instanceof SoulEquip)!;
  const locked = items.find((item) => item.lock)!;
  const { faults } = game.world;
  for (const method of ['unSoulEquip', 'lockItem']) faults.aim('loseAnswer', method);
  Facade.getService(SoulEquipService).unSoulEquip(MAJOR, worn.id);
  Facade.getService(ItemService).lockItem(locked.id);
  faults.aim('cutAfter', 'strengthenReset');
  Facade.getService(EquipService).strengthenReset(raised.id);
  await game.reconnect();
  expect([raised.getEquipStrengthenLevel(), worn.pos, locked.lock]).toEqual([0, 0, false]);
});

it('fills two places of a hero as quickly as the player taps, and each of them once', async () => {
  const game = await playGame('player', ...services, ResonateService, GuService);
  const [equip, devil, soul, resonate, gu] = [
    Facade.getService(EquipService),
    Facade.getService(DevilStoneService),
    Facade.getService(SoulEquipService),
    Facade.getService(ResonateService),
    Facade.getService(GuService),
  ];
  const ids = (pack: number, key: 'category' | 'id' = 'id') => {
    const kinds = new Map(
      itemData
        .getItemPack(pack)
        .getItemList()
        .map((item) => [item.getTemplate()[key], item.id]),
    );
    return [...kinds.values()].slice(0, 2);
  };
  const [pieces, stones, souls] = [ids(6, 'category'), ids(9), ids(17, 'category')];
  const chains = warrior(MAJOR).gear.chainList.slice(0, 2);
  const [moth] = GameData.guData.guList;
  const taps: Record<string, (() => void)[]> = {
    equip: pieces.map((id) => () => equip.equip(SECOND, [id])),
    equipDevilStone: stones.map((id, i) => () => devil.equipDevilStone(SECOND, id, i + 1)),
    soulEquip: souls.map((id) => () => soul.soulEquip(SECOND, id)),
    selectEquipChainSkill: chains.map((one) => () => equip.selectEquipChainSkill(MAJOR, one.templateId, 1)),
    changeResonateFormation: [21301, 22501].map((form, i) => () => resonate.changeResonateFormation(1, i + 1, form)),
    lockAttr: [1, 2].map((type) => () => gu.lockAttr(moth, type)),
  };
  for (const tap of Object.values(taps).flat()) {
    tap();
    tap();
  }
  const sent = Object.keys(taps).map((name) => [name, game.calls.filter(([, method]) => method === name).length]);
  expect(sent).toEqual(Object.keys(taps).map((name) => [name, 2]));
  await game.settle();
  expect([...pieces, ...stones, ...souls].map((id) => itemData.getItemById(id)!.pos)).toEqual(Array(6).fill(SECOND));
});

describe('whatever order the records come in, the slots show what the worn bags hold', () => {
  const kinds: [name: string, code: number, free: number, category: (item: Item) => boolean][] = [
    ['equipment', 1406, 6, (item) => item.getTemplate().category === 604],
    ['devil stones', 1410, 9, (item) => item.getTemplate().isDevilStone],
    ['soul equipment', 23202, 17, (item) => item.getTemplate().category === 1501],
  ];
  it.each(kinds)('for %s', async (_, code, free, fits) => {
    const game = await play();
    const roll = dice(code);
    const wearers = [MAJOR, SECOND, THIRD];
    const ids = itemData
      .getItemPacks([free, free + 1])
      .flatMap((pack) => pack.getItemList().filter(fits))
      .map(({ id }) => id);
    while (ids.length < 5) {
      const { templateId } = itemData.getItemById(ids[0])!;
      game.answer(1402, [{ id: 9000 + ids.length, templateId, packIndex: free, num: 1, instance: {} }]);
      ids.push(9000 + ids.length);
    }
    for (let round = 0; round < 60; round++) {
      // Each warrior gets any of the things or none; the others lie in the bag.
      const order = [...ids].sort(() => roll(3) - 1);
      const records = order.flatMap((id, i) => {
        const pos = roll(4) ? (wearers[i] ?? 0) : 0;
        const held = itemData.getItemById(id)!;
        if (held.pos === pos) return [];
        const place = pos || round % 2 ? { pos } : {};
        return [{ id, templateId: held.templateId, ...place, packIndex: pos ? free + 1 : free, instance: { pos: 1 } }];
      });
      records.sort(() => roll(3) - 1);
      const resultList = code === 23202 ? records : records.map((updateVO) => ({ updateVO }));
      game.answer(code, { resultList, newWarriorVO: { templateId: MAJOR } });
      const [slots, packs] = slotsAndPacks();
      const inBag = itemData.getItemPack(free).getItemList();
      const state = [slots, inBag.filter(({ pos }) => pos).length];
      expect(state, `round ${round}: ${JSON.stringify(records)}`).toEqual([packs, 0]);
    }
  });

  it('also where the world answers, in its order and in the opposite one', async () => {
    const game = await play();
    for (const reversed of [false, true]) {
      game.world.faults.reversed = reversed;
      const [sword] = named('白銀劍', [7]);
      const [second] = warrior(SECOND).gear.equipList.filter(({ category }) => category.id === 604);
      const theirs = second.item!;
      Facade.getService(EquipService).equip(sword.pos === MAJOR ? SECOND : MAJOR, [sword.id]);
      await game.settle();
      const [slots, packs] = slotsAndPacks();
      expect(slots).toEqual(packs);
      expect(theirs.id === second.item!.id).toBe(false);

      const stone = itemData.getItemPack(9).getItemList()[0];
      Facade.getService(DevilStoneService).equipDevilStone(MAJOR, stone.id, 2);
      Facade.getService(SoulEquipService).soulEquip(SECOND, itemData.getItemPack(18).getItemList()[0].id);
      await game.settle();
      const [after, held] = slotsAndPacks();
      expect(after).toEqual(held);
    }
  });
});

it('leaves the slots alone when the item goes to a hero whom the player lacks', async () => {
  const game = await play();
  const [sword] = named('白銀劍', [7]);
  const updateVO = { id: sword.id, pos: 230, packIndex: 7 };
  game.answer(1406, { resultList: [{ updateVO }], newWarriorVO: { templateId: 230 } });
  expect([
    warrior(MAJOR).gear.getEquip(604)!.item,
    warrior(230).gear.getEquip(604)!.item,
    itemData.getItemById(sword.id)!.pos,
  ]).toEqual([null, null, 230]);
});
