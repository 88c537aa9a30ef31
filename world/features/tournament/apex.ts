// The apex tournament as its matches see it: the partners of each team, and what each member has won.
import type { ApexPreRecord } from '@/model/meta/tournament/ApexData';
import type { DuelRecord } from '@/model/meta/tournament/PartnerData';
import type { ScoreMember } from '@/model/meta/tournament/TournamentData';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { apexPartners } from './apexPartners';
import { allTeams, apex, isPlayed, personIn, type Team, teamOf } from './apexTeams';
import { drawPartners, type Partner, Partners } from './partners';

export const [TOKEN, STONE] = [32700002, 32700003];

/** A team shares its partners, whoever has recruited them. */
export const partners = new Partners({
  sheets: 'apex',
  recruitItem: TOKEN,
  upgradeItem: STONE,
  formationType: 18,
  listOf: (player) => teamOf(player)?.partners ?? [],
});

export const memberOf = apex.area('apexMember', () => ({
  hasFirstGoods: false,
  /** The rounds of the finals whose awards wait for him. */
  promotions: [] as number[],
  /** The team that the player meets next; 0: none. */
  target: 0,
  draws: 0,
  records: [] as DuelRecord[],
  days: [] as ApexPreRecord[],
  paidDays: [] as number[],
  paidTiers: [] as number[],
  findsNobody: false,
}));

export function enrolledTeam(player: Player): Team {
  apex.need(player);
  const team = teamOf(player);
  return team?.isEnrolled ? team : player.refuse('隊伍未報名');
}

/** The best first. */
export const standings = (world: World): Team[] =>
  allTeams(world)
    .filter(({ isEnrolled }) => isEnrolled)
    .sort((a, b) => b.score - a.score);

/** A team without a score has no place. */
export const rankOf = (world: World, team: Team) => (team.score > 0 ? standings(world).indexOf(team) + 1 : 0);

/** Those who fight for it. */
export const fieldOf = (world: World, team: Team): Partner[] =>
  team.members.some((id) => isPlayed(world, id))
    ? team.partners.filter(({ pos }) => pos >= 0)
    : drawPartners(`apex ${apex.run(world).serial} ${team.teamId}`, team.leaderId, team.score, apexPartners);

/** A team shows the face of its captain. */
export function faceOf(world: World, { leaderId, name, members }: Team) {
  const { bodyAssets, avatar, avatarBox } = personIn(world, leaderId);
  const fc = members.reduce((sum, id) => sum + personIn(world, id).fc, 0);
  return { name, fc, bodyAssets, avatar, avatarBox };
}

const LISTED = 50;

export function ranksFor(player: Player): ScoreMember[] {
  const { world } = player;
  const own = teamOf(player);
  return standings(world)
    .filter(({ score }) => score > 0)
    .slice(0, LISTED)
    .map((team, i) => ({
      id: team.leaderId,
      ...faceOf(world, team),
      rank: i + 1,
      score: team.score,
      isSelf: team === own,
    }));
}
