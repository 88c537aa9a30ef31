import { count, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { row, rowsOf } from '../../sheets';
import { EXCHANGE_TOKEN } from '../circle/goods';
import { ownWarriors } from '../warrior/warriors';
import { activity } from './blocks';

const EXCHANGED = 46801;

/** One who has played for long is one purchase short of the third floor. */
const PRACTISED = 570;

const fair = activity(3034);
const stateOf = fair.area('circleExchange', (player) => ({
  consume: fair.isPractised(player) ? PRACTISED : 0,
  /** How often each ware was taken. */
  taken: {} as Record<number, number>,
}));

const highestFloor = (player: Player) =>
  rowsOf('circleExchangeFloor').filter(({ consume }) => (consume?.num ?? 0) <= stateOf(player).consume).length;

const recordOf = (player: Player) => ({
  circleExchangeUnlock: highestFloor(player),
  circleExchangeConsume: stateOf(player).consume,
  circleExchangeReceiveds: stateOf(player).taken,
});

/** The circle's exchange and its treasure hunt. Its codes begin at 46801. */
export default remote({
  activities: [fair],
  playerOwns: { [EXCHANGE_TOKEN]: 2400 },
  arrive: (player) => void Object.assign(player.profile.activityData, recordOf(player)),

  methods: {
    exchangeCircle: takes([int, count], (player, id, num) => {
      fair.need(player);
      const state = stateOf(player);
      const ware = row('circleExchange', id);
      if (ware?.group !== fair.group(player.world)) return player.refuse('商品不存在');
      const { floor = 0, award, consume, limit = 0, limitParams: [formId, star] = [] } = ware;
      const taken = (state.taken[id] ?? 0) + num;
      if (floor > highestFloor(player)) player.refuse('該層尚未解鎖');
      if (formId && !ownWarriors(player).some(({ forms }) => forms[formId]?.star >= star)) {
        player.refuse('尚未達到購買條件');
      }
      if (limit && taken > limit) player.refuse('購買次數不足');
      const awardList = [{ id: award!.id, num: award!.num * num }];
      player.bag.take([{ id: consume!.id, num: consume!.num * num }]);
      player.bag.give(awardList, true);
      state.taken[id] = taken;
      state.consume += consume!.num * num;
      player.push(EXCHANGED, { ...recordOf(player), awardList });
    }),
  },
});
