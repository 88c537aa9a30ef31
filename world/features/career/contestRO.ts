/*
 * Runs what surrounds the three career contests: login awards, an exchange stall, quests, a small
 * game and the rank queries for hunting and farming. Each contest gets its own ladder and stall
 * when the module loads, and the methods pick the set whose activity is on in the player's world,
 * or refuse if there is none. Awards go through the bag and the ladder, after which the player is
 * told by a push. The puzzle belongs to the player, while the farming figures are shared by the
 * whole world.
 */
import { ContestExchangeTemplate } from '@/conf/career/ContestExchangeTemplate';
import { int } from '../../game/args';
import { globalInfoOf } from '../../game/globalInfo';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each, played } from '../../game/today';
import { rowsOf } from '../../sheets';
import { giveQuests, Ladder, Wares } from '../activity/blocks';
import { checkStanding, progress } from '../quests/quests';
import {
  FARMING,
  type FISHING,
  farmContest,
  festivalKitchen,
  fishContest,
  HUNTING,
  huntContest,
  showGrounds,
} from './contests';
import { placeAt, rankOnly, standing, tellRanks, tellStanding } from './standings';

const EXCHANGED = 41001;
const GAME_PAID = 41002;
const LIMITS_RENEWED = 41004;
const LOGIN_PAID = 41005;
const LOGINS_RENEWED = 41006;
const GAME_OPEN = 41007;
const PUZZLE = 41008;
const FIGURES = 41009;
const QUESTS_OVER = 41030;

const TOKEN = 32600001;
const QUESTS = 19;
/** Those of the three contests, and that of their logins. */
const [RULES, LOGIN_RULE] = [[6702, 6707, 6709], 6705];

type Type = typeof FISHING | typeof HUNTING | typeof FARMING;

/**
 * A ware has one award and one price. Its limit counts by the day or by the run of the contest,
 * depending on resetType.
 */
const wares = rowsOf('contestExchange').map(({ id, award, consume, limit, resetType }) => ({
  id,
  limit,
  awards: [award!],
  costs: [consume!],
  per: resetType === ContestExchangeTemplate.RESET_DAILY ? ('day' as const) : ('run' as const),
}));

const contests = [fishContest, huntContest, farmContest].map((activity, i) => {
  // The type follows from the place in the array, so the order must stay fishing, hunting,
  // farming: 1, 2, 3.
  const type = (i + 1) as Type;
  // The type is part of the key, here and for the stall, which keeps the records of the contests
  // apart.
  const logins = new Ladder(activity, `contestLogins${type}`, {
    rungs: rowsOf('contestDailyLogin')
      .filter((row) => row.type === type)
      .map(({ id, loginDay = 0, awards = [] }) => ({ id, need: loginDay, awards })),
    // Login rungs are measured by the day of the contest: a loginDay of 3 needs its third day.
    measure: ({ world }) => activity.day(world),
    lapses: LOGIN_RULE,
  });
  const stall = new Wares(activity, `contestStall${type}`, {
    wares,
    sold(player, { templateId, bought: count }) {
      player.push(EXCHANGED, { templateId, count, exchangeTime: player.world.clock.now() });
      progress(player, 'contestExchange');
    },
  });
  giveQuests(activity, {
    type: QUESTS,
    lapses: RULES[i],
    // The hundreds digit of a quest's id names its contest: for 12345, 345 / 100 rounds down to 3,
    // which is farming.
    isGiven: (_, { id }) => Math.floor((id % 1000) / 100) === type,
  });
  activity.on({
    join(player) {
      player.push(LOGINS_RENEWED, null);
      // Joining renews the limits that last for a contest; the daily ones are renewed in daily
      // below.
      player.push(LIMITS_RENEWED, ContestExchangeTemplate.RESET_WITH_CONTEST);
      checkStanding(player, 'contestJoin');
    },
    leave: (player) => player.push(QUESTS_OVER, null),
  });
  return { type, activity, logins, stall };
});

/**
 * If several contests were on at once, the first in the order of the array would win.
 */
const contestOf = (player: Player) => contests.find(({ activity }) => activity.isOn(player.world));
const needContest = (player: Player) => contestOf(player) ?? player.refuse('活動已經結束！');

const puzzleOf = huntContest.area('contestPuzzle', () => ({ id: 0 }));

