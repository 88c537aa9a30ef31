import { beforeEach, expect, it, vi } from 'vitest';
import { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { playGame } from '../../../../../world/playGame';
import { DevilStoneService } from './DevilStoneService';

const MAJOR = 101;
const THIRD = 223;
const { itemData, warriorData } = GameData;
const play = () => playGame('player', ItemService, DevilStoneService);
const warrior = (id: number) => warriorData.getWarrior(id)!;
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

it('offers devil stones of every tier, and no fragments of them', async () => {
  const game = await play();
  const [bag, slot] = [itemData.getItemPack(9), warrior(MAJOR).gear.getDevilStone(1)!];
  for (const item of bag.getItemList()) bag.removeItem(item);
  slot.item = null;
  const offers = [70900001, 90100104].map((templateId, i) => {
    game.answer(1402, [{ id: 9000 + i, templateId, packIndex: 9, num: 1, instance: {} }]);
    slot.checkAdvantageDevilStone();
    return [slot.hasFlag(WarriorDevilStone.FLAG_SLOT_BETTER_STONE), warriorData.majorCanEquipDevilStone()];
  });
  expect([offers, itemData.getDevilStoneList().some(({ id }) => id === 9000)]).toEqual([
    [
      [false, false],
      [true, true],
    ],
    false,
  ]);
});

it('weighs a devil stone anew when it is put on with another level', async () => {
  const { answer } = await play();
  const [stone] = itemData.getItemPack(9).getItemList();
  const before = stone.getFc();
  const instance = { pos: 1, strengthenLevel: (stone.instance?.strengthenLevel ?? 1) + 1 };
  answer(1410, { resultList: [{ updateVO: { id: stone.id, packIndex: 10, pos: THIRD, instance } }] });
  expect(itemData.getItemById(stone.id)!.getFc()).toBeGreaterThan(before);
});
