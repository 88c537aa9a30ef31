/*
 * Keeps two small games, an air war that moves through a list of points and a tile game that
 * climbs levels, each with a daily award and a rank. Progress lives in the state of each activity,
 * and each step forward also writes the score to the matching rank, so the two must be changed
 * together through flyTo and comeTo. A daily award needs a sign of play from today and no earlier
 * taking today. The times for this are in the profile, except the last finished flight, which is
 * in the flight state.
 */
import { md5 } from '@/utils/md5';
import { shared } from '../../game/area';
import { int, text } from '../../game/args';
import { globalInfoOf } from '../../game/globalInfo';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { rowsOf } from '../../sheets';
import { activity, Ranking } from '../activity/blocks';
import { copper, flowers, goods, jade } from './goods';

const [FLIGHT, FLIGHT_AWARD, FLIGHT_RANK] = [66001, 66002, 66003] as const;
const [TILES, TILES_START, TILES_PASSED, TILES_AWARD, TILES_RANK] = [66011, 66012, 66013, 66014, 66015] as const;

const [tiles, airWar] = [6008, 6012].map(activity);
/** What stands before the time in a report, as in the client. */
const REPORT = 'airwar';

/**
 * The order of these rows is the order of play: the next point and the score both come from a
 * position in this list.
 */
const points = rowsOf('airwarChapterPoint').map(({ id }) => id!);
const levels = rowsOf('removeFloor');

const tilesOf = tiles.area('removeFloor', () => ({ level: 1 }));
const flightOf = airWar.area('airWar', () => ({ pointId: points[0], time: 0 }));
/** Both ranks look as if nobody took part. */
const ranksOf = shared('festivalGameRanks', () => ({ areEmpty: false }));

const tilesAward = [flowers(20), copper(8000)];
const flightAward = [flowers(20), jade(20)];

/**
 * The place of a list in the arguments picks its limit: ranks 1, 2 and 3 have their own, the
 * fourth list covers 4 to 10 and the fifth all the rest. There are limits for five lists, so a
 * sixth would have none.
 */
const tiers = (...best: Goods[][]) =>
  best.map((awards, i) => ({ upTo: [1, 2, 3, 10, Number.POSITIVE_INFINITY][i], awards }));

const flyers = new Ranking(airWar, 'airWarRank', {
  title: '空中大戰',
  top: points.length,
  awards: tiers(
    [jade(600), flowers(300), goods(32000003, 6)],
    [jade(400), flowers(200), goods(32000003, 4)],
    [jade(300), flowers(150), goods(32000003, 3)],
    [jade(150), flowers(80)],
    [jade(50), flowers(30)],
  ),
});
const players = new Ranking(tiles, 'removeFloorRank', {
  title: '磚瓦消消樂',
  top: 9,
  awards: tiers(
    [jade(600), flowers(300), goods(34000021, 6)],
    [jade(400), flowers(200), goods(34000021, 4)],
    [jade(300), flowers(150), goods(34000021, 3)],
    [jade(150), flowers(80)],
    [jade(50), flowers(30)],
  ),
});

/** `describe` turns a place's score into what the client shows. */
function rankOf(player: Player, ranking: Ranking, describe: (score: number) => { score?: number; content?: string }) {
  // With the switch for empty ranks on, the tiers, the list and the player's own rank are all
  // blanked, while the stored scores stay untouched.
  const { areEmpty } = ranksOf(player.world);
  const { awards } = ranking.rules;
  return {
    rankAwards: areEmpty
      ? []
      : awards.map(({ upTo, awards: awardItems }, i) => ({
          rankGap: { floor: i ? awards[i - 1].upTo + 1 : 1, ceil: Number.isFinite(upTo) ? upTo : -1 },
          awardItems,
        })),
    rankList: areEmpty ? [] : ranking.list(player).map((one) => ({ ...one, ...describe(one.score) })),
    myRank: areEmpty ? 0 : ranking.rank(player),
  };
}

const showFlight = (player: Player) => {
  const { pointId, time } = flightOf(player);
  player.push(FLIGHT, { airWarTime: time, airWarPointId: pointId, award: flightAward });
};

/**
 * The score is the position counted from 1, so the third point scores 3. The id must be in points,
 * as an unknown one would score 0.
 */
function flyTo(player: Player, pointId: number) {
  flightOf(player).pointId = pointId;
  flyers.set(player, points.indexOf(pointId) + 1);
}

/** After the last level it comes again and again. */
function levelOf(player: Player) {
  // Only the row is capped, not the level: with six rows, level 8 is still reported as 8 but uses
  // the sixth row. A level below 1 would find no row and throw, so levels start at 1.
  const { level } = tilesOf(player);
  const { num = 0, types = [] } = levels[Math.min(level, levels.length) - 1];
  return { level, num, types, award: tilesAward };
}

/**
 * The score is the level he has reached, which is one more than the last he passed.
 */
function comeTo(player: Player, level: number) {
  tilesOf(player).level = level;
  players.set(player, level);
}

/** When he has played or taken something, for the client and for the rules below. */
function note(
  player: Player,
  times: { festivalGameTime?: number; festivalGameAwardTime?: number; airWarAwardTime?: number },
) {
  player.changeProfile({ festivalData: times });
}

