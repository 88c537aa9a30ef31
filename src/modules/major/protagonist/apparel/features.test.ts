import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { ApparelService } from '@/model/service/common/artifact/ApparelService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { playGame } from '../../../../../world/playGame';
import { features } from './features';

it('leads to the weapon that waits to be activated, and else to what the protagonist wears', async () => {
  const game = await playGame('player', ItemService, ApparelService);
  const { apparelData, featureData, profile } = GameData;
  const open = (id: number) => {
    features[FeatureId.APPAREL](featureData.getFeature(id));
    return game.opened.at(-1)![1];
  };
  expect([open(FeatureId.WEAPON_LOOKS), open(FeatureId.BODY_LOOKS)]).toEqual([
    apparelData.apparelMap[1007],
    profile.getBodyApparel(),
  ]);
  await game.world.step(() =>
    game.player.bag.take([{ id: apparelData.apparelMap[1007].getTemplate()!.itemId, num: 1 }]),
  );
  await game.settle();
  expect(open(FeatureId.WEAPON_LOOKS)).toBe(profile.getWeaponApparel());
});
