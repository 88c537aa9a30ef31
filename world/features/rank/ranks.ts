import { leaderOf, rankedClans } from '../../game/clans';
import { personOf, personOfPlayer, residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { row, rowsOf } from '../../sheets';
import { damageRank } from '../activity/sharpPlus';
import { innLevelOf } from '../inn/inn';
import { events as heroEvents } from '../summon/warriorUpEvents';
import { passedTiers } from '../trial/elementProgress';
import { farthestGrade } from '../trial/mirageRuns';
import { bossRankings, bossStageOf, climbedTier, nameOnTree } from '../trial/yamaRuns';

const LEVEL = 1;
const INN = 2;
const POWER = 3;
const CLANS = 4;
const MIRAGE = 22;
const ELEMENTS = 50;
const RESONANCE = 51;
const SHARP_BOSS = 52;
const TREE = 53;
const TREE_BOSS = 54;

interface Ranked {
  profileId: number;
  rank: number;
  name: string;
  score: number;
  level: number;
  avatar: number;
  avatarBox: number;
  bodyAssets: number;
}

/** Which residents a list holds, what counts in it, and whether played roles are ranked too. */
const byPower = { size: 60, score: ({ fc }: { fc: number }) => fc, played: true };

const lists: Record<
  number,
  {
    from?: number;
    size: number;
    score(one: { profileId: number; level: number; fc: number }, world: World): number;
    played: boolean;
    /** It goes across all servers, and each name tells its own. */
    servers?: boolean;
  }
> = {
  [LEVEL]: { size: 60, score: ({ level }) => level, played: true },
  [POWER]: byPower,
  // The revel's, one a stage.
  ...Object.fromEntries([61, 62, 63, 64, 65, 66, 67].map((type) => [type, byPower])),
  [INN]: { from: 3, size: 1, score: (one, world) => innLevelOf(world, one), played: true },
  [MIRAGE]: { size: 30, score: (one, world) => farthestGrade(world, one), played: true },
  [ELEMENTS]: { size: 12, score: ({ profileId }, world) => passedTiers(world, profileId), played: true },
  [TREE]: { size: 60, score: ({ profileId }, world) => climbedTier(world, profileId), played: true, servers: true },
  [RESONANCE]: { size: 12, score: ({ level }) => level * 20, played: false },
};

/** The list of a rank type on the player's server, or across all of them. */
export function rankList(player: Player, type: number): Ranked[] {
  const { world, server } = player;
  if (type === TREE_BOSS) {
    const damage = bossRankings[bossStageOf(world) - 1].list(player);
    return damage.map((one) => ({ ...one, name: nameOnTree(world, one.profileId) }));
  }
  if (type === SHARP_BOSS) return damageRank(world).list(player);
  const heroEvent = heroEvents.find(({ rank }) => rank === type);
  if (heroEvent) return heroEvent.ranking.list(player);
  const list = lists[type];
  if (!list) return [];
  const played = list.played ? world.roles.filter((role) => list.servers || role.server === server) : [];
  return [...residents.slice(list.from).slice(0, list.size), ...played.map(personOfPlayer)]
    .map(({ profileId, name, level, fc, avatar, avatarBox, bodyAssets }) => ({
      profileId,
      level,
      avatar,
      avatarBox,
      bodyAssets,
      name: list.servers ? nameOnTree(world, profileId) : name,
      score: list.score({ profileId, level, fc }, world),
    }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
    .map((one, i) => ({ ...one, rank: i + 1 }));
}

/** Who leads each list that has anybody in it. */
export function firstPlaces(player: Player) {
  const [clan] = rankedClans(player.world);
  const { name, level } = clan;
  const leader = personOf(player.world, leaderOf(clan).profileId) ?? residents[0];
  const players = rowsOf('rank').flatMap(({ id = 0 }) =>
    rankList(player, id)
      .slice(0, 1)
      .map((first) => ({ ...first, type: id })),
  );
  return [...players, { ...leader, type: CLANS, name, level, score: level }];
}

export const isReached = (player: Player, goal: number): boolean => {
  const { rankId, score } = row('rankGoal', goal)!;
  return (rankList(player, rankId!)[0]?.score ?? 0) >= score!;
};
