// The area battle as its rules see it: who takes part, with which score, and the finals that follow.
import { personOf, playerOf, residents } from '../../game/neighbours';
import type { World } from '../../game/World';
import { areaActivity, Ranking } from '../activity/blocks';
import { lineUp } from '../fight/fightLineup';
import { defendersOf, serverOf } from '../trial/ladder';
import { FINALISTS } from './Bracket';
import { Finals } from './Finals';

export const areaBattle = areaActivity(1001);
export const NAME = '品劍大會';
const FINALS_FIGHT = 16;
const TOP_SCORE = 3600;

export const ranking = new Ranking(areaBattle, 'areaBattleRank', { title: NAME, top: TOP_SCORE, awards: [] });

/** The best first. */
export const standings = (world: World) => ranking.list({ world, server: '' });

export const finals = new Finals(areaBattle, 'areaBattle', {
  name: NAME,
  guessStage: 3,
  fightType: FINALS_FIGHT,
  guessSheet: 'battleGuessChampion',
  cheerSheet: 'supportType',
  awardSheet: 'battleRankAward',
  inspirePrices: 'battleInspire',
  inspireStep: 5,
  entrantOf: ({ profile }) => profile.id,
  worshipCounter: 2083,
  ancestors: [3, 0, 7].map((place) => residents[place].profileId),
  finalists: (world) =>
    standings(world)
      .slice(0, FINALISTS)
      .map(({ profileId }) => profileId),
  lineupOf(world, id) {
    const player = playerOf(world, id);
    const heroes = player ? lineUp(player, { type: FINALS_FIGHT, point: 0 }).warriorList! : defendersOf(world, id);
    return { heroes, isKept: !!player };
  },
  elvesOf(world, id) {
    const player = playerOf(world, id);
    return player ? (lineUp(player, { type: FINALS_FIGHT, point: 0 }).elfList ?? []) : [];
  },
  describe(world, id) {
    const { name, fc, bodyAssets, avatar, avatarBox } = personOf(world, id)!;
    return { id, name, sid: serverOf(world, id), fc, bodyAssets, avatar, avatarBox };
  },
  send: {
    news(player, { matches, isNewRound }) {
      if (isNewRound) player.push(21043, finals.bracket.treeFor(player.world, player.profile.id));
      else player.push(21022, matches);
    },
    guessList: (player, answer) => player.push(21040, answer),
    guessed: (player, answer) => player.push(21041, answer),
    worshipData: (player, best) => player.push(21048, best),
    worshipped: (player, answer) => player.push(21047, answer),
    notice: (player, text) => player.push(21049, text),
    match: (player, records) => player.push(21030, records),
    ownMatches: (player, records) => player.push(21025, records),
    inspires: (player, list) => player.push(21026, list),
    inspired: (player, inspire) => player.push(21027, inspire),
    round: (player, round) => player.push(21032, round),
    lineUp: (player, formation) => player.push(21031, formation),
    status: (player, status) => player.push(21021, status),
    game(player, fight, round) {
      if (fight) player.push(21023, fight);
      player.push(21020, round);
    },
    cheered: (player, answer) => player.push(21029, answer),
  },
});
