/*
 * Runs two contests in which everybody feeds one common height, both built by growth from their
 * own rules, names and messages. Using an item adds to the player's score and to the height of the
 * world, which lives in its global info. The score opens the single awards; the height opens the
 * total awards and decides the stage. When a contest is marked as over, uses and claims are
 * refused, but its state and ranks can still be asked for.
 */
import { chance } from '@/engine/time/sources';
import { type ContestRules, contestRules } from '@/model/meta/festival/FestivalContest';
import { int } from '../../game/args';
import { globalInfoOf } from '../../game/globalInfo';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import type { World } from '../../game/World';
import { servers } from '../../operator/servers';
import { needRow } from '../../sheets';
import { activity, Ladder } from '../activity/blocks';
import { copper, DEW, flowers, goods, jade, SNOWBALL } from './goods';

/** Contributions of one use, and how often each comes about. */
const RATES = [
  { rate: 5, upTo: 0.05 },
  { rate: 2, upTo: 0.25 },
  { rate: 1, upTo: 1 },
];
/** What the servers that nobody plays have grown to, and one place that none holds. */
const RIVALS: [name: string, height: number][] = [
  ['長堤夜雨', 812.4],
  ['雁回峰', 655.7],
  ['半窗明月', 498.2],
  ['舊雨樓', 377.9],
  ['千燈鎮', 301.1],
  ['聽泉澗', 188.6],
  ['白石灘', 121.3],
  ['落梅坡', 64.5],
];
/**
 * The rivals get ids from here on in the order of their list, 101 to 108.
 */
const FIRST_RIVAL = 101;

/**
 * Only the lower bounds decide the stage; the upper ones are for the client. A height above 1000
 * therefore stays in the fourth stage. The order must be rising, since the last floor that fits is
 * the one taken.
 */
const gaps = [
  [0, 100],
  [100, 300],
  [300, 600],
  [600, 1000],
];

/**
 * What players are told after the height has moved.
 */
interface Change {
  height: number;
  /**
   * Set only when the stage has just changed, or for a player who joins.
   */
  stage?: number;
}

const rung = (id: number, need: number, ...awards: Goods[]) => ({ id, need, awards });

/**
 * Used only when a run starts: a world that begins on day 4 gets 3 * 112.4 = 337.2 metres on top
 * of the starting height.
 */
const METRES_A_DAY = 112.4;

const metresOf = (id: number) => Number(needRow('constant', id).value);
/**
 * Two decimals, so that many small additions don't pile up binary fractions: 0.1 + 0.2 becomes 0.3
 * again.
 */
const rounded = (metres: number) => Math.round(metres * 100) / 100;

