/** What members and residents do to the bosses of their clans. Every day begins with new ones. */
import type { ClanBossRank } from '@/model/meta/clan/Clan';
import type { ClanBossRecord } from '@/model/meta/profile/ProfileCommonData';
import { between, random } from '../../art/draw';
import { shared } from '../../game/area';
import { type Clan, clansOf } from '../../game/clans';
import { residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { needRow, rowsOf } from '../../sheets';

/** From here on a clan meets the second boss. */
const STRONG_CLAN = 5;

/** What each has done today, by his profile. */
type Scores = Record<number, number>;

const todayOf = shared('clanBoss', ({ clock }) => ({ scores: firstScores(clock.dayStart()) }));

/** Two of three residents have fought by the time that anybody looks. */
function firstScores(start: number): Scores {
  const r = random(`clanBoss${start}`);
  const done = residents.map(({ profileId, fc }): [number, number] => [
    profileId,
    Math.round(between(r, -8, 16) * (fc / 10)),
  ]);
  return Object.fromEntries(done.filter(([, score]) => score > 0));
}

/** Clans that nobody has fought for aren't listed. */
export function bossRanks(world: World): ClanBossRank[] {
  const { scores } = todayOf(world);
  const scoreOf = ({ members }: Clan) => members.reduce((sum, { profileId }) => sum + (scores[profileId] ?? 0), 0);
  return clansOf(world)
    .list.map((clan) => ({ clan, score: scoreOf(clan) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
    .map(({ clan: { id, name, level, badgeId }, score }, i) => {
      return { clanId: id, rank: i + 1, name, level, badgeId, clanBossScore: score };
    });
}

/** At midnight. Gives the places of the day that is over. */
export function renewBosses(world: World): ClanBossRank[] {
  const ranks = bossRanks(world);
  todayOf(world).scores = firstScores(world.clock.dayStart());
  return ranks;
}

/** The members who have fought today, the best first. */
export function memberRanks(world: World, { members }: Clan) {
  const { scores } = todayOf(world);
  return members
    .filter(({ profileId }) => scores[profileId])
    .sort((a, b) => scores[b.profileId] - scores[a.profileId])
    .map(({ profileId }, i) => ({ profileId, bossScore: scores[profileId], bossScoreRank: i + 1 }));
}

export const bossOf = ({ level }: Pick<Clan, 'level'>) => needRow('clanBoss', level < STRONG_CLAN ? 1 : 2);

/** The score is the damage itself. */
export function countHurt(world: World, profileId: number, hurt: number): number {
  const { scores } = todayOf(world);
  scores[profileId] = (scores[profileId] ?? 0) + hurt;
  return hurt;
}

const reached = (hurt: number) =>
  rowsOf('clanTotalAttAward')
    .filter(({ totalAtt = 0 }) => totalAtt <= hurt)
    .map(({ id }) => id);

/** Whoever leaves a clan takes neither his score nor his open awards to the next one. */
export function leaveBoss({ world, profile }: Player): ClanBossRecord {
  delete todayOf(world).scores[profile.id];
  const { commonData } = profile;
  const { clanBossTotalAttHp = 0, clanBossMaxAttInfo = null, clanBossTotalAttAwards: taken = [] } = commonData;
  const left = {
    clanBossScore: 0,
    clanBossTotalAttHp,
    clanBossMaxAttInfo,
    clanBossTotalAttAwards: [...new Set([...taken, ...reached(clanBossTotalAttHp)])],
    clanBossTotalAttShowAwards: rowsOf('clanTotalAttAward').map(({ id }) => id),
  };
  Object.assign(commonData, left);
  return left;
}
