// The dragon tournament as its rules see it: who takes part, with which partners, and how far he has come.
import type { DuelRecord } from '@/model/meta/tournament/PartnerData';
import { playerOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { areaActivity, Ranking } from '../activity/blocks';
import { dragonPartners } from './dragonPartners';
import { drawPartners, type Partner, Partners } from './partners';
import { scoreList } from './scoreList';

const PRELIMINARIES = 21135;
export const [TOKEN, STONE] = [32500001, 32500002];

export const dragon = areaActivity(1004);

export const stateOf = dragon.area('dragon', () => ({ isEnrolled: false, partners: [] as Partner[] }));

export const partners = new Partners({
  sheets: 'dragon',
  recruitItem: TOKEN,
  upgradeItem: STONE,
  formationType: 11,
  listOf: (player) => stateOf(player).partners,
});

export function needEnrolled(player: Player) {
  dragon.need(player);
  if (!stateOf(player).isEnrolled) player.refuse('請先報名');
}

export const ranking = new Ranking(dragon, 'dragonRank', { title: '潛龍會', top: 620, awards: [] });

export const preliminaryOf = dragon.area('dragonPreliminary', () => ({
  /** Whom the player meets next; 0: nobody. */
  target: 0,
  draws: 0,
  records: [] as DuelRecord[],
  findsNobody: false,
}));

/** Whom a resident was lent, and how far he has raised them: the more he has won, the further. */
export function partnersOf(world: World, id: number, score: number): Partner[] {
  const player = playerOf(world, id);
  if (player) return stateOf(player).partners.filter(({ pos }) => pos >= 0);
  return drawPartners(`dragon ${dragon.run(world).serial} ${id}`, id, score, dragonPartners);
}

export const standingOf = (player: Player) => ({ score: ranking.score(player), rank: ranking.rank(player) });

export const ranksOf = (player: Player) => scoreList(ranking.list(player));

export function sendPreliminaries(player: Player) {
  const lists = { recordList: preliminaryOf(player).records, scoreList: ranksOf(player) };
  player.push(PRELIMINARIES, { ...standingOf(player), ...lists });
}