/** `tell`: each writes its height in its own way. */
function growth(
  name: string,
  contest: ContestRules & {
    height: 'snowManTotalHight' | 'festivalTreeTotalHeight';
    stage: 'snowManStage' | 'festivalTreeStage';
  },
  names: string[],
  tell: (player: Player, change: Change) => void,
) {
  const timed = activity(contest.activityId);
  const stages = gaps.map(([floor, ceil], i) => ({ stage: i + 1, name: names[i], heightGap: { floor, ceil } }));
  // The score belongs to one player, while the course below is shared by the world.
  const stateOf = timed.area(name, () => ({ score: 0 }));
  const courseOf = timed.shared(name, () => ({ isOver: false }));
  // The height is kept outside the areas of the activity, which is why start has to set it anew
  // for each run.
  const heightOf = ({ world }: Pick<Player, 'world'>) => globalInfoOf(world)[contest.height];

  const singles = new Ladder(timed, `${name}Singles`, {
    rungs: [
      rung(1, 10, flowers(20)),
      rung(2, 30, jade(60)),
      rung(3, 60, goods(32000003, 3)),
      rung(4, 100, jade(120)),
      rung(5, 200, goods(32400012, 3), flowers(100)),
    ],
    measure: (player) => stateOf(player).score,
  });
  // Every player meets the same height here, but what has been taken is noted for each one.
  const totals = new Ladder(timed, `${name}Totals`, {
    rungs: [
      rung(1, 50, flowers(20)),
      rung(2, 200, copper(20_000)),
      rung(3, 300, jade(60)),
      rung(4, 450, goods(34000021, 5)),
      rung(5, 600, goods(32000003, 5)),
      rung(6, 800, jade(200)),
      rung(7, 1000, goods(32400012, 5)),
    ],
    measure: heightOf,
  });

  timed.on({
    start(world) {
      // Must come before grow, which adds to the stored height and compares with the stored stage.
      // Otherwise the new run would build on whatever was there.
      Object.assign(globalInfoOf(world), { [contest.height]: metresOf(contest.startHeight), [contest.stage]: 1 });
      // A new world meets a run that others have fed for some days.
      grow(world, (timed.day(world) - 1) * METRES_A_DAY);
    },
    // A player who joins has missed earlier changes, so he gets the stage even though it did not
    // just change.
    join: (player) => tell(player, { height: heightOf(player), stage: globalInfoOf(player.world)[contest.stage] }),
  });

  /** Gives the new height, and the new stage if there is one. */
  function grow(world: World, metres: number): Change {
    const info = globalInfoOf(world);
    info[contest.height] = rounded(info[contest.height] + metres);
    const { [contest.height]: height } = info;
    // A height of 250 passes the floors 0 and 100, which gives stage 2. The height must not fall
    // below 0, because then no floor fits.
    const { stage } = stages.findLast(({ heightGap }) => heightGap.floor <= height)!;
    // Leaving the stage out tells the receivers that it is the same as before.
    if (stage === info[contest.stage]) return { height };
    info[contest.stage] = stage;
    return { height, stage };
  }

  return {
    timed,
    stages,
    courseOf,

    growForAll(world: World, metres: number) {
      // Grows once and sends that one change to everybody; calling grow for each player would add
      // the metres again.
      const change = grow(world, metres);
      for (const player of world.online) tell(player, change);
    },

    // Two conditions: the activity must be running, and its course must not have been closed
    // early.
    need(player: Player) {
      timed.need(player);
      if (courseOf(player.world).isOver) player.refuse('活動已經結束！');
    },

    state(player: Player) {
      // Needs no running activity: outside the run the award lists are empty, while the score and
      // the taken ids are still given.
      const isOn = timed.isOn(player.world);
      return {
        score: stateOf(player).score,
        singleReceiveds: [...singles.of(player).taken],
        totalReceiveds: [...totals.of(player).taken],
        singleAwards: (isOn ? singles.records(player) : []).map(({ templateId: id, need: score, awards }) => ({
          id,
          score,
          awards,
        })),
        totalAwards: (isOn ? totals.records(player) : []).map(({ templateId: id, need: height, awards }) => ({
          id,
          height,
          awards,
        })),
      };
    },

    use(player: Player) {
      // Called through this, so use and the two claims must stay methods of the returned object.
      this.need(player);
      player.bag.take([goods(contest.itemId, 1)]);
      const luck = chance();
      // One draw picks the first bound above it: 0.03 gives 5, 0.1 gives 2 and 0.25 gives 1. That
      // makes 5, 20 and 75 percent, and it holds only while the bounds rise.
      const { rate } = RATES.find(({ upTo }) => luck < upTo)!;
      const state = stateOf(player);
      state.score += rate;
      // The rate counts twice, for the player's own score and for the metres of all.
      const change = grow(player.world, rate * metresOf(contest.metres));
      // The player himself is left out because he gets the same change in the answer to his call.
      for (const other of player.world.online) if (other !== player) tell(other, change);
      return { rate, score: state.score, ...change };
    },

    takeSingle(player: Player, id: number) {
      this.need(player);
      singles.claim(player, id);
      // Read after the claim, so that the list covers it.
      return { singleReceiveds: [...singles.of(player).taken], currSingleAwardId: id };
    },

    takeTotal(player: Player, id: number) {
      this.need(player);
      totals.claim(player, id);
      return { totalReceiveds: [...totals.of(player).taken], currTotalAwardId: id };
    },

    ranks(player: Player) {
      const stageOf = (height: number) => stages.findLast(({ heightGap }) => heightGap.floor <= height)!.stage;
      const { gameId } = player.profile;
      const gameName = servers.find(({ sid }) => sid === player.server)?.name ?? '';
      const rivals = RIVALS.map(([rival, height], i) => ({ gameId: FIRST_RIVAL + i, gameName: rival, height }));
      // The player's world is sorted in among the fixed rivals: at 400 metres it comes fourth,
      // behind 498.2. On a tie the rival stays ahead, as the sort is stable and the rivals stand
      // first.
      const all = [...rivals, { gameId, gameName, height: heightOf(player) }].sort((a, b) => b.height - a.height);
      const held = all.map((one, i) => ({ ...one, rank: i + 1, stage: stageOf(one.height) }));
      // Eight rivals and the own world fill nine places, so the empty one is the tenth.
      return [...held, { rank: held.length + 1, gameId: 0, gameName: '', stage: 0, height: 0 }];
    },

    begin(player: Player) {
      if (!player.practised) return;
      // A score of 42 reaches the first two single awards, of which only the first is marked as
      // taken.
      stateOf(player).score = 42;
      singles.of(player).taken = [1];
      totals.of(player).taken = [1];
    },
  };
}