/** Another puzzle or figure than the last one, in the order of the sheet. */
function renewGame(player: Player, type: Type) {
  if (type === HUNTING) {
    const puzzles = rowsOf('puzzle').map(({ id }) => id);
    const state = puzzleOf(player);
    // An unknown id, such as the 0 at the start, counts as the first place. With puzzles 5, 6, 7 a
    // player at 0 gets 6, then 7, then 5 again.
    state.id = puzzles[(Math.max(0, puzzles.indexOf(state.id)) + 1) % puzzles.length];
    player.push(PUZZLE, state.id);
  } else if (type === FARMING) {
    const figures = rowsOf('contestOneTouch').map(({ id }) => id);
    const info = globalInfoOf(player.world);
    const last = Math.max(0, figures.indexOf(info.farmOneTouchRefreshs.at(-1) ?? 0));
    // The newest figure stands last, and only five are kept. A new array replaces the old one, and
    // everybody online gets it, since the figures belong to the world.
    info.farmOneTouchRefreshs = [...info.farmOneTouchRefreshs, figures[(last + 1) % figures.length]].slice(-5);
    for (const one of player.world.online) one.push(FIGURES, info.farmOneTouchRefreshs);
  }
}

/** The contest of the careers, with all that goes on around it. Its fishing has an object of its own. */
export default remote({
  /** Whoever has the quest has come to the contest. */
  standings: { contestJoin: () => 1 },

  activities: [fishContest, huntContest, farmContest, festivalKitchen],
  arrive: showGrounds,

  today: [
    played(2003, 2004, ...rowsOf('contestFlip').map(({ cd }) => cd!)),
    ...each('receiveContestDayLogin', [102, 103]),
  ],

  methods: {
    getHuntRankData: tellStanding(HUNTING),
    getHuntRankList: tellRanks(HUNTING),
    getFarmRankData: tellStanding(FARMING),
    getFarmRankList: tellRanks(FARMING),

    receiveContestDayLogin: takes([int], (player, id) => {
      needContest(player).logins.claim(player, id);
      player.push(LOGIN_PAID, id);
    }),

    contestExchange: takes([int, int], (player, id, num) => needContest(player).stall.buy(player, id, num)),

    checkContestFlipCount: (player) => player.push(GAME_OPEN, needContest(player).type),

    /** Nobody looks on while he plays. */
    receiveFlipAward: takes([int], (player, type) => {
      // The type comes from the client, so it must match the contest that is on before anything is
      // spent or given. That also makes the row lookup below and the cast for renewGame hold.
      if (needContest(player).type !== type) player.refuse('活動已經結束！');
      const { cd = 0, awards = [] } = rowsOf('contestFlip').find((row) => row.type === type)!;
      player.counter(cd).spend();
      player.bag.give(awards, true);
      player.push(GAME_PAID, awards);
      progress(player, 'contestGame');
      // Renewed only after the award, so the puzzle or figure changes once per paid game.
      renewGame(player, type as Type);
    }),
  },

  areas(player) {
    // Between contests there is no contestData at all, rather than an empty one.
    const contest = contestOf(player);
    if (!contest) return {};
    const { rank, score, rankPercent } = standing(player, contest.type);
    return {
      contestData: {
        contestRank: rank,
        contestScore: score,
        contestRankPercent: rankPercent,
        puzzleId: puzzleOf(player).id,
        dailyLoginReceived: contest.logins.of(player).taken,
        exchangeList: contest.stall.records(player).map(({ templateId, bought: count }) => {
          // The snapshot carries no time of exchange; only the push at a sale does.
          return { templateId, count, exchangeTime: 0 };
        }),
      },
    };
  },

  daily: (player) => player.push(LIMITS_RENEWED, ContestExchangeTemplate.RESET_DAILY),

  playerOwns: { [TOKEN]: 200 },

  once: {
    contest(player) {
      // For a practised player the first login rung counts as taken already. Outside a contest
      // nothing is marked.
      const logins = player.practised && contestOf(player)?.logins;
      if (logins) logins.of(player).taken.push(logins.records(player)[0].templateId);
    },
  },

  switches: {
    '大賽名次 (1 20 21，0無)': (player, value) => placeAt(player, needContest(player).type, Number(value)),
    大賽只有兩人上榜: ({ world }) => rankOnly(world, 2),
    '發大賽令 (數量)': (player, value) => void player.bag.give([{ id: TOKEN, num: Number(value) || 100 }]),
  },
});
