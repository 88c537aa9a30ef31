import { beforeEach, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { GameAppService } from '@/model/service/common/account/GameAppService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { orangeId } from '../../../../../world/features/devil/stones';
import { playGame } from '../../../../../world/playGame';
import { DevilService } from './DevilService';
import { DevilStoneService } from './DevilStoneService';

const PEARL = 34000002;
const SECOND = 221;
const { devilMirageData: data, profile, itemData, featureData, warriorData } = GameData;
const service = () => Facade.getService(DevilService);
const mirage = (type: number) => data.devilMirageMap[type];
const floors = () => mirage(1).floorList;
const stoneIn = (pack: number, id = orangeId(0, 0)) => itemData.getItemPack(pack).getItemListByTemplateId(id)[0];

let game: Awaited<ReturnType<typeof playGame>>;
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGame('player', GameAppService, FightService, ItemService, DevilService);
  await game.settle();
});

const wearFourth = async () => {
  Facade.getService(DevilStoneService).equipDevilStone(SECOND, stoneIn(9).id, 6);
  await game.settle();
};
const sent = (method: string) => game.calls.filter((call) => call.includes(method)).length;

it('leads up or back to the first floor, once for each result', () => {
  const [first, second, third] = floors();
  const result = {
    type: 1,
    oldFloorId: first.floor,
    position: 2,
    stair: 1,
    awardItem: { id: PEARL, num: 1 },
    bottomCount: 1,
  };
  data.showsMirage = true;
  game.answer(2852, result);
  expect([mirage(1).currentFloor, first.getMirageItem(2)!.templateId]).toEqual([first, PEARL]);
  mirage(1).refreshMirage(result);
  mirage(1).refreshMirage(result);
  expect(mirage(1).currentFloor).toBe(second);

  // Nobody sees these, so they count at once.
  data.showsMirage = false;
  game.answer(2852, { ...result, oldFloorId: second.floor, position: 1 });
  expect(mirage(1).currentFloor).toBe(third);
  game.answer(2852, { type: 1, oldFloorId: third.floor, position: 1 });
  expect([mirage(1).currentFloor, floors().some((floor) => floor.mirageItemList.some(({ isOpen }) => isOpen))]).toEqual(
    [first, false],
  );
});

it('knows after a lost connection where the server has led the player', async () => {
  data.showsMirage = true;
  service().exploreMirage(1, floors()[0].floor, 1);
  service().exploreMirage(1, floors()[0].floor, 2);
  await game.settle();
  expect(sent('exploreMirage')).toBe(1);
  await game.reconnect();
  await game.settle();
  const { floor } = mirage(1);
  const price = mirage(1).currentFloor.getTemplate().consume!.num;
  const held = itemData.getItemNum(PEARL);
  service().exploreMirage(1, floor, 1);
  await game.settle();
  expect([service().isMoving, itemData.getItemNum(PEARL)]).toEqual([false, held - price]);
  data.showsMirage = false;
});

it('opens the deep mirage and the forge with the fourth orange stone of the line-up, for good', async () => {
  expect([data.devilMirageHighOpen, data.getLockDesc(0)]).toEqual([false, '上陣夥伴再穿戴1個橙色魄晶後開啟！']);
  service().forgeDevilStone(stoneIn(9).id);
  expect([sent('forgeDevilStone'), data.forging]).toEqual([0, false]);

  const { id } = stoneIn(9);
  await wearFourth();
  expect([data.devilMirageHighOpen, data.devilMirageXianOpen, data.deepestType]).toEqual([true, false, 2]);
  Facade.getService(DevilStoneService).unequipDevilStone(SECOND, id, 6);
  for (let i = 0; i < 2; i++) {
    service().checkFirstEnter();
    await game.settle();
  }
  expect(sent('firstEnterDevilMirageHigh')).toBe(1);
  await game.logInAnew();
  expect(data.entered).toEqual([2]);
  expect(data.devilMirageHighOpen).toBe(true);
  expect([1, 2, 3].filter((type) => mirage(type).hasFlag(1))).toEqual([2]);
});

it('forges a worn stone once, in its slot and with its level', async () => {
  await wearFourth();
  const slot = warriorData.getWarrior(SECOND)!.gear.getDevilStone(6)!;
  const { id } = slot.item!;
  const tips = featureData.getFeature(FeatureId.DEVIL_STONE_FORGE).displayTipNum;
  service().forgeDevilStone(id);
  service().forgeDevilStone(id);
  expect(data.forging).toBe(true);
  await game.settle();
  expect([sent('forgeDevilStone'), data.forging]).toEqual([1, false]);
  expect([slot.item!.id, slot.item!.templateId, profile.devilHighEquipMaxNum]).toEqual([id, orangeId(0, 1), 1]);
  expect(tips).toBe(3);
  service().forgeDevilStone(id);
  expect(data.forging).toBe(false);
});

it.each(['refuse', 'cutBefore', 'cutAfter'] as const)('can forge again after %s', async (harm) => {
  await wearFourth();
  game.world.faults.aim(harm, 'forgeDevilStone');
  service().forgeDevilStone(stoneIn(10).id);
  await game.settle();
  if (harm !== 'refuse') await game.reconnect();
  expect(data.forging).toBe(false);
});

it('sells as many awards a day as the VIP level allows', async () => {
  const first = featureData.getFeature(FeatureId.DEVIL_MIRAGE).displayTipNum;
  const pearls = itemData.getItemNum(PEARL);
  // Worn stones make them no larger, nor dearer, while the deep mirage is still hidden.
  const features = game.player.profile.features.filter((id) => id !== FeatureId.DEVIL_DEEP_MIRAGE);
  Object.assign(game.player.profile, { features, devilStoneEquipMaxNum: 4 });
  for (let i = 0; i < 8; i++) {
    service().receiveMirageAward();
    await game.settle();
  }
  const taken = profile.getCd(CounterId.DEVIL_MIRAGE_AWARD).getBuyCount();
  expect(taken).toBe(1 + profile.getVipTemplate()!.devilMirageBuyCount);
  expect(itemData.getItemNum(PEARL)).toBe(pearls + 20 * taken);
  expect(featureData.getFeature(FeatureId.DEVIL_MIRAGE).displayTipNum).toBe(first - 1);
});
