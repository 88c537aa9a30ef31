import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { rowsOf } from '../../sheets';
import { renewTodayRecharge } from '../shop/payments';
import { activity, Ladder } from './blocks';

const TAKEN = 21701;

const recharge = activity(3012);

/** Those of the run's present day. The next day has its own, and begins with nothing paid. */
const prizes = new Ladder(recharge, 'openRecharge', {
  rungs: ({ world }) =>
    rowsOf('openRecharge')
      .filter(({ day }) => day === recharge.day(world))
      .map(({ id, needMoney: need = 0, awards = [] }) => ({ id, need, awards })),
  measure(player) {
    renewTodayRecharge(player);
    return player.profile.activityData.todayRecharge ?? 0;
  },
});

const showTaken = (player: Parameters<typeof prizes.of>[0]) => {
  player.profile.activityData.openRechargeReceived = prizes.of(player).taken;
};

export default remote({
  activities: [recharge],
  arrive: showTaken,
  methods: {
    receiveOpenRecharge: takes([int], (player, id) => {
      prizes.claim(player, id);
      player.push(TAKEN, id);
    }),
  },
});
