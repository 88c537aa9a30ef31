import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CLAN_MERIT, JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { MINUTE } from '@/utils/spans';
import { clan, dotOf, lastTip, playClan } from '../../../../../test/clan';
import { ClanWelfareService } from './ClanWelfareService';

const { clanData, clanLotteryData, featureData, profile } = GameData;

it('counts a reached box only after the own donation, and keeps today’s boxes when the clan rises', async () => {
  const game = await playClan(ClanWelfareService);
  await game.flip('盟友捐獻 (1-3)', '3');
  expect([clan().donateScore, dotOf(70010301), game.shown('AwardResultView.alert')]).toEqual([50, 3, []]);
  await game.flip('仙盟等級 (1-6)', '6');
  await game.act((own) => own.donate(1));
  // Two donations are left, and the first box of level 3 is due: that of level 6 would ask for 70.
  expect(dotOf(70010301)).toBe(3);
  await game.act((own) => own.donateAward());
  expect(game.shown('AwardResultView.alert').at(-1)?.[0]).toMatchObject({ awardList: [{ id: 10100011, num: 10_000 }] });
  expect(dotOf(70010301)).toBe(2);

  game.world.advance(24 * 60 * MINUTE);
  await game.settle();
  expect([clan().donateScore, clan().donateLevel, dotOf(70010301)]).toEqual([0, 6, 3]);
});

it('asks more for each card, and has the running deal after a new login', async () => {
  const game = await playClan(ClanWelfareService);
  const jade = game.player.bag.count(JADE);
  await game.act((own) => [own.lotteryShuffle(), own.lotteryShuffle()]);
  for (const pos of [2, 5, 5]) await game.act((own) => own.lotteryTurn(pos));
  const { lotteryPosMap, lotteryAwardList } = clanLotteryData;
  const won = [2, 5].map((pos) => GameConfig.getClanLotteryTemplate(lotteryPosMap[pos])!.awardItem!);
  const jadeWon = won.reduce((sum, { id, num }) => sum + (id === JADE ? num : 0), 0);
  expect([game.player.bag.count(JADE) - jadeWon, profile.getCd(CounterId.CLAN_LOTTERY_SHUFFLES).getValue()]).toEqual([
    jade - 10,
    2,
  ]);
  await game.logInAnew();
  expect(clanLotteryData).toMatchObject({ lotteryAwardList, turnPrice: 20 });
  expect(clanLotteryData.lotteryPosMap).toEqual({ 2: lotteryPosMap[2], 5: lotteryPosMap[5] });
});

it('learns step by step as far as the clan allows, which makes the heroes stronger', async () => {
  const game = await playClan(ClanWelfareService);
  const { fc } = profile;
  const skills = featureData.getFeature(FeatureId.CLAN_SKILLS);
  await game.flip('仙盟等級 (1-6)', '1');
  for (let i = 0; i < 7; i++) await game.act((own) => own.learnClanSkill(clanData.getNextSkill()!.id));
  expect([profile.clanSkill, skills.selfTipNum, lastTip(), profile.fc > fc]).toEqual([1006, 0, '仙盟等級不足', true]);
  await game.flip('仙盟等級 (1-6)', '3');
  expect(skills.selfTipNum).toBe(1);
  await game.act(() =>
    game.world.step(() => game.player.bag.take([{ id: CLAN_MERIT, num: game.player.bag.count(CLAN_MERIT) }])),
  );
  expect(skills.selfTipNum).toBe(0);
});
