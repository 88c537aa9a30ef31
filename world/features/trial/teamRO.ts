/*
 * Answers the client's calls about team fights in the caves. A player founds or joins a team
 * through the same gate, places heroes and reports ready; then the leader starts the fight. The
 * result comes back through the fights entry, where each player's own winnings are worked out and
 * told to his online teammates. Teams are looked up in the world through pointTeams, while passed
 * stages, the last call and the like sit in the player's progress. The checks count on refuse
 * ending the call, since the code after them doesn't test again.
 */
import { Channel } from '@/conf/ChannelConstants';
import { chance } from '@/engine';
import type { FightResultAction } from '@/model/meta/fight/FightAction';
import { flag, int, listOf } from '../../game/args';
import { awakeNeighbours, personOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { played } from '../../game/today';
import { row, rowsOf } from '../../sheets';
import { areaActivity } from '../activity/blocks';
import { isFree } from '../fight/fights';
import * as teams from './pointTeams';
import { caves, pieceOf, purseOf, type Stage, stageOf } from './teamCaves';

const [TEAMS, JOINED, PASSED, LEFT, KICKED] = [14001, 14004, 14009, 14011, 14012] as const;
const [MISSING, FULL, NOT_OPEN, FIGHTS] = [14015, 14016, 14018, 14019] as const;
const [FRIEND_INVITED, INVITED, CALLED, LOCKED, FRIEND_LOCKED, FRIEND_HAS_TEAM] = [
  14020, 14021, 14023, 14024, 14025, 14026,
] as const;
const [NO_ATTEMPT, COUNTS, OTHERS_AWARD] = [14027, 14028, 14029] as const;

const { CHALLENGES, HELPS, TEAM_FIGHT, MOST } = teams;
const FEATURE = 10050106;
const SOULS = 17;
/**
 * In milliseconds: the least time between two open calls for teammates.
 */
const CALL_REST = 60_000;

const season = areaActivity(1003);

/**
 * Refuses when there is no team, so callers may use the result at once. Where having no team is
 * normal, as in leaveTeam, teamWith is asked directly.
 */
const ownTeam = (player: Player) => teams.teamWith(player.world, player.profile.id) ?? player.refuse('隊伍不存在');
/**
 * Like ownTeam, but refuses members who don't lead. The assertion holds as long as teamWith finds
 * a team by its members.
 */
function ledTeam(player: Player) {
  const team = ownTeam(player);
  if (!team.members.find(({ id }) => id === player.profile.id)!.leader) player.refuse('只有隊長可以操作');
  return team;
}

/**
 * Needs the player to be in the team already, as it looks the team up again by his id.
 */
const join = (player: Player) => player.push(JOINED, teams.teamDetail(player.world, ownTeam(player)));

/**
 * Counts the days since the week began, from 1: two days after weekStart gives 3, when cave 2 is
 * open and cave 3 is not. Rounding absorbs an hour gained or lost by a clock change. Days are
 * compared by the world's clock, not the machine's.
 */
function isOpenToday({ world }: Player, { cave }: Stage) {
  const { clock } = world;
  const weekday = 1 + Math.round((clock.dayStart() - clock.weekStart()) / 86_400_000);
  return caves.find(({ id }) => id === cave)!.openDay.includes(weekday);
}

/** The fight for which the player wants a team. */
function stageFor(player: Player, id: number): Stage {
  // Founding and joining both pass here, so a new condition for entering belongs in this function.
  // A refusal is either a text or a pair of action code and payload.
  season.need(player);
  const stage = stageOf(id) ?? player.refuse('關卡不存在');
  if (!player.hasFeature(FEATURE)) player.refuse('功能尚未開放');
  // Keeps a player to one team at a time, on which the lookups by player id depend.
  if (teams.teamWith(player.world, player.profile.id)) player.refuse('已有隊伍');
  if (!teams.isUnlocked(player, stage)) player.refuse([LOCKED, null]);
  if (!isOpenToday(player, stage)) player.refuse([NOT_OPEN, null]);
  return stage;
}

/**
 * The stage is asked for its checks alone. Id and stage must both match, so a team that now stands
 * for another stage counts as missing. The player enters before join, which would otherwise find
 * no team to send.
 */
function joinTeam(player: Player, id: number, point: number) {
  const { world, profile } = player;
  stageFor(player, point);
  const team = teams.allTeams(world).find((one) => one.id === id && one.stage === point);
  if (!team) return player.refuse([MISSING, id]);
  if (team.fighting) return player.refuse([FIGHTS, null]);
  if (team.members.length >= MOST) return player.refuse([FULL, null]);
  teams.enter(world, team, profile.id);
  join(player);
}

/**
 * The leader can't remove himself this way, nor anyone during a fight. A member who isn't among
 * the online players is removed without a message.
 */
function kickOut(player: Player, id: number) {
  const { world } = player;
  const team = ledTeam(player);
  if (team.fighting || id === player.profile.id) player.refuse('現在無法請離隊友');
  teams.leave(world, team, id);
  world.online.find(({ profile }) => profile.id === id)?.push(KICKED, null);
}

/**
 * Tells two kinds of guest apart. A player online is judged by his own unlocked stages and gets an
 * invitation to answer; anyone else is judged by level and, if shown as online, is called through
 * pointTeams.
 */
function invite(player: Player, id: number) {
  const { world, profile } = player;
  const team = ownTeam(player);
  const stage = stageOf(team.stage)!;
  if (team.members.length >= MOST) player.refuse([FULL, null]);
  if (teams.teamWith(world, id)) player.refuse([FRIEND_HAS_TEAM, null]);
  const friend = world.online.find((one) => one.profile.id === id);
  // An unknown person counts as level 0, so even stage 1, which asks for level 30, refuses him.
  const level = friend ? 0 : (personOf(world, id)?.level ?? 0);
  if (friend ? !teams.isUnlocked(friend, stage) : level < stage.level) player.refuse([FRIEND_LOCKED, null]);
  player.push(FRIEND_INVITED, id);
  if (friend) {
    const invitation = { teamId: team.id, templateId: team.stage, inviterName: profile.name };
    friend.push(INVITED, { ...invitation, inviteTime: world.clock.now() });
  } else if (personOf(world, id)?.online) teams.call(world, team, id);
}

/**
 * The client's argument is ignored; the stage is the one the team was founded for.
 */
function start(player: Player) {
  const { world } = player;
  const team = ledTeam(player);
  season.need(player);
  if (!isFree(player)) player.refuse('隊伍正在戰鬥中');
  if (!teams.isReady(team)) player.refuse('新加入隊友未準備');
  if (!team.placed.some(({ owner }) => owner === player.profile.id)) player.refuse('你還未上陣夥伴');
  // One member who can still win something is enough for the whole team. A player online qualifies
  // by not having passed the stage, or else by a challenge left; a member who isn't among the
  // online players has the count alone.
  const mayWin = ({ id }: { id: number }) => {
    const mate = world.online.find(({ profile }) => profile.id === id);
    const isNew = !!mate && !teams.progressOf(mate).passed.includes(team.stage);
    return isNew || teams.countsOf(world, id).attackCdCount > 0;
  };
  if (!team.members.some(mayWin)) player.refuse([NO_ATTEMPT, null]);
  teams.begin(world, team);
}

/** The first victory is free. Later ones take an attempt, or count as help, which brings less. */
function winnings(player: Player, stage: Stage, isTeam: boolean): Goods[] {
  // Tries the sources in order: first victory, challenge, help. Each return ends the search, so
  // one victory never uses up both a challenge and a help.
  const { passed } = teams.progressOf(player);
  const pieces = (count: number): Goods[] => {
    // Slots run on from a random start and wrap at four, so up to four pieces are all different.
    // Start 3 with count 3 gives slots 3, 0 and 1; at stage 1 these are 150400014, 150100014 and
    // 150200014.
    const first = Math.floor(chance() * 4);
    return Array.from({ length: count }, (_, i) => ({ id: pieceOf(stage, (first + i) % 4), num: 1 }));
  };
  // Called when needed, so nothing is drawn for a victory that brings less. At stage 1, of level
  // 30, the purse is 9000 copper and 1200 experience.
  const whole = () => [...pieces(isTeam ? 3 : 1), ...purseOf(stage)];
  // Recorded before returning, so the next victory here is no longer free.
  if (!passed.includes(stage.id)) {
    passed.push(stage.id);
    player.push(PASSED, { templateId: stage.id, pass: true });
    return whole();
  }
  if (player.counter(CHALLENGES).left > 0) {
    player.counter(CHALLENGES).spend();
    return whole();
  }
  // With neither challenges nor helps left, the victory stands but brings nothing.
  if (player.counter(HELPS).left <= 0) return [];
  player.counter(HELPS).spend();
  player.counter(HELPS).countBuy();
  return pieces(1);
}

/**
 * Runs once for the player whose result is asked, and spends only his attempts. A defeat skips
 * winnings and so costs nothing.
 */
function decide(player: Player, id: number, won: boolean): Partial<FightResultAction> {
  const { world, profile } = player;
  const team = teams.teamWith(world, profile.id);
  const stage = stageOf(id);
  if (!team || !stage) return {};
  const awards = won ? winnings(player, stage, team.members.length > 1) : [];
  // Must follow winnings, so that the mates receive the counts after spending.
  tellMates(player, awards);
  return { reliableList: awards, extraAwardList: [] };
}

/** What he has left, and what he has won. */
function tellMates(player: Player, awards: Goods[]) {
  // Mates learn the counts after a defeat too, but hear of awards only if there were some. Teams
  // are compared as objects, so teamWith must return the same one for all its members.
  const { world, profile } = player;
  for (const mate of world.online) {
    if (mate === player || teams.teamWith(world, mate.profile.id) !== ownTeam(player)) continue;
    mate.push(COUNTS, { id: profile.id, ...teams.countsOf(world, profile.id) });
    if (awards.length) mate.push(OTHERS_AWARD, { name: profile.name, awards });
  }
}

/**
 * Also serves as the leave hook, where a player may well have no team; it then does nothing.
 */
function leaveTeam(player: Player) {
  const team = teams.teamWith(player.world, player.profile.id);
  if (team) teams.leave(player.world, team, player.profile.id);
}

/** Fights for three players. */
export default remote({
  activities: [season],
  today: [played(CHALLENGES)],

  methods: {
    getTeamList: takes([listOf(int), int], (player, points) => {
      // Subscribes the player to these stages before answering with the teams there are now.
      const { world } = player;
      season.need(player);
      teams.watch(player, points);
      const open = teams.allTeams(world).filter(({ stage }) => points.includes(stage));
      player.push(
        TEAMS,
        open.map((team) => teams.teamRecord(world, team)),
      );
    }),
    createTeam: takes([int], (player, point) => {
      // The gate runs while the arguments are evaluated, so a refusal comes before any team is
      // founded.
      teams.found(player.world, player.profile.id, stageFor(player, point));
      join(player);
    }),
    joinTeam: takes([int, int], joinTeam),
    exitTeam(player) {
      leaveTeam(player);
      player.push(LEFT, null);
    },
    kickOut: takes([int], kickOut),
    inviteFriend: takes([int, int], invite),
    // A call at 1,000,000 blocks the next until 1,060,000, which is itself allowed.
    inviteDalao(player) {
      const progress = teams.progressOf(player);
      const now = player.world.clock.now();
      if (now - progress.calledAt < CALL_REST) player.refuse('剛剛才召集過，請稍候');
      progress.calledAt = now;
      teams.call(player.world, ownTeam(player));
      player.push(CALLED, now);
    },
    changePosition: takes([int, int], (player, id, pos) => teams.place(player, ownTeam(player), id, pos)),
    changeColPos: takes([listOf(int)], (player, columns) => teams.order(player, ledTeam(player), columns)),
    ready: takes([flag], (player, ready) => {
      // Holds for taking readiness back as well: he must be free and have a hero placed.
      const team = ownTeam(player);
      if (!isFree(player)) player.refuse('隊伍正在戰鬥中');
      if (!team.placed.some(({ owner }) => owner === player.profile.id)) player.refuse('你還未上陣夥伴');
      teams.setReady(player.world, team, player.profile.id, ready);
    }),
    initTeamFight: takes([int], start),
    teamPointEject: takes([int], (player, id) => {
      // Keeps each id once, however often the client reports it.
      const { ejected } = teams.progressOf(player);
      if (!ejected.includes(id)) ejected.push(id);
    }),
  },
  arrive(player) {
    player.profile.activityData.ejectedTeamPoints = teams.progressOf(player).ejected;
  },
  areas: (player) => ({ teamPointData: { passedPoints: teams.progressOf(player).passed } }),
  leave: leaveTeam,
  channels: {
    // Null means that the player has no team channel at present.
    [Channel.TEAM]: ({ world, profile }) => teams.teamWith(world, profile.id)?.id.toString() ?? null,
  },
  fights: {
    [TEAM_FIGHT]: {
      // A team fight's defender is the stage's id, so stage 5 leads to point 29500005. An unknown
      // id is passed on unchanged.
      point: (defender) => stageOf(defender)?.guard.point ?? defender,
      result: (player, { defender }, won) => decide(player, defender!.playerId!, won),
    },
  },
  switches: {
    '魔窟：邀請我'(player) {
      const { world } = player;
      // Prefers a real team with a place left in the first two stages. Without one, the invitation
      // names team 0 and stage 1.
      const team = teams.allTeams(world).find(({ members, stage }) => members.length < MOST && stage <= 2);
      const { id: teamId = 0, stage: templateId = 1 } = team ?? {};
      const { name: inviterName } = awakeNeighbours[Math.floor(chance() * awakeNeighbours.length)];
      player.push(INVITED, { teamId, templateId, inviterName, inviteTime: world.clock.now() });
    },
    '魔窟：踢出我'(player) {
      teams.leave(player.world, ownTeam(player), player.profile.id);
      player.push(KICKED, null);
    },
    '魔窟：解散隊伍': (player) => teams.close(player.world, ownTeam(player)),
    '魔窟：隊友離開'(player) {
      const team = ownTeam(player);
      const mate = team.members.find(({ id }) => id !== player.profile.id) ?? player.refuse('沒有隊友');
      teams.leave(player.world, team, mate.id);
    },
    禦魂背包滿(player) {
      // Fills the pack up to its size, going round the known pieces: size 100 with 97 held gives
      // three. Without a row the size is 0 and nothing is added.
      const { size = 0 } = row('itemPack', SOULS) ?? {};
      const held = player.bag.items.filter(({ packIndex }) => packIndex === SOULS).length;
      const pieces = rowsOf('soulEquip').map(({ id = 0 }) => id);
      player.bag.give(Array.from({ length: size - held }, (_, i) => ({ id: pieces[i % pieces.length], num: 1 })));
    },
  },
});
