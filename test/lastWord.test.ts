import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { CircleMakeGiftService } from '@/model/service/activity/circle/CircleMakeGiftService';
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { poolOf, WarriorLotteryService } from '@/model/service/common/summon/WarriorLotteryService';
import { SkillService } from '@/model/service/common/warrior/SkillService';
import { limitForms } from '@/modules/activity/summon/limit/limitForms';
import { play } from './play';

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
