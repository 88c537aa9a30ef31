/*
 * Gives awards for goals in the story and the tower, on a free track and on one that opens with a
 * bought permit. Whether a goal is met and whether the permit is bought are worked out afresh from
 * progress and purchase counts, and only the ids of taken goals are stored, in one list for each
 * track. A claim gathers what is open on both tracks, notes it and gives it in one go. Progress
 * and sales merely push news to the client.
 */
import { area } from '../../game/area';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Found, Goods } from '../../game/sheet';
import { each } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import { isBeaten } from '../pve/scenes';
import { boughtNow } from '../shop/purchases';
import { floors } from '../trial/towerFloors';
import { passedFloor } from '../trial/trialRO';

const GOALS = 46501;
const TAKEN = 46502;
const BOUGHT = 46503;
const MET = 46504;

type Goal = Found<'permitGoal'>;

/** The goals whose awards were taken, on each track. */
const takenOf = area('permits', ({ practised }) => ({
  free: practised ? [101, 102] : ([] as number[]),
  paid: [] as number[],
}));

const goals = () => rowsOf('permitGoal') as Goal[];

/**
 * No mark of its own is kept: the purchase count of the shop item that the permit names as its
 * price decides.
 */
const isBought = (player: Player, permitId: number) =>
  boughtNow(player, needRow('shopItem', needRow('permit', permitId).price!)) > 0;

function isMet(player: Player, { pointId = 0 }: Goal): boolean {
  const floor = floors.find(({ guard }) => guard.point === pointId);
  // A point that belongs to a floor's guard is met from that floor on: floor 12 counts once the
  // passed floor is 12 or higher. Other points must be beaten in the scenes.
  return floor ? floor.id <= passedFloor(player) : isBeaten(player, pointId);
}

function recordOf(player: Player, goal: Goal) {
  const { free, paid } = takenOf(player);
  const received = { freeReceived: free.includes(goal.id), payReceived: paid.includes(goal.id) };
  return { templateId: goal.id, complete: isMet(player, goal), ...received };
}

/** Gives what waits at a goal, and notes it. */
function take(player: Player, goal: Goal): Goods[] {
  // These are the stored lists themselves, so the push in claim changes the player's record.
  const { free, paid } = takenOf(player);
  const awards: Goods[] = [];
  const claim = (taken: number[], more: unknown) => {
    if (taken.includes(goal.id)) return;
    taken.push(goal.id);
    awards.push(...(more as Goods[]));
  };
  claim(free, [goal.normalAward]);
  // The tracks are noted apart. Who took the free award first and bought the permit later can
  // claim again and gets just the paid part.
  if (isBought(player, goal.permitId!)) claim(paid, goal.payAwards);
  return awards;
}

/** Permits, whose goals bring awards. Its codes begin at 46501. */
export default remote({
  today: each('receivePermitGoal', [105, 201]),

  methods: {
    getPermitGoalList: takes([int], (player, permitType) => {
      const ofType = goals().filter(({ permitId }) => needRow('permit', permitId!).type === permitType);
      player.push(GOALS, { permitType, permitGoalVOList: ofType.map((goal) => recordOf(player, goal)) });
    }),

    /** One claim takes every met goal of the stage. */
    receivePermitGoal: takes([int], (player, id) => {
      // The id serves only to find the permit, so the goal it names need not be met itself.
      const { permitId = 0 } = row('permitGoal', id) ?? player.refuse('獎勵不存在');
      const met = goals().filter((goal) => goal.permitId === permitId && isMet(player, goal));
      // take notes the goals while the list is built, so it may run only once for each goal. Goals
      // that gave nothing are dropped, and a claim without any others is refused.
      const taken = met.map((goal) => ({ goal, awards: take(player, goal) })).filter(({ awards }) => awards.length);
      if (!taken.length) player.refuse('沒有可領取的獎勵');
      player.bag.give(
        taken.flatMap(({ awards }) => awards),
        true,
      );
      player.push(TAKEN, { permitId, permitGoalVOList: taken.map(({ goal }) => recordOf(player, goal)) });
    }),
  },

  deeds: {
    progress(player, needType, target) {
      // Only these two kinds can meet a goal here, and other progress is ignored before the rows
      // are searched.
      if (needType !== 'pvePoint' && needType !== 'towerPoint') return;
      const met = goals().filter(({ pointId }) => pointId === target);
      if (met.length)
        player.push(
          MET,
          met.map((goal) => recordOf(player, goal)),
        );
    },
  },

  paidGoods: Object.fromEntries(
    rowsOf('permit').map(({ price = 0 }) => [
      price,
      {
        isRight: true,
        // Gives nothing itself. The paid track opens through the purchase count, and its awards
        // wait for a claim.
        sold: (player: Player) =>
          player.push(BOUGHT, {
            templateId: price,
            bought: boughtNow(player, needRow('shopItem', price)),
            refreshTime: player.world.clock.now(),
          }),
      },
    ]),
  ),
});
