/*
 * Lets members fight the boss their clan currently faces, and turns the damage into score,
 * rankings and awards. A fight is opened by attack, gets its enemy from enemies and is settled in
 * result, where countHurt books the damage for the clan and the player's own sums go into
 * commonData. At the change of day endDay pays by the ranks that renewBosses hands back, while
 * daily clears each player's sums separately through reset.
 */
import { area } from '../../game/area';
import { int } from '../../game/args';
import { clanWith } from '../../game/clans';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { played } from '../../game/today';
import type { World } from '../../game/World';
import { needRow, row, rowsOf } from '../../sheets';
import { DEFENDER } from '../fight/battle/Battle';
import { playFight } from '../fight/battle/simulateFight';
import { currentFight, enemiesOf, openFight } from '../fight/fights';
import { sendLetter } from '../mail/letters';
import { progress } from '../quests/quests';
import { bossOf, bossRanks, countHurt, memberRanks, renewBosses } from './boss';
import { any, residentsOf } from './clanRO.switches';
import { ownClan } from './members';

const CLAN_RANKS = 51751;
const MEMBER_RANKS = 51752;
const TAKEN = 51753;
const NEW_BOSS = 51754;

const BOSS_FIGHT = 13;
const ATTEMPTS = 2061;
/** All that one fight can do to the first boss. The second has half as much more. */
const LIFE = 1_000_000;
const POWER = 300_000;
/** What `player` has done before he is first played. */
const FIRST_HURT = 340_000;

function attack(player: Player, id: number) {
  // The client names the boss it saw. If the clan has moved on to another since, the ids differ
  // and no fight opens.
  if (bossOf(ownClan(player)).id !== id) player.refuse('首領已離去');
  // The attempt is only checked here. It is spent in result, once the fight is settled.
  if (player.counter(ATTEMPTS).left <= 0) player.refuse('今日挑戰次數已用盡');
  openFight(player, BOSS_FIGHT, id);
}

function pushRanks(player: Player) {
  const { id } = ownClan(player);
  const rankList = bossRanks(player.world);
  // Rank 0 tells the client that the clan is not on the list.
  player.push(CLAN_RANKS, { rankList, rank: rankList.find(({ clanId }) => clanId === id)?.rank ?? 0 });
}

function takeAward(player: Player, id: number) {
  const { commonData } = player.profile;
  // The empty list is stored in the profile as well as returned, so the push below is kept even
  // for a player who had none.
  const taken: number[] = (commonData.clanBossTotalAttAwards ??= []);
  const { totalAtt = 0, awards = [] } = needRow('clanTotalAttAward', id);
  ownClan(player);
  if (taken.includes(id)) player.refuse('獎勵已領取');
  // Damage equal to the demand is enough. A player without any sum yet counts as 0.
  if ((commonData.clanBossTotalAttHp ?? 0) < totalAtt) player.refuse('獎勵尚未達成');
  taken.push(id);
  player.bag.give(awards, true);
  player.push(TAKEN, id);
}

function endDay(world: World) {
  const ranks = renewBosses(world);
  for (const player of world.everybody) {
    const clan = clanWith(world, player.profile.id);
    const { rank = 0 } = ranks.find(({ clanId }) => clanId === clan?.id) ?? {};
    // Both bounds belong to the span, so a row from 2 to 3 serves ranks 2 and 3.
    const award = rowsOf('clanRankAward').find(
      ({ rankStart = 0, rankEnd = 0 }) => rank >= rankStart && rank <= rankEnd,
    );
    // Rank 0 means no clan or an unranked one. It needs its own test, because a row with both
    // bounds left out would read as 0 to 0 and match it.
    if (!rank || !award) continue;
    const content = `昨日仙盟討伐首領，名列第${rank}名。\n這是各位盟友應得的獎勵，請查收附件。`;
    sendLetter(player, { title: '仙盟首領排名獎勵', content, attachment: award.awards });
  }
}

/** The day whose boss he has met last. */
const metOf = area('clanBoss', ({ world }) => ({ day: world.clock.dayStart() }));

function reset(player: Player) {
  // The best single fight, clanBossMaxAttInfo, is not among these and so outlasts the day.
  Object.assign(player.profile.commonData, { clanBossScore: 0, clanBossTotalAttHp: 0, clanBossTotalAttAwards: [] });
  player.push(NEW_BOSS);
}

