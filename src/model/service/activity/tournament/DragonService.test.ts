import { expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ApexWarrior, EQUIP, LEVEL, STAR, TALENT } from '@/model/meta/tournament/ApexWarrior';
import { DAY } from '@/utils/spans';
import { lettersOf } from '../../../../../world/features/mail/letters';
import { playGame } from '../../../../../world/playGame';
import { ItemService } from '../../common/item/ItemService';
import { QuestsDailyService } from '../../common/quests/QuestsDailyService';
import { QuestsService } from '../../common/quests/QuestsService';
import { FightService } from '../../pve/fight/FightService';
import { AreaActivityService } from '../AreaActivityService';
import { DragonService } from './DragonService';

const STONE = 32500002;
const { dragonData: data, featureData, fightData, itemData, profile, promptData, warriorData } = GameData;
const dragon = () => Facade.getService(DragonService);
const dots = (...ids: number[]) => ids.map((id) => featureData.getFeature(id).displayTipNum);
const prompted = () => promptData.getListByType(2).some(({ id }) => id === 2002);
const partner = (id: number) => data.getWarrior(id)!;

async function enter(account = 'player') {
  const quests = [QuestsService, QuestsDailyService];
  const game = await playGame(account, ItemService, FightService, AreaActivityService, DragonService, ...quests);
  const raised: boolean[] = [];
  Facade.addNotify('DRAGON_WARRIOR_UP_CHAIN_REFRESH', game, ({ data: isActivated }) => raised.push(isActivated));
  /** The commands that have opened a screen since the last look. */
  const opened = () => game.opened.splice(0).flatMap(([name]) => (name.startsWith('Dragon') ? name : []));
  await game.settle();
  const questions = () => game.shown('AlertView.confirm').map(([question]) => question);
  return { ...game, raised, opened, questions };
}

it('enrols with the first save, lends three partners, and places them', async () => {
  const game = await enter('mate');
  expect([data.apply, data.recruitedList.length, dots(FeatureId.DRAGON), prompted()]).toEqual([false, 0, [2], true]);
  dragon().changeFormation({});
  dragon().apply();
  dragon().apply();
  await game.settle();
  await game.settle();
  expect(data.recruitedList.map(({ templateId, pos }) => [templateId, pos])).toEqual([
    [211, 0],
    [214, 1],
    [216, 4],
  ]);
  game.player.push(21130, [{ templateId: 211 }]); // the first cell is 0
  await game.settle();
  expect(partner(211).pos).toBe(0);
  expect(game.questions().at(-1)?.content).toBe(
    '報名成功，獲得三個初始夥伴：<br><#p>沈無聲<#n>、<#p>裴長風<#n>、<#p>葉下珠<#n>',
  );
  expect([data.apply, game.opened()]).toEqual([true, ['DragonBattleCmd']]);
  runCallback(game.questions().at(-1)!.yesHandler);
  expect(game.opened()).toEqual(['DragonFormationCmd']);
});

it('recruits after a question, until the player wants none, and never asks twice for one partner', async () => {
  const game = await enter();
  const shown = vi.fn();
  Facade.addNotify('DRAGON_WARRIOR_RECRUIT', game, shown);
  const list = data.recruitedList;
  const tokens = itemData.getItemNum(32500001);
  expect(partner(223).hasFlag(ApexWarrior.FLAG_RECRUITABLE)).toBe(true);
  dragon().onRecruit(partner(223));
  runCallback(game.questions().at(-1)!.yesHandler, true);
  dragon().onRecruit(partner(223));
  dragon().onRecruit(partner(212));
  await game.settle();
  expect(list.slice(-2)).toEqual([partner(223), partner(212)]);
  expect(shown).toHaveBeenCalledTimes(2);
  expect([tokens - itemData.getItemNum(32500001), game.questions().length]).toEqual([6, 1]);
  expect(partner(223).hasFlag(ApexWarrior.FLAG_RECRUITABLE)).toBe(false);
  const next = data.unrecruitedList.find((one) => one.hasFlag(ApexWarrior.FLAG_RECRUITABLE))!;
  game.world.faults.aim('loseAnswer', 'recruit');
  dragon().recruitSure(next);
  await game.settle();
  await game.reconnect();
  await game.settle();
  expect([next.recruited, next.hasFlag(ApexWarrior.FLAG_RECRUITABLE)]).toEqual([true, false]);
  const isPointless = game.questions()[0].until!;
  expect(isPointless()).toBe(false);
  await game.press('activity', '結束活動 (編號)', 'a1004');
  await game.settle();
  expect(isPointless()).toBe(true);
});

