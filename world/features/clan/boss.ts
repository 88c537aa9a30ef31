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

interface Day {
  start: number;
  /** What each has done, by his profile. */
  scores: Record<number, number>;
  /** The clans in the order in which they have ended the day before. */
  lastOrder: number[];
}

const kept = shared('clanBoss', (): Day => ({ start: 0, scores: {}, lastOrder: [] }));

/** Two of three residents have fought by the time that anybody looks. */
function firstScores(start: number): Day['scores'] {
  const r = random(`clanBoss${start}`);
  const done = residents.map(({ profileId, fc }): [number, number] => [
    profileId,
    Math.round(between(r, -8, 16) * (fc / 10)),
  ]);
  return Object.fromEntries(done.filter(([, score]) => score > 0));
}

function dayOf(world: World): Day {
  const day = kept(world);
  const start = world.clock.dayStart();
  if (day.start === start) return day;
  const lastOrder = day.start ? ranked(world, day.scores).map(({ clanId }) => clanId) : [];
  return Object.assign(day, { start, scores: firstScores(start), lastOrder });
}

function ranked(world: World, scores: Day['scores']): ClanBossRank[] {
  const scoreOf = ({ members }: Clan) => members.reduce((sum, { profileId }) => sum + (scores[profileId] ?? 0), 0);
  return clansOf(world)
    .list.map((clan) => ({ clan, score: scoreOf(clan) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
    .map(({ clan: { id, name, level, badgeId }, score }, i) => {
      return { clanId: id, rank: i + 1, name, level, badgeId, clanBossScore: score };
    });
}

export const bossRanks = (world: World) => ranked(world, dayOf(world).scores);

/** The members who have fought today, the best first. */
export function memberRanks(world: World, { members }: Clan) {
  const { scores } = dayOf(world);
  return members
    .filter(({ profileId }) => scores[profileId])
    .sort((a, b) => scores[b.profileId] - scores[a.profileId])
    .map(({ profileId }, i) => ({ profileId, bossScore: scores[profileId], bossScoreRank: i + 1 }));
}

/** 0 for a clan that nobody has fought for. */
export const lastRankOf = (world: World, clan: Clan) => dayOf(world).lastOrder.indexOf(clan.id) + 1;

export const bossOf = ({ level }: Pick<Clan, 'level'>) => needRow('clanBoss', level < STRONG_CLAN ? 1 : 2);

/** The score is the damage itself. */
export function countHurt(world: World, profileId: number, hurt: number): number {
  const { scores } = dayOf(world);
  scores[profileId] = (scores[profileId] ?? 0) + hurt;
  return hurt;
}

const reached = (hurt: number) =>
  rowsOf('clanTotalAttAward')
    .filter(({ totalAtt = 0 }) => totalAtt <= hurt)
    .map(({ id }) => id);

/** Whoever leaves a clan takes neither his score nor his open awards to the next one. */
export function leaveBoss({ world, profile }: Player): ClanBossRecord {
  delete dayOf(world).scores[profile.id];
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
