/*
 * Shows players the goals of each kind of rank and hands out the reward of a reached goal once.
 * The claimed ids are kept in rankGoalReceived on the profile, which receiveRankGoal checks and
 * extends.
 */
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { row, rowsOf } from '../../sheets';
import { isReached } from './ranks';

const GOALS = 3701;
const RECEIVED = 3702;
const GOALS_CHANGED = 3703;

/**
 * Collects the goals of one kind and works out reached afresh on every call. An unknown kind gives
 * an empty list.
 */
const goalsOf = (player: Player, rankType: number) => ({
  rankType,
  rankGoalVOList: rowsOf('rankGoal')
    .filter(({ rankId }) => rankId === rankType)
    .map(({ id }) => ({ templateId: id, reached: isReached(player, id!) })),
});

export default remote({
  today: each('receiveRankGoal', [101, 102, 103, 104, 301, 302, 303]),

  methods: {
    getRankGoalListByType: takes([int], (player, type) => player.push(GOALS, goalsOf(player, type))),
    receiveRankGoal: takes([int], (player, id) => {
      // The checks rely on refuse not returning. A goal without awards counts as having none.
      const { awards = [] } = row('rankGoal', id) ?? player.refuse('目標不存在');
      const { simpleData } = player.profile;
      const received: number[] = simpleData.rankGoalReceived ?? [];
      if (received.includes(id)) player.refuse('獎勵已領取');
      if (!isReached(player, id)) player.refuse('目標尚未達成');
      // Assigns a new array, because received may be the fresh default that the profile does not
      // hold yet. With the id noted, a repeated call is refused.
      simpleData.rankGoalReceived = [...received, id];
      player.bag.give(awards);
      player.push(RECEIVED, id);
    }),
  },
  enter(player) {
    // Several goals can share a kind, so the set makes it one push per kind.
    const types = new Set(rowsOf('rankGoal').map(({ rankId }) => rankId!));
    for (const type of types) player.push(GOALS_CHANGED, goalsOf(player, type));
  },
});
