// The finals of the apex tournament, into which whole teams go with the partners that they share.
import type { Finalist } from '@/model/meta/tournament/TournamentData';
import { shared } from '../../game/area';
import { playerOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { faceOf, fieldOf, memberOf, partners, standings } from './apex';
import { apex, findTeam, firstTeams, GUESSES, isPlayed, personIn, teamOf } from './apexTeams';
import { FINALISTS } from './Bracket';
import { Finals } from './Finals';

/** Teams part with their run, and the best of them are worshipped beyond it. */
const facesOf = shared('apexFaces', () => ({}) as Record<number, Omit<Finalist, 'count'>>);

function describe(world: World, id: number): Omit<Finalist, 'count'> {
  const team = findTeam(world, id);
  if (team) {
    const mates = team.members
      .filter((member) => member !== team.leaderId)
      .map((member) => {
        const { name, bodyAssets, avatar, avatarBox } = personIn(world, member);
        return { name, bodyAssets, avatar, avatarBox };
      });
    facesOf(world)[id] = { id, ...faceOf(world, team), leader: personIn(world, team.leaderId).name, mates };
  }
  return facesOf(world)[id];
}

/** What the team's rise has brought the player, until he has taken it. */
export function offerPromotions(player: Player) {
  const { promotions } = memberOf(player);
  if (promotions.length) player.push(21549, promotions);
}

export const finals = new Finals(apex, 'apex', {
  name: '三才縱橫',
  guessStage: GUESSES,
  fightType: 43,
  guessSheet: 'apexGuessChampion',
  cheerSheet: 'apexSupportType',
  awardSheet: 'apexRankAward',
  inspirePrices: 'apexInspire',
  inspireStep: 1,
  entrantOf: (player) => teamOf(player)?.teamId ?? 0,
  worshipCounter: 2182,
  ancestors: firstTeams(3),
  finalists: (world) =>
    standings(world)
      .slice(0, FINALISTS)
      .map(({ teamId }) => teamId),
  lineupOf(world, id) {
    const team = findTeam(world, id)!;
    const heroes = fieldOf(world, team).map((partner) => partners.fighter(partner));
    return { heroes, isKept: team.members.some((member) => isPlayed(world, member)) };
  },
  describe,
  endWithRun: true,
  promoted(world, id, round) {
    for (const member of findTeam(world, id)?.members ?? []) {
      const player = playerOf(world, member);
      if (player) memberOf(player).promotions.push(round);
    }
  },
  returned: offerPromotions,
  send: {
    news(player, { matches, isNewRound }) {
      if (isNewRound) player.push(21541, finals.bracket.treeFor(player.world, teamOf(player)?.teamId ?? 0));
      else player.push(21542, matches);
    },
    guessList: (player, answer) => player.push(21545, answer),
    guessed: (player, answer) => player.push(21544, answer),
    worshipData: (player, best) => player.push(21546, best),
    worshipped: (player, answer) => player.push(21547, answer),
    notice: (player, text) => player.push(21548, text),
    match: (player, records) => player.push(21550, records),
    ownMatches: (player, records) => player.push(21551, records),
    inspires: (player, list) => player.push(21552, list),
    inspired: (player, inspire) => player.push(21553, inspire),
    round: (player, round) => player.push(21554, round),
    lineUp: (player, formation) => player.push(21559, formation),
    status: (player, status) => player.push(21557, status),
    game(player, fight, round) {
      if (fight) player.push(21555, fight);
      player.push(21556, round);
    },
    cheered: (player, answer) => player.push(21558, answer),
  },
});