export default remote({
  today: [played(ATTEMPTS), ['receiveClanBossTotalAttAward', 2]],

  methods: {
    attackClanBoss: takes([int], attack),
    getClanBossScoreRankList: pushRanks,
    getClanMemberBossScoreRankList: (player) => player.push(MEMBER_RANKS, memberRanks(player.world, ownClan(player))),
    receiveClanBossTotalAttAward: takes([int], takeAward),
  },

  fights: {
    [BOSS_FIGHT]: {
      enemies(_player, id) {
        const { level = 1 } = rowsOf('clanBoss').find((boss) => boss.id === id) ?? {};
        // Life and power grow by half of the first boss's value with each level: level 1 has
        // 1,000,000 life, level 2 has 1,500,000 and level 3 has 2,000,000. An unknown id is
        // treated as level 1.
        const [hp, fc] = [LIFE, POWER].map((num) => (num * (level + 1)) / 2);
        return enemiesOf(BOSS_FIGHT, row('pvePoint', id)?.warriors).map((boss) => ({ ...boss, hp, maxHp: hp, fc }));
      },

      /** The client adds score and damage itself once the player has seen the fight. */
      result(player, { defender }) {
        const { world, profile } = player;
        player.counter(ATTEMPTS).spend();
        progress(player, 'clanBoss');
        // Fights here start at full life, so the sum of maxHp is what the boss began with. If
        // 400,000 of 1,000,000 is left, defendLoss is 600,000.
        const total = defender!.warriorList!.reduce((sum, { maxHp = 0 }) => sum + maxHp, 0);
        const left = playFight(currentFight(player)!, true)
          .of(DEFENDER)
          .reduce((sum, { hp }) => sum + hp, 0);
        const defendLoss = total - left;
        const bossScore = countHurt(world, profile.id, defendLoss);
        const { commonData } = profile;
        const { clanBossScore = 0, clanBossTotalAttHp = 0, clanBossMaxAttInfo } = commonData;
        // Score and damage add up, while the best fight is only replaced by a better one. After a
        // first 340,000, a fight of 600,000 makes the total 940,000 and the best 600,000.
        Object.assign(commonData, {
          clanBossScore: clanBossScore + bossScore,
          clanBossTotalAttHp: clanBossTotalAttHp + defendLoss,
          clanBossMaxAttInfo: { hurt: Math.max(defendLoss, clanBossMaxAttInfo?.hurt ?? 0) },
        });
        const boss = rowsOf('clanBoss').find(({ id }) => id === defender!.playerId);
        return { defendLoss, bossScore, reliableList: boss?.awards };
      },
    },
  },

  start: (world) => world.everyDay(0, () => endDay(world)),

  arrive({ profile }) {
    profile.commonData.clanBossTotalAttShowAwards = rowsOf('clanTotalAttAward').map(({ id }) => id);
  },

  daily(player) {
    const today = player.world.clock.dayStart();
    // Without this test a second call on the same day would wipe what the player has done since
    // the first.
    if (metOf(player).day === today) return;
    metOf(player).day = today;
    reset(player);
  },

  once: {
    clanBoss({ world, profile, account }) {
      if (account !== 'player') return;
      const hurt = { clanBossTotalAttHp: FIRST_HURT, clanBossMaxAttInfo: { hurt: FIRST_HURT } };
      // The starting damage goes through countHurt too, so that the clan's figures include it.
      // Award 1 is entered as taken and cannot be claimed again.
      const clanBossScore = countHurt(world, profile.id, FIRST_HURT);
      Object.assign(profile.commonData, hurt, { clanBossScore, clanBossTotalAttAwards: [1] });
    },
  },

  switches: {
    新的仙盟首領: reset,
    盟友挑戰首領(player) {
      const { world } = player;
      // One blow worth the whole life of a first boss, followed by both rankings so that the
      // client sees the change at once.
      countHurt(world, any(residentsOf(player, ownClan(player))).profileId, LIFE);
      pushRanks(player);
      player.push(MEMBER_RANKS, memberRanks(world, ownClan(player)));
    },
  },
});