it('raises a partner in four ways, tells of new activations, and leaves the hero of that name alone', async () => {
  const game = await enter();
  const [first] = data.recruitedList;
  const own = warriorData.getWarrior(first.templateId)!;
  const before = [own.level, own.getStar(), own.talentLevel, own.getFc()];
  const power = first.getFc();
  for (const kind of [LEVEL, STAR, TALENT, EQUIP]) {
    expect(dragon().upgrade(kind, first)).toBe(true);
    expect(dragon().upgrade(kind, first)).toBe(false);
    await game.settle();
  }
  expect([first.level, first.getStar(), first.talentLevel, first.equipLevel]).toEqual([40, 6, 4, 4]);
  expect(game.raised).toEqual([true, true, true, true]);
  dragon().upgrade(LEVEL, first);
  await game.settle();
  expect([game.raised.at(-1), first.getFc() > power]).toEqual([false, true]);
  expect([own.level, own.getStar(), own.talentLevel, own.getFc()]).toEqual(before);
});

it('leaves nothing to a partner who begins anew', async () => {
  const game = await enter();
  game.world.faults.terse = true;
  const [, second] = data.recruitedList;
  const [chain] = second.gear.chainList;
  const own = () => [second.talentLevel, second.equipLevel, chain.selectSkillId];
  dragon().selectEquipChainSkill(second.templateId, chain.templateId, 1);
  await game.settle();
  expect(own().every((value) => value > 0)).toBe(true);
  await game.press('dragonRO', '重置潛龍夥伴 (編號)', String(second.templateId));
  expect([...own(), second.level, second.getStar()]).toEqual([0, 0, 0, 1, second.getFormTemplate().initStar]);
});

it('asks for stars before some talent levels, and rests all talents that lack them', async () => {
  const game = await enter();
  const last = partner(216);
  for (let level = last.talentLevel; level < 8; level++) {
    dragon().upgrade(TALENT, last);
    await game.settle();
  }
  expect([last.talentLevel, last.getMissingStar(TALENT), dragon().upgrade(TALENT, last)]).toEqual([8, 3, false]);
  const talents = () =>
    last
      .getForm()
      .getTalentList()
      .map((talent) => [talent.getLevel(), talent.hasFlag(1)]);
  expect(talents()).toEqual([
    [2, true],
    [2, false],
    [2, false],
    [2, false],
  ]);
  last.setData({ templateId: 216, formList: [{ templateId: last.formId, star: 1 }] });
  expect(talents().map(([level]) => level)).toEqual([0, 0, 0, 0]);
  // At the top there is nothing for which he lacks them.
  last.setData({ templateId: 216, talentLevel: 12 });
  expect([last.getNextStep(TALENT), last.getMissingStar(TALENT)]).toEqual([null, 0]);
});

it('counts the chains that wait for a choice, and what the bag pays for', async () => {
  const game = await enter();
  const [, second] = data.recruitedList;
  expect([second.hasFlag(ApexWarrior.FLAG_CHAIN), ...dots(210010106)]).toEqual([true, 1]);
  const [chain] = second.gear.chainList;
  dragon().selectEquipChainSkill(second.templateId, chain.templateId, 2);
  await game.settle();
  expect([chain.selectSkillId, ...dots(210010106)]).toEqual([chain.skillList[1].skillId, 0]);
  expect([itemData.getItemNum(STONE) > 0, dots(2100101, 2100102).every((count) => count > 0)]).toEqual([true, true]);
  await game.press('dragonRO', '用盡潛龍道具');
  // Somebody can still be worshipped.
  expect(dots(2100101, 2100102, 21001)).toEqual([0, 0, 1]);
});

