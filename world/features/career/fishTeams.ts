/*
 * Runs the teams of the fishing contest through gathering, getting ready, a timed round, and back
 * to gathering. All teams of a world stand in one list, and a team's `status` is 0 while it
 * gathers and 1 while it fishes; `begin` and `end` switch it. Residents act through delayed calls,
 * so the team's state is looked at again when such a call comes due. Changes are pushed to the
 * members who are online and to those who watch the list.
 */
import { fishScore } from '@/conf/career/fishPrice';
import { chance } from '@/engine';
import type { MemberRecord, TeamRecord } from '@/model/meta/career/FishTeam';
import { SECOND } from '@/utils/spans';
import { passing } from '../../game/area';
import { personOf, personOfPlayer, residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { needRow } from '../../sheets';
import { contestRanks, FISHING, scoreInContest } from './contests';
import { weigh } from './fisher';
import type { FishRow } from './sheets/fish';

/**
 * A full team, its leader included. `callResidents` keeps to it, but `enter` doesn't check, so
 * other callers must.
 */
export const MOST = 3;
const GROUND = 201;
export const BASKET = 21;

const ROUND = 90 * SECOND;
const COUNT_DOWN = 3 * SECOND;
/** How long residents take to come, to get ready, to begin as leaders, and to catch a fish. */
const [COME, READY, BEGIN, CATCH] = [1.5 * SECOND, 2 * SECOND, 3 * SECOND, 10 * SECOND];

const [CHANGED, MEMBER_LEFT, MEMBER_JOINED, CLOSED, IS_READY, OPENED] = [1661, 1669, 1670, 1671, 1672, 1673] as const;
const [CAST, CAUGHT, ENDED, COUNTS] = [1674, 1676, 1687, 1688] as const;

interface Member {
  id: number;
  leader: boolean;
  ready: boolean;
  isAdvance: boolean;
}

export interface Team {
  id: number;
  status: number;
  createTime: number;
  finishTime: number;
  advancedEndTime: number;
  members: Member[];
}

const member = (id: number, leader = false): Member => ({ id, leader, ready: false, isAdvance: false });

/** Who gathers by himself when the contest begins: an open team, a full one, one that fishes, and one whose leader is away. */
const teamsOf = passing('fishTeams', (world) => {
  const now = world.clock.now();
  // `people` are places in `residents`, not profile ids, and the first of them leads. A team is as
  // many minutes old as its id says.
  const team = (id: number, people: number[], status = 0): Team => ({
    id,
    status,
    createTime: now - id * 60 * SECOND,
    finishTime: status ? now + 24 * 60 * 60 * SECOND : 0,
    advancedEndTime: 0,
    members: people.map((i, k) => member(residents[i].profileId, !k)),
  });
  // `lastId` must be the highest id used here, so that the next founded team gets 5.
  return { lastId: 4, teams: [team(1, [21]), team(2, [24, 27, 30]), team(3, [33, 36], 1), team(4, [2, 39])] };
});

/** Who looks at the list of teams. */
const watching = new WeakSet<Player>();
/**
 * The set holds players weakly, so one who never turns this off isn't kept in memory by it.
 */
export const watch = (player: Player, on: boolean) => (on ? watching.add(player) : watching.delete(player));

export const allTeams = ({ world }: Player) => teamsOf(world).teams;
export const teamOf = (player: Player) =>
  allTeams(player).find(({ members }) => members.some(({ id }) => id === player.profile.id));

export const playersIn = (world: World, team: Team) =>
  world.online.filter(({ profile }) => team.members.some(({ id }) => id === profile.id));
/**
 * An id that `personOf` doesn't know counts as not played, just like a resident.
 */
const isPlayed = (world: World, id: number) =>
  !residents.some(({ profileId }) => profileId === id) && !!personOf(world, id);

function memberRecord(world: World, { id, ...state }: Member): MemberRecord {
  const player = world.online.find(({ profile }) => profile.id === id);
  const { name, level, avatar, bodyAssets, online } = player ? personOfPlayer(player) : personOf(world, id)!;
  // The score is read from a live player, so residents and offline members show 0.
  const maxScore = player ? contestRanks[FISHING].score(player) : 0;
  return { id, ...state, name, level, avatar, bodyAssets, online, maxScore, showSid: 'S1' };
}

export const teamRecord = (world: World, { members, ...team }: Team): TeamRecord => ({
  ...team,
  playerList: members.map((one) => memberRecord(world, one)),
});

/** To all of a team. */
export function tellTeam(world: World, team: Team, ...message: Parameters<Player['push']>) {
  for (const player of playersIn(world, team)) player.push(...message);
}

function tellWatchers(world: World, team: Team) {
  for (const player of world.online) if (watching.has(player)) player.push(CHANGED, teamRecord(world, team));
}

/**
 * The player must not be in another team: `teamOf` returns the first match, which would be the
 * older one.
 */
export function found(player: Player): Team {
  const teams = teamsOf(player.world);
  const team: Team = {
    id: ++teams.lastId,
    status: 0,
    createTime: player.world.clock.now(),
    finishTime: 0,
    advancedEndTime: 0,
    members: [member(player.profile.id, true)],
  };
  teams.teams.push(team);
  tellWatchers(player.world, team);
  return team;
}

/** `id` comes into a team; residents get ready by themselves, and begin when they lead. */
export function enter(world: World, team: Team, id: number) {
  const one = member(id);
  // Told before the newcomer is added, so that he gets no message about his own coming.
  tellTeam(world, team, MEMBER_JOINED, memberRecord(world, one));
  team.members.push(one);
  tellWatchers(world, team);
  if (!isPlayed(world, id)) world.after(READY, () => setReady(world, team, id, true));
}

export function setReady(world: World, team: Team, id: number, ready: boolean) {
  const one = team.members.find((other) => other.id === id);
  // He may have left while the delay ran, and readiness is frozen during a round.
  if (!one || team.status) return;
  one.ready = ready;
  tellTeam(world, team, IS_READY, { profileId: id, ready });
  if (ready) lead(world, team);
}

/** A resident who leads begins when nobody has to be waited for. */
function lead(world: World, team: Team) {
  const leader = team.members.find((one) => one.leader);
  // A leader who is a player has to call `begin` by other means; only residents go on from here.
  if (team.status || !leader || isPlayed(world, leader.id) || !isReady(team)) return;
  world.after(BEGIN, () => {
    // Within these 3 seconds somebody may have left or changed his mind. With no player online the
    // residents don't start at all.
    if (team.status || !isReady(team) || !playersIn(world, team).length) return;
    tellTeam(world, team, COUNTS, null);
    world.after(COUNT_DOWN, () => begin(world, team));
  });
}

/**
 * The leader's own flag doesn't count, so a leader alone is ready at once.
 */
export const isReady = ({ members }: Team) => members.every(({ leader, ready }) => leader || ready);

/** Somebody strong hears the call. */
export function callResidents(world: World, team: Team) {
  const busy = teamsOf(world).teams.flatMap(({ members }) => members.map(({ id }) => id));
  const isFree = ({ profileId }: { profileId: number }) =>
    !busy.includes(profileId) && personOf(world, profileId)!.online;
  // With only the founder in the team, 3 - 1 = 2 residents are called, and they come after 1.5 and
  // 3 seconds.
  const free = residents.filter(isFree).slice(0, MOST - team.members.length);
  free.forEach(({ profileId }, i) => {
    world.after(COME * (i + 1), () => {
      // Others may have taken the place, or the round may have begun, since the call.
      if (!team.status && team.members.length < MOST) enter(world, team, profileId);
    });
  });
}

export function leave(world: World, team: Team, id: number) {
  const wasLeader = team.members.find((one) => one.id === id)?.leader;
  team.members = team.members.filter((one) => one.id !== id);
  // The member who has been in the team longest takes over.
  if (wasLeader && team.members.length) team.members[0].leader = true;
  // A team is closed only when its leader goes and no player remains; one led by a resident
  // outlives a player who leaves it.
  if (!team.members.some((one) => isPlayed(world, one.id)) && wasLeader) {
    const teams = teamsOf(world);
    teams.teams = teams.teams.filter((other) => other !== team);
    for (const player of world.online) if (watching.has(player)) player.push(CLOSED, team.id);
    return;
  }
  tellTeam(world, team, MEMBER_LEFT, id);
  if (wasLeader) tellTeam(world, team, CHANGED, teamRecord(world, team));
  tellWatchers(world, team);
  // The one who left may have been the last who wasn't ready.
  lead(world, team);
}

/** Keeps the best score, and empties the basket for the next round. */
export function settle(player: Player) {
  const fish = player.bag.items.filter(({ packIndex }) => packIndex === BASKET);
  const score = fish.reduce((sum, { templateId, instance }) => {
    return sum + fishScore(needRow('item', templateId).color!, instance.weight);
  }, 0);
  // Must come before the fish are taken, as the score is summed from what is in the basket.
  scoreInContest(player, FISHING, score);
  if (fish.length) player.bag.takeItems(fish.map(({ id }) => ({ id, num: 1 })));
}

export function begin(world: World, team: Team) {
  // Several countdowns can run for one team; the first to finish starts the round and the others
  // stop here.
  if (team.status) return;
  const players = playersIn(world, team);
  for (const player of players) {
    // Fish left from an earlier round are scored and removed now, so they don't count in the new
    // one.
    settle(player);
    player.counter(2003).spend();
  }
  Object.assign(team, { status: 1, finishTime: world.clock.now() + ROUND, advancedEndTime: 0 });
  for (const player of players) player.push(CHANGED, teamRecord(world, team));
  tellTeam(world, team, OPENED, { finishTime: team.finishTime });
  tellWatchers(world, team);
  const { finishTime } = team;
  // `finishTime` also serves as the mark of this round. If it ends early after 40 seconds and
  // another begins, the old timer finds a later time and leaves the new round alone.
  world.after(ROUND, () => team.finishTime === finishTime && end(world, team));
  for (const { id } of team.members) if (!isPlayed(world, id)) fishOn(world, team, id, finishTime);
}

export function end(world: World, team: Team) {
  if (!team.status) return;
  // Clearing `finishTime` also stops the residents' casts and the pending timer of this round.
  Object.assign(team, { status: 0, finishTime: 0, advancedEndTime: 0 });
  for (const one of team.members) one.ready = one.isAdvance = false;
  tellTeam(world, team, ENDED, null);
  tellWatchers(world, team);
  for (const { id, leader } of team.members) {
    // Through `setReady` this reaches `lead`, so a team led by a resident goes on to another round
    // once everybody is ready.
    if (!leader && !isPlayed(world, id)) world.after(READY, () => setReady(world, team, id, true));
  }
}

export const contestFish = () => {
  const kinds = needRow('fishGround', GROUND).fishList!;
  return kinds[Math.floor(chance() * kinds.length)];
};
/**
 * The contest has its own items, 100,000 above the usual ones; the fish's row must name an item.
 */
export const contestItem = (fish: number) => needRow<FishRow>('fish', fish).itemTemplateId! + 100_000;

/** A resident casts, and has a fish a while later, as long as the round lasts. */
function fishOn(world: World, team: Team, id: number, finishTime: number) {
  const now = world.clock.now();
  // A cast at 0 seconds bites from 5 and is over at 10, just when the catch is told.
  tellTeam(world, team, CAST, { profileId: id, biteStartTime: now + CATCH / 2, biteLoseTime: now + CATCH });
  world.after(CATCH, () => {
    // Ends the chain of casts when the round is over, another has begun, or the resident has left.
    if (team.finishTime !== finishTime || !team.members.some((one) => one.id === id)) return;
    const fish = contestFish();
    // This item is only shown to the team and goes into no bag, hence the id 0.
    const item = { id: 0, templateId: contestItem(fish), num: 1, packIndex: BASKET, instance: { weight: weigh(fish) } };
    tellTeam(world, team, CAUGHT, { profileId: id, item });
    fishOn(world, team, id, finishTime);
  });
}
