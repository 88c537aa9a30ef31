import { expect, it } from 'vitest';
import type { LocalFormation } from '@/component/formation/LocalFormation';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ShopContext } from '@/model/meta/shop/ShopContext';
import { CircleMakeGiftService } from '@/model/service/activity/circle/CircleMakeGiftService';
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { poolOf, WarriorLotteryService } from '@/model/service/common/summon/WarriorLotteryService';
import { SkillService } from '@/model/service/common/warrior/SkillService';
import { limitForms } from '@/modules/activity/summon/limit/limitForms';
import { ShopItemBuyCmd } from '@/modules/common/commands';
import { TeamsFormationView } from '@/modules/fight/formation/teams/preset/TeamsFormationView';
import { holdAnswers } from './holdAnswers';
import { play } from './play';
import { findSamples, showSample } from './sample';

it('keeps the last word of a player who is quicker than the server', async () => {
  const game = await play('player');
  const { circleActivityData, dragonData, majorSkillData } = GameData;

  const lottery = Facade.getService(WarriorLotteryService);
  const [wish, other] = limitForms().map(({ templateId }) => templateId);
  for (const id of [wish, wish, other, wish]) lottery.limitWarriorId(id);

  const gifts = Facade.getService(CircleMakeGiftService);
  gifts.makeGift(2, 22, 2202);
  gifts.makeGift(2, 23, 2302);

  const skills = Facade.getService(SkillService);
  const { activeSkillList } = majorSkillData;
  const [worn, spare] = [activeSkillList.find(({ pos }) => pos > 1)!, majorSkillData.getUnequipActiveSkill()!];
  const { pos } = worn;
  skills.unequipSkill(worn.skillId);
  skills.equipSkill(worn.skillId, pos);
  skills.equipSkill(spare.skillId, pos);

  const tournament = Facade.getService(DragonService);
  const [{ templateId }] = dragonData.getOwnWarriorList();
  for (const cell of [4, 5]) tournament.changeFormation({ [templateId]: cell });

  await game.settle();
  expect(poolOf(6).meetWarriorFormId).toBe(wish);
  expect(circleActivityData.makeGiftMap[2].otherAwardMap).toMatchObject({ 22: 2202, 23: 2302 });
  expect([worn.pos, spare.pos]).toEqual([0, pos]);
  expect(dragonData.getWarrior(templateId)?.pos).toBe(5);
});

it.each(['dragon/formation', 'apexPartners/formation', 'presets/lineup', 'preset/three'])(
  'saves a line-up as it was when 保存 was tapped last: %s',
  async (name) => {
    const game = await showSample((await findSamples([name]))[0]);
    const mediator = Facade.getMediators().findLast(({ viewComponent }) => 'tempWarriorList' in viewComponent)!;
    const view = mediator.viewComponent as LocalFormation;
    const shown = () =>
      JSON.stringify(view instanceof TeamsFormationView ? view.getFormationListStr() : view.getWarriorMap());
    const saves: string[] = [];
    game.world.watchers.add(
      ({ method, args }) => void (/orm/.test(method!) && saves.push(JSON.stringify(args!.at(-1)))),
    );
    const release = holdAnswers();
    for (let i = 0; i < 2; i++) {
      const free = view.attInfoList.find((cell) => cell.isPosOpen() && !view.getWarriorByPos(cell.pos))!;
      view.addWarriorToPos(view.tempWarriorList.at(-1)!.templateId, free.pos);
      await game.tap('startBtn');
    }
    release();
    await game.pass(1500);
    expect([game.text.includes('保存成功'), saves.at(-1)]).toEqual([true, shown()]);
  },
);

it('buys each good that was chosen, and closes a popup only for its own', async () => {
  const game = await play('player', { whole: true });
  const { shopData } = GameData;
  shopData.loginShopAlert = false;
  const shops = shopData.shopGroupList.flatMap(({ shopList }) => shopList);
  const [first, second] = shops
    .flatMap((shop) => shop.getShowItemList())
    .filter((good) => good.canBuy() && good.getTemplate().consumeItem && good.getTemplate().limitBuy > 2);
  for (const taps of [false, true]) {
    await game.open(ShopItemBuyCmd, new ShopContext(second));
    const release = holdAnswers();
    Facade.getService(ShopService).buySure(first, 1);
    if (taps) await game.tap('buyBtn');
    release();
    await game.rest();
    await game.rest();
    expect([first.realBought, second.realBought, game.shows('buyBtn')]).toEqual(taps ? [2, 1, false] : [1, 0, true]);
  }
});