it('forgets partners, goods and enrolment with the run, and keeps the list that pages hold', async () => {
  const game = await enter();
  const list = data.recruitedList;
  await game.press('quests', '達成任務 (id)', `${GameData.questsData.dragonQuestsList[0].templateId}`);
  game.world.advance(6 * DAY);
  await game.settle();
  expect([data.apply, list.length, itemData.getItemNum(STONE), prompted()]).toEqual([false, 0, 0, false]);
  expect(dots(2100101, 2100102, 2100103, 210010106)).toEqual([0, 0, 0, 0]);
  dragon().openBattle();
  await game.settle();
  expect(game.opened()).toEqual(['DragonBattleCmd']);
  game.world.advance(DAY);
  await game.settle();
  dragon().apply();
  await game.settle();
  expect([data.apply, data.recruitedList === list, list.length]).toEqual([true, true, 3]);
  const order = [...list.reverse()];
  await game.reconnect();
  expect(list, 'as they stand on an open page').toEqual(order);
});

it('matches the player with somebody, fights with the lent partners alone, and moves his score', async () => {
  const game = await enter();
  dragon().openBattle();
  await game.settle();
  expect([data.myInfo.score, data.getPreScoreTemplate(data.myInfo.score).name]).toEqual([130, '見龍']);
  dragon().getPreTarget();
  dragon().getPreTarget();
  await game.settle();
  expect(game.opened()).toEqual(['DragonBattleCmd', 'DragonMatchCmd']);
  dragon().initPreFight();
  await game.settle();
  const record = fightData.fight!;
  expect(record.attacker.warriorList.map(({ templateId }) => templateId)).toEqual([211, 214, 216]);
  dragon().rpc('fightRO', 'startFight', [record.id]);
  await game.settle();
  dragon().getService(FightService).playEnd(record);
  await game.settle();
  const [{ result, score, targetName }] = data.preRecordList;
  expect([score, targetName, data.myInfo.score]).toEqual([result ? 20 : -10, data.targetInfo!.name, 130 + score]);
  expect(profile.getCd(CounterId.DRAGON).getValue()).toBe(9);
});

it('begins the preliminaries with neither records nor ranks', async () => {
  const game = await enter();
  game.player.push(21135, { score: 0, rank: 0, recordList: null, scoreList: null });
  await game.settle();
  expect([data.preRecordList, data.getPlayerMapTop3()[1].id, game.opened()]).toEqual([[], 0, ['DragonBattleCmd']]);
});

it('says when nobody is found, and pays the tier by letter when the preliminaries end', async () => {
  const game = await enter();
  await game.press('dragonRO', '潛龍會找不到對手');
  dragon().getPreTarget();
  await game.settle();
  expect([game.opened(), data.targetInfo]).toEqual([['DragonMatchCmd'], null]);
  game.world.advance(4 * DAY);
  await game.settle();
  expect(lettersOf(game.player).map(({ title }) => title)).toContain('潛龍會段位獎勵');
});

it('leads the best 32 into finals with a champion to guess, and lets the last ones be worshipped', async () => {
  const game = await enter();
  await game.press('tournament', '賽事階段 (編號 階段)', '1004 3');
  dragon().openBattle();
  await game.settle();
  const { championRankList: finalists, top3List: best } = data;
  expect([finalists.length, finalists.some(({ id }) => id === profile.id), game.opened()]).toEqual([
    32,
    true,
    ['DragonBattleCmd'],
  ]);
  dragon().champion(finalists[0].id, GameConfig.getDragonGuessChampionTemplate(1)!);
  dragon().worship(best[0].id);
  await game.settle();
  expect([data.battleChampinId, data.top3List[0].worshipCount]).toEqual([finalists[0].id, best[0].worshipCount + 1]);
  await game.press('tournament', '賽事階段 (編號 階段)', '1004 4');
  data.battleChampinId = 0;
  dragon().openBattle();
  await game.settle();
  expect(data.battleChampinId, 'the bracket names him, too').toBe(finalists[0].id);
  await game.press('tournament', '賽事階段 (編號 階段)', '1004 6');
  await game.settle();
  expect(lettersOf(game.player).some(({ title }) => title === '潛龍會冠軍競猜')).toBe(true);
});
