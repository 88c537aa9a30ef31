import { beforeEach, expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { CollectionItem } from '@/model/meta/devil/CollectionItem';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { antiqueNamed } from '../../../../../world/features/devil/antiques';
import { playGame } from '../../../../../world/playGame';
import { CollectionService } from './CollectionService';

const { collectionData, collectionLevelData: levels, itemData } = GameData;
const service = () => Facade.getService(CollectionService);
const antique = (name: string) => collectionData.collectionItemMap[antiqueNamed(name).id];

let game: Awaited<ReturnType<typeof playGame>>;
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGame('player', ItemService, CollectionService);
  await game.settle();
});

it('takes an antique in once, from its fragments or as it was found', async () => {
  const before = levels.getCollectionExp();
  service().active(antique('越窯壺'));
  service().active(antique('越窯壺'));
  service().useCollectionCard(antique('漆木奩').templateId);
  await game.settle();
  expect(game.calls.filter((call) => call.includes('activeCollection'))).toHaveLength(1);
  expect([antique('越窯壺'), antique('漆木奩')].map(({ active }) => active)).toEqual([true, true]);
  expect([antique('越窯壺').getFragmentNum(), antique('漆木奩').isHeld()]).toEqual([0, false]);
  expect(levels.getCollectionExp()).toBe(before + 40);
  await game.logInAnew();
  expect(antique('越窯壺').active).toBe(true);
});

it('takes an antique in whatever else its record says', () => {
  game.answer(47101, { collectionItem: { templateId: antique('越窯壺').templateId } });
  expect(antique('越窯壺')).toMatchObject({ active: true, star: 0 });
});

it('adds stars until the top, where nothing is left to pay', async () => {
  const { star } = antique('青瓷盞');
  service().repair(antique('青瓷盞'));
  await game.settle();
  expect(antique('青瓷盞').star).toBe(star + 1);
  expect([antique('雲紋鼓').star, antique('雲紋鼓').getTopStar()]).toEqual([5, 5]);
  expect(antique('雲紋鼓').getStarCosts()).toEqual([]);
  expect(antique('雲紋鼓').hasFlag(CollectionItem.FLAG_STAR)).toBe(false);
});

it('has a dot for fragments only while an antique at the top has some', async () => {
  const dot = () => GameData.featureData.getFeature(1500104).displayTipNum;
  expect([dot(), antique('雲紋鼓').getFragmentNum() > 0]).toEqual([1, true]);
  game.world.step(() => game.player.bag.drop([antique('雲紋鼓').getCollectTemplate().fragment]));
  await game.settle();
  expect([dot(), antique('青瓷盞').getFragmentNum() > 0]).toEqual([0, true]);
});

it('gives the awards of a level once', async () => {
  expect([levels.canReceive(1), levels.canReceive(levels.collLevel + 1)]).toEqual([true, false]);
  service().receiveAward(1);
  await game.settle();
  expect(levels.canReceive(1)).toBe(false);
});

it('leaves nothing to recycle, and keeps the antiques that the collection lacks', async () => {
  expect(itemData.canFastResolveCollection()).toBe(true);
  service().rpcOnce('collectionRO', 'fastResolveCollection');
  await game.settle();
  expect(itemData.canFastResolveCollection()).toBe(false);
  expect(antique('漆木奩').isHeld()).toBe(true);
});

it('recycles a found antique that stands for one of the collection', async () => {
  service().rpcOnce('collectionRO', 'fastResolveCollection');
  await game.settle();
  expect([itemData.canFastResolveCollection(), antique('青瓷盞').active]).toEqual([false, true]);
  const [found] = itemData.getItemPack(12).getItemListByTemplateId(antique('漆木奩').templateId);
  const value = { ...found.template, target: antique('青瓷盞').templateId };
  Object.defineProperty(found, 'template', { value });
  expect(itemData.canFastResolveCollection()).toBe(true);
});
