/*
 * Lets teams fish against each other while the contest is in its competing stage. A player founds
 * or joins a team, the leader opens the round, and then each member casts, waits for the bite and
 * pulls in time; a large fish needs a second call to land it. The server settles fish, size and
 * bite time at the cast and judges every later call by its own clock. The line lives in the
 * player's area and ends in land or lose, which both tell the team. Teams outlive a lost
 * connection, for a while.
 */
import { chance } from '@/engine';
import { MINUTE, SECOND } from '@/utils/spans';
import { area } from '../../game/area';
import { flag, int } from '../../game/args';
import { awakeNeighbours, personOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { World } from '../../game/World';
import { needRow } from '../../sheets';
import { progress } from '../quests/quests';
import { fishContest, isFishingTime } from './contests';
import { type Line, weigh } from './fisher';
import * as teams from './fishTeams';

const [GONE, JOINED, BEGUN, MISSING, FULL, TEAMS, LEFT, KICKED] = [
  1660, 1662, 1663, 1664, 1665, 1666, 1667, 1668,
] as const;
const [OPENED, CAST, LARGE_ONE, CAUGHT, TOO_LATE, ESCAPED, WON_TOO_LATE] = [
  1673, 1674, 1675, 1676, 1677, 1678, 1681,
] as const;
const [CALLED, FRIEND_INVITED, INVITED, ONLINE, STILL_IN, COUNTS] = [1682, 1683, 1684, 1685, 1686, 1688] as const;

const TRIES = 2003;
/**
 * A bite comes 2 to 4 seconds after the cast and can be answered for 1.5 seconds.
 */
const [SOONEST, LATEST, BITE] = [2 * SECOND, 4 * SECOND, 1.5 * SECOND];
/**
 * Added to the fish's own loseTime before a large one counts as lost.
 */
const LEEWAY = 2 * SECOND;
const LARGE_CHANCE = 1 / 4;
/** The more there are, the sooner 龍魚仙境 comes. */
const ADVANCED_CHANCE = 1 / 20;
const ADVANCED_TIME = 30 * SECOND;
const CALL_REST = 60 * SECOND;
/** A team waits so long for whoever has left the game. */
const PATIENCE = 5 * MINUTE;

/**
 * A line of null means that nothing is in the water. On a line, catchTime is 0 until a large fish
 * is hooked.
 */
const contestantOf = area('fishContest', () => ({
  line: null as Line | null,
  calledAt: 0,
  /** What an operator wants of the next catch. */
  wish: {} as { big?: boolean; advanced?: boolean },
}));

const ownTeam = (player: Player) => teams.teamOf(player) ?? player.refuse('隊伍不存在');
/**
 * The leader is sought among the members by the player's own id, which must be there, as ownTeam
 * has just found him in that team.
 */
const ledTeam = (player: Player) => {
  const team = ownTeam(player);
  if (!team.members.find(({ id }) => id === player.profile.id)!.leader) player.refuse('只有隊長可以操作');
  return team;
};
/** Whoever asks for what comes before the round hasn't heard that it has begun. */
function hasBegun(player: Player, { status, finishTime }: teams.Team): boolean {
  if (status) player.push(OPENED, { finishTime });
  return !!status;
}
function mayEnter(player: Player) {
  if (!isFishingTime(player.world)) player.refuse('活動已經結束！');
  if (teams.teamOf(player)) player.refuse('隊伍中不可操作');
  // Tries are only looked at here, not spent.
  if (player.counter(TRIES).left <= 0) player.refuse('釣魚次數不足');
}
/**
 * Needs the player to be in the team already, so it comes after found or enter.
 */
const join = (player: Player) => player.push(JOINED, teams.teamRecord(player.world, ownTeam(player)));

function land(player: Player, { fish, weight, isBig }: Line) {
  const team = ownTeam(player);
  const contestant = contestantOf(player);
  const now = player.world.clock.now();
  const [{ id }] = player.bag.give([{ id: teams.contestItem(fish), num: 1 }], true);
  const item = player.bag.item(id);
  // The bag makes the item first; then the weight and size settled at the cast replace its own.
  Object.assign(item.instance, { weight, isBig });
  progress(player, 'fishCatch', fish);
  progress(player, 'contestFish');
  // A team of three has 3 in 20 with each catch, but none while an earlier time still runs. A wish
  // skips both conditions.
  const isAdvancing =
    contestant.wish.advanced || (team.advancedEndTime <= now && chance() < ADVANCED_CHANCE * team.members.length);
  // The line goes, so the same fish can't be landed twice, and a wish holds for one catch only.
  Object.assign(contestant, { line: null, wish: {} });
  if (isAdvancing) {
    // Never longer than the round: with 10 seconds left it lasts 10 instead of 30.
    team.advancedEndTime = Math.min(now + ADVANCED_TIME, team.finishTime);
    // The mark moves to whoever made this catch and is taken from all others.
    for (const one of team.members) one.isAdvance = one.id === player.profile.id;
  }
  // The time is sent only with the catch that began it; other catches carry 0, even while it runs.
  const advancedEndTime = isAdvancing ? team.advancedEndTime : 0;
  teams.tellTeam(player.world, team, CAUGHT, { profileId: player.profile.id, item, advancedEndTime });
}

/** He hears why his line is empty, his mates only that it is. */
function lose(player: Player, code: typeof TOO_LATE | typeof ESCAPED | typeof WON_TOO_LATE, why: string | null) {
  const { profile, world } = player;
  contestantOf(player).line = null;
  player.push(code as typeof ESCAPED, why as string);
  // An item of zeros stands for the empty line.
  const nothing = { id: 0, templateId: 0, num: 0, packIndex: teams.BASKET };
  for (const mate of teams.playersIn(world, ownTeam(player))) {
    if (mate !== player) mate.push(CAUGHT, { profileId: profile.id, item: nothing });
  }
}

const struggleOf = (player: Player): Line => {
  // Without a line, or with one whose fish isn't hooked yet, there is nothing to fight.
  const { line } = contestantOf(player);
  return line?.catchTime ? line : player.refuse('沒有魚上鉤');
};

function leaveTeam(player: Player) {
  const team = teams.teamOf(player);
  if (!team) return;
  // Settled while he still belongs to the team; only then is he taken out.
  teams.settle(player);
  contestantOf(player).line = null;
  teams.leave(player.world, team, player.profile.id);
}

/** After the time for fishing all go home, from a round when that is over. */
function goHome(world: World) {
  // The stage changes when fishing begins as well, and then nobody must be sent away. The same
  // check ends a delayed call if fishing is on again.
  if (isFishingTime(world)) return;
  for (const player of world.everybody) {
    const team = teams.teamOf(player);
    // A running round is left to finish; one second after its end the whole sweep runs again,
    // which does nothing to players without a team.
    if (team?.status) player.remind('fishTeam', [team.finishTime + SECOND], () => goHome(world));
    else if (team) {
      leaveTeam(player);
      player.push(LEFT, null);
    }
  }
}
fishContest.on({ stage: goHome, stop: goHome });

/** A team outlives its players' logins, so it hears who is there. */
function tellOnline(player: Player, online: boolean) {
  const team = teams.teamOf(player);
  if (team) teams.tellTeam(player.world, team, ONLINE, { profileId: player.profile.id, online });
}

/** Somebody of the player's team whom nobody plays. */
const mateOf = (player: Player) =>
  ownTeam(player).members.find(({ id }) => id !== player.profile.id) ?? player.refuse('沒有隊友');

/** Fishing in teams. */
export default remote({
  methods: {
    enterTeamChannel(player) {
      if (!isFishingTime(player.world)) player.refuse('活動已經結束！');
      // He keeps watching the list until exitTeamChannel or until he leaves the game.
      teams.watch(player, true);
      player.push(
        TEAMS,
        teams.allTeams(player).map((team) => teams.teamRecord(player.world, team)),
      );
    },
    exitTeamChannel: (player) => void teams.watch(player, false),

    createTeam(player) {
      // Checked before the team is founded, so a refusal leaves no team behind.
      mayEnter(player);
      teams.found(player);
      join(player);
    },

    joinTeam: takes([int], (player, id) => {
      mayEnter(player);
      const team = teams.allTeams(player).find((one) => one.id === id);
      // Each obstacle has its own message, so the player hears whether the team is gone, has begun
      // or is full.
      if (!team) return player.refuse([MISSING, null]);
      if (team.status) return player.refuse([BEGUN, null]);
      if (team.members.length >= teams.MOST) return player.refuse([FULL, null]);
      teams.enter(player.world, team, player.profile.id);
      join(player);
    }),

    exitTeam(player) {
      leaveTeam(player);
      player.push(LEFT, null);
    },

    kickOut: takes([int], (player, id) => {
      const team = ledTeam(player);
      // Nobody can be sent away during a round, and the leader can't send himself away; he has
      // exitTeam for that.
      if (team.status || id === player.profile.id) player.refuse('現在無法請離隊友');
      teams.leave(player.world, team, id);
      // A mate who is offline, or whom nobody plays, is taken out without a message.
      player.world.online.find(({ profile }) => profile.id === id)?.push(KICKED, null);
    }),

    setReady: takes([flag], (player, ready) => {
      const team = ownTeam(player);
      if (!hasBegun(player, team)) teams.setReady(player.world, team, player.profile.id, ready);
    }),

    // Only announces the countdown to the team. The round itself begins with openFish.
    openFishTimer(player) {
      const team = ledTeam(player);
      if (hasBegun(player, team)) return;
      if (player.counter(TRIES).left <= 0) player.refuse('釣魚次數不足');
      if (!teams.isReady(team)) player.refuse('有玩家尚未準備');
      teams.tellTeam(player.world, team, COUNTS, null);
    },
    openFish(player) {
      const team = ledTeam(player);
      if (!hasBegun(player, team)) teams.begin(player.world, team);
    },

    startFish(player) {
      const team = ownTeam(player);
      if (!team.status) player.refuse('比拼尚未開始');
      const now = player.world.clock.now();
      const fish = teams.contestFish();
      // A wish of false counts as well, since ?? passes on to chance only when nothing was wished.
      const isBig = contestantOf(player).wish.big ?? chance() < LARGE_CHANCE;
      // With a chance of 0.5 the bite starts 3 seconds after the cast and is lost at 4.5 seconds.
      const biteStartTime = now + SOONEST + chance() * (LATEST - SOONEST);
      const line = { ground: 201, fish, isBig, weight: weigh(fish, isBig), catchTime: 0 };
      // A new cast replaces whatever line was out.
      contestantOf(player).line = { ...line, biteStartTime, biteLoseTime: biteStartTime + BITE };
      const bite = { profileId: player.profile.id, biteStartTime, biteLoseTime: biteStartTime + BITE };
      // The whole team learns when the bite comes, but not which fish it will be.
      teams.tellTeam(player.world, team, CAST, bite);
    },

    catchFish(player) {
      const contestant = contestantOf(player);
      const line = contestant.line ?? player.refuse('還沒有拋竿');
      const now = player.world.clock.now();
      // The moment of biteStartTime is in time, that of biteLoseTime too late. Once a large fish
      // is hooked the window no longer matters, so a repeated call isn't taken for a miss.
      if (line.catchTime || (now >= line.biteStartTime && now < line.biteLoseTime)) {
        if (!line.isBig) return land(player, line);
        // Only the first call sets the time; calling again doesn't lengthen the fight.
        line.catchTime ||= now;
        player.push(LARGE_ONE, { fishId: line.fish, catchTime: line.catchTime });
        return;
      }
      // Outside the window he was either too late or, as here remains, too early. Both cost him
      // the line.
      if (now >= line.biteLoseTime) lose(player, TOO_LATE, null);
      else lose(player, ESCAPED, '提竿太早，魚被嚇跑了！');
    },

    catchBigFish(player) {
      const line = struggleOf(player);
      const { loseTime = 0 } = needRow('fish', line.fish);
      // With a loseTime of 10 the fish can be landed until 12 seconds after it was hooked, that
      // moment included.
      if (player.world.clock.now() <= line.catchTime + loseTime * SECOND + LEEWAY) return land(player, line);
      lose(player, WON_TOO_LATE, '收線太慢，魚掙脫了！');
    },

    catchFishLose(player) {
      // Giving up counts only while a large fish is on the line.
      const { fish } = struggleOf(player);
      lose(player, ESCAPED, `${needRow('fish', fish).name}掙脫了魚鉤！`);
    },

    /** Whom somebody plays gets the invitation; a resident who is awake comes by himself. */
    inviteFriend: takes([int], (player, id) => {
      const team = ownTeam(player);
      if (team.members.some((mate) => mate.id === id)) player.refuse('對方已在隊伍中');
      const friend = player.world.online.find(({ profile }) => profile.id === id);
      const inviteTime = player.world.clock.now();
      friend?.push(INVITED, { teamId: team.id, inviterName: player.profile.name, inviteTime });
      if (!friend && personOf(player.world, id)?.online) {
        // The resident comes after 1.5 seconds. By then the round may have begun or the team
        // filled up, so both are looked at again.
        player.world.after(1500, () => {
          if (!team.status && team.members.length < teams.MOST) teams.enter(player.world, team, id);
        });
      }
      // The inviter gets this answer whether or not anybody received the invitation.
      player.push(FRIEND_INVITED, id);
    }),
    refuseInvite: takes([int], () => {}),

    inviteDalao(player) {
      const contestant = contestantOf(player);
      const now = player.world.clock.now();
      // A calledAt of 0 lets the first call through; after that 60 seconds must pass.
      if (now - contestant.calledAt < CALL_REST) player.refuse('剛剛才召集過，請稍候');
      contestant.calledAt = now;
      teams.callResidents(player.world, ownTeam(player));
      player.push(CALLED, now);
    },

    // Gives a client the whole team again, or tells it that there is none.
    checkTeamExist(player) {
      const team = teams.teamOf(player);
      if (team) player.push(STILL_IN, teams.teamRecord(player.world, team));
      else player.push(GONE, null);
    },
  },

  enter: (player) => tellOnline(player, true),
  /** His line is in when he comes back; his team waits for him, but not for ever. */
  leave(player) {
    // The line is dropped at once, but his place in the team is kept.
    contestantOf(player).line = null;
    teams.watch(player, false);
    tellOnline(player, false);
    if (!teams.teamOf(player)) return;
    // After five minutes he leaves the team only if he has no connection then, so coming back in
    // time needs no cancelling.
    player.remind('fishTeam', [player.world.clock.now() + PATIENCE], (away) => away.connection || leaveTeam(away));
  },

  singlePacks: [21],
  instanceMakers: { 21: (templateId) => ({ weight: weigh(needRow('item', templateId).target!), isBig: false }) },

  switches: {
    收到組隊邀請: (player) => {
      const { name } = awakeNeighbours[Math.floor(chance() * awakeNeighbours.length)];
      player.push(INVITED, { teamId: 1, inviterName: name, inviteTime: player.world.clock.now() });
    },
    隊友離開: (player) => teams.leave(player.world, ownTeam(player), mateOf(player).id),
    隊友離線: (player) =>
      teams.tellTeam(player.world, ownTeam(player), ONLINE, { profileId: mateOf(player).id, online: false }),
    被請離隊伍: (player) => {
      // Called for its refusal: leaveTeam would pass silently over a player without a team.
      ownTeam(player);
      leaveTeam(player);
      player.push(KICKED, null);
    },
    // A wish of advanced leads to 仙境 with certainty, and big false spares the fight with a large
    // fish.
    下一條大賽魚引來仙境: (player) => void Object.assign(contestantOf(player).wish, { big: false, advanced: true }),
    下一條大賽魚是小魚: (player) => void (contestantOf(player).wish.big = false),
    下一條大賽魚是大魚: (player) => void (contestantOf(player).wish.big = true),
    隊友引來龍魚仙境: (player) => {
      const team = ownTeam(player);
      const { id: profileId } = mateOf(player);
      // No real catch takes place, so the time is set on the team by hand and sent along as land
      // would do.
      team.advancedEndTime = player.world.clock.now() + ADVANCED_TIME;
      const fish = teams.contestFish();
      const item = { id: 0, templateId: teams.contestItem(fish), num: 1, packIndex: 21, instance: { weight: 3 } };
      const { advancedEndTime } = team;
      teams.tellTeam(player.world, team, CAUGHT, { profileId, item, advancedEndTime });
    },
    結束本輪比拼: (player) => teams.end(player.world, ownTeam(player)),
    第一隊剛剛滿員: (player) => {
      const [team] = teams.allTeams(player);
      while (team.members.length < teams.MOST) {
        // The id grows with the number of members, so each one added gets another: 900051 joins a
        // team of one, then 900052.
        team.members.push({ id: 900_050 + team.members.length, leader: false, ready: true, isAdvance: false });
      }
    },
    第一隊剛剛開始: (player) => void (teams.allTeams(player)[0].status = 1),
    第一隊剛剛解散: (player) => void teams.allTeams(player).shift(),
  },
});
