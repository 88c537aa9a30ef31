/*
 * Plays fights against the clan's boss in the simulated world and checks damage, awards, ranks and
 * red dots. A fight is decided on the server by two direct calls and closed on the client by
 * `playEnd`, so a test can put a broken line or midnight between the two.
 */
import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { DAY } from '@/utils/spans';
import { clan, dotOf, lastTip, playClan } from '../../../../../test/clan';
import { lettersOf } from '../../../../../world/features/mail/letters';
import { questsOf } from '../../../../../world/features/quests/quests';
import { ClanBossService } from './ClanBossService';

const { profile } = GameData;
/** A quest that asks for fights against the boss. */
const BOSS_QUEST = 77100020;

it.each([false, true])('adds each fight’s damage once, and its awards (line broken: %s)', async (breaks) => {
  const game = await playClan(ClanBossService);
  expect([dotOf(FeatureId.CLAN_BOSS_DAMAGE_AWARDS), dotOf(FeatureId.CLAN_BOSS)]).toEqual([1, 4]);
  for (let i = 0; i < 2; i++) {
    // Copied before the fight, since `commonData` itself changes and could not serve as the base
    // for the sum.
    const { clanBossScore, clanBossTotalAttHp } = profile.commonData;
    await game.act((own) => own.attackClanBoss(13000001));
    // Kept in a variable, as `playEnd` needs the same record after a possible reconnect.
    const record = GameData.fightData.fight!;
    for (const method of ['startFight', 'quickEnd']) await game.act((own) => own.rpc('fightRO', method, [record.id]));
    // By now the server has counted the fight. If the data loaded after the reconnect already
    // includes it, `playEnd` must not add it again.
    if (breaks) await game.reconnect();
    await game.act(() => Facade.getService(FightService).playEnd(record));
    const { bossScore = 0, defendLoss = 0 } = record.getResultAction()!;
    expect(profile.commonData).toMatchObject({
      clanBossScore: clanBossScore + bossScore,
      clanBossTotalAttHp: clanBossTotalAttHp + defendLoss,
    });
  }
  expect([dotOf(FeatureId.CLAN_BOSS_DAMAGE_AWARDS), dotOf(FeatureId.CLAN_BOSS)]).toEqual([2, 3]);
  expect(questsOf(game.player).held[BOSS_QUEST].num).toBe(2);

  // Two claims in one go, before any answer: only one may reach the server. Award 2 then joins
  // award 1, and the dot falls from 2 to 1.
  await game.act((own) => [own.receiveClanBossTotalAttAward(2), own.receiveClanBossTotalAttAward(2)]);
  expect(game.calls.filter(([, method]) => method === 'receiveClanBossTotalAttAward').length).toBe(1);
  expect([profile.commonData.clanBossTotalAttAwards, dotOf(FeatureId.CLAN_BOSS_DAMAGE_AWARDS)]).toEqual([[1, 2], 1]);

  await game.act(() => game.world.step(() => game.player.counter(CounterId.CLAN_BOSS).spend()));
  // Called without `act`, because the refusal has to come at once, with no round to the server.
  // The fight lock must not stay behind.
  Facade.getService(ClanBossService).attackClanBoss(13000001);
  expect([lastTip(), GameData.fightData.isLock(), dotOf(FeatureId.CLAN_BOSS)]).toEqual([
    '今日挑戰次數已用盡',
    false,
    1,
  ]);
});

it('is free for another try when the server refuses a fight', async () => {
  const game = await playClan(ClanBossService);
  // Here the refusal comes from the server, after the client has set out to fight, so the lock has
  // to be released again.
  await game.act((own) => own.attackClanBoss(13000002));
  expect([lastTip(), GameData.fightData.isLock()]).toEqual(['首領已離去', false]);
});

it('ranks nobody where the server leaves out its empty lists', async () => {
  const game = await playClan(ClanBossService);
  game.answer(51751, { rankList: null, rank: 0 });
  game.answer(51752, null);
  // A missing list has to become an empty one, and no member may get a score from it.
  expect([clan().clanBossScoreRankList, clan().memberList.some(({ bossScore }) => bossScore > 0)]).toEqual([[], false]);
});

it('gives way to another one at midnight, which pays the clan’s place', async () => {
  const game = await playClan(ClanBossService);
  // The fight is decided, and still plays when the other one comes.
  await game.act((own) => own.attackClanBoss(13000001));
  const record = GameData.fightData.fight!;
  for (const method of ['startFight', 'quickEnd']) await game.act((own) => own.rpc('fightRO', method, [record.id]));
  await game.act((own) => own.getClanBossScoreRankList());
  // The clan must be found in the ranking, or the test fails right here.
  const { rank, clanId } = clan().clanBossScoreRankList!.find((one) => one.clanId === clan().id)!;
  expect([clan().bossScoreRankNum, clanId]).toEqual([rank, clan().id]);
  await game.act(() => game.world.advance(DAY));
  // Closing yesterday's fight must not credit its damage to the new boss: the total stays 0.
  await game.act(() => Facade.getService(FightService).playEnd(record));
  const { clanBossTotalAttHp, clanBossTotalAttAwards } = profile.commonData;
  expect([clanBossTotalAttHp, clanBossTotalAttAwards, clan().clanBossScoreRankList]).toEqual([0, [], []]);
  const letters = lettersOf(game.player).filter(({ title }) => title === '仙盟首領排名獎勵');
  // Checks number and content together: exactly one letter, and it names the place, so rank 3
  // would read `第3名`.
  expect(letters.map(({ content }) => content.includes(`第${rank}名`))).toEqual([true]);
});
