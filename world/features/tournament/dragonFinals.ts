// The finals of the dragon tournament, fought with the partners that each of the best has raised.
import { personOf, playerOf, residents } from '../../game/neighbours';
import type { World } from '../../game/World';
import { serverOf } from '../trial/ladder';
import { FINALISTS } from './Bracket';
import { dragon, partners, partnersOf, ranking } from './dragon';
import { Finals } from './Finals';

const standings = (world: World) => ranking.list({ world, server: '' });

export const finals = new Finals(dragon, 'dragon', {
  name: '潛龍會',
  guessStage: 3,
  fightType: 27,
  guessSheet: 'dragonGuessChampion',
  cheerSheet: 'dragonSupportType',
  awardSheet: 'dragonRankAward',
  inspirePrices: 'dragonInspire',
  inspireStep: 5,
  entrantOf: ({ profile }) => profile.id,
  worshipCounter: 2112,
  ancestors: [1, 4, 8].map((place) => residents[place].profileId),
  finalists: (world) =>
    standings(world)
      .slice(0, FINALISTS)
      .map(({ profileId }) => profileId),
  lineupOf(world, id) {
    const score = standings(world).find(({ profileId }) => profileId === id)?.score ?? 0;
    const heroes = partnersOf(world, id, score).map((partner) => partners.fighter(partner));
    return { heroes, isKept: !!playerOf(world, id) };
  },
  describe(world, id) {
    const { name, fc, bodyAssets, avatar, avatarBox } = personOf(world, id)!;
    return { id, name, sid: serverOf(world, id), fc, bodyAssets, avatar, avatarBox };
  },
  send: {
    news(player, { matches, isNewRound }) {
      if (isNewRound) player.push(21149, finals.bracket.treeFor(player.world, player.profile.id));
      else player.push(21141, matches);
    },
    guessList: (player, answer) => player.push(21155, answer),
    guessed: (player, answer) => player.push(21154, answer),
    worshipData: (player, best) => player.push(21161, best),
    worshipped: (player, answer) => player.push(21160, answer),
    notice: (player, text) => player.push(21162, text),
    match: (player, records) => player.push(21152, records),
    ownMatches: (player, records) => player.push(21156, records),
    inspires: (player, list) => player.push(21143, list),
    inspired: (player, inspire) => player.push(21144, inspire),
    round: (player, round) => player.push(21151, round),
    lineUp: (player, formation) => player.push(21157, formation),
    status: (player, status) => player.push(21140, status),
    game(player, fight, round) {
      if (fight) player.push(21147, fight);
      player.push(21148, round);
    },
    cheered: (player, answer) => player.push(21146, answer),
  },
});
