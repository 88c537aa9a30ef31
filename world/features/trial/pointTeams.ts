/*
 * Keeps the teams that go into a cave together, made up of players and of residents who act by
 * themselves. One state of the world holds all teams. A team is founded, entered, given its
 * heroes, made ready, sent to fight and at last closed, and on the way its members and those who
 * look at its stage are told. Residents act through timers of the world. A team may be closed,
 * full or in a fight when a timer fires, so the state is looked at again before anything is done.
 */
import { Channel } from '@/conf/ChannelConstants';
import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import type { TeamDetail, TeamMemberRecord, TeamRecord } from '@/model/meta/trial/Team';
import { SECOND } from '@/utils/spans';
import { area, passing } from '../../game/area';
import { personOf, residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { row } from '../../sheets';
import { lineUp, powerOf } from '../fight/fightLineup';
import { enemiesOf, isFree, openTogether } from '../fight/fights';
import { post, write } from '../social/chat';
import { PROTAGONIST } from '../warrior/heroes';
import { defendersOf } from './ladder';
import { type Stage, stageOf, stages } from './teamCaves';

export const TEAM_FIGHT = 21;
export const [CHALLENGES, HELPS] = [2101, 2102];
/**
 * As many members as the field has columns, for each keeps to a column of his own.
 */
export const MOST = 3;
const MOST_HEROES = 2;

const [CHANGED, CLOSED, MOVED, IS_READY, FIGHTS, MEMBER_LEFT, MEMBER_JOINED] = [
  14002, 14003, 14006, 14007, 14010, 14013, 14014,
] as const;

/** How long residents take to come, to place their heroes, to speak, to get ready, and to begin as leaders. */
const [COME, PLACE, TALK, READY, BEGIN] = [1.5, 1, 1.6, 2.4, 3].map((seconds) => seconds * SECOND);
/** Other residents find together while somebody looks at the teams. */
const STIR = 8 * SECOND;
const LINES = ['來了來了，這次看我的！', '前排交給我，放心輸出。', '打完這場一起去喝酒？', '魔窟深處有好東西，衝！'];

/**
 * The leader's `ready` isn't asked for: isReady passes over him.
 */
interface Member {
  id: number;
  leader: boolean;
  ready: boolean;
}

/**
 * pos counts the field row by row from 0 to 8: pos % 3 is the column, and 3 more is the same
 * column in the next row.
 */
interface Placed {
  owner: number;
  templateId: number;
  pos: number;
}

export interface Team {
  id: number;
  stage: number;
  createTime: number;
  fighting: boolean;
  members: Member[];
  placed: Placed[];
}

export const progressOf = area('teamPoints', ({ practised }) => ({
  passed: practised ? [1, 2] : ([] as number[]),
  /** The stages whose opening he has been told. */
  ejected: practised ? [2, 3] : ([] as number[]),
  calledAt: 0,
}));

/** Who has what has been passed before it, and the level. */
export const isUnlocked = (player: Player, { pre, level }: Stage) =>
  player.profile.level >= level && (!pre || progressOf(player).passed.includes(pre));

const teamsOf = passing('pointTeams', (world) => {
  const now = world.clock.now();
  const team = (id: number, stage: number, people: number[]): Team => {
    const members = people.map((i, k) => ({ id: residents[i].profileId, leader: !k, ready: k > 0 }));
    const placed = members.flatMap((one, column) => heroesFor(world, one.id, column));
    return { id, stage, createTime: now - id * 60 * SECOND, fighting: false, members, placed };
  };
  // The people are places in the list of residents. None occurs twice, since teamWith gives just
  // the first team in which it finds somebody.
  const groups: [stage: number, people: number[]][] = [
    ...([
      [1, [14]],
      [1, [15, 18]],
      [1, [21, 24, 27]],
      [2, [17, 20]],
      [2, [23, 26, 29]],
      [3, [32]],
    ] as const),
    ...([
      [3, [33, 36]],
      [5, [35, 38]],
      [6, [45]],
      [9, [41]],
      [10, [44, 47]],
    ] as const),
  ].map(([stage, people]) => [stage, [...people]]);
  const teams = groups.map(([stage, people], i) => team(i + 1, stage, people));
  return { lastId: teams.length, teams, isStirring: false };
});

/**
 * close() puts a new array in place of the old one, so ask again instead of keeping the result.
 */
export const allTeams = (world: World) => teamsOf(world).teams;
export const teamWith = (world: World, id: number) =>
  allTeams(world).find(({ members }) => members.some((member) => member.id === id));

/** Who looks at the teams of which fights. */
const watching = new WeakMap<Player, number[]>();

/**
 * Whoever isn't a resident counts as a player, even while he is away.
 */
const isPlayed = (id: number) => !residents.some(({ profileId }) => profileId === id);
const playersIn = (world: World, team: Team) =>
  world.online.filter(({ profile }) => team.members.some(({ id }) => id === profile.id));

/** All heroes of a player, or those whom a resident brings. */
function heroesOf(world: World, id: number): FightWarriorRecord[] {
  // A player who isn't online is treated like a resident and brings those who defend him.
  const player = world.online.find(({ profile }) => profile.id === id);
  if (!player) return defendersOf(world, id);
  const { warriorList = [], candidateList = [] } = lineUp(player, { type: TEAM_FIGHT, point: 0 });
  return [...warriorList, ...candidateList];
}

/**
 * The heroes of one owner share his column: column 1 gives them the places 1 and 4.
 */
const heroesFor = (world: World, owner: number, column: number): Placed[] =>
  heroesOf(world, owner)
    .slice(0, MOST_HEROES)
    .map(({ templateId }, i) => ({ owner, templateId, pos: column + 3 * i }));

/** Who stands on the field. Two may have brought the same hero, so the ids go by the owner, too. */
function fieldOf(world: World, { members, placed }: Team): FightWarriorRecord[] {
  return placed.flatMap(({ owner, templateId, pos }) => {
    // The heroes are looked up anew at each call. One whom his owner no longer has falls out of
    // the field, as flatMap drops the empty array.
    const hero = heroesOf(world, owner).find((one) => one.templateId === templateId);
    // Counted from 1, so that the number of the place leads the id: template 1205 of the second
    // member becomes 2,001,205.
    const place = members.findIndex(({ id }) => id === owner) + 1;
    const name = templateId === PROTAGONIST ? personOf(world, owner)?.name : undefined;
    return hero ? { ...hero, id: place * 1_000_000 + templateId, profileId: owner, pos, name } : [];
  });
}

export function countsOf(world: World, id: number) {
  const player = world.online.find(({ profile }) => profile.id === id);
  // Without a player online the counts are made up: 0 to 2 challenges by the id, and 6 helps.
  const [attackCdCount, helpCdCount] = player
    ? [player.counter(CHALLENGES).left, player.counter(HELPS).left]
    : [id % 3, 6];
  return { attackCdCount, helpCdCount };
}

function memberRecord(world: World, { stage }: Team, member: Member): TeamMemberRecord {
  const { id } = member;
  const { name, level, fc, avatar, avatarBox, bodyAssets } = personOf(world, id)!;
  const player = world.online.find(({ profile }) => profile.id === id);
  // True as long as a player still has this stage before him; for a resident it is always false.
  const firstPass = !!player && !progressOf(player).passed.includes(stage);
  return { ...member, name, level, fc, avatar, avatarBox, bodyAssets, firstPass, ...countsOf(world, id) };
}

export function teamRecord(world: World, team: Team): TeamRecord {
  const { id, stage: teamTemplateId, createTime, fighting, members } = team;
  return {
    id,
    teamTemplateId,
    createTime,
    fighting,
    playerList: members.map((member) => memberRecord(world, team, member)),
  };
}

export function teamDetail(world: World, team: Team): TeamDetail {
  const { point } = stageOf(team.stage)!.guard;
  const warriorList = enemiesOf(TEAM_FIGHT, row('pvePoint', point)?.warriors);
  const defendFormation = { id: 2, playerId: team.stage, fc: powerOf(warriorList), warriorList };
  return { ...teamRecord(world, team), warriorList: fieldOf(world, team), defendFormation };
}

export function tellTeam(world: World, team: Team, ...message: Parameters<Player['push']>) {
  for (const player of playersIn(world, team)) player.push(...message);
}

function tellWatchers(world: World, { stage }: Team, ...message: Parameters<Player['push']>) {
  for (const player of world.online) {
    // Whoever is in a team himself hears nothing about the others in the list.
    if (watching.get(player)?.includes(stage) && !teamWith(world, player.profile.id)) player.push(...message);
  }
}

const showChange = (world: World, team: Team) => tellWatchers(world, team, CHANGED, teamRecord(world, team));

export function watch(player: Player, points: number[]) {
  const { world } = player;
  watching.set(player, points);
  const state = teamsOf(world);
  // One timer at a time, however many look at the teams. When nobody looks, no timer is started
  // and the teams of residents stay as they are.
  if (state.isStirring) return;
  state.isStirring = true;
  world.after(STIR, () => {
    state.isStirring = false;
    stir(world);
  });
}

/** A full team of residents goes, and another one gathers. */
function stir(world: World) {
  const full = allTeams(world).find(({ members }) => members.length >= MOST && !members.some(({ id }) => isPlayed(id)));
  if (!full) return;
  // Closed before idlers() is asked, so that its members are free again and may lead the next
  // team. That one has just its leader at first.
  close(world, full);
  const [leader] = idlers(world);
  const stage = stages.find(({ id }) => id === full.stage)!;
  if (leader) found(world, leader, stage);
}

/** Residents without a team who are here. */
const idlers = (world: World) =>
  residents.flatMap(({ profileId: id }) => (personOf(world, id)!.online && !teamWith(world, id) ? id : []));

export function found(world: World, leader: number, stage: Stage): Team {
  const state = teamsOf(world);
  // A resident's heroes stand at once, in column 0. A player begins with an empty field and fills
  // it through place().
  const team: Team = {
    id: ++state.lastId,
    stage: stage.id,
    createTime: world.clock.now(),
    fighting: false,
    members: [{ id: leader, leader: true, ready: false }],
    placed: isPlayed(leader) ? [] : heroesFor(world, leader, 0),
  };
  state.teams.push(team);
  showChange(world, team);
  return team;
}

export function enter(world: World, team: Team, id: number) {
  const member = { id, leader: false, ready: false };
  // Told before he is added, so that the newcomer doesn't get the news of himself.
  tellTeam(world, team, MEMBER_JOINED, memberRecord(world, team, member));
  team.members.push(member);
  showChange(world, team);
  if (isPlayed(id)) return;
  // Compares the member itself and not his id: somebody who left and came back is a new object, so
  // the old timers neither place heroes nor speak for him.
  const isHere = () => team.members.includes(member);
  world.after(PLACE, () => {
    // The column is chosen now and not on entering, as others may have taken one meanwhile. When
    // all three are taken, he places nobody.
    const column = [0, 1, 2].find((one) => !team.placed.some(({ pos }) => pos % 3 === one));
    if (!isHere() || team.fighting || column === undefined) return;
    team.placed.push(...heroesFor(world, id, column));
    showField(world, team);
  });
  world.after(TALK, () => {
    if (!isHere()) return;
    const line = write(world, personOf(world, id)!, Channel.TEAM, LINES[id % LINES.length]);
    post(world, line, { group: { channel: Channel.TEAM, name: String(team.id) } });
  });
  world.after(READY, () => setReady(world, team, id, true));
}

/** Residents come one after another, as long as there is room, or the friend who was asked. */
export function call(world: World, team: Team, friend?: number) {
  const places = friend ? 1 : MOST - team.members.length;
  for (let i = 1; i <= places; i++) {
    // With two free places residents come after 1.5 and 3 seconds. Who it is gets picked just
    // then, because the one before him has a team by that time and is no longer idle.
    world.after(COME * i, () => {
      const isOpen = allTeams(world).includes(team) && !team.fighting && team.members.length < MOST;
      const id = friend ?? idlers(world)[0];
      if (isOpen && id && !teamWith(world, id)) enter(world, team, id);
    });
  }
}

const showField = (world: World, team: Team, cal = false) =>
  tellTeam(world, team, MOVED, { warriorList: fieldOf(world, team), cal });

/** Puts a hero where he wants to stand, or off the field. */
export function place(player: Player, team: Team, templateId: number, pos: number) {
  const { world, profile } = player;
  const owner = profile.id;
  const own = team.placed.filter((one) => one.owner === owner);
  const moved = own.find((one) => one.templateId === templateId);
  const occupant = team.placed.find((one) => one.pos === pos);
  // These checks count on refuse() to end the call, since no return follows it. Nothing is changed
  // before they are passed.
  if (!isFree(player)) player.refuse('隊伍正在戰鬥中');
  if (team.members.find(({ id }) => id === owner)?.ready) player.refuse('已準備，不能調整陣容');
  if (!heroesOf(world, owner).some((one) => one.templateId === templateId)) player.refuse('夥伴不存在');
  if (pos > 8) player.refuse('該位置尚未開放');
  if (pos < 0) team.placed = team.placed.filter((one) => one !== moved);
  else {
    const isTaken = team.placed.some((one) => one.owner !== owner && one.pos % 3 === pos % 3);
    if (isTaken) player.refuse('不能與其他隊員的夥伴在同一列');
    // The moved hero counts here, too, so even a single one can't step into another column. He has
    // to be taken off first, or the columns are changed by order().
    if (own.some((one) => one.pos % 3 !== pos % 3)) player.refuse('自己的夥伴必須在同一列');
    if (!moved && !occupant && own.length >= MOST_HEROES) player.refuse('每個隊員最多上陣兩個夥伴');
    if (moved) {
      // After the checks above the occupant can only be a hero of the same owner, so the two
      // change places.
      if (occupant) occupant.pos = moved.pos;
      moved.pos = pos;
    } else team.placed = [...team.placed.filter((one) => one !== occupant), { owner, templateId, pos }];
  }
  showField(world, team);
}

/** Each column is named by the place that it had, from 1. */
export function order(player: Player, team: Team, columns: number[]) {
  if (columns.length !== 3 || [1, 2, 3].some((column) => !columns.includes(column))) player.refuse('陣列有誤');
  if (!isFree(player)) player.refuse('隊伍正在戰鬥中');
  // The row stays and the column changes. With [2, 3, 1] a hero at 4 goes to 3, and one at 0 goes
  // to 2.
  for (const one of team.placed) one.pos = one.pos - (one.pos % 3) + columns.indexOf((one.pos % 3) + 1);
  showField(player.world, team, true);
}

export function setReady(world: World, team: Team, id: number, ready: boolean) {
  const member = team.members.find((one) => one.id === id);
  if (!member) return;
  member.ready = ready;
  tellTeam(world, team, IS_READY, { profileId: id, ready });
  const leader = team.members.find((one) => one.leader)!;
  // A player who leads begins by himself; for a resident the timer does it.
  if (!ready || isPlayed(leader.id)) return;
  world.after(BEGIN, () => {
    const players = playersIn(world, team);
    // Each member who gets ready starts such a timer, so several may run. begin() takes `ready`
    // back from all, and a later timer then finds the team not ready. Without a player online
    // there is no fight.
    if (allTeams(world).includes(team) && players.length && isReady(team) && players.every(isFree)) begin(world, team);
  });
}

export const isReady = ({ members }: Team) => members.every(({ leader, ready }) => leader || ready);

/** Without its leader a team is no more. */
export function leave(world: World, team: Team, id: number) {
  if (team.members.find((one) => one.id === id)?.leader) {
    close(world, team, id);
    return;
  }
  // Taken out before the message, so the one who left doesn't get it. He has no team now and can
  // see the change as a watcher.
  team.members = team.members.filter((one) => one.id !== id);
  team.placed = team.placed.filter(({ owner }) => owner !== id);
  tellTeam(world, team, MEMBER_LEFT, id);
  showChange(world, team);
}

/** `leaver` knows it already. */
export function close(world: World, team: Team, leaver = 0) {
  const state = teamsOf(world);
  const members = playersIn(world, team).filter(({ profile }) => profile.id !== leaver);
  state.teams = state.teams.filter((one) => one !== team);
  for (const player of members) player.push(CLOSED, team.id);
  tellWatchers(world, team, CLOSED, team.id);
}

/** All see the same fight. Then nobody is ready any more. */
export function begin(world: World, team: Team) {
  team.fighting = true;
  // awaitEnd() waits for exactly these, even if one of them leaves the team during the fight.
  const players = playersIn(world, team);
  for (const member of team.members) {
    if (!member.ready) continue;
    member.ready = false;
    tellTeam(world, team, IS_READY, { profileId: member.id, ready: false });
  }
  tellWatchers(world, team, FIGHTS, team.id);
  openTogether(players, TEAM_FIGHT, team.stage, fieldOf(world, team));
  awaitEnd(world, team, players);
}

/** Nobody comes in before all have their awards. Then the residents are ready for more. */
function awaitEnd(world: World, team: Team, players: Player[]) {
  world.after(SECOND, () => {
    // Asked again each second. Whoever has lost his connection isn't waited for, or he could keep
    // the team in its fight.
    if (players.some((player) => player.connection && !isFree(player))) {
      awaitEnd(world, team, players);
      return;
    }
    team.fighting = false;
    if (!allTeams(world).includes(team)) return;
    showChange(world, team);
    // Where a resident leads, setReady() also starts the timer for the next fight.
    for (const { id, leader } of team.members) if (!leader && !isPlayed(id)) setReady(world, team, id, true);
  });
}
