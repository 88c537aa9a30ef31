/*
 * Carries a run through a maze from its opening to its end. refreshTheMaze spends a challenge and
 * opens the run; enter shows the level or moves on to the next; enterRoom keeps the hero's place,
 * which helps decide whether he is at an open exit. mazeExit then settles the run or waives it.
 * oneKeyFinishMaze grants a full result without playing a run. A player has one open run at a
 * time, kept in mazesOf, and the records sent to the client are read from there.
 */
import { flag, int } from '../../game/args';
import { counterValue } from '../../game/Bag';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row, rowsOf } from '../../sheets';
import { achieve } from '../achieve/achieves';
import { progress } from '../quests/quests';
import {
  awardsOf,
  DONE,
  emptyPacks,
  exitWait,
  goTo,
  isAtExit,
  mazeRecord,
  mazesOf,
  NO_WAIVE,
  OPEN,
  open,
  pass,
  pointsOf,
  type Run,
  ranksOf,
  runOf,
  settle,
  showLevel,
  visitOf,
} from './runs';

const FLAGS = 4509;
const FINISHED = 4530;
const RANKS = 4531;
const CHANGED = 4532;
const WAIVED = 4533;

const [CHALLENGES, WAIVES] = [2130, 2131];
const CHALLENGE_ITEM = 10300017;
/** The kind of scene in which the story plays. */
const STORY = 1;
const MONSTERS = 512 | 1024;
const EXIT = 2048;
const NOT_OPEN = 2;
const BEST = 3;
const PASSED_MAZE = 1401;

/** Refuses a maze or a difficulty that the player can't have yet. */
function needMaze(player: Player, maze: number, type: number) {
  const { levelReq = 0, pre = 0, type: kind } = row('maze', maze) ?? player.refuse('迷宮不存在');
  const { passed } = mazesOf(player);
  if (kind === NOT_OPEN) player.refuse('暫未開放');
  if (levelReq > player.profile.level) player.refuse('主角等級不足');
  if (pre && !passed[pre]) player.refuse('前置迷宮未通關');
  // One difficulty above the highest passed is allowed: after 1 comes 2 but not 3, and an unpassed
  // maze offers only 1.
  if (!row('mazeRatio', maze, type) || type > (passed[maze] ?? 0) + 1) player.refuse('前置難度未通關');
}

function end(player: Player, run: Run, finish: boolean) {
  const result = settle(player, run, finish);
  player.push(FINISHED, result);
  // settle has cleared the run and noted a pass by now. Taken earlier, this record would still
  // show the run as open.
  player.push(CHANGED, mazeRecord(player, run.templateId));
  if (finish) countPass(player, run.templateId, result.rank);
}

function countPass(player: Player, maze: number, rank: number) {
  achieve(player, `mazePass${maze}`);
  if (rank === BEST) achieve(player, `mazeBest${maze}`);
  progress(player, 'maze');
}

/** What the switches change shows at once. */
function changeLevel(player: Player, change: (run: Run) => void) {
  const run = runOf(player);
  change(run);
  showLevel(player, run);
}

