/*
 * Tracks four running totals per player, for money paid, jade spent, the largest single payment
 * and logins, and lets tiers of awards be claimed against them. One function builds each milestone
 * from an activity, an area that holds the value and a ladder that measures the player by it.
 * Events of the activities raise the values through set, which reports the state of all four at
 * once. Claims go through the ladder, and the remote methods are merely its functions under the
 * names that the client calls.
 */
import { JADE } from '@/conf/goods';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { activity, Ladder } from './blocks';
import { milestoneTiers } from './milestoneTiers';

const PROGRESS = 46201;
const TODAY_RECHARGE = 46210;

type Codes = [list: 46202 | 46203 | 46204 | 46205, claimed: 46206 | 46207 | 46208 | 46209];

/** `need`: what the client calls a tier's need. */
function milestone(id: number, need: 'needMoney' | 'needDiamond' | 'totalDay', [LIST, CLAIMED]: Codes) {
  const timed = activity(id);
  const rungs = milestoneTiers[id];
  const countOf = timed.area(`milestone${id}`, () => ({ value: 0 }));
  // The ladder asks for the value each time through measure, so a change of the area's value is
  // enough to open tiers.
  const ladder = new Ladder(timed, `milestoneTiers${id}`, { rungs, measure: (player) => countOf(player).value });

  // Renames the ladder's need to the key passed in, so a tier of 3017 carries needDiamond and one
  // of 3019 totalDay.
  const recordsOf = (player: Player) =>
    ladder.records(player).map(({ templateId, awards, received, ...rung }) => {
      return { templateId, awards, received, [need]: rung.need };
    });
  const pushList = (player: Player) => player.push(LIST, recordsOf(player));

  // pushProgress is a hoisted function and may be named here before the milestones exist. It reads
  // all four, however, so it must not be called until they are set up.
  timed.on({ join: pushProgress });

  return {
    timed,
    ids: rungs.map((rung) => rung.id),
    pushList,
    value: (player: Player) => countOf(player).value,
    isDue: (player: Player) => timed.isOn(player.world) && ladder.due(player).length > 0,

    set(player: Player, value: number) {
      countOf(player).value = value;
      pushProgress(player);
    },

    /** The first tier is claimed and the second reached. */
    practise(player: Player) {
      countOf(player).value = rungs[1].need;
      ladder.of(player).taken = [rungs[0].id];
    },

    claim: takes([int], (player, tierId) => {
      ladder.claim(player, tierId);
      // Looked up after the claim, so the record sent shows the tier as it stands now. The
      // progress follows because the claim may have been the last one due.
      player.push(CLAIMED, recordsOf(player).find(({ templateId }) => templateId === tierId)!);
      pushProgress(player);
    }),
  };
}

const recharge = milestone(3001, 'needMoney', [46202, 46206]);
const consume = milestone(3017, 'needDiamond', [46203, 46207]);
const single = milestone(3018, 'needMoney', [46204, 46208]);
const login = milestone(3019, 'totalDay', [46205, 46209]);
const all = [recharge, consume, single, login];

recharge.timed.on({ paid: (player, money) => recharge.set(player, recharge.value(player) + money) });
// Other goods that are spent don't count, only jade.
consume.timed.on({ spent: (player, { id, num }) => id === JADE && consume.set(player, consume.value(player) + num) });
// Keeps the largest payment where the first milestone adds them up: payments of 30, 100 and 50
// make 100 here and 180 there.
single.timed.on({ paid: (player, money) => single.set(player, Math.max(single.value(player), money)) });
login.timed.on({ login: (player) => login.set(player, login.value(player) + 1) });

function pushProgress(player: Player): void {
  player.push(PROGRESS, {
    totalRechargeMoney: recharge.value(player),
    totalConsume: consume.value(player),
    singleRechargeMoney: single.value(player),
    totalLoginDay: login.value(player),
    hasTotalRechargeAward: recharge.isDue(player),
    hasTotalConsumeAward: consume.isDue(player),
    hasSingleRechargeAward: single.isDue(player),
    hasTotalLoginAward: login.isDue(player),
  });
}

/** The four milestones, and what was paid today. */
export default remote({
  today: [
    ...each('receiveTotalRecharge', recharge.ids),
    ...each('receiveTotalConsume', consume.ids),
    ...each('receiveSingleRecharge', single.ids),
    ...each('receiveTotalLogin', login.ids),
  ],

  methods: {
    getTotalRechargeList: recharge.pushList,
    getTotalConsumeList: consume.pushList,
    getSingleRechargeList: single.pushList,
    getTotalLoginList: login.pushList,
    receiveTotalRecharge: recharge.claim,
    receiveTotalConsume: consume.claim,
    receiveSingleRecharge: single.claim,
    receiveTotalLogin: login.claim,
  },

  activities: all.map(({ timed }) => timed),
  enter: pushProgress,

  deeds: {
    paid(player) {
      // Only reports the day's sum and doesn't raise it, so it has to be up to date when this
      // runs.
      const { todayRecharge, todayRechargeRefreshTime } = player.profile.activityData;
      player.push(TODAY_RECHARGE, { todayRecharge, todayRechargeRefreshTime });
    },
  },

  once: {
    milestones(player) {
      if (!player.practised) return;
      for (const one of all) one.practise(player);
      // Today's login is still to be counted.
      login.set(player, login.value(player) - 1);
    },
  },

  switches: {
    '里程碑進度 (活動 數值)': (player, text) => {
      const [id, value] = text.trim().split(/\s+/).map(Number);
      const one = all.find(({ timed }) => timed.id === id) ?? player.refuse('沒有這個里程碑');
      // The text "3001 500" sets milestone 3001 to 500. A fraction is cut off, and a negative,
      // missing or unreadable number becomes 0.
      one.set(player, Math.max(0, Math.floor(value) || 0));
    },
  },
});
