import { expect, it } from 'vitest';
import { AwardResultView } from '@/component/award/AwardResultView';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { UniversalWarrior } from '@/model/meta/fight/UniversalWarrior';
import { GameData } from '@/model/meta/GameData';
import { ItemUseService } from '@/model/service/common/item/ItemUseService';
import { play } from '../../../../../test/play';
import { ApparelView } from './ApparelView';

it('activates a weapon and wears it, and changes clothes, from the main view by taps', async () => {
  const game = await play('player', { whole: true });
  const { apparelData, pveData, profile } = GameData;
  const { fc } = profile;
  await game.tapInTurn('feature1003', '外觀');
  await game.waitFor('changeBtn');
  await game.rest();
  expect(game.all(ApparelView)[0].tabList.array.map(({ tipNum }) => tipNum)).toEqual([1, 1]);
  await game.tapInTurn('changeBtn');
  await game.until(() => apparelData.apparelMap[1007].active);
  await game.until(() => profile.fc > fc);
  await game.tapInTurn('changeBtn');
  await game.until(() => profile.weaponApparel === 1007);
  expect(pveData.currScene?.role?.weaponAssets).toBe(710122);

  await game.tapInTurn('服飾', 'changeBtn');
  await game.until(() => apparelData.apparelMap[2002].active);
  await game.tapInTurn('changeBtn');
  await game.until(() => profile.bodyApparel === 2002);
  expect(pveData.currScene?.role?.bodyAssets).toBe(190102);
  const worn = { bodyAssets: 190102, weaponAssets: 710122 };
  expect(UniversalWarrior.create(profile.templateId, 0)).toMatchObject(worn);
  const [{ carousel }] = game.all(ApparelView);
  while (carousel.current?.templateId !== 1) {
    await game.tap(carousel.rightBtn);
    await game.rest();
  }
  await game.tapInTurn('changeBtn');
  await game.until(() => profile.bodyApparel === 0);
});

it('advances a weapon to its top, and then wears it in its second light', async () => {
  const game = await play('player', { whole: true });
  const { apparelData, pveData, profile } = GameData;
  const weapon = apparelData.apparelMap[1002];
  await game.world.step(() => game.player.bag.give([{ id: 34500002, num: 15 }]));
  await game.tapInTurn('feature1003', '外觀');
  await game.waitFor('changeBtn');
  await game.rest();
  await game.tapInTurn('apparel1002');
  await game.rest();
  await game.tapInTurn('activeLightBtn', 'activeBtn');
  await game.until(() => weapon.level === 2);
  expect(weapon.isLightOpen).toBe(false);
  await game.rest();
  await game.tapInTurn('activeBtn');
  await game.until(() => weapon.level === 3);
  await game.tapInTurn('closeBtn', 'changeLightBtn', 'rightChangeBtn');
  await game.until(() => profile.weaponLight === 2);
  expect(pveData.currScene?.role?.weaponAssets).toBe(weapon.getAssets(2));
  expect(game.shows('rightChangeBtn')).toBe(false);
});

it("shows the weapon of a suit from the artifacts' handbook, and leads back there", async () => {
  const game = await play('player', { whole: true });
  await game.tapInTurn('feature1003', '仙器');
  await game.waitFor('slot1402');
  await game.tapInTurn('圖鑑');
  await game.waitFor('suit2');
  await game.rest();
  await game.tapInTurn('suit2', 'changeBtn');
  await game.until(() => game.all(ApparelView).length);
  await game.rest();
  expect(game.all(ApparelView)[0].currentApparel.templateId).toBe(1002);
  await game.tap(game.all(ApparelView)[0].backBtn);
  await game.until(() => game.shows('suit2'));
});

it('turns a look that he has into jade, and says so before', async () => {
  const game = await play('player');
  const template = GameConfig.getItemTemplate(33901002)!;
  game.world.step(() => game.player.bag.give([{ id: template.id, num: 1 }]));
  const { itemData } = GameData;
  await game.until(() => itemData.getItemNum(template.id));
  const jade = game.player.bag.count(JADE);
  Facade.getService(ItemUseService).useItem(itemData.getItemPack(2).getItemByTemplateId(template.id)!, 1);
  await game.until(() => game.text.includes('折算為'));
  await game.rest();
  await game.tapInTurn('yesBtn');
  await game.until(() => game.all(AwardResultView).length);
  expect(game.player.bag.count(JADE)).toBe(jade + template.awards[0].num);
});
