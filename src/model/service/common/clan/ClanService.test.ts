import { describe, expect, it } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { type AlertContext, uiCalls } from '@/core/ui';
import { clock, runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { DAY, MINUTE } from '@/utils/spans';
import { lettersOf } from '../../../../../world/features/mail/letters';
import { clanById } from '../../../../../world/game/clans';
import { playGame } from '../../../../../world/playGame';
import { ClanService } from './ClanService';

const MERIT = 10100061;
/** Of the clans that nobody plays in. */
const [PROUD, OPEN, FULL] = [2, 3, 8];

const { clanData, clanLotteryData, featureData, profile, promptData } = GameData;
const service = () => Facade.getService(ClanService);
const clan = () => clanData.clan!;
const dot = (id: number) => featureData.getFeature(id).displayTipNum;
const prompts = () => promptData.getListByType(1).map(({ id }) => id);
const shown = (name: string) => uiCalls.filter(({ entry }) => entry === name).map(({ args }) => args[0]);
const lastTip = () => shown('TipsView.showAlert').at(-1);
const lastQuestion = () => shown('AlertView.confirm').at(-1) as AlertContext;

async function play() {
  const game = await playGame('player', ItemService, ShopService, FightService, ClanService);
  const act = async (run: (service: ClanService) => void) => {
    run(service());
    // Some answers lead to a further request.
    await game.settle();
    await game.settle();
  };
  return {
    ...game,
    act,
    flip: async (name: string, value = '') => {
      await game.press('clan', name, value);
      await game.settle();
    },
    /** Says yes to the question that it raises. */
    confirm: (run: (service: ClanService) => void) =>
      act((own) => {
        run(own);
        runCallback(lastQuestion().yesHandler);
      }),
  };
}

async function playAlone() {
  const game = await play();
  await game.flip('退出仙盟');
  await game.act(() => Facade.notify('OPEN_CLAN'));
  return game;
}

describe('without a clan', () => {
  it.each([
    [PROUD, '', '未達到戰力需求'],
    [FULL, '', '仙盟人數已滿'],
    [99, '', '仙盟不存在或已解散'],
    [1, '1', '最多只能同時申請3個仙盟'],
    [1, '5', '最多只能同時20個人申請加入仙盟'],
    [1, '7', '你已申請了該仙盟'],
  ])('tells why clan %i turns an application down, and ends the invitation’s dot', async (id, result, text) => {
    const game = await playAlone();
    expect(dot(7001)).toBe(1);
    await game.flip('下次申請的結果 (1-7)', result);
    await game.act((own) => own.applyJoin(id));
    expect([lastTip(), clanData.getAppliedNum(), dot(7001)]).toEqual([text, 0, 0]);
  });

  it('sends no fourth application until one is withdrawn', async () => {
    const game = await playAlone();
    for (const id of [1, 5, 6, 7]) await game.act((own) => own.applyJoin(id));
    expect([lastTip(), game.calls.filter(([, method]) => method === 'applyJoin').length]).toEqual([
      '最多只能同時申請3個仙盟',
      3,
    ]);
    await game.act((own) => own.cancelApply(5));
    await game.act((own) => own.applyJoin(7));
    const applied = () => clanData.clanList.filter(({ apply }) => apply).map(({ id }) => id);
    expect(applied()).toEqual([1, 6, 7]);
    // It asks for more from now on, and that says nothing of who has applied.
    game.player.push(51602, { id: 6, applyFc: 20_000 });
    await game.settle();
    expect([applied(), clanData.getClanById(6)?.showApplyFc]).toEqual([[1, 6, 7], 2]);
  });

  it('leaves a prompt after an approval, whose dialog takes it off; the other applications end', async () => {
    const game = await playAlone();
    await game.act((own) => own.applyJoin(1));
    await game.act((own) => own.applyJoin(OPEN));
    expect([profile.clanId, profile.clanPos, clanData.self?.name, prompts()]).toEqual([OPEN, 1, profile.name, [1005]]);
    expect(game.opened.map(([command]) => command)).not.toContain('ClanCmd');
    expect(clanById(game.world, 1)!.applicants).not.toContain(profile.id);
    runCallback(promptData.getListByType(1)[0].callBack);
    expect(lastQuestion().content).toContain('長庚樓');
    runCallback(lastQuestion().cancelHandler);
    expect(prompts()).toEqual([]);
  });

  it('founds a clan once for a double tap, leads it, and dismisses it', async () => {
    const game = await playAlone();
    await game.act((own) => own.createClan('聽潮閣', 1));
    expect(lastTip()).toBe('仙盟名稱已存在');
    const jade = game.player.bag.count(JADE);
    await game.act((own) => [own.createClan('雲水間', 3), own.createClan('雲水居', 3)]);
    expect([clan().name, profile.clanPos, profile.hasFlag(16), clanData.total]).toEqual(['雲水間', 4, true, 9]);
    expect([game.player.bag.count(JADE), game.opened.at(-1)?.[0]]).toEqual([jade - 500, 'ClanCmd']);
    await game.confirm((own) => own.exitClan());
    expect([lastTip(), clanData.clan, profile.clanId, clanData.total]).toEqual(['仙盟解散成功', null, 0, 8]);
  });
});

describe('in a clan', () => {
  it('has it from the login without a prompt, and keeps the same objects over a reconnect', async () => {
    const game = await play();
    const [before, self] = [clan(), clanData.self];
    await game.reconnect();
    expect([clan() === before, clanData.self === self, self?.clanPos, prompts()]).toEqual([true, true, 4, []]);
  });

  it('prompts for a new application for ten minutes, and counts them until the last is answered', async () => {
    const game = await play();
    await game.act((own) => own.getApplyList());
    await game.flip('有人申請入盟');
    expect([prompts(), dot(700101)]).toEqual([[1004], 3]);
    game.world.advance(10 * MINUTE);
    await game.settle();
    clock.advance(1000);
    expect(prompts()).toEqual([]);
    const [first, ...others] = clan().getApplyListProfileIds();
    await game.act((own) => own.refuseApply([first]));
    await game.act((own) => own.approveApply(others));
    expect([dot(700101), clan().applyList, clan().members, clan().memberList.length]).toEqual([0, [], 10, 10]);
  });

  it('appoints within the limits of the level, and hands the clan over with its applications', async () => {
    const game = await play();
    const [first, second] = clan().memberList.slice(-2);
    await game.confirm((own) => own.clanAppoint(first, 3));
    expect([first.clanPos, clan().elder, clan().memberList.indexOf(first)]).toEqual([3, 2, 2]);
    await game.act((own) => own.clanAppoint(second, 3));
    expect(lastTip()).toBe('長老人數已達上限！');
    await game.act((own) => own.exitClan());
    expect(lastTip()).toBe('你是盟主，請先轉讓該職位');
    await game.confirm((own) => own.clanAppoint(second, 4));
    expect([profile.clanPos, clan().leaderName, dot(700101), lastTip()]).toEqual([1, second.name, 0, '轉讓成功']);
    expect(clan().recordList[0].dataList).toEqual([profile.name, second.name]);
    await game.flip('仙盟職位 (1-4)', '3');
    expect([dot(700101), clan().applyList?.length]).toEqual([2, 2]);
  });

  it.each([
    ['退出仙盟', 'CLOSE_CLAN'],
    ['被踢出仙盟', 'CLAN_KICKED'],
  ])('keeps nothing of it after %s', async (name, notice) => {
    const game = await play();
    await game.flip(name);
    expect(game.notices.map(([raised]) => raised)).toContain(notice);
    expect([clanData.clan, profile.clanId, profile.clanPos, profile.clanLastExitTime > 0]).toEqual([null, 0, 1, true]);
    expect([dot(700101), dot(700103), dot(700105), featureData.getFeature(70010303).selfTipNum]).toEqual([0, 0, 0, 0]);
  });

  it('lets the shop mark the way to the clan only until that was taken', async () => {
    const game = await play();
    const marked = dot(7001);
    clanData.shopRed = false;
    await game.act((own) => own.checkShopTipNum());
    await game.reconnect();
    expect([dot(700105), dot(7001)]).toEqual([1, marked - 1]);
  });
});

describe('the welfare', () => {
  it('counts a reached box only after the own donation, and keeps today’s boxes when the clan rises', async () => {
    const game = await play();
    await game.flip('盟友捐獻 (1-3)', '3');
    expect([clan().donateScore, dot(70010301), shown('AwardResultView.alert')]).toEqual([50, 3, []]);
    await game.flip('仙盟等級 (1-6)', '6');
    await game.act((own) => own.donate(1));
    // Two donations are left, and the first box of level 3 is due: that of level 6 would ask for 70.
    expect(dot(70010301)).toBe(3);
    await game.act((own) => own.donateAward());
    expect(shown('AwardResultView.alert').at(-1)).toMatchObject({ awardList: [{ id: 10100011, num: 10_000 }] });
    expect(dot(70010301)).toBe(2);

    game.world.advance(24 * 60 * MINUTE);
    await game.settle();
    expect([clan().donateScore, clan().donateLevel, dot(70010301)]).toEqual([0, 6, 3]);
  });

  it('asks more for each card, and has the running deal after a new login', async () => {
    const game = await play();
    const jade = game.player.bag.count(JADE);
    await game.act((own) => [own.lotteryShuffle(), own.lotteryShuffle()]);
    for (const pos of [2, 5, 5]) await game.act((own) => own.lotteryTurn(pos));
    const { lotteryPosMap, lotteryAwardList } = clanLotteryData;
    const won = [2, 5].map((pos) => GameConfig.getClanLotteryTemplate(lotteryPosMap[pos])!.awardItem!);
    const jadeWon = won.reduce((sum, { id, num }) => sum + (id === JADE ? num : 0), 0);
    expect([game.player.bag.count(JADE) - jadeWon, profile.getCd(2062).getValue()]).toEqual([jade - 10, 2]);
    await game.logInAnew();
    expect(clanLotteryData).toMatchObject({ lotteryAwardList, turnPrice: 20 });
    expect(clanLotteryData.lotteryPosMap).toEqual({ 2: lotteryPosMap[2], 5: lotteryPosMap[5] });
  });

  it('learns step by step as far as the clan allows, which makes the heroes stronger', async () => {
    const game = await play();
    const { fc } = profile;
    const skills = featureData.getFeature(70010303);
    await game.flip('仙盟等級 (1-6)', '1');
    for (let i = 0; i < 7; i++) await game.act((own) => own.learnClanSkill(clanData.getNextSkill()!.id));
    expect([profile.clanSkill, skills.selfTipNum, lastTip(), profile.fc > fc]).toEqual([1006, 0, '仙盟等級不足', true]);
    await game.flip('仙盟等級 (1-6)', '3');
    expect(skills.selfTipNum).toBe(1);
    await game.act(() =>
      game.world.step(() => game.player.bag.take([{ id: MERIT, num: game.player.bag.count(MERIT) }])),
    );
    expect(skills.selfTipNum).toBe(0);
  });
});

describe('the boss', () => {
  it.each([false, true])('adds each fight’s damage once, and its awards (line broken: %s)', async (breaks) => {
    const game = await play();
    expect([dot(700106111), dot(70010304)]).toEqual([1, 4]);
    for (let i = 0; i < 2; i++) {
      const { clanBossScore, clanBossTotalAttHp } = profile.commonData;
      await game.act((own) => own.attackClanBoss(13000001));
      const record = GameData.fightData.fight!;
      for (const method of ['startFight', 'quickEnd']) await game.act((own) => own.rpc('fightRO', method, [record.id]));
      if (breaks) await game.reconnect();
      await game.act(() => Facade.getService(FightService).playEnd(record));
      const { bossScore = 0, defendLoss = 0 } = record.getResultAction()!;
      expect(profile.commonData).toMatchObject({
        clanBossScore: clanBossScore + bossScore,
        clanBossTotalAttHp: clanBossTotalAttHp + defendLoss,
      });
    }
    expect([dot(700106111), dot(70010304)]).toEqual([2, 3]);

    await game.act((own) => [own.receiveClanBossTotalAttAward(2), own.receiveClanBossTotalAttAward(2)]);
    expect(game.calls.filter(([, method]) => method === 'receiveClanBossTotalAttAward').length).toBe(1);
    expect([profile.commonData.clanBossTotalAttAwards, dot(700106111)]).toEqual([[1, 2], 1]);

    await game.act(() => game.world.step(() => game.player.counter(2061).spend()));
    service().attackClanBoss(13000001);
    expect([lastTip(), GameData.fightData.isLock(), dot(70010304)]).toEqual(['今日挑戰次數已用盡', false, 1]);
  });

  it('is free for another try when the server refuses a fight', async () => {
    const game = await play();
    await game.act((own) => own.attackClanBoss(13000002));
    expect([lastTip(), GameData.fightData.isLock()]).toEqual(['首領已離去', false]);
  });

  it('ranks nobody where the server leaves out its empty lists', async () => {
    const game = await play();
    game.answer(51751, { rankList: null, rank: 0 });
    game.answer(51752, null);
    expect([clan().clanBossScoreRankList, clan().memberList.some(({ bossScore }) => bossScore > 0)]).toEqual([
      [],
      false,
    ]);
  });

  it('gives way to another one at midnight, which pays the clan’s place', async () => {
    const game = await play();
    await game.act((own) => own.getClanBossScoreRankList());
    const { rank, clanId } = clan().clanBossScoreRankList.find((one) => one.clanId === clan().id)!;
    expect([clan().bossScoreRankNum, clanId]).toEqual([rank, clan().id]);
    await game.act(() => game.world.advance(DAY));
    const { clanBossTotalAttHp, clanBossTotalAttAwards } = profile.commonData;
    expect([clanBossTotalAttHp, clanBossTotalAttAwards, clan().clanBossScoreRankList]).toEqual([0, [], []]);
    const letters = lettersOf(game.player).filter(({ title }) => title === '仙盟首領排名獎勵');
    expect(letters.map(({ content }) => content.includes(`第${rank}名`))).toEqual([true]);
  });
});
