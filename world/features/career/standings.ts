import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { contestRanks, FARMING, FISHING, farmContest, fishContest, HUNTING, huntContest } from './contests';

const PLACES = { [FISHING]: 1679, [HUNTING]: 1762, [FARMING]: 3161 } as const;
const RANKS = { [FISHING]: 1680, [HUNTING]: 1761, [FARMING]: 3162 } as const;
const activities = { [FISHING]: fishContest, [HUNTING]: huntContest, [FARMING]: farmContest };
export type ContestType = keyof typeof activities;

const LISTED = 20;
/** Who takes part beside the residents, all of them behind these. */
const OTHERS = 140;

/** So many are ranked at all, when an operator wants it. */
const crowdOf = fishContest.shared('contestCrowd', () => ({ ranked: Number.MAX_SAFE_INTEGER }));
export const rankOnly = (world: World, ranked: number) => void Object.assign(crowdOf(world), { ranked });

const ranked = (player: Player, type: ContestType) =>
  contestRanks[type].list(player).slice(0, crowdOf(player.world).ranked);

export function standing(player: Player, type: ContestType) {
  const list = ranked(player, type);
  const rank = list.find(({ profileId }) => profileId === player.profile.id)?.rank ?? 0;
  return { rank, score: contestRanks[type].score(player), rankPercent: rank / (list.length + OTHERS) };
}

export const tellStanding = (type: ContestType) => (player: Player) => {
  activities[type].need(player);
  player.push(PLACES[type], standing(player, type));
};

export const tellRanks = (type: ContestType) => (player: Player) => {
  activities[type].need(player);
  const list = ranked(player, type);
  const places = Array.from({ length: LISTED }, (_, i) => list[i] ?? { rank: i + 1, profileId: 0 });
  player.push(RANKS[type], { infoVO: standing(player, type), itemVOs: places });
};

/** Gives the player the score of a place, 0 for none. */
export function placeAt(player: Player, type: ContestType, rank: number) {
  const ranking = contestRanks[type];
  ranking.set(player, 0);
  const others = ranking.list(player);
  if (rank > 0) ranking.set(player, rank === 1 ? others[0].score + 1 : others[rank - 2].score);
  player.push(PLACES[type], standing(player, type));
}
