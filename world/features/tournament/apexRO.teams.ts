import { Channel } from '@/conf/ChannelConstants';
import { area } from '../../game/area';
import { int, text } from '../../game/args';
import { awakeNeighbours, residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { World } from '../../game/World';
import { needRow, row } from '../../sheets';
import { audienceOf, linesFor, post, write } from '../social/chat';
import {
  allTeams,
  apex,
  applicationOf,
  dissolve,
  ENROLMENT,
  findTeam,
  found,
  hasRoomForApplicants,
  isFull,
  isPlayed,
  membersOnline,
  personIn,
  type Team,
  teamOf,
  teamRecord,
  teamWith,
} from './apexTeams';

const [INFO, GONE, TEAMS, APPLIED, APPLICATIONS, APPLICATION, JOINED] = [
  21501, 21502, 21503, 21504, 21505, 21506, 21507,
] as const;
const [REFUSED, NOT_APPROVED, INVITED, NOT_JOINED, PROMPT] = [21508, 21509, 21510, 21511, 21512] as const;
const [CREATED, ENROLLED, ACCUSED, FRIEND_INVITED] = [21513, 21514, 21515, 21516] as const;

const [MISSING, HAS_TEAM, FULL, LIST_FULL, TOO_WEAK, ASKED, TAKES_PART, BARRED] = [1, 2, 3, 4, 5, 6, 7, 8];
const LINES = 2019;
/** Who has no team yet, and shares a channel with all others who haven't. */
const SEEKERS = 'seekers';

const [PUT_OUT, LET_IN, DISSOLVED] = [1015, 1016, 1017];
/** How long those whom nobody plays think. */
const THINKS = 3000;

const newsOf = apex.area('apexNews', () => ({
  prompts: [] as { promptId: number; teamName: string; leaderName: string }[],
}));
export const readingOf = area('apexReading', () => ({ until: 0 }));

const ownTeam = (player: Player) => teamOf(player) ?? player.refuse('隊伍不存在');

function ledTeam(player: Player) {
  const team = ownTeam(player);
  if (team.leaderId !== player.profile.id) player.refuse('只有隊長可以操作');
  return team;
}

/** Until the lists close, players come and go. */
function openTeam(player: Player) {
  const team = ownTeam(player);
  apex.need(player, ENROLMENT);
  if (team.isEnrolled) player.refuse('隊伍已報名');
  return team;
}

export function tellTeam(world: World, team: Team) {
  for (const player of membersOnline(world, team)) {
    const isLed = team.leaderId === player.profile.id;
    player.push(INFO, { team: teamRecord(world, team, isLed), apexApply: team.isEnrolled });
  }
}

/** How the player stands; what he has lost is told, too. */
export function sendTeam(player: Player, openView: boolean) {
  const { world, profile } = player;
  const team = teamOf(player);
  const applyList = allTeams(world).flatMap(({ teamId, applicants }) =>
    applicants.includes(profile.id) ? [teamId] : [],
  );
  if (!team) player.push(GONE, null);
  player.push(INFO, {
    ...(team && { team: teamRecord(world, team, team.leaderId === profile.id) }),
    applyList,
    apexApply: !!team?.isEnrolled,
    openView,
  });
}

function prompt(world: World, profileId: number, promptId: number, team: Team) {
  const player = world.everybody.find(({ profile }) => profile.id === profileId);
  if (!player) return;
  const news = { promptId, teamName: team.name, leaderName: personIn(world, team.leaderId).name };
  const state = newsOf(player);
  state.prompts = [...state.prompts.filter((one) => one.promptId !== promptId), news];
  if (player.connection?.inPlay) player.push(PROMPT, news);
}

/** Somebody comes into a team, and all others forget that he has asked them. */
function join(world: World, team: Team, id: number) {
  for (const other of allTeams(world)) other.applicants = other.applicants.filter((one) => one !== id);
  team.members.push(id);
  for (const player of membersOnline(world, team)) {
    player.push(JOINED, teamRecord(world, team, team.leaderId === player.profile.id));
  }
}

function leave(world: World, team: Team, id: number) {
  team.members = team.members.filter((one) => one !== id);
  if (!team.members.length) dissolve(world, team);
  else if (team.leaderId === id) [team.leaderId] = team.members;
  tellTeam(world, team);
  world.online.find(({ profile }) => profile.id === id)?.push(GONE, null);
}

function breakUp(world: World, team: Team) {
  const { members, leaderId } = team;
  for (const id of members) if (id !== leaderId) prompt(world, id, DISSOLVED, team);
  const online = membersOnline(world, team);
  dissolve(world, team);
  for (const player of online) player.push(GONE, null);
}

/** Why somebody can't ask that team; 0: he can. */
function refusalOf(player: Player, team: Team | undefined): number {
  if (teamOf(player)) return HAS_TEAM;
  if (!team) return MISSING;
  if (team.isEnrolled) return TAKES_PART;
  if (team.isBarred) return BARRED;
  if (isFull(team)) return FULL;
  if (team.applicants.includes(player.profile.id)) return ASKED;
  if (!hasRoomForApplicants(team)) return LIST_FULL;
  return (needRow('apexTeamFc', team.limitFcId).fc ?? 0) > player.profile.fc ? TOO_WEAK : 0;
}

function apply(player: Player, teamId: number) {
  apex.need(player, ENROLMENT);
  const { world, profile } = player;
  const team = findTeam(world, teamId);
  const applyResult = refusalOf(player, team);
  player.push(APPLIED, { applyResult, teamId });
  if (applyResult || !team) return;
  if (!team.handJoin) {
    join(world, team, profile.id);
    return;
  }
  team.applicants = [...team.applicants, profile.id];
  const captain = world.online.find((one) => one.profile.id === team.leaderId);
  if (captain) captain.push(APPLICATION, applicationOf(world, profile.id));
  else if (!isPlayed(world, team.leaderId)) world.after(THINKS, () => letIn(world, teamId, profile.id));
}

/** The captain agrees, if there is still something to agree to. */
function letIn(world: World, teamId: number, id: number): number {
  const team = findTeam(world, teamId);
  // All whom he had asked have forgotten it by then.
  if (teamWith(world, id)) return 1;
  if (!team?.applicants.includes(id) || team.isEnrolled) return 0;
  team.applicants = team.applicants.filter((one) => one !== id);
  if (isFull(team)) return 2;
  join(world, team, id);
  prompt(world, id, LET_IN, team);
  return 0;
}

function invite(player: Player, id: number) {
  const team = openTeam(player);
  if (isFull(team)) player.refuse('隊伍已滿');
  if (team.members.includes(id)) player.refuse('對方已在隊伍中');
  const { world, profile } = player;
  const { teamId } = team;
  player.push(FRIEND_INVITED, id);
  const friend = world.online.find((one) => one.profile.id === id);
  if (friend) friend.push(INVITED, { teamId, inviterName: profile.name, inviteTime: world.clock.now() });
  else if (!isPlayed(world, id)) {
    world.after(THINKS, () => {
      const now = findTeam(world, teamId);
      if (now && !isFull(now) && !now.isEnrolled && !teamWith(world, id)) join(world, now, id);
    });
  }
}

function acceptInvitation(player: Player, teamId: number) {
  apex.need(player, ENROLMENT);
  const team = findTeam(player.world, teamId);
  const acceptResult = !team ? 1 : isFull(team) ? 2 : team.isEnrolled || team.isBarred || teamOf(player) ? 3 : 0;
  if (team && !acceptResult) join(player.world, team, player.profile.id);
  player.push(NOT_JOINED, { teamId, acceptResult });
}

function appoint(world: World, team: Team, id: number) {
  if (team.members.includes(id)) team.leaderId = id;
  tellTeam(world, team);
}

/** Who wants to lead. A captain whom nobody plays makes room after a while. */
function accuse(player: Player) {
  const team = ownTeam(player);
  const { world, profile } = player;
  if (team.leaderId === profile.id) player.refuse('你已是隊長');
  const captain = world.online.find((one) => one.profile.id === team.leaderId);
  if (captain) captain.push(ACCUSED, { name: profile.name, profileId: profile.id });
  else if (!isPlayed(world, team.leaderId)) {
    world.after(THINKS, () => appoint(world, findTeam(world, team.teamId) ?? team, profile.id));
  }
}

function enrol(player: Player) {
  const team = ledTeam(player);
  apex.need(player, ENROLMENT);
  if (team.isEnrolled) player.refuse('隊伍已報名');
  if (!isFull(team)) player.refuse('隊伍需滿3人才能報名');
  team.isEnrolled = true;
  team.applicants = [];
  for (const member of membersOnline(player.world, team)) member.push(ENROLLED, null);
  tellTeam(player.world, team);
}

/** Somebody without a team, beyond the player's friends. */
const idler = (world: World) =>
  residents.slice(FRIENDS).find(({ profileId }) => !teamWith(world, profileId))?.profileId;
const FRIENDS = 12;

/** One of the team who isn't the player. */
const mateIn = (player: Player) =>
  ownTeam(player).members.find((id) => id !== player.profile.id) ?? player.refuse('沒有隊友');

export default remote({
  methods: {
    getTeamList(player) {
      apex.need(player);
      const { world } = player;
      const open = allTeams(world).filter((team) => !team.members.includes(player.profile.id));
      player.push(
        TEAMS,
        open
          .sort((a, b) => Number(isFull(a) || a.isEnrolled) - Number(isFull(b) || b.isEnrolled))
          .map((team) => teamRecord(world, team)),
      );
    },

    apexCreateTeam: takes([text, int], (player, name, limitId) => {
      apex.need(player, ENROLMENT);
      if (teamOf(player)) player.refuse('已擁有隊伍');
      if (!/^[\u4e00-\u9fa5]{2,6}$/.test(name)) player.refuse('名稱不合規！');
      if (allTeams(player.world).some((team) => team.name === name)) player.refuse('隊伍名稱已存在');
      if (!row('apexTeamFc', limitId)) player.refuse('戰力限制有誤');
      const team = found(player, name, limitId);
      for (const other of allTeams(player.world)) {
        other.applicants = other.applicants.filter((id) => id !== player.profile.id);
      }
      player.push(JOINED, teamRecord(player.world, team, true));
      player.push(CREATED, null);
    }),

    apexApplyTeam: takes([int], apply),
    exitTeam: (player) => leave(player.world, openTeam(player), player.profile.id),
    dissolveTeam(player) {
      ledTeam(player);
      breakUp(player.world, openTeam(player));
    },
    applyApex: enrol,

    getApexApplyList: (player) =>
      player.push(
        APPLICATIONS,
        ledTeam(player).applicants.map((id) => applicationOf(player.world, id)),
      ),
    approveApply: takes([int], (player, id) => {
      const team = ledTeam(player);
      openTeam(player);
      const wasIn = team.members.includes(id);
      const approveResult = letIn(player.world, team.teamId, id);
      if (!team.members.includes(id)) player.push(NOT_APPROVED, { approveId: id, approveResult });
      // The captain hasn't heard of it, or he wouldn't ask.
      else if (wasIn) player.push(JOINED, teamRecord(player.world, team, true));
    }),
    refuseApply: takes([int], (player, id) => {
      const team = ledTeam(player);
      team.applicants = team.applicants.filter((one) => one !== id);
      player.push(REFUSED, id);
      const refused = player.world.online.find(({ profile }) => profile.id === id);
      if (refused) sendTeam(refused, false);
    }),
    allRefuseApply(player) {
      const { world } = player;
      const team = ledTeam(player);
      const refused = world.online.filter(({ profile }) => team.applicants.includes(profile.id));
      team.applicants = [];
      tellTeam(world, team);
      for (const one of refused) sendTeam(one, false);
    },
    updateHandJoin(player) {
      const team = ledTeam(player);
      team.handJoin = !team.handJoin;
      tellTeam(player.world, team);
    },
    changeFcLimit: takes([int], (player, limitId) => {
      const team = ledTeam(player);
      team.limitFcId = row('apexTeamFc', limitId)?.id ?? player.refuse('戰力限制有誤');
      tellTeam(player.world, team);
    }),

    inviteFriend: takes([int], invite),
    apexjoinTeamByInvite: takes([int], acceptInvitation),
    apexAccuse: accuse,
    apexAppoint: takes([int], (player, id) => appoint(player.world, ledTeam(player), id)),

    getApexChat: (player) => player.push(LINES, linesFor(player, true)),
    apexReadChat: (player) => void (readingOf(player).until = player.world.clock.now()),
    finishApexPrompt: takes([int], (player, promptId) => {
      const state = newsOf(player);
      state.prompts = state.prompts.filter((one) => one.promptId !== promptId);
    }),
  },

  channels: {
    [Channel.APEX_TEAM]: (player) => teamOf(player)?.teamId.toString() ?? null,
    [Channel.APEX_RECRUIT]: (player) => (apex.isOn(player.world) && !teamOf(player) ? SEEKERS : null),
  },

  areas: (player) => ({
    apexData: { apexChatTime: readingOf(player).until },
  }),
  arrive: (player) => void (player.profile.activityData.apexPromptList = newsOf(player).prompts),

  switches: {
    '有人申請入隊 (編號)'(player, value) {
      const { world } = player;
      const team = ledTeam(player);
      const id = Number(value) || idler(world) || player.refuse('沒有人了');
      if (!team.applicants.includes(id)) team.applicants = [...team.applicants, id];
      player.push(APPLICATION, applicationOf(world, id));
    },
    '有人邀請入隊 (隊伍編號)'(player, value) {
      const { world } = player;
      const open = allTeams(world).find((team) => !isFull(team) && !team.isEnrolled && !team.isBarred);
      const teamId = Number(value) || open?.teamId || 0;
      const inviterName = personIn(world, findTeam(world, teamId)?.leaderId ?? awakeNeighbours[0].profileId).name;
      player.push(INVITED, { teamId, inviterName, inviteTime: world.clock.now() });
    },
    '三才隊友發言 (文字)'(player, words) {
      const { world } = player;
      const line = write(world, personIn(world, mateIn(player)), Channel.APEX_TEAM, words || '今晚打完再睡');
      post(world, line, audienceOf(player, Channel.APEX_TEAM));
    },
    '有人招募隊友 (文字)'(player, words) {
      const { world } = player;
      const line = write(
        world,
        personIn(world, allTeams(world)[0].leaderId),
        Channel.APEX_RECRUIT,
        words || '還缺一人',
      );
      post(world, line, { group: { channel: Channel.APEX_RECRUIT, name: SEEKERS } });
    },
    有人申請隊長(player) {
      const id = mateIn(player);
      player.push(ACCUSED, { name: personIn(player.world, id).name, profileId: id });
    },
    被移出三才隊伍(player) {
      const team = ownTeam(player);
      if (team.leaderId === player.profile.id) appoint(player.world, team, mateIn(player));
      prompt(player.world, player.profile.id, PUT_OUT, team);
      leave(player.world, team, player.profile.id);
    },
    三才隊伍解散(player) {
      const team = ownTeam(player);
      if (team.leaderId === player.profile.id) appoint(player.world, team, mateIn(player));
      breakUp(player.world, team);
    },
    三才隊伍滿員(player) {
      const team = openTeam(player);
      for (const { profileId } of awakeNeighbours) {
        if (!isFull(team) && !teamWith(player.world, profileId)) join(player.world, team, profileId);
      }
    },
  },
});