export default remote({
  methods: {
    refreshTheMaze: takes([int, int], (player, maze, type) => {
      needMaze(player, maze, type);
      if (mazesOf(player).run) player.refuse('同一時間僅能開啟一個迷宮');
      player.counter(CHALLENGES).spend();
      open(player, maze, type);
    }),

    enter: takes([int, int], (player, maze, level) => {
      const run = runOf(player);
      if (maze !== run.templateId) player.refuse('迷宮未開啟');
      // Level 0 or the current level just shows the run again, as after open or escapeMaze.
      if (level && level !== run.level) {
        if (level !== run.level + 1 || !row('mazeLevel', maze, level)) player.refuse('迷宮層數有誤');
        // Checked before goTo, which replaces the level and the place that isAtExit reads.
        if (!isAtExit(player, run)) player.refuse('傳送陣尚未開啟');
        goTo(run, level);
      }
      showLevel(player, run);
    }),

    enterRoom: takes([int, int, int], (player, room, x, y) => {
      const run = runOf(player);
      const { maze, level } = needRow('mazeRoom', room);
      if (maze !== run.templateId || level !== run.level) player.refuse('房間不存在');
      const { rooms } = visitOf(run);
      if (!rooms.includes(room)) rooms.push(room);
      // isAtExit compares this with the rectangle of the exit's room, edges included.
      run.place = { x, y };
    }),

    findPoint: takes([int], (player, id) => {
      const run = runOf(player);
      const point = pointsOf(run.templateId, run.level).find((one) => one.id === id && one.type === EXIT);
      if (!point) player.refuse('傳送陣不存在');
      // This mark alone opens nothing: isAtExit goes by the place, the bosses' flags and the time.
      visitOf(run).flags[id] = 8;
    }),

    mazeExit: takes([flag], (player, waive) => {
      const run = runOf(player);
      if (!waive) {
        const isLast = !row('mazeLevel', run.templateId, run.level + 1);
        // Leaving early still settles the run: awards follow the score, but the maze counts as
        // passed only from the open exit of its last level.
        end(player, run, isLast && isAtExit(player, run));
        return;
      }
      if (run.flags & NO_WAIVE) player.refuse('挑戰迷宮首領後將無法放棄迷宮');
      player.counter(WAIVES).spend();
      player.counter(CHALLENGES).add(1);
      // The spoils it returns are dropped here, whereas settle pays them out.
      emptyPacks(player);
      // mazeRecord reads the open run, so it must be gone before the record is sent.
      mazesOf(player).run = null;
      player.push(WAIVED, mazeRecord(player, run.templateId));
    }),

    /** The run stays open. */
    escapeMaze: takes([], (player) => {
      player.profile.sceneType = STORY;
    }),

    oneKeyFinishMaze: takes([int, int], (player, maze, type) => {
      needMaze(player, maze, type);
      // The top grade must belong to this very difficulty; a 3 on difficulty 1 doesn't unlock 2.
      if (!needRow('maze', maze).oneKey || (mazesOf(player).scores[maze]?.[type] ?? 0) < BEST) {
        player.refuse('該難度甲級通關後可掃蕩');
      }
      player.counter(CHALLENGES).spend();
      const points = pointsOf(maze);
      const count = (types: number) => points.filter((point) => (point.type! & types) !== 0).length;
      const [pointNum, boxNum] = [count(MONSTERS), count(2)];
      const level = rowsOf('mazeLevel').filter(({ id }) => id === maze).length;
      // A score of 100 leaves the awards uncut, where 50 would turn 15 into 7.
      const reliableList = awardsOf(maze, type, 100);
      pass(player, { templateId: maze, type }, BEST);
      player.bag.give(reliableList, true);
      player.push(FINISHED, {
        templateId: maze,
        rank: BEST,
        score: 100,
        level,
        totalLevel: level,
        levelFinish: true,
        finish: true,
        killPointNum: pointNum,
        pointNum,
        openBoxNum: boxNum,
        boxNum,
        reliableList,
      });
      player.push(CHANGED, mazeRecord(player, maze));
      countPass(player, maze, BEST);
    }),

    getRankList: takes([int], (player, maze) =>
      player.push(RANKS, { templateId: needRow('maze', maze).id, rankMap: ranksOf(player.world, maze) }),
    ),
  },

  areas: (player) => {
    const { run } = mazesOf(player);
    const mazeList = rowsOf('maze').map(({ id }) => mazeRecord(player, id));
    return { mazeData: { mazeList, templateId: run?.templateId ?? 0, flags: run?.flags ?? 0 } };
  },

  requirements: { [PASSED_MAZE]: (player, maze) => !!mazesOf(player).passed[maze] },
  valueItems: { [CHALLENGE_ITEM]: counterValue(CHALLENGES) },

  switches: {
    '迷宮第幾層 (層)': (player, level) => {
      const { templateId } = runOf(player);
      if (!row('mazeLevel', templateId, level)) player.refuse('迷宮層數有誤');
      changeLevel(player, (run) => goTo(run, Number(level)));
    },
    擊敗本層妖物: (player) =>
      changeLevel(player, (run) => {
        for (const { id, type = 0 } of pointsOf(run.templateId, run.level)) {
          if (type & MONSTERS) visitOf(run).flags[id] = DONE;
        }
      }),
    開啟傳送陣: (player) =>
      changeLevel(player, (run) => {
        for (const { id, type } of pointsOf(run.templateId, run.level))
          if (type === 1024) visitOf(run).flags[id] = DONE;
        // exitWait is endless while a boss is unflagged, so the loop has to come first. A wait of
        // 30000 moves the start back by as much and leaves 0, which isAtExit accepts; an exit
        // whose time has already come keeps its start.
        run.initTime -= Math.max(0, exitWait(player, run));
        // initTime travels in this record, not in those that showLevel pushes.
        player.push(CHANGED, mazeRecord(player, run.templateId));
      }),
    // Only the message carries the reduced flags; the stored run keeps its own.
    迷宮坍塌: (player) => player.push(FLAGS, { flags: runOf(player).flags & OPEN, collapsed: true }),
  },
});
