import { int } from '../../game/args';
import { globalInfoOf } from '../../game/globalInfo';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { needRow, rowsOf } from '../../sheets';
import { forgetPurchases } from '../shop/purchases';
import { activity, Ladder } from './blocks';
import { keepGroup } from './mergeGroups';

const TAKEN = 44413;
const BOUGHT = 44414;

const login = activity(7004);
keepGroup(login, 'mergeLoginGroup', activity(7001));

const days = new Ladder(login, 'mergeLogin', {
  rungs: ({ world }) =>
    rowsOf('mergeLogin')
      .filter(({ group }) => group === globalInfoOf(world).mergeLoginGroup)
      .map(({ id, day: need = 0, baseAward, awardList: paidAwards = [] }) => ({
        id,
        need,
        awards: baseAward ? [baseAward] : [],
        paidAwards,
      })),
  measure: ({ world }) => login.day(world),
});

/** The goods that open the further awards. */
const passes = [...new Set(rowsOf('mergeLogin').map(({ shopItem = 0 }) => shopItem))];

login.on({
  join: (player) =>
    forgetPurchases(
      player,
      passes.map((id) => needRow('shopItem', id)),
    ),
  leave: (player) => Object.assign(days.of(player), { taken: [], paidTaken: [], isPaid: false }),
});

export default remote({
  activities: [login],
  arrive(player: Player) {
    const { taken, paidTaken } = days.of(player);
    Object.assign(player.profile.activityData, { mergeLoginReceivedBase: taken, mergeLoginReceived: paidTaken });
  },

  today: each('mergeLoginReceive', [201, 202, 203]),

  methods: {
    mergeLoginReceive: takes([int], (player, id) => {
      days.claim(player, id);
      player.push(TAKEN, id);
    }),
  },

  /** The shop has told of the purchase by then. */
  paidGoods: Object.fromEntries(passes.map((id) => [id, days.paidTrack((player) => player.push(BOUGHT))])),
});