/**
 * The client spells the height differently in the two contests, totalheight here and totalHeight
 * for the tree, so each keeps its own message.
 */
const snowMan = growth(
  'snowMan',
  { ...contestRules.snowMan, height: 'snowManTotalHight', stage: 'snowManStage' },
  ['小雪堆', '雪娃娃', '大雪人', '雪將軍'],
  (player, { height: totalheight, ...change }) => player.push(65505, { totalheight, ...change }),
);
const tree = growth(
  'festivalTree',
  { ...contestRules.tree, height: 'festivalTreeTotalHeight', stage: 'festivalTreeStage' },
  ['新苗', '小樹', '花樹', '千年古樹'],
  (player, { height: totalHeight, ...change }) => player.push(65506, { totalHeight, ...change }),
);

/** The snowman and the tree. Its codes begin at 65501. */
export default remote({
  today: [
    ['receiveSnowManTotalAward', 2],
    ['receiveSnowManSingleAward', 2],
    ['receiveTreeTotalAward', 2],
    ['receiveTreeSingleAward', 2],
  ],

  methods: {
    getSnowManStageList: (player) => player.push(65501, snowMan.stages),
    getTreeStageList: (player) => player.push(65502, tree.stages),
    checkSnowManTips(player) {
      player.push(65503, snowMan.state(player));
      // Follows the state, for players who were away when the contest was closed.
      if (snowMan.courseOf(player.world).isOver) player.push(65515, null);
    },
    checkTreeTips(player) {
      player.push(65504, tree.state(player));
      if (tree.courseOf(player.world).isOver) player.push(65516, null);
    },

    useSnowBall: takes([int], (player) => {
      // The stage is part of the result only if this use changed it.
      const { height: totalheight, ...result } = snowMan.use(player);
      player.push(65507, { ...result, totalheight });
    }),
    useTreeDew: takes([int], (player) => {
      const { height: totalHeight, ...result } = tree.use(player);
      player.push(65508, { ...result, totalHeight });
    }),

    receiveSnowManSingleAward: takes([int], (player, id) => player.push(65509, snowMan.takeSingle(player, id))),
    receiveTreeSingleAward: takes([int], (player, id) => player.push(65510, tree.takeSingle(player, id))),
    receiveSnowManTotalAward: takes([int], (player, id) => player.push(65511, snowMan.takeTotal(player, id))),
    receiveTreeTotalAward: takes([int], (player, id) => player.push(65512, tree.takeTotal(player, id))),
    getSnowManRankList: (player) => player.push(65513, snowMan.ranks(player)),
    getTreeRankList: (player) => player.push(65514, tree.ranks(player)),
  },

  activities: [snowMan.timed, tree.timed],
  playerOwns: { [SNOWBALL]: 60, [DEW]: 60 },

  once: {
    festivalContests(player) {
      for (const contest of [snowMan, tree]) contest.begin(player);
    },
  },

  worldSwitches: {
    '別人堆高雪人 (米)': (world, value) => snowMan.growForAll(world, Number(value) || 10),
    '別人澆高節慶樹 (米)': (world, value) => tree.growForAll(world, Number(value) || 10),
    堆雪人結算: (world) => {
      // Set before anybody is told, so that a claim made in reply is already refused.
      snowMan.courseOf(world).isOver = true;
      for (const player of world.online) player.push(65515, null);
    },
    節慶樹結算: (world) => {
      tree.courseOf(world).isOver = true;
      for (const player of world.online) player.push(65516, null);
    },
  },
});