/** The tile game and the air war. Its codes begin at 66001. */
export default remote({
  methods: {
    getFestivalAirWarData: showFlight,

    updateAirWarPoint: takes([int, text], (player, time, token) => {
      airWar.need(player);
      const { serverRandomId } = globalInfoOf(player.world);
      // The token must be the md5 of the prefix, the reported time and the world's serverRandomId,
      // joined without separators. For a time of 5 the text begins with airwar5.
      if (token !== md5(`${REPORT}${time}${serverRandomId}`)) player.refuse('戰報有誤');
      // On the last point there is no next one, so he stays there and is simply shown his state
      // again.
      const next = points[points.indexOf(flightOf(player).pointId) + 1];
      if (next) flyTo(player, next);
      showFlight(player);
    }),

    finishFestivalAirWarGame(player) {
      // When the activity is off this returns without an answer, unlike the other air war methods
      // that change something, which refuse.
      if (!airWar.isOn(player.world)) return;
      flightOf(player).time = player.world.clock.now();
      showFlight(player);
    },

    receiveFestivalAirWarGameAward(player) {
      const { clock } = player.world;
      airWar.need(player);
      // finishFestivalAirWarGame sets this time, so a finished flight is what opens the award.
      // Moving to another point doesn't.
      if (!clock.isToday(flightOf(player).time)) player.refuse('今日尚未參戰');
      if (clock.isToday(player.profile.festivalData.airWarAwardTime ?? 0)) player.refuse('今日獎勵已領取');
      // The time is noted before the goods are given, so a second request on the same day meets
      // the refusal above.
      note(player, { airWarAwardTime: clock.now() });
      player.bag.give(flightAward, true);
      player.push(FLIGHT_AWARD, flightAward);
    },

    getAirWarRankData(player) {
      airWar.need(player);
      // This turns the score from flyTo back into a point id: 3 becomes the third entry. Scores
      // above the list's length are held to the last point.
      const pointOf = (score: number) => ({ score: points[Math.min(score, points.length) - 1] });
      player.push(FLIGHT_RANK, rankOf(player, flyers, pointOf));
    },

    getFestivalRemoveFloorData: (player) => player.push(TILES, levelOf(player)),

    getFestivalRemoveFloorPoint(player) {
      tiles.need(player);
      // Starting a level is what opens today's award in receiveFestivalGameAward; passing it isn't
      // required.
      note(player, { festivalGameTime: player.world.clock.now() });
      player.push(TILES_START, levelOf(player));
    },

    passRemoveFloor: takes([int], (player, level) => {
      tiles.need(player);
      // Only a report for the current level counts. At level 3 a report of 3 leads to 4, and the
      // same report sent again changes nothing but is still answered.
      if (level === tilesOf(player).level) comeTo(player, level + 1);
      player.push(TILES_PASSED, levelOf(player));
    }),

    receiveFestivalGameAward(player) {
      const { clock } = player.world;
      const { festivalGameTime = 0, festivalGameAwardTime = 0 } = player.profile.festivalData;
      tiles.need(player);
      if (!clock.isToday(festivalGameTime)) player.refuse('今日尚未遊戲');
      if (clock.isToday(festivalGameAwardTime)) player.refuse('今日獎勵已領取');
      note(player, { festivalGameAwardTime: clock.now() });
      player.bag.give(tilesAward, true);
      player.push(TILES_AWARD, tilesAward);
    },

    getRemoveFloorRankData(player) {
      tiles.need(player);
      player.push(
        TILES_RANK,
        rankOf(player, players, (score) => ({ content: `第${score}關` })),
      );
    },
  },

  activities: [tiles, airWar],

  once: {
    // Practised players start one step ahead in both games, and going through flyTo and comeTo
    // gives them the matching scores.
    festivalGames(player) {
      if (!player.practised) return;
      flyTo(player, points[1]);
      comeTo(player, 2);
    },
  },

  switches: {
    '空中大戰關卡 (1001–2003)': (player, value) => {
      // Text that isn't a number becomes NaN, which isn't among the points and is refused as well.
      if (!points.includes(Number(value))) player.refuse('關卡不存在');
      flyTo(player, Number(value));
      showFlight(player);
    },
    '消消樂關卡 (1–6)': (player, value) => {
      // Fractions are cut, and zero, negative numbers or other text end at 1, so levelOf finds a
      // row. No upper limit is needed, because levelOf caps the row.
      comeTo(player, Math.max(1, Math.floor(Number(value)) || 1));
      player.push(TILES, levelOf(player));
    },
  },

  worldSwitches: {
    節慶遊戲排行清空或復原: (world) => {
      const ranks = ranksOf(world);
      ranks.areEmpty = !ranks.areEmpty;
    },
  },
});

// A time of 0 is never today, so joining clears what the profile still says about play and awards.
tiles.on({ join: (player) => note(player, { festivalGameTime: 0, festivalGameAwardTime: 0 }) });
airWar.on({ join: (player) => note(player, { airWarAwardTime: 0 }) });
