// The teams of the apex tournament, and who is in them. Most are made up: their captains are residents, whom strangers join.
import type { ApexTeamRecord } from '@/model/meta/tournament/ApexTeam';
import { random } from '../../art/draw';
import { type Person, personOf, residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { areaActivity } from '../activity/blocks';
import type { Partner } from './partners';

export const apex = areaActivity(1014);
export const [ENROLMENT, LISTS_CLOSED, TRAINING, FIGHTING, GUESSES] = [1, 2, 3, 4, 5];
export const MOST = 3;
const MOST_APPLICANTS = 10;

const MADE_UP = 40;
const FIRST_TEAM = 300_101;
/** Those before them are the player's friends, whom he may invite. */
const FIRST_CAPTAIN = 12;
const FIRST_STRANGER = 950_001;
const TOP_SCORE = 620;
const FALL = 0.93;

const TEAM_NAMES = ['凌雲', '破曉', '青鋒', '聽風', '問鼎', '逐月', '驚雷', '長歌'];
const TEAM_KINDS = ['閣', '盟', '社', '堂', '小隊'];
const SURNAMES = ['蘇', '謝', '林', '韓', '孟', '杜', '方', '石', '梁', '穆'];
const NAMES = ['無塵', '千帆', '星野', '若水', '棲遲', '望舒', '拾光', '青崖'];

export interface Team {
  teamId: number;
  name: string;
  leaderId: number;
  members: number[];
  limitFcId: number;
  handJoin: boolean;
  applicants: number[];
  isEnrolled: boolean;
  /** Nobody is let in. */
  isBarred: boolean;
  score: number;
  best: number;
  partners: Partner[];
}

export const newTeam = (teamId: number, name: string, limitFcId: number, members: number[]): Team => ({
  teamId,
  name,
  limitFcId,
  members,
  leaderId: members[0],
  handJoin: true,
  applicants: [],
  isEnrolled: false,
  isBarred: false,
  score: 0,
  best: 0,
  partners: [],
});

const strangersOf = (i: number) => [0, 1].map((k) => FIRST_STRANGER + 2 * i + k);

/** Full ones, some that take part already, one that lets nobody in, and one that everybody wants to join. */
function makeUp(world: World): Team[] {
  const luck = random(`apex teams ${apex.run(world).serial}`);
  return Array.from({ length: MADE_UP }, (_, i) => {
    const name = TEAM_NAMES[i % 8] + TEAM_KINDS[Math.floor(i / 8)];
    const members = [residents[FIRST_CAPTAIN + i].profileId, ...strangersOf(i).slice(0, [1, 0, 2, 1][i % 4])];
    const score = 10 * Math.ceil((TOP_SCORE * FALL ** i * (0.9 + 0.2 * luck())) / 10);
    return {
      ...newTeam(FIRST_TEAM + 137 * i, name, 1 + (i % 5), members),
      handJoin: i % 3 > 0,
      isEnrolled: i % 8 === 2,
      isBarred: i === 9,
      score,
      best: score,
      applicants: i === 5 ? Array.from({ length: MOST_APPLICANTS }, (_, k) => FIRST_STRANGER + 100 + k) : [],
    };
  });
}

const stateOf = apex.shared('apexTeams', (world) => ({ nextId: FIRST_TEAM + 137 * MADE_UP, teams: makeUp(world) }));

/** Some that nobody plays and that are whole from their first day, as they are numbered in every run. */
export const firstTeams = (count: number) => Array.from({ length: count }, (_, i) => FIRST_TEAM + 137 * (4 * i + 2));

export const allTeams = (world: World): Team[] => stateOf(world).teams;
export const teamWith = (world: World, profileId: number): Team | undefined =>
  allTeams(world).find(({ members }) => members.includes(profileId));
export const findTeam = (world: World, teamId: number): Team | undefined =>
  allTeams(world).find((team) => team.teamId === teamId);
export const teamOf = ({ world, profile }: Player) => teamWith(world, profile.id);
export const isFull = ({ members }: Team) => members.length >= MOST;
export const hasRoomForApplicants = ({ applicants }: Team) => applicants.length < MOST_APPLICANTS;

export function found(player: Player, name: string, limitFcId: number): Team {
  const state = stateOf(player.world);
  const team = newTeam(state.nextId++, name, limitFcId, [player.profile.id]);
  state.teams.unshift(team);
  return team;
}

export function dissolve(world: World, { teamId }: Team) {
  const state = stateOf(world);
  state.teams = state.teams.filter((team) => team.teamId !== teamId);
}

/** When the lists close, those teams that nobody plays are whole and take part. */
export function fillTeams(world: World) {
  for (const [i, { profileId }] of residents.slice(FIRST_CAPTAIN, FIRST_CAPTAIN + MADE_UP).entries()) {
    const team = teamWith(world, profileId);
    if (!team || team.leaderId !== profileId) continue;
    const missing = strangersOf(i).filter((id) => !team.members.includes(id));
    team.members = [...team.members, ...missing].slice(0, MOST);
    team.isEnrolled = true;
    team.applicants = [];
  }
}

/** Also somebody beyond the residents. */
export function personIn(world: World, id: number): Person {
  const known = personOf(world, id);
  if (known) return known;
  const i = id - FIRST_STRANGER;
  const level = 45 + (Math.abs(i * 7) % 30);
  return {
    profileId: id,
    name: SURNAMES[i % 10] + NAMES[Math.floor(i / 10) % 8],
    level,
    vip: 0,
    fc: 2400 * level,
    avatar: 0,
    avatarBox: 0,
    bodyAssets: 110102 + (Math.abs(i * 11) % 45),
    clanName: '',
    online: true,
    logoutTime: 0,
  };
}

export const isPlayed = (world: World, id: number) => world.roles.some(({ profile }) => profile.id === id);

export const membersOnline = (world: World, { members }: Team) =>
  world.online.filter(({ profile }) => members.includes(profile.id));

export function teamRecord(world: World, team: Team, forCaptain = false): ApexTeamRecord {
  const { teamId, name, leaderId, limitFcId, handJoin, members, applicants } = team;
  return {
    teamId,
    name,
    leaderId,
    limitFcId,
    handJoin,
    memberList: members.map((id) => {
      const { level, fc, bodyAssets, avatar, avatarBox, ...person } = personIn(world, id);
      return { profileId: id, name: person.name, level, fc, bodyAssets, avatar, avatarBox };
    }),
    applyList: forCaptain ? applicants.map((id) => applicationOf(world, id)) : [],
  };
}

export function applicationOf(world: World, id: number) {
  const { name: profileName, level, fc, bodyAssets, avatar: avator, avatarBox: avatorBox } = personIn(world, id);
  return { profileId: id, profileName, level, fc, bodyAssets, avator, avatorBox };
}
